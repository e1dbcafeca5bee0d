/*
 * Checks the shape of a dictionary response before its deeply nested parts are read. The schemas
 * are built from the inside out: small item lists first, then translations, examples and senses,
 * and finally entries, lexical entries and results. Only the inferred type and the guard are
 * exported, and one malformed part at any depth fails the whole response.
 */
import { z } from 'zod';
import { plainGuard } from './plainGuard';

const NamedItemSchema = z.object({ id: z.string(), text: z.string() });
const NamedItemsSchema = z.array(NamedItemSchema);
const LabelledItemsSchema = z.array(NamedItemSchema.extend({ type: z.string() }));
const NotesSchema = z.array(z.object({ text: z.string(), type: z.string() }));

/**
 * Only `language` and `text` are certain; the other details need a check before use.
 */
const TranslationsSchema = z.array(
  z.object({
    collocations: LabelledItemsSchema.optional(),
    grammaticalFeatures: LabelledItemsSchema.optional(),
    language: z.string(),
    notes: NotesSchema.optional(),
    regions: NamedItemsSchema.optional(),
    text: z.string(),
  }),
);

const ExamplesSchema = z.array(
  z.object({ text: z.string(), translations: TranslationsSchema.optional() }),
);

const InflectionSchema = z.object({
  grammaticalFeatures: LabelledItemsSchema,
  inflectedForm: z.string(),
});

/**
 * Nesting ends here: a subsense declares no subsenses of its own, so no recursive schema is
 * needed.
 */
const SubsenseSchema = z.object({
  domains: NamedItemsSchema.optional(),
  examples: ExamplesSchema.optional(),
  id: z.string(),
  translations: TranslationsSchema.optional(),
});

/**
 * Only `id` is required. A sense without translations is valid and may have them in its subsenses
 * instead, so readers have to look in both places.
 */
const SenseSchema = z.object({
  crossReferenceMarkers: z.array(z.string()).optional(),
  crossReferences: LabelledItemsSchema.optional(),
  examples: ExamplesSchema.optional(),
  id: z.string(),
  inflections: z.array(InflectionSchema).optional(),
  notes: NotesSchema.optional(),
  registers: NamedItemsSchema.optional(),
  subsenses: z.array(SubsenseSchema).optional(),
  translations: TranslationsSchema.optional(),
});

/**
 * `senses` must be present but may be empty.
 */
const EntrySchema = z.object({
  grammaticalFeatures: LabelledItemsSchema.optional(),
  notes: NotesSchema.optional(),
  pronunciations: z
    .array(z.object({ phoneticNotation: z.string(), phoneticSpelling: z.string() }))
    .optional(),
  senses: z.array(SenseSchema),
});

const LexicalEntrySchema = z.object({
  entries: z.array(EntrySchema),
  language: z.string(),
  lexicalCategory: NamedItemSchema,
  text: z.string(),
});

const ResultSchema = z.object({
  id: z.string(),
  language: z.string(),
  lexicalEntries: z.array(LexicalEntrySchema),
  type: z.string(),
  word: z.string(),
});

const OxfordResponseSchema = z.object({
  id: z.string(),
  metadata: z.object({ operation: z.string(), provider: z.string(), schema: z.string() }),
  results: z.array(ResultSchema),
  word: z.string(),
});
export type OxfordResponse = z.infer<typeof OxfordResponseSchema>;
export const isValidOxfordResponse = plainGuard(OxfordResponseSchema);
