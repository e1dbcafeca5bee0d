/*
 * Connects the ear training machine to its view: it starts the machine with the route's
 * parameters, turns touches into events and maps the machine's state to what is shown.
 */
import type { MinimalPairFlashcard, MinimalPairTask } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import type { PronunciationTaskParams } from '../tasks/startPronunciationInteractiveTask';
import { PronunciationEarTrainingScreenContent } from './PronunciationEarTrainingScreenContent';
import { pronunciationEarTrainingMachine } from './pronunciationEarTrainingMachine';

/**
 * The confirming state keeps the pair on screen beneath the modal. With undefined nothing is
 * drawn, as before INITIALIZE and while a review is decided or under way.
 */
const viewOfState = {
  idle: undefined,
  ready: 'onboarding',
  addingCards: 'earTraining',
  confirmBackAddingCards: 'earTraining',
  maybeReview: undefined,
} as const;

export const PronunciationEarTrainingScreen = ({
  route: { params },
}: {
  route: { params: PronunciationTaskParams<MinimalPairTask, MinimalPairFlashcard> };
}) => {
  const { addFlashcards, items, onCancel, task } = params;
  const [snapshot, send] = useMachine(pronunciationEarTrainingMachine, {
    input: { addFlashcards, items, onCancel, task },
  });
  const tryToGoBack = () => send({ type: 'TRY_TO_GO_BACK' });

  // The machine stays in idle until this event gives it the send function for its later callbacks.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);
  // Returning true marks the press as handled, so the machine alone decides whether the screen is
  // left.
  useBackButton(() => {
    tryToGoBack();
    return true;
  });
  useSwipeRightFromLeftGesture(tryToGoBack);

  return (
    <PronunciationEarTrainingScreenContent
      addCard={() => send({ type: 'ADD_CARD' })}
      onBack={tryToGoBack}
      onContinue={() => send({ type: 'START_ADDING' })}
      selectedItem={items[snapshot.context.currentItemIndex]}
      task={task}
      view={viewOfState[snapshot.value]}
    />
  );
};
