import type { ReadPiece } from '../../learning/createPhraseReader';
import { type Changes, changeSounds } from '../../media/changeSounds';
import type { HeardPiece } from '../../media/listen';

const VOWEL = 'aeiouyæøœɐɑɔəɛɜɚɝɪɵʊʌʏɒ';

const BEGINS_WITH_VOWEL = new RegExp(`^[\\sˈˌ]*[${VOWEL}ɥwj]`, 'u');

const LAST_CONSONANT = new RegExp(`[^${VOWEL}]$`, 'u');

const COMMON: Changes = [
  [/[\s\p{Cc}‿.ˌ_]/gu, ''],
  // The mark stands before the syllable in the tables, and before the vowel in what is heard.
  [new RegExp(`ˈ([^${VOWEL}]*)`, 'g'), '$1ˈ'],
];

const VOICELESS: Record<string, string> = { b: 'p', d: 't', ɡ: 'k', ɣ: 'x', v: 'f', z: 's' };

/** At their edges, words adapt to their neighbours. */
const soften = (ipa: string) =>
  ipa.replace(/^[bdɡɣvz]+|[bdɡɣvz]+$/gu, (edge) =>
    edge.replace(/./gu, (consonant) => VOICELESS[consonant]!),
  );

/** In most languages, the forms of a word may differ in these. */
const CHANGING_VOWELS: Changes = [
  [/ː/g, ''],
  [/ɑ(?!\u0303)/g, 'a'],
  [/[ɛɪ](?!\u0303)/g, 'e'],
  [/ɔ(?!\u0303)/g, 'o'],
  [/œ/g, 'ø'],
  [/(?<=[aeou])i/g, 'j'],
];

/** A vowel, and what makes it long, nasal or stressed. */
const LIKE_VOWEL = `${VOWEL}\u0303\u032fːˈ`;

/** Without the consonant behind it, or with one that makes it nasal, a vowel may sound otherwise. */
const SPELT_VOWEL = /[^b-df-hj-np-tv-xzß]+(?=[b-df-hj-lp-tv-xzß])/g;

/** "gehen", but "geht" */
const HIATUS = /(?<=.)ə$/;

const getStem = (form: string, word: string) => {
  let length = 0;
  while (length < form.length && form[length] === word[length]) length++;
  return form.slice(0, length);
};

const toPlain = (ipa: string) => soften(ipa.replaceAll('ˈ', ''));

/** Little words lose their stress in a sentence, and in a phrase any word may have it. */
const isStressedAlike = (said: string, meant: string, isPhrase: boolean) => {
  const list = (ipa: string) => [...ipa.matchAll(/ˈ/g)].map(({ index }, marks) => index - marks);
  const [heard, wanted] = [list(said), list(meant)];
  if (heard.length === 0 || wanted.length === 0) return true;
  const common = wanted.filter((place) => heard.includes(place));
  return isPhrase ? common.length > 0 : common.length === heard.length;
};

/**
 * `folds` make one of what the ear takes for one, in either notation: the synthesiser's IPA or that of the
 * tables. `linking` are consonants that are only heard before a vowel, `silent` are letters that may not be heard.
 */
