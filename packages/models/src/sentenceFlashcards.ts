/*
 * Defines the flashcards that practise sentences, and groups them into unions by their `type`. Two
 * bases feed them: most cards take the shared sentence-word attributes, while the word-to-sentence
 * and topic cards list their own fields. The unions are then assembled from one another's
 * `options`, and types and guards are derived at the end. A new card kind needs its own schema and
 * a place in each union that should accept it.
 */
import { z } from 'zod';
import { AnySentenceFlashcardBackSchema } from './flashcardBacks';
import { FlashcardBaseSchema, SentenceFlashcardAttributesSchema } from './flashcardBases';
import {
  BootcampFillInTheBlankFlashcardTypeSchema,
  BootcampFillInTheBlankRootFlashcardTypeSchema,
  BootcampWordOrderFlashcardTypeSchema,
  BootcampWordToSentenceFlashcardTypeSchema,
  BootcampWordToSentenceRootFlashcardTypeSchema,
  FillInTheBlankFlashcardTypeSchema,
  FillInTheBlankRootFlashcardTypeSchema,
  TopicSentenceToPicFlashcardTypeSchema,
  WordOrderFlashcardTypeSchema,
} from './flashcardTypes';
import { TopicIdSchema } from './topicSentences';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Where both schemas define a key, `merge` takes the definition from the second one, the sentence
 * attributes.
 */
const SentenceWordFlashcardBaseSchema = FlashcardBaseSchema.merge(
  SentenceFlashcardAttributesSchema,
);

/**
 * The cards from here to the bootcamp word-order card differ in `type` alone. Their fields are
 * identical, so only that value tells them apart.
 */
const FillInTheBlankFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: FillInTheBlankFlashcardTypeSchema,
});
const FillInTheBlankRootFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: FillInTheBlankRootFlashcardTypeSchema,
});
const WordOrderFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: WordOrderFlashcardTypeSchema,
});
const BootcampFillInTheBlankFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: BootcampFillInTheBlankFlashcardTypeSchema,
});
const BootcampFillInTheBlankRootFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: BootcampFillInTheBlankRootFlashcardTypeSchema,
});
const BootcampWordOrderFlashcardSchema = SentenceWordFlashcardBaseSchema.extend({
  type: BootcampWordOrderFlashcardTypeSchema,
});

/**
 * Starts from the plain base, so it doesn't get the shared sentence attributes. The learned word's
 * id and text are required, but its audio, translation and root text may be missing and need
 * handling wherever the card is shown.
 */
export const BootcampWordToSentenceFlashcardSchema = FlashcardBaseSchema.extend({
  type: BootcampWordToSentenceFlashcardTypeSchema,
  backs: z.array(AnySentenceFlashcardBackSchema),
  sentence_id: z.string(),
  word_audio_url: z.string().optional(),
  word_known_txt: z.string().optional(),
  word_learn_id: z.string(),
  word_learn_txt: z.string(),
  word_root_txt: z.string().optional(),
});

/**
 * Inherits every field of the card above and replaces only `type`, so a field changed there
 * changes here as well.
 */
export const BootcampWordToSentenceRootFlashcardSchema =
  BootcampWordToSentenceFlashcardSchema.extend({
    type: BootcampWordToSentenceRootFlashcardTypeSchema,
  });

/**
 * Carries one sentence and its topic, with no fields for a single word. Unlike the word card
 * above, it requires the audio.
 */
export const TopicSentenceToPicFlashcardSchema = FlashcardBaseSchema.extend({
  type: TopicSentenceToPicFlashcardTypeSchema,
  sentence_audio_url: z.string(),
  sentence_id: z.string(),
  sentence_known_txt: z.string(),
  sentence_learn_txt: z.string(),
  topic_id: TopicIdSchema,
});

export const AnyBootcampSentenceFlashcardSchema = z.discriminatedUnion('type', [
  BootcampFillInTheBlankFlashcardSchema,
  BootcampWordOrderFlashcardSchema,
  BootcampWordToSentenceFlashcardSchema,
  BootcampFillInTheBlankRootFlashcardSchema,
  BootcampWordToSentenceRootFlashcardSchema,
]);

/**
 * The topic card is not included, although it isn't a bootcamp card either. Failing the bootcamp
 * guard therefore doesn't mean that a card passes this one.
 */
export const AnyNonBootcampSentenceFlashcardSchema = z.discriminatedUnion('type', [
  FillInTheBlankFlashcardSchema,
  FillInTheBlankRootFlashcardSchema,
  WordOrderFlashcardSchema,
]);

/**
 * Takes five bootcamp kinds, three others and the topic card, nine in all. The first two groups
 * are spread in, so additions to them arrive here by themselves.
 */
