import type {
  AnyFlashcardBackType,
  AnyFlashcardType,
  LanguagePairCode,
  PronunciationLessonItem,
} from '@tavrel/models';
import { resetApp } from './commonActions';
import { type Action, createDynamicReducer, type StateWith } from './createDynamicReducer';
import { calculateProgress, type DailyGoalsProgress, type DailyGoalTask } from './dailyGoalsTasks';

export type DailyGoalsLanguageState = {
  dailyGoalsTasks: DailyGoalTask[];
  /** Start of the study day to which the tasks belong; `EPOCH_DATE` when they have expired. */
  date: string;
  progress: DailyGoalsProgress;
  /** Fixed while the goals stand, so that wordings chosen by it don't change during the day. */
  randomNumberOnCreation: number;
};

/** What was finished before the goals of its day were there. */
export type HeldBackAction = {
  /** Kept on the phone as far as it is plain: functions in the payload end with the app. */
  action: Action;
  langPairCode: LanguagePairCode;
  isOutdated?: boolean;
};

export type DailyGoalsState = Partial<Record<LanguagePairCode, DailyGoalsLanguageState>> & {
  isLoading: boolean;
  isLoadingAndBlocking: boolean;
  heldBackActions?: readonly HeldBackAction[];
};

export const EPOCH_DATE = '1970-01-01';

export const INITIAL_DAILY_GOALS_LANGUAGE_STATE: DailyGoalsLanguageState = {
  dailyGoalsTasks: [],
  date: EPOCH_DATE,
  progress: { completed: 0, total: 0 },
  randomNumberOnCreation: 0,
};

const INITIAL_STATE: DailyGoalsState = { isLoading: false, isLoadingAndBlocking: false };

/**
 * A request that was under way when the app closed never ends: its loader must not come back, and
 * nobody waits for the result of what was held back for it.
 */
export const dailyGoalsReducer = createDynamicReducer<DailyGoalsState>(
  'DG',
  INITIAL_STATE,
  (state, { dailyGoals }: Partial<StateWith<'dailyGoals', DailyGoalsState>>) =>
    dailyGoals
      ? {
          ...dailyGoals,
          ...INITIAL_STATE,
          heldBackActions: dailyGoals.heldBackActions?.map((held) => ({
            ...held,
            isOutdated: true,
          })),
        }
      : state,
);
dailyGoalsReducer.createReducer(resetApp, () => INITIAL_STATE);

export const expireDailyGoals = dailyGoalsReducer.createAction<{ langPairCode: LanguagePairCode }>(
  'EXPIRE_DAILY_GOALS',
  (state, { payload: { langPairCode } }) => ({
    ...state,
    [langPairCode]: {
      ...(state[langPairCode] ?? INITIAL_DAILY_GOALS_LANGUAGE_STATE),
      date: EPOCH_DATE,
    },
  }),
);

/** Loads the goals when they have expired; `action` follows once they are stored. */
export const fetchDailyGoals = dailyGoalsReducer.createAction<
  { shouldBlock?: boolean; action?: Action } | undefined
>('FETCH_DAILY_GOALS');
export const refreshDailyGoals = dailyGoalsReducer.createAction('REFRESH_DAILY_GOALS');

export const fetchDailyGoalsSucceeded = dailyGoalsReducer.createAction<{
  langPairCode: LanguagePairCode;
  date: string;
  dailyGoalsTasks: DailyGoalTask[];
}>('FETCH_DAILY_GOALS_SUCCEEDED', (state, { payload }) => ({
  ...state,
  [payload.langPairCode]: {
    dailyGoalsTasks: payload.dailyGoalsTasks,
    date: payload.date,
    progress: calculateProgress(payload.dailyGoalsTasks),
    randomNumberOnCreation: Math.floor(Math.random() * 1_000_000),
  },
}));

export const updateLanguageDailyGoals = dailyGoalsReducer.createAction<{
  langPairCode: LanguagePairCode;
  dailyGoals: DailyGoalsLanguageState;
}>('UPDATE_DAILY_GOALS', (state, { payload }) => ({
  ...state,
  [payload.langPairCode]: { ...payload.dailyGoals },
}));

export const pronunciationItemCompleted = dailyGoalsReducer.createAction<{
  langPairCode: LanguagePairCode;
  item: PronunciationLessonItem;
  onContinue: () => void;
  /** Plays the video again; only for videos. */
  rewatchVideo?: () => void;
  dismiss?: () => void;
  silent?: boolean;
}>('PRONUNCIATION_ITEM_COMPLETED');
export const flashcardsCreated = dailyGoalsReducer.createAction<{
  types: (AnyFlashcardType | AnyFlashcardBackType)[];
}>('FLASHCARDS_CREATED');

export const updateHeldBackActions = dailyGoalsReducer.createAction<readonly HeldBackAction[]>(
  'UPDATE_HELD_BACK_ACTIONS',
  (state, { payload }) => ({ ...state, heldBackActions: payload }),
);

const flagAction = (name: string, flag: 'isLoading' | 'isLoadingAndBlocking', value: boolean) =>
  dailyGoalsReducer.createAction(name, (state) => ({ ...state, [flag]: value }));

export const setLoadingAndBlockingDailyGoals = flagAction(
  'LOAD_AND_BLOCK_DAILY_GOALS',
  'isLoadingAndBlocking',
  true,
);
export const stopLoadingAndBlockingDailyGoals = flagAction(
  'STOP_LOAD_AND_BLOCK_DAILY_GOALS',
  'isLoadingAndBlocking',
  false,
);
export const setLoadingDailyGoals = flagAction('LOAD_DAILY_GOALS', 'isLoading', true);
export const doneLoadingDailyGoals = flagAction('DONE_LOAD_DAILY_GOALS', 'isLoading', false);
