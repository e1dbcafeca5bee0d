/*
 * Prepares a store, a clock and mocked requests for tests of daily goals and streaks.
 * startProgressStore sets up time first, then the mocks, then the store with both logics, and
 * finally signs in a learner and picks German. Tests then move the clock with pass and setNow, and
 * watch the outcome through the recorded action types and the topmost modal. The calling test must
 * have mocked the older service client, since its functions are used as mocks here.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { Settings } from 'luxon';
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { fetchDailyGoals, fetchUserProgress } from '#/services/olderServiceClient';
import { resetApp } from '#/state/commonActions';
import { setUserID } from '#/state/credentials';
import {
  updateLanguagePreferences,
  updateUserLocalPreferences,
  userPreferencesUpdated,
} from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { type UserLanguageProgress, updateUserLanguageProgress } from '#/state/userProgress';
import { dailyGoalsLogic } from './dailyGoalsLogic';
import { userProgressLogic } from './userProgressLogic';

export const german = 'en-US_de-DE';
export const italian = 'en-US_it-IT';

/**
 * One goal spans a single day and the other seven, with different amounts, so that mixing them up
 * shows.
 */
export const goals = [
  { type: DailyGoalType.CreateSimpleWordFlashcard, totalAmount: 1, bonus: false, duration: 1 },
  { type: DailyGoalType.CompleteReviewSession, totalAmount: 2, bonus: false, duration: 7 },
];

/** Lets requests, and what follows them within `milliseconds`, take their course. */
export const pass = (milliseconds = 0) => jest.advanceTimersByTimeAsync(milliseconds);

/**
 * Works only while fake timers are on.
 */
export const setNow = (time: string) => jest.setSystemTime(new Date(time));

/** A learner of German and Italian in Berlin, on the morning of 1 May. */
export const startProgressStore = () => {
  // Has to come before setNow, which sets the fake clock.
  jest.useFakeTimers();
  Settings.defaultZone = 'Europe/Berlin';
  setNow('2024-05-01T10:00:00+02:00');
  modalApi.closeAllModals();
  // The reset also drops one-time answers that an earlier test queued but did not use.
  jest.mocked(fetchDailyGoals).mockReset().mockResolvedValue(goals);
  jest.mocked(fetchUserProgress).mockReset().mockResolvedValue(undefined);
  const { store, seen } = startAppStore([...dailyGoalsLogic, ...userProgressLogic]);
  // Whatever waits from an earlier test belongs to a learner who has left.
  store.dispatch(resetApp());
  store.dispatch(setUserID({ userID: 'ada' } as never));
  // Both languages get their levels before learn announces one, so whatever reacts to it finds
  // them in place.
  for (const code of [german, italian] as const) {
    const preferences = { userLevel: 1, userLevelPronunciation: 3 };
    store.dispatch(updateLanguagePreferences({ code, preferences }));
  }
  // The language is switched before the update is announced, so listeners already read the new
  // one.
  const learn = (code: LanguagePairCode) => {
    store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: code }));
    store.dispatch(userPreferencesUpdated());
  };
  learn(german);
  return {
    store,
    learn,
    types: () => seen.map(({ type }) => type),
    // Empties the recorded list in place, because the store goes on adding to this same array.
    forget: () => {
      seen.length = 0;
    },
    // Works on German only. The given fields are spread over a blank progress, so fields left out
    // fall back to these defaults and not to what an earlier call set.
    setProgress: (progress: Partial<UserLanguageProgress>) =>
      store.dispatch(
        updateUserLanguageProgress({
          langPairCode: german,
          userLanguageProgress: {
            currentStreak: 0,
            maxStreak: 0,
            dailyStreakDate: '',
            pronunciationFlashcards: { error: false, loading: false },
            isMatchedWithServer: true,
            ...progress,
          },
        }),
      ),
  };
};

/**
 * Reads the stack at the time of the call; with no modal open, both fields are undefined.
 */
export const topModal = () => {
  const modal = modalStackState.get().at(-1);
  return {
    name: modal?.name,
    params: modal?.params as Record<string, (...values: unknown[]) => void> | undefined,
  };
};

/**
 * Lets a test decide when a request is answered. The promise runs its function at once, so the
 * real resolve has replaced the placeholder before it is returned.
 */
export const answerLater = <Answer>() => {
  let resolve: (answer: Answer) => void = () => undefined;
  const promise = new Promise<Answer>((settle) => {
    resolve = settle;
  });
  return { promise, resolve };
};
