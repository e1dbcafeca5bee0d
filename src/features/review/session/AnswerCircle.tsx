/*
 * Draws the round button that grades an answer as correct or incorrect. The answer picks a set of
 * colours, mark and label from a table, and the pressed state picks how two stacked discs look:
 * the lower one is a shadow or a wide rim, the upper one carries the mark and shifts. Disc, border
 * and mark sizes follow one circle size, so they shrink together on small phones.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { SwipeCheckSvg } from '#/ui-kit/drawings/SwipeCheckSvg';
import { SwipeCrossSvg } from '#/ui-kit/drawings/SwipeCrossSvg';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { testIdProps } from '#/ui-kit/testIds';

export const CIRCLE_SIZE = responsiveValue({ all: 60, smallPhone: 36 });
/**
 * The pressed rim reaches this far beyond the circle on each side: a circle of 60 gets a rim disc
 * of 70, placed at -5.
 */
const RIM = 5;

/**
 * The keys are also the allowed values of the answer prop. For a circle of 60 the check measures
 * 34.8 and the cross 22.8.
 */
const looks = {
  correct: {
    color: config.color_green,
    pressedColor: palette.green_100,
    Mark: SwipeCheckSvg,
    markSize: 0.58 * CIRCLE_SIZE,
    testId: 'Correct',
  },
  incorrect: {
    color: config.color_red,
    pressedColor: palette.light_red,
    Mark: SwipeCrossSvg,
    markSize: 0.38 * CIRCLE_SIZE,
    testId: 'Incorrect',
  },
};

type Props = { answer: keyof typeof looks; onPress: () => void };

/** A round key that stands up from its shadow and sinks under the finger. */
export const AnswerCircle = ({ answer, onPress }: Props) => {
  // testId serves as the accessibility label too, so renaming it changes what screen readers say.
  const { color, pressedColor, Mark, markSize, testId } = looks[answer];
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={testId}
      hitSlop={6}
      onPress={onPress}
      style={styles.place}
      {...testIdProps(testId)}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.disc, pressed ? styles.rim : styles.shadow]} />
          <View
            style={[
              styles.disc,
              styles.key,
              pressed ? styles.sunken : styles.raised,
              { borderColor: color, backgroundColor: pressed ? pressedColor : palette.white },
            ]}
          >
            <Mark width={markSize} height={markSize} stroke={color} />
          </View>
        </>
      )}
    </Pressable>
  );
};

/**
 * Both discs are positioned absolutely and overlap, so the one rendered last lies on top. rim must
 * follow disc in the style array to override its size and radius.
 */
const styles = StyleSheet.create({
  place: { width: CIRCLE_SIZE, height: CIRCLE_SIZE },
  disc: {
    position: 'absolute',
    width: CIRCLE_SIZE,
    height: CIRCLE_SIZE,
    borderRadius: CIRCLE_SIZE / 2,
  },
  shadow: { backgroundColor: palette.silver },
  rim: {
    top: -RIM,
    left: -RIM,
    width: CIRCLE_SIZE + 2 * RIM,
    height: CIRCLE_SIZE + 2 * RIM,
    borderColor: getColorWithAlpha(palette.black, 0.38),
    borderWidth: RIM,
    borderRadius: CIRCLE_SIZE / 2 + RIM,
  },
  key: { alignItems: 'center', justifyContent: 'center', borderWidth: 0.08 * CIRCLE_SIZE },
  raised: { transform: [{ translateX: 1 }, { translateY: -1 }] },
  sunken: { transform: [{ translateX: -1 }, { translateY: 1 }] },
});
