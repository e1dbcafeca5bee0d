import { behindSpinner } from '#/modals/behindSpinner';
import { navigationApi } from '#/navigation/navigationApi';
import { trackNavigatedToTab } from '#/services/homeTrackers';
import { beginErrand } from '#/state/errand';
import { selectHasPronunciationExercises, selectIsLoadingLearnData } from '#/state/learnSelectors';
import { pronunciationScreenFocused } from '#/state/main';
import {
  selectHasCompletedMinimalPairOnboarding,
  selectHasCompletedReviewOnboarding,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { updateHasAccessedOrDismissedPronunciationFeedbackFeature } from '#/state/userAppDataMarks';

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

/** How long a tap may be without its screen. */
const PATIENCE_MS = 5000;

const whenLearnDataIsLoaded = () =>
  new Promise<void>((resolve) => {
    const end = () => {
      unsubscribe();
      clearTimeout(timer);
      resolve();
    };
    const timer = setTimeout(end, PATIENCE_MS);
    const unsubscribe = store.subscribe(() => {
      if (!selectIsLoadingLearnData(store.getState())) end();
    });
  });

/**
 * The introduction promises exercises, so it only comes before some. When it takes long to hear of
 * them, the trainer opens without it: there the learner can see what goes on, and go back.
 */
export const navigateToPronunciation = async (): Promise<void> => {
  const open = () => navigationApi.navigate('Pronunciation');
  if (selectHasCompletedMinimalPairOnboarding(store.getState())) return open();
  const isWanted = beginErrand({ ofPair: true, newestOf: 'opening pronunciation' });
  const origin = navigationApi.getCurrentRoute()?.key;
  store.dispatch(pronunciationScreenFocused());
  if (selectIsLoadingLearnData(store.getState())) await behindSpinner(whenLearnDataIsLoaded);
  if (!isWanted() || navigationApi.getCurrentRoute()?.key !== origin) return;
  if (selectHasPronunciationExercises(store.getState())) {
    navigationApi.navigate('MinimalPairOnboarding', { onComplete: open });
  } else open();
};
