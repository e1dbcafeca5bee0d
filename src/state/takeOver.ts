import type { Reducer } from 'redux';
import { type Action, createPlainAction } from './createDynamicReducer';
import type { DailyGoalsState } from './dailyGoals';
import type { GuidedLearningState } from './guidedLearning';
import type { LessonsState } from './lessons';
import type { PreferencesState } from './preferencesState';
import type { UserProgressState } from './userProgress';

type SharedState = {
  dailyGoals: DailyGoalsState;
  guidedLearning: GuidedLearningState;
  lessons: LessonsState;
  preferences: PreferencesState;
  userProgress: UserProgressState;
};

/**
 * What a browser tab takes over when another tab has written it. Each writes these slices whole, and
 * would else undo what was done in the other. Requests are a tab's own, and so is the language that is
 * learnt in it. Slices that aren't here are kept in pieces, or come from the service at every start.
 */
const slices: {
  [Key in keyof SharedState]: (own: SharedState[Key], written: SharedState[Key]) => unknown;
} = {
  dailyGoals: ({ heldBackActions, isLoading, isLoadingAndBlocking }, written) => ({
    ...written,
    heldBackActions,
    isLoading,
    isLoadingAndBlocking,
  }),
  guidedLearning: ({ loading }, written) => ({ ...written, loading }),
  lessons: (own, written) => (written.data ? { ...own, data: written.data } : own),
  preferences: ({ appPreferences: { currentUserLanguageCode } }, written) => ({
    ...written,
    appPreferences: { ...written.appPreferences, currentUserLanguageCode },
  }),
  userProgress: (_own, written) => written,
};

export const slicesToTakeOver: readonly string[] = Object.keys(slices);

export const takeOverSlices = createPlainAction<Partial<SharedState>>('PERSISTENCE/TAKE_OVER');

const take = <Key extends keyof SharedState>(
  key: Key,
  own: SharedState,
  written: Partial<SharedState>,
) => (written[key] ? slices[key](own[key], written[key]) : own[key]);

export const takingOver =
  <State extends SharedState>(reduce: Reducer<State, Action>): Reducer<State, Action> =>
  (state, action) => {
    if (!state || action.type !== takeOverSlices.type) return reduce(state, action);
    const written = action.payload as Partial<SharedState>;
    const keys = Object.keys(slices) as (keyof SharedState)[];
    return { ...state, ...Object.fromEntries(keys.map((key) => [key, take(key, state, written)])) };
  };
