/*
 * Tests the quick chats list against a real store with a mocked service. Each call to the service
 * leaves a promise in an array, and the test settles it when it likes, so it can put other actions
 * between a request and its answer. After settling one, a test waits with settle before it looks
 * at the state.
 */
import { resetApp } from '#/state/commonActions';
import {
  addLanguageProfile,
  resetLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import { deleteQuickChatsData, quickChatsScreenFocused } from '#/state/quickChats';
import { settle, startAppStore } from '#/state/testStore';
import { markPracticedScenario } from './markPracticedScenario';
import { quickChatsLogic } from './quickChatsLogic';

type Answer = { resolve: (value: unknown) => void; reject: (error: Error) => void };
/**
 * The names begin with mock because Jest lets the factory of jest.mock use outer variables only if
 * they do.
 */
const mockFetches: Answer[] = [];
const mockMarks: (Answer & { id: number })[] = [];
jest.mock('#/services/olderServiceClient', () => ({
  getAllQuickChatScenarios: () =>
    new Promise((resolve, reject) => mockFetches.push({ resolve, reject })),
  markPracticedQuickChatScenario: ({ id }: { id: number }) =>
    new Promise((resolve, reject) => mockMarks.push({ id, resolve, reject })),
}));

/**
 * The order equals the id, so a sorted list has rising ids.
 */
const scenario = (id: number, practiced?: number) => ({
  icon: 1,
  id,
  order: id,
  practiced,
  summary: '',
  title: `${id}`,
});
/**
 * The state with no list and no error, to which every kind of leaving must return.
 */
const NOT_FETCHED = { loading: true, error: false };

/**
 * Empties the arrays first, since they outlive a single test and the tests count by index.
 */
const start = () => {
  mockFetches.length = 0;
  mockMarks.length = 0;
  const { store } = startAppStore(quickChatsLogic);
  store.dispatch(
    addLanguageProfile({
      code: 'en-US_es-MX',
      userLanguage: 'en-US_es-MX',
      userLevel: 1,
      userLevelPronunciation: 3,
    }),
  );
  const get = () => store.getState().quickChats;
  const focus = () => store.dispatch(quickChatsScreenFocused());
  // Focus starts the request, so the newest entry is the one to answer.
  const fetchList = async (answer: unknown) => {
    focus();
    mockFetches.at(-1)!.resolve(answer);
    await settle();
  };
  return { store, get, focus, fetchList };
};

test('the list comes in order, and only what has failed is fetched again', async () => {
  const { get, focus, fetchList } = start();
  // No list at all counts as a failure, and the next focus may try again.
  await fetchList(undefined);
  expect(get()).toEqual({ loading: false, error: true });
  await fetchList([scenario(2), scenario(1)]);
  expect(get().data?.map(({ id }) => id)).toEqual([1, 2]);
  focus();
  // Still two requests: the third focus finds the list in place.
  expect(mockFetches).toHaveLength(2);
});

test.each([
  ['another language', () => updateUserLanguage('en-US_fr-FR')],
  ['a language begun anew', () => resetLanguagePreferences({ langPairCode: 'en-US_es-MX' })],
  ['a log-out', () => resetApp()],
])('%s drops the list, and an answer that is still on its way', async (_, leave) => {
  const { store, get, focus } = start();
  focus();
  store.dispatch(leave());
  mockFetches[0]!.resolve([scenario(1)]);
  await settle();
  expect(get()).toEqual(NOT_FETCHED);

  // The same with a request that fails: its error must not show up after the list has gone.
  focus();
  store.dispatch(leave());
  mockFetches[1]?.reject(new Error());
  await settle();
  expect(get()).toEqual(NOT_FETCHED);
});

test('a practice counts even if the service does not hear of it, but not in a list that has gone', async () => {
  const { store, get, fetchList } = start();
  // Without a list there is nothing to count up, and the service is not called.
  markPracticedScenario(1);
  expect(mockMarks).toEqual([]);

  await fetchList([scenario(1), scenario(2, 3)]);
  // An unknown scenario makes no call either, so mockMarks[0] below belongs to scenario 2.
  markPracticedScenario(7);
  markPracticedScenario(2);
  mockMarks[0]!.reject(new Error());
  await settle();
  // Scenario 2 goes from 3 to 4 although its call was rejected.
  expect(get().data?.map(({ practiced }) => practiced)).toEqual([undefined, 4]);

  markPracticedScenario(1);
  expect(mockMarks.map(({ id }) => id)).toEqual([2, 1]);
  // The list is replaced while the call for scenario 1 is open, so the late answer must leave the
  // new 5 alone.
  store.dispatch(deleteQuickChatsData());
  await fetchList([scenario(1, 5)]);
  mockMarks[1]!.resolve(undefined);
  await settle();
  expect(get().data?.[0]?.practiced).toBe(5);
});
