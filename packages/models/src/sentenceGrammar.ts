/*
 * Models the grammar explanation of a sentence, from single words up to the response that pairs it
 * with the texts in both languages, and says which language pairs offer it. Each larger schema
 * contains or extends the smaller one.
 */
import { z } from 'zod';
import type { LanguagePairCode } from './languages';
import { getTypeValidationFunction } from './typeValidation';

export const GrammarGuideEnabledLanguages: readonly LanguagePairCode[] = [
  'en-US_es-MX',
  'en-US_es-ES',
  'en-US_fr-FR',
  'en-US_it-IT',
  'en-US_de-DE',
  'en-US_ja-JP',
];
/**
 * Compares the full code, so a pair counts only if its regional variant is listed too.
 */
export const isSupportedGrammarGuideLanguage = (pairCode: LanguagePairCode) =>
  GrammarGuideEnabledLanguages.includes(pairCode);

/**
 * `position` must be a whole number from 0 up: 0 passes, -1 and 1.5 fail. Neither punctuation
 * field may be left out.
 */
const SentenceGrammarWordSchema = z.object({
  explanation: z.string(),
  position: z.number().int().nonnegative(),
  postWordPunctuation: z.string(),
  preWordPunctuation: z.string(),
  text: z.string(),
});
export type SentenceGrammarWord = z.infer<typeof SentenceGrammarWordSchema>;

const SentenceGrammarExplanationSchema = z.object({
  sentenceExplanation: z.string(),
  words: z.array(SentenceGrammarWordSchema),
});
export type SentenceGrammarExplanation = z.infer<typeof SentenceGrammarExplanationSchema>;
export const isSentenceGrammarExplanation = getTypeValidationFunction(
  SentenceGrammarExplanationSchema,
);

/**
 * A value of this form also passes `isSentenceGrammarExplanation`, but not the other way round.
 */
export const SentenceGrammarWithTextExplanationSchema = SentenceGrammarExplanationSchema.extend({
  sentenceText: z.string(),
});
export type SentenceGrammarWithTextExplanation = z.infer<
  typeof SentenceGrammarWithTextExplanationSchema
>;
export const isSentenceGrammarWithTextExplanation = getTypeValidationFunction(
  SentenceGrammarWithTextExplanationSchema,
);

const SentenceGrammarExplanationResponseSchema = z.object({
  grammar: SentenceGrammarWithTextExplanationSchema,
  knownText: z.string(),
  learnText: z.string(),
});
export type SentenceGrammarExplanationResponse = z.infer<
  typeof SentenceGrammarExplanationResponseSchema
>;
export const isSentenceGrammarExplanationResponse = getTypeValidationFunction(
  SentenceGrammarExplanationResponseSchema,
);
