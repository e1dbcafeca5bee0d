/*
 * Holds the picker's dealings with the server, analytics and the popup about bold words. The
 * machine calls these functions from its actor and actions; the popup answers through `send`, and
 * the stored preference decides whether it opens at all.
 */
import type { AnySentence, Image } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import { analytics } from '#/services/analytics';
import { getSentence } from '#/services/olderServiceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { updateUserBoldWordsPopup } from '#/state/preferences';
import { selectShouldShowBoldWordsPopup } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import type { SendToPicker, SentencePickerContext } from './sentencePickerContext';

/** The sentence with what the learner has of each of its words. */
export const fetchSentenceWithStatuses = async (id: string): Promise<AnySentence> => {
  const sentence = await getSentence({ id });
  // An empty answer becomes an error, so callers can count on a sentence and `withRetryModal` sees
  // a failure.
  if (!sentence) throw new Error(`There is no sentence ${id}`);
  return sentence;
};

/**
 * The request is passed as a function, not as a running promise, so that it can be started anew
 * for another try.
 */
export const fetchSentenceForSentencePicker = (id: string): Promise<AnySentence> =>
  withRetryModal(() => fetchSentenceWithStatuses(id));

export const trackImagesAddedInSentencePicker = (images: readonly Image[]): void =>
  analytics.track('Card Creation - Images Added', {
    flashcardType: 'sentence',
    imagesAddedCount: images.length,
    learningCategory: 'sentence',
  });

const openBoldWordsPopup = (send: SendToPicker) => {
  // Serves both the button and the back action. The preference is cleared before the event goes
  // out, because the machine then re-enters `addMoreConfirmation`, which reads it again. The
  // timeout puts the event after the current call has finished.
  const onBack = () => {
    store.dispatch(updateUserBoldWordsPopup(false));
    setTimeout(() => send({ type: 'HIDE_BOLD_WORDS_POPUP' }), 0);
  };
  modalApi.openModal('Popup', {
    popupData: {
      title: t('SENTENCE_PICKER_DEEMPHASIZE'),
      titleStyle: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 23 },
      subtitle: t('SENTENCE_PICKER_BOLD_WORDS'),
      subtitleStyle: { color: palette.shark, fontFamily: config.font_bold },
      buttons: [{ text: t('OK_GOT_IT'), size: 'big', onPress: onBack }],
      onBack,
    },
  });
};

/** Explains once how learned words are drawn from now on. */
export const openBoldWordsPopupIfNeeded = ({ send }: SentencePickerContext): void => {
  if (!send) throw new Error('Cannot open bold words popup without send');
  if (!selectShouldShowBoldWordsPopup(store.getState())) return;
  openBoldWordsPopup(send);
  // Moves the machine to `boldWordsPopup`, the one state that handles HIDE_BOLD_WORDS_POPUP.
  // Without this step, closing the popup would have no effect there.
  send({ type: 'SHOW_BOLD_WORDS_POPUP' });
};
