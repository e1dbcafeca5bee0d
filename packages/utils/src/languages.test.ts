/*
 * Checks how language codes join into pair codes, and which traits and features a code has. The
 * checks on writing direction filter the complete list of pairs, so a new pair written from right
 * to left fails them until it is added here.
 */
import { languagePairCodes } from '@tavrel/models';
import {
  doesLanguageHaveReadingText,
  getLanguagePairCodeFromKnownAndLearnLanguages,
  getLanguagePairCodeOrThrow,
  isKnownLanguageRTL,
  isLearnLanguageRTL,
  isSupportedBotWordGameLanguage,
  isSupportedPronunciationFeedbackLanguage,
} from './languages';

test('two language codes join only to a pair that is taught', () => {
  expect(getLanguagePairCodeFromKnownAndLearnLanguages('en-US', 'de-DE')).toBe('en-US_de-DE');
  // An untaught language gives undefined here, whereas the OrThrow variant fails.
  expect(getLanguagePairCodeFromKnownAndLearnLanguages('en-US', 'sv-SE')).toBeUndefined();
  expect(getLanguagePairCodeOrThrow({ known: 'en-US', learn: 'ja-JP' })).toBe('en-US_ja-JP');
  // The message is that of the first check: en-GB is refused as a known language before any
  // joining is tried.
  expect(() => getLanguagePairCodeOrThrow({ known: 'en-GB', learn: 'de-DE' })).toThrow(
    'Specified language codes are invalid: [en-GB, de-DE]',
  );
});

test('only Hebrew is written from right to left', () => {
  expect(languagePairCodes.filter(isLearnLanguageRTL)).toEqual(['en-US_he-IL']);
  expect(languagePairCodes.filter(isKnownLanguageRTL)).toEqual([]);
});

test('reading texts belong to languages, not to pairs', () => {
  // The last entry is a pair code, which gives false although its learn language has reading
  // texts.
  expect(['ja-JP', 'zh-CN', 'ko-KR', 'en-US_ja-JP'].map(doesLanguageHaveReadingText)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

test('features are offered for some pairs only', () => {
  expect(isSupportedBotWordGameLanguage('en-US_fr-FR')).toBe(true);
  expect(isSupportedBotWordGameLanguage('en-US_de-DE')).toBe(false);
  expect(isSupportedPronunciationFeedbackLanguage('en-US_ja-JP')).toBe(true);
  expect(isSupportedPronunciationFeedbackLanguage('en-US_ko-KR')).toBe(false);
});
