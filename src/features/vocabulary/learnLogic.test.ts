/*
 * Runs learnLogic in a test store with the services mocked, and checks the learn state that
 * results from dispatched actions. Before each test the mocks get answers that succeed, and a new
 * store is put on the German pair at beginner level. A test then replaces single answers,
 * dispatches, and lets pending work settle before it looks at fetched data.
 */
import { Level } from '@tavrel/models';
import { getTheMethodVideos } from '#/features/pronunciation/methodVideos/getTheMethodVideos';
import { getBaseVocabSets, getWordsListSet } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import {
  type BaseVocabSet,
  basicVocabularyWordLearned,
  fetchLearnData,
  fetchMethodVideos,
  pronunciationFlashcardsCreated,
  pronunciationVideoWatched,
  updatePronunciationLevels,
} from '#/state/learn';
import { vocabScreenFocused } from '#/state/main';
import {
  updateDismissableVocabSet,
  updateLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { learnLogic } from './learnLogic';

jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
jest.mock('#/services/olderServiceClient', () => ({
  getBaseVocabSets: jest.fn(),
  getWordsListSet: jest.fn(),
}));
jest.mock('#/features/pronunciation/methodVideos/getTheMethodVideos', () => ({
  getTheMethodVideos: jest.fn(),
}));

const german = 'en-US_de-DE';
const french = 'en-US_fr-FR';
/**
 * Only the id matters to the logic, so the cast spares the tests the other fields of a word.
 */
const word = (id: string) => ({ id }) as BaseVocabSet['words'][number];
const setOf = (set_id: string, ...ids: string[]) => ({ set_id, words: ids.map(word) });

/**
 * The casts drop the services' own types, so that a test can answer with partial data or with a
 * failure record.
 */
const getLessons = jest.mocked(invokeInServer) as unknown as jest.Mock;
const getSets = jest.mocked(getBaseVocabSets) as unknown as jest.Mock;
const getWords = jest.mocked(getWordsListSet) as unknown as jest.Mock;
const getVideos = jest.mocked(getTheMethodVideos);

let app: ReturnType<typeof startAppStore>;
/**
 * Read anew on each call, since a state object kept from before a dispatch would show old data.
 */
const learn = () => app.store.getState().learn;
const setIds = () => learn().baseVocabSetsData?.incompleteSets.map(({ set_id }) => set_id);

beforeEach(() => {
  // mockReset also removes answers queued with the Once variants, so none leaks from one test into
  // the next.
  getLessons.mockReset().mockResolvedValue([{ items: [], lesson_id: 1 }]);
  getWords.mockReset().mockResolvedValue([word('w')]);
  getVideos.mockReset().mockResolvedValue([]);
  // The ids come as 10, 9, 2 on purpose: sorted as text, '10' would precede '2', so the expected
  // order 2, 9, 10 proves a numeric sort.
  getSets.mockReset().mockResolvedValue({
    incomplete_sets: { a: setOf('10', '1', '2'), b: setOf('9', '3'), c: setOf('2', '4') },
    total_incomplete_sets: 7,
  });
  app = startAppStore(learnLogic);
  // The fetch reads both the pair and the level from the preferences, so both are set before a
  // test asks for data.
  app.store.dispatch(updateUserLanguage(german));
  app.store.dispatch(
    updateLanguagePreferences({ code: german, preferences: { userLevel: Level.Beginner } }),
  );
});

const load = async () => {
  app.store.dispatch(vocabScreenFocused());
  await settle();
};

test('the first learning screen loads what is missing, once', async () => {
  await load();
  // By now sets, words and lessons are all in the state, so the second focus returns early and
  // getSets stays at one call.
  await load();
  expect(getSets).toHaveBeenCalledTimes(1);
  expect(setIds()).toEqual(['2', '9', '10']);
  expect(learn()).toMatchObject({ error: false, frequencyMixedWords: [word('w')], loading: false });
});

test('what was asked for one pair is never kept under another', async () => {
  app.store.dispatch(fetchLearnData());
  // The pair changes while the answers are still pending, so they arrive for a pair that is no
  // longer current and are dropped.
  app.store.dispatch(updateUserLanguage(french));
  await settle();
  expect(learn()).toEqual({ error: false, loading: true });

  // The same for a failure, and for the fetch after a set's last word.
  app.store.dispatch(updateUserLanguage(german));
  await load();
  getSets.mockRejectedValue(new Error('offline'));
  // Set 9 holds only word 3, so learning it starts a fetch, which fails after the pair has
  // changed. Even the fallback that removes the set must not touch the new pair's state.
  app.store.dispatch(basicVocabularyWordLearned({ setID: '9', word: word('3') }));
  app.store.dispatch(updateUserLanguage(french));
  await settle();
  expect(learn()).toEqual({ error: false, loading: true });
});

// Without sets the whole load fails, but without the word mix it still succeeds and only leaves
// that field undefined.
test.each([
  ['the sets fail', () => getSets.mockResolvedValue({ response: 'SERVER_ERROR' }), { error: true }],
  [
    'the words fail',
    () => getWords.mockResolvedValue({ response: 'SERVER_ERROR' }),
    { error: false, frequencyMixedWords: undefined },
  ],
])('loading ends when %s', async (_name, fail, expected) => {
  fail();
  await load();
  expect(learn()).toMatchObject({ loading: false, ...expected });
});

test('loading ends when only the videos were asked for and fail', async () => {
  getVideos.mockRejectedValue(new Error('offline'));
  app.store.dispatch(fetchMethodVideos());
  await settle();
  expect(learn()).toEqual({ error: true, loading: false });
});

test('learned words leave their set; after the last one new sets and a new mix are asked for', async () => {
  await load();
  // After sorting, set 10 stands at index 2. One of its two words remains, so the set shrinks in
  // place and nothing is fetched.
  app.store.dispatch(basicVocabularyWordLearned({ setID: '10', word: word('1') }));
  expect(learn().baseVocabSetsData!.incompleteSets[2]).toEqual(setOf('10', '2'));

  getSets.mockResolvedValueOnce({
    incomplete_sets: { a: setOf('11', '5') },
    total_incomplete_sets: 6,
  });
  getWords.mockResolvedValueOnce([word('new')]);
  app.store.dispatch(basicVocabularyWordLearned({ setID: '10', word: word('2') }));
  // The set id is text in the learn data but a number in this action.
  expect(app.seen).toContainEqual(updateDismissableVocabSet(10));
  await settle();
  expect(setIds()).toEqual(['11']);
  expect(learn().frequencyMixedWords).toEqual([word('new')]);

  // With both requests failing, the emptied set is still removed locally: the total goes from 6 to
  // 5, and the earlier mix stays.
  getSets.mockRejectedValueOnce(new Error('offline'));
  getWords.mockRejectedValueOnce(new Error('offline'));
  app.store.dispatch(basicVocabularyWordLearned({ setID: '11', word: word('5') }));
  await settle();
  expect(learn().baseVocabSetsData).toEqual({ incompleteSets: [], totalIncompleteSetCount: 5 });
  expect(learn().frequencyMixedWords).toEqual([word('new')]);
});

test('the next set opens, and the old mix stays, when the new mix never comes', async () => {
  await load();
  jest.useFakeTimers();
  getSets.mockResolvedValueOnce({
    incomplete_sets: { a: setOf('11', '5') },
    total_incomplete_sets: 6,
  });
  // This promise never settles, so the new set can appear only if the wait for the mix comes to an
  // end by itself.
  getWords.mockReturnValueOnce(new Promise(() => undefined));
  app.store.dispatch(basicVocabularyWordLearned({ setID: '9', word: word('3') }));
  // Moves the fake clock on without a real wait, and lets promise callbacks run in between.
  await jest.advanceTimersByTimeAsync(5000);
  jest.useRealTimers();
  expect(setIds()).toEqual(['11']);
  expect(learn().frequencyMixedWords).toEqual([word('w')]);
});

test('a lower level brings the sets back, the highest needs none', async () => {
  const choose = async (userLevel: Level) => {
    app.store.dispatch(updateLanguagePreferences({ code: german, preferences: { userLevel } }));
    await settle();
  };
  // At this level no sets are shown, so the load stores the empty data without calling the
  // service.
  await choose(Level.Advanced);
  await load();
  expect(getSets).not.toHaveBeenCalled();
  expect(learn().baseVocabSetsData).toEqual({ incompleteSets: [], totalIncompleteSetCount: 0 });
  // The sets are empty and this level does show them, so the change of level alone brings a fetch,
  // with no screen focused.
  await choose(Level.Intermediate);
  expect(setIds()).toEqual(['2', '9', '10']);
});

test('made flashcards and watched videos are stamped; the wrong kind is refused', () => {
  const items = [
    { id: 1, type: 'VIDEO' },
    { id: 2, type: 'EAR_TRAINING' },
  ];
  app.store.dispatch(updatePronunciationLevels([{ items, lesson_id: 1 }] as never));
  app.store.dispatch(pronunciationVideoWatched({ videoId: 1 }));
  app.store.dispatch(pronunciationFlashcardsCreated({ taskId: 2 }));
  // Matches the form that toISOString gives: a four-digit year first, then milliseconds and Z at
  // the end.
  const time = expect.stringMatching(/^\d{4}-.*\.\d{3}Z$/);
  // A video is stamped in first_view, an ear training in last_view.
  expect(learn().pronunciationLessons![0]!.items).toEqual([
    { ...items[0], first_view: time },
    { ...items[1], last_view: time },
  ]);
  // The error comes straight out of dispatch, so no settling is needed to see it.
  expect(() => app.store.dispatch(pronunciationVideoWatched({ videoId: 2 }))).toThrow(
    'Task 2 is not a pronunciation video',
  );
  expect(() => app.store.dispatch(pronunciationFlashcardsCreated({ taskId: 3 }))).toThrow(
    'Pronunciation lesson for task id 3 not found',
  );
});
