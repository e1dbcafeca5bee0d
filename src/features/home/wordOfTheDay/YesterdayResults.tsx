/*
 * Shows yesterday's word with its pictures, pointing out the right answer and the learner's own
 * choice. Nothing here can be tapped; the parent works out both ids and this component only
 * compares them with each picture.
 */
import type { LanguageCode, WordOfTheDayImage } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { WordOfTheDayCard } from './WordOfTheDayCard';
import { WordOfTheDayImageFrame } from './WordOfTheDayImageFrame';

type Props = {
  audioUrl: string;
  /**
   * Undefined when the learner did not vote.
   */
  chosenImageId?: string;
  /** Empty when no picture was the most popular one. */
  correctImageId: string;
  learnTxt: string;
  popularImages: WordOfTheDayImage[];
  languageCode: LanguageCode;
  reading?: string;
};

export const YesterdayResults = ({
  chosenImageId,
  correctImageId,
  popularImages,
  ...word
}: Props) => (
  <View style={styles.section}>
    <WordOfTheDayCard title={t('WORD_OF_THE_DAY.screen.yesterday_title')} {...word} />
    <View style={styles.images}>
      {popularImages.map((image) => {
        const isRight = image.id === correctImageId;
        // With A chosen and B right, A gets the check and the choice label, while B gets the
        // coloured background and the answer label. Without a vote, B gets the check as well. If
        // the choice was right, one picture carries both labels.
        const isChosen = image.id === chosenImageId;
        return (
          <View key={image.id} style={[styles.image, isRight && styles.rightAnswer]}>
            <WordOfTheDayImageFrame
              image={image}
              isMarked={chosenImageId === undefined ? isRight : isChosen}
            />
            {isChosen ? (
              <Text style={[styles.label, isRight && styles.choiceOnRightAnswer]}>
                {t('WORD_OF_THE_DAY.elements.your_choice')}
              </Text>
            ) : null}
            {isRight ? (
              <Text style={styles.label}>{t('WORD_OF_THE_DAY.elements.right_answer')}</Text>
            ) : null}
          </View>
        );
      })}
    </View>
  </View>
);

/**
 * Columns share the width equally but keep their own height, so a picture with two labels does not
 * stretch the others. The white pill sets the choice label apart from the coloured background of
 * the right answer.
 */
const styles = StyleSheet.create({
  section: { gap: 14 },
  images: { flexDirection: 'row', alignItems: 'flex-start' },
  image: { flex: 1, gap: 6, padding: 6, borderRadius: 16 },
  rightAnswer: { backgroundColor: palette.crystal_cyan },
  label: {
    paddingVertical: 3,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 13,
    textAlign: 'center',
  },
  choiceOnRightAnswer: { overflow: 'hidden', borderRadius: 8, backgroundColor: palette.white },
});
