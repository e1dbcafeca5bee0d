/*
 * Spells out the five type names a flashcard back can carry and builds groups of them, up to
 * unions that also take in names of flashcards. The groups are unions of the literals, the types
 * are inferred from groups, and the guards test a name against a group. A name added to a group
 * therefore reaches its type and its guard together.
 */
import { z } from 'zod';
import {
  AnyFlashcardTypeSchema,
  AnyNonBootcampSentenceFlashcardTypeSchema,
  PicToWordFlashcardTypeSchema,
} from './flashcardTypes';
import { getNameValidationFunction } from './typeValidation';

export const WordToPicFlashcardBackTypeSchema = z.literal('WORD_TO_PIC');
export const WordToSentenceTypeSchema = z.literal('WORD_TO_SENTENCE');
export const WordToSentenceRootTypeSchema = z.literal('WORD_TO_SENTENCE_ROOT');
/**
 * This name and the next are also names of flashcard types, so the string alone doesn't say
 * whether a flashcard or a back is meant.
 */
export const BootcampWordToSentenceFlashcardBackTypeSchema = z.literal('UGC_WORD_TO_SENTENCE');
export const BootcampWordToSentenceRootFlashcardBackTypeSchema = z.literal(
  'UGC_WORD_TO_SENTENCE_ROOT',
);

export const AnyNonBootcampSentenceFlashcardBackTypeSchema = z.union([
  WordToSentenceRootTypeSchema,
  WordToSentenceTypeSchema,
]);

export const AnySentenceFlashcardBackTypeSchema = z.union([
  AnyNonBootcampSentenceFlashcardBackTypeSchema,
  BootcampWordToSentenceFlashcardBackTypeSchema,
  BootcampWordToSentenceRootFlashcardBackTypeSchema,
]);

export const AnyFlashcardBackTypeSchema = z.union([
  AnySentenceFlashcardBackTypeSchema,
  WordToPicFlashcardBackTypeSchema,
]);

/**
 * The same schema object under a second name, so a change to the full set changes this one too.
 */
export const AnyCreatableFlashcardBackTypeSchema = AnyFlashcardBackTypeSchema;

/**
 * Nineteen flashcard names and five back names, two of them shared, make 22 different strings.
 */
const FlashcardOrFlashcardBackTypeSchema = z.union([
  AnyFlashcardTypeSchema,
  AnyFlashcardBackTypeSchema,
]);

const PicToWordFlashcardOrWordToPicFlashcardBackTypeSchema = z.union([
  PicToWordFlashcardTypeSchema,
  WordToPicFlashcardBackTypeSchema,
]);

/**
 * Five names pass, three of flashcards and two of backs; TOPIC_SENTENCE_TO_PIC and the UGC_ names
 * do not.
 */
const AnyNonBootcampSentenceFlashcardOrFlashcardBackTypeSchema = z.union([
  AnyNonBootcampSentenceFlashcardTypeSchema,
  AnyNonBootcampSentenceFlashcardBackTypeSchema,
]);

export type AnySentenceFlashcardBackType = z.infer<typeof AnySentenceFlashcardBackTypeSchema>;
export type AnyFlashcardBackType = z.infer<typeof AnyFlashcardBackTypeSchema>;
export type FlashcardOrFlashcardBackType = z.infer<typeof FlashcardOrFlashcardBackTypeSchema>;

export const isAnyNonBootcampSentenceFlashcardBackType = getNameValidationFunction(
  AnyNonBootcampSentenceFlashcardBackTypeSchema,
);
export const isAnySentenceFlashcardBackType = getNameValidationFunction(
  AnySentenceFlashcardBackTypeSchema,
);
export const isAnyCreatableFlashcardBackType = getNameValidationFunction(
  AnyCreatableFlashcardBackTypeSchema,
);
export const isFlashcardOrFlashcardBackType = getNameValidationFunction(
  FlashcardOrFlashcardBackTypeSchema,
);
export const isPicToWordFlashcardOrWordToPicFlashcardBackType = getNameValidationFunction(
  PicToWordFlashcardOrWordToPicFlashcardBackTypeSchema,
);
export const isAnyNonBootcampSentenceFlashcardOrFlashcardBackType = getNameValidationFunction(
  AnyNonBootcampSentenceFlashcardOrFlashcardBackTypeSchema,
);
