/*
 * Brings state that an earlier version of the app has stored up to the present shape, one version
 * at a time. Each step takes the whole root state and returns a new one without changing its
 * input; two helpers build the steps that work on the entries of the language pairs or on the app
 * preferences. Later steps rely on what earlier ones left behind, so a step has to keep its number
 * and its result.
 */
import type { LanguagePairCode, UserPreferences } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { isLanguagePairCode } from '@tavrel/models/languages';
import * as DailyGoals from '@tavrel/utils/DailyGoals';
import type { AudioCacheEntry } from './audioCache';
import { COVER_INITIAL_STATE } from './cover';
import type { DailyGoalsLanguageState } from './dailyGoals';
import type { DailyGoalTask } from './dailyGoalsTasks';
import { INITIAL_MAIN_STATE } from './main';
import type { Migration } from './persistence';
import { INITIAL_PREFERENCES_STATE } from './preferencesState';
import { INITIAL_RANDOM_SCREEN_STATE } from './sequentialScreen';

// What older versions of the app have stored, as far as a step reads it.
type StoredSession = Record<string, unknown> & {
  allFlashcards?: unknown[];
  flashcards?: { wasAnsweredYet?: boolean }[];
};
type StoredAudioEntry = AudioCacheEntry & { localUrl?: string };
type StoredPreferences = {
  appPreferences?: Partial<UserPreferences> & {
    userLanguage?: { code: LanguagePairCode };
    userLanguages?: { code: LanguagePairCode }[];
  };
};

/** Flags and missing entries may stand among the entries of the pairs: they stay as they are. */
const changeEachPair =
  <Entry>(rootKey: string, change: (entry: Entry) => unknown): Migration =>
  (state) => {
    const slice = state[rootKey];
    // A slice that was never stored stays absent; no empty one is made up for it.
    if (!slice) return state;
    // In a slice with the keys 'en-US_es-MX' and 'isFetching', only the entry of the first goes
    // through `change`. Its type is merely asserted, as nothing checks stored data at run time.
    const entries = Object.entries(slice).map(([key, entry]) => [
      key,
      isLanguagePairCode(key) && entry ? change(entry as Entry) : entry,
    ]);
    return { ...state, [rootKey]: Object.fromEntries(entries) };
  };

/**
 * Touches only `appPreferences` and does nothing if there are none. The result of `change`
 * replaces the old object as a whole, so `change` must spread whatever is to survive.
 */
const changeAppPreferences =
  (
    change: (
      appPreferences: NonNullable<StoredPreferences['appPreferences']>,
    ) => Partial<UserPreferences>,
  ): Migration =>
  (state) => {
    const preferences = state.preferences as StoredPreferences | undefined;
    if (!preferences?.appPreferences) return state;
    return {
      ...state,
      preferences: { ...preferences, appPreferences: change(preferences.appPreferences) },
    };
  };

/**
 * Holds the place of a version whose stored state needs no conversion.
 */
const unchanged: Migration = (state) => state;

const removeModalState: Migration = (state) => ({ ...state, modal: COVER_INITIAL_STATE });

/**
 * Turns the list of cached files into a record keyed by URL and drops `localUrl` from the entries.
 * If a URL occurs twice, the later entry wins. Without stored audio the cache starts empty, and
 * other fields of the old slice aren't kept.
 */
const convertAudioCache: Migration = (state) => {
  const { audioFileCache = [] } = (state.audio ?? {}) as { audioFileCache?: StoredAudioEntry[] };
  const cache = Object.fromEntries(
    audioFileCache.map(({ localUrl: _localUrl, ...entry }) => [entry.url, entry]),
  );
  return { ...state, audio: { cache } };
};

/** The start-up logs in by itself only after a first launch, so the learner signs in anew. */
const forceLogin: Migration = (state) => ({
  ...state,
  main: INITIAL_MAIN_STATE,
  preferences: INITIAL_PREFERENCES_STATE,
});

const PRONUNCIATION_LESSON_MINUTES = 5;

/**
 * A pronunciation lesson gets 5 minutes whatever its amount; for other types the duration is
 * computed from the type and the total amount.
 */
