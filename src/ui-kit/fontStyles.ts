/*
 * Builds text styles from a font and a size: the line height is 1.5 times the size, so 16 gives
 * 24.
 */
import { config } from './config';

const fontStyle = (fontFamily: string, size: number, letterSpacing: number) => ({
  fontSize: size,
  lineHeight: size * 1.5,
  letterSpacing,
  fontFamily,
});

export const getMediumFontForSize = (size: number) => fontStyle(config.font_medium, size, 0.2);

export const getMediumItalicFontForSize = (size: number) =>
  fontStyle(config.font_medium_italic, size, 0.2);

export const getBoldFontForSize = (size: number) => fontStyle(config.font_bold, size, 0.4);
