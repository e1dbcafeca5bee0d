/*
 * Turns numbers in Russian text into words: phones, dates, times, years, ordinals, prices, units
 * and bare amounts. Each rule pairs a pattern with a function for the words, and some of these
 * functions give undefined where they have no reading. The patterns capture the word before the
 * number and often the noun after it; case and gender are judged from these, and the helpers of
 * russianWords build the result. The list goes from narrow patterns to the broad one for bare
 * amounts at its end, so the place of a new rule matters.
 */
import type { WriteOutRule } from '../../media/WriteOutRule';
import { AMOUNT, LONG_NUMBER, splitAmount, toAlternatives } from '../amounts';
import { type Agreement, type Case, count, countThings, type Ending, order } from './russianWords';

/**
 * In the genitive, as after a day. The index is the month's number minus one, which sayDate relies
 * on, so the order must stay.
 */
const MONTHS =
  'января февраля марта апреля мая июня июля августа сентября октября ноября декабря'.split(' ');

/**
 * Four forms, split at the spaces by countThings: after 1, after 2 to 4, after the rest, and the
 * dative, from which it also builds the instrumental and the prepositional.
 */
const DOLLARS = 'доллар доллара долларов долларам';
const EUROS = 'евро евро евро евро';
const ROUBLES = 'рубль рубля рублей рублям';
/**
 * sayUnit looks among the values here, not the keys: a unit whose forms are listed has two
 * decimals read as a second number, as in "99,90 ₽".
 */
const MONEY: Record<string, string> = {
  '₽': ROUBLES,
  руб: ROUBLES,
  р: ROUBLES,
  рубля: ROUBLES,
  рублей: ROUBLES,
  $: DOLLARS,
  доллара: DOLLARS,
  долларов: DOLLARS,
  '€': EUROS,
  евро: EUROS,
  '£': 'фунт фунта фунтов фунтам',
  '¥': 'иена иены иен иенам',
};
const METRES = 'метр метра метров метрам';
const DEGREES = 'градус градуса градусов градусам';
/**
 * Two of the degree keys look alike but differ: one has a Latin C, the other a Cyrillic С.
 */
const UNITS: Record<string, string> = {
  ...MONEY,
  '%': 'процент процента процентов процентам',
  '°': DEGREES,
  '°C': DEGREES,
  '°С': DEGREES,
  км: 'километр километра километров километрам',
  м: METRES,
  см: 'сантиметр сантиметра сантиметров сантиметрам',
  кг: 'килограмм килограмма килограммов килограммам',
  г: 'грамм грамма граммов граммам',
  л: 'литр литра литров литрам',
  мл: 'миллилитр миллилитра миллилитров миллилитрам',
  ч: 'час часа часов часам',
  мин: 'минута минуты минут минутам',
  тыс: 'тысяча тысячи тысяч тысячам',
  млн: 'миллион миллиона миллионов миллионам',
};

/** The word before a number or a range of two, if there is one: it may ask for a case. */
const BEFORE = '(?:(?<=(?<!\\p{L})(\\p{L}+)[ \\u00a0](?:\\d+(?:[-–]| и ))?)|)';
/**
 * Keeps a match from starting inside a word or another number: in "3,14" the 14 can't be taken by
 * itself.
 */
const START = '(?<!\\p{L}|\\p{L}-|\\d|\\d[.,:])';
/**
 * A point or comma may follow, but not with a digit after it: "5." at the end of a sentence fits,
 * while the 5 of "5.3" doesn't.
 */
const END = '(?!-?\\p{L}|\\d|[.,:]\\d)';
/** A point before a price or a length is one of decimals. */
const NO_UNIT = '(?!\\.?\\d|[ \\u00a0]?(?:[%°€$£₽]|(?:руб\\p{L}*|р|к?[мг]|м?л)(?!\\p{L})))';
/** Who writes the time with a point has such a word before it. */
const AT = '(?<=(?<!\\p{L})(в|во|с|со|до|к|на|около|после)[ \\u00a0])';

const GENITIVE =
  /^(?:без|больше|более|для|до|из|менее|меньше|около|от|после|с|со|старше|младше|свыше)$/i;

