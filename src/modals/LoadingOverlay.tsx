import { useEffect } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { Spinner } from '#/ui-kit/Spinner';
import { verticalScale } from '#/ui-kit/scaling';

const LIMIT_MS = 10_000;

/** Blocks the app while it works, but never for good. */
export const LoadingOverlay = ({ modal }: ModalProps<{ onTimeout?: () => void }>) => {
  useEffect(() => {
    const timer = setTimeout(() => {
      modal.params?.onTimeout?.();
      modal.closeModal();
    }, LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return <Spinner radius={verticalScale(28)} />;
};
