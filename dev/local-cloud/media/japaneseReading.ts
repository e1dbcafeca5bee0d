import path from 'node:path';
import kuromoji from 'kuromoji';
import type { Reader } from './saidPieces';

const loadTokenizer = () =>
  new Promise<kuromoji.Tokenizer<kuromoji.IpadicFeatures>>((resolve, reject) => {
    const dicPath = path.join(path.dirname(require.resolve('kuromoji/package.json')), 'dict');
    kuromoji
      .builder({ dicPath })
      .build((error, tokenizer) => (error ? reject(error) : resolve(tokenizer)));
  });

let tokenizer: ReturnType<typeof loadTokenizer> | undefined;

type Token = kuromoji.IpadicFeatures;

/** Kana as they sound: "は" the particle is "ワ". */
const pronounce = ({ pos, pronunciation, reading, surface_form }: Token) => {
  if (pos === '助詞' && surface_form === 'を') return 'オ';
  return pronunciation ?? reading ?? surface_form;
};

const tokenize = async (text: string) => {
  tokenizer ??= loadTokenizer();
  return (await tokenizer).tokenize(text);
};

/** How high the voice is before and after it rises, and before and after it falls. */
const PITCHES: Record<string, [string, string]> = { '↑': ['-30%', '+25%'], '↓': ['+30%', '-15%'] };

/** Kana in which arrows show where the voice rises and falls, which the synthesiser doesn't know. */
const toPitchedReading = (text: string) => {
  const [first = '', ...rest] = text.split(/(?=[↑↓])/);
  const parts = [
    [PITCHES[rest[0]![0]!]![0], first],
    ...rest.map((part) => [PITCHES[part[0]!]![1], part.slice(1)]),
  ];
  return parts.map(([pitch, kana]) => `<prosody pitch='${pitch}'>${kana}</prosody>`).join('');
};

/** The synthesiser reads "リョ" and "リュ" as "rya-o" and "rya-u", unless it is told their sounds. */
const mendRyo = (kana: string) =>
  kana.replace(
    /リ([ュョ])(ー?)/g,
    (_, small, long) => `[[r\`;${small === 'ュ' ? 'u' : 'o'}${long && ':'}]]`,
  );

/** The synthesiser speaks kana only. */
export const toJapaneseReading = async (text: string) =>
  /[↑↓]/.test(text)
    ? toPitchedReading(text)
    : mendRyo((await tokenize(text)).map(pronounce).join(''));

const dependentKinds = ['助詞', '助動詞'];

/** Words with the particles and endings that belong to them, each with its length in kana. */
export const listJapaneseWords = async (text: string) => {
  const words: { text: string; length: number }[] = [];
  for (const token of await tokenize(text)) {
    const isMark = token.pos === '記号';
    const last = words.at(-1);
    const length = isMark ? 0 : pronounce(token).length;
    if (last && (isMark || dependentKinds.includes(token.pos) || token.pos_detail_1 === '接尾')) {
      last.text += token.surface_form;
      last.length += length;
    } else {
      words.push({ text: token.surface_form, length });
    }
  }
  return words;
};

export const readJapanese: Reader = async (pieces) => {
  const text = pieces.map((piece) => piece.text).join('');
  return [{ text, said: await toJapaneseReading(text) }];
};
