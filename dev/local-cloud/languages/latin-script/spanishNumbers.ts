/*
 * Writes the numbers in a Spanish text as words, in one set of rules for Mexico and one for Spain.
 * `createRules` builds both, and they differ in what a bare "$" means and in how the first of a
 * month is said. Its patterns cut out prices, dates, times, measures and the like, and its inner
 * helpers put the words together, with `sayWhole` fitting them to the gender. The special rules
 * stand before the general ones: the last takes any amount that is left, and once digits are words
 * the others find nothing.
 */
import { toCardinal, toOrdinal } from 'n2words/es-MX';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, LONG_NUMBER, splitAmount, toAlternatives } from '../amounts';
import { findCountedGender, type Gender } from './findGender';

const PAIR = 'en-US_es-MX';

type Counted = readonly [one: string, many: string, gender?: Gender];

const MONTHS =
  'enero febrero marzo abril mayo junio julio agosto septiembre octubre noviembre diciembre'.split(
    ' ',
  );

const GRADES: Counted = ['grado', 'grados'];
/**
 * The keys are matched with their case, so "l" and "L" both need an entry. Degrees may be written
 * with º, since the ordinals up to ten are taken by an earlier rule.
 */
const UNITS: Record<string, Counted> = {
  km: ['kilómetro', 'kilómetros'],
  'km/h': ['kilómetro por hora', 'kilómetros por hora'],
  m: ['metro', 'metros'],
  'm²': ['metro cuadrado', 'metros cuadrados'],
  m2: ['metro cuadrado', 'metros cuadrados'],
  cm: ['centímetro', 'centímetros'],
  kg: ['kilo', 'kilos'],
  g: ['gramo', 'gramos'],
  l: ['litro', 'litros'],
  L: ['litro', 'litros'],
  ml: ['mililitro', 'mililitros'],
  h: ['hora', 'horas', 'f'],
  min: ['minuto', 'minutos'],
  '°': GRADES,
  º: GRADES,
  '°C': GRADES,
  ºC: GRADES,
};

const PESOS: Counted = ['peso', 'pesos'];
const DOLLARS: Counted = ['dólar', 'dólares'];
/**
 * `sayPrice` compares with this very object to choose "céntimos", so all keys for euros have to
 * share it.
 */
const EUROS: Counted = ['euro', 'euros'];
/**
 * The bare "$" is left out, because `createRules` adds it with its own meaning.
 */
const CURRENCIES: Record<string, Counted> = {
  US$: DOLLARS,
  USD: DOLLARS,
  dólares: DOLLARS,
  MXN: PESOS,
  pesos: PESOS,
  '€': EUROS,
  EUR: EUROS,
  euros: EUROS,
  '£': ['libra', 'libras', 'f'],
  '¥': ['yen', 'yenes'],
};

/** What may stand behind a number without being counted by it. */
const UNCOUNTED =
  /^(?:[aoyeu]|al|antes|como|con|cuando|del?|desde|después|el|ella?|en|entre|era|es|está|fue|hasta|hay|las?|les?|los?|más|me|menos|mi|muy|ni|no|nos|para|pero|por|porque|que|se|si|sin|sobre|son|su|también|te|tu|ya)$/i;

const sayWhole = (whole: string, gender?: Gender): string => {
  // Codes are said digit by digit: "007" is "cero cero siete". A lone "0" is not one of them.
  if (/^0\d|\d{16}/.test(whole)) return [...whole].map((digit) => toCardinal(digit)).join(' ');
  // "Veintiuno" has to be handled before "uno": the last step alone would make "veintiun mil",
  // without its accent. The lookahead also fits "millones".
  const words = toCardinal(whole)
    .replace('dieciseis', 'dieciséis')
    .replace(/veintiuno(?= mil)/, 'veintiún')
    .replace(/uno(?= mil)/, 'un');
  // 201 becomes "doscientas una", with both the hundreds and the end changed.
  if (gender === 'f') return words.replace(/uno$/, 'una').replace(/ientos/g, 'ientas');
  // Before a masculine noun 21 is "veintiún" and 31 "treinta y un". With no gender the number
  // stands by itself and keeps "uno".
  return gender ? words.replace(/veintiuno$/, 'veintiún').replace(/uno$/, 'un') : words;
};

