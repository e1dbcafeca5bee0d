import { beginErrand } from '#/state/errand';
import {
  keepMessage,
  messageDelivered,
  type OutboxMessage,
  selectWaitingMessages,
} from '#/state/outbox';
import { persistor, store } from '#/state/store';
import { withTimeLimit } from '#/state/withTimeLimit';
import { logFailure } from './logFailure';
import { acceptNotFoundError, isRefusedForGood } from './notFoundErrors';
import { postLessonProgress } from './olderServiceClient';
import { reportServerReviewSessionCompletion } from './reportReviewCompletion';
import { invokeInServer } from './serviceClient';

/** A request that hangs must not keep the learner from the result. */
const LONGEST_WAIT_MS = 20_000;
const TRY_AGAIN_MS = 10_000;

/**
 * Every attempt carries the local time at which the learner did it, and all of this leans on a promise
 * of the service: a second request of the same kind, about the same card and with the same
 * `local_time` is the first one repeated, and counts once.
 */
const send = async (message: OutboxMessage): Promise<void> => {
  const { at, langPairCode } = message;
  if (message.kind === 'completion') return reportServerReviewSessionCompletion(message);
  if (message.kind === 'lessonProgress') {
    const { completedActivities, lessonId } = message;
    await postLessonProgress({ completedActivities, langPairCode, lessonId, local_time: at });
    return;
  }
  const params = { id: message.cardId, langPairCode, localTime: at };
  // A card that was deleted meanwhile takes no answer any more.
  await acceptNotFoundError(
    message.kind === 'undo'
      ? invokeInServer('undoFlashcardAnswer', { params })
      : invokeInServer('submitFlashcardAnswer', {
          params: { ...params, answer: message.answer, shouldUpdate: message.shouldUpdate },
        }),
  );
};

/** What a message is about, be it a card or a lesson; a completion is about neither. */
const subjectOf = (message: OutboxMessage) => {
  if (message.kind === 'completion') return undefined;
  return message.kind === 'lessonProgress' ? `lesson ${message.lessonId}` : message.cardId;
};

const getWaiting = () => selectWaitingMessages(store.getState());

const deliverInOrder = async (subject: string | undefined) => {
  for (;;) {
    const waiting = getWaiting();
    const message = waiting.find((candidate) => subjectOf(candidate) === subject);
    if (!message) return;
    // The service must have every answer before it hears that the review is over.
    if (message.kind === 'completion' && message !== waiting[0]) return;
    const isWanted = beginErrand();
    // A phone that forgot the answer would ask for the card again, and the service count it twice.
    await persistor.flush();
    // It would go out in the name of the next learner.
    if (!isWanted()) continue;
    try {
      await withTimeLimit(send(message), LONGEST_WAIT_MS);
    } catch (error) {
      // Kept any longer, it would hold up all that comes after it.
      if (isRefusedForGood(error)) store.dispatch(messageDelivered(message));
      throw error;
    }
    store.dispatch(messageDelivered(message));
  }
};

const underWay = new Map<string | undefined, Promise<void>>();

const deliverAbout = (subject: string | undefined): Promise<void> => {
  const delivery =
    underWay.get(subject) ?? deliverInOrder(subject).finally(() => underWay.delete(subject));
  underWay.set(subject, delivery);
  return delivery;
};

/** Resolves when every answer, undo and lesson report has reached the service, or waits on. */
export const deliverAnswers = async (): Promise<void> => {
  const subjects = new Set(getWaiting().flatMap((message) => subjectOf(message) ?? []));
  await Promise.allSettled([...subjects].map(deliverAbout));
};

/** The same for all that waits. */
export const deliverOutbox = async (): Promise<void> => {
  await deliverAnswers();
  await Promise.allSettled([deliverAbout(undefined)]);
};

/** Answers the function that ends it. */
export const keepDeliveringOutbox = (): (() => void) => {
  void deliverOutbox();
  const timer = setInterval(deliverOutbox, TRY_AGAIN_MS);
  return () => clearInterval(timer);
};

/** The message is kept on the phone until the service has it. */
export const keepForServer = (message: OutboxMessage): void => {
  const { userID } = store.getState().secure;
  store.dispatch(keepMessage({ ...message, userID }));
};

/** Keeps the message and sends it at once; resolves when the service has it, or will hear of it later. */
export const post = (message: OutboxMessage): Promise<void> => {
  keepForServer(message);
  return deliverAbout(subjectOf(message)).catch((error) => {
    logFailure('The service will hear of an answer later', error);
  });
};

/** Rejects when the service hasn't taken it. All else that waits goes before it. */
export const deliverCompletion = async (): Promise<void> => {
  await deliverAnswers();
  await deliverAbout(undefined);
};
