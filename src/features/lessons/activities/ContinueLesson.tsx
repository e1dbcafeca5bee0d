/*
 * Slides a bar up from below, shows the verdict and carries the user on when its button is
 * pressed. `isCorrect` picks one of three looks, while animated values move the bar without
 * rendering it again. A press plays the exit first, and `onContinue` follows when that has ended.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { triggerHapticFeedback } from '#/state/commonActions';
import { store } from '#/state/store';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { useHasSettled } from '#/ui-kit/useHasSettled';
import { LessonButton } from '../LessonButton';

type Props = {
  /** Left out where there is nothing to judge. */
  isCorrect?: boolean;
  /** Called once, when the bar has left. */
  onContinue: () => void;
  /** Shown after a wrong answer only. */
  text?: string;
};

/**
 * The neutral look has no title, and that absence hides the whole verdict block, `text` included.
 */
const looks = {
  right: {
    bar: { backgroundColor: palette.green_100, borderColor: palette.pastel_green },
    button: palette.pastel_green,
    title: 'Correct',
    titleColor: palette.camarone,
  },
  wrong: {
    bar: { backgroundColor: '#FFEBEBF2', borderColor: palette.persimmon_red },
    button: palette.persimmon_red,
    title: 'Incorrect!',
    titleColor: palette.milano_red,
  },
  neutral: {
    bar: { backgroundColor: palette.light_warm_blue, borderColor: palette.grey_200 },
    button: palette.blue,
    title: undefined,
    titleColor: undefined,
  },
};

const getLook = (isCorrect: boolean | undefined) => {
  // Undefined must be told apart from false: a plain truth test would show a step without a
  // verdict as wrong.
  if (isCorrect === undefined) return looks.neutral;
  return isCorrect ? looks.right : looks.wrong;
};

/**
 * Returns the animation unstarted, so it can stand alone or be joined in a sequence. The native
 * driver can move transforms and opacity, which is all that is passed here; it would refuse layout
 * properties such as height.
 */
const move = (value: Animated.Value, toValue: number, duration: number) =>
  Animated.timing(value, { toValue, duration, useNativeDriver: true });

/** The bar that closes an answer or a step: the verdict and the way on. */
export const ContinueLesson = ({ isCorrect, onContinue, text }: Props) => {
  // Begins a full screen height below its place, so the bar is out of sight until the effect moves
  // it to 0.
  const [offset] = useState(() => new Animated.Value(config.device_height));
  const [opacity] = useState(() => new Animated.Value(1));
  const [scale] = useState(() => new Animated.Value(0.8));
  // A ref and not state, so a second press is caught at once, before React renders again.
  const wasPressed = useRef(false);
  const hasSettled = useHasSettled();

  // Runs on mount only, with the verdict of that moment. A later change of `isCorrect` alters the
  // look but replays neither the entrance nor the haptic signal.
  useEffect(() => {
    move(offset, 0, 160).start();
    // The button grows from 0.8 to 1.1 in 200 ms and returns to 1 in 150 ms, so it comes to rest
    // at 350 ms, after the bar's 160 ms.
    Animated.sequence([move(scale, 1.1, 200), move(scale, 1, 150)]).start();
    if (isCorrect === false) store.dispatch(triggerHapticFeedback('notificationError'));
  }, []);

  const goOn = () => {
    if (wasPressed.current) return;
    wasPressed.current = true;
    Animated.parallel([move(offset, config.device_height, 100), move(opacity, 0, 100)]).start(
      ({ finished }) => {
        // `finished` is false when an animation is cut short, and the caller is then not told to
        // go on.
        if (finished) onContinue();
      },
    );
  };

  const look = getLook(isCorrect);
  return (
    <Animated.View style={[styles.bar, look.bar, { opacity, transform: [{ translateY: offset }] }]}>
      {look.title ? (
        <View accessibilityLiveRegion="polite" style={styles.verdict}>
          <Text style={[styles.title, { color: look.titleColor }]}>{look.title}</Text>
          {isCorrect === false && text ? <Text style={styles.text}>{text}</Text> : null}
        </View>
      ) : null}
      <Animated.View style={{ transform: [{ scale }] }}>
        <LessonButton
          text="Continue"
          color={look.button}
          disabled={!hasSettled}
          onPress={goOn}
          onPressIn={() => move(scale, 0.95, 100).start()}
          onPressOut={() => move(scale, 1, 100).start()}
        />
      </Animated.View>
    </Animated.View>
  );
};

/**
 * Being absolute, the bar takes no room from its parent; `ActivityPage` pads the foot of its
 * content to make up for that when it has no panel.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    bottom: 10,
    width: '100%',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    padding: 14,
    borderWidth: 1,
    borderRadius: MVS(20),
    // Hides what would show between the bar and the edge of the screen.
    boxShadow: `0 10px 0 10px ${palette.white}`,
  },
  verdict: { alignItems: 'center', gap: 4 },
  title: {
    fontFamily: config.font_bold,
    fontSize: MVS(18),
    lineHeight: MVS(25),
    textAlign: 'center',
  },
  text: {
    color: palette.milano_red,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(22),
    textAlign: 'center',
  },
});
