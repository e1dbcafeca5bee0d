/*
 * Turns numbers, dates, times, prices and units in Italian text into words, as a list of patterns
 * with callbacks. The callbacks split an amount, write its parts as cardinals and join them with
 * the word for the unit, the currency or the decimal sign. Each cardinal passes through one helper
 * that puts spaces into long number words, and the last pattern takes the amounts that are left.
 */
import { toOrdinal, toCardinal as writeCardinal } from 'n2words/it-IT';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, LONG_NUMBER, splitAmount, toAlternatives } from '../amounts';
import { getGenders } from './findGender';

const MONTHS =
  'gennaio febbraio marzo aprile maggio giugno luglio agosto settembre ottobre novembre dicembre'.split(
    ' ',
  );

/**
 * The lookahead leaves the next number word unconsumed, so that it can be split in turn: in
 * "millenovecentosettanta" first "mille" matches before "nov", then "cento" before "sett". A final
 * "cento" stays as it is.
 */
const PART =
  /(?:cento|mille|mila)(?=uno|due|tr[eé]|quattro|cinque|sei|sett|ott|nov|dieci|undici|dodici|quattordici|quindici|sedici|dici[ao]|vent|quarant|cinquant|sessant)/gi;

/** The voice loses itself in long numbers: "mille novecento settanta". */
const part = (words: string) => words.replace(PART, '$& ');

const toCardinal = (amount: number | string) => part(writeCardinal(amount));

/**
 * Here `one` is said as it stands, article included, while `many` follows a number.
 */
type Counted = readonly [one: string, many: string];

const EURO: Counted = ['un euro', 'euro'];
const METRES: Counted = ['un metro', 'metri'];

const CURRENCIES: Record<string, Counted> = {
  '€': EURO,
  EUR: EURO,
  euro: EURO,
  $: ['un dollaro', 'dollari'],
  '£': ['una sterlina', 'sterline'],
  '¥': ['uno yen', 'yen'],
};

const UNITS: Record<string, Counted> = {
  km: ['un chilometro', 'chilometri'],
  'km/h': ['un chilometro all’ora', 'chilometri all’ora'],
  m: METRES,
  mt: METRES,
  'm²': ['un metro quadro', 'metri quadri'],
  mq: ['un metro quadro', 'metri quadri'],
  cm: ['un centimetro', 'centimetri'],
  kg: ['un chilo', 'chili'],
  g: ['un grammo', 'grammi'],
  gr: ['un grammo', 'grammi'],
  l: ['un litro', 'litri'],
  ml: ['un millilitro', 'millilitri'],
  h: ['un’ora', 'ore'],
  min: ['un minuto', 'minuti'],
  '°C': ['un grado', 'gradi'],
  '%': ['uno per cento', 'per cento'],
};

/** Words that stand behind a number without being counted by it. */
const UNCOUNTED = /^(?:a|al|alle|anche|che|con|da|di|e|è|ed|in|ma|non|o|per|più|si|sono|su)$/;

const say = (amount: string) => {
  const { whole, sign, decimals } = splitAmount(amount);
  if (!decimals) return toCardinal(whole);
  // Decimals that begin with zero are said digit by digit, as the zero would be lost in one
  // number: "3,05" gives "tre virgola zero cinque", but "3,25" "tre virgola venticinque".
  const rest = decimals.startsWith('0') ? [...decimals] : [decimals];
  return [whole, ...rest]
    .map((part) => toCardinal(part))
    .join(sign === ',' ? ' virgola ' : ' punto ');
};

/**
 * Only a bare "1" takes the singular: "1,5 kg" gives "uno virgola cinque chili".
 */
const count = (amount: string, [one, many]: Counted) =>
  amount === '1' ? one : `${say(amount)} ${many}`;

const sayPrice = (amount: string, currency: Counted) => {
  const { whole, decimals } = splitAmount(amount);
  // Only two decimals are cents; any others are said as a decimal number.
  if (decimals.length !== 2) return count(amount, currency);
  const cents = toCardinal(Number(decimals));
  if (Number(whole) === 0) return `${cents} centesimi`;
  // "3,50 €" gives "tre euro e cinquanta", "1,20 €" "un euro e venti", and "3,00 €" just "tre
  // euro".
  return count(whole, currency) + (Number(decimals) ? ` e ${cents}` : '');
};

/**
 * The result brings its own space, or an apostrophe without one, because the rule that calls this
 * also replaces the space behind the 1. The noun must come in lower case.
 */
const sayOne = (noun: string) => {
  // A noun that is not listed, or has no gender there, is feminine if it ends in "a".
  const isFeminine = (getGenders('en-US_it-IT').get(noun) ?? (/a$/.test(noun) ? 'f' : 'm')) === 'f';
  if (isFeminine) return /^h?[aeiou]/.test(noun) ? 'un’' : 'una ';
  // By the first sounds: "1 studente" gives "uno studente", "1 libro" "un libro".
  return /^(?:s[^aeiou]|z|gn|ps|y)/.test(noun) ? 'uno ' : 'un ';
};

