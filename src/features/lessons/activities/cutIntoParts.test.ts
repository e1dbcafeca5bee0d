/*
 * Pins the cutting of words and sentences: at blanks if there are some, else into chunks, of which
 * the last may be shorter.
 */
import { cutSentence } from './quizSentence/cutSentence';
import { cutWord } from './quizVocab/cutWord';

// Two blanks in a row leave an empty part between them.
test.each([
  ['sol', 'so|l'],
  ['casa', 'ca|sa'],
  ['perro', 'pe|rr|o'],
  ['manzana', 'man|zan|a'],
  ['buenos  días', 'buenos||días'],
])('cuts the word %s', (word, parts) => expect(cutWord(word).join('|')).toBe(parts));

test.each([
  ['Hola, ¿cómo estás?', [5, 5, 6]],
  ['x', [1]],
  ['x'.repeat(10), [4, 4, 2]],
  ['x'.repeat(25), [4, 4, 4, 4, 4, 4, 1]],
])('cuts the sentence %s', (sentence, lengths) =>
  expect(cutSentence(sentence).map(({ length }) => length)).toEqual(lengths),
);
