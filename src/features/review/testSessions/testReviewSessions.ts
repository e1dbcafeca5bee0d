/*
 * Hands out the fixed sessions, turned into records for a given language by `toReviewSession`, or
 * the single cards of one type.
 */
import type { AnyFlashcard, LanguageModule } from '@tavrel/models';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { toReviewSession } from '../reviewSessionRecord';
import { minimalPairModalTestReviewSession } from './minimalPairModalTestReviewSession';
import { reviewSession } from './reviewSession';

export const getTestReviewSession = (language: LanguageModule): ReviewSessionRecord =>
  toReviewSession(language, reviewSession);

export const getMinimalPairModalTestReviewSession = (
  language: LanguageModule,
): ReviewSessionRecord => toReviewSession(language, minimalPairModalTestReviewSession);

/**
 * These are the cards as they stand in the data, without the step through `toReviewSession`; a
 * type with no cards gives an empty array.
 */
export const getFlashcards = (type: AnyFlashcard['type']): AnyFlashcard[] =>
  reviewSession.flashcards.filter((card) => card.type === type);
