import { Modal, type ModalProps } from 'react-native';

/** A window of the system above the whole app; it gets the back press instead of the screen. */
export const SystemModal = (props: ModalProps) => <Modal {...props} />;
