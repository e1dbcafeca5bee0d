/*
 * Shows the words of one set and lets them leave one by one. Choosing a word loads its contents
 * and then opens a creation or sentence screen, which gets a callback; that callback and the
 * list's own removals both end in `removeWord`. It reports the word to the store and shortens the
 * list, or, when no word remains, tracks the completion and pops the viewer. The words are held in
 * state for rendering and in a ref for callbacks that outlive the render they were made in.
 */
import { StackActions, useNavigation } from '@react-navigation/native';
import type { LanguagePairCode, SpecialWord } from '@tavrel/models';
import { SentenceGroup } from '@tavrel/models/sentences';
import { getKnownLanguage } from '@tavrel/utils/languages';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { searchImages } from '#/features/card-making/imageSearch/imageSearchService';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { getUrlsToPreload } from '#/features/flashcards/audio/getUrlsToPreload';
import { showWordsSetUserGuidanceModalIfApplicable } from '#/modals/guidance/userGuidance';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { logFailure } from '#/services/logFailure';
import { getSpecialWordFlashcardCreationFlowData } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import { type BaseVocabSet, basicVocabularyWordLearned } from '#/state/learn';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { ActivityIndicatorModal } from '#/ui-kit/ActivityIndicatorModal';
import { colorNames } from '#/ui-kit/colorNames';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useIsShown } from '#/ui-kit/useIsShown';
import { getSentencesForWord } from '../getSentencesForWord';
import { WordsList } from '../wordLists/WordsList';
import { handleWordStatus } from './handleWordStatus';
import { SetViewerHeader } from './SetViewerHeader';
import { useWordSelection } from './useWordSelection';

type Params = {
  /** Chosen words then lead to sentences. */
  isGrammarWorkflow: boolean;
  set: BaseVocabSet;
};
type RouteProps = { route: { key: string; params: Params } };

const GUIDANCE_DELAY_MS = 900;

/**
 * Gathers the params of the creation flow. An absent answer is thrown, so it takes the same path
 * as a failed request instead of opening a flow without contents.
 */
const getWordToCreate = async (word: SpecialWord, langPairCode: LanguagePairCode) => {
  const data = await getSpecialWordFlashcardCreationFlowData({ id: word.id });
  if (!data) throw new Error(`There is nothing to teach the word ${word.id} with`);
  const { otherWords, wordRecommendedImages: images } = data;
  // With one recommended image nothing is searched and this stays empty. With none, the word's
  // known text is searched in the known language and at most one hit is kept, so an unsuccessful
  // search gives an empty list too.
  const fallbackImages =
    images.length > 0
      ? []
      : (await searchImages(word.known_txt, getKnownLanguage(langPairCode))).slice(0, 1);
  // Not awaited, so the flow can open before the audio has arrived.
  void preloadAudioUrls(getUrlsToPreload(otherWords));
  return { fallbackImages, otherWords, word: { ...word, images } };
};

