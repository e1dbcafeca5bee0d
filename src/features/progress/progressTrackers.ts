/*
 * Defines the analytics events for the achievements screen and the streak leaderboard.
 */
import { createTracker } from '#/services/createTracker';

export const trackUserOpensAchievementsScreenFromUserProfile = createTracker(
  'ulp_user_opened_achievements_screen',
);
export const trackLeaderboardOpened = createTracker(
  'streak_leaderboard_opened',
  (extra: { source: string }) => extra,
);
/**
 * The argument is the event's payload, unchanged; sharingMethod may be missing when no method is
 * known.
 */
export const trackLeaderboardShared = createTracker(
  'streak_leaderboard_shared',
  (share: { sharingMethod?: string; successfullyShared: boolean }) => share,
);
