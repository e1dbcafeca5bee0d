/*
 * Shows the achievements in a modal; leaving runs the opener's callback, if there is one, before
 * closing.
 */
import type { ModalProps } from '#/navigation/modalApi';
import { AchievementsContentContainer } from './AchievementsContentContainer';

export const AchievementsModal = ({ modal }: ModalProps<{ onDismiss?: () => void }>) => (
  <AchievementsContentContainer
    onDismiss={() => {
      modal.params?.onDismiss?.();
      modal.closeModal();
    }}
  />
);
