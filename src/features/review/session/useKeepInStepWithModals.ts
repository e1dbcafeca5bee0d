import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useModalApi } from '#/app-shell/modalApi';
import { useBackButton } from '#/ui-kit/useBackButton';
import {
  getIsReviewSessionStateModal,
  type ReviewSessionActorRef,
  type ReviewSessionSnapshot,
} from '../reviewSessionMachine';

/** Brings the session back to the card when its modal was closed without a word to it. */
export const useKeepInStepWithModals = (
  session: ReviewSessionActorRef,
  snapshot: ReviewSessionSnapshot,
): void => {
  const { currentModal } = useModalApi();
  const isFocused = useIsFocused();
  // A deletion may fail after its modal was closed, or the other way round.
  const isWaitingForModal =
    getIsReviewSessionStateModal(snapshot) || snapshot.matches('deleteFlashcardError');

  useEffect(() => {
    if (isWaitingForModal && !currentModal) session.send({ type: 'CLOSE_MODAL' });
  }, [currentModal, isWaitingForModal, session]);

  useBackButton(() => {
    if (!currentModal || !isFocused) return false;
    session.send({ type: 'CLOSE_MODAL' });
    return true;
  });
};
