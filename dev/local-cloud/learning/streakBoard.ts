import { DateTime } from 'luxon';
import type { ServiceContext } from '../serviceApi';

type BoardEntry = { userId: string; userName?: string; currentStreak: number };

/** Few study on one machine, so most of the company is made up; one keeps the name private. */
const company: BoardEntry[] = [
  { userName: 'Marisol', currentStreak: 58 },
  { userName: 'Kenji', currentStreak: 31 },
  { userName: 'Odile', currentStreak: 6 },
  { currentStreak: 5 },
  { userName: 'Tomasz', currentStreak: 4 },
  { userName: 'Amara', currentStreak: 3 },
  { userName: 'Jonas', currentStreak: 2 },
  { userName: 'Priya', currentStreak: 2 },
  { userName: 'Leif', currentStreak: 1 },
].map((learner, index) => ({ userId: `company-${index + 1}`, ...learner }));
/** The others of the company have no streak at present. */
const TOTAL_LEARNERS = 120;

type Streak = { currentStreak: number; dailyStreakDate: string };

/** A day that was reached keeps the streak until the next study day has ended. */
const isAlive = ({ dailyStreakDate }: Streak, now: DateTime) =>
  now < DateTime.fromISO(dailyStreakDate).plus({ days: 2 });

/** Who has a streak in this language, the longest first; among equals those who are really here. */
export const getStreakBoard = ({ cloud, langPairCode, now }: ServiceContext): BoardEntry[] => {
  const learners = cloud.accounts.all().flatMap(({ id, firstName }) => {
    const streak = cloud.learnerRecords<Streak>(id, langPairCode, 'streak').get('progress');
    return streak && streak.currentStreak > 0 && isAlive(streak, now)
      ? [{ userId: id, userName: firstName, currentStreak: streak.currentStreak }]
      : [];
  });
  return [...learners, ...company].sort((left, right) => right.currentStreak - left.currentStreak);
};

export const getRanking = (context: ServiceContext) => {
  const place = getStreakBoard(context).findIndex(({ userId }) => userId === context.learner.id);
  return { rank: place === -1 ? -1 : place + 1, totalUsers: TOTAL_LEARNERS };
};
