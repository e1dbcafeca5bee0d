/*
 * Checks the comparisons of heard sounds with a word's reading, which return a message for a
 * mistake and undefined otherwise. The tests go from a word alone to one with a neighbour, and
 * then to a form that has no reading and is judged by a related word.
 */
import type { HeardPiece } from '../../media/listen';
import { compareDutch, compareFrench, compareGerman, compareItalian } from './ipaComparisons';

const hear = (text: string, reading: string, sounds: string): HeardPiece => ({
  pieces: [{ text, reading, said: text }],
  sounds: [sounds],
});

// The last column tells whether a complaint is due. "mein" passes because a missing stress mark on
// either side is no mistake.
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
  // The final "t" is not in the reading; it is dropped for the comparison only if the next sounds
  // begin with a vowel.
  const grand = hear('grand', 'ɡʁɑ̃', 'ɡʁˈɑ̃t');
  expect(compareFrench(grand, hear('arbre', 'aʁbʁ', 'ˈaʁbʁ'))).toBeUndefined();
  expect(compareFrench(grand, hear('chat', 'ʃa', 'ʃˈa'))).toContain('instead of');
});

test.each([
  ['its vowel', compareItalian, 'legge', 'lˈedʒe', 'leggere', 'ˈlɛddʒere', true],
  ['its vowel', compareItalian, 'leggo', 'lˈɛɡo', 'leggere', 'ˈlɛddʒere', false],
  ['its long vowel', compareGerman, 'spart', 'ʃpˈaɾt', 'sparen', 'ˈʃpaːʁən', true],
  [
    'no vowel that is stressed elsewhere',
    compareItalian,
    'sento',
    'sˈɛnto',
    'sentire',
    'senˈtire',
    false,
  ],
  ['no vowel that changes', compareFrench, 'devient', 'dəvjˈɛ̃', 'devenir', 'dəvəˈniʁ', false],
])('a form without a reading shares %s with its word', (...row) => {
  // "legge" shares "legg" with "leggere", so "lˈe" is held against "lˈɛ" and differs. German also
  // compares length: "ʃpˈa" is not "ʃpˈaː".
  const [, compare, form, sounds, text, reading, isWrong] = row;
  const heard: HeardPiece = { pieces: [{ text: form, said: form }], sounds: [sounds] };
  expect(compare(heard, undefined, [{ text, reading }]) !== undefined).toBe(isWrong);
});
