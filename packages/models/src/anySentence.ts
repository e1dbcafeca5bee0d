/*
 * Accepts a sentence of either kind, word sentence or bootcamp sentence, singly or in a list.
 */
import { z } from 'zod';
import { BootcampSentenceSchema } from './bootcampSentences';
import { AnySentenceWordSentenceSchema } from './sentences';
import { getTypeValidationFunction } from './typeValidation';

/**
 * Zod tries the members in order and returns the first that fits, so order matters for a value
 * that fits both.
 */
export const AnySentenceSchema = z.union([AnySentenceWordSentenceSchema, BootcampSentenceSchema]);
export type AnySentence = z.infer<typeof AnySentenceSchema>;
export const isAnySentence = getTypeValidationFunction(AnySentenceSchema);

const AnySentencesListSchema = z.array(AnySentenceSchema);
export const validateAnySentencesList = (value: unknown) => AnySentencesListSchema.safeParse(value);
