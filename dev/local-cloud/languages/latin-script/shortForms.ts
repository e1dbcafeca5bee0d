/*
 * Replaces abbreviations and short forms with the words to be said, as one list of rules per
 * language. Spanish and Portuguese share builders: a table of whole words, the "q" that means
 * "que", and short words in capitals, which are put in lower case. The other languages have plain
 * patterns, where the dot belongs to the match and so disappears with the abbreviation.
 */
import type { WriteOutRule } from '../../media/WriteOutRule';
import { toAlternatives } from '../amounts';

const CONSONANT = '[B-DF-HJ-NP-TV-ZÑ]';
/**
 * With the consonants, this tells words from initials by their shape: "ONU" is vowel, consonant,
 * vowel and gets lower case, while "OMS" fits neither shape and keeps its capitals.
 */
const VOWEL = '[AEIOUÁÉÍÓÚ]';

/** Short words in capitals, which the voices would spell: "MUY", "ONU". */
const LOUD_WORDS: WriteOutRule = [
  new RegExp(
    `(?<![\\p{L}\\d.])(?:${CONSONANT}${VOWEL}[^BFGHJKQVWX\\P{Lu}]?|${VOWEL}[LMNRSV]${VOWEL}?)(?![\\p{L}\\d]|\\.\\p{L})`,
    'gu',
  ),
  (word) => word.toLowerCase(),
];

/**
 * Matches in either case but looks up in lower case, so a key with a capital would be matched and
 * not found. Letters or digits on either side, or a dot before, prevent a match inside something
 * longer.
 */
const writeWhole = (words: Record<string, string>): WriteOutRule => [
  new RegExp(`(?<![\\p{L}\\d.])(?:${toAlternatives(words)})(?![\\p{L}\\d])`, 'giu'),
  (short) => words[short.toLowerCase()],
];

/** By itself, it is the letter. */
const writeQ: WriteOutRule = [/(?<![\p{L}\d.])q(?= \p{L})/gu, () => 'que'];

/**
 * "ADN", "ITV" and "ONG" become the names of their letters, written as words.
 */
export const spanishShortForms: readonly WriteOutRule[] = [
  writeWhole({
    'ee.uu.': 'Estados Unidos',
    'ee. uu.': 'Estados Unidos',
    'ee.uu': 'Estados Unidos',
    'ee uu': 'Estados Unidos',
    eeuu: 'Estados Unidos',
    '&': 'y',
    'av.': 'avenida',
    nº: 'número',
    adn: 'a de ene',
    itv: 'i te uve',
    ong: 'o ene ge',
    pq: 'porque',
    xq: 'porque',
    tb: 'también',
    tmb: 'también',
  }),
  writeQ,
  LOUD_WORDS,
];

export const portugueseShortForms: readonly WriteOutRule[] = [
  writeWhole({
    '&': 'e',
    'av.': 'avenida',
    nº: 'número',
    'sr.': 'senhor',
    'sra.': 'senhora',
    blz: 'beleza',
    hj: 'hoje',
    pq: 'porque',
    tb: 'também',
    tbm: 'também',
    td: 'tudo',
    vc: 'você',
    vcs: 'vocês',
  }),
  writeQ,
  LOUD_WORDS,
];

export const germanShortForms: readonly WriteOutRule[] = [
  [/\bz\. ?B\./g, () => 'zum Beispiel'],
  [/\bd\. ?h\./g, () => 'das heißt'],
  [/\busw\./g, () => 'und so weiter'],
  [/\bbzw\./g, () => 'beziehungsweise'],
  [/\bca\./g, () => 'circa'],
  [/\bNr\./g, () => 'Nummer'],
];

export const dutchShortForms: readonly WriteOutRule[] = [
  [/\bbijv\./g, () => 'bijvoorbeeld'],
  [/\benz\./g, () => 'enzovoort'],
  [/\bd\.w\.z\./g, () => 'dat wil zeggen'],
  [/\bnr\./g, () => 'nummer'],
];

/**
 * "M." needs a capital behind it, and "Nº" a digit, which stays in the text. The patterns swallow
 * the space, so the replacements bring their own.
 */
export const frenchShortForms: readonly WriteOutRule[] = [
  [/\betc\./g, () => 'et cetera'],
  [/\bM\. (?=\p{Lu})/gu, () => 'monsieur '],
  [/\bM(?:me|rs) (?=\p{Lu})/gu, () => 'madame '],
  [/\b[Nn][°º] ?(?=\d)/g, () => 'numéro '],
];

/**
 * "Sig.ra" must come before "sig.", which would otherwise turn it into "signorra".
 */
export const italianShortForms: readonly WriteOutRule[] = [
  [/\becc\./g, () => 'eccetera'],
  [/\bsig\.ra\b/gi, () => 'signora'],
  [/\bsig\./gi, () => 'signor'],
  [/\bn[.°º] ?(?=\d)/gi, () => 'numero '],
];
