import type { LanguagePairCode, PronunciationFlashcardsProgress } from '@tavrel/models';
import { resetApp } from './commonActions';
import { type Action, createDynamicReducer, type Handler } from './createDynamicReducer';
import { fetchDailyGoalsSucceeded } from './dailyGoals';

export type StreakRankAndDates = {
  rank: number;
  totalUsers: number;
  streakDates: string[];
};

export type Streak = {
  currentStreak: number;
  /** Start of the last study day that counted for the streak; empty when there was none. */
  dailyStreakDate: string;
};

export type UserLanguageProgress = Streak & {
  maxStreak: number;
  pronunciationFlashcards: Partial<PronunciationFlashcardsProgress> & {
    error: boolean;
    loading: boolean;
  };
  streakRankAndDates?: StreakRankAndDates;
  /**
   * Missing until the server's record has been read, since a save could destroy a long streak there:
   * on a new phone, after a save that did not arrive, and on every new study day, since the learner
   * may have studied on another device.
   */
  isMatchedWithServer?: true;
  /**
   * Those that have ended, the latest last: another device may have yet to tell of the days that were
   * missed, or the clock was wrong that ended one.
   */
  earlierStreaks?: readonly Streak[];
  /** When all data of the language was last reset; empty if never, missing until the server has said it. */
  resetAt?: string;
  /** How it stood on each day reached here that the server hasn't heard of yet. */
  unsavedStreaks?: readonly (Streak & { reachedAt?: string })[];
};

export type UserProgressState = Partial<Record<LanguagePairCode, UserLanguageProgress>>;

export const INITIAL_USER_PROGRESS_LANGUAGE_STATE: UserLanguageProgress = {
  currentStreak: 0,
  maxStreak: 0,
  dailyStreakDate: '',
  pronunciationFlashcards: { error: false, loading: false },
};

export const USER_PROGRESS_INITIAL_STATE: UserProgressState = {};

type OfPair = {
  langPairCode: LanguagePairCode;
};

/** A handler that replaces the top-level keys which `change` gives. */
export const setState =
  <Payload>(
    change: (action: Action<Payload>, state: UserProgressState) => Partial<UserProgressState>,
  ): Handler<UserProgressState, Payload> =>
  (state, action) =>
    action ? { ...state, ...change(action, state) } : state;

/** A handler that changes the entry of the payload's pair, and never creates one. */
export const setLanguageState = <Payload extends OfPair>(
  change: (
    action: Action<Payload>,
    entry: UserLanguageProgress,
  ) => Partial<UserLanguageProgress> = ({ payload }) => payload as Partial<UserLanguageProgress>,
): Handler<UserProgressState, Payload> =>
  setState((action, state) => {
    const { langPairCode } = action.payload;
    const entry = state[langPairCode];
    return entry ? { [langPairCode]: { ...entry, ...change(action, entry) } } : {};
  });

export const userProgressReducer = createDynamicReducer<UserProgressState>(
  'USER_PROGRESS',
  USER_PROGRESS_INITIAL_STATE,
);
userProgressReducer.createReducer(resetApp, () => USER_PROGRESS_INITIAL_STATE);

userProgressReducer.createReducer(
  fetchDailyGoalsSucceeded,
  setLanguageState(() => ({ isMatchedWithServer: undefined })),
);

export const updateUserLanguageProgress = userProgressReducer.createAction<
  OfPair & { userLanguageProgress: UserLanguageProgress }
>(
  'UPDATE_USER_LANGUAGE_PROGRESS',
  setState(({ payload }) => ({ [payload.langPairCode]: payload.userLanguageProgress })),
);

