/*
 * Picks a random pronunciation tip for a language pair from fixed lists, one list for each
 * supported pair.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { castilianSpanishTips } from './tips/castilianSpanish';
import { frenchTips } from './tips/french';
import { germanTips } from './tips/german';
import { italianTips } from './tips/italian';
import { japaneseTips } from './tips/japanese';
import { mexicanSpanishTips } from './tips/mexicanSpanish';

/**
 * Partial, because not every pair has a list; the two kinds of Spanish have separate ones.
 */
export const languagePronunciationTips: Partial<Record<LanguagePairCode, readonly string[]>> = {
  'en-US_es-MX': mexicanSpanishTips,
  'en-US_es-ES': castilianSpanishTips,
  'en-US_de-DE': germanTips,
  'en-US_it-IT': italianTips,
  'en-US_fr-FR': frenchTips,
  'en-US_ja-JP': japaneseTips,
};

/** Another one with every call; nothing for a language without tips. */
export const getRandomLanguagePronunciationTip = (
  langPairCode: LanguagePairCode,
): string | undefined => {
  const tips = languagePronunciationTips[langPairCode] ?? [];
  // With 10 tips, a random 0.37 gives index 3. An empty list gives index 0, which holds nothing,
  // so the result is undefined. Each draw is independent, so a tip can repeat.
  return tips[Math.floor(Math.random() * tips.length)];
};