const SetViewer = ({
  route: {
    key,
    params: { isGrammarWorkflow, set },
  },
  langPairCode,
}: RouteProps & { langPairCode: LanguagePairCode }) => {
  const navigation = useNavigation();
  const isShown = useIsShown();
  const [words, setWords] = useState(set.words);
  const [isRemoving, setIsRemoving] = useState(false);
  // Words leave long after they were chosen, and not always in that order.
  const latestWords = useRef(words);

  const showWords = (nextWords: SpecialWord[]) => {
    // The ref changes at once, the state only with the next render. If two removals end close
    // together, the second must filter what the first has left, or the first word would come back.
    latestWords.current = nextWords;
    setWords(nextWords);
  };
  // `useState` reads the set only on the first render, so another set given to a mounted viewer
  // has to be put in place here.
  useEffect(() => {
    void preloadAudioUrls(getUrlsToPreload(set.words));
    showWords(set.words);
  }, [set]);

  /** Takes the viewer away even from below the screens in which its last word got flashcards. */
  const leave = () =>
    navigation.dispatch({
      ...StackActions.pop(),
      source: key,
      target: navigation.getState()?.key,
    });

  // With a status, that is recorded first, and if it fails the word neither leaves the list nor is
  // reported as learned. Without one, as after the making of flashcards, the service call is
  // skipped.
  const removeWord = async (word: SpecialWord, status?: 'known' | 'skipped') => {
    // Has to begin before the wait, since the answer of `isWanted` afterwards decides whether the
    // store and the list may still be changed.
    const isWanted = beginErrand({ ofPair: true });
    setIsRemoving(true);
    try {
      if (status) await handleWordStatus(word, status);
      if (!isWanted()) return;
      store.dispatch(basicVocabularyWordLearned({ setID: set.set_id, word }));
      // Matches by id against the current list: `perro` taken from `perro` and `gato` leaves
      // `gato`, whatever has been rendered since the word was chosen.
      const remaining = latestWords.current.filter(({ id }) => id !== word.id);
      if (remaining.length > 0) showWords(remaining);
      else {
        analytics.track('Vocab Set Completed', {
          'is completed': true,
          language: langPairCode,
          set: Number(set.set_id),
        });
        if (isShown.current) leave();
      }
    } catch (error) {
      logFailure('The word stays in its set', error);
    } finally {
      // Runs after the early return and after a failure as well, so the indicator doesn't stay
      // behind.
      setIsRemoving(false);
    }
  };

  // The loader doesn't navigate but returns a function that does. That leaves the hook to decide
  // after the wait whether the screen should still open; once the language has changed, it
  // doesn't.
  const { isSelecting, selectWord } = useWordSelection(async (word: SpecialWord) => {
    const afterAddCallback = () => void removeWord(word);
    if (isGrammarWorkflow) {
      const sentences = await getSentencesForWord({
        group: SentenceGroup.SpecialWord,
        limitByDifficulty: false,
        word,
      });
      const params = { afterAddCallback, isGrammarWorkflow, sentences, word };
      return () => navigationApi.navigate('VocabGrammarCardSelector', params);
    }
    const data = await getWordToCreate(word, langPairCode);
    return () =>
      navigationApi.navigate('WordFlashcardCreationFlow', {
        ...data,
        afterAddCallback,
        creationMode: 'SPECIAL_WORD',
      });
  });

  // With another screen above, `false` leaves the back button to that screen. Otherwise `true`
  // marks the press as handled, so that the viewer is not popped a second time.
  useBackButton(() => {
    if (navigationApi.getCurrentRoute()?.key !== key) return false;
    leave();
    return true;
  });

  const showGuidance = () =>
    setTimeout(() => {
      // Asked when the time is up, not when it starts, because the learner can leave in between.
      if (isShown.current) showWordsSetUserGuidanceModalIfApplicable();
    }, GUIDANCE_DELAY_MS);

  return (
    <View style={styles.screen}>
      <SetViewerHeader
        set={set.set_id}
        onPress={() => {
          // While a word is loading, the header doesn't lead back; the way out is then the
          // indicator's `onClose`.
          if (!isSelecting) leave();
        }}
      />
      <WordsList
        enableGestures
        langPairCode={langPairCode}
        removeWordFromList={(word, status) => void removeWord(word, status)}
        runIfDismissedOnboarding={showGuidance}
        selectWord={(word) => void selectWord(word)}
        wordsList={words}
      />
      {isSelecting || isRemoving ? <ActivityIndicatorModal onClose={leave} /> : null}
    </View>
  );
};

/** The words of one set. Each that the learner deals with leaves it, until the set is complete. */
export const SingleBaseVocabSetViewer = (props: RouteProps) => {
  // The check lies outside `SetViewer`, so its hooks and callbacks can rely on a language pair
  // being there.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  return langPairCode ? <SetViewer {...props} langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorNames.catskill_white },
});