const createIpaComparison = (
  folds: Changes,
  { linking = /$/, silent = /$/g, formFolds = CHANGING_VOWELS } = {},
) => {
  const fold = (ipa: string) => changeSounds(ipa.normalize('NFD'), COMMON, folds);
  /** A form that is spelt and stressed like one with a reading sounds like it, too. */
  const compareForm = (heard: string, form: string, relatives: readonly ReadPiece[]) => {
    const alike = relatives.flatMap(({ text, reading = '' }) => {
      const stem = getStem(form.replace(silent, ''), text.toLowerCase().replace(silent, ''));
      // What is short may be another word.
      if (stem.length < 4) return [];
      const vowels = stem.match(SPELT_VOWEL)?.length ?? 0;
      const begin = new RegExp(`^(?:[^${VOWEL}]*[${LIKE_VOWEL}]+){${vowels}}`, 'u');
      const [said, meant] = [heard, reading].map((ipa) =>
        begin.exec(changeSounds(fold(ipa), formFolds))?.[0].replace(HIATUS, ''),
      );
      const isComparable = said && meant && said.indexOf('ˈ') === meant.indexOf('ˈ');
      return isComparable ? [{ text, reading, isSame: toPlain(said) === toPlain(meant) }] : [];
    });
    if (alike.length === 0 || alike.some(({ isSame }) => isSame)) return undefined;
    return `"${heard}" unlike "${alike[0]!.text}", "${alike[0]!.reading}"`;
  };
  return (
    { pieces, sounds }: HeardPiece,
    after?: HeardPiece,
    relatives: readonly ReadPiece[] = [],
  ): string | undefined => {
    const heard = sounds.join('');
    const foreign = /\([a-z-]+\)/.exec(heard)?.[0];
    if (foreign) return `is said in another language ${foreign}`;
    const words = pieces.filter((piece) => /\p{L}/u.test(piece.text));
    if (words.some((piece) => !piece.reading)) {
      // Little words are weak, and then all their vowels are.
      const isForm = words.length === 1 && heard.includes('ˈ');
      return isForm
        ? compareForm(heard, words[0]!.text.toLowerCase().trim(), relatives)
        : undefined;
    }
    const reading = pieces
      .map((piece) => piece.reading ?? '')
      .join(' ')
      .trim();
    if (!reading) return undefined;
    const [said, meant] = [fold(heard), fold(reading)];
    const isBeforeVowel = BEGINS_WITH_VOWEL.test(after?.sounds.join('') ?? '');
    // The last sound may melt into the next word.
    const melted = isBeforeVowel ? /.$/u : LAST_CONSONANT;
    const possible = [meant, ...(after ? [meant.replace(melted, '')] : [])].map(toPlain);
    const isSame =
      isStressedAlike(said, meant, reading.includes(' ')) &&
      (possible.includes(toPlain(said)) ||
        (isBeforeVowel && possible.includes(toPlain(said.replace(linking, '')))));
    return isSame ? undefined : `"${heard}" instead of "${reading}"`;
  };
};

/** For languages in which a word keeps its vowels. */
const createSteadyComparison = (folds: Changes) => createIpaComparison(folds, { formFolds: [] });

export const compareGerman = createSteadyComparison([
  [/ʔ/g, ''],
  [/[ʁɾ]|(?<=[eioyøɛœ]ː?)ɐ̯/gu, 'r'],
  [/(?<=ʊ)ɐ|(?<=[auː])ɐ̯/gu, 'r'],
  [/rr/g, 'r'],
  [/ɐ|ɜ/g, 'ər'],
  [/([lmn])\u0329/g, 'ə$1'],
  [/ɔ(?:ʏ̯|ø)/g, 'ɔɪ'],
  [/ɛ̃ː?/g, 'ɛŋ'],
  [/[aɑ]\u0303ː?/g, 'aŋ'],
  [/(?<=a[ɪʊ])\u032f/g, ''],
  // A weak i is short, and hardly a vowel before another one.
  [/(ˈ?)i\u032f|(?<!ˈ|a)[iɪ]ː?(?=ˈ?[əoøɛ])/g, 'j$1'],
  [/(?<!ˈ)iː?(?=.*ˈ)|(?<=ˈ.+)(?<!ˈ)iː?/g, 'ɪ'],
  [/ɑː?/g, 'aː'],
  // Only a and ɛ have the same sound when they are long.
  [/([eiouyøœɔ])ː/g, '$1'],
  [/b(?=st)/g, 'p'],
]);

const NOT_LAST = `(?=.*[${VOWEL}])`;

