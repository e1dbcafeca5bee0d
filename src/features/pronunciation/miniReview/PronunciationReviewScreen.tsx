/*
 * Builds the two mini review screens from one factory that differs only in the prompt it shows. On
 * mount a screen hands its parameters to a state machine, and the prompt's button then tells the
 * machine to start the session. The machine's state is not read here; what is rendered depends on
 * the parameters alone.
 */
import { useMachine } from '@xstate/react';
import { type ComponentType, useEffect } from 'react';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { noop } from '#/ui-kit/noop';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { PronunciationBasicsOfSpellingReviewScreenContent } from './PronunciationBasicsOfSpellingReviewScreenContent';
import { PronunciationEarTrainingReviewScreenContent } from './PronunciationEarTrainingReviewScreenContent';
import type { MiniReviewPromptProps } from './promptTypes';
import {
  type PronunciationReviewData,
  pronunciationReviewMachine,
} from './pronunciationReviewMachine';

/** With these a task opens a mini review; one of the callbacks is called once its screens are gone. */
export type PronunciationReviewParams = {
  /** Shows a prompt before the cards. */
  hasInitialScreen: boolean;
  onReviewAbandoned: () => void;
  onReviewComplete: () => void;
  /**
   * Read by the content component, which compares it with its own enum, so it must fit the screen
   * being opened.
   */
  promptType: number;
  review: PronunciationReviewData;
};

const createPronunciationReviewScreen =
  (Prompt: ComponentType<MiniReviewPromptProps>) =>
  ({ route: { params } }: { route: { params: PronunciationReviewParams } }) => {
    const { hasInitialScreen, onReviewAbandoned, onReviewComplete, promptType, review } = params;
    // Each mounted screen has a machine of its own, which stops when the screen unmounts.
    const [, send] = useMachine(pronunciationReviewMachine);

    // Sent on mount only, so later changes of the parameters do not reach the machine. It comes
    // before any START_REVIEW_SESSION, which needs a press.
    useEffect(() => {
      send({
        type: 'INITIALIZE',
        hasInitialScreen,
        onReviewAbandoned,
        onReviewComplete,
        sessionData: review,
      });
    }, []);

    // The few cards are always finished: the task below waits for them.
    useSwipeRightFromLeftGesture(noop);

    // Without a prompt there is no button, so START_REVIEW_SESSION is not sent from here.
    if (!hasInitialScreen) return <LoadingScreen />;
    return (
      <Prompt
        onConfirmation={() => send({ type: 'START_REVIEW_SESSION' })}
        promptType={promptType}
      />
    );
  };

/**
 * Made once at load: calling the factory during a render would give a new component type each time
 * and remount the screen.
 */
export const PronunciationBasicsOfSpellingReviewScreen = createPronunciationReviewScreen(
  PronunciationBasicsOfSpellingReviewScreenContent,
);
export const PronunciationEarTrainingReviewScreen = createPronunciationReviewScreen(
  PronunciationEarTrainingReviewScreenContent,
);
