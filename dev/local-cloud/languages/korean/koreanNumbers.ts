import { toCardinal } from 'n2words/ko-KR';
import type { WriteOutRule } from '../../media/WriteOutRule';
import { toAlternatives } from '../amounts';

const TENS = ['', '열', '스물', '서른', '마흔', '쉰', '예순', '일흔', '여든', '아흔'];
const ONES = ['', '한', '두', '세', '네', '다섯', '여섯', '일곱', '여덟', '아홉'];

/** "이천이십사", as dates, prices and most measures have it. */
const toSino = (digits: string) =>
  toCardinal(digits.replaceAll(',', '')).replaceAll(' ', '').replace(/^억/, '일억');

/** "스물다섯", as ages and things are counted. */
const toNative = (digits: string) => {
  const number = Number(digits);
  if (number === 20) return '스무';
  return number > 0 && number < 100
    ? TENS[Math.floor(number / 10)]! + ONES[number % 10]!
    : undefined;
};

/** From fifty on, only years of life are counted so. */
const toCount = (digits: string) => (Number(digits) < 50 ? toNative(digits) : undefined);

/** "두세 명", "대여섯 명": neighbouring numbers that stand for "about". */
const ABOUT = ['', '한두', '두세', '서너', '네다섯', '대여섯', '예닐곱', '일고여덟', '여덟아홉'];

const COUNTED =
  '시간|명|개(?![월국년])|마리|번(?! ?(?:지|호|버스|출구|문제|선|방|홈|트랙|창구))|권|병(?![원동])|장|달(?!러)|대(?!\\d)|잔|그릇|송이|벌|켤레|군데|가지|곳|사람|자루|채|쌍|봉지|상자|박스|조각|판|통|컵|캔|접시|숟가락|끼|바퀴|줄|팀|살';

const DIGITS = [...'공일이삼사오육칠팔구'];

/** Number by number; a six is "륙" when it doesn't begin. */
const spellDigits = (digits: string) =>
  digits.replace(/\d/g, (digit) => DIGITS[Number(digit)]!).replace(/(?<=\S)육/g, '륙');

const toMonth = (month: string) => ({ 6: '유', 10: '시' })[Number(month)] ?? toSino(month);

const toDate = (_: string, year: string | undefined, month: string, day: string) =>
  `${year ? `${toSino(year)}년 ` : ''}${toMonth(month)}월 ${toSino(day)}일`;

const toHour = (hour: string) => (Number(hour) > 12 ? toSino(hour) : toNative(hour)) ?? '영';

const UNITS: Record<string, string> = {
  '%': '퍼센트',
  '℃': '도',
  '°C': '도',
  '°': '도',
  km: '킬로미터',
  kg: '킬로그램',
  cm: '센티미터',
  mm: '밀리미터',
  ml: '밀리리터',
  m: '미터',
  g: '그램',
  L: '리터',
  l: '리터',
};

const MONEY: Record<string, string> = {
  '₩': '원',
  '¥': '엔',
  $: '달러',
  '€': '유로',
  '£': '파운드',
};

const CENTS: Record<string, string> = { $: '센트', '€': '센트', '£': '펜스' };

/** What Koreans too write in Latin letters: the voice would turn to English for it. */
const LATIN: Record<string, string> = {
  BTS: '비티에스',
  'K-pop': '케이팝',
  'K-POP': '케이팝',
  KTX: '케이티엑스',
  MBTI: '엠비티아이',
  OK: '오케이',
  PC: '피시',
  SNS: '에스엔에스',
  TV: '티비',
};

