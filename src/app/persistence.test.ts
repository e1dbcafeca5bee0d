/*
 * Runs the persisted copies against an in-memory map that stands for the device, so a second
 * launch reads what the first one wrote. A launch builds a new store and persistor on that map,
 * waits for the restore and flushes. The tests then look at three things: the restored state, the
 * texts in the map, and the log of writes, which shows what was written together and in which
 * order. Map, log and the full-disk flag are shared by both mocked storages and reset before each
 * test.
 */
import { DailyGoalType, Level, UserPreferencesDefaults } from '@tavrel/models';
import { resetApp } from '#/state/commonActions';
import { clearTokens, setTokens } from '#/state/credentials';
import { migrations } from '#/state/migrations';
import { updateUserGuidance, updateUserLocalPreferences } from '#/state/preferences';
import type { RootState } from '#/state/rootReducer';
import { createPersistor } from '#/state/store';
import { takeOverSlices } from '#/state/takeOver';
import { startAppStore } from '#/state/testStore';
import { userProgressActions } from '#/state/userProgress';
import { persistedCopies } from './persistedCopies';

jest.mock('#/services/analytics');
jest.mock('#/services/log');
// Jest lifts these mocks above the imports and lets their factories use outer names that begin
// with `mock`. `mockStorage` is a function declaration, so it exists by then; the constants below
// it are read only when a storage method is called.
jest.mock('#/platform/secureStorage', () => ({ secureStorage: mockStorage('secure') }));
jest.mock('#/platform/stateStorage', () => ({ stateStorage: mockStorage('root') }));

const mockItems = new Map<string, string>();
/**
 * One entry per write, holding the keys written together; two entries mean that the app could have
 * ended between them.
 */
const mockWrites: string[][] = [];
let mockIsDiskFull = false;

/**
 * Both copies share one map, and `copy` is the key prefix that tells them apart when keys are
 * listed.
 */
function mockStorage(copy: string) {
  const keep = async (entries: [string, string][]) => {
    // Fails before anything is logged or stored, so a failed write leaves no trace.
    if (mockIsDiskFull) throw new Error('disk full');
    mockWrites.push(entries.map(([key]) => key));
    for (const [key, text] of entries) mockItems.set(key, text);
  };
  return {
    getItem: async (key: string) => mockItems.get(key) ?? null,
    getAllKeys: async () => [...mockItems.keys()].filter((key) => key.startsWith(copy)),
    setItem: (key: string, text: string) => keep([[key, text]]),
    setItems: keep,
  };
}

/** Starts the app's store anew on what the device holds. */
const launch = async () => {
  // The initial state is taken before the persistor exists, and the restored one before the flush.
  // When this returns, the device already holds what was restored.
  const { store } = startAppStore();
  const initial = store.getState();
  const persistor = createPersistor(store, persistedCopies());
  await new Promise<void>((resolve) => void persistor.subscribe(resolve));
  const restored = store.getState();
  await persistor.flush();
  return { initial, persistor, restored, store };
};

/**
 * Stores slices as the root copy does, one JSON text per key: version 16 becomes `root:_version`
 * with the text `16`. Without a version that key is left out, as in the table's first case.
 */
const keepOnDevice = (slices: object, version?: number) => {
  for (const [key, slice] of Object.entries({ ...slices, _version: version })) {
    if (slice !== undefined) mockItems.set(`root:${key}`, JSON.stringify(slice));
  }
};

beforeEach(() => {
  mockItems.clear();
  mockWrites.length = 0;
  mockIsDiskFull = false;
});

const german = 'en-US_de-DE';
/**
 * Carries no duration; `hasDurations` expects the migrations to add 2 to this task and 5 to the
 * pronunciation task.
 */
const task = { totalAmount: 5, type: DailyGoalType.CreateSimpleWordOrGrammarFlashcard };
/**
 * Caught in the middle of work: lessons are loading and a review is running without a history.
 * After a launch, loading is expected to be false and the review idle with an empty history.
 */
