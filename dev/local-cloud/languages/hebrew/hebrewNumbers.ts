/*
 * Rewrites digits in Hebrew text as pointed words, with a list of patterns and the functions that
 * word their matches. The writers for times, dates, amounts and counted things all rest on count,
 * which needs a gender because Hebrew numerals agree with what they count. That gender comes from
 * the unit, from the kind of number, or from a lookup of the noun that follows. The lookup table
 * is built from the course's words at first use and then kept for the life of the module.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { readTable } from '../../learning/readTable';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { toAlternatives } from '../amounts';

const HEBREW: LanguagePairCode = 'en-US_he-IL';

type Gender = 'm' | 'f';

const split = (words: string) => words.split(' ');

/** From 1 to 10. A noun of either gender takes the form that looks like the other one's. */
const ONES: Record<Gender, readonly string[]> = {
  f: split('אַחַת שְׁתַּיִם שָׁלוֹשׁ אַרְבַּע חָמֵשׁ שֵׁשׁ שֶׁבַע שְׁמוֹנֶה תֵּשַׁע עֶשֶׂר'),
  m: split('אֶחָד שְׁנַיִם שְׁלוֹשָׁה אַרְבָּעָה חֲמִשָּׁה שִׁשָּׁה שִׁבְעָה שְׁמוֹנָה תִּשְׁעָה עֲשָׂרָה'),
};
/** Before "ten" in 11 to 19, and in front of hundreds. */
const JOINED: Record<Gender, readonly string[]> = {
  f: split('אַחַת שְׁתֵּים שְׁלוֹשׁ אַרְבַּע חֲמֵשׁ שֵׁשׁ שְׁבַע שְׁמוֹנֶה תְּשַׁע'),
  m: split('אַחַד שְׁנֵים שְׁלוֹשָׁה אַרְבָּעָה חֲמִשָּׁה שִׁשָּׁה שִׁבְעָה שְׁמוֹנָה תִּשְׁעָה'),
};
const TEN: Record<Gender, string> = { f: 'עֶשְׂרֵה', m: 'עָשָׂר' };
/**
 * Starts at twenty, hence the "- 2" where it is read.
 */
const TENS = split('עֶשְׂרִים שְׁלוֹשִׁים אַרְבָּעִים חֲמִשִּׁים שִׁשִּׁים שִׁבְעִים שְׁמוֹנִים תִּשְׁעִים');
/**
 * From three to ten thousand, hence the "- 3" where it is read.
 */
const THOUSANDS = split('שְׁלֹשֶׁת אַרְבַּעַת חֲמֵשֶׁת שֵׁשֶׁת שִׁבְעַת שְׁמוֹנַת תִּשְׁעַת עֲשֶׂרֶת');
const ZERO = 'אֶפֶס';
const AND = 'וֶ';

/**
 * Returns the parts from large to small, and none for zero, so that a round number leaves no empty
 * part behind. 2345 gives four: two thousand, three hundred, forty, five.
 */
const countParts = (value: number, gender: Gender): string[] => {
  if (value >= 1e6) {
    const millions = Math.floor(value / 1e6);
    const name = 'מִילְיוֹן';
    // The number of millions goes through count and so may hold an "and" of its own. It is
    // masculine whatever is counted; only the remainder follows the given gender.
    const parts = millions === 1 ? [name] : [`${count(millions, 'm')} ${name}`];
    return [...parts, ...countParts(value % 1e6, gender)];
  }
  if (value >= 1000) {
    const thousands = Math.floor(value / 1000);
    // One and two thousand have words of their own, 3 to 10 take a special form with the plural,
    // and from 11 on a full count stands before the singular: 12,000 is "twelve" and "thousand".
    const name =
      thousands === 1
        ? 'אֶלֶף'
        : thousands === 2
          ? 'אַלְפַּיִם'
          : thousands <= 10
            ? `${THOUSANDS[thousands - 3]} אֲלָפִים`
            : `${count(thousands, 'm')} אֶלֶף`;
    return [name, ...countParts(value % 1000, gender)];
  }
  if (value >= 100) {
    const hundreds = Math.floor(value / 100);
    // The short list covers 100 and 200. From 300 on the index runs past its end, and the feminine
    // form is joined to the plural.
    const name = ['מֵאָה', 'מָאתַיִם'][hundreds - 1] ?? `${JOINED.f[hundreds - 1]} מֵאוֹת`;
    return [name, ...countParts(value % 100, gender)];
  }
  if (value >= 20) return [TENS[Math.floor(value / 10) - 2]!, ...countParts(value % 10, gender)];
  // Ten itself isn't built from two words: it falls through to the last entry of ONES.
  if (value > 10) return [`${JOINED[gender][value - 11]} ${TEN[gender]}`];
  return value ? [ONES[gender][value - 1]!] : [];
};

