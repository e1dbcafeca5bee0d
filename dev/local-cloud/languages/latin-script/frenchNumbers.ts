/*
 * Turns the figures in French text into words, by a list of patterns that runs from telephone
 * numbers, dates and times down to any amount that is left. The helpers for prices, times and
 * measures meet in count, which says the number together with its noun, since a number ending in
 * "un" must agree with it. The genders for this come from the tables, which are only asked for
 * such numbers.
 */
import { toOrdinal, toCardinal as writeCardinal } from 'n2words/fr-FR';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, splitAmount, toAlternatives } from '../amounts';
import { getGenders } from './findGender';

const MONTHS =
  'janvier février mars avril mai juin juillet août septembre octobre novembre décembre'.split(' ');

/** The voice says the t of "quatre-vingt-deux" and "quatre-vingt-onze", which is silent. */
const silenceEighty = (words: string) => words.replace(/quatre-vingt-(?!un)/gi, 'quatre-vingts ');

/**
 * Numbers must be written through here and not by writeCardinal itself, or 82 would keep its
 * hyphen. 81 stays "quatre-vingt-un", so its ending can still become "une".
 */
const toCardinal = (amount: number | string) => silenceEighty(writeCardinal(amount));

/**
 * The first form already contains its number, the second is the bare noun that count puts behind
 * one.
 */
type Counted = readonly [one: string, many: string];

const EURO: Counted = ['un euro', 'euros'];
const METRE: Counted = ['un mètre', 'mètres'];
const HOUR: Counted = ['une heure', 'heures'];

const CURRENCIES: Record<string, Counted> = {
  '€': EURO,
  EUR: EURO,
  euro: EURO,
  euros: EURO,
  $: ['un dollar', 'dollars'],
  '£': ['une livre', 'livres'],
  '¥': ['un yen', 'yens'],
};

/**
 * Case counts in the pattern made of these keys, so "L" needs its own entry beside "l". No letter
 * or digit may follow a unit, which keeps "5 mois" from being metres.
 */
const UNITS: Record<string, Counted> = {
  km: ['un kilomètre', 'kilomètres'],
  'km/h': ['un kilomètre heure', 'kilomètres heure'],
  m: METRE,
  'm²': ['un mètre carré', 'mètres carrés'],
  m2: ['un mètre carré', 'mètres carrés'],
  cm: ['un centimètre', 'centimètres'],
  kg: ['un kilo', 'kilos'],
  g: ['un gramme', 'grammes'],
  l: ['un litre', 'litres'],
  L: ['un litre', 'litres'],
  ml: ['un millilitre', 'millilitres'],
  min: ['une minute', 'minutes'],
  mn: ['une minute', 'minutes'],
  '°': ['un degré', 'degrés'],
  '°C': ['un degré', 'degrés'],
  '%': ['un pour cent', 'pour cent'],
};

/**
 * Asked only about nouns that the tables lack; what has none of these endings counts as masculine.
 */
const FEMININE = /(?:tion|té|ette|[il]le|euse|ie|ée|ure|[ae]nce|ade|esse|ière|ine|che)s?$/;

/** Only what ends in one tells the gender: "vingt et une heures". */
const sayCounted = (whole: string, noun = '') => {
  const words = toCardinal(whole);
  // 1, 21 and 81 pass this test, but 11 and 71 end in "onze" and never change.
  if (!/(?:^|\D)un$/.test(words) || !noun) return words;
  const gender =
    getGenders('en-US_fr-FR').get(noun.toLowerCase()) ?? (FEMININE.test(noun) ? 'f' : 'm');
  return gender === 'f' ? `${words}e` : words;
};

const say = (amount: string, noun?: string) => {
  const { whole, sign, decimals } = splitAmount(amount);
  if (!decimals) return sayCounted(whole, noun);
  // Decimals are one number, "3,14" being "trois virgule quatorze", unless they begin with a zero,
  // which would be lost: "3,05" is split into 3, 0 and 5 and becomes "trois virgule zéro cinq".
  const rest = decimals.startsWith('0') ? [...decimals] : [decimals];
  return [whole, ...rest]
    .map((part) => toCardinal(part))
    .join(sign === ',' ? ' virgule ' : ' point ')
    .replace(/(?<= virgule .*) virgule /g, ' ');
};

const count = (amount: string, [one, many]: Counted) =>
  amount === '1' ? one : `${say(amount, many)} ${many}`;

