/*
 * Turns a sentence into texts for the preview cards, either as plain strings or as pieces with a
 * style. Both ways keep the order of the words and give three entries for each: what precedes it,
 * the word, and what follows.
 */
import type { AnySentence, SentenceWord } from '@tavrel/models';
import type { TextStyle } from 'react-native';
import { palette } from '#/ui-kit/palette';

export type TextPiece = { text: string; style?: TextStyle };

/**
 * The cast gives the words one readonly element type, so that filter and flatMap can be called on
 * them.
 */
const getWords = (sentence: AnySentence) => sentence.sentence_words as readonly SentenceWord[];

/** The texts that make up the sentence, its blanks and marks included; joined, they read as one. */
export const rebuildSentencePreview = (
  sentence: AnySentence,
  toText: (word: SentenceWord) => string,
  shouldKeep: (word: SentenceWord) => boolean = () => true,
): string[] =>
  getWords(sentence)
    .filter(shouldKeep)
    .flatMap((word) => [word.pre_learn_txt, toText(word), word.post_learn_txt]);

const highlight: TextStyle = { backgroundColor: palette.pastel_green };

/**
 * Every word with the target id is highlighted, and none if the id is absent. The marks around it
 * stay plain.
 */
export const getSentenceWithHighlightedWord = (
  sentence: AnySentence,
  { id: targetId }: { id: string },
): TextPiece[] =>
  getWords(sentence).flatMap(({ id, learn_txt, post_learn_txt, pre_learn_txt }) => [
    { text: pre_learn_txt },
    { text: learn_txt, style: id === targetId ? highlight : undefined },
    { text: post_learn_txt },
  ]);
