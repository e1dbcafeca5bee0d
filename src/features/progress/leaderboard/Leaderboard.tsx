/*
 * Shows the streak leaderboard under a heading that offers sharing to learners who are on it and
 * encourages the others. Nothing is sorted here: the order of the entries is the ranking. The ref
 * for the shared picture is set on the board alone, so the heading and its button lie outside it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { useSelector } from 'react-redux';
import { selectActiveLanguage, selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Flag } from '#/ui-kit/Flag';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { NoDataMessage } from '../NoDataMessage';
import { trackLeaderboardShared } from '../progressTrackers';
import { usePictureSharing } from '../usePictureSharing';
import { LeaderboardItem, type StreakLeaderboardEntry } from './LeaderboardItem';

type Props = {
  /** The best first. */
  entries: readonly StreakLeaderboardEntry[];
  /**
   * Compared with the entries to mark the learner's own row and to decide whether sharing is
   * offered.
   */
  userId: string;
};

/**
 * Runs outside of rendering, where hooks can't be used, so it reads the store directly and takes
 * the language that is active at the time of the call.
 */
const getSharingTexts = () => {
  const title = t('STREAK_LEADERBOARD.sharingTitle');
  // Without an active language the message gets an empty text rather than undefined.
  const language = selectActiveLanguage(store.getState())?.learn_lang ?? '';
  return { title, subject: title, message: t('STREAK_LEADERBOARD.sharingMessage', { language }) };
};

export const Leaderboard = ({ entries, userId }: Props) => {
  // Both hooks must stay above the early return, since React needs the same hooks in each render,
  // whether the board is empty or not.
  const langPairCode = useSelector(selectExistingUserLanguageCode);
  const { ref, onShare } = usePictureSharing(getSharingTexts, trackLeaderboardShared);
  if (entries.length === 0) return <NoDataMessage text={t('STREAK_LEADERBOARD.noDataMessage')} />;
  const isOnBoard = entries.some((entry) => entry.userId === userId);
  // Setting collapsable to false keeps Android from flattening the board away, which would leave
  // the ref without a native view. Places are the index plus one, so equal streaks still get
  // different places.
  return (
    <>
      <View style={styles.heading}>
        <Text style={styles.invitation}>
          {isOnBoard
            ? 'Share your spot on the streak leaderboard with your friends.'
            : 'Keep your streak alive to earn a spot on the leaderboard!'}
        </Text>
        {isOnBoard ? (
          <TavrelButton text={t('SHARE')} containerStyle={styles.share} onPress={onShare} />
        ) : null}
      </View>
      <View ref={ref} collapsable={false} style={styles.board}>
        <View style={styles.titleRow}>
          <View style={styles.flag}>
            <Flag langPairCode={langPairCode} width={32} height={32} />
          </View>
          <Text accessibilityRole="header" style={styles.title}>
            {t('STREAK_LEADERBOARD.title')}
          </Text>
        </View>
        {entries.map((entry, index) => (
          <LeaderboardItem
            key={entry.userId}
            entry={entry}
            isOwn={entry.userId === userId}
            place={index + 1}
          />
        ))}
      </View>
    </>
  );
};

/**
 * The frame of the flag is 34 wide with a border of 1 on each side, which leaves exactly the 32 of
 * the flag. Its radius of 17 is half the width, so the frame is a circle, and the hidden overflow
 * cuts the corners off.
 */
const styles = StyleSheet.create({
  heading: {
    alignItems: 'center',
    gap: 14,
    paddingHorizontal: 24,
    paddingVertical: 20,
    backgroundColor: palette.green_100,
  },
  invitation: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
  share: { width: '60%' },
  board: { gap: 8, padding: 16, backgroundColor: palette.catskill_white },
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 8,
  },
  flag: {
    width: 34,
    height: 34,
    borderWidth: 1,
    borderRadius: 17,
    borderColor: palette.grey_300,
    overflow: 'hidden',
  },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 21, lineHeight: 30 },
});