/** By the word before the number and the ending of what is counted. */
const findCase = (before = '', noun = ''): Case | undefined => {
  // Must come before the test of GENITIVE, which has "с" too: "с 5 друзьями" is instrumental by
  // its noun, while "с 5 часов" falls through to the genitive.
  if (/^между$/i.test(before) || /[аяь]ми$/.test(noun)) return 'instrumental';
  if (/.[ая]х$/.test(noun)) return 'prepositional';
  if (/^ко?$/i.test(before) || /.[ая]м$/.test(noun)) return 'dative';
  // After "в" or "на" the result is undefined unless the noun's ending has told the case, and the
  // number then stays undeclined.
  return GENITIVE.test(before) ? 'genitive' : undefined;
};

/** Men whose words look like those of women, what doesn't change, and "2 ночи", which is a time. */
const MASCULINE = /^(?:..?|или|мужчин.|дедушк.|дяд.|пап.|юнош.|коллег.|кофе|такси|ночи)$/;
/**
 * Nouns in a soft sign can have either gender. "Новость" fits by its ending, and [^г] keeps out
 * the masculine "гость".
 */
const SOFT_FEMININE = /(?:[жчшщ]ь|[^г]ость|часть|дверь|кровать|тетрадь|площадь|лошадь|морковь)$/;

const agree = (digits: string, before?: string, noun = ''): Agreement => {
  const asked = findCase(before, noun);
  if (MASCULINE.test(noun)) return { asked };
  // After 2 the noun is in the genitive singular, where -ы or -и points to a feminine. For "2
  // книги" this gives "одна", which makes count turn "два" into "две".
  if (digits.endsWith('2')) return { asked, one: /[ыи]е?$/.test(noun) ? 'одна' : 'один' };
  if (/[ую]$/.test(noun)) return { asked, one: 'одну' };
  if (/[оеё]$/.test(noun)) return { asked, one: 'одно' };
  return { asked, one: /[ая]$/.test(noun) || SOFT_FEMININE.test(noun) ? 'одна' : 'один' };
};

/** "Полтора", "два с половиной", "три целых семь десятых". */
const sayDecimals = (whole: string, decimals: string, isFeminine: boolean) => {
  if (decimals === '5' && whole === '1') return isFeminine ? 'полторы' : 'полтора';
  // "2,5" becomes "два с половиной", or "две" for a feminine. "0,5" goes on to the tenths below.
  if (decimals === '5' && whole !== '0')
    return `${count(whole, { one: isFeminine ? 'одна' : 'один' })} с половиной`;
  const parts = ['десятая десятых', 'сотая сотых', 'тысячная тысячных'][decimals.length - 1];
  if (!parts) return undefined;
  const [one, many] = parts.split(' ');
  // Drops zeros in front, which count would say aloud: "3,05" has the decimals "05", then "5", and
  // ends as "три целых пять сотых".
  const fraction = String(Number(decimals));
  return [
    countThings(whole, 'целая целых целых целых'),
    countThings(fraction, `${one} ${many} ${many} ${many}`),
  ].join(' ');
};

/**
 * Whole amounts, and money or metres with two decimals, take the case in `asked`. Other decimals
 * don't, as sayDecimals has no case. Decimals of "00" are left out after money and metres.
 */
const sayUnit = (amount: string, things: string, asked?: Case) => {
  const { whole, decimals } = splitAmount(amount);
  if (!decimals) return countThings(whole, things, asked);
  // "99,90 ₽", "1,80 м"
  if (decimals.length === 2 && (things === METRES || Object.values(MONEY).includes(things)))
    return countThings(whole, things, asked) + (Number(decimals) ? ` ${count(decimals)}` : '');
  const [one = '', few = '', many = ''] = things.split(' ');
  const said = sayDecimals(whole, decimals, one.endsWith('а'));
  // With a half, the noun goes by the whole number: "5,5 км" has "километров", but "2,5 км" and
  // "1,5 км" have "километра". Other fractions take the second form too, as in "5,7 км".
  const isWhole = decimals === '5' && /(?:[05-9]|1\d)$/.test(whole) && whole !== '0';
  return said && `${said} ${isWhole ? many : few}`;
};

