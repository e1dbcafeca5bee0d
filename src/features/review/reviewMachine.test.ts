/*
 * Plays whole reviews through the real machines and store, with the service, navigation and
 * analytics faked. A test sets up the cards due now and perhaps those of the next session, opens a
 * review, starts its session and answers card by card. Then it compares the queue, the stored
 * session and the calls made to the service. The fake service is shared state: tests change its
 * failures while a review runs, and several empty its list of calls midway to look only at what
 * follows.
 */
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { analytics } from '#/services/analytics';
import { reportReviewSessionCompletion } from '#/services/olderServiceClient';
import { deliverOutbox } from '#/services/outbox';
import { resetApp } from '#/state/commonActions';
import { clearTokens, setUserID } from '#/state/credentials';
import { type SessionFlashcard, updateReviewSessionState } from '#/state/reviewSession';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { finishReviewSession } from './answerRequests';
import { catchUp } from './catchUp';
import { reviewMachine } from './reviewMachine';
import {
  a,
  b,
  c,
  d,
  e,
  holdBack,
  pair,
  reach,
  sampleCard,
  service,
  startReviewStore,
} from './reviewTestBed';

jest.mock('#/services/analytics');
jest.mock('#/services/log');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: {
    // Code that asks for the current route finds the learner still in the review.
    getCurrentRoute: () => ({ name: 'Review' }),
    goBack: jest.fn(),
    navigate: jest.fn(),
  },
}));
jest.mock('./preloadReviewMedia', () => ({ preloadImagesAndUrlsForReviewSession: jest.fn() }));

/**
 * Joins the ids into one string, so a queue of b, c and a compares as 'bca'.
 */
const ids = (cards: readonly { id: string }[]) => cards.map(({ id }) => id).join('');

/**
 * Each call starts a new actor on the current store, which is how the tests play a learner who
 * comes back. It resolves once the review is ready, and that includes the case of nothing due.
 */
const openReview = async () => {
  const actor = createActor(reviewMachine).start();
  actor.send({ type: 'FETCH_REVIEW' });
  actor.send({ type: 'SET_SEND', send: actor.send });
  await reach(actor, 'ready');
  return actor;
};

/**
 * The calls about one card in the order they were made. A first answer reads
 * 'submitFlashcardAnswer true', and an undo has no flag and is trimmed to its name.
 */
const sentAbout = (cardId: string) =>
  service.calls.flatMap(([name, params]) => {
    // The default replaces a missing flag only; false is kept and printed.
    const { id, shouldUpdate = '' } = (params ?? {}) as { id?: string; shouldUpdate?: boolean };
    return id === cardId ? `${name} ${shouldUpdate}`.trim() : [];
  });

type Review = Awaited<ReturnType<typeof openReview>>;

/** The session screen: it starts the session and sends what the learner does. */
const startSession = (review: Review) => {
  // The review gets the event first, as its context must hold the session's actor before that
  // actor can be told to start.
  review.send({ type: 'START_REVIEW_SESSION' });
  const session = review.getSnapshot().context.reviewSessionRef!;
  session.send({ type: 'START_REVIEW_SESSION', send: session.send, reviewSessionRef: session });
  const queue = () => session.getSnapshot().context.reviewQueue;
  return {
    session,
    queue: () => ids(queue()),
    // The default card is read at the call, so an answer goes to whichever card is in front by
    // then.
    answer: (answer: 'correct' | 'incorrect', card: SessionFlashcard = queue()[0]!) => {
      // A modal left by the previous answer is closed first, as a learner would do before going
      // on.
      session.send({ type: 'CLOSE_MODAL' });
      session.send({ type: 'SUBMIT_ANSWER', answer, answerMethod: 'button', card });
    },
    undo: () => {
      // Needs at least one answer in the history, since the event names the card of the last
      // entry.
      const { flashcard } = session.getSnapshot().context.flashcardHistory.at(-1)!;
      session.send({ type: 'CLOSE_MODAL' });
      session.send({ type: 'UNDO_ANSWER', flashcard });
    },
  };
};

