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
import { isDayMissedSince, isNewerState, withPossibleDay } from '../goals/studyDay';
import { trackStreakBreak } from './checkDailyStreakExpiry';
import { joinStreaks } from './joinStreaks';

type Progress = Streak & Required<Pick<UserLanguageProgress, 'earlierStreaks' | 'maxStreak'>>;

/**
 * Whether a device has said that this streak is over, and a day was missed indeed: its clock may have been
 * ahead, and another device may have told of the missed days since.
 */
const isOver = (latest: Streak, heard: readonly Streak[]) =>
  isDayMissedSince(latest.dailyStreakDate) &&
  heard.some((streak) => streak.currentStreak === 0 && !isNewerState(latest, streak));

/** What the server's record and this phone's entry make together. */
const joinProgress = (record: Progress, entry: UserLanguageProgress): Progress => {
  const unsaved = (entry.unsavedStreaks ?? []).map(withPossibleDay);
  // What the server has once heard of is a part of its newer streak.
  const heard = isNewerState(record, entry) ? [record] : [record, entry];
  const streaks = joinStreaks([...record.earlierStreaks, ...unsaved, ...heard]);
  const maxStreak = Math.max(
    record.maxStreak,
    entry.maxStreak,
    ...streaks.map(({ currentStreak }) => currentStreak),
  );
  const latest = streaks.at(-1) ?? { currentStreak: 0, dailyStreakDate: '' };
  return isOver(latest, heard)
    ? { ...latest, currentStreak: 0, earlierStreaks: streaks, maxStreak }
    : { ...latest, earlierStreaks: streaks.slice(0, -1), maxStreak };
};

const isSame = (first: Omit<Progress, 'earlierStreaks'>, second: typeof first) =>
  first.currentStreak === second.currentStreak &&
  first.maxStreak === second.maxStreak &&
  !isNewerState(first, second) &&
  !isNewerState(second, first);

/**
 * After a reset on another device only the days count that were reached since. Those that the entry has
 * from before stand in its numbers, too.
 */
const forgetBeforeReset = (
  { pronunciationFlashcards, unsavedStreaks = [] }: UserLanguageProgress,
  resetAt: string,
): UserLanguageProgress => ({
  ...INITIAL_USER_PROGRESS_LANGUAGE_STATE,
  pronunciationFlashcards,
  unsavedStreaks: unsavedStreaks
    .filter(
      ({ dailyStreakDate, reachedAt = dailyStreakDate }) => new Date(reachedAt) > new Date(resetAt),
    )
    .map(({ dailyStreakDate }) => ({ currentStreak: 1, dailyStreakDate })),
});

/**
 * Keeps the phone and the server in step. `langPairCode` is the pair that the server was asked about.
 */
export const updateUserProgress = (
  dispatch: Dispatch,
  state: RootState,
  answer?: Partial<UserLanguageProgress>,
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
  const isReset = resetAt !== (known.resetAt ?? '');
  const stored = isReset ? forgetBeforeReset(known, resetAt) : known;

  const told = {
    currentStreak: 0,
    dailyStreakDate: '',
    earlierStreaks: stored.earlierStreaks ?? [],
    maxStreak: 0,
    ...answer,
  };
  const record = withPossibleDay(told);
  const entry = withPossibleDay(stored);
  const joined = joinProgress(record, entry);
  const data = { ...stored, ...record, ...joined, isMatchedWithServer: true, resetAt } as const;
  dispatch(userProgressActions.fetchSuccess({ data, langPairCode }));
  if (isReset && known.resetAt !== undefined) {
    // The cards of the last review are gone, and what was reached today can be reached again.
    dispatch(deleteReviewSession({ langPairCode }));
    dispatch(expireDailyGoals({ langPairCode }));
    dispatch(fetchDailyGoals());
  }

  // A needless save might undo what another device saves at the same time.
  const isKnown =
    !stored.unsavedStreaks?.length &&
    isSame(joined, told) &&
    (isNewerState(record, entry) || isSame(entry, told));
  // Only the current pair's entry can be saved.
  if (isKnown || langPairCode !== selectUserLanguagePairCode(state)) return;
  dispatch(userProgressActions.save());

  // The server's streak has ended here, before a new one, and nobody has been told yet.
  const ended = joined.currentStreak > 0 ? joined.earlierStreaks.at(-1) : undefined;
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
