import type { BasicBootcampSentence, BootcampSentence } from '@tavrel/models';
import { createGUIDv4 } from './ids';

type SentenceTexts = Pick<
  BasicBootcampSentence,
  'dictionary_form' | 'known_word_txt' | 'learn_txt' | 'learn_word_txt'
>;
type Word = BootcampSentence['sentence_words'][number];
type WordTexts = Pick<
  Word,
  'known_txt' | 'learn_txt' | 'post_learn_txt' | 'pre_learn_txt' | 'root_txt'
>;

const WORD_CHARACTER = '[\\p{L}\\p{M}\\p{Nd}_]';

export const isJapanese = (text: string) =>
  /[\u4e00-\u9fa0\u3041-\u3094\u30a1-\u30f4\u30fc\u3002]/.test(text);

const toWord = (texts: WordTexts, index: number): Word => {
  const id = createGUIDv4();
  return {
    abstract: false,
    child_index: index,
    id,
    known_txt: texts.known_txt,
    known_word_id: '',
    learn_txt: texts.learn_txt,
    learn_word_id: '',
    post_learn_txt: texts.post_learn_txt,
    pre_learn_txt: texts.pre_learn_txt,
    root_txt: texts.root_txt,
    root_word_id: id,
    sentence_order: index,
    tags: [],
    vulgar: false,
  };
};

/** The text before the word, the word as the sentence writes it, and the text behind. */
const cutAtWord = (text: string, word: string) => {
  if (!word) return undefined;
  const literal = word.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  const start = `(?<!${WORD_CHARACTER})${literal}`;
  // Where endings are added to words, it is rarely whole: 개 is in 개를 rather than in 무지개.
  const match = [`${start}(?!${WORD_CHARACTER})`, start, literal]
    .map((pattern) => new RegExp(pattern, 'iu').exec(text))
    .find(Boolean);
  if (!match) return undefined;
  const end = match.index + match[0].length;
  return { before: text.slice(0, match.index), found: match[0], after: text.slice(end) };
};

/** Nothing separates Japanese words, so the text is cut around each occurrence of the word. */
export const createJapaneseUGCSentenceWords = ({
  dictionary_form,
  known_word_txt,
  learn_txt,
  learn_word_txt,
}: SentenceTexts): Word[] => {
  const pieces = learn_word_txt ? learn_txt.split(learn_word_txt) : [learn_txt];
  const plain = (text: string) => ({ known_txt: '', learn_txt: text, root_txt: text });
  const sentenceWord = {
    known_txt: known_word_txt,
    learn_txt: learn_word_txt,
    root_txt: dictionary_form ?? learn_word_txt,
  };
  return pieces
    .flatMap((piece, index) => [
      ...(index > 0 ? [sentenceWord] : []),
      ...(piece ? [plain(piece)] : []),
    ])
    .map((texts, index) => toWord({ ...texts, post_learn_txt: '', pre_learn_txt: '' }, index));
};

/** Cuts a sentence that a learner or coach wrote into words, with its chosen word among them. */
export const createUGCSentenceWords = (sentence: SentenceTexts): Word[] => {
  const { dictionary_form, known_word_txt, learn_txt, learn_word_txt } = sentence;
  if (isJapanese(learn_txt)) return createJapaneseUGCSentenceWords(sentence);
  const toPlainWords = (text: string) =>
    text.split(/\s/).map((token) => ({
      known_txt:
        token && token.toLowerCase() === learn_word_txt.toLowerCase() ? known_word_txt : '',
      learn_txt: token,
      post_learn_txt: '',
      pre_learn_txt: '',
      root_txt: token,
    }));
  const cut = cutAtWord(learn_txt, learn_word_txt);
  const before = toPlainWords(cut?.before ?? learn_txt);
  const after = cut ? toPlainWords(cut.after) : [];
  const words = cut
    ? [
        ...before.slice(0, -1),
        {
          known_txt: known_word_txt,
          learn_txt: cut.found,
          // Articles, particles and endings may be written together with the word.
          post_learn_txt: after[0]!.learn_txt,
          pre_learn_txt: before.at(-1)!.learn_txt,
          root_txt: dictionary_form || learn_word_txt,
        },
        ...after.slice(1),
      ]
    : before;
  return words.map((texts, index) => {
    const separator = index < words.length - 1 ? ' ' : '';
    return toWord({ ...texts, post_learn_txt: texts.post_learn_txt + separator }, index);
  });
};
