// The page itself is in the splash's colour until the app draws over it.
export const keepSplash = async () => {};
export const hideSplash = async () => {};