// The fakes and open modals live in modules that the tests share, so they would leak from one test
// into the next.
beforeEach(() => {
  jest.clearAllMocks();
  modalApi.closeAllModals();
});

test('a review from its first card to the next session', async () => {
  const { store, seen } = startReviewStore([a, b, c], [b]);
  const review = await openReview();
  const { answer, queue } = startSession(review);
  expect(navigationApi.navigate).toHaveBeenLastCalledWith('ReviewSession', {
    actorRef: review.getSnapshot().context.reviewSessionRef,
  });
  // The miss sends a to the end, and abc becomes bca.
  answer('incorrect');
  expect(queue()).toBe('bca');
  answer('correct');
  // The stored session follows each answer: b is gone, and c and the missed a are left.
  expect(ids(store.getState().reviewSession[pair]!.flashcards)).toBe('ca');
  answer('correct');
  // Here a comes round again, and its second answer empties the queue and sets off the completion.
  answer('correct');
  await reach(review, 'progressModal');

  const sent = (id: string, given: string, shouldUpdate: boolean) => [
    'submitFlashcardAnswer',
    { answer: given, id, langPairCode: pair, localTime: expect.any(String), shouldUpdate },
  ];
  // Only b and c were right at the first try. Two of three give the 66 per cent expected below,
  // rounded down.
  const stats = {
    answeredCorrectFlashcards: 2,
    completedAt: expect.any(String),
    totalFlashcards: 3,
  };
  // Comparing the whole list pins the order: answers as given, then the completion, then the next
  // session. The flag is false for the repeat of a, which was already scheduled by its first
  // answer.
  expect(service.calls).toEqual([
    ['createReviewSession'],
    sent('a', 'incorrect', true),
    sent('b', 'correct', true),
    sent('c', 'correct', true),
    sent('a', 'correct', false),
    ['reportReviewSessionCompletion'],
    ['createReviewSession'],
    ['stats', stats],
  ]);
  expect(navigationApi.goBack).toHaveBeenCalledTimes(1);
  // Four answers were given, but the action is expected once for each of the three cards.
  expect(seen.filter(({ type }) => type.endsWith('FLASHCARD_ANSWERED'))).toHaveLength(3);
  expect(analytics.track).toHaveBeenCalledWith(
    'Review Session Completed',
    expect.objectContaining({ numberOfFlashcardsInSession: 3, percentageOfCorrectFlashcards: 66 }),
  );
  // The completion carries the callback that starts the next session, whose card b was fetched
  // beforehand.
  const completed = seen.find(({ type }) => type.endsWith('REVIEW_SESSION_COMPLETED'))!;
  (completed.payload as { reviewNext: () => void }).reviewNext();
  expect(review.getSnapshot().value).toBe('reviewing');
  expect(
    ids(review.getSnapshot().context.reviewSessionRef!.getSnapshot().context.reviewQueue),
  ).toBe('b');
});

test('what was reviewed on another device is not asked again', async () => {
  const { store } = startReviewStore([a, b, c, d, e]);
  // Puts the session into the store, where the second opening finds it and asks the service what
  // was done since.
  await openReview();
  service.doneElsewhere = ['a'];
  const review = await openReview();
  const { answer, queue } = startSession(review);
  expect(queue()).toBe('bcde');
  answer('incorrect');
  // After the miss the queue is cdeb. Of these four cards a is gone already and only d is taken
  // out, which leaves ceb.
  service.doneElsewhere = ['a', 'b', 'c', 'd'];
  await catchUp(review);
  // The first one is on the screen, and the last one was missed here.
  expect(queue()).toBe('ceb');
  const stored = store.getState().reviewSession[pair]!;
  // The miss moved b within the cards left to review but not within all cards, hence the two
  // orders. The removed cards are gone from both.
  expect([ids(stored.flashcards), ids(stored.allFlashcards)]).toEqual(['ceb', 'bce']);

  // A lookup that fails counts as nothing done elsewhere, so the queue stays whole.
  service.fail.getBasicFlashcardsInfo = new Error('offline');
  await catchUp(review);
  expect(queue()).toBe('ceb');
});

