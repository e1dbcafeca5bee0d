import { katakanaToHiragana } from '../../learning/kana';
import { type Changes, changeSounds } from '../../media/changeSounds';
import type { Comparison } from '../../media/listen';

/** The kana for a, i, u, e and o after a consonant, by its name in IPA. */
const KANA: Record<string, string> = {
  '': 'あ い う え お',
  k: 'か き く け こ',
  ɡ: 'が ぎ ぐ げ ご',
  s: 'さ すぃ す せ そ',
  ɕ: 'しゃ し しゅ しぇ しょ',
  z: 'ざ ずぃ ず ぜ ぞ',
  dʑ: 'じゃ じ じゅ じぇ じょ',
  t: 'た てぃ とぅ て と',
  tɕ: 'ちゃ ち ちゅ ちぇ ちょ',
  ts: 'つぁ つぃ つ つぇ つぉ',
  d: 'だ でぃ どぅ で ど',
  n: 'な に ぬ ね の',
  h: 'は - - へ ほ',
  ç: 'ひゃ ひ ひゅ - ひょ',
  ɸ: 'ふぁ ふぃ ふ ふぇ ふぉ',
  b: 'ば び ぶ べ ぼ',
  p: 'ぱ ぴ ぷ ぺ ぽ',
  m: 'ま み む め も',
  j: 'や - ゆ いぇ よ',
  ɽ: 'ら り る れ ろ',
  w: 'わ うぃ - うぇ うぉ',
  v: 'ゔぁ ゔぃ ゔ ゔぇ ゔぉ',
  kw: 'くぁ くぃ - くぇ くぉ',
  tʲ: '- - てゅ - -',
  dʲ: '- - でゅ - -',
};
/** What ん sounds like, by the consonant after it. */
const NASALS: Record<string, RegExp> = {
  m: /^[pbm]/,
  n: /^[tdnɽ]/,
  ŋ: /^[kɡ]/,
  ũ: /^[^pbmtdnɽkɡ]/,
  ɴ: /^/,
};

const VOWELS = ['ä', 'i', 'ɯᵝ', 'e̞', 'o̞'];
const SMALL_Y = ['ゃ', '', 'ゅ', '', 'ょ'];

const hearSyllable = (consonant: string, vowel: number) => {
  const known = KANA[consonant]?.split(' ')[vowel];
  // "kʲo" is きょ.
  const soft = consonant.endsWith('ʲ') && KANA[consonant.slice(0, -1)]?.split(' ')[1];
  return known ?? (soft ? soft + SMALL_Y[vowel] : `${consonant}${VOWELS[vowel]}`);
};

/** A consonant without a vowel, and the one after it. */
const hearConsonant = (consonant: string, next = '') => {
  // です is whispered at its end.
  if (consonant === 's' && /^k?$/.test(next)) return 'す';
  if (consonant === 'ʔ' || next.startsWith(consonant)) return NASALS[consonant] ? 'ん' : 'っ';
  return NASALS[consonant]?.test(next) ? 'ん' : consonant;
};

/** What was said, in hiragana with each long vowel written twice. */
const hearKana = (sounds: readonly string[]) => {
  let kana = '';
  let consonant = '';
  for (const sound of sounds.map((each) => each.replace(/[ˈˌ]/g, ''))) {
    const vowel = VOWELS.indexOf(sound);
    if (vowel >= 0 && /^[ũɴ]$/.test(consonant)) {
      kana += `ん${hearSyllable('', vowel)}`;
      consonant = '';
    } else if (vowel >= 0) {
      kana += hearSyllable(consonant, vowel);
      consonant = '';
    } else if (sound === 'ʲ' || (sound === 'w' && consonant === 'k')) {
      consonant += sound;
    } else {
      if (consonant) kana += hearConsonant(consonant, sound);
      consonant = sound;
    }
  }
  return kana + (consonant && hearConsonant(consonant));
};

const spellLongVowels = (kana: string) =>
  kana
    .replace(
      /(?<=[おこそとのほもよろごぞどぼぽょオコソトノホモヨロゴゾドボポョ])(?<!さまよ)[うウ]/g,
      'お',
    )
    .replace(/(?<=[えけせてねへめれげぜでべぺ])い/g, 'え');

const VOWEL_SIGNS: Changes = [
  [/(?<=[あかさたなはまやらわがざだばぱぁゃ])ー/g, 'あ'],
  [/(?<=[いきしちにひみりぎじびぴぃ])ー/g, 'い'],
  [/(?<=[うくすつぬふむゆるぐずぶぷぅゅゔ])ー/g, 'う'],
  [/(?<=[えけせてねへめれげぜでべぺぇ])ー/g, 'え'],
  [/(?<=[おこそとのほもよろごぞどぼぽぉょ])ー/g, 'お'],
];

/** A reading of the tables as it should sound. A long vowel is made within a kanji's reading, not across its end: 思[おも]う. */
const toHeardKana = (reading: string) => {
  const parts = reading.split(/[^\s[\]ぁ-ヿ]+\[([^\]]+)\]/u);
  const kana = parts
    .map((part, index) =>
      index % 2
        ? part
        : part
            .replace(/[^\p{L}ー]/gu, '')
            .replace(/(?<=[でにと])は|は$/, 'わ')
            .replace(/へ(?=の?$)/, 'え')
            // Two words: 見て and いる.
            .replace(/(?<=[てで])い(?=[るたまなて])/g, 'イ'),
    )
    .map(spellLongVowels)
    .join('');
  const sounds = katakanaToHiragana(kana).replace(
    /[をぢづ]/g,
    (letter) => ({ を: 'お', ぢ: 'じ' })[letter] ?? 'ず',
  );
  return changeSounds(sounds, VOWEL_SIGNS);
};

/** Says which kana the voice has made of a reading, if they are others. */
export const compareJapanese: Comparison = ({ pieces, sounds }) => {
  const reading = pieces.map((piece) => piece.reading ?? piece.text).join('');
  const expected = toHeardKana(reading);
  const heard = hearKana(sounds);
  return expected === heard ? undefined : `sounds like ${heard}, not ${expected}`;
};
