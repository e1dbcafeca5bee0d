import { perLanguagePair } from '@tavrel/models/perLanguagePair';
import { readableItems } from '@tavrel/models/readableItems';
import { getVerboseTypeValidationFunction } from '@tavrel/models/typeValidation';
import { z } from 'zod';

const GrammarArticleSchema = z.object({
  /** The list is in the order of these texts. */
  date: z.string(),
  id: z.string(),
  link: z.string(),
  subtitle: z.string(),
  title: z.string(),
});
export type GrammarArticle = z.infer<typeof GrammarArticleSchema>;

/** The articles of each language pair that has some. */
export const isFirebaseGrammarArticleResponse = getVerboseTypeValidationFunction(
  perLanguagePair(z.array(GrammarArticleSchema)),
);

/** Leaves out what can't be read. */
export const parseReadableGrammarArticles = perLanguagePair(
  readableItems(GrammarArticleSchema).catch([]),
).parse;
