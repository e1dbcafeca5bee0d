/*
 * Layout and text styles for the word flow. Sizes are worked out once, when the module loads.
 * `strongText` sets nothing but the font, so it has to be layered over `text` to get size and
 * colour.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';

export const wordFlowStyles = StyleSheet.create({
  fill: { flex: 1 },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    gap: responsiveValue({ all: 20, smallPhone: 14 }),
    paddingHorizontal: 25,
    paddingVertical: responsiveValue({ all: 24, smallPhone: 16 }),
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: responsiveValue({ all: 18, smallPhone: 16 }),
    lineHeight: responsiveValue({ all: 26, smallPhone: 23 }),
    textAlign: 'center',
  },
  strongText: { fontFamily: config.font_bold },
});
