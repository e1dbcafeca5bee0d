/*
 * Derives the inflected forms of nouns and adjectives from a single word, given both without
 * vowels and pointed. The exported functions split the word into letters that carry a vowel code,
 * rewrite some of the codes and join the letters to an ending. They share no state and offer
 * candidates by rule, without checking that a form is in use; loadHebrewWords does the filtering
 * and ranking. A word that can't be split yields an empty list.
 */
import {
  type HebrewForm,
  type HebrewLetter,
  isGuttural,
  joinHebrew,
  splitHebrew,
  type Vowel,
  withVowel,
} from './hebrewLetters';
import type { VerbForm } from './hebrewVerbs';

/**
 * An undefined or missing entry keeps the letter's own vowel, so a caller may pass a shorter list.
 * A guttural takes 'a' where ':' is asked for, which is how "chacham" leads to "chachamim".
 */
const setVowels = (letters: readonly HebrewLetter[], vowels: readonly (Vowel | undefined)[]) =>
  letters.map((each, index) => {
    const vowel = vowels[index];
    if (!vowel || vowel === each.vowel) return each;
    return withVowel(each, vowel === ':' && isGuttural(each.letter) ? 'a' : vowel);
  });

const hasVowel = (letter: HebrewLetter | undefined) =>
  Boolean(letter) && !'-.:'.includes(letter!.vowel);

/** "gadol, gdola": the first vowel goes when the stress moves on, and so does the last of "shoter, shotrim". */
const shorten = (letters: readonly HebrewLetter[]): HebrewLetter[] => {
  const [first, second] = letters;
  const own = letters.map(({ vowel }) => vowel);
  const last = letters.length - 1;
  // "patuach" has its "a" before the last sound.
  own[last] = '-';
  // The order matters: with the vowels A, E, - the first letter is shortened and the E stays,
  // while o, E, - fails this test and becomes o, :, - below.
  if (letters.length === 3 && first!.vowel === 'A' && hasVowel(second)) own[0] = ':';
  else if (letters.length > 2 && own[last - 1] === 'E' && !'iE'.includes(own[0]!))
    own[last - 1] = ':';
  return setVowels(letters, own);
};

/** "kelev, klavim", "bóker, bkarim" */
const isSegolate = ([first, second, third, ...more]: readonly HebrewLetter[]) =>
  third &&
  !more.length &&
  'eEoa'.includes(first!.vowel) &&
  /[ea]/.test(second!.vowel) &&
  !hasVowel(third);

/** "mechoniyot, amitiyim": the י after an "i" is heard before another vowel. */
const withYod = <T extends HebrewForm>(form: T): T => ({
  ...form,
  reading: form.reading.replace(/(?:וֹת|ים)$/, (ending) => (ending === 'ים' ? 'יִּים' : `יּ${ending}`)),
});

const withoutLast = (letters: readonly HebrewLetter[]) => letters.slice(0, -1);

/**
 * The last letter must be without a vowel. Words of two letters never match, so the callers don't
 * cut them down to a single letter.
 */
const endsWith = (letters: readonly HebrewLetter[], letter: string) =>
  letters.length > 2 && letters.at(-1)!.letter === letter && letters.at(-1)!.vowel === '-';

/** Several of what a noun names, and "the … of" where that is written otherwise. */
export const listNounForms = (plain: string, pointed: string): HebrewForm[] => {
  const letters = splitHebrew(plain, pointed);
  if (!letters || letters.length < 2) return [];
  const stem = withoutLast(letters);
  // One undefined for each letter but the last, then '-': only the last letter of the stem loses
  // its vowel, to make room for that of the ending.
  const open = setVowels(stem, [...stem.slice(1).map(() => undefined), '-']);
  const { vowel } = stem.at(-1)!;
  if (endsWith(letters, 'ה') && !letters.at(-1)!.isHard) {
    // Without "A" before the ה nothing tells which plural the noun takes, so both are offered.
    // With it, the second form is the one for "the … of".
    if (vowel !== 'A') return [joinHebrew(open, '', 'ִים'), joinHebrew(open, '', 'וֹת')];
    const forms = [joinHebrew(open, '', 'וֹת'), joinHebrew(open, '', 'ַת')];
    // "עגבנייה, עגבניות"
    return forms.map((form) => ({ ...form, plain: form.plain.replace(/יי(?=ות$)/, 'י') }));
  }
  if (endsWith(letters, 'ת') && vowel === 'i') return [withYod(joinHebrew(stem, '', 'וֹת'))];
  if (endsWith(letters, 'ת') && vowel === 'u') return [joinHebrew(stem, '', 'יּוֹת')];
  if (endsWith(letters, 'ת') && vowel === 'e') {
    // The vowels a, ., e, e of "machberet" without its ת become a, ., A, -, which with the ending
    // gives "machbarot".
    const own = stem.map((each) => (each.vowel === 'e' ? 'A' : each.vowel));
    own[own.length - 1] = '-';
    return [joinHebrew(setVowels(stem, own), '', 'וֹת')];
  }
  // "itona'im"
  if (plain.endsWith('אי')) return [joinHebrew(letters, '', 'ם')];
  // "ohel, ohalim": an "o" before a guttural stays, where "bóker" loses its own.
  const isO = letters[0]!.vowel === 'o' && isGuttural(letters[1]!.letter);
  const many = isSegolate(letters)
    ? setVowels(letters, [isO ? 'o' : ':', 'A', '-'])
    : shorten(letters);
  // Both plurals are returned, since the letters don't show which is right. loadHebrewWords first
  // adds the one that equals the plural in its table, and the other one later.
  return [joinHebrew(many, '', 'ִים'), joinHebrew(many, '', 'וֹת')];
};

