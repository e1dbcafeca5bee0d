/*
 * Turns the figures in Dutch text into words, by a list of patterns with a replacement for each.
 * Dates, times, prices and measures come first, while their digits and signs are still there to be
 * recognised, and the last rule says any amount that is left. Most replacements go through a few
 * helpers that split an amount and say its parts with toCardinal.
 */
import { toOrdinal, toCardinal as toWord } from 'n2words/nl-NL';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, createTelephoneRule, splitAmount, toAlternatives } from '../amounts';

const MONTHS =
  'januari februari maart april mei juni juli augustus september oktober november december'.split(
    ' ',
  );

/**
 * The keys serve twice: as alternatives in the price pattern, where case counts, and to look up
 * what it matched. Each sign that may stand before an amount needs a key here too.
 */
const CURRENCIES: Record<string, string> = {
  '€': 'euro',
  EUR: 'euro',
  euro: 'euro',
  $: 'dollar',
  '£': 'pond',
  '¥': 'yen',
};

const UNITS: Record<string, string> = {
  km: 'kilometer',
  'km/u': 'kilometer per uur',
  m: 'meter',
  'm²': 'vierkante meter',
  m2: 'vierkante meter',
  cm: 'centimeter',
  kg: 'kilo',
  g: 'gram',
  gr: 'gram',
  l: 'liter',
  ml: 'milliliter',
  u: 'uur',
  min: 'minuten',
  '°': 'graden',
  '°C': 'graden',
  '%': 'procent',
};

/** The voice misreads what is written on to a hundred. */
const toCardinal = (amount: string | number) =>
  toWord(amount).replace(/(?<=acht|en|ig)(?=honderd)|(?<=honderd|duizend)(?=\S)/g, ' ');

/**
 * Years from 1100 to 1999 are counted in hundreds: "1984" becomes 19, "honderd" and 84, "1905"
 * ends in a plain five, and "1900" has nothing behind the hundreds. Others, such as "2024" or the
 * "24" of a short date, are said as ordinary numbers.
 */
const sayYear = (year: string) => {
  if (!/^1[1-9]\d\d$/.test(year)) return toCardinal(year);
  const rest = Number(year.slice(2));
  return `${toCardinal(year.slice(0, 2))}honderd${rest ? ` ${toCardinal(rest)}` : ''}`;
};

const sayAmount = (amount: string) => {
  const { whole, decimals } = splitAmount(amount);
  // "007"
  const words = /^0\d/.test(whole)
    ? [...whole].map((digit) => toCardinal(digit)).join(' ')
    : toCardinal(whole);
  // Decimals are said digit by digit, so "2,35" is "twee komma drie vijf".
  return decimals
    ? `${words} komma ${[...decimals].map((digit) => toCardinal(digit)).join(' ')}`
    : words;
};

const sayPrice = (amount: string, currency: string) => {
  const { whole, decimals } = splitAmount(amount);
  // Only two decimals are cents: "3,50" is "drie euro vijftig", "3,00" just "drie euro" and "0,50"
  // "vijftig cent". "1,5" is said with its comma.
  if (decimals.length !== 2) return `${sayAmount(amount)} ${currency}`;
  const cents = toCardinal(Number(decimals));
  if (Number(whole) === 0) return `${cents} cent`;
  return `${toCardinal(whole)} ${currency}${Number(decimals) ? ` ${cents}` : ''}`;
};

const sayTime = (hour: string, minutes: string) =>
  `${toCardinal(Number(hour))} uur${Number(minutes) ? ` ${toCardinal(Number(minutes))}` : ''}`;

const signs = toAlternatives(CURRENCIES);

/**
 * The order matters. The rule for " tot " would take the hyphens of a date, so dates stand above
 * it. It keeps the digits on both sides for the rules below: "3-5" becomes "3 tot 5", then "drie
 * tot vijf".
 */
export const dutchNumbers: readonly WriteOutRule[] = [
  createTelephoneRule(toCardinal),
  [
    /\b(\d\d?)([-/.])(\d\d?)\2(\d{4}|\d\d)\b/g,
    (_, day, _sign, month, year) => {
      // A month of 0 or above 12 has no name, and the result is then undefined instead of a date.
      const name = MONTHS[Number(month) - 1];
      return name && `${toCardinal(Number(day))} ${name} ${sayYear(year!)}`;
    },
  ],
  [/\b(\d\d?)[:.](\d\d) ?(?:uur|u)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [/(?<=\bom )(\d\d?)\.(\d\d)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [/\b(\d\d?)[:u](\d\d)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [
    new RegExp(`([€$£¥]) ?(${AMOUNT})(?:,-)?`, 'g'),
    (_, sign, amount) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${signs})(?!\\p{L})`, 'gu'),
    (_, amount, sign) => sayPrice(amount!, CURRENCIES[sign!]!),
  ],
  // "Dat kost 3,50.", "Ik ben 1,80 lang."
  [
    /(?<=\bkost(?:en)? (?:maar )?)(\d+),(\d\d)\b/g,
    (_, euros, cents) => `${toCardinal(euros!)} ${toCardinal(Number(cents))}`,
  ],
  [
    /\b([12]),(\d\d)(?: ?m\b|(?= lang))/g,
    (_, metres, rest) => `${toCardinal(metres!)} meter ${toCardinal(Number(rest))}`,
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
    (_, amount, unit) =>
      `${sayAmount(amount!)} ${amount === '1' ? UNITS[unit!]!.replace('minuten', 'minuut') : UNITS[unit!]}`,
  ],
  [/\b([1-9]\d*)(?:st|d)?e\b/g, (_, place) => toOrdinal(Number(place))],
  // Results: "We wonnen met 3-1." Ranges rise.
  [
    /\b(\d)-(\d)\b/g,
    (_, ours, theirs) =>
      ours! >= theirs! ? `${toCardinal(ours!)} ${toCardinal(theirs!)}` : undefined,
  ],
  [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' tot '],
  [/(?<!\S)-(?=\d)/g, () => 'min '],
  [/(?<=\d) ?x\b/g, () => ' keer'],
  // "21-jarige"
  [/(\d+)-(?=\p{L})/gu, (_, amount) => `${toCardinal(amount!)} `],
  [/(?<![\d.,])[12]\d{3}(?![.,]?\d)/g, sayYear],
  // "B1"
  [/(?<=\p{L})\d+/gu, (amount) => ` ${sayAmount(amount)}`],
  [new RegExp(AMOUNT, 'g'), sayAmount],
];
