/*
 * Holds the looks that guidance sheets share, so a change here reaches each content that uses
 * them. Letter sizes and line heights both pass through `scale`, and must be changed together,
 * while paddings and gaps are fixed numbers.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

export const guidanceStyles = StyleSheet.create({
  sheet: {
    gap: 20,
    paddingHorizontal: 12,
    paddingTop: 24,
    paddingBottom: 16,
    backgroundColor: palette.white,
  },
  title: {
    // The sheet's cross stands beside it.
    paddingHorizontal: 24,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(20),
    lineHeight: scale(27),
    textAlign: 'center',
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(16),
    lineHeight: scale(23),
    textAlign: 'center',
  },
});