/** Two by two, and the first three one by one where they are odd. */
const sayDigits = (digits: string) =>
  (digits.match(digits.length % 2 ? /^\d(?:\d\d)?|\d\d/g : /\d\d/g) ?? [])
    .map((part) => (part.length === 3 ? [...part] : [part]).map((each) => sayWhole(each)).join(' '))
    .join(' ');

const createRules = ({
  dollars,
  first,
}: {
  /**
   * What a bare "$" stands for; "US$" means dollars in both sets.
   */
  dollars: Counted;
  /**
   * The word for day 1, in dates with figures and before the name of a month.
   */
  first: string;
}): readonly WriteOutRule[] => {
  // A copy, so that the two sets don't overwrite each other's "$".
  const currencies: Record<string, Counted> = { ...CURRENCIES, $: dollars };
  const signs = toAlternatives(currencies);

  const say = (text: string, gender?: Gender) => {
    const { whole, sign, decimals } = splitAmount(text);
    if (!decimals) return sayWhole(whole, gender);
    // Up to two decimals make one number, longer ones are read digit by digit. A zero in front is
    // kept: "1,05" is "uno coma cero cinco".
    const rest = decimals.length > 2 ? [...decimals] : [decimals];
    const name = sign === ',' ? 'coma' : 'punto';
    return [sayWhole(whole), name, ...rest.map((part) => sayWhole(part))].join(' ');
  };
  // Masculine unless told otherwise, as no gender at all would give "uno kilómetro" for "1 km".
  // The singular needs exactly "1": "1,5 km" ends in "kilómetros".
  const count = (text: string, [one, many, gender = 'm']: Counted) =>
    `${say(text, gender)} ${text === '1' ? one : many}`;
  // Two decimals are cents: "5,50 €" is "cinco euros con cincuenta", "5,00 €" is "cinco euros" and
  // "0,50 €" is "cincuenta céntimos". With one decimal or more than two, the amount is read as a
  // decimal number.
  const sayPrice = (text: string, currency: Counted) => {
    const { whole, decimals } = splitAmount(text);
    if (decimals.length !== 2) return count(text, currency);
    const cents = sayWhole(String(Number(decimals)), 'm');
    if (Number(whole) === 0) return `${cents} ${currency === EUROS ? 'céntimos' : 'centavos'}`;
    return count(whole, currency) + (Number(decimals) ? ` con ${cents}` : '');
  };
  const sayDay = (day: string) => (Number(day) === 1 ? first : sayWhole(String(Number(day))));
  // Day before month, as in "2/5" for "dos de mayo". A month outside 1 to 12 gives undefined.
  const sayDate = (day: string, month: string, year?: string) => {
    const name = MONTHS[Number(month) - 1];
    return name && [sayDay(day), name, ...(year ? [sayWhole(year)] : [])].join(' de ');
  };

  return [
    [
      LONG_NUMBER,
      (digits) =>
        digits
          .replace('(', '')
          .replace('+', 'más ')
          .replace(/(?<=\d)[() -]+(?=\d)/g, ', ')
          .replace(/\d+/g, sayDigits),
    ],
    [/\b(\d\d?)\/(\d\d?)\/(\d{4})\b/g, (_, day, month, year) => sayDate(day!, month!, year)],
    [/(?<=\bel )(\d\d?)\/(\d\d?)\b/g, (_, day, month) => sayDate(day!, month!)],
    [
      /\b(\d\d?)(?::(\d\d)(?: ?h(?:rs?)?\b)?|\.(\d\d) ?h\b)/g,
      (_, hour, minutes, otherMinutes) => {
        // The minutes are in one of two groups, as a dot counts as a time just when "h" follows:
        // "8.30 h", but not "8.30".
        const minute = Number(minutes ?? otherMinutes);
        const hours = sayWhole(String(Number(hour)), 'f');
        if (minute === 0) return hours;
        // Below ten the minutes need "y": "8:05" is "ocho y cinco", "8:30" is "ocho treinta".
        return `${hours} ${minute < 10 ? 'y ' : ''}${sayWhole(String(minute))}`;
      },
    ],
    [/(?<=\d) ?([ap])\.? ?m\b\.?/gi, (_, half) => (/a/i.test(half!) ? ' a eme' : ' pe eme')],
    [
      new RegExp(`((?:US)?\\$|[€£¥]) ?(${AMOUNT})(?: ?(${signs})(?! ?\\d))?(?!\\p{L})`, 'gu'),
      (_, before, text, behind) => sayPrice(text!, currencies[behind ?? before!]!),
    ],
    [
      new RegExp(`(${AMOUNT}) ?(${signs})(?!\\p{L}| ?\\d)`, 'gu'),
      (_, text, sign) => sayPrice(text!, currencies[sign!]!),
    ],
    [
      /\b([12])[.,](\d\d) ?m\b/g,
      (_, metres, rest) => `${count(metres!, UNITS.m!)} ${sayWhole(rest!)}`,
    ],
    // "1º de mayo", "3er piso"; more than ten are degrees.
    [
      /\b([1-9]|10)(?:\.?º|°(?= de )|ro|do|er|to)(?!\p{L})(?=( (?!de )\p{L}{3})?)/gu,
      (_, place, noun) => {
        const words = toOrdinal(Number(place));
        // Before a noun, "primero" and "tercero" lose their "o": "3er piso" is "tercer piso". In
        // "1º de mayo" the lookahead rejects "de", so "primero" stays whole.
        return noun ? words.replace(/(?<=(?:prim|terc)er)o$/, '') : words;
      },
    ],
    [
      /\b([1-9]\d?)(?:\.?ª|[rd]?a)(?!\p{L})/gu,
      (_, place) => toOrdinal(Number(place), { gender: 'feminine' }),
    ],
    [
      new RegExp(`(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
      (_, text, unit) => count(text!, UNITS[unit!]!),
    ],
    [/(?<=\d) ?%/g, () => ' por ciento'],
    [new RegExp(`\\b1(?= de (?:${MONTHS.join('|')}))`, 'gi'), () => first],
    [
      /\b1\/2(?= (\p{L}+))/gu,
      (_, noun) => (findCountedGender(PAIR, '1', noun) === 'f' ? 'media' : 'medio'),
    ],
    [
      /\b([13])\/4(?= (?:de|kilo|litro|hora)s?\b)/g,
      (_, part) => (part === '1' ? 'un cuarto' : 'tres cuartos'),
    ],
    [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' a '],
    [/(?<=\d)\/(?=\d)/g, () => ' '],
    [/(?<=\blas? )\d\d?(?![.,]?\d)/gi, (hour) => sayWhole(hour, 'f')],
    // "B2", "5G"
    [/(?<=\p{L})\d+|\d+(?=\p{L})/gu, (digits) => ` ${sayWhole(digits)} `],
    [
      new RegExp(`(${AMOUNT})(?=(?: (?:mil )?(\\p{L}+))?)`, 'gu'),
      (_, text, noun) =>
        say(text!, UNCOUNTED.test(noun ?? '') ? undefined : findCountedGender(PAIR, text!, noun)),
    ],
  ];
};

/**
 * "$5" is "cinco pesos" here and "cinco dólares" in the set below.
 */
export const mexicanNumbers = createRules({ dollars: PESOS, first: 'primero' });

export const spanishNumbers = createRules({ dollars: DOLLARS, first: 'uno' });
