/*
 * Turns guided learning on or off in the store after a choice of language and reports the outcome
 * to the trackers.
 */
import { PronunciationLevel } from '@tavrel/models/levels';
import { disableGuidedLearning, enableGuidedLearning } from '#/state/preferences';
import {
  selectHasCompletedGuidedLearning,
  selectIsGuidedLearningEnabled,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import {
  type ChosenLanguage,
  trackUserNotQualifiesForGuidedLearning,
  trackUserQualifiesForGuidedLearning,
  trackUserTransitionOutOfGuidedLearning,
} from './guidedLearningChoiceTrackers';

/** The first language decides whether a learner is guided; a later one can only end it. */
export const updateGuidedLearningForUserOnLanguageOrPreferencesUpdate = ({
  isFirstLanguage,
  ...chosen
}: ChosenLanguage & { isFirstLanguage: boolean }): void => {
  // The pronunciation level alone counts here: an Advanced learner with Beginner pronunciation
  // still qualifies.
  const isAdvanced = chosen.chosenUserPronunciationLevel === PronunciationLevel.Advanced;
  const state = store.getState();
  if (isFirstLanguage) {
    // Having completed guided learning once rules it out as well, whatever the level. This path
    // only tracks and leaves the setting untouched.
    if (isAdvanced || selectHasCompletedGuidedLearning(state)) {
      trackUserNotQualifiesForGuidedLearning(chosen);
      return;
    }
    store.dispatch(enableGuidedLearning());
    trackUserQualifiesForGuidedLearning(chosen);
  } else if (isAdvanced && selectIsGuidedLearningEnabled(state)) {
    // Skipped when guidance is already off, so the transition is tracked only when something
    // really ends.
    store.dispatch(disableGuidedLearning());
    trackUserTransitionOutOfGuidedLearning(chosen);
  }
};
