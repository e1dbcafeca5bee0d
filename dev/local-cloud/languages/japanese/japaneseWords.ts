import path from 'node:path';
import kuromoji from 'kuromoji';
import { findReadings } from '../../learning/findReadings';
import { hiraganaToKatakana } from '../../learning/kana';

export type Token = kuromoji.IpadicFeatures;
export type PlacedToken = Token & { begin: number; end: number };

const loadTokenizer = () =>
  new Promise<kuromoji.Tokenizer<Token>>((resolve, reject) => {
    const dicPath = path.join(path.dirname(require.resolve('kuromoji/package.json')), 'dict');
    kuromoji
      .builder({ dicPath })
      .build((error, tokenizer) => (error ? reject(error) : resolve(tokenizer)));
  });

let tokenizer: ReturnType<typeof loadTokenizer> | undefined;

/** The tables' reading of a word or phrase. */
export const lookUp = (text: string) => {
  const [piece, ...others] = findReadings('ja-JP', text);
  return others.length === 0 ? piece?.reading : undefined;
};

const HIRAGANA = /[ぁ-ゖー]{2,}/g;
const LONGEST_WORD = 9;
/** Parts words that the dictionary would take for one. */
const BREAK = '\ue000';
/** After these, は rather begins a word: とても はやい. */
const ADVERB =
  /^(?:とても|もっと|たくさん|まいにち|まいあさ|まいばん|いつも|すごく|すこし|ちょっと|ゆっくり|いっしょ|はじめて|ときどき)$/;
/** Nouns of two kana, where a particle shows that they are meant. */
const SHORT_NOUN =
  /^(?:[こそあど]れ|[こそあど]こ|かれ|ぼく|ちち|はは|あに|あね|つま|いぬ|ねこ|いえ|うち|へや|みせ|うえ|なか|まえ|いま|あさ|よる|ひと|ほん|みず|あし|かお|くつ|なつ|ふゆ|はる|あき|はこ|ふね|やま|にわ|うみ|かわ|みち|まち|えき|くに)(?=[はがをにのもへで]|と(?!て)|(?!\p{L}))|^なん(?=で[すし])|^はち(?=[じにかが])/u;

/** は is no particle here: it begins 働く, 入る, 走る and other verbs. */
const VERB =
  /(?<=[をにで]|いつか|あした)は(?:たら|やく|い[っらりる]|し[っらりる]|じ[まめ]|な[さしすせ])/y;

/** No noun is in these, such as した "below", しょう "prize" or したい "corpse". */
const ENDING = /^(?:でし(?:た|ょう)|したい)/;

/** The dictionary knows おいしい and もうすぐ as they are. */
const isInDictionary = (word: string) => /[ぁ-ゖ]$/.test(lookUp(word) ?? '');

const findKnownWord = (kana: string) => {
  for (let end = Math.min(LONGEST_WORD, kana.length); end > 2; end -= 1)
    if (kana[end - 1] !== 'の' && lookUp(kana.slice(0, end))) return kana.slice(0, end);
  return undefined;
};

/** Who puts blanks between words shows with a particle that a noun has ended: てれび を. */
const NOUN_END = /^ [はがをにへでともの](?: |$)/;
const PARTICLE = /^(?:から|まで|より|だけ|など|には|では|とは)$/;

/**
 * The dictionary gets lost where all is in hiragana. Nouns are put into katakana for it, and stand out as they
 * would in kanji: キョウは.
 */
const markWords = (kana: string, place: number, text: string) => {
  if (NOUN_END.test(text.slice(place + kana.length)) && !PARTICLE.test(kana))
    return hiraganaToKatakana(kana);
  let marked = text.slice(0, place);
  let isAfterWord = false;
  for (let done = 0; done < kana.length; ) {
    const rest = kana.slice(done);
    // Right after a kanji stands the end of its word: 行 きたい.
    const isBegin: boolean =
      isAfterWord || /(?:^|[^\p{L}]|\p{L}[はがをにでとものへや]|[ァ-ヶー])$/u.test(marked);
    const isParticle = /[ァ-ヶー]$/.test(marked) && /^[はへのにをがともで]/.test(rest);
    VERB.lastIndex = done;
    const verb = VERB.exec(kana)?.[0] ?? ENDING.exec(rest)?.[0];
    const word: string | undefined =
      verb ??
      (isBegin && !isParticle
        ? (SHORT_NOUN.exec(text.slice(place + done))?.[0] ?? findKnownWord(rest))
        : undefined);
    isAfterWord = word !== undefined && (word === verb || isInDictionary(word));
    const isNoun = word && !isAfterWord;
    if (verb?.startsWith('は') || (isNoun && /[ァ-ヶー]$/.test(marked))) marked += BREAK;
    marked += isNoun ? hiraganaToKatakana(word) : (word ?? rest[0]);
    if (word && ADVERB.test(word)) marked += BREAK;
    done += word?.length ?? 1;
  }
  return marked.slice(place);
};

/** The particle after such a noun: in バスは はちじに, the dictionary would rather find はは. */
const TOPIC_END = /(?<=[ァ-ヶー][はへ])(?=[ぁ-ゖ])/;

/** Behind "every day" and the like, the dictionary takes a noun for a part of it: 昨日 本, 毎日 水. */
const TIME_END =
  /(?<=一日中|昨日|今日(?!本[にでのへがか語人])|明日|毎[日朝晩週月年]|[今先来]週|[今先来]月|[今去来]年)(?=\p{Script=Han})(?![中間々度末初]|新聞)/u;

/** The words of a text. Of those that were put into katakana, `surface_form` has that. */
export const tokenize = async (text: string): Promise<PlacedToken[]> => {
  tokenizer ??= loadTokenizer();
  const parser = await tokenizer;
  let end = 0;
  return text
    .replace(HIRAGANA, markWords)
    .split(BREAK)
    .flatMap((part) => part.split(TIME_END))
    .flatMap((part) => part.split(TOPIC_END))
    .flatMap((part) => parser.tokenize(part))
    .map((token) => {
      const begin = end;
      end += token.surface_form.length;
      return { ...token, begin, end };
    });
};
