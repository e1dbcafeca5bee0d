import type { LanguagePairCode } from '@tavrel/models';
import type { GrammarData } from './grammarTopic';

/** A textbook each, so the browser fetches the one that is opened, and none before that. */
const guides: Partial<Record<LanguagePairCode, () => Promise<{ guide: GrammarData }>>> = {
  'en-US_es-MX': () => import('./texts/spanishOfMexico'),
  'en-US_es-ES': () => import('./texts/spanishOfSpain'),
  'en-US_fr-FR': () => import('./texts/french'),
  'en-US_it-IT': () => import('./texts/italian'),
  'en-US_de-DE': () => import('./texts/german'),
  'en-US_ja-JP': () => import('./texts/japanese'),
};

/** Without topics for a language that has no guide. */
export const getGrammarGuideDataForLanguage = async (
  langPairCode: LanguagePairCode,
): Promise<GrammarData> => {
  const load = guides[langPairCode];
  if (!load) return { beginnerTopics: [], intermediateTopics: [], advancedTopics: [] };
  return (await load()).guide;
};
