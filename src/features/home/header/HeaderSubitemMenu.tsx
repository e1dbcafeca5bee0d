/*
 * Lays out the row of buttons at the right of the home header, several of which appear only under
 * a condition. The language pair and streak arrive as props, the tracker goals come from the
 * store, and the remaining conditions are plain functions called during render. Every button goes
 * through one shared wrapper, and a tap ends in a navigation or in a modal.
 */
import type { LanguagePairCode } from '@tavrel/models';
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';
import { openAchievementsModal } from '#/features/progress/achievements/openAchievementsModal';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { canSeeBotWordGameIcon } from '#/services/featureSelectors';
import {
  trackHomeNotificationBellTapped,
  trackUserOpensAchievementsScreenFromHome,
} from '#/services/homeTrackers';
import { getShouldShowAchievements } from '#/services/remoteConfigFlags';
import { selectUserLanguagePreferences } from '#/state/preferencesSelectors';
import { AchievementsTrophySVG } from '#/ui-kit/drawings/AchievementsTrophySVG';
import { NotesTakingSVG } from '#/ui-kit/drawings/NotesTakingSVG';
import { WordGameLeaderboardIconSVG } from '#/ui-kit/drawings/WordGameLeaderboardIconSVG';
import { noop } from '#/ui-kit/noop';
import { verticalScale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';
import { handleNavigationToWordGame } from '../homeNavigation';
import { HomeNotificationBell } from '../notifications/HomeNotificationBell';
import { CurrentStreakInfoView } from './CurrentStreakInfoView';

export type HeaderIconsProps = {
  langPairCode?: LanguagePairCode;
  /**
   * Undefined hides the streak button, while 0 still shows it, because the render compares with
   * undefined and doesn't test for truthiness.
   */
  currentStreak?: number;
};

/** The tracker is reached from nowhere yet. */
const showLanguageProgressTrackerInHeader = () => false;

const openTracker = () =>
  navigationApi.navigate('LanguageProgressTracker', { onClose: navigationApi.goBack });
const openTrackerOnboarding = () =>
  navigationApi.navigate('LanguageProgressTrackerOnboarding', {
    onDismiss: navigationApi.goBack,
    // Goes back before the tracker is opened, so that the finished onboarding isn't left
    // underneath it.
    onFinish: () => {
      navigationApi.goBack();
      // The short delay keeps the two navigations apart: going back is requested first, and the
      // tracker follows in a later turn of the event loop.
      setTimeout(openTracker, 10);
    },
  });

const openAchievements = () => {
  openAchievementsModal();
  trackUserOpensAchievementsScreenFromHome();
};

export const processOnNotificationBellTap = () => {
  navigationApi.navigate('Notifications');
  trackHomeNotificationBellTapped();
};

type HeaderIconProps = {
  label: string;
  testId?: string;
  onPress: () => void;
  children: ReactNode;
};

/**
 * Gives the buttons one role, one touch area of at least 44 by 48 and an optional test id. The
 * label matters for screen readers, since a drawing alone has no text to read out.
 */
const HeaderIcon = ({ label, testId, onPress, children }: HeaderIconProps) => (
  <TouchableOpacity
    accessibilityLabel={label}
    accessibilityRole="button"
    onPress={onPress}
    style={styles.icon}
    {...testIdProps(testId)}
  >
    {children}
  </TouchableOpacity>
);

export const HeaderSubitemMenu = ({ langPairCode, currentStreak }: HeaderIconsProps) => {
  // Only this one goal is looked at: when it is set, a tap opens the tracker directly, otherwise
  // the onboarding comes first.
  const hasTrackerGoals = useSelector(selectUserLanguagePreferences)?.watchingTvFluencyGoal;
  return (
    <View style={styles.row}>
      {langPairCode && showLanguageProgressTrackerInHeader() ? (
        <HeaderIcon
          label="Progress tracker"
          onPress={hasTrackerGoals ? openTracker : openTrackerOnboarding}
        >
          <NotesTakingSVG width={25} height={25} />
        </HeaderIcon>
      ) : null}
      {canSeeBotWordGameIcon({ langPairCode }) ? (
        <HeaderIcon label="Word game" onPress={handleNavigationToWordGame}>
          <WordGameLeaderboardIconSVG width={verticalScale(26)} height={verticalScale(26)} />
        </HeaderIcon>
      ) : null}
      {currentStreak === undefined ? null : (
        <HeaderIcon
          label={`Streak: ${currentStreak}`}
          onPress={() => modalApi.openModal('StreakInfoModal', { onClose: noop })}
        >
          <CurrentStreakInfoView currentStreak={currentStreak} />
        </HeaderIcon>
      )}
      {getShouldShowAchievements() ? (
        <HeaderIcon label="Achievements" testId="achievementsIcon" onPress={openAchievements}>
          <AchievementsTrophySVG width={24} height={24} />
        </HeaderIcon>
      ) : null}
      <HeaderIcon label="Notifications" onPress={processOnNotificationBellTap}>
        <HomeNotificationBell />
      </HeaderIcon>
    </View>
  );
};

/**
 * The components above may use this constant although it is declared below them, because they read
 * it only when they render.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { minWidth: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
});
