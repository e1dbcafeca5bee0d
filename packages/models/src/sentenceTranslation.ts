/*
 * Checks a translation result and returns Zod's success-or-error object instead of a boolean.
 */
import { z } from 'zod';

const SentenceTranslationResultSchema = z.object({ text: z.string() });
export type SentenceTranslationResult = z.infer<typeof SentenceTranslationResultSchema>;
export const validateSentenceTranslationResult = (value: unknown) =>
  SentenceTranslationResultSchema.safeParse(value);
