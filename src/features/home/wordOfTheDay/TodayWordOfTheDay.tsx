/*
 * Shows the word of today with a question and the pictures to choose from. The selection belongs
 * to the parent: a tap only reports the wanted id, and the mark moves once the new id comes back
 * as a prop.
 */
import type { LanguageCode, WordOfTheDayImage } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { markupToText } from '#/features/flashcards/texts/markupToText';
import { t } from '#/texts/i18n';
import { palette } from '#/ui-kit/palette';
import { WordOfTheDayCard } from './WordOfTheDayCard';
import { WordOfTheDayImageFrame } from './WordOfTheDayImageFrame';

type Props = {
  audioUrl: string;
  learnTxt: string;
  popularImages: WordOfTheDayImage[];
  /**
   * Undefined means that the learner took the choice back.
   */
  onSelectImage: (imageId: string | undefined) => void;
  selectedImageId?: string;
  languageCode: LanguageCode;
  reading?: string;
  /**
   * False blocks the taps but keeps the mark, so a submitted answer stays visible.
   */
  canSelectImages: boolean;
};

export const TodayWordOfTheDay = ({
  popularImages,
  onSelectImage,
  selectedImageId,
  canSelectImages,
  ...word
}: Props) => {
  // The word is filled in before the markup is split into styled parts, so bold markup in the
  // translation can surround it; bold parts are shown in italics.
  const question = t('WORD_OF_THE_DAY.screen.today_description', { word: word.learnTxt });
  return (
    <View style={styles.section}>
      <WordOfTheDayCard isDark title={t('WORD_OF_THE_DAY.screen.today_title')} {...word} />
      <Text accessibilityRole="header" style={styles.question}>
        {markupToText(question, { boldStyle: { fontStyle: 'italic' } }).map(({ text, style }) => (
          <Text key={text} style={style}>
            {text}
          </Text>
        ))}
      </Text>
      <View style={styles.images}>
        {popularImages.map((image, index) => {
          // Tapping the marked picture clears it, tapping another one replaces it, so at most one
          // is chosen.
          const isSelected = image.id === selectedImageId;
          return (
            <TouchableOpacity
              key={image.id}
              accessibilityLabel={`${index + 1}`}
              accessibilityRole="radio"
              aria-checked={isSelected}
              disabled={!canSelectImages}
              onPress={() => onSelectImage(isSelected ? undefined : image.id)}
              style={styles.image}
            >
              <WordOfTheDayImageFrame image={image} isMarked={isSelected} />
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
};

/**
 * Three pictures of 30% leave 10% of the row, which space-between splits into two gaps of 5%.
 */
const styles = StyleSheet.create({
  section: { gap: 14 },
  question: { color: palette.shark, fontSize: 16, lineHeight: 24 },
  images: { flexDirection: 'row', justifyContent: 'space-between' },
  image: { width: '30%' },
});
