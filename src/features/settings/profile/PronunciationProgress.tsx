/*
 * Stacks the progress bars for spelling basics and ear training, leaving the first out on request.
 * The loading and error flags go unchanged to both sections, so they wait or fail together.
 */
import type { PronunciationFlashcardsProgress } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { t } from '#/texts/i18n';
import { PronunciationProgressSection } from './PronunciationProgressSection';

type Props = {
  isError: boolean;
  isLoading: boolean;
  /**
   * May be absent or incomplete: a missing object becomes an empty one and a missing count becomes
   * 0. With a total of 0 the section shows "0 / 0" over an empty track.
   */
  pronunciationFlashcards?: Partial<PronunciationFlashcardsProgress>;
  shouldHideBasicsOfSpelling: boolean;
};

export const PronunciationProgress = ({
  pronunciationFlashcards: counts = {},
  shouldHideBasicsOfSpelling,
  ...state
}: Props) => (
  <View style={styles.sections}>
    {shouldHideBasicsOfSpelling ? null : (
      <PronunciationProgressSection
        {...state}
        title={t('PRONUNCIATION_FLASHCARDS_PROGRESS.basics_of_spelling')}
        count={counts.addedBasicsOfSpellingFlashcards ?? 0}
        maxCount={counts.totalBasicsOfSpellingFlashcards ?? 0}
      />
    )}
    <PronunciationProgressSection
      {...state}
      title={t('PRONUNCIATION_FLASHCARDS_PROGRESS.ear_training')}
      count={counts.addedEarTrainingFlashcards ?? 0}
      maxCount={counts.totalEarTrainingFlashcards ?? 0}
    />
  </View>
);

const styles = StyleSheet.create({ sections: { flex: 1, gap: 16 } });