/** The woman whom a word for a man leads to: "studentit", "shchena", "menahelet"; and "the friends of". */
export const listWomen = (plain: string, pointed: string, gender?: string): VerbForm[] => {
  const letters = gender === 'm' ? splitHebrew(plain, pointed) : undefined;
  // Only masculine nouns of three letters or more get past here; segolates and words with a silent
  // ה at the end are left out.
  if (!letters || letters.length < 3 || isSegolate(letters) || endsWith(letters, 'ה')) return [];
  const stem = shorten(letters);
  const own = letters.map(({ vowel }) => vowel);
  // The last two vowels become "e", so that "menahel" with a ת is read "menahelet".
  own.splice(-2, 2, 'e', 'e');
  // Forms marked as rare are held back by loadHebrewWords until all others are in, and are added
  // only if nothing else is written that way.
  return [
    // "menahelet, chayelet"
    ...(letters.at(-2)!.vowel === 'E' || /aA-$/.test(letters.map(({ vowel }) => vowel).join(''))
      ? [joinHebrew(setVowels(letters, own), '', 'ת')]
      : []),
    joinHebrew(stem, '', 'ָה'),
    { ...joinHebrew(stem, '', 'ֵי'), isRare: true },
    { ...joinHebrew(stem, '', 'ִית'), isRare: true },
    { ...withYod(joinHebrew(stem, '', 'ִיוֹת')), isRare: true },
  ];
};

/** Of an adjective or a participle that serves as one. */
export const listAdjectiveForms = (plain: string, pointed: string): VerbForm[] => {
  const letters = splitHebrew(plain, pointed);
  if (!letters || letters.length < 2) return [];
  const of = (
    stem: readonly HebrewLetter[],
    woman: string,
    ...many: [string, string]
  ): VerbForm[] => [
    { ...joinHebrew(stem, '', woman), gender: 'f' },
    { ...joinHebrew(stem, '', many[0]), gender: 'm' },
    { ...joinHebrew(stem, '', many[1]), gender: 'f' },
  ];
  const last = letters.at(-1)!;
  const man: VerbForm = { plain, reading: pointed.normalize('NFD'), gender: 'm' };
  if (endsWith(letters, 'ה') && !last.isHard) {
    const stem = withoutLast(letters);
    const open = setVowels(stem, [...stem.slice(1).map(() => undefined), '-']);
    return [man, ...of(open, 'ָה', 'ִים', 'וֹת')];
  }
  // "yisra'eli, yisra'elit"
  if (last.vowel === 'i') {
    // The stem already ends in "i", so the ת follows directly, and only the two plurals need the
    // heard י.
    const [woman, ...many] = of(letters, 'ת', 'ים', 'וֹת');
    // "germaniya"
    return [man, woman!, ...many.map(withYod), { ...joinHebrew(letters, '', 'יָּה'), gender: 'f' }];
  }
  const isParticiple = letters.length > 3 || letters[0]!.vowel === 'o';
  const before = letters.at(-2)!;
  // The vowels before a feminine ת depend on the last letter: a, a before ח or ע; E and none
  // before א, which is silent; otherwise e, e. The result is used only for participles.
  const withT = setVowels(letters, [
    ...letters.slice(0, -2).map(() => undefined),
    ...(/[חע]/.test(last.letter)
      ? (['a', 'a'] as const)
      : last.letter === 'א'
        ? (['E', '-'] as const)
        : (['e', 'e'] as const)),
  ]);
  // "adom, aduma"
  const isColour =
    before.vowel === 'o' && !/וֹ/.test(pointed.normalize('NFD')) && !/[רא]/.test(last.letter);
  const short = shorten(letters);
  // Starts from the shortened letters, so "adom" has lost its first "A" by now. The second vowel
  // becomes "u" and the third letter is made hard.
  const stem = isColour
    ? setVowels(short, [undefined, 'u']).map((each, index) => ({
        ...each,
        isHard: index === 2 || each.isHard,
      }))
    : short;
  const all = of(stem, 'ָה', 'ִים', 'וֹת');
  // The form with ת comes before the one with ָה, but both are kept, because the vowels alone
  // don't settle which of them is used.
  return isParticiple && 'EA'.includes(before.vowel)
    ? [man, { ...joinHebrew(withT, '', 'ת'), gender: 'f' }, ...all]
    : [man, ...all];
};
