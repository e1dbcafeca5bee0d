import type { LanguagePairCode } from '@tavrel/models';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { RootState } from '#/state/rootReducer';
import type { Dispatch } from '#/state/storeTypes';
import { type UserLanguageProgress, userProgressActions } from '#/state/userProgress';
import { countStudyDays, isNewerDate, isNewerState } from '../goals/studyDay';

/**
 * Joins what was reached on this phone, before it had heard of the server's streak, to that streak.
 * Days that both know count once.
 */
const continueStreak = (
  record: Partial<UserLanguageProgress>,
  { currentStreak, dailyStreakDate, maxStreak }: UserLanguageProgress,
): Partial<UserLanguageProgress> => {
  if (!isNewerDate(dailyStreakDate, record.dailyStreakDate)) return record;
  const daysSince = countStudyDays(record.dailyStreakDate, dailyStreakDate);
  const joined =
    daysSince <= currentStreak ? (record.currentStreak ?? 0) + daysSince : currentStreak;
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
  record?: Partial<UserLanguageProgress>,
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
  }
};