const stored = {
  achievements: { data: { accountAchievements: [{ id: 'old', timestamp: 1 }] } },
  dailyGoals: {
    isLoading: false,
    [german]: {
      dailyGoalsTasks: [task, { totalAmount: 3, type: DailyGoalType.CompletePronunciationLesson }],
    },
  },
  lessons: { data: [], errorFetchingData: false, loading: true },
  main: { availableLanguages: [], firstLaunch: false, versionBuildNo: '1.0' },
  preferences: {
    appPreferences: { currentUserLanguageCode: german, userGuidance: false },
    languagePreferences: { [german]: { userLevel: Level.Advanced } },
  },
  reviewSession: {
    'en-US_fr-FR': null,
    [german]: {
      allFlashcards: [{ id: '1' }],
      flashcards: [{ id: '1', wasAnsweredYet: true }],
      currentState: 'reviewing',
    },
  },
};
/**
 * Two entries for one url: the later one wins, and the list becomes an object keyed by url.
 */
const oldAudio = {
  audioFileCache: [
    { url: 'a', eTag: 'first', localUrl: '/a.mp3' },
    { url: 'a', eTag: 'second', localUrl: '/a.mp3' },
  ],
};

/**
 * `stored` says `firstLaunch: false` and has its own preferences, so this proves that both were
 * dropped.
 */
const needsLogin = (state: RootState) => {
  expect(state.main.firstLaunch).toBe(true);
  expect(state.preferences.appPreferences).toEqual(UserPreferencesDefaults);
};
const hasDurations = (state: RootState) =>
  expect(state.dailyGoals[german]!.dailyGoalsTasks.map(({ duration }) => duration)).toEqual([2, 5]);
const hasHistory = (state: RootState) =>
  expect(state.reviewSession).toEqual({
    'en-US_fr-FR': null,
    [german]: { ...stored.reviewSession[german], flashcardHistory: [], currentState: 'idle' },
  });

// Each row gives the stored version, slices to add to `stored`, and the checks. The older the
// version, the more migrations run: version 6 no longer gets durations, and version 15 keeps its
// achievements and preferences.
test.each<[number | undefined, object, ((state: RootState) => void)[]]>([
  [
    undefined,
    { audio: oldAudio },
    [
      ({ audio }) => expect(audio).toEqual({ cache: { a: { url: 'a', eTag: 'second' } } }),
      hasDurations,
      hasHistory,
      needsLogin,
    ],
  ],
  [1, { audio: { cache: {} } }, [hasDurations, hasHistory, needsLogin]],
  [6, {}, [hasHistory, needsLogin]],
  [
    10,
    {},
    [
      needsLogin,
      ({ achievements }) =>
        expect(achievements.data).toEqual({ accountAchievements: [], languageAchievements: {} }),
    ],
  ],
  [
    15,
    {},
    [
      ({ main }) => expect(main).toEqual(stored.main),
      ({ achievements }) => expect(achievements).toEqual(stored.achievements),
      ({ lessons }) => expect(lessons).toEqual({ ...stored.lessons, loading: false }),
      ({ preferences }) => {
        // `showBoldWordsPopup` is not in `stored`: fields that are missing there are filled from
        // the defaults, while stored ones stay.
        expect(preferences.appPreferences).toMatchObject({
          currentUserLanguageCode: german,
          showBoldWordsPopup: true,
          userGuidance: false,
        });
        expect(preferences.languagePreferences[german]).toMatchObject({
          readGrammarArticles: [],
          userLevel: Level.Advanced,
        });
      },
    ],
  ],
])(
  'a state that version %s has stored comes back in today’s shape',
  async (version, more, checks) => {
    keepOnDevice({ ...stored, ...more }, version);
    const { restored } = await launch();
    for (const check of checks) check(restored);
    expect(mockItems.get('root:_version')).toBe('16');

    // What was written now is read again as it is.
    const { restored: again } = await launch();
    // JSON drops what it cannot hold, such as fields that are undefined, so the expected state
    // takes the same way through text.
    expect(again).toEqual(JSON.parse(JSON.stringify(restored)));
  },
);

// Calls the step directly, since the table above expects preferences from versions 1, 6 and 10 to
// end as defaults, which would hide its result.
test('languages of the old kind become codes', () => {
  const appPreferences = { userLanguage: { code: german }, userLanguages: [{ code: german }] };
  expect(migrations[6]!({ preferences: { appPreferences } })).toEqual({
    preferences: {
      appPreferences: { currentUserLanguageCode: german, everUsedUserLanguageCodes: [german] },
    },
  });
});

