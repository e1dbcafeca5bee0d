import type { LanguagePairCode } from '@tavrel/models';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { countStudyDays, isNewerDate, isNewerState } from '../goals/studyDay';
import { trackStreakBreak } from './checkDailyStreakExpiry';

type ServerRecord = Partial<UserLanguageProgress>;

/** Whether the days reached on this phone leave a gap after the last one that the server knows. */
const isNewStreak = (
  record: ServerRecord,
  { currentStreak, dailyStreakDate }: UserLanguageProgress,
): boolean =>
  isNewerDate(dailyStreakDate, record.dailyStreakDate) &&
  countStudyDays(record.dailyStreakDate, dailyStreakDate) > currentStreak;

/**
 * Joins what was reached on this phone, before it had heard of the server's streak, to that streak.
 * Days that both know count once.
 */
const continueStreak = (record: ServerRecord, entry: UserLanguageProgress): ServerRecord => {
  const { currentStreak, dailyStreakDate, maxStreak } = entry;
  if (isNewerState(record, entry)) return record;
  if (!isNewerDate(dailyStreakDate, record.dailyStreakDate)) {
    // A break that the server has not heard of must not be undone, and announced anew.
    return currentStreak === 0 && dailyStreakDate ? { ...record, currentStreak } : record;
  }
  const joined = isNewStreak(record, entry)
    ? currentStreak
    : (record.currentStreak ?? 0) + countStudyDays(record.dailyStreakDate, dailyStreakDate);
  return {
    ...record,
    currentStreak: joined,
    dailyStreakDate,
    maxStreak: Math.max(joined, maxStreak, record.maxStreak ?? 0),
  };
};

/**
 * Keeps the phone and the server in step: the record with the newer streak day wins. `langPairCode` is
 * the pair that the server was asked about.
 */
export const updateUserProgress = (
  dispatch: Dispatch,
  state: RootState,
  record?: ServerRecord,
  langPairCode: LanguagePairCode | undefined = selectUserLanguagePairCode(state),
): void => {
  if (!langPairCode) return;
  const entry = state.userProgress[langPairCode];
  if (!record) {
    if (!entry) dispatch(userProgressActions.initialize({ langPairCode }));
    return;
  }
  const isServerAhead = !entry || isNewerState(record, entry);
  const isFirstRead = entry && !entry.isMatchedWithServer;
  if (isServerAhead || isFirstRead) {
    const data = isFirstRead ? continueStreak(record, entry) : record;
    dispatch(
      userProgressActions.fetchSuccess({
        data: { ...data, isMatchedWithServer: true },
        langPairCode,
      }),
    );
  }
  // Only the current pair's entry can be saved.
  if (!isServerAhead && langPairCode === selectUserLanguagePairCode(state)) {
    dispatch(userProgressActions.save());
    const { currentStreak = 0 } = record;
    if (isFirstRead && currentStreak > 0 && entry.currentStreak > 0 && isNewStreak(record, entry)) {
      trackStreakBreak(state, currentStreak);
      const userProgress = { ...entry, ...record };
      dispatch(userProgressActions.dailyStreakBroken({ langPairCode, userProgress }));
    }
  }
};
