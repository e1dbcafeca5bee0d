/*
 * Lists frequent words to pick from and takes a word out once it has been dealt with. Picking a
 * word fetches its sentences and opens the picker; when something is added there, the word leaves
 * the list. A gesture can remove it too, with a status to be saved first. While either is going
 * on, an activity indicator is shown.
 */
import type { LanguagePairCode, SpecialWord } from '@tavrel/models';
import { SentenceGroup } from '@tavrel/models/sentences';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { getUrlsToPreload } from '#/features/flashcards/audio/getUrlsToPreload';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { InfoItem } from '#/ui-kit/InfoItem';
import { testIdProps } from '#/ui-kit/testIds';
import { getSentencesForWord } from '../getSentencesForWord';
import { WordsList } from '../wordLists/WordsList';
import { handleWordStatus } from './handleWordStatus';
import { updateFrequencyMixedWordsList } from './updateFrequencyMixedWordsList';
import { useWordSelection } from './useWordSelection';

type Props = {
  /** How far the dismissal of a celebration has come, from 0 to 1. */
  animatedValue: Animated.Value;
  dismissableVocabSet: number;
  frequencyMixedWords: readonly SpecialWord[];
  langPairCode: LanguagePairCode;
};

/** Frequent words for learners who have no set to work on. */
export const FrequencyMixedWordsList = ({
  animatedValue,
  dismissableVocabSet,
  frequencyMixedWords,
  langPairCode,
}: Props) => {
  const [isRemoving, setIsRemoving] = useState(false);

  // Catches its own failures, so callers may leave the promise unawaited. The finally block takes
  // the indicator away on success and failure alike.
  const removeWord = async (word: SpecialWord, status?: 'known' | 'skipped') => {
    setIsRemoving(true);
    try {
      // The status is saved before the word is taken out. If saving fails, the next line is
      // skipped and the word stays in the list, so the learner can try again.
      if (status) await handleWordStatus(word, status);
      await updateFrequencyMixedWordsList(word);
    } catch (error) {
      logFailure('The word stays in the mix', error);
    } finally {
      setIsRemoving(false);
    }
  };

  const { isSelecting, selectWord } = useWordSelection(async (word: SpecialWord) => {
    const sentences = await getSentencesForWord({
      group: SentenceGroup.FrequencyList,
      limitByDifficulty: true,
      word,
    });
    // Not awaited, so slow audio doesn't hold up the picker.
    void preloadAudioUrls(getUrlsToPreload(sentences));
    // The navigation is returned as a function instead of being done here, which leaves it to
    // useWordSelection to run it.
    return () =>
      navigationApi.navigate('SentencePicker', {
        // No status is passed, so the word just leaves the mix without being marked as known or
        // skipped.
        afterAddCallback: () => void removeWord(word),
        headerTitle: t('VOCAB_AND_GRAMMAR'),
        sentences,
        word,
      });
  });

  // During a celebration the list follows animatedValue from invisible to opaque and takes no
  // touches, so it appears as the celebration goes. With 0 neither style applies, and the list is
  // fully visible whatever the value is.
  const isCelebrating = dismissableVocabSet !== 0;
  return (
    <Animated.View
      style={[
        styles.screen,
        isCelebrating && { opacity: animatedValue, pointerEvents: 'none' as const },
      ]}
      {...testIdProps('FrequencyMixedWordsList')}
    >
      <InfoItem text={t('MIXED_FREQUENCY_WORDS_TIP')} />
      <WordsList
        enableGestures
        langPairCode={langPairCode}
        removeWordFromList={(word, status) => void removeWord(word, status)}
        selectWord={(word) => void selectWord(word)}
        wordsList={frequencyMixedWords}
      />
      {isSelecting || isRemoving ? <ActivityIndicatorModal /> : null}
    </Animated.View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, alignItems: 'center', width: '100%' } });
