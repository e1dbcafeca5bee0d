import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { useModalApi } from '#/navigation/modalApi';
import { useBackButton } from '#/ui-kit/useBackButton';
import {
  getIsReviewSessionStateModal,
  type ReviewSessionActorRef,
  type ReviewSessionSnapshot,
} from '../reviewSessionMachine';

/** What tells the session that the screen it has opened is gone. */
const returns = {
  addFlashcardsFromSentence: 'CLOSE_MODAL',
  changingImage: 'ABORT_CHANGE_IMAGE',
  viewingSentenceGrammar: 'CLOSE_SENTENCE_GRAMMAR',
} as const;

/** Brings the session back to the card when its modal or screen was closed without a word to it. */
export const useKeepInStep = (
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

  useFocusEffect(
    useCallback(() => {
      const { value } = session.getSnapshot();
      if (value in returns) session.send({ type: returns[value as keyof typeof returns] });
    }, [session]),
  );

  useBackButton(() => {
    if (!currentModal || !isFocused) return false;
    session.send({ type: 'CLOSE_MODAL' });
    return true;
  });
};
