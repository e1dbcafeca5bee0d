/*
 * Draws a progress bar that glides to each new percentage within a second, with a star at its
 * right end. One animated value drives the fill, and the star's completed state follows only when
 * that animation has run to its end.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { AnimatedCompletionStarSVG } from './drawings/AnimatedCompletionStarSVG';
import { palette } from './palette';

type Props = {
  /**
   * Runs from 0 to 100, and exactly 100 counts as complete.
   */
  progressPercentage: number;
  containerStyle?: StyleProp<ViewStyle>;
  barWrapperStyle?: StyleProp<ViewStyle>;
  barFillStyle?: StyleProp<ViewStyle>;
  starStyle?: StyleProp<ViewStyle>;
  hideStarUntilCompletion?: boolean;
  /**
   * Replaces the fill's width only; the star and the announced value still follow
   * progressPercentage.
   */
  customWidthAnimatedValue?: Animated.WithAnimatedValue<ViewStyle['width']>;
};

export const TavrelProgressBar = ({
  progressPercentage,
  containerStyle,
  barWrapperStyle,
  barFillStyle,
  starStyle,
  hideStarUntilCompletion = false,
  customWidthAnimatedValue,
}: Props) => {
  // Starts at the first percentage, so a bar mounted at 40 shows 40% at once instead of growing
  // from 0.
  const [percentage] = useState(() => new Animated.Value(Math.max(progressPercentage, 0)));
  // A bar mounted at 100 has its star completed from the first render.
  const [isCompleted, setIsCompleted] = useState(progressPercentage === 100);

  useEffect(() => {
    const animation = Animated.timing(percentage, {
      toValue: progressPercentage,
      duration: 1000,
      easing: Easing.out(Easing.ease),
      useNativeDriver: false,
    });
    // An interrupted animation reports finished as false. Going from 50 to 100 and back to 70
    // before the end therefore never completes the star.
    animation.start(({ finished }) => {
      if (finished) setIsCompleted(progressPercentage === 100);
    });
    // Stops the old run before a new percentage starts its own, and on unmount.
    return () => animation.stop();
  }, [percentage, progressPercentage]);

  // Clamping keeps the fill inside the track when the percentage is out of range: 120 still draws
  // 100%. Width is a layout property, which the native driver cannot animate, so the timing above
  // runs in JavaScript.
  const width = percentage.interpolate({
    inputRange: [0, 100],
    outputRange: ['0%', '100%'],
    extrapolate: 'clamp',
  });

  return (
    <View
      accessibilityRole="progressbar"
      accessibilityLabel={t('PROGRESS')}
      aria-valuemax={100}
      aria-valuemin={0}
      aria-valuenow={Math.round(progressPercentage)}
      style={[styles.container, containerStyle]}
    >
      <View style={[styles.track, barWrapperStyle]}>
        <Animated.View
          style={[styles.fill, barFillStyle, { width: customWidthAnimatedValue ?? width }]}
        />
      </View>
      {hideStarUntilCompletion && !isCompleted ? null : (
        <AnimatedCompletionStarSVG
          completed={isCompleted}
          width={24}
          height={24}
          style={[styles.star, starStyle]}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    padding: 10,
    paddingRight: 15,
    backgroundColor: palette.catskill_white,
  },
  track: {
    width: '100%',
    height: 9,
    backgroundColor: palette.alto,
    borderColor: palette.gunpowder,
    borderWidth: 1,
    borderRadius: 5,
    overflow: 'hidden',
  },
  fill: {
    height: '100%',
    backgroundColor: palette.dodger_blue,
    borderRightColor: palette.gunpowder,
    borderRightWidth: 1,
  },
  star: { position: 'absolute', right: 8 },
});
