/*
 * Pins down how language codes are split, joined, listed and looked up, including what happens to
 * codes outside the table.
 */
import {
  getLanguagePairCodeFromKnownAndLearnLanguages,
  getLearnLanguageName,
  isKnownLanguageCode,
  isLanguageCodeWithoutLocale,
  isLanguagePairCode,
  isLatinLanguage,
  isLearnLanguageCode,
  type LanguagePairCode,
  languageCodes,
  languagePairCodes,
  partitionLanguageCodes,
} from './languages';

test('every pair splits into its languages and joins again', () => {
  for (const pairCode of languagePairCodes) {
    expect(getLanguagePairCodeFromKnownAndLearnLanguages(partitionLanguageCodes(pairCode))).toBe(
      pairCode,
    );
  }
  // The split goes by position and checks nothing, so two characters all land in known.
  expect(partitionLanguageCodes('xx' as LanguagePairCode)).toEqual({ known: 'xx', learn: '' });
  // Both codes are known to the table, but no pair has them in this order.
  expect(
    getLanguagePairCodeFromKnownAndLearnLanguages({ known: 'de-DE', learn: 'en-US' }),
  ).toBeUndefined();
});

test('each language is listed once, the known one first', () => {
  expect(languageCodes.slice(0, 3)).toEqual(['en-US', 'de-DE', 'es-ES']);
  // Thirteen pairs have thirteen learn codes, and en-US is one of them, so the known code adds
  // none.
  expect(languageCodes).toHaveLength(13);
});

test('codes are matched exactly and by their role', () => {
  expect([isKnownLanguageCode('en-US'), isKnownLanguageCode('de-DE')]).toEqual([true, false]);
  expect([isLearnLanguageCode('en-US'), isLearnLanguageCode('sv-SE')]).toEqual([true, false]);
  expect([isLanguagePairCode('en-US_de-DE'), isLanguagePairCode('en-US_de-de')]).toEqual([
    true,
    false,
  ]);
  expect(isLanguageCodeWithoutLocale('es')).toBe(true);
});

test('a language outside the table has no name and no script', () => {
  expect(getLearnLanguageName('es-MX')).toBe('Spanish (Mexico)');
  expect(() => getLearnLanguageName('sv-SE')).toThrow('Invalid language code: [sv-SE]');
  // 'constructor' is a property that every plain object inherits; undefined shows that the code is
  // checked before the lookup.
  expect(['en-US', 'ru-RU', 'constructor'].map(isLatinLanguage)).toEqual([true, false, undefined]);
});
