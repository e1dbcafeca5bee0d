/*
 * Offers the Unicode ranges of the Japanese font and the numbered files that hold its parts.
 */
import unicodeRanges from '@fontsource-variable/noto-sans-jp/unicode.json';

export const ranges: Record<string, string> = unicodeRanges;
export const files = require.context(
  '../../../node_modules/@fontsource-variable/noto-sans-jp/files',
  false,
  /-\d+-wght-normal\.woff2$/,
);
