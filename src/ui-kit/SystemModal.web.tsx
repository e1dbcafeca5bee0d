import { Modal, type ModalProps } from 'react-native';
import { useBackButton } from './useBackButton';

const ShownModal = ({ onRequestClose, ...props }: ModalProps) => {
  useBackButton(() => {
    onRequestClose?.(undefined as never);
    return true;
  });
  return <Modal {...props} />;
};

/** A browser has no windows of the system, so the back press has to be claimed from the screen. */
export const SystemModal = (props: ModalProps) =>
  props.visible === false ? null : <ShownModal {...props} />;