/**
 * The hour is feminine, so 1 is "una" and not "uno"; "01:30" gives "una e trenta".
 */
const sayHour = (hour: string) => (Number(hour) === 1 ? 'una' : toCardinal(Number(hour)));

const sayTime = (hour: string, minutes: string) =>
  sayHour(hour) + (Number(minutes) ? ` e ${toCardinal(Number(minutes))}` : '');

const sayDate = (day: string, month: string, year?: string) => {
  // A month outside 1 to 12 has no name, and the result is then undefined.
  const name = MONTHS[Number(month) - 1];
  // Only the first of a month is an ordinal: "1/5/1970" gives "primo maggio mille novecento
  // settanta".
  const spoken = Number(day) === 1 ? 'primo' : toCardinal(Number(day));
  return name && [spoken, name, ...(year ? [toCardinal(year)] : [])].join(' ');
};

const toFeminine = (ordinal: string) => ordinal.replace(/o$/, 'a');

const signs = toAlternatives(CURRENCIES);

/**
 * Order matters: units stand ahead of the rule for a lone 1, which would also fit "1 kg", and
 * ordinals such as "il 3°" ahead of the one that makes "°" into "gradi".
 */
export const italianNumbers: readonly WriteOutRule[] = [
  [PART, (word) => `${word} `],
  // Many phones have no È at hand.
  [/(?<![\p{L}’'])e[’'](?=\s)/giu, () => 'è'],
  // Telephone numbers, digit by digit.
  [
    LONG_NUMBER,
    (digits) =>
      digits
        .split(/[() -]+/)
        .filter(Boolean)
        .map((part) => part.replace('+', 'più ').replace(/\d/g, (digit) => ` ${toCardinal(digit)}`))
        .join(',')
        .trim(),
  ],
  [/\b(\d\d?)[/.-](\d\d?)[/.-](\d{4})\b/g, (_, day, month, year) => sayDate(day!, month!, year)],
  [
    /(?<=\b(?:il |[dn]?[ea]?ll[’']|[adn][ea]l ))(\d\d?)\/(\d\d?)\b/g,
    (_, day, month) => sayDate(day!, month!),
  ],
  [new RegExp(`\\b1[°º]?(?= (?:${MONTHS.join('|')}))`, 'gi'), () => 'primo'],
  [/\b([012]?\d):([0-5]\d)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [
    /(?<=\b(?:[ad]?a?lle|le|ore|all[’']) ?)([012]?\d)[.,]([0-5]\d)\b/gi,
    (_, hour, minutes) => sayTime(hour!, minutes!),
  ],
  // "all’1", "l’1 e mezza"
  [/(?<=ll?[’']|\bla )1\b(?![°º])/g, () => 'una'],
  // "gli anni ’90"
  [/(?<!\p{L})[’'](?=\d\d\b)/gu, () => ''],
  [
    new RegExp(`([€$£¥]) ?(${AMOUNT})`, 'g'),
    (_, sign, amount) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${signs})(?!\\p{L})`, 'gu'),
    (_, amount, sign) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  [
    /\b([12])[.,](\d\d)(?: ?mt?\b)/g,
    (_, metres, rest) => `${count(metres!, METRES)} e ${toCardinal(rest!)}`,
  ],
  [/\b1\/2 (?:kg|chilo)\b/g, () => 'mezzo chilo'],
  [/(?<=\b(?:al|un) )kg\b/gi, () => 'chilo'],
  [/\b1\/2 (?=\p{L}+a\b)/gu, () => 'mezza '],
  [/\b1\/2\b/g, () => 'mezzo'],
  [
    new RegExp(`(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
    (_, amount, unit) => count(amount!, UNITS[unit!]!),
  ],
  // "il 3° piano"; but "Ci sono 30°."
  [
    /(?<=\b(?:[dn]?[ea]?l|il|un|mio|tuo|suo|[a-z]*ll[’']) ?)([1-9]\d?)[°º]|\b([1-9]\d?)[°º](?= (?!e |in |di |a |oggi|fuori|ma )\p{L}{2})/giu,
    (_, place, other) => toOrdinal(Number(place ?? other)),
  ],
  [/(?<=\d) ?[°º]/g, () => ' gradi'],
  [/\b([1-9]\d?)ª/g, (_, place) => toFeminine(toOrdinal(Number(place)))],
  [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' '],
  [
    /(?<![\d.,])1 (?=(\p{L}+))/gu,
    (_, noun) => (UNCOUNTED.test(noun!) ? undefined : sayOne(noun!.toLowerCase())),
  ],
  [new RegExp(AMOUNT, 'g'), (amount) => say(amount)],
];
