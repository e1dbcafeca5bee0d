/**
 * Works out a lighter shade of a hex colour through its HSL lightness and saturation. lightenTint
 * raises the lightness at the same hue, adds a fixed amount to the channels, and has toHex write
 * each as two digits. toHex clamps to the range 0 to 255, as the added amount can push a channel
 * past it.
 */
const toHex = (channel: number) =>
  Math.round(Math.min(255, Math.max(0, channel)))
    .toString(16)
    .padStart(2, '0');

/** Moves a "#rrggbb" colour towards white: 6 % more lightness at its hue, then 5 % more of all. */
export const lightenTint = (color: string, strength: number): string => {
  const channels = [1, 3, 5].map((start) => Number.parseInt(color.slice(start, start + 2), 16));
  const highest = Math.max(...channels);
  const lowest = Math.min(...channels);
  const lightness = (highest + lowest) / 510;
  const spread = highest - lowest;
  // For black and white the divisor would be 0; || 1 makes the result 0 instead of NaN.
  const saturation = spread / (255 * (1 - Math.abs(2 * lightness - 1)) || 1);
  const lighter = Math.min(1, lightness + 0.06 * strength);
  const newSpread = saturation * 255 * (1 - Math.abs(2 * lighter - 1));
  const base = lighter * 255 - newSpread / 2;
  // Puts each channel back at its old relative place between lowest and highest; spread && avoids
  // dividing by 0 for greys. With strength 1, "#ff0000" goes from lightness 0.5 to 0.56: the
  // spread shrinks from 255 to 224.4 and the base rises to 30.6. The last step adds 12.75, so red
  // is clamped at 255 and the others reach 43, giving "#ff2b2b".
  const lightened = channels.map(
    (channel) => base + (spread && ((channel - lowest) / spread) * newSpread),
  );
  return `#${lightened.map((channel) => toHex(channel + 255 * 0.05 * strength)).join('')}`;
};
