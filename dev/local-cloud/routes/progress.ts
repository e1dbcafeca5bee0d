import { DailyGoalType, isHomeWithDailyGoals, PATH } from '@tavrel/models';
import { DailyGoals, getRemainingPronunciationLessonsWithProgress } from '@tavrel/utils';
import { DateTime } from 'luxon';
import { z } from 'zod';
import type { ServerDailyGoal } from '../../../src/state/dailyGoalsTasks';
import type { StreakRankAndDates } from '../../../src/state/userProgress';
import { HttpError } from '../http';
import { getResetAt, wasReset } from '../learning/dataReset';
import { getDueCards } from '../learning/dueCards';
import { getPronunciationLessons } from '../learning/pronunciationLessons';
import { getRanking } from '../learning/streakBoard';
import type { ServiceContext, ServiceRoute } from '../serviceApi';
import { readAccountPreferences, readLanguagePreferences } from './preferences';

const REPAIR_HOURS = 48;
const PRONUNCIATION_LESSON_MINUTES = 3;

const Count = z.number().int().min(0);
const StreakSchema = z.object({
  currentStreak: Count,
  dailyStreakDate: z.string().datetime({ offset: true }).or(z.literal('')),
});
const ProgressSchema = StreakSchema.extend({
  maxStreak: Count,
  /** Another device may still tell of the days that were missed between them. */
  earlierStreaks: z.array(StreakSchema).default([]),
});
const NewProgressSchema = ProgressSchema.extend({
  /** Also of the days that were reached without a connection. */
  unsavedStreaks: z.array(StreakSchema).default([]),
  /** As the device knows it: what it had before a reset is gone. */
  resetAt: z.string().default(''),
});
const BrokenStreakSchema = z.object({
  currentStreak: Count,
  maxStreak: Count,
  brokenAt: z.string().datetime(),
});
const RestoreSchema = z.object({ dailyStreakDate: z.string().min(1) });

type Progress = z.infer<typeof ProgressSchema>;
type BrokenStreak = z.infer<typeof BrokenStreakSchema>;

const NO_PROGRESS: Progress = {
  currentStreak: 0,
  maxStreak: 0,
  dailyStreakDate: '',
  earlierStreaks: [],
};
const ONLY = 'progress';

const progressOf = ({ store }: ServiceContext) => store<Progress>('streak');
const brokenStreakOf = ({ store }: ServiceContext) => store<BrokenStreak>('brokenStreak');
const streakDaysOf = ({ store }: ServiceContext) => store<string>('streakDays');

const goal = (type: DailyGoalType, totalAmount: number, bonus = false): ServerDailyGoal => ({
  type,
  totalAmount,
  bonus,
  duration: DailyGoals.getFixedGoalDuration(type, totalAmount),
});

/** What every learner does once; done or not, nobody is asked again after the first day. */
const getFirstDayGoals = (context: ServiceContext): ServerDailyGoal[] => {
  const createdAt = DateTime.fromISO(context.learner.createdAt);
  if (context.now.diff(createdAt, 'days').days >= 1) return [];
  const preferences = readAccountPreferences(context);
  const isTutorialOver =
    preferences.onboardingTutorialCompleted || preferences.onboardingTutorialSkipped;
  return [
    ...(isTutorialOver ? [] : [goal(DailyGoalType.CompleteOnboardingTutorial, 1)]),
    ...(preferences.hasEverSetStudyReminderTime
      ? []
      : [goal(DailyGoalType.SetStudyReminderTime, 1)]),
    ...(preferences.hasCompletedAvatarTask ? [] : [goal(DailyGoalType.UpdateProfilePicture, 1)]),
  ];
};

/** Nobody is asked for a lesson that their language doesn't have, or that they have done. */
const getPronunciationGoals = (context: ServiceContext): ServerDailyGoal[] => {
  const { userLevelPronunciation } = readLanguagePreferences(context, context.langPairCode);
  const isLessonLeft =
    getRemainingPronunciationLessonsWithProgress(
      getPronunciationLessons(context),
      userLevelPronunciation,
    ).length > 0;
  const type = DailyGoalType.CompletePronunciationLesson;
  return isLessonLeft
    ? [{ type, totalAmount: 1, bonus: false, duration: PRONUNCIATION_LESSON_MINUTES }]
    : [];
};

/**
 * The first goal keeps the streak alive: new cards are what all later reviews are made of. Who sees
 * lessons on Home in place of these goals studies by lessons and reviews, so there a review keeps it.
 */
const getDailyGoals = (context: ServiceContext): ServerDailyGoal[] => {
  const preferences = readLanguagePreferences(context, context.langPairCode);
  const newCards = goal(DailyGoalType.CreateSimpleWordFlashcard, 4);
  const review = goal(DailyGoalType.CompleteReviewSession, 1);
  const isReviewFirst =
    !isHomeWithDailyGoals(context.langPairCode, preferences) && getDueCards(context).length > 0;
  return [
    isReviewFirst ? review : newCards,
    ...getFirstDayGoals(context),
    isReviewFirst ? newCards : review,
    ...getPronunciationGoals(context),
    goal(DailyGoalType.CreateSimpleWordFlashcard, 20, true),
  ];
};

