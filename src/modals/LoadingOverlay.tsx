import { useEffect } from 'react';
import type { ModalProps } from '#/navigation/modalApi';
import { Spinner } from '#/ui-kit/Spinner';
import { verticalScale } from '#/ui-kit/scaling';

const LIMIT_MS = 10_000;

type LoadingOverlayParams = {
  onTimeout?: () => void;
  /** For work that shows a spinner of its own above this. */
  hideSpinner?: boolean;
};

/** Blocks the app while it works, but never for good. */
export const LoadingOverlay = ({ modal }: ModalProps<LoadingOverlayParams>) => {
  useEffect(() => {
    const timer = setTimeout(() => {
      modal.params?.onTimeout?.();
      modal.closeModal();
    }, LIMIT_MS);
    return () => clearTimeout(timer);
  }, []);

  return modal.params?.hideSpinner ? null : <Spinner radius={verticalScale(28)} />;
};
