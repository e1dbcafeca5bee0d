import { useEffect } from 'react';
import { useModalApi } from '#/navigation/modalApi';

const PATIENCE_MS = 2000;

/** Tells when no modal shows for a while although one is waited for: then none will come. */
export const useProgressModalWatch = (isWaiting: boolean, onMissing: () => void): void => {
  const { currentModal } = useModalApi();
  const isMissing = isWaiting && !currentModal;
  useEffect(() => {
    if (!isMissing) return;
    const timer = setTimeout(onMissing, PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [isMissing]);
};
