/*
 * Checks the shape of a Jisho dictionary response, from the outer data list down to the senses of
 * each entry, and offers one guard for the whole. A single malformed entry fails the response.
 */
import { z } from 'zod';
import { getVerboseTypeValidationFunction } from './typeValidation';

const SenseSchema = z.object({
  english_definitions: z.array(z.string()),
  links: z.array(z.object({ text: z.string(), url: z.string() })),
  parts_of_speech: z.array(z.string()),
  see_also: z.array(z.string()),
  tags: z.array(z.string()),
});

/**
 * Both word and reading may be absent from a Japanese form, so a reader needs a fallback for each.
 * dbpedia is either a string or a boolean.
 */
const EntrySchema = z.object({
  attribution: z.object({
    dbpedia: z.union([z.string(), z.boolean()]),
    jmdict: z.boolean(),
    jmnedict: z.boolean(),
  }),
  is_common: z.boolean().optional(),
  japanese: z.array(z.object({ reading: z.string().optional(), word: z.string().optional() })),
  jlpt: z.array(z.string()),
  senses: z.array(SenseSchema),
  slug: z.string(),
  tags: z.array(z.string()),
});

const JishoResponseSchema = z.object({
  data: z.array(EntrySchema),
  meta: z.object({ status: z.number() }),
});
export type JishoResponse = z.infer<typeof JishoResponseSchema>;
export const isValidJishoResponse = getVerboseTypeValidationFunction(JishoResponseSchema);
