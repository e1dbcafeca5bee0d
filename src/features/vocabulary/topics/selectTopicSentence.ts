/*
 * Takes a topic sentence through the making of flashcards: it opens the image selector with the
 * sentence dressed up as a word entry, and once images are chosen it has the server create the
 * cards. Only then does the store hear of it and the caller's callback run.
 */
import type { Image, LanguagePairCode, LookupWordEntry, TopicSentence } from '@tavrel/models';
import { createGUIDv4 } from '@tavrel/utils/ids';
import { navigationApi } from '#/navigation/navigationApi';
import { invokeInServer } from '#/services/serviceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { flashcardsCreatedFromTopicSentence } from '#/state/commonActions';
import { beginErrand } from '#/state/errand';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';

type Options = {
  langPairCode: LanguagePairCode;
  sentence: TopicSentence;
  afterAddCallback?: () => void;
};

/** Lets the learner choose pictures for the sentence, and makes its flashcards. */
export const selectTopicSentence = ({
  afterAddCallback,
  langPairCode,
  sentence,
}: Options): void => {
  // The selector works with word entries, so the sentence is given that shape under a fresh id.
  // The server never gets this id; the request names the sentence by its own.
  const word: LookupWordEntry = {
    id: createGUIDv4(),
    text: sentence.learnTxt,
    knownText: sentence.knownTxt,
    audioUrl: sentence.audioUrl,
    hasFlashcard: false,
    isExtendedWordEntry: false,
  };

  // Runs when the selector hands over the images. If the request ends in a rejection, neither the
  // dispatch nor the callback is reached.
  const createFlashcards = async (images: Image[]) => {
    // Has to begin before the wait, so that the check afterwards can tell whether the result still
    // matters.
    const isWanted = beginErrand({ ofPair: true });
    await withRetryModal(
      () =>
        invokeInServer('createFlashcardsFromTopicSentence', {
          params: { images, langPairCode, topicSentenceId: sentence.id },
        }),
      {
        alertTitle: t('ALERT_TO_CRITICAL_TITLE'),
        alertMessage: t('ALERT_TO_CRITICAL_MESSAGE'),
      },
    );
    // The request has been made by now; an unwanted result only leaves the store and the caller
    // alone.
    if (!isWanted()) return;
    store.dispatch(flashcardsCreatedFromTopicSentence());
    afterAddCallback?.();
  };

  navigationApi.navigate('FlashcardImagesSelector', {
    word,
    headerText: t('TOPIC_SENTENCE'),
    infoTipText: t('CREATE_SENTENCE_FLASHCARDS'),
    selectImagesButtonText: t('ADD_IMAGES'),
    snackbarSuccessMessage: t('FLASHCARD_ADDED'),
    preloadedImages: [],
    shouldAssociateImages: false,
    shouldAutoPlayAudio: true,
    showBackButton: true,
    showCrossButton: false,
    onImagesSelected: createFlashcards,
  });
};