export const userProgressActions = {
  fetch: userProgressReducer.createAction('FETCH'),
  fetchSuccess: userProgressReducer.createAction<OfPair & { data: Partial<UserLanguageProgress> }>(
    'FETCH_SUCCESS',
    setLanguageState(({ payload }) => payload.data),
  ),
  save: userProgressReducer.createAction('SAVE'),
  /** `saved` is the entry as it was sent. */
  saveSuccess: userProgressReducer.createAction<OfPair & { saved: UserLanguageProgress }>(
    'SAVE_SUCCESS',
    setLanguageState(({ payload: { saved } }, { unsavedStreaks }) => ({
      unsavedStreaks: unsavedStreaks?.filter((streak) => !saved.unsavedStreaks?.includes(streak)),
    })),
  ),
  saveFailed: userProgressReducer.createAction<OfPair>(
    'SAVE_FAILED',
    setLanguageState(() => ({ isMatchedWithServer: undefined })),
  ),
  initialize: userProgressReducer.createAction<OfPair>(
    'INIT',
    setState(({ payload }) => ({ [payload.langPairCode]: INITIAL_USER_PROGRESS_LANGUAGE_STATE })),
  ),
  newDailyStreak: userProgressReducer.createAction<OfPair & { dailyGoalsDate: string }>(
    'NEW_DAILY_STREAK',
    setLanguageState(({ payload }, { currentStreak = 0 }) => ({
      currentStreak: currentStreak + 1,
      dailyStreakDate: payload.dailyGoalsDate,
    })),
  ),
  dailyStreakReset: userProgressReducer.createAction<OfPair>(
    'DAILY_STREAK_RESET',
    setLanguageState((_action, { currentStreak, dailyStreakDate, earlierStreaks = [] }) => ({
      currentStreak: 0,
      earlierStreaks: [...earlierStreaks, { currentStreak, dailyStreakDate }],
    })),
  ),
  newMaxStreak: userProgressReducer.createAction<OfPair>(
    'NEW_MAX_STREAK',
    setLanguageState((_action, { maxStreak = 0 }) => ({ maxStreak: maxStreak + 1 })),
  ),
  /** `userProgress` is the entry as it was before the streak was reset. */
  dailyStreakBroken: userProgressReducer.createAction<
    OfPair & { userProgress: UserLanguageProgress }
  >('DAILY_STREAK_BROKEN'),
  removeLanguageProgress: userProgressReducer.createAction<OfPair>(
    'REMOVE_LANGUAGE_PROGRESS',
    (state, { payload }) => {
      const { [payload.langPairCode]: _removed, ...others } = state;
      return others;
    },
  ),
  updateUserLanguageProgress,
};

export const fetchPronunciationFlashcardsProgress = userProgressReducer.createAction<OfPair>(
  'FETCH_PRONUNCIATION_FLASHCARD_PROGRESS',
  setLanguageState((_action, { pronunciationFlashcards }) => ({
    pronunciationFlashcards: { ...pronunciationFlashcards, error: false, loading: true },
  })),
);
export const fetchPronunciationFlashcardsProgressError = userProgressReducer.createAction<OfPair>(
  'FETCH_PRONUNCIATION_FLASHCARD_PROGRESS_ERROR',
  setLanguageState(() => ({ pronunciationFlashcards: { error: true, loading: false } })),
);
export const fetchPronunciationFlashcardsProgressSuccess = userProgressReducer.createAction<
  OfPair & { pronunciationFlashcards: Partial<PronunciationFlashcardsProgress> }
>(
  'FETCH_PRONUNCIATION_FLASHCARD_PROGRESS_SUCCESS',
  setLanguageState(({ payload }) => ({
    pronunciationFlashcards: { ...payload.pronunciationFlashcards, error: false, loading: false },
  })),
);

export const fetchStreakRankAndDates = userProgressReducer.createAction<OfPair>(
  'FETCH_STREAK_RANK_AND_DATES',
  setLanguageState(() => ({ streakRankAndDates: undefined })),
);
export const fetchStreakRankAndDatesSuccess = userProgressReducer.createAction<
  OfPair & { streakRankAndDates: StreakRankAndDates }
>(
  'FETCH_STREAK_RANK_AND_DATES_SUCCESS',
  setLanguageState(({ payload }) => ({ streakRankAndDates: { ...payload.streakRankAndDates } })),
);
