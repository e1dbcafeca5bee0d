/*
 * Joins known and learn language codes into pair codes and answers questions about either kind.
 * Mind which kind a function takes: isLanguageRTL and doesLanguageHaveReadingText compare with
 * single codes such as "ja-JP", while the checks for features and for English compare with pairs
 * such as "en-US_ja-JP". Where the parameter is a plain string, the wrong kind compiles and gives
 * false.
 */
import type { LanguagePairCode } from '@tavrel/models';
import {
  getKnownLanguage,
  getLearnLanguage,
  isKnownLanguageCode,
  isLearnLanguageCode,
  getLanguagePairCodeFromKnownAndLearnLanguages as joinLanguageCodes,
} from '@tavrel/models/languages';
import { PronunciationFeedbackEnabledLanguages } from '@tavrel/models/pronunciationFeedback';
import { BotWordGameEnabledLanguages } from '@tavrel/models/wordGame';

export {
  getKnownLanguage,
  getLanguageWithoutLocale,
  getLearnLanguage,
} from '@tavrel/models/languages';

/**
 * Both parameters are plain strings, so swapping them compiles; the known language comes first.
 */
export const getLanguagePairCodeFromKnownAndLearnLanguages = (known: string, learn: string) =>
  joinLanguageCodes({ known, learn });

/**
 * Fails in two distinct ways: when one of the codes is unknown by itself, and when both are known
 * but form no pair. The message tells which it was.
 */
export const getLanguagePairCodeOrThrow = ({ known, learn }: { known: string; learn: string }) => {
  if (!isKnownLanguageCode(known) || !isLearnLanguageCode(learn)) {
    throw new Error(`Specified language codes are invalid: [${known}, ${learn}]`);
  }
  const pairCode = joinLanguageCodes({ known, learn });
  if (!pairCode) {
    throw new Error(
      `Returned invalid language pair code [${pairCode}] from language codes [${known}, ${learn}]`,
    );
  }
  return pairCode;
};

export const isLanguageRTL = (code: string) => code === 'he-IL';

/**
 * Reduces the pair to its learn language first, as isLanguageRTL would not match a whole pair
 * code.
 */
export const isLearnLanguageRTL = (pairCode: LanguagePairCode) =>
  isLanguageRTL(getLearnLanguage(pairCode));

export const isKnownLanguageRTL = (pairCode: LanguagePairCode) =>
  isLanguageRTL(getKnownLanguage(pairCode));

/** Whether words carry a reading text beside their script. Takes a language code, not a pair code. */
export const doesLanguageHaveReadingText = (code: string) => code === 'ja-JP' || code === 'zh-CN';

/**
 * In this pair the known and the learn language are the same.
 */
export const isEnglishLanguage = (pairCode: string) => pairCode === 'en-US_en-US';

/**
 * The Record type demands a name for each pair code, so a new pair doesn't compile without one.
 * Names are not unique: both Spanish pairs share theirs, so a name can't be turned back into a
 * pair.
 */
export const languagePairNamesMap: Readonly<Record<LanguagePairCode, string>> = {
  'en-US_de-DE': 'German',
  'en-US_en-US': 'English',
  'en-US_es-ES': 'Spanish',
  'en-US_es-MX': 'Spanish',
  'en-US_fr-FR': 'French',
  'en-US_he-IL': 'Hebrew',
  'en-US_it-IT': 'Italian',
  'en-US_ja-JP': 'Japanese',
  'en-US_ko-KR': 'Korean',
  'en-US_nl-NL': 'Dutch',
  'en-US_pt-BR': 'Portuguese',
  'en-US_ru-RU': 'Russian',
  'en-US_zh-CN': 'Mandarin',
};

/**
 * The list in the models package decides; a pair that is not in it gives false.
 */
export const isSupportedBotWordGameLanguage = (pairCode: LanguagePairCode) =>
  BotWordGameEnabledLanguages.some((enabled) => enabled === pairCode);

export const isSupportedPronunciationFeedbackLanguage = (pairCode: LanguagePairCode) =>
  PronunciationFeedbackEnabledLanguages.some((enabled) => enabled === pairCode);
