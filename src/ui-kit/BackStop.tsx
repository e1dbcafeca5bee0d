import { useBackButton } from './useBackButton';

/**
 * Ends a back press here: what lies beneath a dialog or cover must not hear of it. It stands before
 * the content, whose own handlers are asked first.
 */
export const BackStop = () => {
  useBackButton(() => true);
  return null;
};
