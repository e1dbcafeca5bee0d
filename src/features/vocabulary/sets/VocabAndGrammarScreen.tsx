/*
 * Shows the incomplete word sets or, for a learner who has none to see, a mix of single words.
 * `useVocabSets` supplies the sets, the language pair and the state of loading, while
 * `useSetCelebration` supplies one animated value that the celebration tile shares with whichever
 * list is below it. Apart from the content, a delayed effect may bring up guidance on sentence
 * grammar, provided that the language supports it and nothing else has the learner's attention by
 * then.
 */
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { showSentenceGrammarGuidanceModalIfApplicable } from '#/features/card-making/wordFlow/flashcardCreationGuidance';
import { LoadFailure } from '#/features/progress/LoadFailure';
import { navigationApi } from '#/navigation/navigationApi';
import {
  selectFrequencyMixedWords,
  selectIncompleteBaseVocabSets,
  selectShouldUserSeeBasicVocabSets,
} from '#/state/learnSelectors';
import { vocabAndGrammarScreenFocused } from '#/state/main';
import type { RootState } from '#/state/rootReducer';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import { selectShouldShowOnboarding } from '../wordLists/WordsList';
import { BaseVocabSetCelebrationTile } from './BaseVocabSetCelebrationTile';
import { BaseVocabSetsList } from './BaseVocabSetsList';
import { FrequencyMixedWordsList } from './FrequencyMixedWordsList';
import { useSetCelebration } from './useSetCelebration';
import { useVocabSets } from './useVocabSets';
import { vocabSetsStyles } from './vocabSetsStyles';

const GUIDANCE_DELAY_MS = 1000;

/**
 * True when the swipe onboarding is due and the mixed words are what the screen shows. Sets to
 * work through rule it out, and so does an empty mix. A mix that is still undefined does not: its
 * length compares as `undefined !== 0`, which is true, so words yet to come count as words on
 * show.
 */
const isSwipeDemonstrated = (state: RootState) =>
  selectShouldShowOnboarding(state) &&
  !(selectShouldUserSeeBasicVocabSets(state) && selectIncompleteBaseVocabSets(state).length > 0) &&
  selectFrequencyMixedWords(state)?.length !== 0;

/** The word sets, whose words are learnt in sentences; who has no set left gets a mix of words. */
export const VocabAndGrammarScreen = () => {
  const vocabSets = useVocabSets(vocabAndGrammarScreenFocused);
  const { dismissableVocabSet, incompleteSets, langPairCode } = vocabSets;
  const frequencyMixedWords = useSelector(selectFrequencyMixedWords);
  const { animatedValue, animation } = useSetCelebration(dismissableVocabSet);
  const { bottom } = useSafeAreaInsets();
  // Elsewhere sentences have no grammar to tap.
  const hasSentenceGrammar =
    langPairCode !== undefined && isSupportedGrammarGuideLanguage(langPairCode);

  // The timer starts when the screen mounts or the language gains support, and the cleanup cancels
  // it when either ends, so no guidance comes up after the screen has gone.
  useEffect(() => {
    if (!hasSentenceGrammar) return undefined;
    const timer = setTimeout(() => {
      // Whoever has opened a set by then, or is being shown how to swipe, is told the next time.
      const isHere = navigationApi.getCurrentRoute()?.name === 'VocabAndGrammar';
      // The state is read from the store at this moment, as values from the render would be a
      // second old.
      if (isHere && !isSwipeDemonstrated(store.getState())) {
        showSentenceGrammarGuidanceModalIfApplicable();
      }
    }, GUIDANCE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [hasSentenceGrammar]);

  // Has to come after the hooks, which React needs to run in the same order on each render.
  if (!langPairCode) return null;
  const celebration = { animatedValue, dismissableVocabSet, langPairCode };
  // The set's number serves as the flag, so 0 means that there is nothing to celebrate. The tile
  // is made once here for both kinds of content.
  const tile = dismissableVocabSet ? (
    <BaseVocabSetCelebrationTile {...celebration} animation={animation} />
  ) : null;

  const renderContent = () => {
    // Loading and failure are dealt with first, because only after them does an empty list mean
    // that no set is left.
    if (vocabSets.isLoading) return <LoadingScreen style={vocabSetsStyles.loading} />;
    if (vocabSets.hasFailed) {
      return (
        <LoadFailure buttonText="Try Again" color={palette.shark} onPress={vocabSets.tryAgain} />
      );
    }
    if (vocabSets.shouldSeeSets && incompleteSets.length > 0) {
      return (
        <ScrollView
          contentContainerStyle={[vocabSetsStyles.content, { paddingBottom: 20 + bottom }]}
        >
          {tile}
          <BaseVocabSetsList
            {...celebration}
            incompleteBaseVocabSets={incompleteSets}
            isGrammarWorkflow
            totalIncompleteSetCount={vocabSets.totalIncompleteSetCount}
          />
        </ScrollView>
      );
    }
    // These words scroll by themselves, as a row that is dragged aside has to stop that.
    return (
      <View style={[vocabSetsStyles.content, styles.mix]}>
        {tile}
        {frequencyMixedWords ? (
          <FrequencyMixedWordsList {...celebration} frequencyMixedWords={frequencyMixedWords} />
        ) : null}
      </View>
    );
  };

  return (
    <View style={vocabSetsStyles.screen} {...testIdProps('VocabAndGrammarScreen')}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="VocabAndGrammar"
        showBackButton
        text={t('SENTENCE_SETS')}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      {renderContent()}
    </View>
  );
};

/**
 * Stands after the shared content style, so its values win. `flex` limits the height to the
 * screen, which the list needs in order to scroll by itself.
 */
const styles = StyleSheet.create({ mix: { flex: 1, paddingBottom: 0 } });
