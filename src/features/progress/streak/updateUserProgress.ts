import type { LanguagePairCode } from '@tavrel/models';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import {
  countStudyDays,
  getTodayDailyStreakStartTime,
  isNewerDate,
  isNewerState,
  withPossibleDay,
} from '../goals/studyDay';
import { trackStreakBreak } from './checkDailyStreakExpiry';

type ServerRecord = Partial<UserLanguageProgress>;

/** Whether the days reached on this phone leave a gap after the last one that the server knows. */
const isNewStreak = (
  record: ServerRecord,
  { currentStreak, dailyStreakDate }: UserLanguageProgress,
): boolean =>
  isNewerDate(dailyStreakDate, record.dailyStreakDate) &&
  countStudyDays(record.dailyStreakDate, dailyStreakDate) > currentStreak;

/** Whether nobody can have gone on since this day but on a phone whose clock is wrong. */
const isDayMissed = (dailyStreakDate: string) =>
  countStudyDays(dailyStreakDate, getTodayDailyStreakStartTime()) > 1;

/**
 * Of two streaks with the same last day the longer one holds: the other device has repaired its own,
 * or had not heard of it. Only after a missed day it is the break that is the news.
 */
const joinSameDay = (
  { currentStreak: known = 0 }: ServerRecord,
  { currentStreak, dailyStreakDate }: UserLanguageProgress,
): number =>
  dailyStreakDate && isDayMissed(dailyStreakDate) && Math.min(known, currentStreak) === 0
    ? 0
    : Math.max(known, currentStreak);

/**
 * Joins what was reached on this phone, before it had heard of the server's streak, to that streak.
 * Days that both know count once.
 */
const joinStreaks = (record: ServerRecord, entry: UserLanguageProgress): ServerRecord => {
  if (isNewerState(record, entry)) return record;
  const { currentStreak, dailyStreakDate, maxStreak } = entry;
  const daysSince = countStudyDays(record.dailyStreakDate, dailyStreakDate);
  const joined = !isNewerState(entry, record)
    ? joinSameDay(record, entry)
    : isNewStreak(record, entry)
      ? currentStreak
      : Math.max(currentStreak, (record.currentStreak ?? 0) + daysSince);
  return {
    ...record,
    currentStreak: joined,
    dailyStreakDate,
    maxStreak: Math.max(joined, maxStreak, record.maxStreak ?? 0),
  };
};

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
  const stored = state.userProgress[langPairCode];
  if (!answer) {
    if (!stored) dispatch(userProgressActions.initialize({ langPairCode }));
    return;
  }
  if (!stored) return;
  const record = withPossibleDay(answer);
  const entry = withPossibleDay(stored);
  dispatch(
    userProgressActions.fetchSuccess({
      data: { ...joinStreaks(record, entry), isMatchedWithServer: true },
      langPairCode,
    }),
  );
  // Only the current pair's entry can be saved.
  if (isNewerState(record, entry) || langPairCode !== selectUserLanguagePairCode(state)) return;
  dispatch(userProgressActions.save());
  const { currentStreak = 0 } = record;
  const isUnheardOf = !stored.isMatchedWithServer && isNewStreak(record, entry);
  if (isUnheardOf && currentStreak > 0 && entry.currentStreak > 0) {
    trackStreakBreak(state, currentStreak);
    const userProgress = { ...entry, ...record };
    dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
  }
};
