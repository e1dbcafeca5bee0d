/** The number that a text begins with, as in "12 min"; nothing where there is none. */
export const readMinutes = (text: string): number | undefined => {
  const minutes = Number.parseFloat(text);
  return Number.isFinite(minutes) ? minutes : undefined;
};