test('an undone answer brings its card back, and the next answer counts as its first', async () => {
  startReviewStore([a, b, c]);
  const { answer, queue, undo } = startSession(await openReview());
  answer('incorrect');
  undo();
  // The miss had made it bca; the undo takes a from the end and puts it in front.
  expect(queue()).toBe('abc');
  answer('correct');
  answer('correct');
  undo();
  // Both a and b had left the queue, so c stood alone until the undo brought b back.
  expect(queue()).toBe('bc');
  await finishReviewSession();
  // The undo restores the card from the history, which was saved before the card was marked. That
  // is why the flag is true again for a.
  expect([sentAbout('a'), sentAbout('b')]).toEqual([
    ['submitFlashcardAnswer true', 'undoFlashcardAnswer', 'submitFlashcardAnswer true'],
    ['submitFlashcardAnswer true', 'undoFlashcardAnswer'],
  ]);
});

test('a paused session goes on where it stopped, without asking for another', async () => {
  const { store } = startReviewStore([a, b, c]);
  const review = await openReview();
  const { answer, session } = startSession(review);
  answer('correct');
  // Leaving takes two events, the wish to end and then the leaving itself.
  session.send({ type: 'USER_WANTS_TO_END' });
  session.send({ type: 'ABANDON_REVIEW_SESSION' });
  expect(navigationApi.navigate).toHaveBeenLastCalledWith('Home');
  await reach(review, 'ready');

  const again = await openReview();
  const resumed = startSession(again);
  expect(resumed.queue()).toBe('bc');
  const { flashcardHistory, initialFlashcardHistorySize } = resumed.session.getSnapshot().context;
  // The answer from before the pause stays in the history, and the initial size of 1 tells it
  // apart from answers given after resuming.
  expect([flashcardHistory.length, initialFlashcardHistorySize]).toEqual([1, 1]);
  // One request for two openings shows that the second took its cards from the store.
  expect(service.calls.filter(([name]) => name === 'createReviewSession')).toHaveLength(1);
  const started = jest
    .mocked(analytics.track)
    .mock.calls.filter(([name]) => name === 'Review Session Started');
  expect(started).toHaveLength(1);
  // The answered card is still among all cards, so the session keeps its full size of three.
  expect(store.getState().reviewSession[pair]!.allFlashcards).toHaveLength(3);
});

const noConnection = new Error('no connection');
/**
 * The name is what isServiceError checks to tell a refusal by the service from a lost connection.
 * The message starts with the status.
 */
const refusal = (message: string) => Object.assign(new Error(message), { name: 'ServiceError' });
const outOfOrder = refusal('500 []: out of order');

// Each row gives the failure, the failing call, its error, the state in which the review ends and
// whether the completion is still announced. A lost connection or a 500 doesn't prevent it; the
// 400 does, and the review ends in idle.
test.each([
  ['the next session', 'createReviewSession', noConnection, 'progressModal', true],
  ['the completion', 'reportReviewSessionCompletion', noConnection, 'progressModal', true],
  [
    'the service at the completion',
    'reportReviewSessionCompletion',
    outOfOrder,
    'progressModal',
    true,
  ],
  [
    'a completion refused for good',
    'reportReviewSessionCompletion',
    refusal('400 []: no'),
    'idle',
    false,
  ],
  ['an answer', 'submitFlashcardAnswer', noConnection, 'progressModal', true],
])('a failure of %s', async (_, call, failure, state, isCompleted) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { seen } = startReviewStore([a], [b]);
  const review = await openReview();
  const { answer } = startSession(review);
  // Set only after opening, since the first session must still load when createReviewSession is
  // the call to fail.
  service.fail[call] = failure;
  answer('correct');
  await reach(review, state);
  expect(seen.some(({ type }) => type.endsWith('REVIEW_SESSION_COMPLETED'))).toBe(isCompleted);
  warn.mockRestore();
});

