/*
 * Sorts the preview card types into the kinds a learner can choose, and tells which types a kind
 * yields. The type unions are derived from the lists, so a card type added to a list joins
 * PreviewCardType by itself.
 */
import type { TextKey } from '#/texts/textKeys';

/** The cards that can be made from a word, by what they train. */
const kindsWithSentence = {
  vocabulary: ['WORD_TO_SENTENCE', 'FILL_IN_THE_BLANK'],
  wordOrder: ['WORD_ORDER'],
  dictionaryForm: ['WORD_TO_SENTENCE_ROOT', 'FILL_IN_THE_BLANK_ROOT'],
} as const;
const vocabularyWithoutSentence = ['PIC_TO_WORD', 'WORD_TO_PIC'] as const;

export type FlashcardKind = keyof typeof kindsWithSentence;
export type PreviewCardType =
  (typeof kindsWithSentence)[FlashcardKind][number] | (typeof vocabularyWithoutSentence)[number];

export const flashcardKinds = ['vocabulary', 'wordOrder', 'dictionaryForm'] as const;

export const kindTitles = {
  vocabulary: 'VOCAB',
  wordOrder: 'WORD_ORDER',
  dictionaryForm: 'DICTIONARY_FORM_TITLE',
} as const satisfies Record<FlashcardKind, TextKey>;

/**
 * Only vocabulary has a fallback: without a sentence it yields PIC_TO_WORD and WORD_TO_PIC. The
 * other kinds return their sentence types even when hasSentence is false.
 */
export const getCardTypes = (
  kind: FlashcardKind,
  hasSentence: boolean,
): readonly PreviewCardType[] =>
  kind === 'vocabulary' && !hasSentence ? vocabularyWithoutSentence : kindsWithSentence[kind];
