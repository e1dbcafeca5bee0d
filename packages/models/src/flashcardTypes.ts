/*
 * Names the nineteen flashcard types as literals and sorts them into groups. The premade group
 * (eight), the sentence group (nine) and the word group (two) don't overlap and together make the
 * full set; smaller groups divide the sentence types further. Types and guards are derived from
 * the groups, so a new name has to be put in a group as well as declared, or the full set will
 * refuse it.
 */
import { z } from 'zod';
import { getNameValidationFunction } from './typeValidation';

/**
 * Each name has a schema of its own, so that several groups can share it without repeating the
 * string.
 */
export const PicToWordFlashcardTypeSchema = z.literal('PIC_TO_WORD');
export const FillInTheBlankFlashcardTypeSchema = z.literal('FILL_IN_THE_BLANK');
export const FillInTheBlankRootFlashcardTypeSchema = z.literal('FILL_IN_THE_BLANK_ROOT');
export const WordOrderFlashcardTypeSchema = z.literal('WORD_ORDER');
export const WordToAnyFlashcardTypeSchema = z.literal('WORD_TO_ANY');
export const MinimalPairFlashcardTypeSchema = z.literal('MINIMAL_PAIR');
export const AlphabetFlashcardTypeSchema = z.literal('ALPHABET');
export const SpellingFlashcardTypeSchema = z.literal('SPELLING');
export const WordStressFlashcardTypeSchema = z.literal('WORD_STRESS');
export const PronounceFlashcardTypeSchema = z.literal('PRONOUNCE');
export const MissingLetterFlashcardTypeSchema = z.literal('MISSING_LETTER');
export const StrokeOrderFlashcardTypeSchema = z.literal('STROKE_ORDER');
export const ToneFlashcardTypeSchema = z.literal('TONE');
export const BootcampFillInTheBlankFlashcardTypeSchema = z.literal('UGC_FILL_IN_THE_BLANK');
/**
 * Backs use this name too, as they do its _ROOT form, so code that holds only the string can't
 * tell which is meant.
 */
export const BootcampWordToSentenceFlashcardTypeSchema = z.literal('UGC_WORD_TO_SENTENCE');
export const BootcampWordOrderFlashcardTypeSchema = z.literal('UGC_WORD_ORDER');
export const TopicSentenceToPicFlashcardTypeSchema = z.literal('TOPIC_SENTENCE_TO_PIC');
export const BootcampWordToSentenceRootFlashcardTypeSchema = z.literal('UGC_WORD_TO_SENTENCE_ROOT');
export const BootcampFillInTheBlankRootFlashcardTypeSchema = z.literal(
  'UGC_FILL_IN_THE_BLANK_ROOT',
);

/**
 * The premade types except MINIMAL_PAIR, which the next union adds as the eighth.
 */
export const AnyNonMinimalPairFlashcardTypeSchema = z.union([
  AlphabetFlashcardTypeSchema,
  MissingLetterFlashcardTypeSchema,
  PronounceFlashcardTypeSchema,
  SpellingFlashcardTypeSchema,
  StrokeOrderFlashcardTypeSchema,
  ToneFlashcardTypeSchema,
  WordStressFlashcardTypeSchema,
]);

export const AnyPremadeFlashcardTypeSchema = z.union([
  AnyNonMinimalPairFlashcardTypeSchema,
  MinimalPairFlashcardTypeSchema,
]);

const AnyBootcampSentenceFlashcardTypeSchema = z.union([
  BootcampFillInTheBlankFlashcardTypeSchema,
  BootcampWordOrderFlashcardTypeSchema,
  BootcampWordToSentenceFlashcardTypeSchema,
  BootcampFillInTheBlankRootFlashcardTypeSchema,
  BootcampWordToSentenceRootFlashcardTypeSchema,
]);

/**
 * The back types join these three names with two of their own, so a change here reaches that union
 * as well.
 */
export const AnyNonBootcampSentenceFlashcardTypeSchema = z.union([
  FillInTheBlankFlashcardTypeSchema,
  FillInTheBlankRootFlashcardTypeSchema,
  WordOrderFlashcardTypeSchema,
]);

export const AnySentenceFlashcardTypeSchema = z.union([
  AnyBootcampSentenceFlashcardTypeSchema,
  AnyNonBootcampSentenceFlashcardTypeSchema,
  TopicSentenceToPicFlashcardTypeSchema,
]);

/**
 * Listed out instead of built on the bootcamp group, because it leaves out both
 * UGC_WORD_TO_SENTENCE names. TOPIC_SENTENCE_TO_PIC is absent too: nine sentence types less three
 * make six.
 */
const AnySentenceWithSentenceWordFlashcardTypeSchema = z.union([
  AnyNonBootcampSentenceFlashcardTypeSchema,
  BootcampFillInTheBlankFlashcardTypeSchema,
  BootcampWordOrderFlashcardTypeSchema,
  BootcampFillInTheBlankRootFlashcardTypeSchema,
]);

export const AnyWordFlashcardTypeSchema = z.union([
  PicToWordFlashcardTypeSchema,
  WordToAnyFlashcardTypeSchema,
]);

/**
 * No name is in two of these groups, so their order doesn't change the result.
 */
export const AnyFlashcardTypeSchema = z.union([
  AnyPremadeFlashcardTypeSchema,
  AnySentenceFlashcardTypeSchema,
  AnyWordFlashcardTypeSchema,
]);

export type AnyPremadeFlashcardType = z.infer<typeof AnyPremadeFlashcardTypeSchema>;
export type AnySentenceFlashcardType = z.infer<typeof AnySentenceFlashcardTypeSchema>;
export type AnyWordFlashcardType = z.infer<typeof AnyWordFlashcardTypeSchema>;
export type AnyFlashcardType = z.infer<typeof AnyFlashcardTypeSchema>;

export const isAnyPremadeFlashcardType = getNameValidationFunction(AnyPremadeFlashcardTypeSchema);
/**
 * The schema behind this guard isn't exported, so other modules reach the group through the guard.
 */
export const isAnyBootcampSentenceFlashcardType = getNameValidationFunction(
  AnyBootcampSentenceFlashcardTypeSchema,
);
export const isAnyNonBootcampSentenceFlashcardType = getNameValidationFunction(
  AnyNonBootcampSentenceFlashcardTypeSchema,
);
export const isAnySentenceWithSentenceWordFlashcardType = getNameValidationFunction(
  AnySentenceWithSentenceWordFlashcardTypeSchema,
);
export const isAnyFlashcardType = getNameValidationFunction(AnyFlashcardTypeSchema);
export const isTopicSentenceToPicFlashcardType = getNameValidationFunction(
  TopicSentenceToPicFlashcardTypeSchema,
);
