/*
 * Shows a tile that praises the learner for a completed set, with a button that starts its
 * dismissal. The button runs the animation it is given, which moves animatedValue from 0 to 1, and
 * the tile's height follows it down to nothing. The same value can drive other views, so that they
 * change in step with the tile.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { Animated, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { moderateScale, scale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { testIdProps } from '#/ui-kit/testIds';
import { getSetPictureName, SetBanner } from './SetBanner';
import { LAST_VOCAB_SET, vocabSetCelebrationTextMap } from './vocabSetCelebrationTextMap';

type Props = {
  animatedValue: Animated.Value;
  /** Runs the value to 1; the tile is dismissed then. */
  animation: { start: () => void };
  dismissableVocabSet: number;
  langPairCode: LanguagePairCode;
};

/**
 * Used for the tile, its banner and its content alike. The last two keep this height while the
 * tile closes, so they are cut off rather than squeezed.
 */
const HEIGHT = moderateScale(180);

/** Celebrates a set that the learner has completed, and opens the way to the next. */
export const BaseVocabSetCelebrationTile = ({
  animatedValue,
  animation,
  dismissableVocabSet,
  langPairCode,
}: Props) => {
  // A set without an entry in the map leaves the title and the body empty, while the button still
  // works.
  const textId = vocabSetCelebrationTextMap[dismissableVocabSet];
  // At 0.25 the tile still has three quarters of its height. Height is a layout property, which
  // the native driver of Animated can't move, so the animation has to run in JavaScript.
  const height = animatedValue.interpolate({ inputRange: [0, 1], outputRange: [HEIGHT, 0] });
  return (
    <Animated.View
      style={[styles.tile, { height }]}
      {...testIdProps('BaseVocabSetCelebrationTile')}
    >
      <SetBanner
        source={getSetPictureName(dismissableVocabSet, langPairCode)}
        height={HEIGHT}
        opacity={0.25}
      />
      <View style={styles.content}>
        <View>
          <Text style={styles.title}>{textId && t(`VOCAB_SET_CELEBRATION.Title.${textId}`)}</Text>
          <Text style={styles.body}>{textId && t(`VOCAB_SET_CELEBRATION.Body.${textId}`)}</Text>
        </View>
        <TavrelButton
          testID="DismissButton"
          onPress={animation.start}
          text={t(
            dismissableVocabSet === LAST_VOCAB_SET
              ? 'UNLOCK_HIGH_FREQUENCY_SET'
              : 'UNLOCK_NEXT_SET',
          ).toUpperCase()}
        />
      </View>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  tile: {
    overflow: 'hidden',
    width: scale(335),
    backgroundColor: palette.shark,
    borderRadius: 8,
  },
  content: {
    alignItems: 'center',
    justifyContent: 'space-between',
    height: HEIGHT,
    padding: 15,
  },
  title: {
    color: palette.white,
    fontFamily: config.font_bold,
    fontSize: scale(22),
    textAlign: 'center',
  },
  body: {
    marginTop: 4,
    color: palette.white,
    fontFamily: config.font,
    fontSize: scale(15),
    textAlign: 'center',
  },
});
