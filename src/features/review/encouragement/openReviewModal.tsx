/*
 * Opens one of the two encouraging modals and records how the learner left it. A table gives each
 * kind its texts, its content and its two store actions, so the function is the same for both.
 * Nothing is written when the modal opens; that happens on the button press.
 */
import type { DismissibleModalParams } from '#/modals/DismissibleModal';
import { modalApi } from '#/navigation/modalApi';
import { dismissReviewIncorrectModal, dismissReviewRepetitionModal } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { markReviewIncorrectAsShown, markReviewRepetitionAsShown } from '#/state/reviewSession';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import type { ReviewModalType } from '../reviewSessionContext';
import {
  ReviewAnswerIncorrectModalContent,
  ReviewRepetitionModalContent,
} from './reviewModalContents';

/**
 * The const assertion keeps the text keys as literal types instead of plain strings.
 */
const kinds = {
  incorrect: {
    titleKey: 'REVIEW_INCORRECT_MODAL.title',
    buttonKey: 'REVIEW_INCORRECT_MODAL.button',
    Content: ReviewAnswerIncorrectModalContent,
    markAsShown: markReviewIncorrectAsShown,
    dismiss: dismissReviewIncorrectModal,
  },
  repetition: {
    titleKey: 'REVIEW_REPETITION_MODAL.title',
    buttonKey: 'REVIEW_REPETITION_MODAL.button',
    Content: ReviewRepetitionModalContent,
    markAsShown: markReviewRepetitionAsShown,
    dismiss: dismissReviewRepetitionModal,
  },
} as const;

/** Cheers the learner on between two cards. */
export const openReviewModal = ({
  reviewModal,
  onCloseModal,
}: {
  reviewModal: ReviewModalType;
  onCloseModal: () => void;
}): void => {
  const { titleKey, buttonKey, Content, markAsShown, dismiss } = kinds[reviewModal];
  const params: DismissibleModalParams = {
    title: t(titleKey),
    content: <Content />,
    buttonText: t(buttonKey),
    // The caller's callback runs first, so it is called even if the language pair is missing and
    // the next step throws. The mark is stored for the current pair on every press, the dismissal
    // only if the learner chose it.
    onButtonPress: ({ hasDismissed }) => {
      onCloseModal();
      // Read at the press and not at opening, so the mark goes to the pair that is current by
      // then.
      const langPairCode = selectUserLanguagePairCode(store.getState());
      if (!langPairCode) throw new Error('Language code not set');
      store.dispatch(markAsShown({ langPairCode }));
      if (hasDismissed) store.dispatch(dismiss());
    },
  };
  modalApi.openModal('DismissibleModal', params);
};
