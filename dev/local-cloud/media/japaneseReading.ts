import path from 'node:path';
import kuromoji from 'kuromoji';

const loadTokenizer = () =>
  new Promise<kuromoji.Tokenizer<kuromoji.IpadicFeatures>>((resolve, reject) => {
    const dicPath = path.join(path.dirname(require.resolve('kuromoji/package.json')), 'dict');
    kuromoji
      .builder({ dicPath })
      .build((error, tokenizer) => (error ? reject(error) : resolve(tokenizer)));
  });

let tokenizer: ReturnType<typeof loadTokenizer> | undefined;

/** The synthesiser speaks kana only, and kana as they sound: "は" the particle is "ワ". */
export const toJapaneseReading = async (text: string) => {
  tokenizer ??= loadTokenizer();
  const tokens = (await tokenizer).tokenize(text);
  return tokens
    .map((token) => {
      if (token.pos === '助詞' && token.surface_form === 'を') return 'オ';
      return token.pronunciation ?? token.reading ?? token.surface_form;
    })
    .join('');
};
