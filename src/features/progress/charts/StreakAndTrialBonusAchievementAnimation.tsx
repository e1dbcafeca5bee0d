/*
 * Draws a streak disc: a horseshoe ring that fills once, a flame in its gap and, when there are
 * days to tell of, a label with their number. The ring runs to the same mark whatever the streak
 * is, so only the text carries the count.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { StreakFlamePropsSVG } from '#/ui-kit/drawings/StreakFlamePropsSVG';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { CircularLine } from './CircularLine';
import { getCircularPieWrapperStyles } from './circularPieChartStyles';

type Props = {
  /** Diameter of the disc; the flame rises above it. */
  size: number;
  newDailyStreak?: number;
  newHighStreak?: number;
  style?: StyleProp<ViewStyle>;
};

/** Leaves a gap at the top, in which the flame stands. */
const HORSESHOE = 75;
const FLAME_PROPORTION = 20 / 24;

/**
 * A ring of 75 percent covers 270 degrees and leaves 90 open; the turn of 45, half of that gap,
 * centres it at the top.
 */
export const StreakAndTrialBonusAchievementAnimation = ({
  newDailyStreak,
  newHighStreak,
  size,
  style,
}: Props) => {
  const radius = size / 2;
  // For a size of 200 the flame is 83 high and about 69 wide. It starts 158 above the bottom and
  // so ends at 241, some 41 above the disc.
  const flameHeight = 0.83 * radius;
  // A high streak wins over a daily one, and 0 counts as none: with 0 and 5 the daily label shows
  // 5.
  const days = newHighStreak || newDailyStreak;
  return (
    <View style={[getCircularPieWrapperStyles(size, style), styles.disc]}>
      <CircularLine
        percentage={HORSESHOE}
        radius={radius}
        strokeWidth={globalStyles.pieChartLineWidth}
        track={{ color: palette.silver, percentage: HORSESHOE }}
        turn="45deg"
      />
      {days ? (
        <View style={[styles.texts, { top: 0.2 * radius }]}>
          <Text style={styles.label}>
            {newHighStreak ? t('PROGRESS_HIGH_STREAK') : t('PROGRESS_DAILY_STREAK')}
          </Text>
          <Text style={styles.days}>{t('STREAK_DAYS', { count: days })}</Text>
        </View>
      ) : null}
      <StreakFlamePropsSVG
        width={flameHeight * FLAME_PROPORTION}
        height={flameHeight}
        style={[styles.flame, { bottom: 1.58 * radius }]}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  disc: { backgroundColor: palette.white, elevation: 0, shadowOpacity: 0 },
  texts: { alignItems: 'center', gap: 4 },
  label: {
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 12,
    textAlign: 'center',
  },
  days: {
    color: palette.gunpowder,
    fontFamily: config.font_bold,
    fontSize: 18,
    fontWeight: '700',
    lineHeight: 20,
  },
  flame: { position: 'absolute', zIndex: 1 },
});
