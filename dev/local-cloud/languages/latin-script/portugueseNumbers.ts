/*
 * Writes the numbers in a Portuguese text as words, by a list of pairs of pattern and replacement.
 * The patterns pick out phone numbers, dates, times, prices, measures and ordinals, and hand their
 * parts to the small helpers above the list, which nearly all end in `sayWhole`. Gender travels
 * along as an argument, since "um", "dois" and the hundreds change with what is counted. The order
 * of the list matters: the special patterns need to see digits before the last rule, which takes
 * any amount left, has turned them into words.
 */
import { toCardinal, toOrdinal } from 'n2words/pt-PT';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, LONG_NUMBER, splitAmount, toAlternatives } from '../amounts';
import { findCountedGender, type Gender } from './findGender';

const PAIR = 'en-US_pt-BR';

/**
 * Without a gender the masculine words stay as they are, so it is given just for feminine nouns
 * such as "hora" and "libra".
 */
type Counted = readonly [one: string, many: string, gender?: Gender];

const MONTHS =
  'janeiro fevereiro março abril maio junho julho agosto setembro outubro novembro dezembro'.split(
    ' ',
  );

const GRADES: Counted = ['grau', 'graus'];
/**
 * Looked up exactly as matched, and that pattern minds case, hence both "l" and "L". The ordinal
 * sign º may mean degrees here because an earlier rule has already taken "1º" to "10º".
 */
const UNITS: Record<string, Counted> = {
  km: ['quilômetro', 'quilômetros'],
  'km/h': ['quilômetro por hora', 'quilômetros por hora'],
  m: ['metro', 'metros'],
  'm²': ['metro quadrado', 'metros quadrados'],
  m2: ['metro quadrado', 'metros quadrados'],
  cm: ['centímetro', 'centímetros'],
  kg: ['quilo', 'quilos'],
  g: ['grama', 'gramas'],
  l: ['litro', 'litros'],
  L: ['litro', 'litros'],
  ml: ['mililitro', 'mililitros'],
  h: ['hora', 'horas', 'f'],
  hs: ['hora', 'horas', 'f'],
  min: ['minuto', 'minutos'],
  '°': GRADES,
  º: GRADES,
  '°C': GRADES,
  ºC: GRADES,
};

const DOLLARS: Counted = ['dólar', 'dólares'];
/**
 * The plural words are keys too, so that "5,50 reais" is read as a price and not as a plain
 * decimal.
 */
const CURRENCIES: Record<string, Counted> = {
  R$: ['real', 'reais'],
  reais: ['real', 'reais'],
  $: DOLLARS,
  US$: DOLLARS,
  dólares: DOLLARS,
  '€': ['euro', 'euros'],
  euros: ['euro', 'euros'],
  '£': ['libra', 'libras', 'f'],
  '¥': ['iene', 'ienes'],
};

/** What may stand behind a number without being counted by it. */
const UNCOUNTED = /^(?:[dn]?[ao]s?|agora|às?|era|está|já|mas|para|pra)$/i;

/** As in Brazil: "dezesseis", "mil e duzentos". */
const sayWhole = (whole: string, gender?: Gender): string => {
  // A leading zero or sixteen digits in a row mean a code rather than a quantity: "05" becomes
  // "zero cinco", while a lone "0" is still a number.
  if (/^0\d|\d{16}/.test(whole)) return [...whole].map((digit) => toCardinal(digit)).join(' ');
  // "Dezasseis" becomes "dezesseis". The "e" goes in where the hundreds are the last word: "mil
  // duzentos" gets it, "mil duzentos e cinquenta" doesn't.
  const words = toCardinal(whole)
    .replace(/deza(?=[sn])/, 'deze')
    .replace(/(?<=mil|milhão|milhões) (?=\S+entos$)/, ' e ');
  // This has to follow the step above, which looks for "entos". With 2200, "dois mil e duzentos"
  // becomes "duas mil e duzentas", but "dois milhões" keeps its "dois".
  return gender === 'f'
    ? words
        .replace(/um$/, 'uma')
        .replace(/dois(?! milh)/g, 'duas')
        .replaceAll('entos', 'entas')
    : words;
};

const say = (text: string, gender?: Gender) => {
  const { whole, sign, decimals } = splitAmount(text);
  if (!decimals) return sayWhole(whole, gender);
  // One or two decimals are said as one number, more of them digit by digit: "2,50" ends in
  // "cinquenta", "2,505" in "cinco zero cinco".
  const rest = decimals.length > 2 ? [...decimals] : [decimals];
  const name = sign === ',' ? 'vírgula' : 'ponto';
  return [sayWhole(whole), name, ...rest.map((part) => sayWhole(part))].join(' ');
};

const count = (text: string, [one, many, gender]: Counted) =>
  `${say(text, gender)} ${text === '1' ? one : many}`;

/**
 * Exactly two decimals are cents: "1,50" gives "um real e cinquenta", "5,00" just "cinco reais"
 * and "0,50" "cinquenta centavos". Other amounts, such as "1,5", are read as decimals.
 */
const sayPrice = (text: string, currency: Counted) => {
  const { whole, decimals } = splitAmount(text);
  if (decimals.length !== 2) return count(text, currency);
  // Going through a number drops the zero of "05", which `sayWhole` would otherwise say aloud.
  const cents = sayWhole(String(Number(decimals)));
  if (Number(whole) === 0) return `${cents} centavos`;
  return count(whole, currency) + (Number(decimals) ? ` e ${cents}` : '');
};

