/*
 * Puts the learner's rank into a sentence and, if the remote flag allows it, shows the streak
 * calendar below. Timestamps become local day strings in the format that StreakCalendar looks up,
 * and the Set folds several on one day into one.
 */
import { DateTime } from 'luxon';
import { StyleSheet, Text, View } from 'react-native';
import { getShouldShowStreakCalendar } from '#/services/remoteConfigFlags';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { StreakCalendar } from './StreakCalendar';

type Props = {
  /** -1 for a learner outside the ranking. */
  rank: number;
  total: number;
  dates: readonly string[];
  language: string;
};

/** The local days, as "YYYY-MM-DD", on which the timestamps fall. */
export const convertTimestampsToDates = (timestamps: readonly string[]): string[] =>
  timestamps.map((timestamp) => DateTime.fromISO(timestamp).toFormat('yyyy-MM-dd'));

/**
 * A learner outside the ranking is counted as one more, in last place: rank -1 with a total of 120
 * reads "#121 out of 121". A rank or total of 0 leaves out the whole block, calendar included.
 */
export const StreakRankAndCalendar = ({ dates, language, rank, total }: Props) => {
  const isOutside = rank === -1;
  const shownTotal = isOutside ? total + 1 : total;
  const shownRank = isOutside ? shownTotal : rank;
  if (!shownRank || !shownTotal) return null;
  return (
    <View style={styles.container}>
      <Text style={styles.rank}>
        {`You rank #${shownRank} out of ${shownTotal} ${language} learners.`}
      </Text>
      {getShouldShowStreakCalendar() ? (
        <StreakCalendar markedDates={new Set(convertTimestampsToDates(dates))} />
      ) : null}
    </View>
  );
};

const styles = StyleSheet.create({
  container: { gap: 12 },
  rank: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
});
