/*
 * Records one-time hints as seen, each by dispatching an upstream update whose payload is a single
 * flag set to true. The slice isn't changed directly: the flag goes to the document and reaches
 * the state when the document is merged back. Setting a flag again gives the same value, and
 * nothing here clears one.
 */
import { store } from './store';
import { updateUserAppDataUpstream } from './userAppData';

/** What a learner has seen once, so that no device points at it again. */
export const updateHasAccessedOrDismissedGrammarGuideFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedGrammarGuideFeature: true }));
};

export const updateHasAccessedOrDismissedSentenceFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedSentenceGrammarFeature: true }));
};

export const updateHasAccessedOrDismissedPronunciationFeedbackFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedPronunciationFeedbackFeature: true }));
};

export const updateHasAccessedOrDismissedQuickChatsFeature = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasAccessedQuickChatsFeature: true }));
};

export const updateHasShownReviewPronunciationTip = (): void => {
  store.dispatch(updateUserAppDataUpstream({ hasShownReviewPronunciationPracticeTooltip: true }));
};
