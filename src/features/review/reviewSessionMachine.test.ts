/*
 * Drives the review session machine through whole user journeys and checks its state, its queue
 * and what it tells its parent. Each test starts the machine as a child of a small recording
 * parent, because the machine reports its results with sendParent. Service calls and navigation
 * are mocked, so a test plays the server by setting the next result and plays other screens by
 * calling the callbacks passed to navigate. Steps that wait for a promise are awaited with reach;
 * the others can be checked right after send.
 */
import type { AnyFlashcard, WordToAnyFlashcard } from '@tavrel/models';
import { createActor, setup } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { deleteFlashcard, deleteFlashcardBack, getSentence } from '#/services/olderServiceClient';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { retrieveReviewSession } from './retrieveReviewSession';
import { flashcardsToReviewQueue } from './reviewQueue';
import type { ReviewSessionContext } from './reviewSessionContext';
import { getIsReviewSessionStateModal, reviewSessionMachine } from './reviewSessionMachine';
import {
  getInCorrectlyAnsweredFlashcardsCountInReviewSession,
  getInitialFlashcardsCountForReviewSession,
} from './reviewStatistics';
import { a, b, reach, sampleCard, sampleSentences, startReviewStore } from './reviewTestBed';

jest.mock('#/services/analytics');
jest.mock('#/services/log');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: { navigate: jest.fn(), goBack: jest.fn() },
}));
jest.mock('./preloadReviewMedia', () => ({ preloadImagesAndUrlsForReviewSession: jest.fn() }));

const wordCard = sampleCard('WORD_TO_ANY') as WordToAnyFlashcard;
/**
 * Only the ids of the two backs differ, so a check on which back is left can rest on the id alone.
 */
const cardWithTwoBacks: WordToAnyFlashcard = {
  ...wordCard,
  backs: [
    { ...wordCard.backs[0]!, id: 'first back' },
    { ...wordCard.backs[0]!, id: 'second back' },
  ],
};

/**
 * The record fields are optional because the parent receives both forwarded answers and session
 * updates, and only some updates carry allFlashcards.
 */
type ToParent = { type: string } & Partial<ReviewSessionRecord>;

/** A session under a parent that only listens, with the cards stored as its own. */
const startSession = async (cards: AnyFlashcard[], input: Partial<ReviewSessionContext> = {}) => {
  // The store must hold the cards before the session is retrieved, and both must be done before
  // the machine starts.
  startReviewStore(cards);
  await retrieveReviewSession();
  // The wildcard handler of the parent pushes every event into this array, in the order of
  // arrival, so tests can check order as well as content.
  const told: ToParent[] = [];
  const parent = createActor(
    setup({ actors: { session: reviewSessionMachine } }).createMachine({
      invoke: {
        id: 'session',
        src: 'session',
        input: {
          reviewQueue: flashcardsToReviewQueue(cards),
          sentences: sampleSentences,
          ...input,
        },
      },
      on: { '*': { actions: ({ event }) => told.push(event as ToParent) } },
    }),
  ).start();
  const session = parent.getSnapshot().children.session!;
  // The machine sits in idle until this event. It also hands over send and the reference to the
  // actor, which the later steps use to open modals and screens that answer back.
  session.send({ type: 'START_REVIEW_SESSION', send: session.send, reviewSessionRef: session });
  return { session, told, state: () => session.getSnapshot().value };
};

// Recorded calls are cleared so that counts such as the single goBack start from zero. modalApi is
// not mocked here, so modals left open by one test are closed before the next.
beforeEach(() => {
  jest.clearAllMocks();
  modalApi.closeAllModals();
});

/**
 * Walks the menu path to a deletion. It returns while the deletion is still running, so the caller
 * has to await the state that follows: reviewing on success, deleteFlashcardError on failure.
 */
