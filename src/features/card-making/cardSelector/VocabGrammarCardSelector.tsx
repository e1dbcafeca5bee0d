/*
 * Shows a word together with the sentences given for it, and opens the picker for the sentence
 * that the learner taps. The list hands over just an id, so the sentence is fetched first, under a
 * loading cover, and then passed on with the word. Two flags steer the view: one for the cover,
 * one that keeps the word from playing by itself while the picker is open. A reply that comes
 * after the screen has gone, or once it is no longer wanted, changes nothing on view.
 */
import type { AnySentence } from '@tavrel/models';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { ImageSelectorWordOrSentenceInfo } from '#/features/flashcards/panels/ImageSelectorWordOrSentenceInfo';
import type { WordRecord } from '#/features/flashcards/panels/wordRecord';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { getSentence } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { selectIsLearnLanguageRTL, selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { SentencesWithTargetWordList } from './SentencesWithTargetWordList';

type Word = WordRecord & { id: string };

export type VocabGrammarCardSelectorParams = {
  word: Word;
  /** Those that contain the word. */
  sentences: readonly AnySentence[];
  /** Given the word once its flashcards are made. */
  afterAddCallback?: (word: Word) => void;
  isGrammarWorkflow?: true;
};

/** Lets the learner pick the sentence in which a word is to be learnt. */
export const VocabGrammarCardSelector = ({
  route: { params },
}: {
  route: { params: VocabGrammarCardSelectorParams };
}) => {
  const { word, sentences, afterAddCallback } = params;
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const isRTLLanguage = useSelector(selectIsLearnLanguageRTL);
  const [isLoading, setIsLoading] = useState(false);
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  // A ref and not state: the code after an await has to read the present value, not that of the
  // render it began in.
  const isShown = useRef(true);

  useEffect(() => {
    // Set here as well as at the start, because React's strict mode runs the cleanup and then the
    // effect again, which would otherwise leave it false.
    isShown.current = true;
    return () => {
      isShown.current = false;
    };
  }, []);
  // Stays below the hooks, since React needs the same hooks to run in each render.
  if (!langPairCode) return null;

  const openSentencePicker = (sentence: AnySentence) => {
    setIsPickerOpen(true);
    navigationApi.navigate('SentencePicker', {
      sentence,
      word,
      // The caller hears of the word first, and then one screen is left.
      afterAddCallback: () => {
        afterAddCallback?.(word);
        navigationApi.goBack();
      },
      onCloseCallback: () => setIsPickerOpen(false),
    });
  };

  const selectSentence = async (id: string) => {
    // Taken before the request, so that it can tell after the wait whether the result still
    // matters.
    const isWanted = beginErrand({ ofPair: true });
    setIsLoading(true);
    try {
      const sentence = await getSentence({ id });
      if (!isShown.current || !isWanted()) return;
      // Thrown inside the try, so that an empty reply is logged and shown like a failed request.
      if (!sentence) throw new Error(`There is no sentence ${id}`);
      openSentencePicker(sentence);
    } catch (error) {
      logFailure('The sentence did not open', error);
      if (isShown.current && isWanted()) SnackbarAPI.showSnackbar(t('GENERIC_SERVER_ERROR'));
    } finally {
      // The cover goes once the next screen is there.
      setTimeout(() => setIsLoading(false), 0);
    }
  };

  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="VocabGrammarCardSelector"
        showBackButton
        text={t('GRAMMAR')}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <ImageSelectorWordOrSentenceInfo
        autoPlay={!isPickerOpen}
        isRTLLanguage={isRTLLanguage}
        shouldMatchExactText={false}
        word={word}
      />
      <SentencesWithTargetWordList
        isRTLLanguage={isRTLLanguage}
        selectSentence={(id) => void selectSentence(id)}
        selectSentenceGrammarExplanation={(sentenceId) =>
          navigationApi.navigate('SentenceGrammarExplanation', { sentenceId })
        }
        sentences={sentences}
        word={word}
        wordExactMatch={false}
      />
      {isLoading ? <ActivityIndicatorModal /> : null}
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: palette.white } });
