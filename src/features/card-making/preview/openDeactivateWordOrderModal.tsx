/*
 * Opens a modal with two answers that end in different preferences. The main button turns
 * word-order flashcards off in the store, while the alternative one leaves them on and at most
 * records that the modal was dismissed.
 */
import type { DismissibleModalParams } from '#/modals/DismissibleModal';
import { modalApi } from '#/navigation/modalApi';
import {
  dismissWordOrderFlashcardsModal,
  setEnabledWordOrderFlashcards,
} from '#/state/preferences';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { verticalScale } from '#/ui-kit/scaling';
import { DeactivateWordOrderModalContent } from './DeactivateWordOrderModalContent';

/** Offers to leave word-order cards out of all future previews. */
export const openDeactivateWordOrderModal = (): void => {
  const params: DismissibleModalParams = {
    title: t('DEACTIVATE_WORD_ORDER.title'),
    content: <DeactivateWordOrderModalContent />,
    hasFullWidthButton: true,
    buttonText: t('DEACTIVATE_WORD_ORDER.deactivateButton'),
    buttonWrapperStyle: {
      width: 224,
      marginTop: verticalScale(20),
      marginBottom: verticalScale(8),
    },
    onButtonPress: () => {
      store.dispatch(setEnabledWordOrderFlashcards({ source: 'flashcardPreview', value: false }));
    },
    alternativeButtonText: t('DISMISS'),
    alternativeButtonWrapperStyle: { width: 224, marginTop: 0, marginBottom: verticalScale(12) },
    // The dismissal is stored only when the modal hands back a true hasDismissed. Otherwise this
    // button changes nothing in the store.
    onAlternativeButtonPress: ({ hasDismissed }) => {
      if (hasDismissed) store.dispatch(dismissWordOrderFlashcardsModal());
    },
  };
  modalApi.openModal('DismissibleModal', params);
};