// The three cases fail at different points: parsing, migrating and taking in. Version 2 makes the
// durations step run on an unknown task type, while version 16 runs no migration, so there the
// slice itself meets the null.
test.each<[string, () => void]>([
  ['cut text', () => mockItems.set('root:main', '{"firstLaunch":fal')],
  [
    'a task without a known duration',
    () => keepOnDevice({ dailyGoals: { [german]: { dailyGoalsTasks: [{ type: '?' }] } } }, 2),
  ],
  [
    'a slice that refuses it',
    () => keepOnDevice({ preferences: { languagePreferences: null } }, 16),
  ],
])('the app starts from nothing on %s, and is kept again', async (_name, spoil) => {
  keepOnDevice(stored, 16);
  // Overwrites part of a good state. The rest stays readable, yet none of it may come back: the
  // state is restored as a whole or not at all.
  spoil();
  const { initial, persistor, restored, store } = await launch();
  expect(restored).toEqual(initial);
  store.dispatch(updateUserLocalPreferences({ userGuidance: false }));
  await persistor.flush();
  expect((await launch()).restored.preferences.appPreferences.userGuidance).toBe(false);
});

test('a change writes only the slices that changed, and no data stands there without its tokens', async () => {
  await launch();
  const { persistor, store } = await launch();
  // Launching writes too, so the log is emptied to show only what follows.
  mockWrites.length = 0;
  store.dispatch(updateUserGuidance(true));
  await persistor.flush();
  expect(mockWrites).toEqual([]);

  store.dispatch(updateUserLocalPreferences({ userGuidance: false }));
  store.dispatch(
    setTokens({ accessToken: 'TOKEN', expiration: 1, idToken: 'TOKEN', type: 'auth0' }),
  );
  await persistor.flush();
  // The preferences changed first, yet the tokens are written first, because `goesFirst` holds
  // once there is an access token.
  expect(mockWrites).toEqual([['secure:secure'], ['root:preferences']]);
  const rootTexts = [...mockItems].filter(([key]) => key.startsWith('root:')).map(String);
  expect(rootTexts.join()).not.toContain('TOKEN');
  expect((await launch()).restored.secure.accessToken).toBe('TOKEN');

  mockWrites.length = 0;
  store.dispatch(clearTokens());
  store.dispatch(resetApp());
  await persistor.flush();
  // Without an access token the order turns round: the learner's data is reset before the tokens
  // go.
  expect(mockWrites).toEqual([expect.arrayContaining(['root:preferences']), ['secure:secure']]);
});

test('a log-out is kept in one piece, also after a failed write', async () => {
  keepOnDevice(stored, 16);
  const { persistor, store } = await launch();
  mockIsDiskFull = true;
  store.dispatch(resetApp());
  await persistor.flush();
  expect(JSON.parse(mockItems.get('root:main')!).firstLaunch).toBe(false);

  mockIsDiskFull = false;
  mockWrites.length = 0;
  // Nothing was dispatched since the failure, so this flush has to try the unwritten slices again
  // by itself.
  await persistor.flush();
  expect(mockWrites).toHaveLength(1);
  expect(mockWrites[0]).toEqual(expect.arrayContaining(['root:main', 'root:preferences']));
});

test('what another tab has written is taken over, unless it has changed here too', async () => {
  const first = await launch();
  // Two stores on the same map act as two tabs.
  const second = await launch();
  const readAnew = () =>
    second.persistor.readAnew(['preferences', 'userProgress'], (slices) =>
      second.store.dispatch(takeOverSlices(slices)),
    );
  first.store.dispatch(userProgressActions.initialize({ langPairCode: german }));
  first.store.dispatch(
    updateUserLocalPreferences({ currentUserLanguageCode: german, userGuidance: false }),
  );
  await first.persistor.flush();
  mockWrites.length = 0;
  await readAnew();
  await second.persistor.flush();
  // Taking over must not count as a change here, or two tabs would keep writing the same slices
  // back to each other.
  expect(mockWrites).toEqual([]);
  expect(second.store.getState().userProgress[german]?.currentStreak).toBe(0);
  // Each tab may be about another language.
  expect(second.store.getState().preferences.appPreferences).toMatchObject({
    currentUserLanguageCode: undefined,
    userGuidance: false,
  });

  first.store.dispatch(userProgressActions.removeLanguageProgress({ langPairCode: german }));
  await first.persistor.flush();
  // Not flushed yet, so this tab has a change of its own. Were the removal taken over, the
  // progress would be gone; the streak of 1 shows that the local change won.
  second.store.dispatch(
    userProgressActions.newDailyStreak({ dailyGoalsDate: '', langPairCode: german }),
  );
  await readAnew();
  expect(second.store.getState().userProgress[german]?.currentStreak).toBe(1);
});
