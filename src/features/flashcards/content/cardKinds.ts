/*
 * Answers yes-or-no questions about a card or a back: whether its word is special or abstract, and
 * whether its sentence was written by the user. For sentence records the answer lies in the
 * sentence, which is looked up by id in the list the caller passes. A sentence or word that is not
 * in that list gives false, so an incomplete list looks the same as a real no.
 */
import type { SentenceWordWithSpecialWordData } from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isWordToPicFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isAnyBootcampSentenceFlashcard } from '@tavrel/models/sentenceFlashcards';
import { isAnySentenceWordSentenceWithSpecialWordData } from '@tavrel/models/sentences';
import { isPicToWordFlashcard } from '@tavrel/models/wordFlashcards';
import { type CardOrBack, isNonBootcampSentenceRecord } from './cardRecords';
import type { Sentences } from './cardWords';

type CardInSentences = { flashcardOrBack: CardOrBack; sentences: Sentences };
type WordInSentences = { sentenceId: string; sentenceWordId: string; sentences: Sentences };

const findSentence = (sentences: Sentences, wanted: string) =>
  sentences.find(({ id }) => id === wanted);

export const isSentenceWordSpecial = ({
  sentenceId,
  sentenceWordId,
  sentences,
}: WordInSentences): boolean => {
  const sentence = findSentence(sentences, sentenceId);
  if (!isAnySentenceWordSentenceWithSpecialWordData(sentence)) return false;
  const words: readonly SentenceWordWithSpecialWordData[] = sentence.sentence_words;
  // Comparing with true turns a missing word or a missing mark into false, so the result is always
  // a boolean.
  return words.find(({ id }) => id === sentenceWordId)?.is_625_word === true;
};

/**
 * Needs no check of the sentence's kind, unlike the function above, because abstract is read
 * directly from its words.
 */
export const isSentenceWordAbstract = ({
  sentenceId,
  sentenceWordId,
  sentences,
}: WordInSentences): boolean =>
  findSentence(sentences, sentenceId)?.sentence_words.find(({ id }) => id === sentenceWordId)
    ?.abstract === true;

export const isFlashcardOrBackSpecialWord = ({
  flashcardOrBack: card,
  sentences,
}: CardInSentences): boolean => {
  // Sentence records are decided here for good: even if their word is not special, the check of
  // the creator below is not reached.
  if (isNonBootcampSentenceRecord(card)) {
    return isSentenceWordSpecial({
      sentenceId: card.sentence_id,
      sentenceWordId: card.sentence_word.id,
      sentences,
    });
  }
  // Picture cards and picture backs have no sentence to look in, so created_by decides. Records of
  // other kinds are never special.
  return (
    (isPicToWordFlashcard(card) || isWordToPicFlashcardBack(card)) &&
    card.created_by === 'tavrel_ombrin'
  );
};

export const isFlashcardOrBackAbstractSentenceWordFlashcard = ({
  flashcardOrBack: card,
  sentences,
}: CardInSentences): boolean =>
  isNonBootcampSentenceRecord(card) &&
  isSentenceWordAbstract({
    sentenceId: card.sentence_id,
    sentenceWordId: card.sentence_word.id,
    sentences,
  });

export const isFlashcardOrBackCustomSentenceCreatedByUser = ({
  flashcardOrBack: card,
  sentences,
}: CardInSentences): boolean => {
  // Leaves early for other kinds of card and for an empty sentence_id, so that no sentence is
  // searched for without an id.
  if (!isAnyBootcampSentenceFlashcard(card) || !card.sentence_id) return false;
  const sentence = findSentence(sentences, card.sentence_id);
  // Both conditions must hold: the sentence found has to be a bootcamp sentence and be marked as
  // created by the user.
  return isBootcampSentence(sentence) && sentence.is_created_by_user === true;
};
