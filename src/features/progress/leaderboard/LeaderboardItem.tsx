/*
 * Draws one row of the leaderboard, with a tag at the left edge if it is the learner's own. The
 * tag is laid over the row and takes no part in its layout, so the columns line up in both cases.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { StreakFlameSvg } from '#/ui-kit/drawings/StreakFlameSvg';
import { palette } from '#/ui-kit/palette';

export type StreakLeaderboardEntry = {
  userId: string;
  /** Missing where the learner keeps it private. */
  userName?: string;
  currentStreak: number;
};

type Props = {
  entry: StreakLeaderboardEntry;
  isOwn: boolean;
  place: number;
};

/**
 * Only a missing name gets the placeholder; an empty one would be shown as it is.
 */
export const LeaderboardItem = ({ entry, isOwn, place }: Props) => (
  <View style={styles.row}>
    {isOwn ? (
      <View style={styles.tag}>
        <Text style={styles.you}>YOU</Text>
      </View>
    ) : null}
    <Text style={styles.place}>#{place}</Text>
    <Text numberOfLines={1} style={styles.name}>
      {entry.userName ?? '(redacted)'}
    </Text>
    <StreakFlameSvg width={20} height={20} />
    <Text style={styles.streak}>{entry.currentStreak}</Text>
  </View>
);

/**
 * Also the width of the tag's text: it is laid out 52 wide and then turned, so TAG_WIDTH doesn't
 * make it wrap.
 */
const ROW_HEIGHT = 52;
/**
 * Each row keeps this space free, tagged or not: its left padding is 22 + 10 = 32.
 */
const TAG_WIDTH = 22;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    height: ROW_HEIGHT,
    paddingLeft: TAG_WIDTH + 10,
    paddingRight: 16,
    borderRadius: 12,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  tag: {
    position: 'absolute',
    left: 0,
    width: TAG_WIDTH,
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.cream_can,
  },
  you: {
    width: ROW_HEIGHT,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    transform: [{ rotate: '270deg' }],
  },
  place: { width: 38, color: palette.grey_600, fontFamily: config.font_bold, fontSize: 17 },
  name: { flex: 1, color: palette.shark, fontFamily: config.font_medium, fontSize: 17 },
  streak: { minWidth: 26, color: palette.shark, fontFamily: config.font_bold, fontSize: 17 },
});