const sayTime = (before: string | undefined, hour: string, minutes: string) => {
  const asked = findCase(before);
  // "07" becomes "7", or count would say the zero.
  const hours = String(Number(hour));
  if (Number(minutes)) return `${count(hours, { asked })} ${count(minutes, { asked })}`;
  return countThings(hours, 'час часа часов часам', asked).replace(/^од\S+ /, '');
};

const sayDay = (before: string | undefined, day: string, dash?: string) => {
  if (Number(day) > 31) return undefined;
  if (/^к$/i.test(before ?? '')) return order(day, 'ому');
  // After these words the day itself is named, "сегодня пятое мая"; elsewhere it tells when
  // something happens, "пятого мая". A dash after the month counts as naming too.
  const isNamed =
    /^(?:сегодня|сейчас|уже|скоро|завтра|послезавтра|вчера|это|был[оа]?|на|по|праздник)$/i;
  return order(day, dash || isNamed.test(before ?? '') ? 'ое' : 'ого');
};

const sayDate = (before: string | undefined, day: string, month: string, year?: string) => {
  // There is no name for month 0 or 13, and sayDay gives undefined for a day above 31. Either
  // makes the whole date undefined.
  const name = MONTHS[Number(month) - 1];
  const said = sayDay(before, day);
  return name && said && `${said} ${name}${year ? ` ${order(year, 'ого')} года` : ''}`;
};

const sayPhone = (text: string) => {
  // Years from and to, and a million.
  if (/^(?:\d{4}-|\d{1,3}(?: \d{3})+$)/.test(text)) return undefined;
  // Groups are cut from the end: eleven digits become 1, 3, 3, 2 and 2, and seven become 3, 2 and
  // 2. With fewer than seven the pattern doesn't fit, and they are cut into threes from the front.
  const groups = text
    .replace(/\D/g, '')
    .replace(/^(\d*?)(\d{3})?(\d{3})(\d\d)(\d\d)$/, '$1 $2 $3 $4 $5')
    .match(/\d{1,3}/g);
  const said = groups?.map((digits) => count(digits)).join(', ');
  return text.startsWith('+') ? `плюс ${said}` : said;
};

/** What is written on to a number, as in "3-го". */
const WRITTEN_ENDINGS: readonly [RegExp, Ending][] = [
  [/го$/, 'ого'],
  [/му$/, 'ому'],
  [/м$/, 'ом'],
  [/х$/, 'ых'],
  [/[ыи]е$/, 'ые'],
  [/е$/, 'ое'],
  [/я$/, 'ая'],
  [/ю$/, 'ую'],
  [/ей$/, 'ой'],
  [/й$/, 'ый'],
];

const sayOrdinal = (digits: string, written: string, noun = '') => {
  // These endings belong to cardinals: "5-ти" is "пяти" and "3-х" is "трёх". "90-х" is no such
  // case and goes on to "девяностых".
  if (/^(?:ти|ми|и)$/.test(written) || (written === 'х' && /^[2-4]$/.test(digits)))
    return count(digits, { asked: 'genitive' });
  // The first pattern that fits wins, so "ые" has to stand before "е" in the list, and "ей" before
  // "й".
  const ending = WRITTEN_ENDINGS.find(([pattern]) => pattern.test(written))?.[1];
  if (!ending) return undefined;
  // "90-е", "на 5-й улице"
  if (written === 'е' && /\d0$/.test(digits) && !noun.endsWith('е')) return order(digits, 'ые');
  return order(digits, ending === 'ый' && /[еиы]$/.test(noun) ? 'ой' : ending);
};

/** Things that are numbered, not counted, as long as they are one: "3 этаж", "на 2 курсе". */
const NUMBERED = 'этаж|класс|курс|век|подъезд|сезон|размер';
const NUMBERED_FEMININE =
  /^(?:школ|групп|квартир|недел|част|страниц|больниц|аудитори|комнат|лини|глав|сери|улиц)/;

