/*
 * Finds the sentence behind a card and the word in it that the card is about. `getSentence` comes
 * first, and its result is handed to the other functions, which accept undefined for a sentence
 * that was not found. `getWordFromFlashcard` brings sentence cards, picture cards and other word
 * cards to one of several word shapes.
 */
import type { AnySentence, SentenceWord, SpecialWord, WordEntry } from '@tavrel/models';
import { isBootcampSentence } from '@tavrel/models/bootcampSentences';
import { isWordToPicFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import { isPicToWordFlashcard } from '@tavrel/models/wordFlashcards';
import { type CardOrBack, isNonBootcampSentenceRecord, isSentenceRecord } from './cardRecords';

export type Sentences = readonly AnySentence[];

export const getSentence = (card: CardOrBack, sentences: Sentences): AnySentence | undefined =>
  isSentenceRecord(card) ? sentences.find(({ id }) => id === card.sentence_id) : undefined;

/** The word of the sentence that the card teaches. */
export const getSentenceWord = (
  card: CardOrBack,
  sentence: AnySentence | undefined,
): SentenceWord | undefined => {
  if (!sentence) return undefined;
  const words: readonly SentenceWord[] = sentence.sentence_words;
  if (isBootcampSentence(sentence)) {
    // A bootcamp sentence names its word by text, so case is ignored and the first match wins if
    // the word occurs twice.
    const taught = sentence.learn_word_txt.toLowerCase();
    return words.find(({ learn_txt }) => learn_txt.toLowerCase() === taught);
  }
  return isNonBootcampSentenceRecord(card)
    ? words.find(({ id }) => id === card.sentence_word.id)
    : undefined;
};

/** A second word that belongs to the taught one, such as the other half of a split verb. */
export const getHintSentenceWord = (
  card: CardOrBack,
  sentence: AnySentence | undefined,
): SentenceWord | undefined => {
  // `child_index` is a position in `sentence_words`, not an id. Position 0 is valid, hence the
  // comparison with undefined.
  const index = getSentenceWord(card, sentence)?.child_index;
  return index === undefined ? undefined : sentence?.sentence_words[index];
};

export const getWordFromFlashcard = (
  card: CardOrBack,
  sentence: AnySentence | undefined,
): SentenceWord | WordEntry | SpecialWord | undefined => {
  // A minimal pair has two words, so there is no single one to return.
  if (isMinimalPairFlashcard(card)) return undefined;
  if (isSentenceRecord(card)) return getSentenceWord(card, sentence);
  const isPictureCard = isPicToWordFlashcard(card) || isWordToPicFlashcardBack(card);
  // Without a `word_entry_id` a picture card falls through to the fuller shape below.
  if (isPictureCard && card.word_entry_id) {
    return { id: card.word_entry_id, knownText: card.word_known_txt, text: card.word_learn_txt };
  }
  return {
    audio_url: card.word_audio_url,
    id: card.word_learn_id,
    ipa_txt: card.word_ipa_txt,
    is_extended_word: isPictureCard && Boolean(card.is_extended_word),
    is_special_word: false,
    known_txt: card.word_known_txt || '',
    learn_txt: card.word_learn_txt,
    word_learn_gender: 'word_learn_gender' in card ? card.word_learn_gender : undefined,
  };
};
