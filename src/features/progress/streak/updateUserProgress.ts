import type { LanguagePairCode } from '@tavrel/models';
import { expireDailyGoals, fetchDailyGoals } from '#/state/dailyGoals';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { deleteReviewSession } from '#/state/reviewSession';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import {
  INITIAL_USER_PROGRESS_LANGUAGE_STATE,
  type Streak,
  type UserLanguageProgress,
  userProgressActions,
} from '#/state/userProgress';
import {
  countStudyDays,
  getTodayDailyStreakStartTime,
  isNewerState,
  withPossibleDay,
} from '../goals/studyDay';
import { trackStreakBreak } from './checkDailyStreakExpiry';
import { joinStreaks } from './joinStreaks';

type ServerRecord = Partial<UserLanguageProgress>;

/** Whether nobody can have gone on since this day but on a phone whose clock is wrong. */
const isDayMissed = (dailyStreakDate: string) =>
  countStudyDays(dailyStreakDate, getTodayDailyStreakStartTime()) > 1;

/**
 * Whether a device has said that this streak is over, and a day was missed indeed: its clock may have been
 * ahead, and another device may have told of the missed days since.
 */
const isOver = (latest: Streak, heard: readonly Streak[]) =>
  isDayMissed(latest.dailyStreakDate) &&
  heard.some((streak) => streak.currentStreak === 0 && !isNewerState(latest, streak));

/**
 * After a reset on another device only the days count that have begun since. Those that the entry has
 * from before stand in its numbers, too.
 */
const forgetBeforeReset = (
  { pronunciationFlashcards, unsavedStreaks = [] }: UserLanguageProgress,
  resetAt: string,
): UserLanguageProgress => ({
  ...INITIAL_USER_PROGRESS_LANGUAGE_STATE,
  pronunciationFlashcards,
  unsavedStreaks: unsavedStreaks
    .filter(({ dailyStreakDate }) => new Date(dailyStreakDate) > new Date(resetAt))
    .map(({ dailyStreakDate }) => ({ currentStreak: 1, dailyStreakDate })),
});

/**
 * Keeps the phone and the server in step. `langPairCode` is the pair that the server was asked about.
 */
export const updateUserProgress = (
  dispatch: Dispatch,
  state: RootState,
  answer?: ServerRecord,
  langPairCode: LanguagePairCode | undefined = selectUserLanguagePairCode(state),
): void => {
  if (!langPairCode) return;
  const known = state.userProgress[langPairCode];
  if (!answer) {
    if (!known) dispatch(userProgressActions.initialize({ langPairCode }));
    return;
  }
  if (!known) return;
  const { resetAt = '' } = answer;
  // The answer was on its way while the data was reset.
  if (known.resetAt && resetAt < known.resetAt) return;
  const isReset = known.resetAt !== undefined && resetAt !== known.resetAt;
  const stored = isReset ? forgetBeforeReset(known, resetAt) : known;
  const record = { currentStreak: 0, dailyStreakDate: '', ...withPossibleDay(answer) };
  const entry = withPossibleDay(stored);
  const unsaved = (stored.unsavedStreaks ?? []).map(withPossibleDay);
  // What the server has once heard of is a part of its newer streak.
  const isOutdated = isNewerState(record, entry);
  const heard = isOutdated ? [record] : [record, entry];
  const { earlierStreaks = stored.earlierStreaks ?? [] } = record;
  const streaks = joinStreaks([...earlierStreaks, ...unsaved, ...heard]);
  const latest = streaks.at(-1);
  const hasEnded = latest !== undefined && isOver(latest, heard);
  const joined = {
    currentStreak: hasEnded ? 0 : (latest?.currentStreak ?? 0),
    dailyStreakDate: latest?.dailyStreakDate ?? '',
    earlierStreaks: hasEnded ? streaks : streaks.slice(0, -1),
  };
  const maxStreak = Math.max(
    ...[...streaks, record].map(({ currentStreak }) => currentStreak),
    entry.maxStreak,
    record.maxStreak ?? 0,
  );
  const data = {
    ...stored,
    ...record,
    ...joined,
    isMatchedWithServer: true,
    maxStreak,
    resetAt,
  } as const;
  dispatch(userProgressActions.fetchSuccess({ data, langPairCode }));
  if (isReset) {
    // The cards of the last review are gone, and what was reached today can be reached again.
    dispatch(deleteReviewSession({ langPairCode }));
    dispatch(expireDailyGoals({ langPairCode }));
    dispatch(fetchDailyGoals());
  }
  const isKnown =
    isOutdated &&
    unsaved.length === 0 &&
    joined.currentStreak === record.currentStreak &&
    maxStreak === record.maxStreak;
  // Only the current pair's entry can be saved.
  if (isKnown || langPairCode !== selectUserLanguagePairCode(state)) return;
  dispatch(userProgressActions.save());
  // The server's streak has ended here, before a new one, and nobody has been told yet.
  const ended = hasEnded ? undefined : streaks.at(-2);
  const isNews =
    !stored.isMatchedWithServer &&
    record.currentStreak > 0 &&
    ended &&
    !isNewerState(record, ended);
  if (!isNews) return;
  trackStreakBreak(state, ended.currentStreak);
  const userProgress = { ...entry, ...record, ...ended };
  dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
};
