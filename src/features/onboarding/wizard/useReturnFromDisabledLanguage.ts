import { useEffect } from 'react';
import { navigationApi, navigationRef } from '#/navigation/navigationApi';
import { useIsSavingLanguage } from './saveChosenLanguage';

/** A request has no end of its own; its answer still leads on when it comes later. */
const LONGEST_WAIT_MS = 10_000;

type Options = {
  wasUserLanguageDisabled: boolean;
  isUserLanguageDisabled: boolean;
  isCompleted: boolean;
};

/** Home, or the question for the level where the language has none yet. */
const goToFirstScreen = (): boolean => {
  const name = navigationApi.getFirstRouteName();
  if (!name || name === 'UserLanguageDisabled') return false;
  navigationApi.setRouteStack([{ key: name, name }]);
  return true;
};

/**
 * Whoever chose another language because theirs was switched off waits here until it has arrived,
 * and goes on as soon as the navigator has the screens for it. If it doesn't come they can choose
 * again.
 */
export const useReturnFromDisabledLanguage = ({
  wasUserLanguageDisabled,
  isUserLanguageDisabled,
  isCompleted,
}: Options): void => {
  const isSaving = useIsSavingLanguage();

  useEffect(() => {
    if (!wasUserLanguageDisabled || !isCompleted) return;
    if (isUserLanguageDisabled) {
      if (isSaving) {
        const timer = setTimeout(navigationApi.goBack, LONGEST_WAIT_MS);
        return () => clearTimeout(timer);
      }
      navigationApi.goBack();
      return;
    }
    let hasLeft = goToFirstScreen();
    return navigationRef.current?.addListener('state', () => {
      if (!hasLeft) hasLeft = goToFirstScreen();
    });
  }, [wasUserLanguageDisabled, isUserLanguageDisabled, isCompleted, isSaving]);
};
