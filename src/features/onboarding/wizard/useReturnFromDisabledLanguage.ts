import { useEffect } from 'react';
import { navigationApi } from '#/navigation/navigationApi';

const HOME_DELAY_MS = 100;
const PATIENCE_MS = 10_000;

type Options = {
  wasUserLanguageDisabled: boolean;
  isUserLanguageDisabled: boolean;
  isCompleted: boolean;
};

/**
 * Whoever chose another language because theirs was switched off waits here until the server has
 * answered: only then is there a home screen to go to. Without an answer they can choose again.
 */
export const useReturnFromDisabledLanguage = ({
  wasUserLanguageDisabled,
  isUserLanguageDisabled,
  isCompleted,
}: Options): void => {
  useEffect(() => {
    if (!wasUserLanguageDisabled || !isCompleted) return;
    const timer = isUserLanguageDisabled
      ? setTimeout(navigationApi.goBack, PATIENCE_MS)
      : setTimeout(navigationApi.goHomeAndResetRoot, HOME_DELAY_MS);
    return () => clearTimeout(timer);
  }, [wasUserLanguageDisabled, isUserLanguageDisabled, isCompleted]);
};
