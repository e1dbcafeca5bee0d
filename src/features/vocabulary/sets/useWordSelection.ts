import { useRef, useState } from 'react';
import { logFailure } from '#/services/logFailure';
import { beginErrand } from '#/state/errand';
import { t } from '#/texts/i18n';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { useIsShown } from '#/ui-kit/useIsShown';

/** Opens the screen that a chosen word leads to, once its contents are there; one word at a time. */
export const useWordSelection = <Word>(getOpenNextScreen: (word: Word) => Promise<() => void>) => {
  const [isSelecting, setIsSelecting] = useState(false);
  const isBusy = useRef(false);
  const isShown = useIsShown();

  const selectWord = async (word: Word) => {
    if (isBusy.current) return;
    const isWanted = beginErrand({ ofPair: true });
    isBusy.current = true;
    setIsSelecting(true);
    try {
      const openNextScreen = await getOpenNextScreen(word);
      if (isShown.current && isWanted()) openNextScreen();
    } catch (error) {
      logFailure('The word did not open', error);
      if (isShown.current && isWanted()) SnackbarAPI.showSnackbar(t('GENERIC_SERVER_ERROR'));
    }
    // The cover goes once the next screen is there.
    setTimeout(() => {
      isBusy.current = false;
      setIsSelecting(false);
    }, 0);
  };

  return { isSelecting, selectWord };
};