test('what is done without a connection arrives later, once and in order, for its learner', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  const { store } = startReviewStore([a, b], []);
  const review = await openReview();
  const { answer, undo } = startSession(review);
  // With these failing, the answers, the undo and the completion have to wait in the outbox.
  for (const call of [
    'submitFlashcardAnswer',
    'undoFlashcardAnswer',
    'reportReviewSessionCompletion',
    'createReviewSession',
  ]) {
    service.fail[call] = noConnection;
  }
  // Card a is missed, brought back and answered right, then b is answered: four messages in all,
  // followed by the completion.
  answer('incorrect');
  undo();
  answer('correct');
  answer('correct');
  await reach(review, 'progressModal');
  service.calls.length = 0;
  service.fail = {};
  // Under another user's id nothing may be sent, yet the messages must not be lost, as the later
  // delivery needs them.
  store.dispatch(setUserID({ userID: 'somebody else' }));
  await deliverOutbox();
  expect(service.calls).toEqual([]);

  store.dispatch(clearTokens());
  await deliverOutbox();
  // The second delivery must find nothing left; a message sent twice would show in the lists
  // below.
  await deliverOutbox();
  expect([sentAbout('a'), sentAbout('b')]).toEqual([
    ['submitFlashcardAnswer true', 'undoFlashcardAnswer', 'submitFlashcardAnswer true'],
    ['submitFlashcardAnswer true'],
  ]);
  // Three calls about a and one about b come first, so the completion must stand alone from index
  // 4 on.
  expect(service.calls.slice(4)).toEqual([['reportReviewSessionCompletion']]);
  warn.mockRestore();
});

test('an answer that the service will never take holds up no later one', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  startReviewStore([a, b], []);
  const { answer, undo } = startSession(await openReview());
  // A 400 is final, unlike a lost connection: the answer is given up and not kept for another try.
  service.fail.submitFlashcardAnswer = refusal('400 []: no such answer');
  answer('incorrect');
  await finishReviewSession();
  service.calls.length = 0;
  service.fail = {};
  undo();
  await finishReviewSession();
  // The undo goes out alone, which shows that the refused answer was not sent again before it.
  expect(sentAbout('a')).toEqual(['undoFlashcardAnswer']);
  warn.mockRestore();
});

test('a review that was finished right before the app closed is still completed', async () => {
  const { store, seen } = startReviewStore([a], [b]);
  const closed = await openReview();
  const { answer } = startSession(closed);
  // Keeps the reject function outside, so the completion stays pending until the test breaks it
  // off.
  let breakOff!: (reason: Error) => void;
  const brokenOff = new Promise<undefined>((_, reject) => {
    breakOff = reject;
  });
  // Applies to one call only, so the completion made by the second review can succeed.
  jest.mocked(reportReviewSessionCompletion).mockReturnValueOnce(brokenOff);
  answer('correct');
  await finishReviewSession();
  // Stopped before the request fails, so this actor can't react to the failure any more.
  closed.stop();
  breakOff(noConnection);
  // Puts the stored session into the state of a review that was still saving; the new review has
  // to complete it from there.
  store.dispatch(updateReviewSessionState({ currentState: 'saving', langPairCode: pair }));

  const review = createActor(reviewMachine).start();
  review.send({ type: 'FETCH_REVIEW' });
  review.send({ type: 'SET_SEND', send: review.send });
  await reach(review, 'progressModal');
  const completed = seen.find(({ type }) => type.endsWith('REVIEW_SESSION_COMPLETED'))!;
  (completed.payload as { reviewNext: () => void }).reviewNext();
  // The callback must work on the new actor, as the old one is stopped.
  expect(review.getSnapshot().value).toBe('reviewing');
});

const countCompletions = (seen: readonly { type: string }[]) =>
  seen.filter(({ type }) => type.endsWith('REVIEW_SESSION_COMPLETED')).length;

test('a learner who leaves the spinner and comes back completes the review once', async () => {
  const { store, seen } = startReviewStore([a], [b]);
  const left = await openReview();
  const { answer } = startSession(left);
  // The completion stays pending until goOn is called, which leaves time to leave the review and
  // come back.
  const goOn = holdBack('reportReviewSessionCompletion');
  service.fail.createReviewSession = noConnection;
  answer('correct');
  left.stop();
  store.dispatch(updateReviewSessionState({ currentState: 'saving', langPairCode: pair }));
  // Starts while the first completion is still on its way, the moment at which one review could be
  // completed twice.
  const review = createActor(reviewMachine).start();
  review.send({ type: 'FETCH_REVIEW' });
  await goOn();
  await reach(review, 'progressModal');
  expect(countCompletions(seen)).toBe(1);
  expect(service.calls.filter(([name]) => name === 'stats')).toHaveLength(1);

  service.fail = {};
  // With the service working again, another opening must not announce the old completion anew.
  await openReview();
  expect(countCompletions(seen)).toBe(1);
});

