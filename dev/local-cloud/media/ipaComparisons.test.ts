/*
 * Checks the comparisons of heard sounds with a reading, which give undefined when the two agree
 * and a message when they differ.
 */
import { compareDutch, compareFrench, compareGerman, compareItalian } from './ipaComparisons';
import type { HeardPiece } from './listen';

const hear = (text: string, reading: string, sounds: string): HeardPiece => ({
  pieces: [{ text, reading, said: text }],
  sounds: [sounds],
});

// The last column is true where a complaint is due. The second row shows that a missing stress is
// accepted.
test.each([
  ['as it should', compareGerman, 'Mutter', 'ˈmʊtɐ', 'mˈʊtɜ', false],
  ['weakly, as in a sentence', compareGerman, 'mein', 'maɪ̯n', 'maɪn', false],
  ['with another stress', compareDutch, 'koffie', 'ˈkɔfi', 'kɔfˈi', true],
  ['with another vowel', compareItalian, 'pera', 'ˈpera', 'pˈɛra', true],
  ['without a consonant', compareFrench, 'fils', 'fis', 'fˈi', true],
  ['in English', compareFrench, 'pull', 'pyl', '(en)pˈʊl(fr)', true],
])('tells whether a word is said %s', (_, compare, text, reading, sounds, isWrong) => {
  expect(compare(hear(text, reading, sounds)) !== undefined).toBe(isWrong);
});

test('a silent consonant may be heard only before a vowel', () => {
  // The final t is forgiven when the next sounds begin with a vowel, as in "ˈaʁbʁ" but not in
  // "ʃˈa".
  const grand = hear('grand', 'ɡʁɑ̃', 'ɡʁˈɑ̃t');
  expect(compareFrench(grand, hear('arbre', 'aʁbʁ', 'ˈaʁbʁ'))).toBeUndefined();
  expect(compareFrench(grand, hear('chat', 'ʃa', 'ʃˈa'))).toContain('instead of');
});
