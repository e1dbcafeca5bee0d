import * as models from '@tavrel/models';

/**
 * The guards judge a whole record, and faces ask them on every drawing: each record is judged once.
 * Records are replaced when they change, never written into, so a verdict holds.
 */
const oncePerRecord = <Value>(guard: (value: unknown) => value is Value) => {
  const verdicts = new WeakMap<object, boolean>();
  return (value: unknown): value is Value => {
    if (typeof value !== 'object' || value === null) return guard(value);
    const known = verdicts.get(value);
    if (known !== undefined) return known;
    const verdict = guard(value);
    verdicts.set(value, verdict);
    return verdict;
  };
};

// Flashcards
export const isAlphabetFlashcard = oncePerRecord(models.isAlphabetFlashcard);
export const isAnyBootcampSentenceFlashcard = oncePerRecord(models.isAnyBootcampSentenceFlashcard);
export const isAnyNonBootcampSentenceFlashcard = oncePerRecord(
  models.isAnyNonBootcampSentenceFlashcard,
);
export const isAnyPremadeFlashcard = oncePerRecord(models.isAnyPremadeFlashcard);
export const isAnySentenceFlashcard = oncePerRecord(models.isAnySentenceFlashcard);
export const isAnySentenceWithSentenceWordFlashcard = oncePerRecord(
  models.isAnySentenceWithSentenceWordFlashcard,
);
export const isAnyWordRelatedFlashcard = oncePerRecord(models.isAnyWordRelatedFlashcard);
export const isBootcampFillInTheBlankFlashcard = oncePerRecord(
  models.isBootcampFillInTheBlankFlashcard,
);
export const isBootcampFillInTheBlankRootFlashcard = oncePerRecord(
  models.isBootcampFillInTheBlankRootFlashcard,
);
export const isBootcampWordOrderFlashcard = oncePerRecord(models.isBootcampWordOrderFlashcard);
export const isBootcampWordToSentenceFlashcard = oncePerRecord(
  models.isBootcampWordToSentenceFlashcard,
);
export const isBootcampWordToSentenceRootFlashcard = oncePerRecord(
  models.isBootcampWordToSentenceRootFlashcard,
);
export const isFillInTheBlankFlashcard = oncePerRecord(models.isFillInTheBlankFlashcard);
export const isFillInTheBlankRootFlashcard = oncePerRecord(models.isFillInTheBlankRootFlashcard);
export const isMinimalPairFlashcard = oncePerRecord(models.isMinimalPairFlashcard);
export const isMissingLetterFlashcard = oncePerRecord(models.isMissingLetterFlashcard);
export const isPicToWordFlashcard = oncePerRecord(models.isPicToWordFlashcard);
export const isPronounceFlashcard = oncePerRecord(models.isPronounceFlashcard);
export const isSpellingFlashcard = oncePerRecord(models.isSpellingFlashcard);
export const isStrokeOrderFlashcard = oncePerRecord(models.isStrokeOrderFlashcard);
export const isToneFlashcard = oncePerRecord(models.isToneFlashcard);
export const isTopicSentenceToPicFlashcard = oncePerRecord(models.isTopicSentenceToPicFlashcard);
export const isWordOrderFlashcard = oncePerRecord(models.isWordOrderFlashcard);
export const isWordStressFlashcard = oncePerRecord(models.isWordStressFlashcard);
export const isWordToAnyFlashcard = oncePerRecord(models.isWordToAnyFlashcard);

// Backs
export const isAnyNonBootcampSentenceFlashcardBack = oncePerRecord(
  models.isAnyNonBootcampSentenceFlashcardBack,
);
export const isAnySentenceFlashcardBack = oncePerRecord(models.isAnySentenceFlashcardBack);
export const isWordToPicFlashcardBack = oncePerRecord(models.isWordToPicFlashcardBack);

// Definitions, sentences and words
export const isAlphabetWord = oncePerRecord(models.isAlphabetWord);
export const isAnySentenceWordSentence = oncePerRecord(models.isAnySentenceWordSentence);
export const isAnySentenceWordSentenceWithSpecialWordData = oncePerRecord(
  models.isAnySentenceWordSentenceWithSpecialWordData,
);
export const isBootcampSentence = oncePerRecord(models.isBootcampSentence);
export const isLookupWordEntry = oncePerRecord(models.isLookupWordEntry);
export const isMinimalPairFlashcardDefinition = oncePerRecord(
  models.isMinimalPairFlashcardDefinition,
);
export const isSentenceWord = oncePerRecord(models.isSentenceWord);
export const isWordEntry = oncePerRecord(models.isWordEntry);
