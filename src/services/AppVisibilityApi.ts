/**
 * Keeps callbacks in two ordered lists and runs the matching one when a state is reported.
 * Registering returns a function that takes that single entry out again.
 */
type Registration = {
  id: number;
  callback: () => void;
};

/** Runs what any part of the app wants done when the app comes into sight or leaves it. */
const AppVisibilityHandler = {
  nextId: 1,
  foregroundCallbacks: [] as readonly Registration[],
  backgroundCallbacks: [] as readonly Registration[],
};

type List = 'foregroundCallbacks' | 'backgroundCallbacks';

const register = (list: List, callback: () => void) => {
  const id = AppVisibilityHandler.nextId;
  AppVisibilityHandler.nextId += 1;
  // The list is replaced, not changed in place, so a loop in onVisibilityChange finishes over the
  // list it began with.
  AppVisibilityHandler[list] = [...AppVisibilityHandler[list], { id, callback }];
  return () => {
    // Matching by id keeps a second registration of the same function in place.
    AppVisibilityHandler[list] = AppVisibilityHandler[list].filter((entry) => entry.id !== id);
  };
};

const listOfState: Record<string, List> = {
  active: 'foregroundCallbacks',
  background: 'backgroundCallbacks',
};

export const AppVisibilityApi = {
  addForegroundCallback: (callback: () => void) => register('foregroundCallbacks', callback),
  addBackgroundCallback: (callback: () => void) => register('backgroundCallbacks', callback),
  onVisibilityChange: (appState: string): void => {
    const list = listOfState[appState];
    // States without a list, such as 'inactive', run nothing.
    if (list) for (const { callback } of AppVisibilityHandler[list]) callback();
  },
};
