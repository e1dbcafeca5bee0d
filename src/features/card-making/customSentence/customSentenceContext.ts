import type { SentenceWord } from '@tavrel/models';
import { formatUGCSentence } from '@tavrel/utils/formatUGCSentences';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { currentDateTime } from '#/state/dateTimes';

export type CustomSentenceTexts = {
  knownSentence: string;
  learnSentence: string;
  /** The word of a sentence that is to be learnt, in both languages. */
  knownWord?: string;
  learnWord?: string;
  dictionaryFormForLearnWord?: string;
};

export type CustomSentenceContext = CustomSentenceTexts & {
  selectedFlow: 'word' | 'sentence';
  /** Speech of the very `learnSentence`. */
  audioUrl?: string;
};

export const isBlank = (text?: string) => !text?.trim();

/** Keyboards and translations write apostrophes differently: the word gets that of its sentence. */
const withApostropheOf = (sentence: string, word: string) =>
  [word, word.replaceAll("'", '’'), word.replaceAll('’', "'")].find((written) =>
    sentence.toLowerCase().includes(written.toLowerCase()),
  ) ?? word;

/** The sentence as a record of its own, and the word in it that is to be learnt, if it is there. */
export const getWordAndSentenceFromCustomSentenceInput = ({
  audioUrl = '',
  dictionaryFormForLearnWord,
  knownSentence,
  knownWord = '',
  learnSentence,
  learnWord: typedWord = '',
}: CustomSentenceContext) => {
  const learnWord = withApostropheOf(learnSentence, typedWord);
  const sentence = formatUGCSentence({
    audio_url: audioUrl,
    created_at: currentDateTime(),
    dictionary_form: dictionaryFormForLearnWord?.trim() || undefined,
    flashcards: [],
    id: createGUIDv4(),
    is_created_by_user: true,
    is_special_word_sentence: false,
    is_ugc: true,
    known_txt: knownSentence,
    known_word_txt: knownWord,
    learn_txt: learnSentence,
    learn_word_txt: learnWord,
    sentence_type: 'user_generated',
    vulgar: false,
  });
  const found: SentenceWord | undefined = sentence.sentence_words.find(
    ({ learn_txt }) => learn_txt.toLowerCase() === learnWord.toLowerCase(),
  );
  // By itself it has no capital that only the start of the sentence gave.
  return { sentence, word: found && { ...found, learn_txt: learnWord } };
};
