/*
 * Runs one endless bounce for each dot, outside React's rendering: mounting sets a timer per dot,
 * each timer starts an animation, and each finished animation starts the next. The moving values
 * live in the instance, so a bounce causes no re-render. Unmounting has to end both timers and
 * animations.
 */
import { PureComponent } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { color: string; style?: StyleProp<ViewStyle> };

const DOT_INDEXES = [0, 1, 2];
/**
 * In milliseconds; the dots start at 0, 150 and 300, which makes the wave.
 */
const DELAY_BETWEEN_DOTS = 150;
/**
 * Up and down take this long each, so a full bounce lasts 1200 ms and the dots keep their distance
 * in time.
 */
const HALF_BOUNCE_DURATION = 600;
const BOUNCE_HEIGHT = 20;

/** Three bouncing dots in place of content that is still loading. */
export class Dots extends PureComponent<Props> {
  static defaultProps = { color: 'white' };

  private readonly offsets = DOT_INDEXES.map(() => new Animated.Value(0));
  private timers: ReturnType<typeof setTimeout>[] = [];

  override componentDidMount() {
    this.timers = DOT_INDEXES.map((index) =>
      setTimeout(() => this.animate(index), index * DELAY_BETWEEN_DOTS),
    );
  }

  /**
   * The timers matter when the dots vanish within the first 300 ms, before all of them have
   * started.
   */
  override componentWillUnmount() {
    for (const timer of this.timers) clearTimeout(timer);
    for (const offset of this.offsets) offset.stopAnimation();
  }

  animate(index: number) {
    const offset = this.offsets[index]!;
    const moveTo = (toValue: number) =>
      Animated.timing(offset, { toValue, duration: HALF_BOUNCE_DURATION, useNativeDriver: true });

    // A stopped animation also calls back, but with `finished` false. Without the check,
    // unmounting would start the bounce again.
    Animated.sequence([moveTo(-BOUNCE_HEIGHT), moveTo(0)]).start(({ finished }) => {
      if (finished) this.animate(index);
    });
  }

  override render() {
    const { color, style } = this.props;
    return (
      <View style={[styles.canvas, style]}>
        {this.offsets.map((offset, index) => (
          <Animated.View
            // biome-ignore lint/suspicious/noArrayIndexKey: the dots never change places
            key={index}
            style={[
              styles.dot,
              {
                left: 17 + 25 * index,
                backgroundColor: color,
                transform: [{ translateY: offset }],
              },
            ]}
          />
        ))}
      </View>
    );
  }
}

/**
 * The dots stand at 17, 42 and 67; the last ends at 83, which leaves 17 on both sides of the 100
 * wide canvas.
 */
const styles = StyleSheet.create({
  canvas: { width: 100, height: 100 },
  dot: { position: 'absolute', top: 42, width: 16, height: 16, borderRadius: 8 },
});
