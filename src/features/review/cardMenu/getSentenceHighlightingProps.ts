/*
 * Checks that it was given a real sentence and sentence word, then splits the translation around
 * that word.
 */
import { isAnySentence } from '@tavrel/models/anySentence';
import { isSentenceWord } from '@tavrel/models/sentenceWords';
import {
  getWordOccurrenceInSentence,
  type HighlightedPiece,
} from '#/features/flashcards/texts/getWordOccurrenceInSentence';

/** The translation in pieces, those that render the word marked. */
export const getSentenceHighlightingProps = (
  sentence: unknown,
  word: unknown,
  shouldMatchExactText: boolean,
): { noTranslationAvailable: boolean; splitHighlightedWords: HighlightedPiece[] } => {
  // Callers may pass a whole card as the word or no sentence at all; both give an empty list.
  if (!isAnySentence(sentence) || !isSentenceWord(word)) {
    return { noTranslationAvailable: true, splitHighlightedWords: [] };
  }
  const { splitHighlightedWords } = getWordOccurrenceInSentence({
    sentence,
    shouldMatchExactText,
    word,
  });
  // One marked piece is enough to count as translated.
  return {
    noTranslationAvailable: !splitHighlightedWords.some(({ isHighlighted }) => isHighlighted),
    splitHighlightedWords,
  };
};
