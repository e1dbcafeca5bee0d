/*
 * Checks a list of flashcard infos and returns zod's result object instead of throwing.
 */
import { z } from 'zod';
import { BasicFlashcardInfoSchema } from './flashcardScheduling';

const BasicFlashcardInfoListSchema = z.array(BasicFlashcardInfoSchema);

export const validateBasicFlashcardInfoList = (value: unknown) =>
  BasicFlashcardInfoListSchema.safeParse(value);
