import type { AnySentence, SentenceWord } from '@tavrel/models';
import { splitSentenceKnownTxt } from './splitSentenceKnownTxt';

export type HighlightedPiece = { word: string; isHighlighted: boolean };
type WordOccurrence = {
  /** The translation in pieces, those that render the word highlighted. */
  splitHighlightedWords: HighlightedPiece[];
  /** The very entries of the sentence's own list. */
  wordsToHighlightInLearnTxt: SentenceWord[];
};
export type WordToFind = {
  id: string;
  learn_txt: string;
  known_txt: string;
  root_word_id?: string;
};

const isWord = (text: string) => /^(?:\p{L}+|\d+)$/u.test(text);

const normalize = (piece: string) =>
  piece
    .trim()
    .replace(/[?.!]$/, '')
    .toLowerCase();

/** The positions among the pieces of a translation that render one meaning. */
const findMeaning = (meaning: string, pieces: readonly string[]): number[] => {
  if (!meaning) return [];
  const parts = meaning.split(' ');
  if (parts.length === 1) {
    return pieces.flatMap((piece, position) => (piece === meaning ? [position] : []));
  }
  const words = pieces.flatMap((piece, position) => (isWord(piece) ? [{ piece, position }] : []));
  return words.flatMap((first, index) => {
    const candidates = words.slice(index, index + parts.length);
    if (!parts.every((part, offset) => candidates[offset]?.piece === part)) return [];
    const length = candidates.at(-1)!.position - first.position + 1;
    return Array.from({ length }, (_, offset) => first.position + offset);
  });
};

/** Where a sentence and its translation show a word. */
export const getWordOccurrenceInSentence = ({
  sentence,
  shouldMatchExactText = false,
  word,
}: {
  sentence: AnySentence;
  shouldMatchExactText?: boolean;
  word: WordToFind;
}): WordOccurrence => {
  const learnText = word.learn_txt.toLowerCase();
  const rootId = word.root_word_id ?? word.id;
  const matches = (sentence.sentence_words as SentenceWord[]).filter((candidate) =>
    shouldMatchExactText
      ? candidate.learn_txt.toLowerCase() === learnText
      : candidate.root_word_id === rootId,
  );
  const knownText = word.known_txt.toLowerCase();
  const sameMeaning = matches.filter(({ known_txt }) => known_txt.toLowerCase() === knownText);
  const meanings = new Set(matches.map(({ known_txt }) => known_txt.toLowerCase().trim()));

  // Of several meanings, none of them the word's own, nobody can tell which one is meant.
  const isAmbiguous = shouldMatchExactText && sameMeaning.length === 0 && meanings.size !== 1;
  const pieces = splitSentenceKnownTxt(sentence.known_txt);
  const normalizedPieces = pieces.map(normalize);
  const positions = new Set(
    isAmbiguous ? [] : [...meanings].flatMap((meaning) => findMeaning(meaning, normalizedPieces)),
  );
  return {
    splitHighlightedWords: pieces.map((piece, position) => ({
      word: piece,
      isHighlighted: positions.has(position),
    })),
    wordsToHighlightInLearnTxt: sameMeaning.length > 0 ? sameMeaning : matches,
  };
};