const withDuration = (task: DailyGoalTask): DailyGoalTask => ({
  ...task,
  duration:
    task.type === DailyGoalType.CompletePronunciationLesson
      ? PRONUNCIATION_LESSON_MINUTES
      : DailyGoals.getFixedGoalDuration(task.type, task.totalAmount),
});

const convertDailyGoalsToDailyGoalsWithDuration = changeEachPair<DailyGoalsLanguageState>(
  'dailyGoals',
  (entry) => ({ ...entry, dailyGoalsTasks: entry.dailyGoalsTasks.map(withDuration) }),
);

/**
 * A session with 12 cards in `allFlashcards` gets a count of 12, one without that list gets
 * undefined.
 */
const updateCachedSessionsWithTotalInitialFlashcardCount = changeEachPair<StoredSession>(
  'reviewSession',
  (session) => ({ ...session, totalInitialFlashcardCount: session.allFlashcards?.length }),
);

/**
 * Only a stored `true` counts as answered; cards without the flag are left out.
 */
const updateCachedSessionsWithToBeRevisitedFlashcards = changeEachPair<StoredSession>(
  'reviewSession',
  (session) => ({
    ...session,
    flashcardsToBeRevisited: (session.flashcards ?? []).filter(
      ({ wasAnsweredYet }) => wasAnsweredYet === true,
    ),
  }),
);

/**
 * Reduces stored language objects to their codes: a `userLanguage` with the code 'en-US_es-MX'
 * becomes that string. Taking both old fields out of the object keeps them from lingering among
 * the others. If they are missing, the current code is undefined and the list empty.
 */
const convertPreferencesToNewSystem = changeAppPreferences(
  ({ userLanguage, userLanguages = [], ...others }) => ({
    ...others,
    currentUserLanguageCode: userLanguage?.code,
    everUsedUserLanguageCodes: userLanguages.map(({ code }) => code),
  }),
);

/**
 * Takes out again the two fields that steps 4 and 5 have added. The history starts empty, so it
 * doesn't contain cards answered before the upgrade.
 */
const addFlashcardHistory = changeEachPair<StoredSession>(
  'reviewSession',
  ({ flashcardsToBeRevisited: _revisited, totalInitialFlashcardCount: _count, ...session }) => ({
    ...session,
    flashcardHistory: [],
  }),
);

const addSequentialScreenState: Migration = (state) => ({
  ...state,
  sequentialScreen: INITIAL_RANDOM_SCREEN_STATE,
});

/**
 * The flags come after the spread, so they end up false even if a value was stored. State that
 * passes through here goes on to step 11, which replaces the preferences altogether.
 */
const addDefaultGuidedLearningPreference = changeAppPreferences((appPreferences) => ({
  ...appPreferences,
  hasCompletedGuidedLearning: false,
  isGuidedLearningEnabled: false,
}));

/**
 * Overwrites the slice, so achievements cached before are gone.
 */
const updateCachedAchievementsState: Migration = (state) => ({
  ...state,
  achievements: { data: { accountAchievements: [], languageAchievements: {} } },
});

const addDefaultEnglishLanguageCoachingModalPreference = changeAppPreferences((appPreferences) => ({
  ...appPreferences,
  hasShownEnglishLanguageIntendedForCoachingModal: false,
}));

/** The step under a version turns the stored state of the version before into this one. */
export const migrations: Readonly<Record<number, Migration>> = {
  0: removeModalState,
  1: convertAudioCache,
  2: forceLogin,
  3: convertDailyGoalsToDailyGoalsWithDuration,
  4: updateCachedSessionsWithTotalInitialFlashcardCount,
  5: updateCachedSessionsWithToBeRevisitedFlashcards,
  6: convertPreferencesToNewSystem,
  7: addFlashcardHistory,
  8: unchanged,
  9: addSequentialScreenState,
  10: addDefaultGuidedLearningPreference,
  11: forceLogin,
  12: updateCachedAchievementsState,
  13: unchanged,
  14: addDefaultEnglishLanguageCoachingModalPreference,
  15: unchanged,
  16: unchanged,
};
