import type { LanguagePairCode } from '@tavrel/models';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { type Streak, type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import {
  countStudyDays,
  getTodayDailyStreakStartTime,
  isNewerState,
  withPossibleDay,
} from '../goals/studyDay';
import { trackStreakBreak } from './checkDailyStreakExpiry';

type ServerRecord = Partial<UserLanguageProgress>;

/** Whether a study day lies between the two in which nothing was reached. */
const isNewStreak = (earlier: Streak, later: Streak): boolean =>
  isNewerState(later, earlier) &&
  countStudyDays(earlier.dailyStreakDate, later.dailyStreakDate) > later.currentStreak;

/** Whether nobody can have gone on since this day but on a phone whose clock is wrong. */
const isDayMissed = (dailyStreakDate: string) =>
  countStudyDays(dailyStreakDate, getTodayDailyStreakStartTime()) > 1;

/**
 * Of two streaks with the same last day the longer one holds: the other device has repaired its own,
 * or had not heard of it. Only after a missed day it is the break that is the news.
 */
const joinSameDay = (
  { currentStreak: first }: Streak,
  { currentStreak, dailyStreakDate }: Streak,
) =>
  dailyStreakDate && isDayMissed(dailyStreakDate) && Math.min(first, currentStreak) === 0
    ? 0
    : Math.max(first, currentStreak);

/** Days that both know count once, however often the two are joined. */
const goOn = (earlier: Streak, later: Streak): Streak => {
  if (isNewStreak(earlier, later)) return later;
  const daysSince = countStudyDays(earlier.dailyStreakDate, later.dailyStreakDate);
  const currentStreak = isNewerState(later, earlier)
    ? Math.max(later.currentStreak, earlier.currentStreak + daysSince)
    : joinSameDay(earlier, later);
  return { currentStreak, dailyStreakDate: later.dailyStreakDate };
};

/** The streak that the days of several devices make together. */
const joinStreaks = (...streaks: Streak[]): Streak =>
  streaks
    .sort((first, second) => first.dailyStreakDate.localeCompare(second.dailyStreakDate))
    .reduce(goOn);

/** The server's streak, and the one before it if the days that are told only now may mend the break. */
const getKnownStreaks = (
  { beforeBreak, currentStreak, dailyStreakDate }: Streak & ServerRecord,
  unsaved: readonly Streak[],
): Streak[] => {
  const record = { currentStreak, dailyStreakDate };
  const isMendable = beforeBreak && unsaved.some((streak) => isNewerState(streak, beforeBreak));
  if (!isMendable) return [record];
  if (currentStreak === 0) return [beforeBreak];
  return isNewStreak(beforeBreak, record) ? [beforeBreak, record] : [record];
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
  const record = { currentStreak: 0, dailyStreakDate: '', ...withPossibleDay(answer) };
  const entry = withPossibleDay(stored);
  const unsaved = (stored.unsavedStreaks ?? []).map(withPossibleDay);
  const known = getKnownStreaks(record, unsaved);
  // What the server has once heard of is a part of its newer streak.
  const isOutdated = isNewerState(record, entry);
  const joined = joinStreaks(...known, ...unsaved, ...(isOutdated ? [] : [entry]));
  const before = joinStreaks(...known, ...unsaved.filter((streak) => isNewerState(entry, streak)));
  const isBroken =
    before.currentStreak > 0 && entry.currentStreak > 0 && isNewStreak(before, entry);
  const maxStreak = Math.max(joined.currentStreak, entry.maxStreak, record.maxStreak ?? 0);
  const data = {
    ...record,
    ...joined,
    ...(isBroken && { beforeBreak: before }),
    isMatchedWithServer: true,
    maxStreak,
  } as const;
  dispatch(userProgressActions.fetchSuccess({ data, langPairCode }));
  const isKnown =
    isOutdated && joined.currentStreak === record.currentStreak && maxStreak === record.maxStreak;
  // Only the current pair's entry can be saved.
  if (isKnown || langPairCode !== selectUserLanguagePairCode(state)) return;
  dispatch(userProgressActions.save());
  if (!isBroken || stored.isMatchedWithServer) return;
  trackStreakBreak(state, before.currentStreak);
  const userProgress = { ...entry, ...record, ...before };
  dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
};
