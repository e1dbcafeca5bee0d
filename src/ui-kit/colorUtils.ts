/**
 * Changes a colour's saturation by mixing each channel with the colour's grey. Anything but six
 * hex digits, with or without #, is returned untouched.
 */
const HEX_COLOR = /^#?([0-9a-f]{2})([0-9a-f]{2})([0-9a-f]{2})$/i;

/** 1 keeps the colour, 0 gives the grey of equal brightness. */
const saturateColor = (color: string, amount: number): string => {
  const match = HEX_COLOR.exec(color);
  if (!match) return color;
  const channels = match.slice(1).map((hex) => Number.parseInt(hex, 16));
  const [red = 0, green = 0, blue = 0] = channels;
  // The weights add up to 1, so greys keep their value. F16D55 gives about 147.8, rounded to 148,
  // hex 94.
  const grey = 0.3086 * red + 0.6094 * green + 0.082 * blue;
  const mixed = channels.map((channel) => {
    // Amounts above 1 can push a channel out of range, hence the limits.
    const value = Math.round(channel * amount + grey * (1 - amount));
    return Math.min(255, Math.max(0, value)).toString(16).padStart(2, '0');
  });
  return `#${mixed.join('')}`;
};

export const colorUtils = { saturateColor };
