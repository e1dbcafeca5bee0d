/*
 * Describes a learner's own flashcards in two forms: flat entries with their texts and audio ready
 * for a list, and detailed cards with their backs and the word, sentence or translation behind
 * them. The list is checked through a parse result, the detailed forms through guards. Both sides
 * of a detailed card use the same extended word schemas, so a change to those affects fronts and
 * backs alike.
 */
import { z } from 'zod';
import { BasicBootcampSentenceSchema } from './bootcampSentences';
import { AnyCreatableFlashcardBackTypeSchema } from './flashcardBackTypes';
import { AnyFlashcardTypeSchema } from './flashcardTypes';
import { SentenceWordSchema } from './sentenceWords';
import { TopicSentenceSchema } from './topicSentences';
import { getTypeValidationFunction } from './typeValidation';
import {
  CustomTranslationSchema,
  ExtendedWordSchema,
  WordEntryWithWordSchema,
  WordSchema,
} from './words';

/** A page with fewer entries is the last one. */
export const DEFAULT_MY_FLASHCARDS_ENTRIES_SIZE = 20;

/**
 * One entry can stand for several flashcards and several known-language texts, but has a single
 * text in the language being learned.
 */
const MyFlashcardEntrySchema = z.object({
  flashcardIds: z.array(z.string()),
  gender: z.string().optional(),
  id: z.string(),
  ipa: z.string().optional(),
  knownText: z.array(z.string()),
  learnText: z.string(),
  reading: z.string().optional(),
  sentenceAudioUrl: z.string().optional(),
  sentenceKnownText: z.string().optional(),
  sentenceLearnText: z.string().optional(),
  wordAudioUrl: z.string().optional(),
});
const MyFlashcardEntriesSchema = z.array(MyFlashcardEntrySchema);

/**
 * `sentenceWord` may be left out of a card, but once present it needs both of these fields.
 */
const SentenceWordOfEntrySchema = SentenceWordSchema.extend({
  sentence_id: z.string(),
  tags: z.array(z.string()),
});

/**
 * When `specialWord` is given, its audio, IPA and known text are required; only gender, diacritics
 * and reading may be missing.
 */
const WordOfEntrySchema = WordSchema.extend({
  specialWord: z
    .object({
      audioUrl: z.string(),
      gender: z.string().optional(),
      ipa: z.string(),
      knownText: z.string(),
      learnTextDiacritics: z.string().optional(),
      reading: z.string().optional(),
    })
    .optional(),
});

/**
 * Each source is an optional object beside an optional id, and the schema doesn't tie either to
 * `typeName`. Code that picks a source by type must still check that the object is there.
 */
export const MyFlashcardBackEntryInfoSchema = z.object({
  customTranslation: CustomTranslationSchema.optional(),
  customTranslationId: z.string().optional(),
  extendedWord: ExtendedWordSchema.optional(),
  extendedWordId: z.string().optional(),
  flashcardId: z.string(),
  id: z.string(),
  sentenceWord: SentenceWordOfEntrySchema.optional(),
  sentenceWordId: z.string().optional(),
  typeName: AnyCreatableFlashcardBackTypeSchema,
  word: WordOfEntrySchema.optional(),
  wordEntry: WordEntryWithWordSchema.optional(),
  wordEntryId: z.string().optional(),
  wordId: z.string().optional(),
});

/**
 * A front can also come from a bootcamp or topic sentence, which a back can't. `backs` is required
 * but may be empty.
 */
export const MyFlashcardEntryInfoSchema = z.object({
  backs: z.array(MyFlashcardBackEntryInfoSchema),
  bootcampSentence: BasicBootcampSentenceSchema.optional(),
  bootcampSentenceId: z.string().optional(),
  createdAt: z.string(),
  customTranslation: CustomTranslationSchema.optional(),
  customTranslationId: z.string().optional(),
  extendedWord: ExtendedWordSchema.optional(),
  extendedWordId: z.string().optional(),
  id: z.string(),
  sentenceWord: SentenceWordOfEntrySchema.optional(),
  sentenceWordId: z.string().optional(),
  topicSentence: TopicSentenceSchema.optional(),
  topicSentenceId: z.string().optional(),
  typeName: AnyFlashcardTypeSchema,
  updatedAt: z.string(),
  word: WordOfEntrySchema.optional(),
  wordEntry: WordEntryWithWordSchema.optional(),
  wordEntryId: z.string().optional(),
  wordId: z.string().optional(),
});

export type MyFlashcardEntry = z.infer<typeof MyFlashcardEntrySchema>;
export type MyFlashcardBackEntryInfo = z.infer<typeof MyFlashcardBackEntryInfoSchema>;
export type MyFlashcardEntryInfo = z.infer<typeof MyFlashcardEntryInfoSchema>;

/**
 * Returns Zod's result object, not a boolean, so test its `success`; the object itself is truthy
 * even on failure. One bad entry fails the whole list, while an empty list passes.
 */
export const validateMyFlashcardEntries = (value: unknown) =>
  MyFlashcardEntriesSchema.safeParse(value);

export const isMyFlashcardBackEntryInfo = getTypeValidationFunction(MyFlashcardBackEntryInfoSchema);
export const isMyFlashcardEntryInfo = getTypeValidationFunction(MyFlashcardEntryInfoSchema);
