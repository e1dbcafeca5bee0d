import { useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { selectUserEmailOrDefault } from '#/state/accountSelectors';
import { store } from '#/state/store';
import { OfferToHelp, type OfferToHelpParams } from './OfferToHelp';

/** Hands the address to whoever opened it. */
export const OfferToHelpModal = ({ modal }: ModalProps<OfferToHelpParams>) => {
  const { onAccept, onDismiss } = modal.params!;
  const [email, setEmail] = useState(() => selectUserEmailOrDefault(store.getState()));
  return (
    <OfferToHelp
      email={email}
      onChangeEmail={setEmail}
      onAccept={() => {
        onAccept(email);
        modal.closeAllModals();
      }}
      onDismiss={() => {
        onDismiss();
        modal.closeAllModals();
      }}
    />
  );
};
