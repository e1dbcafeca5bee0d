/*
 * Turns digits, signs and short units in German text into what a voice should say, as a list of
 * patterns with callbacks. Many patterns capture up to two words before the number, and by these
 * the callbacks choose the ending of an ordinal or the form of "ein". Plain amounts keep their
 * digits, while ordinals, a counted 1 and the hundreds of years become words. Genders come from a
 * word table that is read when the first noun is looked up, and then kept for later calls.
 */
import { toCardinal, toOrdinal } from 'n2words/de-DE';
import { readTable } from '../../learning/readTable';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, createTelephoneRule, splitAmount, toAlternatives } from '../amounts';

/**
 * Must stay in calendar order, as a month is found by its number less one. The names also go into
 * the pattern for days such as "3. Mai".
 */
const MONTHS =
  'Januar Februar März April Mai Juni Juli August September Oktober November Dezember'.split(' ');

/**
 * `one` has no article, because `sayOne` chooses it by gender and by the words before.
 */
type Counted = readonly [one: string, many: string];

const EURO: Counted = ['Euro', 'Euro'];
/**
 * The rule for a sign before the amount looks up €, $, £ and ¥ without a fallback, so these four
 * keys must stay.
 */
const CURRENCIES: Record<string, Counted> = {
  '€': EURO,
  EUR: EURO,
  Euro: EURO,
  $: ['Dollar', 'Dollar'],
  '£': ['Pfund', 'Pfund'],
  '¥': ['Yen', 'Yen'],
  CHF: ['Franken', 'Franken'],
};

const UNITS: Record<string, Counted> = {
  km: ['Kilometer', 'Kilometer'],
  'km/h': ['Kilometer pro Stunde', 'Kilometer pro Stunde'],
  m: ['Meter', 'Meter'],
  'm²': ['Quadratmeter', 'Quadratmeter'],
  qm: ['Quadratmeter', 'Quadratmeter'],
  cm: ['Zentimeter', 'Zentimeter'],
  kg: ['Kilo', 'Kilo'],
  g: ['Gramm', 'Gramm'],
  l: ['Liter', 'Liter'],
  ml: ['Milliliter', 'Milliliter'],
  h: ['Stunde', 'Stunden'],
  Std: ['Stunde', 'Stunden'],
  'Std.': ['Stunde', 'Stunden'],
  min: ['Minute', 'Minuten'],
  Min: ['Minute', 'Minuten'],
  'Min.': ['Minute', 'Minuten'],
  '°': ['Grad', 'Grad'],
  '°C': ['Grad', 'Grad'],
  ct: ['Cent', 'Cent'],
};

/** The two words before a number. */
const BEFORE = '(?<=((?:\\p{L}+,? )?(?:\\p{L}+,? )?))';

/**
 * Stems only, to which ENDINGS adds letters: "dies" and "e" ask for "dritte", "dies" and "em" for
 * "dritten".
 */
const DETERMINER = '(?:d|dies|jed|(?:[dsmk]?ein|ihr|unser))';

/** How an ordinal ends behind these words. */
const ENDINGS: readonly (readonly [before: RegExp, ending: string])[] = [
  [/\b(?:in|an|auf|aus|bei|mit|nach|seit|von|vor|zu) der $/i, 'en'],
  [new RegExp(`\\b(?:der|jeder|die|das|${DETERMINER}e) $`, 'i'), 'e'],
  [new RegExp(`\\b(?:[ai]m|vom|zu[mr]|beim|${DETERMINER}e[mnrs]) $`, 'i'), 'en'],
];
const BEHIND_NO_DETERMINER = /\b(?:ab|bis|nach|seit|und|von|vor) $/i;

/**
 * Number("0") is falsy, so zero has its own word. The last "e" makes way for the ending: "dritte"
 * and "en" give "dritten".
 */
const sayOrdinal = (place: string, ending: string) =>
  (Number(place) ? toOrdinal(Number(place)) : 'nullte').replace(/e$/, ending);

