/*
 * Checks the fixed sessions in two ways: their raw data against the schema and for references that
 * lead nowhere, and the finished record against the validity check of a review. The fronts and
 * backs of the cards are treated alike.
 */
import {
  type AnyFlashcard,
  FlashcardsForReviewSessionDataSchema,
  type LanguageModule,
} from '@tavrel/models';
import { isReviewSessionValid } from '../reviewSessionRecord';
import { minimalPairModalTestReviewSession } from './minimalPairModalTestReviewSession';
import { reviewSession } from './reviewSession';
import { getTestReviewSession } from './testReviewSessions';

/**
 * An array, so that `flatMap` drops the faces without a sentence and those that have a `topic_id`.
 */
const sentenceIdOf = (card: AnyFlashcard | object) =>
  'sentence_id' in card && !('topic_id' in card) ? [card.sentence_id] : [];

test.each([reviewSession, minimalPairModalTestReviewSession])(
  'a test session is what the service could send, with every sentence and tag of its cards',
  (session) => {
    // Comparing the error itself, and not a success flag, puts the schema's complaint into the
    // failure message.
    expect(FlashcardsForReviewSessionDataSchema.safeParse(session).error).toBeUndefined();
    const sentences = new Set<unknown>(session.sentences.map(({ id }) => id));
    const tags = new Set(session.tags.map(({ id }) => id));
    for (const card of session.flashcards) {
      const faces = [card, ...('backs' in card ? card.backs : [])];
      for (const id of faces.flatMap(sentenceIdOf)) expect(sentences).toContain(id);
      for (const face of faces) {
        for (const id of 'tag_ids' in face ? face.tag_ids : []) expect(tags).toContain(id);
      }
    }
  },
);

test('a review takes the session of a card of each type as it takes any other', () => {
  const language = { last_seed_date: '2024-01-01T00:00:00.000Z' } as LanguageModule;
  expect(isReviewSessionValid(language, getTestReviewSession(language))).toBe(true);
  // The set counts a type once however many cards have it, so a new type in the session means
  // raising this number.
  expect(new Set(reviewSession.flashcards.map(({ type }) => type)).size).toBe(19);
});
