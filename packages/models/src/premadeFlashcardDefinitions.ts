/*
 * Turns the content forms of premade flashcards into definitions by adding a numeric id, and joins
 * them into unions told apart by `type`. Minimal pairs stay outside the first union because they
 * hold two words where the other kinds hold one; the second union takes in both. Types and guards
 * follow from these schemas.
 */
import { z } from 'zod';
import {
  AlphabetFormSchema,
  MinimalPairFormSchema,
  MissingLetterFormSchema,
  PronounceFormSchema,
  SpellingFormSchema,
  StrokeOrderFormSchema,
  ToneFormSchema,
  WordStressFormSchema,
} from './premadeFlashcardForms';
import { getTypeValidationFunction } from './typeValidation';

export { BasePremadeFlashcardDefinitionSchema } from './premadeFlashcardForms';

/**
 * A definition's id is a number, whereas a learner's flashcard has a string id.
 */
const definitionId = { id: z.number() };

export const MinimalPairFlashcardDefinitionSchema = MinimalPairFormSchema.extend(definitionId);

/**
 * Zod reads `type` first and checks only the member that matches, so errors concern that kind
 * alone. No two members may share a `type` value.
 */
export const AnyNonMinimalPairPremadeFlashcardDefinitionSchema = z.discriminatedUnion('type', [
  AlphabetFormSchema.extend(definitionId),
  MissingLetterFormSchema.extend(definitionId),
  PronounceFormSchema.extend(definitionId),
  SpellingFormSchema.extend(definitionId),
  StrokeOrderFormSchema.extend(definitionId),
  ToneFormSchema.extend(definitionId),
  WordStressFormSchema.extend(definitionId),
]);

/**
 * Spreading the options means a kind added to the union above is accepted here without another
 * edit.
 */
export const AnyPremadeFlashcardDefinitionSchema = z.discriminatedUnion('type', [
  MinimalPairFlashcardDefinitionSchema,
  ...AnyNonMinimalPairPremadeFlashcardDefinitionSchema.options,
]);

/**
 * Inferred from the form, so this type has no `id`, unlike the other definition types.
 */
export type AlphabetFlashcardDefinition = z.infer<typeof AlphabetFormSchema>;
export type MinimalPairFlashcardDefinition = z.infer<typeof MinimalPairFlashcardDefinitionSchema>;
export type AnyNonMinimalPairPremadeFlashcardDefinition = z.infer<
  typeof AnyNonMinimalPairPremadeFlashcardDefinitionSchema
>;
export type AnyPremadeFlashcardDefinition = z.infer<typeof AnyPremadeFlashcardDefinitionSchema>;

/** Judges the content alone: the definition's `id` may be missing. */
export const isAlphabetFlashcardDefinition = getTypeValidationFunction(AlphabetFormSchema);
export const isMinimalPairFlashcardDefinition = getTypeValidationFunction(
  MinimalPairFlashcardDefinitionSchema,
);
export const isAnyNonMinimalPairPremadeFlashcardDefinition = getTypeValidationFunction(
  AnyNonMinimalPairPremadeFlashcardDefinitionSchema,
);
export const isAnyPremadeFlashcardDefinition = getTypeValidationFunction(
  AnyPremadeFlashcardDefinitionSchema,
);
