/*
 * Plays the guessing bot against real word game content: first with single clues whose outcome is
 * known, then with a clue that means nothing, and last with the clues the bot itself gives in each
 * enabled language.
 */
import { BotWordGameEnabledLanguages, type LanguagePairCode } from '@tavrel/models';
import { withoutAccents } from './findWords';
import { guessWord } from './guessWord';
import { getWordGameContent } from './wordGameContent';

/**
 * Nothing counts as guessed before, and the target is passed on, so words that would pass for it
 * are held back.
 */
const guess = (pair: LanguagePairCode, target: string, clues: string[], isLast = false) =>
  guessWord(pair, { clues, guessed: [], isLast, target })?.key;

test.each<[clue: string, target: string, guessed: string | undefined]>([
  ['It barks and loves bones', 'dog', 'dog'],
  ['Es un animal', 'dog', 'cat'],
  // What it lacks says as much as what it has.
  ['A pet that does not bark', 'cat', 'fish'],
  ['It has wings, but it is not a bird', 'airplane', 'airplane'],
  // "street" would be taken for "tree".
  ['A sidewalk in the city', 'school', 'street'],
  ['A sidewalk in the city', 'tree', 'window'],
  // The word itself, typed without its accent, is no clue.
  ['cafe cafe', 'coffee', undefined],
  ['Qwerty asdf', 'dog', undefined],
])('"%s" about the %s makes the bot say: %s', (clue, target, guessed) => {
  expect(guess('en-US_es-MX', target, [clue])).toBe(guessed);
});

test('a last clue that says nothing is answered, but never with the word', () => {
  for (const { key } of getWordGameContent('en-US_it-IT').words) {
    // Rules out two outcomes at once: no guess at all, and the word itself.
    expect([undefined, key]).not.toContain(guess('en-US_it-IT', key, ['Qwerty'], true));
  }
});

test.each(BotWordGameEnabledLanguages)('%s: the bot’s own clues are fair', (pair) => {
  const { clues, words } = getWordGameContent(pair);
  expect(clues.size).toBeGreaterThanOrEqual(10);
  for (const [key, ofWord] of clues) {
    const { known, learn } = words.find((word) => word.key === key)!;
    for (const { translation, word } of ofWord) {
      expect(withoutAccents(word)).not.toContain(withoutAccents(learn));
      expect(translation.toLowerCase()).not.toContain(known);
    }
    // Clues have to work in the language being learned as well as in translation.
    for (const side of ['word', 'translation'] as const) {
      const texts = ofWord.map((clue) => clue[side]);
      // The first clue alone must not give the word away, while all of them together must lead to
      // it. The key stands in both pairs so that a failure shows which word it was.
      expect([key, guess(pair, key, texts.slice(0, 1))]).not.toEqual([key, key]);
      expect(guess(pair, key, texts)).toBe(key);
    }
  }
});