/**
 * "2:05" gives "duas e cinco" and "2:00" gives "duas horas"; zero and one take "hora".
 */
const sayTime = (hour: string, minutes = '') => {
  const hours = sayWhole(String(Number(hour)), 'f');
  if (Number(minutes)) return `${hours} e ${sayWhole(String(Number(minutes)))}`;
  return `${hours} ${Number(hour) > 1 ? 'horas' : 'hora'}`;
};

/**
 * The day comes first: "1/5" is "primeiro de maio". A month outside 1 to 12 has no name, and the
 * result is then undefined.
 */
const sayDate = (day: string, month: string, year?: string) => {
  const name = MONTHS[Number(month) - 1];
  const ofMonth = Number(day) === 1 ? 'primeiro' : sayWhole(String(Number(day)));
  return name && [ofMonth, name, ...(year ? [sayWhole(year)] : [])].join(' de ');
};

/** Digit by digit, and a 6 as half a dozen; only the number of a country or a town is one. */
const sayPhoneNumber = (digits: string) =>
  digits
    .replace('(', '')
    .replace('+', 'mais ')
    .replace(/(?<=\d)[() -]+(?=\d)/g, ', ')
    .replace(/\d+/g, (group, place: number) =>
      group.length === 2 && place < 10
        ? sayWhole(group)
        : [...group].map((digit) => (digit === '6' ? 'meia' : sayWhole(digit))).join(' '),
    );

/**
 * Covers signs behind an amount. Those in front are listed in the price pattern itself, and
 * whatever it matches must also be a key of `CURRENCIES`.
 */
const signs = toAlternatives(CURRENCIES);

/**
 * A date without a year needs "dia" or "em" before it, as "1/2" may be a fraction. Where a price
 * has a sign on both sides, the one behind wins: "$5 reais" is "cinco reais".
 */
export const portugueseNumbers: readonly WriteOutRule[] = [
  [LONG_NUMBER, sayPhoneNumber],
  [/\b(\d\d?)\/(\d\d?)\/(\d{4})\b/g, (_, day, month, year) => sayDate(day!, month!, year)],
  [/(?<=\b(?:dia|em) )(\d\d?)\/(\d\d?)\b/g, (_, day, month) => sayDate(day!, month!)],
  [/\b(\d\d?)(?::|h)(\d\d)(?:min|h)?\b/g, (_, hour, minutes) => sayTime(hour!, minutes)],
  [
    new RegExp(`((?:R|US)?\\$|[€£¥]) ?(${AMOUNT})(?: ?(${signs})(?! ?\\d))?(?!\\p{L})`, 'gu'),
    (_, before, text, behind) => sayPrice(text!, CURRENCIES[behind ?? before!]!),
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${signs})(?!\\p{L}| ?\\d)`, 'gu'),
    (_, text, sign) => sayPrice(text!, CURRENCIES[sign!]!),
  ],
  [
    /\b([12])[.,](\d\d) ?m\b/g,
    (_, metres, rest) => `${count(metres!, UNITS.m!)} e ${sayWhole(rest!)}`,
  ],
  // "dia 1º", "2º andar"; more than ten are degrees.
  [/\b([1-9]|10)(?:\.?[ºo]|°(?= de ))(?!\p{L})/gu, (_, place) => toOrdinal(Number(place))],
  [
    /\b([1-9]\d?)(?:\.?ª|a)(?!\p{L})/gu,
    (_, place) => toOrdinal(Number(place)).replace(/o(?= |$)/g, 'a'),
  ],
  [
    new RegExp(`(${AMOUNT}) ?(${toAlternatives(UNITS)})(?![\\p{L}\\d])`, 'gu'),
    (_, text, unit) => count(text!, UNITS[unit!]!),
  ],
  [/(?<=\d) ?%/g, () => ' por cento'],
  [new RegExp(`\\b1(?= de (?:${MONTHS.join('|')}))`, 'gi'), () => 'primeiro'],
  [
    /\b1\/2(?= (\p{L}+))/gu,
    (_, noun) => (findCountedGender(PAIR, '1', noun) === 'f' ? 'meia' : 'meio'),
  ],
  [/\b([13])\/4(?= d[aeo]\b)/g, (_, part) => (part === '1' ? 'um quarto' : 'três quartos')],
  [/(?<=\d) ?[-–] ?(?=\d)/g, () => ' a '],
  [/(?<=\d)\/(?=\d)/g, () => ' '],
  // The hour, whatever follows.
  [/(?<=(?:^|\s)(?:às?|as) )\d\d?(?![.,]?\d)/gi, (hour) => sayWhole(hour, 'f')],
  // "B2", "5G"
  [/(?<=\p{L})\d+|\d+(?=\p{L})/gu, (digits) => ` ${sayWhole(digits)} `],
  [
    new RegExp(`(${AMOUNT})(?=(?: (?:mil )?(\\p{L}+))?)`, 'gu'),
    (_, text, noun) =>
      say(text!, UNCOUNTED.test(noun ?? '') ? undefined : findCountedGender(PAIR, text!, noun)),
  ],
];
