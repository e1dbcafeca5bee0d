import type { AnyFlashcardBackType, AnyFlashcardType, Image, SentenceWord } from '@tavrel/models';

export type SentenceWordStatus = 'known' | 'skipped' | 'pending';

export type SentenceFlashcardType = AnyFlashcardType | AnyFlashcardBackType;

type StatusFlags = {
  marked_known?: boolean;
  marked_skipped?: boolean;
  root_word_card_exists?: boolean;
  sentence_word_card_exists?: boolean;
};

/** A word of the sentence, and what the learner has done with it. */
export type CategorizedSentenceWord = SentenceWord &
  StatusFlags & {
    status: SentenceWordStatus;
    /** Only words changed in this flow are saved. */
    changed: boolean;
    createdFlashcard: boolean;
    flashcardTypes?: SentenceFlashcardType[];
    images?: Image[];
  };

/** One of several places of a word in its sentence, with the texts of its neighbours. */
export type SameWordInstance = {
  wordBefore?: string;
  wordMiddle: CategorizedSentenceWord;
  wordAfter?: string;
};

type Words = readonly CategorizedSentenceWord[];
type WordInList = { list: Words; word: CategorizedSentenceWord };

const getStatus = (word: StatusFlags): SentenceWordStatus => {
  if (word.marked_known || word.root_word_card_exists || word.sentence_word_card_exists) {
    return 'known';
  }
  return word.marked_skipped ? 'skipped' : 'pending';
};

export const categorizeInitialSentenceWords = (
  sentenceWords: readonly (SentenceWord & StatusFlags)[],
): CategorizedSentenceWord[] =>
  sentenceWords.map((word) => ({
    ...word,
    changed: false,
    createdFlashcard: false,
    status: getStatus(word),
  }));

/** The word of the sentence that stands for the given one, in this or its dictionary form. */
export const getCurrentWordFromSentence = ({
  sentence,
  word: { id },
}: {
  sentence: { sentence_words: readonly SentenceWord[] };
  word: { id: string };
}): CategorizedSentenceWord | undefined => {
  const found = sentence.sentence_words.find(
    ({ learn_word_id, root_word_id }) => learn_word_id === id || root_word_id === id,
  );
  return found && { ...found, changed: false, createdFlashcard: false, status: 'pending' };
};

export const getMatchingWords = ({ list, word }: WordInList): CategorizedSentenceWord[] =>
  list.filter(
    ({ id, learn_word_id, status }) =>
      status === word.status && (id === word.id || learn_word_id === word.learn_word_id),
  );

/** Knows this one word: where else it stands in the sentence, it may mean something else. */
export const markEntryAsKnown = ({ list, word }: WordInList): CategorizedSentenceWord[] =>
  list.map((entry) => (entry.id === word.id ? { ...word, changed: true, status: 'known' } : entry));

export const markEntryAsCreatedFlashcard = ({
  flashcardTypes,
  list,
  word,
}: WordInList & { flashcardTypes: SentenceFlashcardType[] }): CategorizedSentenceWord[] =>
  markEntryAsKnown({ list, word: { ...word, createdFlashcard: true, flashcardTypes } });

/** Skips the word wherever it stands in the sentence. */
export const markEntryAsSkipped = ({ list, word }: WordInList): CategorizedSentenceWord[] => {
  const matching = getMatchingWords({ list, word });
  return list.map((entry) =>
    matching.includes(entry) ? { ...entry, changed: true, status: 'skipped' } : entry,
  );
};

export const buildSameWordArray = ({
  word,
  words,
}: {
  word: CategorizedSentenceWord;
  words: Words;
}): SameWordInstance[] =>
  words.flatMap((entry, index) =>
    entry.learn_word_id === word.learn_word_id && entry.status === word.status
      ? {
          wordBefore: words[index - 1]?.learn_txt,
          wordMiddle: entry,
          wordAfter: words[index + 1]?.learn_txt,
        }
      : [],
  );
