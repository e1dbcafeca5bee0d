/*
 * Draws the ranking it is handed, one row per entry in the order of the array, with the learner's
 * own row marked. Two cases are settled before that: an empty ranking and one without the learner
 * each give a message instead of the list. The entries and the learner's id come as props; only
 * the language pair for the flag is read from the store. Nothing is sorted or numbered here, so
 * order and position must already agree.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { WordGameIconSvg } from '#/ui-kit/drawings/WordGameIconSvg';
import { Flag } from '#/ui-kit/Flag';
import { palette } from '#/ui-kit/palette';
import { CountdownTimer } from './CountdownTimer';
import { LeaderboardMessage } from './LeaderboardMessage';

export type WordGameLeaderboardEntry = {
  position: number;
  userId: string;
  userName?: string | null;
  /** Of this month. */
  wins: number;
};

type ItemProps = { entry: WordGameLeaderboardEntry; isLearner: boolean };

/**
 * The YOU strip lies absolutely within the left padding that every row keeps, so the columns stand
 * in line whether a row is marked or not. A null or undefined name gives the placeholder, while an
 * empty string would be shown as it is.
 */
const LeaderboardItem = ({ entry: { position, userName, wins }, isLearner }: ItemProps) => (
  <View style={[styles.item, isLearner && styles.learner]}>
    {isLearner ? (
      <View style={styles.tag}>
        <Text style={styles.tagText}>YOU</Text>
      </View>
    ) : null}
    <Text style={styles.position}>{`#${position}`}</Text>
    <Text numberOfLines={1} style={styles.name}>
      {userName ?? '(redacted)'}
    </Text>
    <WordGameIconSvg width={28} height={28} />
    <Text style={styles.wins}>{wins}</Text>
  </View>
);

type Props = { entries: readonly WordGameLeaderboardEntry[]; userId?: string };

/** The month's ranking, for those who are in it. */
export const WordGameLeaderboard = ({ entries, userId }: Props) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Has to come before the next check: some() is false for an empty array, so the learner would
  // otherwise get the message about having no wins.
  if (entries.length === 0) return <LeaderboardMessage text={t('WORDGAME_LEADERBOARD.noData')} />;
  // An undefined userId equals no entry's id, so that case ends here too.
  if (!entries.some((entry) => entry.userId === userId)) {
    return <LeaderboardMessage text={t('WORDGAME_LEADERBOARD.userWithNoWinsMessage')} />;
  }
  return (
    <View style={styles.list}>
      {langPairCode ? (
        <View style={styles.flag}>
          <Flag langPairCode={langPairCode} width={32} height={32} />
        </View>
      ) : null}
      {entries.map((entry) => (
        <LeaderboardItem key={entry.userId} entry={entry} isLearner={entry.userId === userId} />
      ))}
      <CountdownTimer />
    </View>
  );
};

/**
 * Width of the strip and part of each row's left padding: 20 + 10 = 30, which leaves 10 between
 * strip and position. The text in it is 40 wide because it is laid out level and only then turned.
 */
const TAG_WIDTH = 20;

const styles = StyleSheet.create({
  list: { gap: 8 },
  flag: {
    alignSelf: 'center',
    marginBottom: 8,
    padding: 3,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.grey_300,
    borderRadius: 20,
  },
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 52,
    paddingLeft: TAG_WIDTH + 10,
    paddingRight: 16,
    overflow: 'hidden',
    backgroundColor: palette.catskill_white,
    borderRadius: 12,
  },
  learner: { backgroundColor: palette.green_100 },
  tag: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: TAG_WIDTH,
    backgroundColor: palette.pastel_green,
  },
  tagText: {
    width: 40,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 12,
    textAlign: 'center',
    transform: [{ rotate: '270deg' }],
  },
  position: { width: 34, color: palette.grey_600, fontFamily: config.font_medium, fontSize: 17 },
  name: { flex: 1, color: palette.shark, fontFamily: config.font_medium, fontSize: 17 },
  wins: {
    minWidth: 22,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 17,
    textAlign: 'right',
  },
});
