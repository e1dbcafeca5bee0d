/*
 * Checks when a fetched or injected review session may take the place of the stored one. Each test
 * starts a store on a fake service with one or more batches of cards, sets off a retrieval
 * directly or through an action, and then looks at what the store holds.
 */
import { getLanguage } from '#/services/olderServiceClient';
import { flashcardsCreatedFromDeepLink, resetApp } from '#/state/commonActions';
import { updateUserLocalPreferences } from '#/state/preferences';
import {
  injectTestMinimalPairModalsReviewSession,
  injectTestReviewSession,
  updateReviewSessionFlashcards,
  updateReviewSessionState,
} from '#/state/reviewSession';
import { retrieveReviewSession } from './retrieveReviewSession';
import { selectCachedReviewSessionForCurrentLanguage } from './reviewSessionSelectors';
import { a, b, c, holdBack, language, pair, service, startReviewStore } from './reviewTestBed';

// Jest lifts these calls above the imports, so the code under test loads the mocks and getLanguage
// can be given answers below.
jest.mock('#/services/analytics');
jest.mock('#/services/log');
jest.mock('#/services/serviceClient');
jest.mock('#/services/olderServiceClient');
// The object is empty, so a test that came to call a navigation method would fail with a
// TypeError.
jest.mock('#/navigation/navigationApi', () => ({ navigationApi: {} }));
jest.mock('./preloadReviewMedia', () => ({ preloadImagesAndUrlsForReviewSession: jest.fn() }));

/**
 * A dispatch gives no promise for the work it sets off, so the tests wait 50 ms of real time. A
 * check made earlier could pass just because nothing had happened yet.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
const fetches = () => service.calls.filter(([name]) => name === 'createReviewSession').length;

test('new flashcards bring a new session only when the old one is over', async () => {
  const { store } = startReviewStore([a], [b]);
  await retrieveReviewSession();
  store.dispatch(flashcardsCreatedFromDeepLink());
  await settle();
  // The one call is the retrieval above; card a is still to be reviewed, so the action adds none.
  expect(fetches()).toBe(1);

  store.dispatch(
    updateReviewSessionFlashcards({ flashcardHistory: [], flashcards: [], langPairCode: pair }),
  );
  // The queue is empty now, but that isn't enough while the state is 'reviewing': the count stays
  // at 1.
  store.dispatch(updateReviewSessionState({ currentState: 'reviewing', langPairCode: pair }));
  store.dispatch(flashcardsCreatedFromDeepLink());
  await settle();
  expect(fetches()).toBe(1);

  // With an empty queue and the state no longer 'reviewing', the same action does fetch, and b
  // arrives.
  store.dispatch(updateReviewSessionState({ currentState: 'ready', langPairCode: pair }));
  store.dispatch(flashcardsCreatedFromDeepLink());
  await settle();
  expect(store.getState().reviewSession[pair]!.flashcards).toEqual([b]);
});

test.each<[string, (store: ReturnType<typeof startReviewStore>['store']) => unknown]>([
  ['the learner has left', (store) => store.dispatch(resetApp())],
  [
    'the language has changed',
    (store) =>
      store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_it-IT' })),
  ],
  [
    'a quicker one is being answered',
    async (store) => {
      // Lifts the hold for the second request while the first still waits. The update then leaves
      // only c, as if the learner had got that far.
      service.hold = {};
      await retrieveReviewSession();
      store.dispatch(
        updateReviewSessionFlashcards({
          flashcardHistory: [],
          flashcards: [c],
          langPairCode: pair,
        }),
      );
    },
  ],
])('a session that arrives when %s is not stored', async (_, goOnMeanwhile) => {
  const { store } = startReviewStore([a], [b, c]);
  // Has to be set before the retrieval starts, or the answer would not be held back.
  const letArrive = holdBack('createReviewSession');
  const late = retrieveReviewSession();
  await settle();
  await goOnMeanwhile(store);
  // Taken before the late answer arrives, so that both checks compare with what the step in
  // between left behind.
  const expected = store.getState().reviewSession;
  await letArrive();
  // The late caller is given the cards that are stored, not those that came too late. If the pair
  // has no session, both sides are undefined.
  expect((await late)?.flashcards).toEqual(expected[pair]?.flashcards);
  expect(store.getState().reviewSession).toEqual(expected);
});

test('newer content makes a stored session stale', async () => {
  const { store } = startReviewStore([a], [b]);
  await retrieveReviewSession();
  expect(selectCachedReviewSessionForCurrentLanguage(store.getState())).toBeDefined();
  // A date this far ahead is later than that of any session the test can have stored.
  const newer = { ...language, last_seed_date: '2999-01-01T00:00:00.000Z' };
  jest.mocked(getLanguage).mockResolvedValue(newer);
  expect((await retrieveReviewSession())!.flashcards).toEqual([b]);
});

test('a test session takes the place of the stored one, unless the language is out of reach', async () => {
  const { store } = startReviewStore([a]);
  const session = await retrieveReviewSession();
  const failure = { error: new Error('offline'), response: 'SERVER_ERROR', status: false } as const;
  // Fails one time only, so the injections further down get the usual answer again.
  jest.mocked(getLanguage).mockResolvedValueOnce(failure);
  store.dispatch(injectTestReviewSession());
  await settle();
  expect(store.getState().reviewSession[pair]!.flashcards).toEqual(session!.flashcards);

  const inject = async (action: ReturnType<typeof injectTestReviewSession>) => {
    store.dispatch(action);
    await settle();
    return selectCachedReviewSessionForCurrentLanguage(store.getState())!.flashcards.length;
  };
  // The second count is 4 and not 40, which shows that an injected session replaces the one before
  // it.
  expect(await inject(injectTestReviewSession())).toBe(36);
  expect(await inject(injectTestMinimalPairModalsReviewSession())).toBe(4);
});
