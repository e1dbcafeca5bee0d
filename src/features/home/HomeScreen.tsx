/*
 * Lays out the home screen: header, at most one feature announcement, the main content and the tab
 * bar. Language pair, level and lesson progress come from the store and decide which tabs exist
 * and whether lessons or self-learning fill the middle. The active tab lives in a state machine
 * instead; a tab press is sent to it as an event, and its context comes back to the bar.
 */
import { isGuidedByLessons } from '@tavrel/models/lessons';
import { useMachine } from '@xstate/react';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { canUsePronunciationFeedbackFeature } from '#/services/featureSelectors';
import {
  selectHadGoodStreakWhenLaunchingLessons,
  selectHasCompletedLessons,
  selectUserLanguagePairCode,
  selectUserLevel,
} from '#/state/preferencesSelectors';
import { selectUserAppData } from '#/state/userAppData';
import { palette } from '#/ui-kit/palette';
import { ShowNewFeatureBannersIfApplicable } from './banners/newFeatureBanners';
import { HomeNavTabs } from './HomeNavTabs';
import { HomeHeader } from './header/HomeHeader';
import type { HomeTab } from './homeNavigation';
import { homeScreenMachine } from './homeScreenMachine';
import { LanguageLessonsHomeContent } from './LanguageLessonsHomeContent';
import { SelfLearningHomeContent } from './SelfLearningHomeContent';

export const HomeScreen = () => {
  const [{ context }, send] = useMachine(homeScreenMachine);
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const level = useSelector(selectUserLevel);
  const hasCompletedLessons = useSelector(selectHasCompletedLessons);
  const hadGoodStreakWhenLaunchingLessons = useSelector(selectHadGoodStreakWhenLaunchingLessons);
  const userAppData = useSelector(selectUserAppData);

  // Runs after mount, and again only if send changed identity. It stands above the early return,
  // so the machine is initialised even while no language pair is known.
  useEffect(() => send({ type: 'INITIALIZE', send }), [send]);

  // Must stay below all the hooks, since returning earlier would change how many run between
  // renders. The code below relies on a pair that is set.
  if (!langPairCode) return null;
  const canUsePronunciationFeedback = canUsePronunciationFeedbackFeature({ langPairCode });
  const hasLessons = isGuidedByLessons(langPairCode, { hasCompletedLessons, userLevel: level });
  // The order here is the order on screen. Korean, without pronunciation feedback, gets three tabs
  // and German four.
  const tabs: HomeTab[] = [
    'home',
    ...(canUsePronunciationFeedback ? (['pronunciation-feedback'] as const) : []),
    'profile',
    'settings',
  ];
  return (
    <View style={styles.screen}>
      <HomeHeader />
      <ShowNewFeatureBannersIfApplicable
        langPairCode={langPairCode}
        userAppData={userAppData}
        canUsePronunciationFeedback={canUsePronunciationFeedback}
      />
      {hasLessons ? (
        <LanguageLessonsHomeContent
          hadGoodStreakWhenLaunchingLessons={hadGoodStreakWhenLaunchingLessons}
        />
      ) : (
        <SelfLearningHomeContent />
      )}
      <HomeNavTabs
        activeTab={context.activeTab}
        tabs={tabs}
        onTabChange={(selectedTab) => send({ type: 'NAV_TAB_CHANGE', selectedTab })}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: palette.white },
});
