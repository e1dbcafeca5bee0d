/*
 * Describes flashcards with their repetition state at three levels: with the ids of their content,
 * with the content itself and a list of backs, and with flashcard and backs folded into lists by
 * kind of content. The fuller schemas extend the basic ones, so the ids can stay beside the
 * content. Parsing checks the form alone: it neither compares an id with the object next to it nor
 * does the folding, so whoever builds the coalesced form has to fill its lists.
 */
import { z } from 'zod';
import { BasicBootcampSentenceSchema } from './bootcampSentences';
import { SrsInfoSchema } from './flashcardBases';
import { AnyFlashcardTypeSchema } from './flashcardTypes';
import { AnyPremadeFlashcardDefinitionSchema } from './premadeFlashcardDefinitions';
import { SentenceWordSchema } from './sentenceWords';
import { TopicSentenceSchema } from './topicSentences';
import { getTypeValidationFunction } from './typeValidation';
import {
  CustomTranslationSchema,
  ExtendedWordSchema,
  WordEntrySchema,
  WordEntryWithWordSchema,
  WordSchema,
} from './words';

/**
 * No rule asks for a content id: id, easiness_factor, interval and repetition are enough. A
 * typeName, if given, must be one of the nineteen flashcard names, so WORD_TO_PIC fails.
 */
export const BasicFlashcardInfoSchema = SrsInfoSchema.extend({
  customTranslationId: z.string().optional(),
  extendedWordId: z.string().optional(),
  id: z.string(),
  premadeFlashcardWordId: z.string().optional(),
  sentenceWordId: z.string().optional(),
  topicSentenceId: z.string().optional(),
  typeName: AnyFlashcardTypeSchema.optional(),
  ugcFlashcardId: z.string().optional(),
  wordEntryId: z.string().optional(),
  wordId: z.string().optional(),
});

/**
 * A back has no repetition fields here; the required flashcardId ties it to its flashcard. Its
 * typeName may be any string, unlike that of a flashcard.
 */
export const BasicFlashcardBackInfoSchema = z.object({
  customTranslationId: z.string().optional(),
  extendedWordId: z.string().optional(),
  flashcardId: z.string(),
  id: z.string(),
  sentenceWordId: z.string().optional(),
  typeName: z.string().optional(),
  wordEntryId: z.string().optional(),
  wordId: z.string().optional(),
});

/**
 * Each kind of content is optional by itself, so a back with only id and flashcardId is valid.
 */
export const FlashcardBackForSchedulingSchema = BasicFlashcardBackInfoSchema.extend({
  customTranslation: CustomTranslationSchema.optional(),
  extendedWord: ExtendedWordSchema.optional(),
  sentenceWord: SentenceWordSchema.optional(),
  word: WordSchema.optional(),
  wordEntry: WordEntryWithWordSchema.optional(),
});

/**
 * A flashcard without backs needs an empty list, not a missing one. The word entry here carries
 * its word, unlike those in the coalesced form.
 */
export const FlashcardInfoForSchedulingSchema = BasicFlashcardInfoSchema.extend({
  backs: z.array(FlashcardBackForSchedulingSchema),
  bootcampSentence: BasicBootcampSentenceSchema.optional(),
  created_at: z.string(),
  customTranslation: CustomTranslationSchema.optional(),
  extendedWord: ExtendedWordSchema.optional(),
  premadeFlashcard: AnyPremadeFlashcardDefinitionSchema.optional(),
  sentenceWord: SentenceWordSchema.optional(),
  topicSentence: TopicSentenceSchema.optional(),
  word: WordSchema.optional(),
  wordEntry: WordEntryWithWordSchema.optional(),
});

/** The flashcard and its backs in one: each kind of content as one list. */
export const CoalescedFlashcardSchedulingInfoSchema = BasicFlashcardInfoSchema.extend({
  bootcampSentence: BasicBootcampSentenceSchema.optional(),
  created_at: z.string(),
  customTranslations: z.array(CustomTranslationSchema),
  extendedWords: z.array(ExtendedWordSchema),
  premadeFlashcard: AnyPremadeFlashcardDefinitionSchema.optional(),
  rawWords: z.array(z.string()),
  sentenceWords: z.array(SentenceWordSchema),
  topicSentences: z.array(TopicSentenceSchema),
  wordEntries: z.array(WordEntrySchema),
  words: z.array(WordSchema),
});

export type BasicFlashcardInfo = z.infer<typeof BasicFlashcardInfoSchema>;
export type BasicFlashcardBackInfo = z.infer<typeof BasicFlashcardBackInfoSchema>;
export type FlashcardBackForScheduling = z.infer<typeof FlashcardBackForSchedulingSchema>;
export type FlashcardInfoForScheduling = z.infer<typeof FlashcardInfoForSchedulingSchema>;
export type CoalescedFlashcardSchedulingInfo = z.infer<
  typeof CoalescedFlashcardSchedulingInfoSchema
>;

export const isBasicFlashcardInfo = getTypeValidationFunction(BasicFlashcardInfoSchema);
export const isFlashcardBackForSchedulingSchema = getTypeValidationFunction(
  FlashcardBackForSchedulingSchema,
);
export const isFlashcardInfoForSchedulingSchema = getTypeValidationFunction(
  FlashcardInfoForSchedulingSchema,
);
/**
 * All seven lists must be present, even if empty; one missing list fails the value.
 */
export const isCoalescedFlashcardSchedulingInfo = getTypeValidationFunction(
  CoalescedFlashcardSchedulingInfoSchema,
);