export const koreanNumbers: readonly WriteOutRule[] = [
  // Telephones: "공일공 일이삼사 오륙칠팔".
  [
    /(?<!\d)(0\d{1,2}|1[568]\d\d)[- .]?(?:(\d{3,4})[- .]?)?(\d{4})(?!\d| ?[원명년])/g,
    (match, ...groups) =>
      /^0|-/.test(match)
        ? groups.slice(0, 3).filter(Boolean).map(spellDigits).join(', ')
        : undefined,
  ],
  [/(?<!\d)11[249](?=에|로|$)/g, spellDigits],
  [/(?<!\d)(\d{4})[-./] ?(\d{1,2})[-./] ?(\d{1,2})(?!\d)\.?/g, toDate],
  [/(?<![\d/])()(1[0-2]|0?[1-9])\/(3[01]|[12]\d|0?[1-9])(?![\d/])/g, toDate],
  [/(?<!\d)(\d{1,2})(?= ?월(?!요))/g, toMonth],
  [
    /(?<!\d)([01]?\d|2[0-4]):([0-5]\d)(?!\d)/g,
    (_, hour, minutes) =>
      `${toHour(hour)}시${Number(minutes) ? ` ${toSino(String(Number(minutes)))}분` : ''}`,
  ],
  [
    new RegExp(`(?<![\\d.,])(\\d)\\s?[~,–-]\\s?(\\d)(?= ?(?:시|${COUNTED}))`, 'g'),
    (_, from, to) => (Number(to) - Number(from) === 1 ? ABOUT[Number(from)] : undefined),
  ],
  [/(?<![\d.,])(\d{1,2})(?= ?(?:[~–-] ?\d{1,2} ?)?시(?!간|즌|리))/g, toHour],
  // "9시~6시", "월요일~금요일".
  [/(?<=[시분월일년원]|:\d\d)\s?[~–-]\s?(?=[\d월화수목금토일])/g, () => '부터 '],
  [/(?<=\()[월화수목금토일](?=\))/g, (day) => `${day}요일`],
  [
    /(?<![\d.,])([1-9])\s?[~,–-]\s?([1-9])(?= ?[가-힣])/g,
    (_, from, to) => (Number(to) - Number(from) === 1 ? spellDigits(from + to) : undefined),
  ],
  [/(?<=\d)\s?[~–-]\s?(?=\d+ ?[가-힣%])/g, () => '에서 '],
  [/(?<!\d)1(?= ?번째)/g, () => '첫'],
  [/(?<![\d.,])(\d{1,2})(?= ?살)/g, toNative],
  // "20대" are the twenties, "2대" two cars.
  [/(?<!\d)[1-9]0(?=대)/g, toSino],
  [new RegExp(`(?<![\\d.,])(\\d{1,2})(?= ?(?:[~–-] ?\\d{1,2} ?)?(?:${COUNTED}))`, 'g'), toCount],
  [
    /([₩$€£¥]) ?(\d[\d,]*)(?:\.(\d\d)(?!\d))?/g,
    (_, sign, whole, cents) =>
      toSino(whole) + MONEY[sign] + (Number(cents) ? ` ${toSino(cents)}${CENTS[sign] ?? ''}` : ''),
  ],
  [/(?<=\d ?)[€$£₩¥]/g, (sign) => MONEY[sign]],
  [/(?<=\d ?)(?:%|℃|°C?|k[mg]|[cm]m|ml|[mgLl])(?![A-Za-z])/g, (unit) => UNITS[unit]],
  [/(?<![\d가-힣])-(?=\d+(?:\.\d+)? ?(?:도|℃|°))/g, () => '영하 '],
  [/(\d+)\.(\d+)/g, (_, whole, rest) => `${toSino(whole)}점 ${spellDigits(rest)}`],
  // "1만 원" is "만 원".
  [/(?<!\d)1(?=[만천백])/g, () => ''],
  [/\d{1,3}(?:,\d{3})+|\d+/g, toSino],
  [new RegExp(`(?<![A-Za-z])(?:${toAlternatives(LATIN)})(?![A-Za-z])`, 'g'), (word) => LATIN[word]],
  [/(?<=\d) ?\+ ?(?=\d)/g, () => ' 플러스 '],
  // The voice would name these, and what turns a sign into a coloured one.
  [/[~/&]+|\uFE0F/g, () => ','],
  // Laughter.
  [/ㅋ{2,}/g, (laughter) => '크'.repeat(laughter.length)],
  [/ㅎ{2,}/g, (laughter) => '흐'.repeat(laughter.length)],
  // Tears.
  [/(?<!^)[ㅜㅠ]+|[ㅜㅠ]{2,}/g, () => ''],
];