/**
 * The first match wins, so the order of ENDINGS matters: "in der " fits the second entry too,
 * which would give "e" instead of "en".
 */
const findEnding = (before: string) => ENDINGS.find(([words]) => words.test(before))?.[1];

/**
 * A day always gets an ending, even where `findEnding` has none: "ab 3. Mai" becomes "ab dritten
 * Mai", and "3. Mai" alone "dritter Mai".
 */
const sayDay = (day: string, before: string) =>
  sayOrdinal(day, findEnding(before) ?? (BEHIND_NO_DETERMINER.test(before) ? 'en' : 'er'));

let genders: Map<string | undefined, string | undefined> | undefined;

const findGender = (noun: string) => {
  genders ??= new Map(
    readTable('en-US_de-DE', 'words.tsv').map(({ learn, gender }) => [learn, gender]),
  );
  // A listed noun without a gender gives undefined here, and is not guessed by its ending.
  if (genders.has(noun)) return genders.get(noun);
  if (/(?:e|ung|[hk]eit|ion)$/.test(noun)) return 'f';
  return /(?:er|ling|or)$/.test(noun) ? 'm' : 'n';
};

/** What is counted mostly stands behind a verb: "Ich habe einen Bruder." */
const sayOne = (noun: string, before: string) => {
  // The hour is "ein Uhr", although the noun is feminine.
  if (noun === 'Uhr') return 'ein';
  const gender = findGender(noun);
  // Behind these the dative is taken: "mit 1 Katze" gives "mit einer Katze".
  if (/\b(?:aus|bei|in|mit|nach|seit|von|vor|zu) $/i.test(before)) {
    return gender === 'f' ? 'einer' : 'einem';
  }
  if (gender === 'f') return 'eine';
  // Only the masculine differs as an object. With nothing before it, or behind "ist", "und" or
  // "war", the noun is taken for a subject and keeps "ein".
  return gender === 'm' && before && !/\b(?:ist|und|war) $/.test(before) ? 'einen' : 'ein';
};

/**
 * Only a bare "1" is singular: "1,5 h" gives "1,5 Stunden".
 */
const count = (amount: string, [one, many]: Counted, before: string) =>
  amount === '1' ? `${sayOne(one, before)} ${one}` : `${sayAmount(amount)} ${many}`;

/** The voice knows numbers, but none of the signs between thousands. */
const sayAmount = (amount: string) => {
  const { whole, decimals } = splitAmount(amount);
  return decimals ? `${whole},${decimals}` : whole;
};

const sayPrice = (amount: string, currency: Counted, before: string) => {
  const { whole, decimals } = splitAmount(amount);
  // Two decimals are cents; an amount with none, or with another number of them, is counted like a
  // unit.
  if (decimals.length !== 2) return count(amount, currency, before);
  const cents = Number(decimals);
  if (cents === 0) return count(whole, currency, before);
  if (Number(whole) === 0) return `${cents} Cent`;
  // "3,05 €" gives "3 Euro 5", as Number has dropped the zero. A whole of 1 is "ein" whatever
  // stands before.
  return `${whole === '1' ? 'ein' : whole} ${currency[1]} ${cents}`;
};

const sayYear = (year: string) => {
  // Only 1100 to 1999 are said in hundreds: 1984 gives "neunzehnhundert 84" and 1900 just
  // "neunzehnhundert". Others, such as 2024 or a short "84", stay as they are.
  if (!/^1[1-9]\d\d$/.test(year)) return year;
  const rest = Number(year.slice(2));
  return `${toCardinal(year.slice(0, 2))}hundert${rest ? ` ${rest}` : ''}`;
};

const sayTime = (hour: string, minutes: string) =>
  `${Number(hour) === 1 ? 'ein' : Number(hour)} Uhr${Number(minutes) ? ` ${Number(minutes)}` : ''}`;

const signs = toAlternatives(CURRENCIES);

/**
 * Narrow patterns stand before wide ones, and AMOUNT, which would also fit the digits of a date or
 * price, is last. BEFORE is a lookbehind, so its words reach the callback without being part of
 * what is replaced.
 */
