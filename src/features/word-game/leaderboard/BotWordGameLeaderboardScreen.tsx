/*
 * Shows the month's ranking in the word game, or a message in its place. On mount, load fetches
 * the entries and stores either them or the failure; the retry button calls the same function.
 * What is drawn is then chosen in a fixed order: the message for the start of the month, the
 * failure, the ranking, and the dots while none of these applies. The fetch also runs on the first
 * days, when its result stays hidden behind the message.
 */
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { getBotWordGameLeaderboardData } from '#/services/olderServiceClient';
import { selectExistingUserId } from '#/state/accountSelectors';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useIsShown } from '#/ui-kit/useIsShown';
import { getDayInCurrentMonth } from '../gameQuestMonth';
import { LeaderboardMessage } from './LeaderboardMessage';
import { WordGameLeaderboard, type WordGameLeaderboardEntry } from './WordGameLeaderboard';

const LIMIT = 10;
/** On the days before it hardly anybody has won a game yet. */
const FIRST_DAY_WITH_RANKING = 3;

/**
 * Gives undefined for every kind of failure, so the caller has one case to handle. An empty list
 * is a success.
 */
const fetchEntries = async (): Promise<WordGameLeaderboardEntry[] | undefined> => {
  try {
    const data: unknown = await getBotWordGameLeaderboardData({ limit: LIMIT });
    // A failed call may be answered too, though not with a list.
    return Array.isArray(data) ? data : undefined;
  } catch (error) {
    logFailure('The leaderboard did not load', error);
    return undefined;
  }
};

export const BotWordGameLeaderboardScreen = () => {
  // undefined means that nothing has loaded yet, unlike [], which is a ranking without players.
  const [entries, setEntries] = useState<WordGameLeaderboardEntry[]>();
  const [hasFailed, setHasFailed] = useState(false);
  // Read once: a log-out while the screen still shows must not break it.
  const [userId] = useState(() => selectExistingUserId(store.getState()));
  const isShown = useIsShown();

  // The callback stays the same between renders while isShown does; otherwise the effect below
  // would fetch again after each state change.
  const load = useCallback(async () => {
    const isWanted = beginErrand({ ofPair: true });
    // Takes the error message away at once, so a retry shows the dots while it runs.
    setHasFailed(false);
    const fetched = await fetchEntries();
    // Asked only after the await, because either can change during the fetch. A dropped answer
    // sets nothing, not even the failure.
    if (!isShown.current || !isWanted()) return;
    if (fetched) setEntries(fetched);
    else setHasFailed(true);
  }, [isShown]);

  useEffect(() => {
    load();
  }, [load]);

  const renderContent = () => {
    // The day is that of Chicago, not of the device: at 04:59 UTC on 3 May it is still the 2nd,
    // and the message shows. As this comes first, a failed fetch isn't mentioned on days 1 and 2.
    if (getDayInCurrentMonth() < FIRST_DAY_WITH_RANKING) {
      return <LeaderboardMessage text={t('WORDGAME_LEADERBOARD.monthBeginMessage')} />;
    }
    if (hasFailed) {
      return (
        <View style={styles.centred}>
          <LeaderboardMessage text={t('UNEXPECTED_ERROR_MESSAGE')} />
          <TavrelButton
            size="medium"
            text={t('STREAK_LEADERBOARD.tryAgain')}
            onPress={load}
            containerStyle={styles.button}
          />
        </View>
      );
    }
    // An empty list is truthy, so it goes to the leaderboard instead of leaving the dots up for
    // good.
    if (entries) return <WordGameLeaderboard entries={entries} userId={userId} />;
    return (
      <View style={styles.centred}>
        <Dots color={palette.pastel_green} />
      </View>
    );
  };

  return (
    <NotchAwareFullView topNotchBackgroundColor={palette.white}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="BotWordGameLeaderboard"
        text={t('WORDGAME_LEADERBOARD.title')}
        useInsets={false}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <ScrollView contentContainerStyle={styles.content}>{renderContent()}</ScrollView>
    </NotchAwareFullView>
  );
};

/**
 * flexGrow on both the content and the centred view makes them fill the scroll view, so that a
 * short message or the dots sit in its middle.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingHorizontal: 20, paddingTop: 12, paddingBottom: 30 },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  button: { width: config.device_width * 0.6 },
});
