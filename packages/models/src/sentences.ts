/*
 * Defines the sentence kinds, special and non-special, and three forms of each that differ in what
 * their words carry: plain, with special-word data, or with a learner's status. Both kinds grow
 * from one basic schema by narrowing its loose fields to literals, so no value fits both. For each
 * form a union then joins the two kinds, choosing by `is_special_word_sentence`. Types and guards
 * are derived from the schemas.
 */
import { z } from 'zod';
import {
  SentenceWordSchema,
  SentenceWordWithSpecialWordDataSchema,
  SentenceWordWithStatusSchema,
} from './sentenceWords';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Lists the values allowed for any sentence; the kinds below accept only part of them. 'bootcamp'
 * is in neither the special nor the non-special kind.
 */
const SentenceTypeSchema = z.union([
  z.literal('tavrel_ombrin'),
  z.literal('user_generated'),
  z.literal('non_special'),
  z.literal('special'),
  z.literal('bootcamp'),
]);
export type SentenceType = z.infer<typeof SentenceTypeSchema>;
export const isSentenceType = getTypeValidationFunction(SentenceTypeSchema);

/** Which sentences a search by word looks through. */
export enum SentenceGroup {
  /**
   * The string is the value at runtime, not the member's name. String enums have no reverse
   * lookup, so `SentenceGroup['app']` gives undefined.
   */
  ExploreAndSili = 'app',
  FrequencyList = 'appGrammar',
  SpecialWord = 'special',
}

/**
 * The loosest form: both flags may be missing and any type is allowed, with no check that they
 * agree. A flag of `true` with type 'non_special' passes here but fits neither kind below.
 */
export const BasicSentenceSchema = z.object({
  audio_url: z.string(),
  id: z.string(),
  is_special_word_sentence: z.boolean().optional(),
  is_ugc: z.boolean().optional(),
  known_txt: z.string(),
  learn_txt: z.string(),
  sentence_type: SentenceTypeSchema,
  vulgar: z.boolean(),
});
export type BasicSentence = z.infer<typeof BasicSentenceSchema>;
export const isBasicSentence = getTypeValidationFunction(BasicSentenceSchema);

/** A sentence curated around one special word. */
export const SpecialSentenceSchema = BasicSentenceSchema.extend({
  difficulty: z.string().optional(),
  is_special_word_sentence: z.literal(true),
  is_ugc: z.literal(false).optional(),
  sentence_type: z.union([z.literal('tavrel_ombrin'), z.literal('special')]),
  sentence_words: z.array(SentenceWordSchema),
  special_word: z.string().optional(),
  special_word_gender: z.string().optional(),
});
export type SpecialSentence = z.infer<typeof SpecialSentenceSchema>;
/**
 * `is_ugc` may be absent, but if present it must be false. `is_special_word_sentence` must be
 * there and true.
 */
export const isSpecialSentence = getTypeValidationFunction(SpecialSentenceSchema);

/**
 * Built from the special schema with the three deciding fields replaced, so it inherits the words
 * and the optional `difficulty`, `special_word` and `special_word_gender`. A field added to the
 * special kind appears here as well.
 */
export const NonSpecialSentenceSchema = SpecialSentenceSchema.extend({
  is_special_word_sentence: z.literal(false),
  is_ugc: z.literal(true).optional(),
  sentence_type: z.union([z.literal('non_special'), z.literal('user_generated')]),
});
export type NonSpecialSentence = z.infer<typeof NonSpecialSentenceSchema>;
export const isNonSpecialSentence = getTypeValidationFunction(NonSpecialSentenceSchema);

/**
 * Shared by both kinds, so their word forms stay the same. Passed to `extend`, it replaces the
 * whole `sentence_words` definition and leaves the other fields alone.
 */
const wordsWithSpecialWordData = {
  sentence_words: z.array(SentenceWordWithSpecialWordDataSchema),
};
const wordsWithStatus = { sentence_words: z.array(SentenceWordWithStatusSchema) };

export const SpecialSentenceWithSpecialWordDataSchema =
  SpecialSentenceSchema.extend(wordsWithSpecialWordData);
