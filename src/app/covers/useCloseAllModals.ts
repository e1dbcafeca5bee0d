import { useEffect } from 'react';
import { useModalApi } from '#/navigation/modalApi';

/** No modal stays open over the screen that calls this. */
export const useCloseAllModals = (): void => {
  const { closeAllModals, currentModal } = useModalApi();
  useEffect(() => {
    if (currentModal) closeAllModals();
  });
};
