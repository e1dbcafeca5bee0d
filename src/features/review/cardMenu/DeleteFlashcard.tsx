/*
 * Renders one of three views, confirmation, spinner or error, after the state of the review
 * session's actor. The buttons only send events, and the session's next state decides what is
 * shown. The modal closes in two ways: through a button or the back key, which also tells the
 * session, or by itself once the session has left the deletion states. Both ways go through
 * `close`, which acts only once.
 */
import { useSelector } from '@xstate/react';
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ErrorImage } from '#/images/ErrorImage';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { Divider } from '#/ui-kit/Divider';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { StandardButton } from '#/ui-kit/StandardButton';
import { TextButton } from '#/ui-kit/TextButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import type { ReviewSessionActorRef } from '../reviewSessionMachine';

/**
 * These names must match the states of the review session machine. A state that is not listed here
 * closes the modal.
 */
const DELETION_STATES = [
  'deleteFlashcardModal',
  'deletingFlashcard',
  'deleteFlashcardError',
] as const;
type DeletionState = (typeof DELETION_STATES)[number];

/**
 * The cast is there for the type of `includes` alone. A state value that is an object, as nested
 * states have, is simply not found and gives false.
 */
const isDeletionState = (value: unknown): value is DeletionState =>
  DELETION_STATES.includes(value as DeletionState);

const ConfirmationView = ({
  onDelete,
  onCancel,
}: {
  onDelete: () => void;
  onCancel: () => void;
}) => (
  <View style={styles.card}>
    <Text accessibilityRole="header" style={styles.heading}>
      {t('DELETE_FLASHCARD.confirmationHeader')}
    </Text>
    <Text style={styles.message}>{t('DELETE_FLASHCARD.confirmationMessage')}</Text>
    <StandardButton
      text={t('DELETE_FLASHCARD.confirmationButton')}
      backgroundColor={palette.flamingo}
      fontSize={16}
      style={styles.deleteButton}
      onPress={onDelete}
    />
    <TextButton
      text={t('CANCEL')}
      style={styles.textButton}
      fontStyle={styles.textButtonText}
      onPress={onCancel}
    />
  </View>
);

const ErrorView = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.card}>
    <ErrorImage />
    <Text accessibilityRole="header" style={[styles.heading, styles.belowPicture]}>
      {t('DELETE_FLASHCARD.errorHeading')}
    </Text>
    <Text style={styles.message}>{t('DELETE_FLASHCARD.errorMessage')}</Text>
    <Divider style={styles.divider} />
    <TextButton
      text={t('CLOSE')}
      style={styles.textButton}
      fontStyle={styles.textButtonText}
      onPress={onClose}
    />
  </View>
);

/** Shows how far a review session is with deleting a card; the session itself deletes it. */
export const DeleteFlashcard = ({
  modal,
}: ModalProps<{ reviewSessionRef: ReviewSessionActorRef }>) => {
  // The hooks below need the actor, so missing params end the rendering here.
  if (!modal.params) throw new Error('Params not set');
  const { reviewSessionRef } = modal.params;
  const state = useSelector(reviewSessionRef, ({ value }) => value);
  const isDeleting = isDeletionState(state);
  // It stays in sight while the modal fades out.
  const shownState = useRef<DeletionState>(undefined);
  // Written only during a deletion, so the ref keeps the last such state. After
  // `deletingFlashcard` and then `reviewing` it still holds `deletingFlashcard`, and the spinner
  // remains until the modal is gone.
  if (isDeleting) shownState.current = state;

  // A ref and not state: it has to be seen at once by a second call, and changing it needs no new
  // render.
  const isClosing = useRef(false);
  const close = () => {
    if (isClosing.current) return;
    isClosing.current = true;
    modal.closeModal();
  };
  // `CLOSE_MODAL` takes the session out of the deletion states, which runs the effect below and
  // calls `close` a second time. The flag set by the first call makes that one do nothing.
  const closeAndTell = () => {
    close();
    reviewSessionRef.send({ type: 'CLOSE_MODAL' });
  };

  // Runs on mount and when `isDeleting` flips. Steps between the three deletion states leave it
  // true, so going from the spinner to the error does not close anything.
  useEffect(() => {
    if (!isDeleting) close();
  }, [isDeleting]);

  // Only the question can be left with the back key. In the other states the press is still
  // reported as handled, so that it has no further effect while a deletion runs or its error is
  // shown.
  useBackButton(() => {
    if (state === 'deleteFlashcardModal') closeAndTell();
    return true;
  });

  switch (shownState.current) {
    case 'deleteFlashcardModal':
      return (
        <ConfirmationView
          onCancel={closeAndTell}
          onDelete={() => reviewSessionRef.send({ type: 'DELETE_FLASHCARD' })}
        />
      );
    case 'deletingFlashcard':
      return <Spinner />;
    case 'deleteFlashcardError':
      return <ErrorView onClose={closeAndTell} />;
    // Reached when the session was in no deletion state from the first render on; the effect then
    // closes the modal.
    default:
      return null;
  }
};

const styles = StyleSheet.create({
  card: {
    ...globalStyles.whiteRoundedCard,
    ...globalStyles.shadowLight,
    alignItems: 'center',
    width: config.device_width - 28,
    paddingHorizontal: 24,
    paddingTop: 28,
    paddingBottom: 12,
  },
  heading: {
    color: palette.gunpowder,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 30,
    textAlign: 'center',
  },
  belowPicture: { marginTop: 20 },
  message: {
    marginTop: 10,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  deleteButton: { height: 50, marginTop: 24 },
  divider: { height: StyleSheet.hairlineWidth, marginTop: 20, marginBottom: 4 },
  textButton: { minHeight: 44, maxWidth: '100%', marginTop: 4 },
  textButtonText: { fontSize: 16 },
});