/** "And" stands before the last part alone. */
const count = (value: number, gender: Gender): string => {
  const parts = countParts(value, gender);
  // There are no parts only when the value is zero.
  const last = parts.pop() ?? ZERO;
  return parts.length ? `${parts.join(' ')} ${AND}${last}` : last;
};

/** "Two" before what is counted. */
const countThings = (value: number, gender: Gender) =>
  value === 2 ? { f: 'שְׁתֵּי', m: 'שְׁנֵי' }[gender] : count(value, gender);

/**
 * The keys are also the signs that the rule for amounts looks for, so a new entry is both
 * recognised and worded. Abbreviations are listed with the plain quotation mark and with the
 * Hebrew one, as texts have either.
 */
const UNITS: Record<string, readonly [one: string, many: string, gender: Gender]> = {
  ...Object.fromEntries(
    ['₪', 'ש"ח', 'ש״ח', 'שח'].map((sign) => [sign, ['שֶׁקֶל', 'שְׁקָלִים', 'm'] as const]),
  ),
  '€': ['אֶ֫יְרוֹ', 'אֶ֫יְרוֹ', 'm'],
  $: ['דּ֫וֹלָר', 'דּ֫וֹלָר', 'm'],
  '£': ['פָּאוּנְד', 'פָּאוּנְד', 'm'],
  '%': ['אָחוּז', 'אֲחוּזִים', 'm'],
  '°C': ['מַעֲלָה', 'מַעֲלוֹת', 'f'],
  '°': ['מַעֲלָה', 'מַעֲלוֹת', 'f'],
  'ק"מ': ['קִילוֹמֶ֫טֶר', 'קִילוֹמֶ֫טֶר', 'm'],
  'ק״מ': ['קִילוֹמֶ֫טֶר', 'קִילוֹמֶ֫טֶר', 'm'],
  km: ['קִילוֹמֶ֫טֶר', 'קִילוֹמֶ֫טֶר', 'm'],
  'ק"ג': ['קִ֫ילוֹ', 'קִ֫ילוֹ', 'm'],
  'ק״ג': ['קִ֫ילוֹ', 'קִ֫ילוֹ', 'm'],
  kg: ['קִ֫ילוֹ', 'קִ֫ילוֹ', 'm'],
  'ס"מ': ['סֶנְטִימֶ֫טֶר', 'סֶנְטִימֶ֫טֶר', 'm'],
  'ס״מ': ['סֶנְטִימֶ֫טֶר', 'סֶנְטִימֶ֫טֶר', 'm'],
  cm: ['סֶנְטִימֶ֫טֶר', 'סֶנְטִימֶ֫טֶר', 'm'],
};

/**
 * Must keep the order of MONTH_NAMES: a month found by name is turned into its position there, and
 * writeDate reads this list by that number.
 */
const MONTHS = split('יָ֫נוּאָר פֶ֫בְּרוּאָר מֵרְץ אַפְּרִיל מַאי י֫וּנִי י֫וּלִי א֫וֹגוּסְט סֶפְּטֶ֫מְבֶּר אוֹקְט֫וֹבֶּר נוֹבֶ֫מְבֶּר דֶּצֶ֫מְבֶּר');
const MONTH_NAMES = split(
  'ינואר פברואר מרץ אפריל מאי יוני יולי אוגוסט ספטמבר אוקטובר נובמבר דצמבר',
);

/** What is counted most, beside what the course has. */
const COUNTED = 'שקל אירו יורו דולר אחוז גרם קילו ליטר מטר קילומטר סנטימטר'.split(' ');

let genders: Map<string, Gender | undefined> | undefined;

