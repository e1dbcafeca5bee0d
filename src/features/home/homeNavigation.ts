import { updateHasAccessedOrDismissedPronunciationFeedbackFeature } from '#/features/pronunciation/feedback/updateHasAccessedOrDismissedPronunciationFeedbackFeature';
import { navigationApi } from '#/navigation/navigationApi';
import { trackNavigatedToTab } from '#/services/homeTrackers';
import {
  selectHasCompletedMinimalPairOnboarding,
  selectHasCompletedReviewOnboarding,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

export type HomeTab = 'home' | 'pronunciation-feedback' | 'profile' | 'settings';

const openTab: Record<HomeTab, () => void> = {
  home: () => undefined,
  'pronunciation-feedback': () => {
    navigationApi.navigate('PronunciationFeedback');
    updateHasAccessedOrDismissedPronunciationFeedbackFeature();
  },
  profile: () => navigationApi.navigate('UserProfile'),
  settings: () => navigationApi.navigate('Settings'),
};

export const handleSwitchingHomeNavTab = (tab: HomeTab): void => {
  openTab[tab]();
  trackNavigatedToTab(tab);
};

export const handleNavigationToWordGame = (): void =>
  navigationApi.navigate('BotWordGameVersionSelection');

/** Whoever comes for the first time is led through the introduction. */
export const navigateToReview = (): void => {
  const open = () => navigationApi.navigate('Review');
  if (selectHasCompletedReviewOnboarding(store.getState())) open();
  else navigationApi.navigate('ReviewOnboarding', { onComplete: open });
};

export const navigateToPronunciation = (): void => {
  const open = () => navigationApi.navigate('Pronunciation');
  if (selectHasCompletedMinimalPairOnboarding(store.getState())) open();
  else navigationApi.navigate('MinimalPairOnboarding', { onComplete: open });
};
