/*
 * Shows the learner's notifications in groups by date, with pull to refresh, and an empty state
 * when there are none. The groups and the learner's settings come from the store, so a refresh
 * does not hand data to the screen: it updates the store, and the selectors bring the result.
 * Staying on the screen for a moment stores the current time as the last notification date,
 * against which notifications count as seen or new.
 */
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import isEqual from 'fast-deep-equal';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { logFailure } from '#/services/logFailure';
import { selectIsTestMode } from '#/state/firebaseState';
import { updateLastHomeNotificationDate } from '#/state/preferences';
import {
  selectUserLanguagePairCode,
  selectUserLevel,
  selectUserPronunciationLevel,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { RefreshableScrollView } from '#/ui-kit/RefreshableScrollView';
import { useIsShown } from '#/ui-kit/useIsShown';
import { EmptyState } from './EmptyState';
import { selectHomeNotificationGroups } from './homeNotifications';
import { fetchAndUpdateHomeNotifications } from './homeNotificationsService';
import { NotificationGroupComponent } from './NotificationGroupComponent';

const SEEN_AFTER = 750;

/**
 * Reads the language pair when the timer fires, not when the screen opened, so the date goes to
 * the pair in use at that moment. Without a pair there is nothing to file the date under, and
 * nothing is stored.
 */
const markAsSeen = () => {
  const code = selectUserLanguagePairCode(store.getState());
  if (!code) return;
  const lastHomeNotificationDate = new Date().toISOString();
  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate }));
};

export const HomeNotificationsScreen = () => {
  // Deep equality keeps the screen from rendering again when the selector hands back new arrays
  // with the same content.
  const groups = useSelector(selectHomeNotificationGroups, isEqual);
  const isTestMode = useSelector(selectIsTestMode);
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // The children require a level, so a learner without one is passed on as `Unknown` here and as
  // `Beginner` for pronunciation.
  const userLevel = useSelector(selectUserLevel) ?? Level.Unknown;
  const userPronunciationLevel =
    useSelector(selectUserPronunciationLevel) ?? PronunciationLevel.Beginner;
  const [isRefreshing, setIsRefreshing] = useState(false);
  const isShown = useIsShown();

  // The empty dependency list starts the timer once per mount. Leaving within 750 ms cancels it,
  // and the notifications stay new.
  useEffect(() => {
    const timer = setTimeout(markAsSeen, SEEN_AFTER);
    return () => clearTimeout(timer);
  }, []);

  const refresh = async () => {
    setIsRefreshing(true);
    // The lists stay as they were, and the learner may pull again.
    await fetchAndUpdateHomeNotifications().catch((error) =>
      logFailure('The notifications did not load', error),
    );
    // The fetch may outlast the screen, so the ref is read after the wait, and a screen that has
    // gone gets no state update. Since a failure was caught above, the spinner stops in that case
    // too.
    if (isShown.current) setIsRefreshing(false);
  };

  // This has to come after the hooks, which React needs to run in the same order on each render.
  // Below it `langPairCode` is known to be set, as the groups require.
  if (!langPairCode) return null;
  return (
    <View style={styles.screen}>
      <MainHeader
        backgroundColor={palette.white}
        showBackButton
        text={t('NOTIFICATIONS.title')}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      <RefreshableScrollView
        isRefreshing={isRefreshing}
        onRefresh={refresh}
        style={styles.body}
        contentContainerStyle={styles.content}
      >
        {groups.length === 0 ? <EmptyState /> : null}
        {groups.map((group, index) => (
          <NotificationGroupComponent
            key={group.date}
            index={index}
            group={group}
            isLast={index === groups.length - 1}
            isTestMode={isTestMode}
            langPairCode={langPairCode}
            userLevel={userLevel}
            userPronunciationLevel={userPronunciationLevel}
          />
        ))}
      </RefreshableScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  body: { flex: 1, backgroundColor: config.color_off_white },
  content: { flexGrow: 1, paddingHorizontal: 16, paddingVertical: 20 },
});