const deleteFrom = (
  session: Awaited<ReturnType<typeof startSession>>['session'],
  selectedCardOrCardBack: AnyFlashcard | WordToAnyFlashcard['backs'][number],
) => {
  session.send({ type: 'OPEN_CONTEXT_MENU', selectedCardOrCardBack });
  session.send({ type: 'OPEN_DELETE_FLASHCARD_MODAL' });
  session.send({ type: 'DELETE_FLASHCARD' });
};

test('a back goes alone while others are left, and the counts stay right', async () => {
  const { session, told } = await startSession([cardWithTwoBacks, a, b]);
  const answer = () => {
    // Reads the head of the queue at each call, since the machine ignores an answer for any other
    // card.
    const [card] = session.getSnapshot().context.reviewQueue;
    session.send({
      type: 'SUBMIT_ANSWER',
      answer: 'incorrect',
      answerMethod: 'swipe',
      card: card!,
    });
  };
  answer();
  // The undo puts the card back at the head, which is what lets the second answer go through. The
  // missed card must then count once, not twice.
  session.send({ type: 'UNDO_ANSWER', flashcard: cardWithTwoBacks });
  answer();
  // Each answer counts only if its card is at the head, so this loop also depends on the missed
  // card having moved behind both a and b.
  for (const id of ['a', 'b']) {
    const card = session.getSnapshot().context.reviewQueue.find((each) => each.id === id)!;
    session.send({ type: 'SUBMIT_ANSWER', answer: 'correct', answerMethod: 'swipe', card });
  }
  const count = () => {
    // Only the update after a deletion carries allFlashcards, so this finds the record sent by the
    // latest deletion and skips those sent for answers.
    const record = told.findLast(({ allFlashcards }) => allFlashcards) as ReviewSessionRecord;
    return [
      getInitialFlashcardsCountForReviewSession(record),
      getInCorrectlyAnsweredFlashcardsCountInReviewSession(record),
    ];
  };
  deleteFrom(session, cardWithTwoBacks.backs[0]!);
  await reach(session, 'reviewing');
  expect(jest.mocked(deleteFlashcardBack)).toHaveBeenCalledWith({ id: 'first back' });
  // After a and b were answered correctly, the missed card is the only one queued, and it stays
  // there with its second back.
  expect(session.getSnapshot().context.reviewQueue).toMatchObject([
    { backs: [{ id: 'second back' }] },
  ]);
  expect(count()).toEqual([3, 1]);

  // The server reports that the back is already gone. The deletion is expected to go through all
  // the same, so the session must not end up in deleteFlashcardError.
  jest
    .mocked(deleteFlashcardBack)
    .mockRejectedValueOnce(Object.assign(new Error('404 []: gone'), { name: 'ServiceError' }));
  deleteFrom(session, cardWithTwoBacks.backs[1]!);
  await reach(session, 'reviewing');
  // The last back takes its card along: the second count falls from 1 to 0 while the initial count
  // stays 3.
  expect(count()).toEqual([3, 0]);
  expect(told.slice(-2).map(({ type }) => type)).toEqual([
    'SESSION_UPDATED',
    'COMPLETE_REVIEW_SESSION',
  ]);
  // endWhenFinished also ran after the first deletion, but one card was still queued then, so only
  // the second deletion may go back.
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
});

test('a failed deletion leaves the card answering', async () => {
  const { session, state, told } = await startSession([a, b]);
  jest.mocked(deleteFlashcard).mockRejectedValueOnce(new Error('no connection'));
  deleteFrom(session, a);
  // The error state waits for the learner, so the test must send CLOSE_MODAL before answers are
  // accepted again.
  await reach(session, 'deleteFlashcardError');
  session.send({ type: 'CLOSE_MODAL' });
  expect(state()).toBe('reviewing');
  const [card] = session.getSnapshot().context.reviewQueue;
  session.send({ type: 'SUBMIT_ANSWER', answer: 'correct', answerMethod: 'button', card: card! });
  // The second tap of a double tap names the card that has just left.
  session.send({ type: 'SUBMIT_ANSWER', answer: 'correct', answerMethod: 'button', card: card! });
  // One answer yields exactly these two events. The repeated one yields none, and with b still
  // queued there is no COMPLETE_REVIEW_SESSION.
  expect(told.map(({ type }) => type)).toEqual(['SUBMIT_ANSWER', 'SESSION_UPDATED']);
});