export const AnySentenceFlashcardSchema = z.discriminatedUnion('type', [
  ...AnyBootcampSentenceFlashcardSchema.options,
  ...AnyNonBootcampSentenceFlashcardSchema.options,
  TopicSentenceToPicFlashcardSchema,
]);

/**
 * Exactly the six kinds built on `SentenceWordFlashcardBaseSchema`, so code given one of them can
 * rely on the shared sentence attributes. The bootcamp members are named one by one because
 * spreading that union would bring in the two word-to-sentence kinds. A new bootcamp card has to
 * be added here by hand.
 */
const AnySentenceWithSentenceWordFlashcardSchema = z.discriminatedUnion('type', [
  ...AnyNonBootcampSentenceFlashcardSchema.options,
  BootcampFillInTheBlankFlashcardSchema,
  BootcampWordOrderFlashcardSchema,
  BootcampFillInTheBlankRootFlashcardSchema,
]);

/**
 * The types are inferred from the schemas, so a changed field shows up as a compile error where it
 * is used.
 */
export type FillInTheBlankFlashcard = z.infer<typeof FillInTheBlankFlashcardSchema>;
export type FillInTheBlankRootFlashcard = z.infer<typeof FillInTheBlankRootFlashcardSchema>;
export type WordOrderFlashcard = z.infer<typeof WordOrderFlashcardSchema>;
export type BootcampFillInTheBlankFlashcard = z.infer<typeof BootcampFillInTheBlankFlashcardSchema>;
export type BootcampFillInTheBlankRootFlashcard = z.infer<
  typeof BootcampFillInTheBlankRootFlashcardSchema
>;
export type BootcampWordOrderFlashcard = z.infer<typeof BootcampWordOrderFlashcardSchema>;
export type BootcampWordToSentenceFlashcard = z.infer<typeof BootcampWordToSentenceFlashcardSchema>;
export type BootcampWordToSentenceRootFlashcard = z.infer<
  typeof BootcampWordToSentenceRootFlashcardSchema
>;
export type TopicSentenceToPicFlashcard = z.infer<typeof TopicSentenceToPicFlashcardSchema>;
export type AnyBootcampSentenceFlashcard = z.infer<typeof AnyBootcampSentenceFlashcardSchema>;
export type AnyNonBootcampSentenceFlashcard = z.infer<typeof AnyNonBootcampSentenceFlashcardSchema>;
export type AnySentenceFlashcard = z.infer<typeof AnySentenceFlashcardSchema>;
export type AnySentenceWithSentenceWordFlashcard = z.infer<
  typeof AnySentenceWithSentenceWordFlashcardSchema
>;

/**
 * Each of the single-kind guards tests the whole card, not just `type`: a card with the right
 * `type` but a missing required field is refused.
 */
export const isFillInTheBlankFlashcard = getTypeValidationFunction(FillInTheBlankFlashcardSchema);
export const isFillInTheBlankRootFlashcard = getTypeValidationFunction(
  FillInTheBlankRootFlashcardSchema,
);
export const isWordOrderFlashcard = getTypeValidationFunction(WordOrderFlashcardSchema);
export const isBootcampFillInTheBlankFlashcard = getTypeValidationFunction(
  BootcampFillInTheBlankFlashcardSchema,
);
export const isBootcampFillInTheBlankRootFlashcard = getTypeValidationFunction(
  BootcampFillInTheBlankRootFlashcardSchema,
);
export const isBootcampWordOrderFlashcard = getTypeValidationFunction(
  BootcampWordOrderFlashcardSchema,
);
export const isBootcampWordToSentenceFlashcard = getTypeValidationFunction(
  BootcampWordToSentenceFlashcardSchema,
);
export const isBootcampWordToSentenceRootFlashcard = getTypeValidationFunction(
  BootcampWordToSentenceRootFlashcardSchema,
);
export const isTopicSentenceToPicFlashcard = getTypeValidationFunction(
  TopicSentenceToPicFlashcardSchema,
);
export const isAnyBootcampSentenceFlashcard = getTypeValidationFunction(
  AnyBootcampSentenceFlashcardSchema,
);
export const isAnyNonBootcampSentenceFlashcard = getTypeValidationFunction(
  AnyNonBootcampSentenceFlashcardSchema,
);
/**
 * Narrows to the union of nine; a switch on `type` can then narrow further without another check.
 */
export const isAnySentenceFlashcard = getTypeValidationFunction(AnySentenceFlashcardSchema);
export const isAnySentenceWithSentenceWordFlashcard = getTypeValidationFunction(
  AnySentenceWithSentenceWordFlashcardSchema,
);
