/*
 * Turns premade definitions into objects of the flashcard type by adding the learning fields with
 * fixed starting values. Both exported functions share `toFlashcard` and differ in their types.
 */
import type {
  AnyNonMinimalPairPremadeFlashcard,
  AnyNonMinimalPairPremadeFlashcardDefinition,
  MinimalPairFlashcard,
  MinimalPairFlashcardDefinition,
} from '@tavrel/models';

/**
 * The string `id` has to follow the spread to replace the numeric one, which lives on as
 * `premade_id`.
 */
const toFlashcard = <Definition extends { id: number }>(definition: Definition) => ({
  ...definition,
  easiness_factor: 1,
  id: String(definition.id),
  images: [],
  interval: 1,
  premade_id: definition.id,
  repetition: 1,
});

// Lessons show definitions with the faces of flashcards before the learner has any.
export const minimalPairFlashcardDefinitionToFlashcard = (
  definition: MinimalPairFlashcardDefinition,
): MinimalPairFlashcard => toFlashcard(definition);

export const anyNonMinimalPairPremadeFlashcardDefinitionToFlashcard = (
  definition: AnyNonMinimalPairPremadeFlashcardDefinition,
): AnyNonMinimalPairPremadeFlashcard =>
  toFlashcard(definition) as AnyNonMinimalPairPremadeFlashcard;