test('every choice of the card menu leads back to the card', async () => {
  const sentenceCard = sampleCard('FILL_IN_THE_BLANK');
  const coachingCard = sampleCard('UGC_WORD_ORDER');
  const { session, state } = await startSession([sentenceCard, coachingCard, a]);
  const open = jest.spyOn(modalApi, 'openModal');
  // Returns the name of the modal opened last. An event that opens none gives the name from an
  // earlier call, so the result is checked only where a modal is expected.
  const choose = (
    selectedCardOrCardBack: AnyFlashcard,
    event: Parameters<typeof session.send>[0],
  ) => {
    session.send({ type: 'OPEN_CONTEXT_MENU', selectedCardOrCardBack });
    session.send(event);
    return open.mock.calls.at(-1)?.[0];
  };
  // The cast to never lets each caller state the shape of the callback that it wants to call.
  const lastParams = () => jest.mocked(navigationApi.navigate).mock.calls.at(-1)![1] as never;

  expect(choose(a, { type: 'OPEN_REPORT_ERROR_MODAL' })).toBe('ReportError');
  expect(getIsReviewSessionStateModal(session.getSnapshot())).toBe(true);
  session.send({ type: 'CLOSE_MODAL' });

  const translate = { type: 'SEE_TRANSLATION', isTriggeredByTranslationIcon: false } as const;
  expect(choose(a, { ...translate, selectedCardOrCardBack: a })).toBe('SwipeUpModal');
  session.send({ type: 'CLOSE_MODAL' });
  expect(session.getSnapshot().context.selectedCardOrCardBack).toBeUndefined();

  choose(sentenceCard, { type: 'OPEN_SENTENCE_GRAMMAR' });
  expect(state()).toBe('viewingSentenceGrammar');
  (lastParams() as { onClose: () => void }).onClose();
  expect(state()).toBe('reviewing');
  // This card has no sentence grammar to show, so the machine takes the second branch and is back
  // at once, without waiting for a screen to close.
  choose(coachingCard, { type: 'OPEN_SENTENCE_GRAMMAR' });
  expect(state()).toBe('reviewing');

  jest.mocked(getSentence).mockResolvedValueOnce(sampleSentences[0]);
  choose(sentenceCard, { type: 'ADD_FLASHCARDS_FROM_SENTENCE' });
  // The fetch settles only after the current synchronous code, so setting the spy after the event
  // is early enough.
  jest.spyOn(console, 'error').mockImplementationOnce(() => {});
  await reach(session, 'reviewing');

  choose(a, { type: 'CHANGE_IMAGE', selectedCardOrCardBack: a });
  const images = [{ url: 'new' }];
  (lastParams() as { onImagesSelected: (chosen: typeof images) => void }).onImagesSelected(images);
  expect(state()).toBe('reviewing');
  // Card a was last of the three, and a change of images must leave it in its place.
  expect(session.getSnapshot().context.reviewQueue.at(-1)).toMatchObject({ id: 'a', images });
});

test('a mini trainer shows no modals and lets a missed pair go', async () => {
  const pair = sampleCard('MINIMAL_PAIR');
  const { session, told } = await startSession([pair, a]);
  const [card] = session.getSnapshot().context.reviewQueue;
  expect([1, 2]).toContain(card!.minimalPair!.correctAnswer);
  session.send({
    type: 'SUBMIT_ANSWER',
    answer: 'incorrect',
    answerMethod: 'button',
    card: card!,
    isMiniTrainerReviewSession: true,
  });
  expect(session.getSnapshot().value).toBe('reviewing');
  // The missed pair has left the queue, whereas the missed card in the first test was put back.
  expect(told.at(-1)!.flashcards).toMatchObject([{ id: 'a' }]);
  expect(told.at(-1)!.flashcardHistory).toMatchObject([{ shouldUndoAffectScheduling: false }]);
});