const findGender = (noun: string): Gender | undefined => {
  // In a Map the last entry for a key wins. Reversing the rows therefore lets the first row of the
  // table decide, and the entries added behind them override the course.
  genders ??= new Map(
    [
      ...readTable(HEBREW, 'words.tsv').toReversed(),
      { learn: 'איש', plural: 'אנשים', gender: 'm' },
      ...COUNTED.map((learn) => ({ learn, plural: `${learn}ים`, gender: 'm' })),
    ].flatMap(({ learn = '', plural = learn, gender }) =>
      // Also what has none: עד is "until" before it is a witness.
      [learn, plural].map((text) => [text, gender as Gender | undefined] as const),
    ),
  );
  // A word that is listed without a gender is judged by its ending too, just like an unknown one.
  // The ending needs at least two characters before it.
  return genders.get(noun) ?? (/..ות$/.test(noun) ? 'f' : /..ים$/.test(noun) ? 'm' : undefined);
};

const LITTLE_WORDS: Record<string, string> = {
  ...{ ב: 'בֶּ', ה: 'הַ', ו: AND, כ: 'כֶּ', ל: 'לֶ', מ: 'מֶ', ש: 'שֶׁ' },
};
/**
 * One or two prefixed letters, perhaps with a hyphen, that don't continue a word. The group is
 * there even when nothing matches, so the writers that use it get `little` first, undefined if
 * absent.
 */
const LITTLE = '(?:(?<![א-ת])([ובהלכמש]{1,2})-?)?';
/**
 * Holds exactly one capturing group, which the writers' parameters count on. The form with commas
 * is tried first, or "1,234" would match as "1".
 */
const NUMBER = '(\\d{1,3}(?:,\\d{3})+|\\d+)';

const addVowels = (little = '') => [...little].map((letter) => LITTLE_WORDS[letter]).join('');
const toNumber = (digits: string) => Number(digits.replaceAll(',', ''));
const spell = (digits: string) =>
  [...digits].map((digit) => (digit === '0' ? ZERO : ONES.f[Number(digit) - 1])).join(' ');

const writeAmount = (digits: string, cents: string | undefined, sign: string) => {
  const [one, many, gender] = UNITS[sign]!;
  const value = toNumber(digits);
  const isMoney = /[₪ש€$£]/.test(sign);
  // The plural is for 2 to 10; above that, and for zero, the singular follows the number. One is
  // handled below, where the noun comes first.
  const name = value > 10 || value === 0 ? one : many;
  // Decimals of a measure are read digit by digit: 2.05 is "two point zero five".
  if (cents && !isMoney) return `${count(value, gender)} נְקֻדָּה ${spell(cents)} ${one}`;
  const whole = value === 1 ? `${one} ${ONES[gender][0]}` : `${countThings(value, gender)} ${name}`;
  // Covers missing cents, which give NaN, as well as "00".
  if (!Number(cents)) return whole;
  // A single digit means tens: the 5 of "3.5" is padded to 50.
  const rest = count(Number(cents!.padEnd(2, '0')), 'f');
  // 25 has an "and" inside already and gets no second one, whereas 50 needs it to be tied to the
  // whole.
  return `${whole} ${rest.includes(AND) ? '' : AND}${rest}`;
};

const writeTime = (little: string | undefined, hours: string, minutes: string) => {
  const [hour, minute] = [Number(hours), Number(minutes)];
  if (hour > 24 || minute > 59) return undefined;
  // The words for a quarter and a half bring their own "and", and are used up to twelve o'clock
  // only: 8:30 is "eight and a half", 15:30 is "fifteen and thirty".
  const short = hour <= 12 ? { 15: 'וָרֶ֫בַע', 30: 'וָחֵ֫צִי' }[minute] : undefined;
  const rest = short ?? (minute ? AND + count(minute, 'f') : '');
  return `${addVowels(little)}${count(hour, 'f')} ${rest}`.trimEnd();
};

/**
 * A day takes "on the" rather than "on", so the vowel of the ב is changed after the prefix is
 * written.
 */
const writeDay = (little: string | undefined, day: string) =>
  addVowels(little).replace('בֶּ', 'בַּ') + count(Number(day), 'm');

/** "26 in December" */
const writeDate = (little: string | undefined, day: string, month: string, year?: string) => {
  const name = MONTHS[Number(month) - 1];
  // A month outside 1 to 12 has no name, and day 0 or above 31 is refused, so "45/80" isn't worded
  // as a date.
  if (!name || Number(day) > 31 || !Number(day)) return undefined;
  const date = `${writeDay(little, day)} בֶּ${name}`;
  const whole = year?.length === 2 ? `20${year}` : year;
  return whole ? `${date} ${count(Number(whole), 'f')}` : date;
};

