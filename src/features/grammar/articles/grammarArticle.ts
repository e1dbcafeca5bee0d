import { languagePairCodes } from '@tavrel/models/languages';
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
  z.object(
    Object.fromEntries(
      languagePairCodes.map((code) => [code, z.array(GrammarArticleSchema).optional()]),
    ),
  ),
);
