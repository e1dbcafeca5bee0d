const toHex = (channel: number): string => Math.round(channel).toString(16).padStart(2, '0');

/** The colour as "#rrggbbaa"; an alpha outside 0 to 1 is taken as opaque. */
export const getColorWithAlpha = (color: string, alpha: number): string => {
  const opacity = alpha >= 0 && alpha <= 1 ? alpha : 1;
  return `${color.slice(0, 7)}${toHex(opacity * 255)}`;
};
