/*
 * Opens the picture selector for the current word and sends the chosen pictures back to the
 * machine. The flow handles leaving the selector itself, through the two callbacks, and stores
 * nothing until the flashcards are created.
 */
import { leaveRoute, leaveRouteUnlessSwipedAway } from '#/navigation/leaveRoute';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import type { WordFlashcardCreationFlowContext } from './wordFlashcardCreationFlowContext';

export const navigateToFlashcardImageSelectorScreen = ({
  currentWord,
  send,
  selectedImages,
  creationMode,
}: WordFlashcardCreationFlowContext): void => {
  if (!currentWord || !send) {
    throw new Error(
      'Missing required parameters to navigate to flashcard image selector: need to specify currentWord, send ',
    );
  }
  navigationApi.navigate('FlashcardImagesSelector', {
    word: currentWord,
    selectedImages,
    headerText: t(creationMode === 'SPECIAL_WORD' ? 'VOCAB' : 'ADD_A_WORD'),
    infoTipText: t('SELECT_NEW_IMAGES'),
    selectImagesButtonText: t('ADD_IMAGES'),
    // They are written together with the flashcards.
    shouldAssociateImages: false,
    shouldAutoPlayAudio: true,
    showBackButton: true,
    showCrossButton: false,
    navigateBackOnFinish: false,
    comesFromGrammarFlow: false,
    // Sends no event, so the earlier selection stays as it was.
    onCancel: () => leaveRouteUnlessSwipedAway('FlashcardImagesSelector'),
    onImagesSelected: async (images) => {
      // The flow must be on top again before the machine goes on.
      leaveRoute('FlashcardImagesSelector');
      send({ type: 'UPDATED_IMAGES', images });
    },
  });
};
