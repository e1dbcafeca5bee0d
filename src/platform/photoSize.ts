const MAX_SIDE = 600;

/** The size that fits the app's pictures; smaller photos stay as they are. */
export const fitPhoto = (width: number, height: number) => {
  const scale = Math.min(1, MAX_SIDE / Math.max(width, height));
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
};
