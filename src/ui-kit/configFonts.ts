/*
 * Names the font families and works out the text sizes. Each size is its design number times
 * scaleAmount: on a window 414 wide the factor is about 1.104, so 14 becomes about 15.46.
 */
import { device } from '#/platform/device';
import { scaleAmount } from './windowMetrics';

export const configFonts = {
  font: 'CircularStd-Book',
  font_black: 'CircularStd-Black',
  font_bold: 'CircularStd-Bold',
  font_lato: 'Lato-Regular',
  font_medium: 'CircularStd-Medium',
  font_medium_italic: 'CircularStd-MediumItalic',
  font_size_10: 10 * scaleAmount,
  font_size_12: 12 * scaleAmount,
  font_size_14: 14 * scaleAmount,
  font_size_16: 16 * scaleAmount,
  font_size_18: 18 * scaleAmount,
  font_size_20: 20 * scaleAmount,
  font_size_22: 22 * scaleAmount,
  font_size_24: 24 * scaleAmount,
  specialFont: device.platform === 'android' ? 'Ubuntu' : 'CircularStd-Book',
} as const;