const writeCounted = (little: string | undefined, digits: string, noun: string, plain: string) => {
  // The noun is tried as written before a leading ה is taken for "the", since that letter may
  // belong to the word.
  const gender = findGender(plain) ?? findGender(plain.replace(/^ה/, ''));
  if (!gender) return undefined;
  const value = toNumber(digits);
  // For one, the noun was part of the match and is written again before the numeral. Otherwise it
  // was only looked at and stays in the text, so the result ends in a space.
  return value === 1
    ? `${addVowels(little)}${noun} ${ONES[gender][0]}`
    : `${addVowels(little)}${countThings(value, gender)} `;
};

const rule = (pattern: string, write: WriteOutRule[1]): WriteOutRule => [
  new RegExp(pattern, 'g'),
  write,
];

/**
 * The order runs from the specific to the general. The last pattern takes any digits, so ahead of
 * the others it would break up times, dates and amounts. In a range only the first number is
 * replaced, with the gender of the noun behind the second, and that second number is left for the
 * patterns further down. Plain numbers longer than nine characters, commas included, are spelled
 * digit by digit.
 */
export const hebrewNumbers: readonly WriteOutRule[] = [
  // Telephone numbers
  rule('(?<!\\d)(?:\\+\\d{1,3}|0\\d{1,2})(?:[- ]?\\d){7,9}(?![\\d:/]|\\.\\d)', (digits) =>
    spell(digits.replace(/\D/g, '')),
  ),
  rule(`${LITTLE}(?<![\\d.:])(\\d{1,2}):(\\d{2})(?!\\d)`, (_, little, hours, minutes) =>
    writeTime(little, hours!, minutes!),
  ),
  rule(
    `${LITTLE}(?<![\\d./])(\\d{1,2})[./](\\d{1,2})[./](\\d{4}|\\d{2})(?!\\d)`,
    (_, little, day, month, year) => writeDate(little, day!, month!, year),
  ),
  rule(`${LITTLE}(?<![\\d./])(\\d{1,2})/(\\d{1,2})(?![\\d/])`, (_, little, day, month) =>
    writeDate(little, day!, month!),
  ),
  // Of a month named as such, which without its day might be another word: במאי is a director too.
  rule(
    `${LITTLE}(?<!\\d)(\\d{1,2}) ?[בל](${MONTH_NAMES.join('|')})(?![א-ת])`,
    (_, little, day, month) => writeDate(little, day!, String(MONTH_NAMES.indexOf(month!) + 1)),
  ),
  rule(`${LITTLE}(?<!\\d)(\\d{1,2})(?= ב?חודש(?![א-ת]))`, (_, little, day) =>
    writeDay(little, day!),
  ),
  rule(
    `${LITTLE}([₪€$£]) ?${NUMBER}(?:\\.(\\d{1,2}))?(?!\\d)`,
    (_, little, sign, digits, cents) => addVowels(little) + writeAmount(digits!, cents, sign!),
  ),
  rule(
    `${LITTLE}(?<![\\d.,])${NUMBER}(?:\\.(\\d{1,2}))? ?(${toAlternatives(UNITS)})(?![א-תa-z])`,
    (_, little, digits, cents, sign) => addVowels(little) + writeAmount(digits!, cents, sign!),
  ),
  rule(
    `(?<![\\d.,-])${NUMBER}[-–](?=\\d+(?![\\d-])(?: ([א-ת]+))?)`,
    (_, digits, noun = '') => `${count(toNumber(digits!), findGender(noun) ?? 'f')} עַד `,
  ),
  rule('(?<!\\S)-(?=\\d)', () => 'מִינוּס '),
  // "One" stands behind its noun.
  rule(`${LITTLE}(?<![\\d.,])(1) ([א-ת]+)`, (_, little, digits, noun) =>
    writeCounted(little, digits!, noun!, noun!),
  ),
  rule(`${LITTLE}(?<![\\d.,])${NUMBER} (?=([א-ת]+))`, (_, little, digits, noun) =>
    writeCounted(little, digits!, '', noun!),
  ),
  rule(
    `${LITTLE}(?<![\\d.,])${NUMBER}\\.(\\d+)`,
    (_, little, digits, rest) =>
      `${addVowels(little)}${count(toNumber(digits!), 'f')} נְקֻדָּה ${spell(rest!)}`,
  ),
  rule(`${LITTLE}${NUMBER}`, (_, little, digits) =>
    digits!.length > 9 ? spell(digits!) : addVowels(little) + count(toNumber(digits!), 'f'),
  ),
];
