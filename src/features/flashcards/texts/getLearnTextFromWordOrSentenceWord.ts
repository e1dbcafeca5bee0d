/*
 * Gives a sentence word's text as it stands; for other words a spelling with diacritics, unless
 * empty, comes first.
 */
import type { SentenceWord } from '@tavrel/models';
import { isSentenceWord } from '@tavrel/models/sentenceWords';

export const getLearnTextFromWordOrSentenceWord = (
  word: SentenceWord | { learn_txt: string; learn_txt_diacritics?: string },
): string =>
  isSentenceWord(word)
    ? word.learn_txt
    : ('learn_txt_diacritics' in word && word.learn_txt_diacritics) || word.learn_txt;
