/*
 * Builds the list of quiz questions for a group of words. A fixed opening about the first word and
 * the whole group comes first, then a loop keeps asking about the word with the fewest kinds of
 * question used so far. Both go through ask, which records each kind in usedKinds, the state that
 * steers the loop.
 */
import type {
  QuizVocabItemGuessFromAudio,
  QuizVocabItemGuessWordFromMultipleImages,
  QuizVocabItemMatchWordToImage,
  QuizVocabItemSortWordParts,
  WordItem,
} from '@tavrel/models';
import { shuffle } from '@tavrel/utils/shuffle';

export type ImageQuestion = Omit<QuizVocabItemGuessWordFromMultipleImages, 'otherWord'> & {
  /** Missing where all words of the group are spelt alike. */
  otherWord?: WordItem;
};
type WordQuestion = QuizVocabItemGuessFromAudio | QuizVocabItemSortWordParts | ImageQuestion;
export type VocabQuizItem = WordQuestion | QuizVocabItemMatchWordToImage;

const kinds = ['guessFromAudio', 'sortWordParts', 'guessWordFromMultipleImages'] as const;
type Kind = (typeof kinds)[number];

/**
 * Math.random stays below 1, so the index stays in range as long as the list is not empty.
 */
const pick = (from: readonly Kind[]) => from[Math.floor(Math.random() * from.length)]!;

/**
 * The questions for a group's words: some on the first word and one on all of them, then the words in
 * turn, each with another kind of question every time.
 */
export const generateVocabQuizItems = (words: readonly WordItem[]): VocabQuizItem[] => {
  const [firstWord] = words;
  if (!firstWord || words.length < 2) {
    throw new Error('At least 2 words are required to generate quiz items');
  }
  const length = words.length < 6 ? 7 : 10;
  // Keyed by spelling, so words spelt alike share one set and count as one word in the loop. The
  // map keeps insertion order, which makes distinctWords follow the group's order.
  const usedKinds = new Map(words.map(({ word }) => [word, new Set<Kind>()]));
  const distinctWords = [...usedKinds.keys()].map(
    (text) => words.find(({ word }) => word === text)!,
  );

  const ask = (word: WordItem, type: Kind): WordQuestion => {
    usedKinds.get(word.word)!.add(type);
    if (type === 'sortWordParts') return { type, word };
    // Compared by spelling, not by object, so a duplicate never becomes the wrong choice. If all
    // words are alike, otherWord is undefined.
    const [otherWord] = shuffle(words.filter((other) => other.word !== word.word));
    if (type === 'guessWordFromMultipleImages') return { type, word, otherWord };
    return { type, word, otherWords: otherWord ? [otherWord] : [] };
  };

  const items: VocabQuizItem[] = [
    ask(firstWord, 'guessFromAudio'),
    { type: 'matchWordToImage', words: [...words] },
  ];
  if (words.length > 2) items.push(ask(firstWord, 'sortWordParts'));
  if (words.length > 3) items.push(ask(firstWord, 'guessWordFromMultipleImages'));

  while (items.length < length) {
    const countKinds = ({ word }: WordItem) => usedKinds.get(word)!.size;
    const fewest = Math.min(...distinctWords.map(countKinds));
    // Ties go to the earlier word. With "ab", a starts with one kind and b with none, so the loop
    // asks b, a, b, a, b and reaches 7 items.
    const word = distinctWords.find((candidate) => countKinds(candidate) === fewest)!;
    const freshKinds = kinds.filter((kind) => !usedKinds.get(word.word)!.has(kind));
    // The word with the fewest kinds has used all three, so every word has. One repeated kind
    // closes the quiz, even below the planned length: six times "a" gives 5 items, not 10.
    if (freshKinds.length === 0) return [...items, ask(word, pick(kinds))];
    items.push(ask(word, pick(freshKinds)));
  }
  return items;
};
