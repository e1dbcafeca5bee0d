import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { createTracker } from '#/services/createTracker';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';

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

export const trackUserQualifiesForGuidedLearning = createChoiceTracker(
  'pss_user_qualified_for_guided_learning',
);
export const trackUserNotQualifiesForGuidedLearning = createChoiceTracker(
  'pss_user_not_qualified_for_guided_learning',
);
export const trackUserTransitionOutOfGuidedLearning = createChoiceTracker(
  'pss_user_transitioned_out_of_guided_learning',
);

export const trackUserCompletedAGuidedLearningChapter = createTracker(
  'pss_user_completed_guided_learning_chapter',
  (chapter: number) => ({ chapter }),
);
export const trackUserCompletedAGuidedLearningWeek = createTracker(
  'pss_user_completed_guided_learning_week',
  (week: number) => ({ week }),
);
export const trackUserCompletedAllGuidedLearningChapters = createTracker(
  'pss_user_completed_all_guided_learning_chapters',
);

type ApplaudedQuote = { claps: number; quote: string };

export const trackUserClapsGuidedLearningQuote = createTracker(
  'pss_user_claps_guided_learning_quote',
  (applauded: ApplaudedQuote) => applauded,
);
export const trackUserClapsAndClosesGuidedLearningQuote = createTracker(
  'pss_user_claps_and_closes_guided_learning_quote',
  (applauded: ApplaudedQuote) => applauded,
);
export const trackUserClosesGuidedLearningQuoteWithoutClaps = createTracker(
  'pss_user_closes_guided_learning_quote_without_claps',
  (quote: string) => ({ quote }),
);