test('a completion that ends after a log-out is nobody else’s', async () => {
  const { store, seen } = startReviewStore([a], [b]);
  const { answer } = startSession(await openReview());
  const goOn = holdBack('reportReviewSessionCompletion');
  answer('correct');
  await finishReviewSession();
  // Logs out while the completion is pending. When it ends afterwards, it may neither announce
  // anything nor write a session into the emptied store.
  store.dispatch(resetApp());
  await goOn();
  expect(countCompletions(seen)).toBe(0);
  expect(store.getState().reviewSession).toEqual({});
});

test('after a short loss of connection the service hears of the completion last', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  startReviewStore([a, b], []);
  const review = await openReview();
  const { answer } = startSession(review);
  // The first answer has to wait, and the connection is back before the second one is given.
  service.fail.submitFlashcardAnswer = noConnection;
  answer('correct');
  await finishReviewSession();
  service.calls.length = 0;
  service.fail = {};
  answer('correct');
  await reach(review, 'progressModal');
  // The waiting answer and the new one both go ahead of the completion. Later calls are left out
  // of the comparison.
  expect(service.calls.slice(0, 3).map(([name]) => name)).toEqual([
    'submitFlashcardAnswer',
    'submitFlashcardAnswer',
    'reportReviewSessionCompletion',
  ]);
  warn.mockRestore();
});

test('nothing due is no failure; a session that cannot be loaded is said so', async () => {
  const show = jest.spyOn(SnackbarAPI, 'showSnackbar');
  const { store } = startReviewStore([]);
  const review = await openReview();
  expect(review.getSnapshot().context.sessionData).toBeUndefined();
  // The empty session is the fallback that retrieveReviewSession stores when the service has none
  // to give.
  expect(store.getState().reviewSession[pair]!.flashcards).toEqual([]);
  expect(show).not.toHaveBeenCalled();

  // An empty stored session is not offered, so the next machine asks the service again and meets
  // this failure.
  service.fail.createReviewSession = new Error('no connection');
  const failing = createActor(reviewMachine).start();
  failing.send({ type: 'FETCH_REVIEW' });
  await reach(failing, 'error');
  expect(show).toHaveBeenCalledWith(
    expect.stringContaining('load your review session'),
    expect.anything(),
  );
});

test('the encouraging modals come once a session', async () => {
  startReviewStore([a, b, c, sampleCard('WORD_ORDER')]);
  const { answer, session } = startSession(await openReview());
  // Presses the button without dismissing the modal for good. The second miss then tests the limit
  // of once a session and not the dismissal.
  const press = () => {
    const { onButtonPress } = (modalParams() ?? {}) as { onButtonPress?: (x: object) => void };
    onButtonPress?.({ hasDismissed: false });
    modalApi.closeAllModals();
  };
  const opened: unknown[] = [];
  const open = jest.spyOn(modalApi, 'openModal');
  const modalParams = () => open.mock.calls.at(-1)?.[1];
  for (const given of [
    'incorrect',
    'incorrect',
    'correct',
    'correct',
    'correct',
    'correct',
  ] as const) {
    // Emptied before each answer, so one that opens nothing gives undefined instead of the last
    // title.
    open.mockClear();
    answer(given);
    opened.push((modalParams() as { title?: string } | undefined)?.title);
    press();
  }
  // The first miss opens its modal and the second doesn't. After the fourth answer a is next
  // again, which opens the modal for repetitions; b follows as a repeat too, but that kind was
  // already shown.
  expect(opened).toEqual([
    'Keep going!',
    undefined,
    undefined,
    "You're doing great!",
    undefined,
    undefined,
  ]);
  expect(session.getSnapshot().context.reviewQueue).toEqual([]);
});
