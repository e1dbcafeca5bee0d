/*
 * Expands the basic sentences that users wrote into full bootcamp sentences. The variants for
 * plain sentences add a flashcard count first and then share formatUGCSentenceWithFlashcardCount,
 * which sets the fixed fields and has the text cut into words.
 */
import type {
  BasicBootcampSentence,
  BasicBootcampSentenceWithFlashcardsCount,
  BootcampSentenceWithFlashcardsCount,
} from '@tavrel/models';
import { DateTime } from 'luxon';
import { createUGCSentenceWords } from './createUGCSentenceWords';
import { toISOWithOffset } from './dates';

/**
 * On a device at UTC+2, "2024-01-05T10:00:00.123Z" becomes "2024-01-05T12:00:00+02:00". A text
 * that can't be read as a date is returned unchanged instead of failing.
 */
const toLocalSeconds = (isoDate: string) => {
  const dateTime = DateTime.fromISO(isoDate);
  if (!dateTime.isValid) return isoDate;
  return toISOWithOffset(dateTime).replace(/\.\d{3}/, '');
};

/**
 * Without a dictionary_form the result has no such key at all, rather than one that holds
 * undefined.
 */
export const formatUGCSentenceWithFlashcardCount = (
  sentence: BasicBootcampSentenceWithFlashcardsCount,
): BootcampSentenceWithFlashcardsCount => ({
  audio_url: sentence.audio_url,
  created_at: toLocalSeconds(sentence.created_at),
  ...(sentence.dictionary_form !== undefined && { dictionary_form: sentence.dictionary_form }),
  flashcardsCount: sentence.flashcardsCount,
  id: sentence.id,
  is_special_word_sentence: false,
  is_ugc: true,
  known_txt: sentence.known_txt,
  known_word_txt: sentence.known_word_txt,
  learn_txt: sentence.learn_txt,
  learn_word_txt: sentence.learn_word_txt,
  sentence_type: 'user_generated',
  sentence_words: createUGCSentenceWords(sentence),
  vulgar: false,
});

/**
 * A sentence that comes without a list of flashcards counts as having 0.
 */
export const formatUGCSentence = (sentence: BasicBootcampSentence) =>
  formatUGCSentenceWithFlashcardCount({
    ...sentence,
    flashcardsCount: sentence.flashcards?.length ?? 0,
  });

export const formatUGCSentences = (sentences: readonly BasicBootcampSentence[]) =>
  sentences.map(formatUGCSentence);

export const formatUGCSentencesWithFlashcardCount = (
  sentences: readonly BasicBootcampSentenceWithFlashcardsCount[],
) => sentences.map(formatUGCSentenceWithFlashcardCount);
