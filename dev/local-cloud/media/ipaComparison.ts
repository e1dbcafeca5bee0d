import type { HeardPiece } from './listen';

/** Sounds that the ear takes for one, in either notation: the synthesiser's IPA or that of the tables. */
type Folds = readonly (readonly [heard: RegExp, as: string])[];

const VOWEL = 'aeiouyæøœɐɑɔəɛɜɚɝɪɵʊʌʏɒ';

const BEGINS_WITH_VOWEL = new RegExp(`^[\\sˈˌ]*[${VOWEL}ɥwj]`, 'u');

const COMMON: Folds = [
  [/[\s‿.ˌ_]/g, ''],
  // The mark stands before the syllable in the tables, and before the vowel in what is heard.
  [new RegExp(`ˈ([^${VOWEL}]*)`, 'g'), '$1ˈ'],
];

const VOICELESS: Record<string, string> = { b: 'p', d: 't', ɡ: 'k', ɣ: 'x', v: 'f', z: 's' };

/** At their edges, words adapt to their neighbours, and a last consonant may melt into the next word. */
const isSameInSentence = (said: string, meant: string) => {
  const soften = (ipa: string) =>
    ipa.replace(/^[bdɡɣvz]+|[bdɡɣvz]+$/gu, (edge) =>
      edge.replace(/./gu, (consonant) => VOICELESS[consonant]!),
    );
  const isLess = new RegExp(`^${soften(said)}[^${VOWEL}]$`, 'u');
  return soften(said) === soften(meant) || isLess.test(soften(meant));
};

const dropStress = (ipa: string) => ipa.replaceAll('ˈ', '');

/** Little words lose their stress in a sentence, and in a phrase any word may have it. */
const isStressedAlike = (said: string, meant: string, isPhrase: boolean) => {
  const list = (ipa: string) => [...ipa.matchAll(/ˈ/g)].map(({ index }, marks) => index - marks);
  const [heard, wanted] = [list(said), list(meant)];
  if (heard.length === 0 || wanted.length === 0) return true;
  const common = wanted.filter((place) => heard.includes(place));
  return isPhrase ? common.length > 0 : common.length === heard.length;
};

/** `linking` are consonants that are only heard before a vowel. */
const createIpaComparison = (folds: Folds, linking = /$/) => {
  const fold = (ipa: string) =>
    [...COMMON, ...folds].reduce(
      (text, [heard, as]) => text.replace(heard, as),
      ipa.normalize('NFD'),
    );
  return ({ pieces, sounds }: HeardPiece, after?: HeardPiece): string | undefined => {
    const heard = sounds.join('');
    const foreign = /\([a-z-]+\)/.exec(heard)?.[0];
    if (foreign) return `is said in another language ${foreign}`;
    if (pieces.some((piece) => /\p{L}/u.test(piece.text) && !piece.reading)) return undefined;
    const reading = pieces
      .map((piece) => piece.reading ?? '')
      .join(' ')
      .trim();
    if (!reading) return undefined;
    const [said, meant] = [fold(heard), fold(reading)];
    const isBeforeVowel = BEGINS_WITH_VOWEL.test(after?.sounds.join('') ?? '');
    const isSame =
      isStressedAlike(said, meant, reading.includes(' ')) &&
      [said, ...(isBeforeVowel ? [said.replace(linking, '')] : [])].some((sound) =>
        isSameInSentence(dropStress(sound), dropStress(meant)),
      );
    return isSame ? undefined : `"${heard}" instead of "${reading}"`;
  };
};

export const compareGerman = createIpaComparison([
  [/ʔ/g, ''],
  [/[ʁɾ]|(?<=[eioyøɛœ]ː?)ɐ̯/gu, 'r'],
  [/(?<=ʊ)ɐ|(?<=[auː])ɐ̯/gu, 'r'],
  [/rr/g, 'r'],
  [/ɐ|ɜ/g, 'ər'],
  [/([lmn])\u0329/g, 'ə$1'],
  [/ɔ(?:ʏ̯|ø)/g, 'ɔɪ'],
  [/ɛ̃/g, 'ɛŋ'],
  [/[aɑ]\u0303ː?/g, 'aŋ'],
  [/(?<=a[ɪʊ])\u032f/g, ''],
  // A weak i is short, and hardly a vowel before another one.
  [/(ˈ?)i\u032f|(?<!ˈ|a)[iɪ]ː?(?=ˈ?[əoøɛ])/g, 'j$1'],
  [/(?<!ˈ)iː?(?=.*ˈ)|(?<=ˈ.+)(?<!ˈ)iː?/g, 'ɪ'],
  // Only a has the same sound when it is long.
  [/ɑː?/g, 'aː'],
  [/([eiouyøœɛɔ])ː/g, '$1'],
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
  /[nptzʁ]$/,
);

export const compareItalian = createIpaComparison([
  [/ɾ|ɹ/g, 'r'],
  [/w|ʊ/g, 'u'],
  [/j|ɪ/g, 'i'],
  [/ŋ/g, 'n'],
  // Long consonants are written twice by the tables, and not marked in what is heard.
  [/([^aeiouɛɔ])\1+/g, '$1'],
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
  // The voice has no nasal vowels.
  [/ɛ̃/g, 'ɛŋ'],
]);
