/*
 * Decides whether guided learning is switched on or off when a learner picks a language or changes
 * preferences, and reports the outcome to analytics. The choice comes in as arguments, while the
 * earlier progress is read from the store. The exported trackers share one factory and differ only
 * in the event name.
 */
import { type LanguagePairCode, type Level, PronunciationLevel } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import { disableGuidedLearning, enableGuidedLearning } from '#/state/preferences';
import {
  selectHasCompletedGuidedLearning,
  selectIsGuidedLearningEnabled,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

type ChosenLanguage = {
  chosenUserLevel: Level;
  chosenUserPronunciationLevel: PronunciationLevel;
  langPairCode: LanguagePairCode;
};

/** The learner has not chosen the language yet, so the event takes it from the choice. */
const tracker =
  (event: string) =>
  ({ chosenUserLevel, chosenUserPronunciationLevel, langPairCode }: ChosenLanguage) =>
    analytics.track(event, {
      language: langPairCode,
      userLevel: formatUserLevel(chosenUserLevel),
      userPronunciationLevel: formatPronunciationLevel(chosenUserPronunciationLevel),
    });

export const trackUserQualifiesForGuidedLearning = tracker(
  'pss_user_qualified_for_guided_learning',
);
export const trackUserNotQualifiesForGuidedLearning = tracker(
  'pss_user_not_qualified_for_guided_learning',
);
export const trackUserTransitionOutOfGuidedLearning = tracker(
  'pss_user_transitioned_out_of_guided_learning',
);

/** The first language decides whether a learner is guided; a later one can only end it. */
export const updateGuidedLearningForUserOnLanguageOrPreferencesUpdate = ({
  isFirstLanguage,
  ...chosen
}: ChosenLanguage & { isFirstLanguage: boolean }): void => {
  // Only the exact Advanced level counts; any other pronunciation level leaves guidance possible.
  const isAdvanced = chosen.chosenUserPronunciationLevel === PronunciationLevel.Advanced;
  // Taken once before any dispatch, so the checks below see the state as it was before this
  // update.
  const state = store.getState();
  if (isFirstLanguage) {
    if (isAdvanced || selectHasCompletedGuidedLearning(state)) {
      // Nothing is dispatched here: an advanced beginner of a first language, or someone who
      // already finished, only produces the event.
      trackUserNotQualifiesForGuidedLearning(chosen);
      return;
    }
    store.dispatch(enableGuidedLearning());
    trackUserQualifiesForGuidedLearning(chosen);
  } else if (isAdvanced && selectIsGuidedLearningEnabled(state)) {
    // Reached only while guidance is on, so a repeated update with Advanced sends no second
    // transition event once it is off.
    store.dispatch(disableGuidedLearning());
    trackUserTransitionOutOfGuidedLearning(chosen);
  }
};
