/*
 * Draws five bars that pulse for as long as the component is mounted. The shapes are worked out
 * once, in units of a fixed field, and `render` scales them to the size asked for. Each instance
 * has one animated value per bar, which moves the two halves of that bar in opposite directions.
 */
import { PureComponent } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { verticalScale } from '#/ui-kit/scaling';

type Props = { color?: string; width?: number; height?: number; style?: StyleProp<ViewStyle> };

const FIELD = { width: 275, height: 250 };
const STROKE = 25;
/**
 * One way only; there and back takes 500 ms.
 */
const MOVE_MS = 250;
const easing = Easing.bezier(0.42, 0, 0.58, 1);

/** Five bars: how far each reaches from the middle line at rest, and how much farther when loud. */
const BARS = [1, 2, 3, 4, 5].map((number) => {
  // Comes to 0 for the middle bar, 1 for its neighbours and 4 for the outer two, so `reach` is 55,
  // 45 or 15 and `swing` is 20.5, 20.1 or 18.9.
  const fromCentre = (number - 3) ** 2;
  // Neighbours move against each other: even bars head for 1 first, odd ones for 0.
  const isEven = number % 2 === 0;
  return {
    x: 50 * number,
    reach: 55 - 10 * fromCentre,
    swing: 20.5 - 0.4 * fromCentre,
    start: (number - 1) / 4,
    moves: isEven ? [1, 0] : [0, 1],
  };
});

/** Sound that is playing. */
export default class Waveform extends PureComponent<Props> {
  /**
   * Must stand before `pulse`, which reads these values while it is being built.
   */
  private readonly values = BARS.map(({ start }) => new Animated.Value(start));

  /**
   * Without a reset each round goes on from where the last one ended. Bar 2 starts at 0.25 but
   * ends a round at 0; a reset would make it jump back to 0.25.
   */
  private readonly pulse = Animated.parallel(
    BARS.map(({ moves }, index) =>
      Animated.loop(
        Animated.sequence(
          moves.map((toValue) =>
            Animated.timing(this.values[index]!, {
              toValue,
              duration: MOVE_MS,
              easing,
              isInteraction: false, // Lists draw no further rows during an interaction.
              useNativeDriver: true,
            }),
          ),
        ),
        { resetBeforeIteration: false },
      ),
    ),
  );

  override componentDidMount() {
    this.pulse.start();
  }

  /**
   * The loops have no end of their own.
   */
  override componentWillUnmount() {
    this.pulse.stop();
  }

  override render() {
    const {
      color = 'white',
      width = verticalScale(50),
      height = verticalScale(50),
      style,
    } = this.props;
    // The smaller ratio keeps the proportions and fits the field into both directions: 40 by 32
    // gives min(0.145, 0.128) = 0.128, so a stroke is 3.2 wide.
    const unit = Math.min(width / FIELD.width, height / FIELD.height);
    // Two halves that slide apart: stretching one bar would squash its round ends.
    return (
      <View accessibilityLabel="Playing" style={[styles.field, { width, height }, style]}>
        {BARS.map(({ x, reach, swing }, index) =>
          [-1, 1].map((direction) => (
            <Animated.View
              key={`${x}.${direction}`}
              style={{
                position: 'absolute',
                left: width / 2 + (x - 150 - STROKE / 2) * unit,
                top: height / 2 - (reach + STROKE / 2) * unit,
                width: STROKE * unit,
                height: (2 * reach + STROKE) * unit,
                borderRadius: (STROKE / 2) * unit,
                backgroundColor: color,
                transform: [
                  { translateY: Animated.multiply(this.values[index]!, direction * swing * unit) },
                ],
              }}
            />
          )),
        )}
      </View>
    );
  }
}

const styles = StyleSheet.create({ field: { overflow: 'hidden' } });
