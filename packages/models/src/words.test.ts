/*
 * Tests the guards for word records, the speech address and two dictionary answers by one pattern:
 * a complete sample passes, and a sample with a single fault is refused. The word samples are
 * built by spreading one into another, and a fault is spread over them last, so the two checks of
 * a row differ in the named key alone.
 */
import { image } from '../samples/flashcards';
import { isValidJishoResponse } from './jishoResponse';
import { isValidOxfordResponse } from './oxfordResponse';
import { validateTtsAudioUrl } from './textToSpeech';
import {
  isAlphabetWord,
  isLookupWordEntry,
  isSpecialWordWithImages,
  isWordNotExists,
} from './words';

const specialWord = {
  audio_url: 'gato.mp3',
  id: 'word-gato',
  ipa_txt: 'ˈɡato',
  is_special_word: true,
  known_txt: 'cat',
  learn_txt: 'gato',
  singular_article: 'el',
  word_learn_gender: 'masculine',
};
const letter = { letter_audio_url: 'g.mp3', letter_ipa_txt: 'ɡ', letter_learn_txt: 'G' };
const alphabetWord = { ...specialWord, ...letter };
const lookedUp = {
  hasFlashcard: false,
  id: 'entry-gato',
  isExtendedWordEntry: true,
  knownText: 'cat',
  text: 'gato',
};

// A row holds the title, the guard, a valid record and the fault. `undefined` stands for a missing
// key, which zod treats alike in a required field. The two `isAlphabetWord` rows break one key in
// each half of its intersection, and `{ id: 'a' }` is refused as an extra key because that schema
// is strict.
test.each([
  ['isLookupWordEntry', isLookupWordEntry, lookedUp, { hasFlashcard: undefined }],
  ['isLookupWordEntry', isLookupWordEntry, lookedUp, { isExtendedWordEntry: undefined }],
  ['isAlphabetWord', isAlphabetWord, alphabetWord, { letter_ipa_txt: undefined }],
  ['isAlphabetWord', isAlphabetWord, alphabetWord, { known_txt: undefined }],
  [
    'isSpecialWordWithImages',
    isSpecialWordWithImages,
    { ...specialWord, images: [image] },
    { images: undefined },
  ],
  ['isWordNotExists', isWordNotExists, { wordNotExists: true }, { wordNotExists: false }],
  ['isWordNotExists', isWordNotExists, { wordNotExists: true }, { id: 'a' }],
])('%s refuses a faulty record', (_, isOfKind, word, fault) => {
  // Without this check a guard that refuses everything would pass the test.
  expect(isOfKind(word)).toBe(true);
  expect(isOfKind({ ...word, ...fault })).toBe(false);
});

test('speech is answered with the bare address', () => {
  expect(validateTtsAudioUrl('https://media.example.com/a.mp3').success).toBe(true);
  expect(validateTtsAudioUrl({ url: 'https://media.example.com/a.mp3' }).success).toBe(false);
});

test('a faulty answer of the Japanese dictionary is logged', () => {
  // The empty implementation keeps the expected message out of the test output while the spy
  // counts the calls.
  const consoleError = jest.spyOn(console, 'error').mockImplementation(() => {});
  const entry = {
    attribution: { dbpedia: 'http://dbpedia.org/resource/Cat', jmdict: true, jmnedict: false },
    is_common: true,
    japanese: [{ reading: 'ねこ', word: '猫' }],
    jlpt: ['jlpt-n5'],
    senses: [
      {
        english_definitions: ['cat'],
        links: [],
        parts_of_speech: ['Noun'],
        see_also: [],
        tags: [],
      },
    ],
    slug: '猫',
    tags: [],
  };
  expect(isValidJishoResponse({ data: [entry], meta: { status: 200 } })).toBe(true);
  // Has to stand before the faulty answer: the count adds up, so zero here proves that the one
  // call below comes from the missing `jlpt`.
  expect(consoleError).not.toHaveBeenCalled();
  expect(
    isValidJishoResponse({ data: [{ ...entry, jlpt: undefined }], meta: { status: 200 } }),
  ).toBe(false);
  expect(consoleError).toHaveBeenCalledTimes(1);
  consoleError.mockRestore();
});

test('one faulty inflection voids a whole dictionary translation', () => {
  // Only the inflection varies, five lists deep: results, lexicalEntries, entries, senses,
  // inflections.
  const answer = (inflection: object) => ({
    id: 'cat',
    metadata: { operation: 'translations', provider: 'dictionary', schema: 'result' },
    results: [
      {
        id: 'cat',
        language: 'en',
        lexicalEntries: [
          {
            entries: [
              {
                senses: [
                  {
                    id: 's1',
                    inflections: [inflection],
                    subsenses: [{ id: 's1.1', translations: [{ language: 'es', text: 'gato' }] }],
                  },
                ],
              },
            ],
            language: 'en',
            lexicalCategory: { id: 'noun', text: 'Noun' },
            text: 'cat',
          },
        ],
        type: 'headword',
        word: 'cat',
      },
    ],
    word: 'cat',
  });
  const plural = { id: 'plural', text: 'Plural', type: 'Number' };
  expect(
    isValidOxfordResponse(answer({ grammaticalFeatures: [plural], inflectedForm: 'cats' })),
  ).toBe(true);
  // The missing `grammaticalFeatures` is enough for a refusal, although the translation `gato` is
  // intact.
  expect(isValidOxfordResponse(answer({ inflectedForm: 'cats' }))).toBe(false);
});
