import { hiraganaToKatakana, romajiToHiragana } from '../../learning/kana';
import type { WriteOutRule } from '../../media/WriteOutRule';

/** Said otherwise than written, as who types them hears them. */
const PARTICLES: Record<string, string> = { wa: 'は', ha: 'は', o: 'を', e: 'へ' };

/** Mostly written without the marks of their long vowels. */
const LONG: Record<string, string> = {
  ...{ tokyo: 'とうきょう', kyoto: 'きょうと', osaka: 'おおさか', kobe: 'こうべ' },
  ...{ hokkaido: 'ほっかいどう', arigato: 'ありがとう', ohayo: 'おはよう', dozo: 'どうぞ' },
  ...{ domo: 'どうも', ramen: 'らーめん' },
};

/** English, though each syllable could be Japanese. */
const ENGLISH = /^(?:anne|game|home|jake|jane|joe|june|kate|marie|mike|sue|zoe)$/;

const VOWELS: Record<string, string> = { ā: 'aa', ī: 'ii', ū: 'uu', ē: 'ee', ō: 'ou' };

const readRomaji = (word: string) => {
  const plain = word.toLowerCase().normalize('NFC').replaceAll('-', '');
  // "USA" isn't うさ.
  if (/^[A-Z]{2,}$/.test(word) || ENGLISH.test(plain)) return undefined;
  const typed = plain.replace(/[āīūēō]/g, (vowel) => VOWELS[vowel]!).replace(/m(?=[bp])/g, 'n');
  return PARTICLES[plain] ?? LONG[plain] ?? romajiToHiragana(typed);
};

/** Japanese as who can't write it yet types it: "watashi wa gakusei desu". */
export const romaji: readonly WriteOutRule[] = [
  // In a text without Japanese letters, all that can be Japanese is.
  [
    /(?<=^[^ぁ-ヿ\p{Script=Han}]*)(?<!\p{L})(?!\p{Lu}$)[\p{Script=Latin}’'-]+(?=[^ぁ-ヿ\p{Script=Han}]*$)/gu,
    (word) => readRomaji(word),
  ],
  [
    /(?<![\p{Script=Latin}\d])\p{Script=Latin}[\p{Script=Latin}’'-]+(?!\d)/gu,
    // Between other kana, a name has to stand out.
    (word) => {
      const kana = readRomaji(word);
      return kana && hiraganaToKatakana(kana);
    },
  ],
];
