/*
 * Checks the order in which words are asked about, using one-letter words. The kinds of question
 * are random but the order is not, since it follows from how many kinds each word has used.
 */
import type { WordItem } from '@tavrel/models';
import { generateVocabQuizItems } from './generateVocabQuizItems';

const toWords = (texts: string): WordItem[] =>
  [...texts].map((word) => ({
    audioUrl: '',
    exampleSentences: [],
    images: [],
    translation: '',
    word,
  }));

test.each([
  // Which word each question is about; the star is the one on all words.
  ['ab', 'a*babab'],
  ['abc', 'a*abcbc'],
  ['abcde', 'a*aabcd'],
  ['abcdef', 'a*aabcdefb'],
  ['abcdefghij', 'a*aabcdefg'],
  ['aaaaaa', 'a*aaa'],
])('asks the words %s in turn', (texts, asked) => {
  const items = generateVocabQuizItems(toWords(texts));
  expect(items.map((item) => ('word' in item ? item.word.word : '*')).join('')).toBe(asked);
  const ofSecondWord = items.filter((item) => 'word' in item && item.word.word === 'b');
  // No kind may come twice for the second word; "aaaaaa" has no such word, so both sides are 0.
  expect(new Set(ofSecondWord.map(({ type }) => type)).size).toBe(ofSecondWord.length);
  for (const item of items) {
    if (item.type === 'guessWordFromMultipleImages') {
      expect(item.otherWord?.word).not.toBe(item.word.word);
    }
  }
});
