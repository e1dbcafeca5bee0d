/*
 * Wraps the type guards of the models package so that each wrapped guard remembers its verdict for
 * a record. The exported names equal those of the wrapped functions. All of the state sits in the
 * `WeakMap` that each `oncePerRecord` call creates while the module loads, so verdicts are shared
 * by everyone who imports a guard from here, but not between two guards.
 */
import * as bootcampSentencesRecords from '@tavrel/models/bootcampSentences';
import * as flashcardBacksRecords from '@tavrel/models/flashcardBacks';
import * as flashcardsRecords from '@tavrel/models/flashcards';
import * as premadeFlashcardDefinitionsRecords from '@tavrel/models/premadeFlashcardDefinitions';
import * as premadeFlashcardsRecords from '@tavrel/models/premadeFlashcards';
import * as sentenceFlashcardsRecords from '@tavrel/models/sentenceFlashcards';
import * as sentencesRecords from '@tavrel/models/sentences';
import * as sentenceWordsRecords from '@tavrel/models/sentenceWords';
import * as wordFlashcardsRecords from '@tavrel/models/wordFlashcards';
import * as wordsRecords from '@tavrel/models/words';

/**
 * The guards judge a whole record, and faces ask them on every drawing: each record is judged once.
 * Records are replaced when they change, never written into, so a verdict holds.
 */
const oncePerRecord = <Value>(guard: (value: unknown) => value is Value) => {
  // Keys are held weakly, so remembering a verdict does not keep a discarded record in memory. The
  // key is the object's identity: a copy such as `{ ...card }` is judged anew, while a field
  // changed in place would leave the old verdict standing.
  const verdicts = new WeakMap<object, boolean>();
  return (value: unknown): value is Value => {
    // A `WeakMap` cannot take primitives or null as keys, so these go straight to the guard on
    // each call.
    if (typeof value !== 'object' || value === null) return guard(value);
    const known = verdicts.get(value);
    // Compared with undefined because false is a verdict as well. For a record that fails the
    // guard, the first call stores false and the second returns it from here without running the
    // guard.
    if (known !== undefined) return known;
    const verdict = guard(value);
    // Stored after the guard has returned: if it throws, nothing is remembered and the next call
    // tries again.
    verdicts.set(value, verdict);
    return verdict;
  };
};

// Flashcards
export const isAlphabetFlashcard = oncePerRecord(premadeFlashcardsRecords.isAlphabetFlashcard);
/**
 * A new guard belongs at module level like these. Calling `oncePerRecord` inside a component or
 * function would start with an empty map each time and remember nothing.
 */
export const isAnyBootcampSentenceFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isAnyBootcampSentenceFlashcard,
);
export const isAnyNonBootcampSentenceFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isAnyNonBootcampSentenceFlashcard,
);
export const isAnyPremadeFlashcard = oncePerRecord(premadeFlashcardsRecords.isAnyPremadeFlashcard);
export const isAnySentenceFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isAnySentenceFlashcard,
);
export const isAnySentenceWithSentenceWordFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isAnySentenceWithSentenceWordFlashcard,
);
/**
 * A card judged here is judged once more by, say, `isPicToWordFlashcard`, since that guard has a
 * map of its own.
 */
export const isAnyWordRelatedFlashcard = oncePerRecord(flashcardsRecords.isAnyWordRelatedFlashcard);
export const isBootcampFillInTheBlankFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isBootcampFillInTheBlankFlashcard,
);
export const isBootcampFillInTheBlankRootFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isBootcampFillInTheBlankRootFlashcard,
);
export const isBootcampWordOrderFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isBootcampWordOrderFlashcard,
);
export const isBootcampWordToSentenceFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isBootcampWordToSentenceFlashcard,
);
export const isBootcampWordToSentenceRootFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isBootcampWordToSentenceRootFlashcard,
);
export const isFillInTheBlankFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isFillInTheBlankFlashcard,
);
export const isFillInTheBlankRootFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isFillInTheBlankRootFlashcard,
);
export const isMinimalPairFlashcard = oncePerRecord(
  premadeFlashcardsRecords.isMinimalPairFlashcard,
);
export const isMissingLetterFlashcard = oncePerRecord(
  premadeFlashcardsRecords.isMissingLetterFlashcard,
);
export const isPicToWordFlashcard = oncePerRecord(wordFlashcardsRecords.isPicToWordFlashcard);
export const isPronounceFlashcard = oncePerRecord(premadeFlashcardsRecords.isPronounceFlashcard);
export const isSpellingFlashcard = oncePerRecord(premadeFlashcardsRecords.isSpellingFlashcard);
export const isStrokeOrderFlashcard = oncePerRecord(
  premadeFlashcardsRecords.isStrokeOrderFlashcard,
);
export const isToneFlashcard = oncePerRecord(premadeFlashcardsRecords.isToneFlashcard);
export const isTopicSentenceToPicFlashcard = oncePerRecord(
  sentenceFlashcardsRecords.isTopicSentenceToPicFlashcard,
);
export const isWordOrderFlashcard = oncePerRecord(sentenceFlashcardsRecords.isWordOrderFlashcard);
export const isWordStressFlashcard = oncePerRecord(premadeFlashcardsRecords.isWordStressFlashcard);
export const isWordToAnyFlashcard = oncePerRecord(wordFlashcardsRecords.isWordToAnyFlashcard);

// Backs
export const isAnyNonBootcampSentenceFlashcardBack = oncePerRecord(
  flashcardBacksRecords.isAnyNonBootcampSentenceFlashcardBack,
);
/**
 * The wrapper passes the guard's type on, so a true verdict narrows the value just as the wrapped
 * guard does.
 */
export const isAnySentenceFlashcardBack = oncePerRecord(
  flashcardBacksRecords.isAnySentenceFlashcardBack,
);
export const isWordToPicFlashcardBack = oncePerRecord(
  flashcardBacksRecords.isWordToPicFlashcardBack,
);

// Definitions, sentences and words
export const isAlphabetWord = oncePerRecord(wordsRecords.isAlphabetWord);
export const isAnySentenceWordSentence = oncePerRecord(sentencesRecords.isAnySentenceWordSentence);
export const isAnySentenceWordSentenceWithSpecialWordData = oncePerRecord(
  sentencesRecords.isAnySentenceWordSentenceWithSpecialWordData,
);
/**
 * Sentences are remembered by identity as well: a sentence loaded again as a new object gets a new
 * verdict, even if its id is the same.
 */
export const isBootcampSentence = oncePerRecord(bootcampSentencesRecords.isBootcampSentence);
export const isLookupWordEntry = oncePerRecord(wordsRecords.isLookupWordEntry);
export const isMinimalPairFlashcardDefinition = oncePerRecord(
  premadeFlashcardDefinitionsRecords.isMinimalPairFlashcardDefinition,
);
export const isSentenceWord = oncePerRecord(sentenceWordsRecords.isSentenceWord);
export const isWordEntry = oncePerRecord(wordsRecords.isWordEntry);