const isYetToCome = ({ dailyStreakDate }: Progress, now: DateTime) =>
  DateTime.fromISO(dailyStreakDate) > now.plus({ days: 1 });

const dateOf = ({ dailyStreakDate }: Progress) => dailyStreakDate.slice(0, 10);

/** A streak may end, but not shrink, nor go back to an earlier day: its device had not heard of all. */
const isOutdated = (progress: Progress, before: Progress) =>
  dateOf(progress) < dateOf(before) ||
  (dateOf(progress) === dateOf(before) &&
    progress.currentStreak > 0 &&
    progress.currentStreak < before.currentStreak);

const getRepairableStreak = (context: ServiceContext) => {
  const broken = brokenStreakOf(context).get(ONLY);
  if (!broken) return undefined;
  const { hours } = context.now.diff(DateTime.fromISO(broken.brokenAt), 'hours');
  return hours <= REPAIR_HOURS ? broken : undefined;
};

/**
 * A phone whose clock was ahead has announced a break, and then taken its streak up again. A shorter one
 * holds only days that were told late.
 */
const isOlderThanBreak = ({ currentStreak, dailyStreakDate }: Progress, broken?: BrokenStreak) => {
  if (!broken || !dailyStreakDate || currentStreak < broken.currentStreak) return false;
  const lastDay = DateTime.fromISO(dailyStreakDate);
  // The break is told in universal time, which may be a date apart.
  return currentStreak > lastDay.diff(DateTime.fromISO(broken.brokenAt), 'days').days + 2;
};

/** What was reached since the break is added; if nothing was, today can still be won. */
const joinStreaks = (broken: BrokenStreak, since: Progress, today: DateTime<true>): Progress => {
  const currentStreak = broken.currentStreak + since.currentStreak;
  return {
    currentStreak,
    // The days between the two are made good: nobody may add them once more.
    earlierStreaks: [],
    maxStreak: Math.max(broken.maxStreak, since.maxStreak, currentStreak),
    dailyStreakDate:
      since.currentStreak > 0 ? since.dailyStreakDate : today.minus({ days: 1 }).toISO(),
  };
};

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.DAILY_GOALS,
    handler: (context) => context.cloud.control.state.dailyGoals ?? getDailyGoals(context),
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_PROGRESS,
    handler: (context) => {
      const progress = progressOf(context).get(ONLY) ?? NO_PROGRESS;
      // By a clock that is behind the last day looks like a mistake: an older one would be written over it.
      if (isYetToCome(progress, context.now) && !isYetToCome(progress, DateTime.now())) {
        throw new HttpError(409, 'The clock of this device is behind.');
      }
      return { ...progress, resetAt: getResetAt(context) };
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_PROGRESS,
    handler: (context) => {
      const { resetAt, unsavedStreaks, ...progress } = NewProgressSchema.parse(context.body);
      if (resetAt !== getResetAt(context)) return;
      const before = progressOf(context).get(ONLY) ?? NO_PROGRESS;
      if (isOutdated(progress, before) && !isYetToCome(before, context.now)) {
        throw new HttpError(409, 'Another device has saved more since this one asked.');
      }
      const maxStreak = Math.max(before.maxStreak, progress.maxStreak);
      progressOf(context).set(ONLY, { ...progress, maxStreak });
      if (isOlderThanBreak(progress, brokenStreakOf(context).get(ONLY))) {
        brokenStreakOf(context).delete(ONLY);
      }
      for (const { currentStreak, dailyStreakDate } of [...unsavedStreaks, progress]) {
        if (currentStreak === 0 || !dailyStreakDate) continue;
        streakDaysOf(context).set(dailyStreakDate.slice(0, 10), dailyStreakDate);
      }
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.USER_STREAK_RANK_AND_DATES,
    handler: (context): StreakRankAndDates => ({
      ...getRanking(context),
      streakDates: streakDaysOf(context).all(),
    }),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.UPDATE_BROKEN_STREAK,
    handler: (context) => {
      const broken = BrokenStreakSchema.parse(context.body);
      if (wasReset(context, DateTime.fromISO(broken.brokenAt))) return;
      // Another device has repaired it by now, or the days that have ended came after a longer streak.
      const others = [progressOf(context).get(ONLY), getRepairableStreak(context)];
      if (others.some((other) => other && other.currentStreak > broken.currentStreak)) return;
      brokenStreakOf(context).set(ONLY, broken);
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.CHECK_BROKEN_STREAK,
    handler: (context) => ({ brokenAt: getRepairableStreak(context)?.brokenAt }),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.RESTORE_BROKEN_STREAK,
    handler: (context): Partial<Progress> => {
      const today = DateTime.fromISO(RestoreSchema.parse(context.body).dailyStreakDate, {
        setZone: true,
      });
      const broken = getRepairableStreak(context);
      // A phone whose goals have expired doesn't know which day it is: its next flashcard will.
      if (!broken || !today.isValid || context.now.diff(today, 'days').days > 2) return {};
      const since = progressOf(context).get(ONLY) ?? NO_PROGRESS;
      const restored = joinStreaks(broken, since, today);
      brokenStreakOf(context).delete(ONLY);
      progressOf(context).set(ONLY, restored);
      return restored;
    },
  },
];
