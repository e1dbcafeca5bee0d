/**
 * Turns a number and its counter into one hiragana reading, with the sound changes where the two
 * meet. Digits first become kanji, and expressions with a reading of their own are answered from a
 * table. The others are read part by part, then the end of the number and the start of the counter
 * are fitted to each other by the last kanji and the counter's first kana.
 */
const DIGITS = '〇一二三四五六七八九';
/**
 * Must run from the largest to the smallest, as the first unit that fits is taken.
 */
const UNITS: Record<string, number> = { 兆: 1e12, 億: 1e8, 万: 1e4, 千: 1000, 百: 100, 十: 10 };

const READINGS: Record<string, string> = {
  ...{ 〇: 'ぜろ', 一: 'いち', 二: 'に', 三: 'さん', 四: 'よん', 五: 'ご', 六: 'ろく', 七: 'なな' },
  ...{ 八: 'はち', 九: 'きゅう', 十: 'じゅう', 百: 'ひゃく', 千: 'せん', 万: 'まん', 億: 'おく' },
  ...{ 兆: 'ちょう', 何: 'なん', '.': 'てん' },
  ...{ 三百: 'さんびゃく', 六百: 'ろっぴゃく', 八百: 'はっぴゃく', 何百: 'なんびゃく' },
  ...{ 三千: 'さんぜん', 八千: 'はっせん', 何千: 'なんぜん' },
};

/** Read as a whole. */
const COUNTED: Record<string, string> = {
  ...{ 一人: 'ひとり', 二人: 'ふたり', 二十歳: 'はたち' },
  ...{ 一つ: 'ひとつ', 二つ: 'ふたつ', 三つ: 'みっつ', 四つ: 'よっつ', 五つ: 'いつつ' },
  ...{ 六つ: 'むっつ', 七つ: 'ななつ', 八つ: 'やっつ', 九つ: 'ここのつ' },
  ...{ 二日: 'ふつか', 三日: 'みっか', 四日: 'よっか', 五日: 'いつか', 六日: 'むいか' },
  ...{ 七日: 'なのか', 八日: 'ようか', 九日: 'ここのか', 十日: 'とおか', 二十日: 'はつか' },
  ...{ 十四日: 'じゅうよっか', 二十四日: 'にじゅうよっか' },
};

/** Of the number before some counters, the end is another: 四時 is よじ. */
const ENDS: [RegExp, string, string][] = [
  [/四[時年円人]/, 'よん', 'よ'],
  [/四月/, 'よん', 'し'],
  [/七[時月]/, 'なな', 'しち'],
  [/九[時月]/, 'きゅう', 'く'],
  [/〇[時度]/, 'ぜろ', 'れい'],
];

const spell = (digits: string) => digits.replace(/\d/g, (digit) => DIGITS[Number(digit)]!);

/** 2024 as 二千二十四. */
const count = (value: number): string => {
  const [name, size] = Object.entries(UNITS).find((unit) => value >= unit[1]) ?? [];
  // Zero gives nothing, so 20 ends after 二十.
  if (!size) return value ? DIGITS[value]! : '';
  const times = Math.floor(value / size);
  // A single 十, 百 or 千 goes without 一, but 万 and above keep it: 11000 is 一万千.
  return (times === 1 && size < 1e4 ? '' : count(times)) + name + count(value % size);
};

const toKanji = (number: string) => {
  const [whole = '', fraction] = number.normalize('NFKC').replaceAll(',', '').split('.');
  // At most fifteen digits reach count, few enough for Number to hold them exactly.
  const kanji = whole.replace(/\d+/g, (digits) =>
    // Telephone numbers and the like.
    /^0|\d{16}/.test(digits) ? spell(digits) : count(Number(digits)),
  );
  return fraction ? `${kanji}.${spell(fraction)}` : kanji;
};

/** は is followed by ば and ぱ, か by が. */
const shift = ([first = '', ...rest]: string, steps: number) =>
  String.fromCharCode(first.charCodeAt(0) + steps) + rest.join('');

/**
 * The pairs come first in the pattern, so 三百 is met whole as さんびゃく, not as さん and ひゃく.
 */
const readNumber = (kanji: string) =>
  kanji.replace(/[三六八何]百|[三八何]千|./g, (part) => READINGS[part] ?? part);

/** How a number is read together with what it counts: 三本 is さんぼん. Both readings are in hiragana. */
export const readCounted = (number: string, counter: string, counterReading: string) => {
  const kanji = toKanji(number);
  const whole = kanji + counter;
  const known = Object.keys(COUNTED).find(
    (counted) => whole === counted || whole === `${counted}間`,
  );
  if (known) return COUNTED[known]! + (whole === known ? '' : 'かん');

  const last = kanji.at(-1)!;
  const [, usual = '', end = ''] = ENDS.find(([pattern]) => pattern.test(last + counter)) ?? [];
  // Without a match both strings are empty and the reading stays; for 十四時, じゅうよん becomes じゅうよ.
  const reading = readNumber(kanji).replace(new RegExp(`${usual}$`), end);
  const counted = counter === '月' ? 'がつ' : counterReading;
  const isH = /^[はひふへほ]/.test(counted);
  const isK = /^[かきくけこ]/.test(counted);
  // 一, 八 and 十 are cut short before more sounds than 六 and 百 are.
  const isHeld = '一八十'.includes(last)
    ? isH ||
      (isK && last + counter !== '一キロ') ||
      /^[さしすせそたちつてと]/.test(counted) ||
      (last === '十' && /^[ぱぴぷぺぽ]/.test(counted))
    : '六百'.includes(last) && (isH || isK);
  // In 六匹, ろく becomes ろっ and ひき becomes ぴき.
  if (isHeld) return reading.replace(/.$/, 'っ') + (isH ? shift(counted, 2) : counted);
  // Tested before the softer change, which would make さんぶん of 三分 instead of さんぷん.
  if (isH && reading.endsWith('ん') && /^[分泊発]/.test(counter))
    return reading + shift(counted, 2);
  // 三本 becomes さんぼん and 三階 さんがい, while 四本 stays よんほん.
  const isSoft = isH
    ? '三何千万'.includes(last)
    : '三何'.includes(last) && /^[階軒足]/.test(counter);
  return reading + (isSoft ? shift(counted, 1) : counted);
};
