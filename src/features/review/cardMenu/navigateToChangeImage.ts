/*
 * Opens the picture selector for a card or back and passes the learner's choice on to the review
 * session as an event. The selector gets the current pictures, the word they illustrate and a type
 * that tells it what kind of card is being changed. Nothing is saved here.
 */
import type { Image } from '@tavrel/models';
import { isWordToPicFlashcardBack } from '@tavrel/models/flashcardBacks';
import { isAnyPremadeFlashcard } from '@tavrel/models/premadeFlashcards';
import { isTopicSentenceToPicFlashcard } from '@tavrel/models/sentenceFlashcards';
import { isPicToWordFlashcard } from '@tavrel/models/wordFlashcards';
import { getImages } from '#/features/flashcards/content/cardImages';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import { getSentence } from '#/features/flashcards/content/cardWords';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { getWordWithSentences } from '../reviewQueue';
import type { CardMenuAction } from './CardMenuAction';

/**
 * The order counts: a premade card is always `PREMADE_FLASHCARD`, whatever else holds for it. A
 * picture card without a custom translation falls through to the last test, and cards that fit
 * nowhere get no type.
 */
const getTargetFlashcardType = (card: CardOrBack) => {
  if (isAnyPremadeFlashcard(card)) return 'PREMADE_FLASHCARD';
  const isPictureCard = isPicToWordFlashcard(card) || isWordToPicFlashcardBack(card);
  if (isPictureCard && card.is_custom_translation) return 'CUSTOM_TRANSLATION';
  return isTopicSentenceToPicFlashcard(card) ? 'TOPIC_SENTENCE' : undefined;
};

/**
 * On a topic sentence card the whole sentence takes the place of the word, with the card's own id.
 * For other cards the word is looked up with the sentences and may not be found.
 */
const getWord = (card: CardOrBack, sentences: CardMenuAction['sentences']) =>
  isTopicSentenceToPicFlashcard(card)
    ? {
        audioUrl: card.sentence_audio_url,
        id: card.id,
        isExtendedWordEntry: false,
        knownText: card.sentence_known_txt,
        text: card.sentence_learn_txt,
      }
    : getWordWithSentences(card, sentences);

/** Opens the choice of pictures; the session hears of the chosen ones. */
export const navigateToChangeImage = ({ cardOrBack, send, sentences }: CardMenuAction): void => {
  if (!cardOrBack) throw new Error('Tried to change image without a selected card or card back');
  const word = getWord(cardOrBack, sentences);
  if (!word) throw new Error(`Could not get the word for flashcard or back ${cardOrBack.id}`);
  // A topic sentence is already passed as `word`, so `sentence` is left out for it.
  navigationApi.navigate('FlashcardImagesSelector', {
    headerText: t('REVIEW_CARD_CHANGE_IMAGE'),
    infoTipText: t('SELECT_NEW_IMAGES'),
    selectImagesButtonText: t('UPDATE'),
    selectedImages: getImages(cardOrBack),
    sentence: isTopicSentenceToPicFlashcard(cardOrBack)
      ? undefined
      : getSentence(cardOrBack, sentences),
    targetFlashcardType: getTargetFlashcardType(cardOrBack),
    updatingFlashcard: cardOrBack,
    word,
    // Leaving without a choice has its own event, so the session can tell it from a new selection.
    onCancel: () => send({ type: 'ABORT_CHANGE_IMAGE' }),
    onImagesSelected: async (images: Image[]) => send({ type: 'IMAGES_SELECTED', images }),
  });
};
