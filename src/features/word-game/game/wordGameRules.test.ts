/*
 * Checks the text rules of the game with tables of inputs and results: which clues may be sent,
 * when an answer or a guess is right, and which marks are cut off.
 */
import {
  checkIfGuessedWordText,
  checkIfResponseContainsWordText,
  preProcessUserClueInput,
  removeTrailingChars,
} from './wordGameRules';

const ACTUAL_WORD = { errorMessage: 'Give clues without using the actual word.' };
const TOO_SHORT = {
  errorMessage: 'Add a bit more detail to your description, It will help us guess the word.',
};

// "tea" is both forbidden and too short, and the first reason wins. "/ab" is measured without its
// slash, as 2 characters. Five spaces pass, because the length is taken untrimmed.
test.each([
  ['', 'té', 'tea', { errorMessage: 'clue is empty' }],
  ['tea', 'té', 'tea', ACTUAL_WORD],
  ['I drink CAFÉ', 'café', 'coffee', ACTUAL_WORD],
  ['I drink cafe', 'café', 'coffee', { clueText: 'I drink cafe' }],
  ['/ab', 'café', 'coffee', TOO_SHORT],
  ['\\\\hot drink', 'café', 'coffee', { clueText: '\\hot drink' }],
  ['     ', 'café', 'coffee', { clueText: '     ' }],
  // A word may come without one of its texts.
  ['hot drink', 'café', '', { clueText: 'hot drink' }],
])('the clue "%s" for %s (%s) gives %j', (clue, learn, known, result) => {
  expect(preProcessUserClueInput(clue, learn, known)).toEqual(result);
});

// The answer has to contain a whole text of the word: "gatos" contains "gato", "gat" doesn't. An
// empty text matches nothing.
test.each([
  ['gatos', 'cats', 'gato', 'cat', true],
  ['gat', 'ca', 'gato', 'cat', false],
  ['Cat', 'el gato', 'gato', 'cat', true],
  ['cafe', '', 'café', '', true],
  ['perro', 'dog', 'gato', '', false],
])('the answer %s (%s) about %s (%s): %s', (word, translation, learn, known, isRight) => {
  expect(checkIfResponseContainsWordText({ word, translation }, learn, known)).toBe(isRight);
});

// "cafè" fails because its accent is a wrong one: it contains neither "café" nor the bare "cafe".
test.each([
  ['CAFÉ', 'café', true],
  ['un cafe caliente', 'café', true],
  ['cafè', 'café', false],
  ['coffee', 'café', false],
  ['anything', '', false],
])('the guess "%s" for "%s": %s', (guess, learnWordText, isRight) => {
  expect(checkIfGuessedWordText(guess, { learnWordText })).toBe(isRight);
});

// The last text ends in a space, so its full stop is not at the end and stays.
test('only marks at the very end go', () => {
  expect(['gato?.,', 'gato!', 'a. gato. '].map(removeTrailingChars)).toEqual([
    'gato',
    'gato!',
    'a. gato. ',
  ]);
});
