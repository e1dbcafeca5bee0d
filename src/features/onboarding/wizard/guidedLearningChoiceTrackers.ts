/*
 * Makes three analytics trackers from one factory; they differ in the event name alone. Each is
 * called with the learner's choice and sends the pair and both levels, formatted as text by the
 * preference helpers.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';

/**
 * All fields are required, so an event can't be sent with half a choice.
 */
export type ChosenLanguage = {
  chosenUserLevel: Level;
  chosenUserPronunciationLevel: PronunciationLevel;
  langPairCode: LanguagePairCode;
};

/** The learner has not chosen the language yet, so the event takes it from the choice. */
const createChoiceTracker =
  (event: string) =>
  ({ chosenUserLevel, chosenUserPronunciationLevel, langPairCode }: ChosenLanguage) =>
    analytics.track(event, {
      language: langPairCode,
      userLevel: formatUserLevel(chosenUserLevel),
      userPronunciationLevel: formatPronunciationLevel(chosenUserPronunciationLevel),
    });

/**
 * The factory runs at import and only fixes the name; the event is sent when the returned function
 * is called.
 */
export const trackUserQualifiesForGuidedLearning = createChoiceTracker(
  'pss_user_qualified_for_guided_learning',
);
export const trackUserNotQualifiesForGuidedLearning = createChoiceTracker(
  'pss_user_not_qualified_for_guided_learning',
);
export const trackUserTransitionOutOfGuidedLearning = createChoiceTracker(
  'pss_user_transitioned_out_of_guided_learning',
);
