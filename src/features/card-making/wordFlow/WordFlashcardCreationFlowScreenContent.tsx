/*
 * Runs the word flow on a state machine and draws whatever step it is in. Taps become events sent
 * to the machine, and its snapshot comes back as the step, the picture and the quiz progress
 * handed to the step view. Missing data stops it before that: without a language pair nothing is
 * drawn, and without a sound or other words a failure view replaces the quiz.
 */
import { useMachine } from '@xstate/react';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { leaveRoute } from '#/navigation/leaveRoute';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { selectUserAppData } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { openWordFlashcardCreationUserGuidance } from './flashcardCreationGuidance';
import { WordFlowFailure } from './WordFlowFailure';
import { WordFlowStep } from './WordFlowStep';
import type { WordFlashcardCreationFlowContentProps } from './wordFlashcardCreationFlowContext';
import { wordFlashcardCreationFlowMachine } from './wordFlashcardCreationFlowMachine';

const ROUTE = 'WordFlashcardCreationFlow';
const GUIDANCE_DELAY_MS = 50;

export const WordFlashcardCreationFlowScreenContent = ({
  word,
  otherWords,
  fallbackImages,
  creationMode,
  afterAddCallback,
  onBack,
}: WordFlashcardCreationFlowContentProps) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // A word with pictures of its own starts with none selected, and its first one is shown; a word
  // without any starts with the fallback pictures, of which the last is shown.
  const [snapshot, send] = useMachine(wordFlashcardCreationFlowMachine, {
    input: {
      currentWord: word,
      otherWords,
      selectedImages: word.images.length > 0 ? [] : fallbackImages,
      creationMode,
      afterAddCallback,
      onGoBack: onBack,
    },
  });
  // Gives the machine its own send, which the flashcard creation and the picture selector need to
  // report back later.
  useLayoutEffect(() => send({ type: 'INITIALIZE', send }), [send]);

  useEffect(() => {
    if (selectUserAppData(store.getState()).hasShownUserGuidanceForHowYouWillLearnWords) return;
    const timer = setTimeout(openWordFlashcardCreationUserGuidance, GUIDANCE_DELAY_MS);
    // Leaving within the delay must not open the sheet over another screen.
    return () => clearTimeout(timer);
  }, []);

  // Only the flow's own controls leave it.
  useBackButton(() => navigationApi.getCurrentRoute()?.name === ROUTE);

  // These returns must stay below all hooks, whose order may not change between renders.
  if (!langPairCode) return null;
  if (!word.audio_url || otherWords.length === 0) {
    // Goes round the machine, so onBack is tied to the route having really been left.
    const leave = () => {
      if (leaveRoute(ROUTE)) onBack?.();
    };
    return <WordFlowFailure text={t('WORD_FLASHCARD_CREATION_FLOW.missingData')} onClose={leave} />;
  }

  const isFirstStep = snapshot.matches('initialWordInfoScreen');
  const { hasAnsweredFirstQuestion, selectedImages } = snapshot.context;
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        text={t('VOCAB')}
        routeName={ROUTE}
        showBackButton={isFirstStep}
        showCrossButton={!isFirstStep}
        onBackOrCrossButtonPressed={() => send({ type: 'GO_BACK' })}
      />
      <WordFlowStep
        step={snapshot.value}
        word={word}
        image={selectedImages.at(-1) ?? word.images[0]}
        otherWords={otherWords}
        langPairCode={langPairCode}
        hasAnsweredFirstQuestion={hasAnsweredFirstQuestion}
        send={send}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: palette.white },
});
