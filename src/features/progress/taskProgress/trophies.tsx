/*
 * Chooses and draws the award for an achievement: a streak animation when a streak event occurred,
 * otherwise a plain trophy picture. The combined component makes that choice from the streak
 * events and passes the same size to either form. The smaller pieces are exported too, for places
 * that need just one of them.
 */
import { type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';
import { pictures } from '#/images/pictures';
import { Picture } from '#/platform/Picture';
import type { UserLanguageProgress } from '#/state/userProgress';
import { StreakAndTrialBonusAchievementAnimation } from '../charts/StreakAndTrialBonusAchievementAnimation';
import type { StreakEvents } from '../goals/streakEvents';

type StreakProps = {
  userProgress: UserLanguageProgress;
  streakEvents: StreakEvents;
  size: number;
};

/**
 * The picture must exist under this key, since the assertion only quiets the type checker.
 */
export const TrophyImage = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <Picture resizeMode="contain" source={pictures.trophy!.source()} style={style} />
);

export const ProgressTrophy = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <View style={style}>
    <TrophyImage style={{ width: size, height: size }} />
  </View>
);

/**
 * Each number is passed only if its event occurred. With a current streak of 7, a maximum of 12
 * and only the daily event, the animation gets 7 and undefined.
 */
export const StreakBadge = ({ size, streakEvents, userProgress }: StreakProps) => (
  <StreakAndTrialBonusAchievementAnimation
    newDailyStreak={streakEvents.dailyStreakAchieved ? userProgress.currentStreak : undefined}
    newHighStreak={streakEvents.newMaxStreakAchieved ? userProgress.maxStreak : undefined}
    size={size}
    style={{ alignSelf: 'center' }}
  />
);

export const StreakAndTrophy = ({
  style,
  ...badge
}: StreakProps & { style?: StyleProp<ViewStyle> }) => {
  const { dailyStreakAchieved, newMaxStreakAchieved } = badge.streakEvents;
  // Either event alone is enough for the badge; the trophy needs both to be absent.
  if (!dailyStreakAchieved && !newMaxStreakAchieved) {
    return <ProgressTrophy size={badge.size} style={style} />;
  }
  return (
    <View style={style}>
      <StreakBadge {...badge} />
    </View>
  );
};