const sayYear = (before: string | undefined, year: string, noun?: string) => {
  if (noun === 'год') return order(year, 'ый');
  if (noun === 'годом') return order(year, 'ым');
  // "В 2020 году" needs "двадцатом", "к 2020 году" needs "двадцатому".
  if (noun === 'году') return order(year, /^к$/i.test(before ?? '') ? 'ому' : 'ом');
  return order(year, 'ого');
};

/**
 * Without the flag `u`, \p{L} wouldn't mean a letter.
 */
const rule = (pattern: string, write: WriteOutRule[1]): WriteOutRule => [
  new RegExp(pattern, 'gu'),
  write,
];

/**
 * END keeps "мая" from matching the start of "маяк".
 */
const MONTH = `(?:${MONTHS.join('|')}|Марта)${END}`;
const MONEY_SIGN = '[$€£¥]';

export const russianNumbers: readonly WriteOutRule[] = [
  [LONG_NUMBER, sayPhone],
  rule(`${BEFORE}${START}(\\d\\d?)\\.(\\d\\d)\\.(\\d{4})${END}`, (_, before, day, month, year) =>
    sayDate(before, day!, month!, year),
  ),
  rule(`${BEFORE}${START}(\\d\\d?):(\\d\\d)(?: час\\p{L}*)?${END}`, (_, before, hour, minutes) =>
    sayTime(before, hour!, minutes!),
  ),
  rule(`${AT}(\\d\\d?)\\.([0-5]\\d)${END}${NO_UNIT}`, (_, before, hour, minutes) =>
    sayTime(before, hour!, minutes!),
  ),
  rule(`${BEFORE}${START}(\\d\\d?)\\.(0[1-9]|1[0-2])${END}${NO_UNIT}`, (_, before, day, month) =>
    sayDate(before, day!, month!),
  ),

  // The holiday, in a wish or by itself.
  rule('(?<=(?<!\\p{L})[Сс] )8(?= [Мм]арта(?:!|$))', () => 'восьмым'),
  rule(`^(\\d\\d?)(?= ${MONTH}(?: \\d{4})?(?: года)?\\P{L}*$)`, (_, day) => order(day!, 'ое')),
  // "С 5 по 10 мая", "до 15 числа".
  rule(
    `${START}(\\d\\d?)(?= числа${END}|(?<=(?<!\\p{L})[Сс]о? \\d+) (?:по|до) \\d\\d? (?:число|${MONTH}))`,
    (_, day) => order(day!, 'ого'),
  ),
  rule(`${BEFORE}${START}(\\d\\d?)(?= ${MONTH}(?:( [—–-] )|))`, (_, before, day, dash) =>
    sayDay(before, day!, dash),
  ),
  rule(`${BEFORE}${START}(\\d{4})(?= (год(?:а|у|ом|))${END})`, (_, before, year, noun) =>
    sayYear(before, year!, noun!),
  ),
  rule(`${BEFORE}${START}(\\d{4}) ?г${END}\\.?`, (_, before, year) => {
    // The short "г" hides its ending, so the word before decides: "в 2020 г." is read with "году".
    const noun = /^в$/i.test(before ?? '') ? 'году' : 'года';
    return `${sayYear(before, year!, noun)} ${noun}`;
  }),
  rule(
    `(?<=(?:январ|феврал|март|апрел|ма[йяе]|июн|июл|август|тябр|ноябр|декабр)\\p{L}* )(\\d{4})${END}`,
    (_, year) => `${order(year!, 'ого')} года`,
  ),
  rule(
    `(?<=(?<!\\p{L})([Вв]|[Сс]|[Дд]о|[Пп]осле) )((?:19|20)\\d\\d)${END}${NO_UNIT}(?! \\p{L}+(?:ов|ей|ек|ах|раз)${END})`,
    (_, before, year) => order(year!, /в/i.test(before!) ? 'ом' : 'ого'),
  ),

  rule(`${START}(\\d+)-?(\\p{Ll}{1,3})${END}(?:(?= (\\p{L}+))|)`, (_, digits, written, noun) =>
    sayOrdinal(digits!, written!, noun),
  ),
  rule(`${START}(\\d+)-(?=\\p{L}{4})`, (_, digits) =>
    count(digits!, { asked: 'genitive' })
      .replace(/^одного$/, 'одно')
      .replace(/(ст|девяност)а$/, '$1о')
      .replaceAll(' ', ''),
  ),
  rule(`${START}(\\d+)(?= (?:${NUMBERED})${END})`, (_, digits) => order(digits!, 'ый')),
  rule(`${START}([2-9](?= место${END})|\\d+(?= число${END}))`, (_, digits) => order(digits!, 'ое')),
  rule(
    `(?<=(?<!\\p{L})(?:[Вв]о?|[Нн]а) )(\\d+)(?= (?!ко?фе|купе)(\\p{L}+е)${END})`,
    (_, digits, noun) => order(digits!, NUMBERED_FEMININE.test(noun!) ? 'ой' : 'ом'),
  ),
  rule(
    `(?:(?<=(?:студент|учени)\\p{L}* )\\d|${START}(?:[5-9]|1\\d|20))(?= (?:${NUMBERED})а${END})`,
    (digits) => order(digits, 'ого'),
  ),

  rule('№ ?(?=\\d)', () => 'номер '),
  // Houses and classes: "7А".
  rule(
    `${START}(\\d+)([А-Г])${END}`,
    (_, digits, letter) => `${count(digits!)} ${{ А: 'а', Б: 'бэ', В: 'вэ', Г: 'гэ' }[letter!]}`,
  ),
  rule('(?<=^|[ (])[-−+](?=\\d)', (sign) => (sign === '+' ? 'плюс ' : 'минус ')),
  rule('(?<=\\d ?км)/ч', () => ' в час'),
  rule('(?<=\\d ?к?м)²', () => ' квадратных'),
  rule('(?<=\\d)[-–—](?=\\d)', () => ' '),
  rule(`${BEFORE}(${MONEY_SIGN}) ?(${AMOUNT})`, (_, before, sign, amount) =>
    sayUnit(amount!, UNITS[sign!]!, findCase(before)),
  ),
  rule(
    `${BEFORE}${START}(${AMOUNT})[ \\u00a0]?(${toAlternatives(UNITS)})${END}(?:\\.(?= \\p{Ll}))?(?:(?= (от) )|)`,
    (_, before, amount, sign, from) =>
      sayUnit(
        amount!,
        UNITS[sign!]!,
        from && /^в$/i.test(before ?? '') ? 'prepositional' : findCase(before),
      ),
  ),

  rule('(?<=(?<!\\p{L})[Вв] )1(?: час(?!\\p{L})|(?= (?:ночи|дня)))', () => 'час'),
  rule(`${BEFORE}${START}([2-4])(?= детей)`, (_, before, digits) =>
    findCase(before) ? undefined : ['двое', 'трое', 'четверо'][Number(digits) - 2],
  ),
  // "На 2 человек", "я вижу 2 друзей".
  rule(
    `(?<!-)${BEFORE}${START}([2-4])(?= (?:человек|\\p{L}+(?:ей|[ое]в))${END})`,
    (_, before, digits) => (findCase(before) ? undefined : count(digits!, { asked: 'genitive' })),
  ),
  rule(
    `${BEFORE}${START}(${AMOUNT})(?![\\p{L}\\d])(?:(?=([-–]\\d+)?[ \\u00a0](?:\\p{L}+[иы]х )?(\\p{L}+))|)`,
    (_, before, amount, range, noun) => {
      const { whole, decimals } = splitAmount(amount!);
      // "1-2 дня" has the noun of the second.
      const form = agree(range ? '2' : whole, before, noun);
      if (!decimals) return count(whole, form);
      // As one says one's temperature.
      if (!/.{4}/.test(noun ?? '') && /^(?:3[4-9]|4[0-2])$/.test(whole))
        return `${count(whole)} и ${count(decimals)}`;
      // A noun in -ы or -и is taken for a feminine: "1,5 минуты" gives "полторы", "1,5 часа" gives
      // "полтора".
      return sayDecimals(whole, decimals, /[ыи]$/.test(noun ?? ''));
    },
  ),
];
