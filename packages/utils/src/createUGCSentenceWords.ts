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

/** Stands for the sentence's word while the text around it is cut. */
const MARKER = '$VARIABLE$';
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

const markWord = (text: string, word: string) => {
  if (!word) return text;
  const literal = word.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  const wholeWord = new RegExp(`(?<!${WORD_CHARACTER})${literal}(?!${WORD_CHARACTER})`, 'iu');
  const pattern = wholeWord.test(text) ? wholeWord : new RegExp(literal, 'iu');
  return text.replace(pattern, () => MARKER);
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
  const tokens = markWord(learn_txt, learn_word_txt).split(/\s/);
  return tokens.map((token, index) => {
    const isMarked = learn_word_txt !== '' && token.includes(MARKER);
    const text = isMarked ? learn_word_txt : token;
    const isSentenceWord =
      learn_word_txt !== '' && text.toLowerCase() === learn_word_txt.toLowerCase();
    const separator = index < tokens.length - 1 ? ' ' : '';
    return toWord(
      {
        known_txt: isSentenceWord ? known_word_txt : '',
        learn_txt: text,
        post_learn_txt: (isMarked ? (/[",.?]*$/.exec(token)?.[0] ?? '') : '') + separator,
        pre_learn_txt: isMarked ? (/^[¿"]*/.exec(token)?.[0] ?? '') : '',
        root_txt: (isMarked && dictionary_form) || text,
      },
      index,
    );
  });
};
