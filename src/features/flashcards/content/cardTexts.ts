/*
 * Gives the strings and tags that belong to a card, a back or a definition. Word records carry
 * their texts themselves; sentence records are resolved through the list of sentences that the
 * caller passes in, with the lookups of `cardWords`. Whatever cannot be resolved comes out as
 * undefined instead of throwing, so callers have to cope with a missing text.
 */
import type {
  AnyFlashcard,
  AnyFlashcardBack,
  MinimalPairFlashcardDefinition,
  SentenceWord,
  Tag,
} from '@tavrel/models';
import { isMinimalPairFlashcardDefinition } from '@tavrel/models/premadeFlashcardDefinitions';
import { isMinimalPairFlashcard } from '@tavrel/models/premadeFlashcards';
import type { GenderString } from '@tavrel/utils';
import { isGenderString } from '@tavrel/utils/genderStrings';
import {
  type CardOrBack,
  isNonBootcampSentenceRecord,
  isSentenceRecord,
  isWordRecord,
} from './cardRecords';
import { getSentence, getSentenceWord, type Sentences } from './cardWords';

export const getWordText = (card: CardOrBack, sentences: Sentences): string | undefined => {
  if (isWordRecord(card)) return card.word_learn_txt;
  if (!isNonBootcampSentenceRecord(card)) return undefined;
  // A sentence that is not in the list passes through as undefined, and `getSentenceWord` answers
  // that with undefined too.
  return getSentenceWord(card, getSentence(card, sentences))?.learn_txt;
};

export const getTranslation = (card: CardOrBack, sentences: Sentences): string | undefined =>
  isWordRecord(card) ? card.word_known_txt : getSentence(card, sentences)?.known_txt;

/** What the translation is drawn from: a word's text or the record of the sentence. */
export const getTranslationProps = (card: CardOrBack): string | CardOrBack | undefined => {
  if (isWordRecord(card)) return card.word_known_txt;
  return isSentenceRecord(card) ? card : undefined;
};

export const getWordReading = (
  card: AnyFlashcard | AnyFlashcardBack,
  sentences: Sentences,
): string | undefined => {
  // The first back decides. A record without `backs`, or with an empty list, goes on to its own
  // reading below.
  const back = 'backs' in card ? card.backs[0] : undefined;
  if (back?.type === 'WORD_TO_SENTENCE') {
    // There is no fallback from here: if the sentence or its word is missing, the card's own
    // `word_learn_reading` is not tried.
    return getSentenceWord(back, getSentence(back, sentences))?.reading;
  }
  return 'word_learn_reading' in card ? card.word_learn_reading : undefined;
};

export const toWordPairItem = (
  item: AnyFlashcard | MinimalPairFlashcardDefinition | object,
): string | undefined =>
  isMinimalPairFlashcard(item) || isMinimalPairFlashcardDefinition(item)
    ? `${item.word1_txt} / ${item.word2_txt}`
    : undefined;

/** The grammatical gender among the tags of a word, if one of them names it. */
export const getGenderFromTagList = (tags: readonly Tag[]): GenderString | undefined =>
  tags.map(({ text }) => text).find(isGenderString);

export const getGenderStringFromSentenceWord = ({ tags = [] }: SentenceWord) =>
  getGenderFromTagList(tags);

/** As many entries as the card has tag ids; one that is not known is absent. */
export const getTags = (card: CardOrBack, tags: readonly Tag[]): (Tag | undefined)[] => {
  if (!isNonBootcampSentenceRecord(card)) return [];
  // If two tags share an id, the later one wins. The result follows the order of `tag_ids`: ids 3
  // and 9 with tag 3 alone known give [tag 3, undefined].
  const tagsById = new Map(tags.map((tag) => [tag.id, tag]));
  return card.tag_ids.map((id) => tagsById.get(id));
};
