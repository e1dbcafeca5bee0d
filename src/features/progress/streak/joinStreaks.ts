import type { Streak } from '#/state/userProgress';
import { countStudyDays } from '../goals/studyDay';

/** As many as another device may still have days for. */
const LONGEST_LIST = 20;

/** Whether no study day without a streak day lies between them. */
const isJoined = (earlier: Streak, later: Streak) =>
  countStudyDays(earlier.dailyStreakDate, later.dailyStreakDate) <= later.currentStreak;

/**
 * The streaks that the days of several devices make together, the latest last: between any two of them a
 * day was missed. Days that both know count once, in whatever order and however often they are joined.
 */
export const joinStreaks = (streaks: readonly Streak[]): Streak[] => {
  const apart: Streak[] = [];
  const inOrder = streaks
    .filter(({ currentStreak, dailyStreakDate }) => currentStreak > 0 && dailyStreakDate)
    .sort((first, second) => countStudyDays(second.dailyStreakDate, first.dailyStreakDate));
  for (const { currentStreak, dailyStreakDate } of inOrder) {
    let joined = { currentStreak, dailyStreakDate };
    while (apart.length > 0 && isJoined(apart.at(-1)!, joined)) {
      const earlier = apart.pop()!;
      const daysSince = countStudyDays(earlier.dailyStreakDate, dailyStreakDate);
      joined = {
        dailyStreakDate,
        currentStreak: Math.max(joined.currentStreak, earlier.currentStreak + daysSince),
      };
    }
    apart.push(joined);
  }
  return apart.slice(-LONGEST_LIST);
};
