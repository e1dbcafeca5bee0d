/** Phones have every picture of the app on board. */
export const PreloadedPictures = () => null;