const sayPrice = (amount: string, currency: Counted) => {
  const { whole, decimals } = splitAmount(amount);
  if (decimals.length !== 2) return count(amount, currency);
  const cents = toCardinal(Number(decimals));
  if (Number(whole) === 0) return `${cents} centimes`;
  // The whole is counted without its decimals, so "1,20" finds the singular: "un euro vingt".
  return count(whole, currency) + (Number(decimals) ? ` ${cents}` : '');
};

const sayTime = (hour: string, minutes = '') => {
  // Number drops a leading zero, without which "01" wouldn't equal the "1" that count compares
  // with, and "une heure" would be missed.
  const hours = Number(hour) === 0 ? 'zéro heure' : count(String(Number(hour)), HOUR);
  return hours + (Number(minutes) ? ` ${toCardinal(Number(minutes))}` : '');
};

const sayDate = (day: string, month: string, year?: string) => {
  // Without a name for the month, as in "3/14", the result is undefined. The year may be absent:
  // "1/5" is "premier mai".
  const name = MONTHS[Number(month) - 1];
  const spoken = Number(day) === 1 ? 'premier' : toCardinal(Number(day));
  return name && [spoken, name, ...(year ? [toCardinal(year)] : [])].join(' ');
};

/**
 * A leading zero is heard: "06" is "zéro six", "42" a single number.
 */
const sayPair = (digits: string) =>
  digits.startsWith('0')
    ? [...digits].map((digit) => toCardinal(digit)).join(' ')
    : toCardinal(digits);

const signs = toAlternatives(CURRENCIES);

/**
 * Rules that need a sign or unit stand above the last one, which would otherwise take their
 * digits. That one only looks ahead at the next word, to choose between "un" and "une", and leaves
 * it in the text.
 */
export const frenchNumbers: readonly WriteOutRule[] = [
  [/\bquatre-vingt-(?!une?\b)\p{L}+/giu, silenceEighty],
  // Telephone numbers, two by two.
  [
    /(?<![\d.,:/])(?:0\d|\+\d\d[ .-]?\d)(?:[ .-]?\d\d){4}(?!\d)/g,
    (digits) => {
      const [, country = '', rest = ''] = /^(\+\d\d)?(.*)$/.exec(digits.replace(/[ .-]/g, ''))!;
      // Behind a country code there are nine digits, so the first is said alone and four pairs
      // follow. A number beginning with 0 has ten, which make five pairs.
      const pairs =
        rest.length % 2 ? [rest[0]!, ...rest.slice(1).match(/../g)!] : rest.match(/../g)!;
      return [
        ...(country ? [`plus ${toCardinal(country.slice(1))}`] : []),
        ...pairs.map(sayPair),
      ].join(', ');
    },
  ],
  [/\b(\d\d?)[/.-](\d\d?)[/.-](\d{4})\b/g, (_, day, month, year) => sayDate(day!, month!, year)],
  [/(?<=\b(?:le|au|du) )(\d\d?)\/(\d\d?)\b/g, (_, day, month) => sayDate(day!, month!)],
  [new RegExp(`\\b1(?= (?:${MONTHS.join('|')}))`, 'gi'), () => 'premier'],
  [
    /\b([012]?\d)(?: ?[hH](?: ?([0-5]\d))?|:([0-5]\d))(?: ?h)?(?!\p{L})/gu,
    (_, hour, minutes, others) => sayTime(hour!, minutes ?? others),
  ],
  [/\b(\d+) ?€ ?(\d\d)\b/g, (_, euros, cents) => sayPrice(`${euros},${cents}`, EURO)],
  [
    new RegExp(`([€$£¥]) ?(${AMOUNT})`, 'g'),
    (_, sign, amount) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${signs})(?!\\p{L})`, 'gu'),
    (_, amount, sign) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  // "1,75 m", "1m75"
  [
    /\b([12])(?:,(\d\d) ?m| ?m ?(\d\d))\b/g,
    (_, metres, rest, other) => `${count(metres!, METRE)} ${toCardinal((rest ?? other)!)}`,
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
    (_, amount, unit) => count(amount!, UNITS[unit!]!),
  ],
  [/\b1(?:er|ᵉʳ)(?!\p{L})/gu, () => 'premier'],
  [/\b1(?:[èe]?re)(?!\p{L})/gu, () => 'première'],
  [
    /\b([1-9]\d*)(?:[eè]|[èe]me|nde?|ᵉ)(s?)(?!\p{L})/gu,
    (_, place, plural) => toOrdinal(Number(place)) + plural,
  ],
  [/\b1\/2(?!\d)/g, () => 'un demi'],
  [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' à '],
  [new RegExp(`(${AMOUNT})(?=(?: (\\p{L}+))?)`, 'gu'), (_, amount, noun) => say(amount!, noun)],
];
