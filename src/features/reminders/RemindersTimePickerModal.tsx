import { StyleSheet } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { verticalScale } from '#/ui-kit/scaling';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { RemindersTimePickerDialogWithCoolGuy } from './RemindersTimePickerDialogWithCoolGuy';

type Params = {
  /** "HH:mm" */
  initialTime: string;
  onTimeSelected: (time: string) => void;
  /** Called after every closing. */
  onClose: () => void;
};

export const RemindersTimePickerModal = ({ modal: { params } }: ModalProps<Params>) => {
  const { initialTime, onTimeSelected, onClose } = params!;
  return (
    <TavrelModalWrapper disableTransformAnimation onModalClosed={onClose}>
      {({ closeModal }) => (
        <RemindersTimePickerDialogWithCoolGuy
          initialTime={initialTime}
          onConfirm={(time) => {
            onTimeSelected(time);
            closeModal();
          }}
          onCancel={closeModal}
          style={styles.dialog}
        />
      )}
    </TavrelModalWrapper>
  );
};

const styles = StyleSheet.create({
  dialog: { width: 353, maxWidth: '94%', top: verticalScale(40) },
});
