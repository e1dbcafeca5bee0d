/*
 * Checks how recommended pictures and web pictures are put together, and how search texts are
 * picked and read. The two services are mocked, so the tests decide what each returns and can see
 * which method was asked and whether the web was needed at all.
 */
import { runImageSearch } from './imageSearchService';
import {
  getDefaultSearchTextAndLanguage,
  parseString,
  removeDiacriticsFromHebrewText,
} from './searchTexts';

const mockRecommend = jest.fn();
const mockSearch = jest.fn();
jest.mock('#/services/serviceClient', () => ({
  invokeInServer: (...args: unknown[]) => mockRecommend(...args),
}));
jest.mock('#/services/olderServiceClient', () => ({
  imageSearch: (...args: unknown[]) => mockSearch(...args),
}));

/**
 * One picture per letter, so lists of pictures can be written and compared as short strings.
 */
const images = (urls: string) => urls.split('').map((url) => ({ url }));

// Three pictures are wanted in each row. In the first, 'ab' and the web's 'abcd' join to a, b, c;
// in the second, four recommendations are enough and are cut to three. A 'word_entry' has no
// method, so its 'e' is not fetched.
test.each([
  ['word', undefined, 'ab', 'abcd', 'getImageRecommendationsForWord'],
  ['word', undefined, 'efgh', 'efg', 'getImageRecommendationsForWord'],
  ['word', 'PREMADE_FLASHCARD', 'e', 'eab', 'getImageRecommendationsForPremadeFlashcardWord'],
  ['word_entry', undefined, 'e', 'abc', undefined],
] as const)('a search for a %s (%s)', async (type, target, recommended, expected, method) => {
  // Reset in each row, so the calls counted below are those of this row alone.
  mockRecommend.mockReset().mockResolvedValue(images(recommended));
  mockSearch.mockReset().mockResolvedValue(images('abcd'));
  const found = await runImageSearch({
    id: '1',
    langPairCode: 'en-US_es-MX',
    languageCode: 'es-MX',
    targetFlashcardType: target,
    targetNumberOfImages: 3,
    textToSearch: 'perro',
    type,
  });
  expect(found).toEqual(images(expected.slice(0, 3)));
  expect(mockRecommend.mock.calls.map(([name]) => name)).toEqual(method ? [method] : []);
  expect(mockSearch).toHaveBeenCalledTimes(recommended.length >= 3 ? 0 : 1);
});

test('a Chinese word in Latin letters is searched by its translation', () => {
  const search = (learn_txt: string) =>
    getDefaultSearchTextAndLanguage({
      langPairCode: 'en-US_zh-CN',
      languageType: 'LEARN',
      word: { learn_txt, known_txt: 'apple' },
    });
  expect(search('苹果')).toEqual({ text: '苹果', language: 'zh-CN' });
  expect(search('píngguǒ')).toEqual({ text: 'apple', language: 'en-US' });
  expect(removeDiacriticsFromHebrewText('תַּפּוּחַ')).toBe('תפוח');
});

// The empty text gives 0 because `Number('')` is 0, and 'null' gives undefined, not null.
test('texts that write out a value are read as it', () => {
  const texts = ['true', 'false', 'null', '12.5', '', 'word'];
  expect(texts.map(parseString)).toEqual([true, false, undefined, 12.5, 0, 'word']);
});
