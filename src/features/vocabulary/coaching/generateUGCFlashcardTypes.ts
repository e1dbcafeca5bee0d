/**
 * Translates general flashcard types into those for course sentences, keeping their order.
 */
const ugcTypes = {
  WORD_ORDER: 'UGC_WORD_ORDER',
  FILL_IN_THE_BLANK: 'UGC_FILL_IN_THE_BLANK',
  WORD_TO_SENTENCE: 'UGC_WORD_TO_SENTENCE',
  FILL_IN_THE_BLANK_ROOT: 'UGC_FILL_IN_THE_BLANK_ROOT',
  WORD_TO_SENTENCE_ROOT: 'UGC_WORD_TO_SENTENCE_ROOT',
} as const;

/** Sentences of a course have flashcards of their own kinds. */
export const generateUGCFlashcardTypes = (types: readonly string[]) =>
  types.map((type) => {
    // Checks own keys only, so "toString" is refused too. One unknown type fails the whole list.
    if (!Object.hasOwn(ugcTypes, type)) throw new Error('Received an invalid UGC flashcard type.');
    return ugcTypes[type as keyof typeof ugcTypes];
  });
