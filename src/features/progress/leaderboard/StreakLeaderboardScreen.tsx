/*
 * Loads the best streaks through LoadedScreen and hands them to Leaderboard with the learner's own
 * id.
 */
import { useSelector } from 'react-redux';
import { getStreakLeaderboardData } from '#/services/olderServiceClient';
import { selectExistingUserId } from '#/state/accountSelectors';
import { t } from '#/texts/i18n';
import { LoadedScreen } from '../LoadedScreen';
import { Leaderboard } from './Leaderboard';

const PLACES = 10;

const fetchLeaderboard = async () => {
  const entries = await getStreakLeaderboardData({ limit: PLACES });
  // An answer that is no list becomes a failed load here instead of reaching filter().
  if (!Array.isArray(entries)) throw new Error('The service sent no leaderboard');
  // Filtered after the limit, so fewer than 10 entries may remain; if none do, Leaderboard shows
  // its message.
  return entries.filter(({ currentStreak }) => currentStreak > 0);
};

/** Who has learnt this language for the most days on end. */
export const StreakLeaderboardScreen = () => {
  const userId = useSelector(selectExistingUserId);
  return (
    <LoadedScreen
      name="StreakLeaderboardScreen"
      title={t('STREAK_LEADERBOARD.title')}
      tryAgainText={t('STREAK_LEADERBOARD.tryAgain')}
      load={fetchLeaderboard}
    >
      {(entries) => <Leaderboard entries={entries} userId={userId} />}
    </LoadedScreen>
  );
};