export const compareFrench = createIpaComparison(
  [
    // Only the end of a phrase is stressed, and a weak e comes and goes.
    [/[ˈə-]/g, ''],
    [/ɲ/g, 'nj'],
    [/ɥ/g, 'y'],
    [/i?j|i/g, 'i'],
    // Only in the last syllable are vowels surely open or closed.
    [new RegExp(`ɔ(?!\u0303)${NOT_LAST}`, 'g'), 'o'],
    [new RegExp(`ɛ(?!\u0303)${NOT_LAST}`, 'g'), 'e'],
    [new RegExp(`œ(?!\u0303)${NOT_LAST}`, 'g'), 'ø'],
    // The voice says "il" of "qu’il y a" with the word before.
    [/^il(?=ia$)/g, ''],
  ],
  { linking: /[nptzʁ]$/, silent: /e(?=[^aeiouyéèêâô][aeiouyéèê]|ra|$)/g },
);

export const compareItalian = createSteadyComparison([
  [/ɾ|ɹ/g, 'r'],
  [/w|ʊ/g, 'u'],
  [/j|ɪ/g, 'i'],
  [/ŋ/g, 'n'],
  // Long consonants are written twice by the tables, and not marked in what is heard.
  [/([^aeiouɛɔ])\1+/g, '$1'],
]);

export const compareEnglish = createIpaComparison([
  [/ː/g, ''],
  [/ɾ/g, 't'],
  [/ŋ(?=k)/g, 'n'],
  [/ɔ(?!ɪ)/g, 'ɑ'],
  [/[ɝɜ]/g, 'ɚ'],
  [/ɚɹ/g, 'ɚ'],
  // Weak vowels are all alike.
  [/(?<![ˈaeo])[ɪᵻəɛɐʊ](?=.*ˈ)|(?<=ˈ.+)(?<![aeo])[ɪᵻəɛɐʊ]/g, 'ə'],
]);

export const compareSpanish = createIpaComparison([
  // These have the stress of the adjective, too.
  [/ˈ(?=.*mˈente$)/g, ''],
  [/ɾ(?=[^aeiouˈwj]|$)/g, 'r'],
  // How soft they are depends on the neighbours.
  [/β/g, 'b'],
  [/dʒ/g, 'ʝ'],
  [/ð/g, 'd'],
  [/ɣ/g, 'ɡ'],
  [/ɛ/g, 'e'],
  [/[jɪ]/g, 'i'],
  [/[wʊ]/g, 'u'],
  [/[ŋm]/g, 'n'],
]);

export const comparePortuguese = createIpaComparison([
  [/(ˈ?)u\u0303j/g, 'w$1i\u0303'],
  // Three ways to write that a vowel is nasal.
  [/\u0303|[ɪy]?ŋ|ɪ?m(?=ˈ?[pb])/g, '~'],
  [/[wʊ]?~+[jwʊy]?~*/g, '~'],
  [/~(?=ˈ?[mnɲ])/g, ''],
  [/[ɐæ]/g, 'a'],
  [/[ɪyj]/g, 'i'],
  [/[ʊw]/g, 'u'],
  [/ʎ/g, 'li'],
  [/ʁ/g, 'x'],
  [/ɾə?/g, 'r'],
]);

export const compareDutch = createIpaComparison([
  [/ɦ/g, 'h'],
  // Long vowels open before r.
  [/eːr/g, 'ɪr'],
  [/oːr/g, 'ɔːr'],
  [/ɛː/g, 'ɛ'],
  // Two ways to write the same.
  [/oːi/g, 'oːj'],
  [/eːu/g, 'eʊ'],
  [/iu/g, 'iw'],
  [/tj/g, 'tʲ'],
  [/yʋ/g, 'yw'],
  [/sz/g, 's'],
  [/d\u032a/g, 'd'],
  // The voice has no nasal vowels.
  [/ɛ̃/g, 'ɛŋ'],
]);
