/*
 * Writes numbers in Chinese text out as words, so that a voice reads them as people say them. Each
 * rule pairs a pattern with a function that words the match: digit by digit for telephones and
 * years, as an amount, or as a place in an order. The helpers differ mostly in how they treat one
 * and two, which is 二 when counting but 两 before things.
 */
import { toCardinal } from 'n2words/zh-Hans-CN';
import type { WriteOutRule } from '../../media/WriteOutRule';

/** Pinyin keeps the high tone of a 一 that counts nothing: before other words, the voice changes it. */
const DIGITS = ['零', 'yī', '二', '三', '四', '五', '六', '七', '八', '九'];

/**
 * Changes digits only; hyphens and spaces stay, and spellTelephone turns them into pauses.
 */
const spell = (number: string) => number.replace(/\d/g, (digit) => DIGITS[Number(digit)]!);

/** On the telephone, "one" is yāo, so that it can't be taken for seven. */
const spellTelephone = (number: string) =>
  spell(number.replace(/^(1\d\d)(\d{4})(?=\d{4}$)/, '$1-$2-'))
    .replaceAll('yī', '幺')
    .replace(/[- ]+/g, '，');

/**
 * Numbers with a leading zero, or with 17 digits and more, are spelled: "007" becomes 零零七.
 * Otherwise 12 is 十二 without 一 in front, 2000 is 两千, and 21 is 二十yī. A lone 1 stays 一, so that the
 * voice can fit its tone to the next word, but before a decimal point it is yī.
 */
const count = (number: string) => {
  const [whole = '', fraction] = number.replaceAll(',', '').split('.');
  if (/^0\d|\d{17}/.test(whole)) return spell(whole);
  const words = toCardinal(whole, { formal: false })
    .replace(/^一(?=十)/, '')
    .replace(/^二(?=[千万亿])/, '两')
    .replace(/(?<=.)一(?=十|$)/g, 'yī');
  return fraction ? `${words === '一' ? 'yī' : words}点${spell(fraction)}` : words;
};

/** As in "number two", not "two". */
const order = (number: string) => (number === '1' ? 'yī' : count(number));

/** Of two things there are 两. */
const countThings = (number: string) => (number === '2' ? '两' : count(number));

/**
 * "2:05" becomes 两点零五分 and "02:00" just 两点.
 */
const tellTime = (hour: string, minute: string) => {
  const minutes = minute === '00' ? '' : minute.startsWith('0') ? spell(minute) : count(minute);
  return `${countThings(String(Number(hour)))}点${minutes && `${minutes}分`}`;
};

const tellDay = (month: string, day: string) =>
  `${order(String(Number(month)))}月${order(String(Number(day)))}号`;

const MONEY: Record<string, string> = { $: '美元', '€': '欧元', '£': '英镑', '₩': '韩元' };

/**
 * Patterns ignore case and the unit is looked up in lower case, so the keys must be in lower case.
 */
const UNITS: Record<string, string> = {
  ...{ km: '公里', kg: '公斤', cm: '厘米', mm: '毫米', ml: '毫升', m: '米', g: '克', l: '升' },
  ...{ '°c': '度', '℃': '度', '°': '度' },
};

/**
 * Takes a number whole or not at all: "1,234.5" matches, but no part of "1.2.3" does. It brings
 * one group of its own, which counts when a rule adds others around it.
 */
const NUMBER = String.raw`(?<![\d.])(\d{1,3}(?:,\d{3})+(?:\.\d+)?|\d+(?:\.\d+)?)(?![\d.]*\d)`;

/**
 * Special shapes stand before general ones, and the bare number comes last. So 第2个 is 第二个, while
 * 2个 is 两个. In ranges, "2-3" becomes 两三, but "2-5" becomes 二到五. A new rule belongs before any that
 * would also match its digits.
 */
export const chineseNumbers: readonly WriteOutRule[] = [
  [
    /(?<![\d-])(?:1[3-9]\d(?:\d{8}|[- ]\d{4}[- ]\d{4})|0\d{2,3}[- ]?\d{7,8})(?!\d)/g,
    spellTelephone,
  ],
  [
    /(?<=电话\D{0,5}|打|密码\D{0,2}|(?<!\d)号码?(?:是|[:：])? ?|(?<![A-Za-z])[A-Z]{1,2})\d{3,}(?![\d个块元分])/g,
    spellTelephone,
  ],
  [/(?<!\d)\d{3,4}(?=号?房|教?室|路)/g, spellTelephone],
  // Born in '98, or in the nineties.
  [/(?<!\d)[5-9]\d(?= ?年(?:出?生|\d|的(?!\p{Script=Han}))|后(?![天来面]))/gu, spell],
  // A net or a memory, no weight.
  [/(\d+)G(?!\p{Script=Latin})/gu, (_, number) => `${count(number!)}G`],
  [
    /(?<!\d)((?:1[5-9]|20)\d\d)([-/.])(\d\d?)\2(\d\d?)(?!\d)/g,
    (_, year, _mark, month, day) => `${spell(year!)}年${tellDay(month!, day!)}`,
  ],
  [/(?<!\d)(?:1[5-9]|20)\d\d(?= ?年)/g, spell],
  [
    /(?<![\d/])(1[0-2]|0?[1-9])\/(3[01]|[12]\d|0?[1-9])(?![\d/])/g,
    (_, ...day) => tellDay(day[0]!, day[1]!),
  ],
  [/(?<![\d:：])(\d\d?)[:：]([0-5]\d)(?![\d:：])/g, (_, ...time) => tellTime(time[0]!, time[1]!)],
  [new RegExp(`${NUMBER} ?[%％]`, 'g'), (_, number) => `百分之${count(number!)}`],
  [/[¥￥] ?(\d+(?:[,.]\d+)*)/g, (_, number) => `${countThings(number!)}块`],
  [new RegExp(`${NUMBER} ?[¥￥]`, 'g'), (_, number) => `${countThings(number!)}块`],
  [/([$€£₩]) ?(\d+(?:[,.]\d+)*)/g, (_, sign, number) => countThings(number!) + MONEY[sign!]],
  [
    new RegExp(`${NUMBER} ?([$€£₩])`, 'g'),
    (_, number, sign) => countThings(number!) + MONEY[sign!],
  ],
  [
    new RegExp(
      `(?:(?<![\\p{Script=Latin}\\d] ?)([-−]))?${NUMBER} ?(°C?|℃|(?:km|kg|cm|mm|ml|m|g|l)(?![a-z]))`,
      'giu',
    ),
    (_, minus, number, unit) =>
      (minus ? '零下' : '') + countThings(number!) + UNITS[unit!.toLowerCase()],
  ],
  [/(?<![\p{Script=Latin}\d] ?)[-−](?=\d+度)/gu, () => '零下'],
  // "Two or three" have nothing between them.
  [
    /(?<![\d.])(\d+) ?[-~～–—] ?(\d+)(?![\d.])/g,
    (_, from, to) =>
      Number(to) === Number(from) + 1 && to!.length === 1
        ? countThings(from!) + count(to!)
        : `${count(from!)}到${countThings(to!)}`,
  ],
  [new RegExp(`(?<=第 ?)${NUMBER}|${NUMBER}(?= ?(?:[月日号楼路班]|年级))`, 'g'), order],
  [new RegExp(`${NUMBER}(?= ?(?![比加减乘除和是的等到])\\p{Script=Han})`, 'gu'), countThings],
  [new RegExp(NUMBER, 'g'), count],
];
