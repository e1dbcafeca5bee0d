import type { SentenceWord } from '@tavrel/models';

type WordTexts = Pick<SentenceWord, 'learn_txt' | 'post_learn_txt' | 'pre_learn_txt'>;

const LETTERS_BEFORE = /(?:[\p{L}\p{M}\p{N}]['’־-]?)*$/u;
const LETTERS_BEHIND = /^(?:['’־-]?[\p{L}\p{M}\p{N}])*/u;

/** The word with the letters that are written together with it, as in "l'acqua" and "정원을". */
export const getWrittenWord = ({ learn_txt, post_learn_txt, pre_learn_txt }: WordTexts): string =>
  LETTERS_BEFORE.exec(pre_learn_txt)![0] + learn_txt + LETTERS_BEHIND.exec(post_learn_txt)![0];

/** What follows the written word: its marks and blanks. */
export const getMarksBehind = ({ post_learn_txt }: Pick<SentenceWord, 'post_learn_txt'>): string =>
  post_learn_txt.replace(LETTERS_BEHIND, '');
