/*
 * Names the analytics events about achievements and fixes which fields go with them. Callers pass
 * plain objects, with the achievement's id travelling as `title`.
 */
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';

type Title = {
  /** The achievement's id. */
  title: string;
};

export const trackUserWithoutLanguageLearnerAchievement = (): void =>
  analytics.track('ach_user_wo_language_learner_achievement');
export const trackUserEarnsAchievement = createTracker(
  'ach_user_earned_achievement',
  ({ title }: Title) => ({ title }),
);
const trackTapOnEarned = createTracker(
  'ach_user_tapped_earned_achievement',
  ({ title }: Title) => ({ title }),
);
const trackTapOnUnearned = createTracker(
  'ach_user_tapped_unearned_achievement',
  ({ title }: Title) => ({ title }),
);
/**
 * `earned` only picks the event and is not sent: a tap with `earned: false` goes out as the
 * unearned event with the title alone.
 */
export const trackUserTapsAchievementBadge = ({
  title,
  earned,
}: Title & { earned: boolean }): void =>
  (earned ? trackTapOnEarned : trackTapOnUnearned)({ title });
export const trackAchievementShared = createTracker(
  'achievement_shared',
  (share: { achievementId: string; sharingMethod?: string; successfullyShared: boolean }) => share,
);
