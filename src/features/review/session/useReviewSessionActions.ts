/*
 * Turns what a learner does into events for the session's machine. The card, the history and the
 * text input come from the caller on each render; what follows from an event is up to the machine.
 */
import { triggerHapticFeedback } from '#/state/commonActions';
import type { FlashcardHistoryEntry, ReviewAnswer, SessionFlashcard } from '#/state/reviewSession';
import { store } from '#/state/store';
import { useSingleTap } from '#/ui-kit/useSingleTap';
import type { useInitializedFlashcardTextInputMachine } from '../cardTools/flashcardTextInputMachine';
import type { AnswerMethod } from '../reviewSessionEvents';
import type { ReviewSessionActorRef } from '../reviewSessionMachine';

type Options = {
  actorRef: ReviewSessionActorRef;
  card?: SessionFlashcard;
  flashcardHistory: readonly FlashcardHistoryEntry[];
  isMiniTrainerReviewSession?: boolean;
  textInput: ReturnType<typeof useInitializedFlashcardTextInputMachine>;
};

/** What a learner does with the cards of a running session. */
export const useReviewSessionActions = ({
  actorRef: { send },
  card,
  flashcardHistory,
  isMiniTrainerReviewSession,
  textInput,
}: Options) => {
  const pause = () => send({ type: 'USER_WANTS_TO_END' });
  const resume = () => send({ type: 'CONTINUE_REVIEW_SESSION' });
  const flip = useSingleTap(() => send({ type: 'FLIP_CARD_OVER' }), card?.id);
  // An empty history gives no last entry, and then nothing is sent.
  const undo = useSingleTap(() => {
    const lastEntry = flashcardHistory.at(-1);
    if (lastEntry) send({ type: 'UNDO_ANSWER', flashcard: lastEntry.flashcard });
  });
  // Takes the answer method first, so that each control can be given its own handler that needs
  // only the answer.
  const submitAnswer = (answerMethod: AnswerMethod) => (answer: ReviewAnswer) => {
    // Thrown before anything is sent: without a card neither the typed text nor the session
    // changes.
    if (!card) throw new Error('Trying to submit answer without currentCardInfo');
    textInput.context.send({ type: 'DELETE_ANSWER_TEXT' });
    send({ type: 'SUBMIT_ANSWER', answer, answerMethod, card, isMiniTrainerReviewSession });
    // Only 'incorrect' feels like an error; any other answer feels like a success.
    store.dispatch(
      triggerHapticFeedback(answer === 'incorrect' ? 'notificationError' : 'notificationSuccess'),
    );
  };

  return { flip, pause, resume, submitAnswer, undo };
};
