import { useEffect, useRef, useState } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import { invokeInServer } from '#/services/serviceClient';
import { selectUserEmailOrDefault } from '#/state/accountSelectors';
import { store } from '#/state/store';
import { OfferToHelp, type OfferToHelpParams } from './OfferToHelp';

/** Sends the address to the service itself; the opener hears of it only when it has arrived. */
export const OfferToHelpModalNewUser = ({ modal }: ModalProps<OfferToHelpParams>) => {
  const { onAccept, onDismiss } = modal.params!;
  const [email, setEmail] = useState(() => selectUserEmailOrDefault(store.getState()));
  const [isBusy, setIsBusy] = useState(false);
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const finish = (answer: () => void) => {
    if (!isOpen.current) return;
    isOpen.current = false;
    answer();
    modal.closeAllModals();
  };

  const submit = async () => {
    if (isBusy) return;
    setIsBusy(true);
    try {
      await invokeInServer('submitNewUserEmailForInterview', { params: { email } });
    } catch (error) {
      logFailure('The address for an interview was not delivered', error);
      finish(onDismiss);
      return;
    }
    finish(() => onAccept(email));
  };

  return (
    <OfferToHelp
      email={email}
      isBusy={isBusy}
      onChangeEmail={setEmail}
      onAccept={submit}
      onDismiss={() => finish(onDismiss)}
    />
  );
};
