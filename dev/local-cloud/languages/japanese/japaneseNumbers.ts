/*
 * Rewrites numbers in Japanese text, together with the signs and Latin-letter counters around
 * them, into kana and kanji that can be read out. Each rule pairs a pattern with a function for
 * its matches, and several of these functions take their words from the tables above the list.
 * Lookarounds keep many of the patterns off digits that belong to a longer number.
 */
import type { WriteOutRule } from '../../media/WriteOutRule';

/** Telephone numbers are read digit by digit, each as long as the others. */
const SPELLED = ['ゼロ', 'イチ', 'ニイ', 'サン', 'ヨン', 'ゴオ', 'ロク', 'ナナ', 'ハチ', 'キュウ'];

/**
 * Full-width digits are folded first, and a run of other characters becomes one pause: "090-12"
 * gives ゼロキュウゼロ、イチニイ.
 */
const spell = (digits: string) =>
  digits
    .normalize('NFKC')
    .replace(/\D+/g, '、')
    .replace(/\d/g, (digit) => SPELLED[Number(digit)]!);

/**
 * Looked up as typed and then in lower case, so "5 KG" finds kg.
 */
const SIGNS: Record<string, string> = {
  ...{ '¥': '円', '￥': '円', $: 'ドル', '€': 'ユーロ', '£': 'ポンド', '₩': 'ウォン' },
  ...{ '%': 'パーセント', '％': 'パーセント', '°C': '度', '℃': '度', '°': '度' },
  ...{ km: 'キロ', kg: 'キロ', cm: 'センチ', mm: 'ミリ', ml: 'ミリリットル' },
  ...{ m: 'メートル', g: 'グラム', l: 'リットル' },
};

/** Counters as who can't write them yet types them: "25 sai". */
const COUNTERS: Record<string, string> = {
  ...{ ji: '時', jikan: '時間', sai: '歳', en: '円', nin: '人', nen: '年', gatsu: '月' },
  ...{ nichi: '日', ka: '日', fun: '分', pun: '分', hon: '本', ko: '個', kai: '回', mai: '枚' },
};

/**
 * Telephone numbers and dates stand before the range rule, whose pattern also fits their hyphens.
 * That rule makes 3、4 of "3-4" but 3から5 of "3-5".
 */
export const japaneseNumbers: readonly WriteOutRule[] = [
  [/(?<![\d-])(?:\+81[ -]?\d|0\d)(?:\d{8,9}|\d{0,3}[- ]\d{1,4}[- ]\d{3,4})(?![\d-])/g, spell],
  [/(?<=(?:番号|パスワード)(?:は|[:：])? ?)\d{3,}/g, spell],
  [/(?<!\d)[45]G(?![A-Za-z])/g, (net) => (net === '5G' ? 'ファイブジー' : 'フォージー')],
  [
    /(?<!\d)(\d{4})([-/.])(\d\d?)\2(\d\d?)(?!\d)/g,
    (_, year, _mark, month, day) => `${year}年${Number(month)}月${Number(day)}日`,
  ],
  [
    /(?<![\d/])(1[0-2]|0?[1-9])\/(3[01]|[12]\d|0?[1-9])(?![\d/])/g,
    (_, month, day) => `${Number(month)}月${Number(day)}日`,
  ],
  [
    /(?<![\d:：])(\d\d?)[:：]([0-5]\d)(?![\d:：])/g,
    (_, hour, minute) => `${Number(hour)}時${minute === '00' ? '' : `${Number(minute)}分`}`,
  ],
  [/([¥￥$€£₩]) ?(\d+(?:[,.]\d+)*)/g, (_, sign, amount) => amount + SIGNS[sign!]],
  [
    /(?<=\d) ?(?:[%％€$£₩℃]|°C?|(?:km|kg|cm|mm|ml|m|g|l)(?![\p{Script=Latin}\d]))/giu,
    (sign) => SIGNS[sign.trim()] ?? SIGNS[sign.trim().toLowerCase()],
  ],
  [
    /(\d+) ?[-~〜～–] ?(\d+)/g,
    (_, from, to) => `${from}${Number(to) === Number(from) + 1 ? '、' : 'から'}${to}`,
  ],
  [/(?<![\p{Script=Latin}\d] ?)[-−](?=\d)/gu, () => 'マイナス'],
  [/(?<=\d)[ -]?[a-z]+(?!\p{L})/gu, (counter) => COUNTERS[counter.replace(/^[ -]/, '')]],
  [/(?<![\d.,])[1-9](?=つ)/g, (number) => '一二三四五六七八九'[Number(number) - 1]],
];
