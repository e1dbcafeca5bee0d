/*
 * Collects the pictures of cards and replaces them when those of a word change. Where pictures are
 * kept depends on the kind of card: on the card itself, on its backs, or, for letters, also in two
 * separate address fields. The functions hide that difference and return new lists or records
 * instead of changing the card they are given.
 */
import type {
  AlphabetFlashcard,
  AnyFlashcard,
  AnyFlashcardBack,
  Image,
  MissingLetterFlashcard,
  SentenceWord,
  SpecialWord,
  StrokeOrderFlashcard,
  WordEntry,
} from '@tavrel/models';
import { isBootcampWordToSentenceFlashcard } from '@tavrel/models/sentenceFlashcards';
import { isWordToAnyFlashcard } from '@tavrel/models/wordFlashcards';
import isEqual from 'fast-deep-equal';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import type { CardOrBack } from './cardRecords';
import { getSentence, getWordFromFlashcard, type Sentences } from './cardWords';

/** What a face draws; a picture without an address is drawn as an empty one. */
export type CardPicture = Pick<Image, 'private'> & { url?: string };

/**
 * A WORD_TO_ANY card has no pictures of its own, as they belong to its backs; hence the empty
 * list.
 */
export const getImages = (card: CardOrBack): Image[] =>
  isWordToAnyFlashcard(card) ? [] : (card as Exclude<CardOrBack, { type: 'WORD_TO_ANY' }>).images;

/** The learner's pictures and, always last, those that help to remember and to write the letter. */
export const getBackImages = (card: AlphabetFlashcard | MissingLetterFlashcard): Image[] => {
  const extras = [card.img_url_mnemonic, card.img_url_handwriting].flatMap((url) =>
    url ? [{ url }] : [],
  );
  // The helping pictures take their places first. With a maximum of 4 and both present, two of the
  // learner's remain; with neither, four do. Any beyond that are left out of the back.
  const places = GLOBAL_CONSTANTS.max_num_images_per_flashcard - extras.length;
  return [...card.images.slice(0, places), ...extras];
};

export const getBacks = (card: AnyFlashcard): AnyFlashcardBack[] =>
  isWordToAnyFlashcard(card) ? card.backs : [];

export const getFrontAndBackImages = (card: AnyFlashcard): Image[] => {
  if (card.type === 'ALPHABET' || card.type === 'MISSING_LETTER') {
    // The back list is cut to the maximum, so the full list comes first to keep every picture.
    // What appears in both is then dropped by comparing contents, as equal pictures may be
    // different objects; the first one stays.
    const images = [...getImages(card), ...getBackImages(card)];
    return images.filter(
      (image, index) => images.findIndex((other) => isEqual(other, image)) === index,
    );
  }
  return isWordToAnyFlashcard(card) ? card.backs.flatMap(({ images }) => images) : getImages(card);
};

export const getStrokeOrderFlashcardBackImage = (card: StrokeOrderFlashcard): CardPicture => ({
  url: card.img_url_mnemonic,
});

/** The card with the new pictures wherever it teaches the word: on itself or on its backs. */
export const updateImagesIfRelatedToWord = (
  card: AnyFlashcard,
  images: Image[],
  word: SentenceWord | SpecialWord | WordEntry,
  sentences: Sentences,
): AnyFlashcard => {
  // A record that teaches another word, or for which no word is found, is returned as the same
  // object. A match gets the whole new list; old and new pictures are not merged.
  const update = <Card extends CardOrBack>(record: Card): Card => {
    const taught = getWordFromFlashcard(record, getSentence(record, sentences));
    return taught?.id === word.id ? { ...record, images } : record;
  };
  // For these two kinds the pictures sit on the backs, so each back is checked on its own and the
  // card's own fields stay as they are.
  return isWordToAnyFlashcard(card) || isBootcampWordToSentenceFlashcard(card)
    ? ({ ...card, backs: card.backs.map(update) } as AnyFlashcard)
    : update(card);
};
