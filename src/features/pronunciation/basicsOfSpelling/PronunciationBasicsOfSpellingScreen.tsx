/*
 * Connects the spelling task's state machine to its view: user actions become events, and the
 * machine's state and word index decide what is drawn.
 */
import type { BasicsOfSpellingTask, SpecialWord } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import type { PronunciationTaskParams } from '../tasks/startPronunciationInteractiveTask';
import { PronunciationBasicsOfSpellingScreenContent } from './PronunciationBasicsOfSpellingScreenContent';
import { pronunciationBasicsOfSpellingMachine } from './pronunciationBasicsOfSpellingMachine';

type Params = PronunciationTaskParams<BasicsOfSpellingTask, SpecialWord> & { headerText: string };

/**
 * Asking to go back keeps the image selector on screen, so it isn't unmounted while the question
 * is open. States mapped to undefined draw nothing.
 */
const viewOfState = {
  idle: undefined,
  ready: 'onboarding',
  addingImages: 'imagesSelector',
  confirmBackAddingImages: 'imagesSelector',
  maybeReview: undefined,
} as const;

export const PronunciationBasicsOfSpellingScreen = ({
  route: { params },
}: {
  route: { params: Params };
}) => {
  const { addFlashcards, headerText, items, onCancel, task } = params;
  // The input is read when the machine is created; later changes of the params don't reach it.
  const [snapshot, send] = useMachine(pronunciationBasicsOfSpellingMachine, {
    input: { addFlashcards, currentItems: items, onCancel, task },
  });
  // Shared by the header, the back button and the swipe, so the machine alone decides whether
  // leaving is allowed.
  const tryToGoBack = () => send({ type: 'TRY_TO_GO_BACK' });

  // Hands the machine its own "send", sent once after mounting as "send" keeps its identity.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  useBackButton(() => {
    tryToGoBack();
    // Marks the press as handled; otherwise the screen could close before the machine has decided.
    return true;
  });
  useSwipeRightFromLeftGesture(tryToGoBack);

  return (
    <PronunciationBasicsOfSpellingScreenContent
      addImages={(images) => send({ type: 'ADD_IMAGES', images })}
      headerText={headerText}
      onBack={tryToGoBack}
      onContinue={() => send({ type: 'START_ADDING' })}
      selectedItem={items[snapshot.context.currentItemIndex]}
      task={task}
      view={viewOfState[snapshot.value]}
    />
  );
};
