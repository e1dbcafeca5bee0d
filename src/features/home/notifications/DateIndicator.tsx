/*
 * Renders a small tile with the abbreviated month above the day number, rising into view after the
 * given delay.
 */
import { DateTime } from 'luxon';
import { StyleSheet, Text } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RiseIn } from './RiseIn';

/** The day as a leaf of a calendar. */
export const DateIndicator = ({ date, delay }: { date: string; delay: number }) => {
  // Luxon counts months from 1, and the translation keys must do the same: `2024-03-02` gives
  // `MONTH_ABBR.3` and day 2. A date without an offset is read in the default zone, so the day
  // does not shift.
  const { day, month } = DateTime.fromISO(date);
  return (
    <RiseIn delay={delay} style={styles.tile}>
      <Text style={styles.month}>{t(`MONTH_ABBR.${String(month)}`)}</Text>
      <Text style={styles.day}>{day}</Text>
    </RiseIn>
  );
};

const styles = StyleSheet.create({
  tile: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: palette.pastel_green,
  },
  month: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 10,
    letterSpacing: 0.6,
    lineHeight: 12,
  },
  day: { color: palette.shark, fontFamily: config.font_bold, fontSize: 17, lineHeight: 20 },
});