export const germanNumbers: readonly WriteOutRule[] = [
  createTelephoneRule(toCardinal),
  [
    new RegExp(`${BEFORE}\\b(\\d\\d?)\\. ?(\\d\\d?)\\.(?: ?(\\d{4}|\\d\\d)\\b)?`, 'gu'),
    (_, before, day, month, year) => {
      // Undefined for a month such as 0 or 13, and then the callback returns undefined instead of
      // a date.
      const name = MONTHS[Number(month) - 1];
      return name && [sayDay(day!, before!), name, ...(year ? [sayYear(year)] : [])].join(' ');
    },
  ],
  [/\b(\d\d?)[:.](\d\d) ?(?:Uhr|h)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [/(?<=\bum )(\d\d?)\.(\d\d)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [/\b(\d\d?):(\d\d)\b/g, (_, hour, minutes) => sayTime(hour!, minutes!)],
  [/(?<=\d):(?=\d)/g, () => ' zu '],
  [
    new RegExp(`${BEFORE}\\b(\\d\\d?)\\.(?= ?(?:${MONTHS.join('|')})\\b)`, 'gu'),
    (_, before, day) => sayDay(day!, before!),
  ],
  // "im 3. Stock"; but "Ich habe 3. Und du?"
  [
    new RegExp(`${BEFORE}\\b(\\d\\d?)\\.(?=$| (\\p{L}+))`, 'gu'),
    (_, before, place, noun) => {
      // "ein" and its like do not show the gender, so the ordinal must: "ein 3. Kind" gives
      // "drittes", "mein 2. Versuch" "zweiter".
      const isBare = noun && /\b(?:[dsmk]?ein|ihr|unser) $/i.test(before!);
      const ending = isBare ? (findGender(noun) === 'n' ? 'es' : 'er') : findEnding(before!);
      return ending && sayOrdinal(place!, ending);
    },
  ],
  [
    new RegExp(`${BEFORE}([€$£¥]) ?(${AMOUNT})`, 'gu'),
    (_, before, sign, amount) => sayPrice(amount!, CURRENCIES[sign!]!, before!),
  ],
  [
    new RegExp(`${BEFORE}(${AMOUNT}) ?(${signs})(?!\\p{L})`, 'gu'),
    (_, before, amount, sign) => sayPrice(amount!, CURRENCIES[sign!]!, before!),
  ],
  // "Das kostet 3,50.", "Ich bin 1,80 groß."
  [/(?<=\bkoste(?:t|n) (?:nur )?)(\d+),(\d\d)\b/g, (_, euros, cents) => `${euros} ${cents}`],
  [
    /\b([12]),(\d\d)(?: ?m\b|(?= groß))/g,
    (_, metres, rest) => `${metres === '1' ? 'ein' : metres} Meter ${rest}`,
  ],
  [
    new RegExp(`${BEFORE}(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
    (_, before, amount, unit) => count(amount!, UNITS[unit!]!, before!),
  ],
  [
    new RegExp(`${BEFORE}\\b1(?= (?:\\p{Ll}+e[mnrs]? )?(\\p{Lu}\\p{L}+))`, 'gu'),
    (_, before, noun) => sayOne(noun!, before!),
  ],
  // Results: "Wir haben 3-1 gewonnen." Ranges rise.
  [/\b(\d)-(\d)\b/g, (_, ours, theirs) => (ours! >= theirs! ? `${ours} zu ${theirs}` : undefined)],
  [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' bis '],
  // "21-jährig"
  [/(?<=\d)-(?=\p{L})/gu, () => ' '],
  [/(?<=\d) ?x\b/g, () => ' mal'],
  // "1500 Euro" are no year.
  [/(?<=\b(?:Jahr|[Ss]eit) )\d{4}\b|(?<![\d.,])1[1-9]\d\d(?![.,]?\d| \p{Lu})/gu, sayYear],
  [new RegExp(AMOUNT, 'g'), (amount) => sayAmount(amount)],
];
