/*
 * Reads learners' progress from the state, either for the pair chosen in the preferences or as the
 * best streak over all pairs.
 */
import { isLanguagePairCode } from '@tavrel/models/languages';
import { selectUserLanguagePairCode } from './preferencesSelectors';
import type { RootState } from './rootReducer';
import { INITIAL_USER_PROGRESS_LANGUAGE_STATE, type UserLanguageProgress } from './userProgress';

export const selectUserProgressForCurrentLanguage = (
  state: RootState,
): UserLanguageProgress | undefined => {
  const code = selectUserLanguagePairCode(state);
  // Gives undefined both when no pair is chosen and when the chosen one has no entry yet.
  return code && state.userProgress[code];
};
export const selectUserProgressForCurrentLanguageOrDefault = (state: RootState) =>
  selectUserProgressForCurrentLanguage(state) ?? INITIAL_USER_PROGRESS_LANGUAGE_STATE;

export const selectPronunciationFlashcardsProgress = (state: RootState) =>
  selectUserProgressForCurrentLanguage(state)?.pronunciationFlashcards;
export const selectUserStreakRankAndDates = (state: RootState) =>
  selectUserProgressForCurrentLanguage(state)?.streakRankAndDates;

/**
 * Keys that aren't pair codes are skipped, and a missing streak counts as 0. The leading 0 covers
 * a state without entries, where Math.max would give -Infinity; streaks of 3 and 7 give 7.
 */
const selectBest = (streak: 'currentStreak' | 'maxStreak') => (state: RootState) =>
  Math.max(
    0,
    ...Object.entries(state.userProgress)
      .filter(([code]) => isLanguagePairCode(code))
      .map(([, entry]) => entry?.[streak] ?? 0),
  );
export const selectBestCurrentStreak = selectBest('currentStreak');
export const selectBestMaxStreak = selectBest('maxStreak');
