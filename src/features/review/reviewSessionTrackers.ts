/*
 * Reports the start and the pause of a review session to analytics, with the language pair, its
 * levels and the number of cards left. The language is read from the store at the time of the
 * call, not from the record.
 */
import { analytics } from '#/services/analytics';
import { getLevelsOfPairForAnalyticsEvent } from '#/services/analyticsProperties';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { store } from '#/state/store';
import { getInitialFlashcardsCountForReviewSession } from './reviewStatistics';

const trackReviewSession = (event: string, { flashcards }: ReviewSessionRecord) => {
  const languageCode = selectUserLanguagePairCode(store.getState());
  // Without a language pair the event is dropped, since its levels could not be looked up.
  if (!languageCode) return;
  analytics.track(event, {
    languageCode,
    numberOfFlashcardsInSession: flashcards.length,
    ...getLevelsOfPairForAnalyticsEvent(languageCode),
  });
};

/** A session that goes on after a pause was counted when it began. */
export const trackReviewSessionStartIfNeeded = (record: ReviewSessionRecord): void => {
  // With an initial count of 3, a record with 2 cards left stops here, and one with all 3 is
  // tracked.
  if (record.flashcards.length !== getInitialFlashcardsCountForReviewSession(record)) return;
  trackReviewSession('Review Session Started', record);
};

export const trackReviewSessionPaused = (record: ReviewSessionRecord): void =>
  trackReviewSession('Review Session Paused', record);
