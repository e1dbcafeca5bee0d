/*
 * Decides word by word whether the synthesiser gets the plain spelling or a list of sounds. It
 * asks the voice how it would name a word's sounds and checks them against the reading in IPA, or,
 * without a reading, against known roots and the voice's slips. The spelling stays wherever the
 * voice's own names turn out right.
 */
import type { LanguageCode } from '@tavrel/models';
import { findRoots, type ReadPiece, WORD } from '../learning/readings';
import type { IpaVoice } from './ipaVoices';
import type { Reader, SaidPiece } from './saidPieces';
import { nameSounds, voices } from './voice';

type Sound = { names: readonly string[]; isVowel: boolean; stress: string };

/**
 * Expects decomposed text: a vowel with the non-syllabic mark is no vowel here, while l, m or n
 * with the syllabic mark is one.
 */
const VOWEL = /[aeiouyæøœɐɑɔəɛɜɚɝɪɵʊʌʏ](?!\u032f)|[lmn]\u0329/u;
/**
 * Matches the place before a vowel's name, with its stress mark if there is one. The match may be
 * empty, so replacing it can also add a mark.
 */
const NAMED_VOWEL = /(?<=^|_)[',]?(?=[aeiouyAEIOUVWY@038&])/g;
const SPELT_VOWEL = /[^b-df-hj-np-tv-xzß]+/g;

const SHORTEST_ROOT = 4;
const SHORTEST_STEM = 3;

const toLiteral = (text: string) => text.replace(/[$*+.?^|]/g, '\\$&');

const createIpaParser = (names: IpaVoice['sounds']) => {
  // Alternatives are tried in order, so "aɪ̯" must come before "a" or it would be split.
  const longestFirst = [...names.keys()].sort((left, right) => right.length - left.length);
  const parts = new RegExp(`[ˈˌ]|${longestFirst.join('|')}`, 'gu');
  return (ipa: string): Sound[] => {
    const sounds: Sound[] = [];
    // IPA puts the mark before the whole syllable, so it is held over the consonants until the
    // next vowel: "ˈmʊtɐ" stresses the ʊ.
    let stress = '';
    for (const [part] of ipa.normalize('NFC').matchAll(parts)) {
      if (part === 'ˈ') stress = "'";
      else if (part === 'ˌ') stress = ',';
      else {
        const isVowel = VOWEL.test(part.normalize('NFD'));
        sounds.push({ names: names.get(part)!, isVowel, stress: isVowel ? stress : '' });
        if (isVowel) stress = '';
      }
    }
    const vowels = sounds.filter(({ isVowel }) => isVowel);
    if (vowels.some((vowel) => vowel.stress === "'")) return sounds;
    // Words of one syllable are written without a mark, and in phrases some have a weaker one.
    const strongest = vowels.find((vowel) => vowel.stress) ?? (vowels.length === 1 && vowels[0]);
    if (strongest) strongest.stress = "'";
    return sounds;
  };
};

/** Little words may lack their stress, and a weaker one may stand anywhere. */
const toPattern = (sounds: readonly Sound[]) => {
  const isShort = sounds.filter(({ isVowel }) => isVowel).length === 1;
  const parts = sounds.map(({ names, isVowel, stress }) => {
    // The closing underscore keeps "a" from matching the start of "aI". A hyphen becomes an empty
    // choice, so that sound may be missing from what the voice names.
    const possible = names.map((name) => (name === '-' ? '' : `${toLiteral(name)}_`)).join('|');
    const mark = stress === "'" ? `[',]${isShort ? '?' : ''}` : ',?';
    return `${isVowel ? mark : ''}(?:${possible})`;
  });
  return new RegExp(`^${parts.join('')}$`);
};

/** Without what only keeps sounds apart. */
const toPlainNames = (named: string) =>
  named
    .split(/[_ ]/)
    .filter((name) => !/^[!|;:]*$/.test(name))
    .map((name) => `${name}_`)
    .join('');

const toGiven = (named: string) => `[[${named.replaceAll('_', '|')}]]`;

/**
 * For languages whose tables write readings in IPA. The synthesiser reads most words rightly, and then it
 * also knows how they lose their stress or run into the next. What it would misread it is given in sounds.
 */
export const createIpaReader = (
  language: LanguageCode,
  { sounds: table, slips = [], keepsStress = false }: IpaVoice,
): Reader => {
  const parse = createIpaParser(table);
  const { name: voice } = voices[language];

  const toNames = (sounds: readonly Sound[]) =>
    sounds
      .filter(({ names }) => names[0] !== '-')
      .map(({ names: [name], stress }) => (name === '@' ? name : `${stress}${name}`))
      .join('_');

  // Gives the voice's own names if there is no reading or they fit it, and otherwise the first
  // names from the table.
  const nameWord = async ({ text, reading }: ReadPiece) => {
    const named = (await nameSounds(voice, text)).trim();
    const sounds = reading && parse(reading);
    return !sounds || toPattern(sounds).test(toPlainNames(named)) ? named : toNames(sounds);
  };

  /** A form of a known word: stressed where the word is, if they are spelt alike up to there. */
  const nameForm = async (form: string) => {
    const named = await nameWord({ text: form });
    const roots = keepsStress && named.includes("'") ? findRoots(language, form) : [];
    for (const root of roots) {
      if (root.text.length < SHORTEST_ROOT) continue;
      const ofRoot = await nameWord(root);
      if (new RegExp(`^${root.text}[’']?s$`, 'i').test(form)) {
        const isSame = toPlainNames(named) === toPlainNames(`${ofRoot}_s`);
        return isSame ? named : `${ofRoot}_s`;
      }
      // Counts vowels up to the stressed one, starting at 0, or gives -1 if the root has no main
      // stress.
      const place = [...ofRoot.matchAll(NAMED_VOWEL)].findIndex(([mark]) => mark === "'");
      const prefix = form.startsWith(`ge${root.text.slice(0, 3)}`) ? 'ge' : '';
      const spelling = form.toLowerCase().slice(prefix.length);
      let common = 0;
      while (common < spelling.length && root.text[common] === spelling[common]) common++;
      const shared = spelling.slice(0, common).match(SPELT_VOWEL)?.length ?? 0;
      // The shared spelling must reach past the stressed vowel, or the count of vowels would not
      // carry over from root to form.
      if (place < 0 || common < SHORTEST_STEM || shared <= place) continue;
      // The vowel of "ge" takes -1, so the count starts at the root: for "gearbeitet" from
      // "arbeiten" with place 0, the stress lands on the "a".
      let index = prefix ? -1 : 0;
      return named.replace(NAMED_VOWEL, (mark) => {
        if (index++ === place) return "'";
        return mark === "'" ? '' : mark;
      });
    }
    return named;
  };

  const readWord = async ({ text, reading }: ReadPiece): Promise<SaidPiece> => {
    // What the voice says unaided is the yardstick: if the wanted names equal it, the spelling is
    // kept. Slips apply only without a reading: for "hört", "h_'W_r_t" becomes "h_'Y:_r_t" and is
    // given as "[[h|'Y:|r|t]]".
    const named = await nameWord({ text });
    const meant = reading
      ? await nameWord({ text, reading })
      : slips
          .filter(([spelling]) => spelling.test(text))
          .reduce((names, [, slip, sounds]) => names.replace(slip, sounds), await nameForm(text));
    return { text, reading, said: meant === named ? text : toGiven(meant) };
  };

  /** Word by word, as far as the reading has as many words as the text. */
  const readPiece = ({ text, reading }: ReadPiece): (SaidPiece | Promise<SaidPiece>)[] => {
    const words = [...text.matchAll(WORD)];
    const readings = reading?.split(' ');
    // With unequal counts, words and readings cannot be paired, so the whole text is checked
    // against the whole reading.
    if (readings && readings.length !== words.length) return [readWord({ text, reading })];
    let done = 0;
    const pieces = words.flatMap(({ 0: word, index }, place) => {
      // Spaces and punctuation between words are passed on unchanged, so the pieces still join up
      // to the original text.
      const between = text.slice(done, index);
      done = index + word.length;
      return [
        ...(between ? [{ text: between, said: between }] : []),
        readWord({ text: word, reading: readings?.[place] }),
      ];
    });
    const rest = text.slice(done);
    return rest ? [...pieces, { text: rest, said: rest }] : pieces;
  };

  // Words are looked up concurrently, but the results keep the order of the text.
  return (pieces) => Promise.all(pieces.flatMap(readPiece));
};
