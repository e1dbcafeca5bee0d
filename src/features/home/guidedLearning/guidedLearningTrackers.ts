/*
 * Defines the analytics events for finished chapters, weeks and the whole programme, and for what
 * learners do with quotes. Each tracker pairs an event name with a function that shapes its
 * properties, where it has any.
 */
import { createTracker } from '#/services/createTracker';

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

/**
 * Shared by both events that carry a clap count; closing without claps sends the text alone.
 */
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
