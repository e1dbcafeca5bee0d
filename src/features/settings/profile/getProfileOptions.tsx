/*
 * Builds the list of links on the profile page, each with an icon, a text and a press handler.
 * Remote config decides whether achievements are listed, and the language pair decides about the
 * learner's own flashcards. Both conditions spread an empty array when they fail, so the remaining
 * options keep their order without gaps. The list is a snapshot: the config flag and the stored
 * "seen" field are read when it is built.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isEnglishLanguage } from '@tavrel/utils/languages';
import { openAchievementsModal } from '#/features/progress/achievements/openAchievementsModal';
import {
  trackLeaderboardOpened,
  trackUserOpensAchievementsScreenFromUserProfile,
} from '#/features/progress/progressTrackers';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { getShouldShowAchievements } from '#/services/remoteConfigFlags';
import { getUserAppDataFieldFromLocalStore } from '#/services/userAppDataSync';
import { store } from '#/state/store';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import { t } from '#/texts/i18n';
import { AchievementsTrophySVG } from '#/ui-kit/drawings/AchievementsTrophySVG';
import { ArticlesIconSVG } from '#/ui-kit/drawings/ArticlesIconSVG';
import { ChangeDifficultyIconSVG } from '#/ui-kit/drawings/ChangeDifficultyIconSVG';
import { MetricsSVG } from '#/ui-kit/drawings/MetricsSVG';
import { MyFlashcardsIconSVG } from '#/ui-kit/drawings/MyFlashcardsIconSVG';
import { ReviewNavSvg } from '#/ui-kit/drawings/ReviewNavSvg';
import { StreakBadgeSVG } from '#/ui-kit/drawings/StreakBadgeSVG';
import { verticalScale } from '#/ui-kit/scaling';
import type { ProfileOptionItem } from './OptionsSection';

/**
 * Both sides use the vertical scale, so the icon stays square on any screen shape.
 */
const iconSize = (size: number) => ({ width: verticalScale(size), height: verticalScale(size) });

/** Where the profile leads. */
export const getProfileOptions = (langPairCode: LanguagePairCode): ProfileOptionItem[] => {
  const hasSeenStats =
    getUserAppDataFieldFromLocalStore('hasSeenReviewSessionStatsFeature') === true;
  // Defined ahead of the list because it is included only under a condition, like the flashcards
  // option below.
  const achievements: ProfileOptionItem = {
    icon: <AchievementsTrophySVG />,
    text: t('ACHIEVEMENTS.headerTitle'),
    onPress: () => {
      openAchievementsModal();
      trackUserOpensAchievementsScreenFromUserProfile();
    },
  };
  const myFlashcards: ProfileOptionItem = {
    icon: <MyFlashcardsIconSVG />,
    text: t('USER_PROFILE.options.my_flashcards'),
    onPress: () => navigationApi.navigate('MyFlashcards'),
  };
  return [
    ...(getShouldShowAchievements() ? [achievements] : []),
    {
      icon: <MetricsSVG />,
      text: t('USER_PROFILE.options.study_metrics'),
      onPress: () => navigationApi.navigate('Metrics'),
    },
    {
      icon: <ReviewNavSvg {...iconSize(26)} />,
      text: t('USER_PROFILE.options.review_session_metrics'),
      shouldDisplayNewFeatureBadge: !hasSeenStats,
      onPress: () => {
        navigationApi.navigate('ReviewSessionMetrics');
        // Opening the page marks the feature as seen, which removes the badge the next time the
        // list is built. Once the field is true, further visits dispatch nothing.
        if (!hasSeenStats) {
          store.dispatch(updateUserAppDataUpstream({ hasSeenReviewSessionStatsFeature: true }));
        }
      },
    },
    {
      icon: <StreakBadgeSVG {...iconSize(28)} />,
      text: t('STREAK_LEADERBOARD.title'),
      onPress: () => {
        navigationApi.navigate('StreakLeaderboard');
        // The source tells this way into the leaderboard apart from others in the tracking data.
        trackLeaderboardOpened({ source: 'UserProfile' });
      },
    },
    ...(isEnglishLanguage(langPairCode) ? [] : [myFlashcards]),
    {
      icon: <ChangeDifficultyIconSVG />,
      text: t('USER_PROFILE.options.difficulty_change'),
      // Opens a confirmation modal rather than a page, so the press alone changes no difficulty.
      onPress: () => modalApi.openModal('ChangeDifficultyConfirmation'),
    },
    {
      icon: <ArticlesIconSVG />,
      text: t('USER_PROFILE.options.articles'),
      showRightArrow: true,
      onPress: () => navigationApi.navigate('Articles'),
    },
  ];
};
