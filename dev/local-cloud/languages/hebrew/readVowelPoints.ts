const DAGESH = '\u05bc';
const SIN_DOT = '\u05c2';
const HOLAM = '\u05b9';
const PATAH = '\u05b7';
const SHVA = '\u05b0';
/** Signs at the stressed syllable, where no rule tells it: a little line below or a hook above. */
const STRESS_MARK = /[\u05bd\u05ab]/;
const GERESH = /['\u05f3\u2019]/;

const VOWELS: Record<string, string> = {
  '\u05b1': 'e',
  '\u05b2': 'a',
  '\u05b3': 'o',
  '\u05b4': 'i',
  '\u05b5': 'e',
  '\u05b6': 'e',
  '\u05b7': 'a',
  '\u05b8': 'a',
  '\u05b9': 'o',
  '\u05ba': 'o',
  '\u05bb': 'u',
  '\u05c7': 'o',
};

const CONSONANTS: Record<string, string> = {
  א: '',
  ב: 'v',
  ג: 'g',
  ד: 'd',
  ה: 'h',
  ו: 'v',
  ז: 'z',
  ח: 'X',
  ט: 't',
  י: 'j',
  כ: 'X',
  ך: 'X',
  ל: 'l',
  מ: 'm',
  ם: 'm',
  נ: 'n',
  ן: 'n',
  ס: 's',
  ע: '',
  פ: 'f',
  ף: 'f',
  צ: 'ts',
  ץ: 'ts',
  ק: 'k',
  ר: 'Q"',
  ש: 'S',
  ת: 't',
};
const WITH_DAGESH: Record<string, string> = { ב: 'b', כ: 'k', ך: 'k', פ: 'p' };
const WITH_GERESH: Record<string, string> = { ג: 'dZ', ז: 'Z', צ: 'tS', ץ: 'tS' };
/**
 * At the start of a word these are followed by a short "e" when they carry a shva, and so are all
 * before a throat sound. Anywhere it keeps a letter apart from the same one after it: "hechláteti".
 */
const SONOROUS = 'בוילמנר';

type Letter = { letter: string; marks: string; geresh: boolean };

const splitLetters = (word: string): Letter[] =>
  [...word.matchAll(/([א-ת])([\u05ab\u05b0-\u05c7]*)(['\u05f3\u2019]?)/g)].map((match) => ({
    letter: match[1]!,
    marks: match[2]!,
    geresh: GERESH.test(match[3]!),
  }));

/** How words end that are stressed before their last vowel, as all the others are on it. */
const EARLY_STRESS = [
  // "kélev", "séfer", "bóker", "mitbashélet", but neither "lachém" nor "rotsé"
  /[\u05b5\u05b6\u05b9]\u05bc?י?[א-ת]\u05b6(?<![כהת]\u05b6(?=[םן]))[א-דו-ת]$/,
  // "náchal", "yodá'at"; "nó'ar"
  /[\u05b7\u05b9]\u05bc?[אהחע]\u05b7[א-ת]$/,
  // "mélach", "réga"
  /[\u05b5\u05b6\u05b9]\u05bc?[א-ת]\u05b7[חע]$/,
  // "rúach", "yodé'a": the short "a" before the last sound
  /[חעה]\u05b7\u05bc?$/,
  // "máyim", "mávet"
  /\u05b7\u05bc?י\u05b4[א-ת]$|\u05b8\u05bc?ו\u05b6[א-דו-ת]$/,
  // "haláchti", "halácht(a)", "haláchnu", "hayíti", "matsáti"
  /(?:\u05b7\u05bc?[א-ת]\u05b0|\u05b4\u05bc?י|[\u05b5\u05b8]\u05bc?א)(?:ת\u05b4\u05bc?י|ת\u05b8\u05bc?|נו\u05bc)$/,
  // "lánu", "otánu", "eléinu"; "eléicha", "eléiha"
  /[\u05b5\u05b8]\u05bc?י?נו\u05bc$|\u05b6י[ךה]\u05b8$/,
  // "hizmínu"
  /\u05b4\u05bc?י[א-ת]\u05bc?ו\u05bc$/,
];

/** The rules see neither the dots that tell "sh" from "s" nor the marks of a last letter without a vowel. */
const toStressForm = (word: string) =>
  word.replace(/[\u05c1\u05c2]/g, '').replace(/(?<!ו)[\u05b0\u05bc]+$/, '');

const withoutDots = (word: string) => word.replace(/[\u05bc\u05c1\u05c2]/g, '');

/** No rule tells these, with or without a little word before them: the stressed vowel, from the end. */
const STRESS_OF_WORDS = Object.entries({
  אַחַר: 1,
  אַחַת: 1,
  רָאִיתִי: 2,
  אִיתִּי: 1,
  אִתִּי: 1,
  אַבָּא: 2,
  אִמָּא: 2,
  סַבָּא: 2,
  סַבְתָּא: 2,
  אֵיפֹה: 2,
  אֵיזֶה: 2,
  אֵיזוֹ: 2,
  אֵילוּ: 2,
  אֵלֶּה: 2,
  אֵלּוּ: 2,
  כַּמָּה: 2,
  לָמָּה: 2,
  לַיְלָה: 2,
  שְׁמוֹנֶה: 2,
  הַבַּיְתָה: 2,
  הַצִּילוּ: 2,
  אָלֶרְגִּי: 2,
  בִּירָה: 2,
  בָּנָנָה: 2,
  גִּיטָרָה: 2,
  פִּיצָה: 2,
  פַּסְטָה: 2,
  רַדְיוֹ: 2,
  אוּנִיבֶרְסִיטָה: 2,
  טֶלֶוִיזְיָה: 2,
  אוֹטוֹבּוּס: 3,
  אַמְבּוּלַנְס: 3,
  טֶלֶפוֹן: 3,
  טֵלֵפוֹן: 3,
  מוּזִיקָה: 3,
}).map(([word, place]) => ({ place, word: withoutDots(word.normalize('NFD')) }));

/** What is written on to the next word: "and", "the", "from". */
const LITTLE_WORDS = /^(?:(?:[ובהלכש]|מ(?=[\u05b4\u05b5]))[\u05b0-\u05bb]*)*$/;

const findStress = (word: string) => {
  const plain = withoutDots(word);
  const place = STRESS_OF_WORDS.find(
    (known) => plain.endsWith(known.word) && LITTLE_WORDS.test(plain.slice(0, -known.word.length)),
  )?.place;
  const form = toStressForm(word);
  return place ?? (EARLY_STRESS.some((ending) => ending.test(form)) ? 2 : 1);
};

/**
 * Loans keep their consonants together: "anglit", "alérgya". Of two shvas within any other word, the second
 * is said: "maftechot".
 */
const isLoan = (word: string) => STRESS_MARK.test(word) || /אנגל/.test(word.replace(/\P{L}/gu, ''));

const followsArticle = (word: string) =>
  /^(?:[הבל]\u05b7\u05bc?י\u05b0(?!לָה)|[הבלכ]\u05b7\u05bc?(?:[למנ]\u05b0\u05bc|[א-ת]\u05b0\u05bc[\u05c1\u05c2]?[אהע]))/.test(
    word,
  );

const closesSyllable = ({ letter, marks }: Letter) => letter !== 'י' && marks.includes(SHVA);

const isVowelVav = ({ letter, marks }: Pick<Letter, 'letter' | 'marks'>) =>
  letter === 'ו' && (marks === DAGESH || marks.includes(HOLAM));

const readWord = (word: string) => {
  const letters = splitLetters(word);
  const isNative = !isLoan(word);
  const sounds: string[] = [];
  const vowels: number[] = [];
  let marked: number | undefined;
  let hadVowel = true;
  const addVowel = (vowel: string) => {
    if (!vowel) return;
    vowels.push(sounds.length);
    sounds.push(vowel);
  };
  letters.forEach(({ letter, marks, geresh }, index) => {
    const isLast = index === letters.length - 1;
    const last = sounds.at(-1) ?? '';
    const vowel = [...marks].map((mark) => VOWELS[mark] ?? '').join('');
    const next = letters[index + 1];
    const startsWithU = index === 0 && marks === DAGESH;
    if (isVowelVav({ letter, marks }) && (!hadVowel || startsWithU)) {
      addVowel(marks === DAGESH ? 'u' : 'o');
      hadVowel = true;
      return;
    }
    // These only lengthen the vowel before them.
    const isDoubled = !marks && /[וי]/.test(letter) && letters[index - 1]?.letter === letter;
    const isSilent =
      (isDoubled && !(next && isVowelVav(next)) && (hadVowel || last === 'j')) ||
      (letter === 'ה' && isLast && index > 0 && /^\u05bc?$/.test(marks)) ||
      (!marks && letter === 'י' && /[ie]/.test(last) && !(next && isVowelVav(next)));
    if (isSilent) return;

    let consonant = CONSONANTS[letter]!;
    if (geresh) consonant = WITH_GERESH[letter] ?? consonant;
    else if (marks.includes(SIN_DOT)) consonant = 's';
    else if (marks.includes(DAGESH)) consonant = WITH_DAGESH[letter] ?? consonant;
    // Two vowels are kept apart by a little stop.
    if (!consonant && vowel && /[aeiou]/.test(last)) consonant = '?';

    const isFurtive = isLast && index > 0 && marks.includes(PATAH) && 'חעה'.includes(letter);
    const isShortE =
      marks.includes(SHVA) &&
      ((next?.letter === letter && next.marks) ||
        (letter === 'ט' && next?.letter === 'ת') ||
        // "hamenahel", "layeladim", "hashe'ela"
        (index === 1 && followsArticle(word)) ||
        (isNative &&
          index > 1 &&
          (next?.marks || letters[index + 2]) &&
          closesSyllable(letters[index - 1]!)) ||
        (index === 0 && (SONOROUS.includes(letter) || /[אהע]/.test(next?.letter ?? ''))));
    if (isFurtive) addVowel('a');
    if (consonant && !(isFurtive && /[?h]/.test(consonant))) sounds.push(consonant);
    if (!isFurtive) addVowel(isShortE ? 'e' : vowel);
    // The vowel may stand in the next letter.
    if (STRESS_MARK.test(marks)) marked = vowels.length - (vowel ? 1 : 0);
    hadVowel = Boolean(vowel) || marks.includes(SHVA);
  });
  const stressed = vowels[marked ?? vowels.length - findStress(word)] ?? vowels[0];
  return `[[${sounds.map((sound, index) => (index === stressed ? `'${sound}` : sound)).join('|')}]]`;
};

export const hasVowelPoints = (text: string) => /[\u05b0-\u05bc\u05c7]/.test(text);

/** Pointed Hebrew as the synthesiser's names for sounds, with the stress. */
export const toHebrewReading = (text: string) =>
  text
    .normalize('NFD')
    .replace(/\u05be/g, ' ')
    .replace(/(?<=[א-ת\u05b0-\u05c7])["\u05f4](?=[א-ת])/g, '')
    .replace(/[א-ת\u05ab\u05b0-\u05c7'\u05f3\u2019]+/g, readWord);