export type SpecialSentenceWithSpecialWordData = z.infer<
  typeof SpecialSentenceWithSpecialWordDataSchema
>;
/**
 * The extra mark on the words is optional, so plain special sentences pass too. A `true` doesn't
 * prove that any word carries it.
 */
export const isSpecialSentenceWithSpecialWordData = getTypeValidationFunction(
  SpecialSentenceWithSpecialWordDataSchema,
);

/**
 * Stricter than the plain form: a single word without its four status marks fails the whole
 * sentence, while an empty word list passes.
 */
export const SpecialSentenceWithSentenceWordStatusSchema =
  SpecialSentenceSchema.extend(wordsWithStatus);
export type SpecialSentenceWithSentenceWordStatus = z.infer<
  typeof SpecialSentenceWithSentenceWordStatusSchema
>;
/**
 * A guard that returns a boolean, despite its ending; the schema is the constant above without the
 * `is`.
 */
export const isSpecialSentenceWithSentenceWordStatusSchema = getTypeValidationFunction(
  SpecialSentenceWithSentenceWordStatusSchema,
);

export const NonSpecialSentenceWithSpecialWordDataSchema =
  NonSpecialSentenceSchema.extend(wordsWithSpecialWordData);
export type NonSpecialSentenceWithSpecialWordData = z.infer<
  typeof NonSpecialSentenceWithSpecialWordDataSchema
>;
export const isNonSpecialSentenceWithSpecialWordData = getTypeValidationFunction(
  NonSpecialSentenceWithSpecialWordDataSchema,
);

export const NonSpecialSentenceWithSentenceWordStatusSchema =
  NonSpecialSentenceSchema.extend(wordsWithStatus);
export type NonSpecialSentenceWithSentenceWordStatus = z.infer<
  typeof NonSpecialSentenceWithSentenceWordStatusSchema
>;
export const isNonSpecialSentenceWithSentenceWordStatusSchema = getTypeValidationFunction(
  NonSpecialSentenceWithSentenceWordStatusSchema,
);

// `is_special_word_sentence` tells the two kinds apart, so each sentence is judged only once.
export const AnySentenceWordSentenceSchema = z.discriminatedUnion('is_special_word_sentence', [
  NonSpecialSentenceSchema,
  SpecialSentenceSchema,
]);
export type AnySentenceWordSentence = z.infer<typeof AnySentenceWordSentenceSchema>;
/**
 * A sentence without `is_special_word_sentence` matches neither option and is refused, even if it
 * passes `isBasicSentence`.
 */
export const isAnySentenceWordSentence = getTypeValidationFunction(AnySentenceWordSentenceSchema);

/**
 * Parsing with this union keeps `is_625_word` on the words, which the plain union would strip.
 */
export const AnySentenceWordSentenceWithSpecialWordDataSchema = z.discriminatedUnion(
  'is_special_word_sentence',
  [NonSpecialSentenceWithSpecialWordDataSchema, SpecialSentenceWithSpecialWordDataSchema],
);
export type AnySentenceWordSentenceWithSpecialWordData = z.infer<
  typeof AnySentenceWordSentenceWithSpecialWordDataSchema
>;
export const isAnySentenceWordSentenceWithSpecialWordData = getTypeValidationFunction(
  AnySentenceWordSentenceWithSpecialWordDataSchema,
);

/**
 * Lists both kinds in their status form. Mixing in a plain form would let words without status
 * through for that kind.
 */
export const AnySentenceWordSentenceWithSentenceWordStatusSchema = z.discriminatedUnion(
  'is_special_word_sentence',
  [NonSpecialSentenceWithSentenceWordStatusSchema, SpecialSentenceWithSentenceWordStatusSchema],
);
export type AnySentenceWordSentenceWithSentenceWordStatus = z.infer<
  typeof AnySentenceWordSentenceWithSentenceWordStatusSchema
>;
export const isAnySentenceWordSentenceWithSentenceWordStatus = getTypeValidationFunction(
  AnySentenceWordSentenceWithSentenceWordStatusSchema,
);
