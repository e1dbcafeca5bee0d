/*
 * Styles for a sentence laid out as a wrapping row; its items line up at the bottom, so one that
 * is taller than its neighbours grows upwards.
 */
import { StyleSheet } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';

export const highlightColor = getColorWithAlpha(palette.pastel_green, 0.56);

export const sentenceTextStyles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  text: {
    color: colorNames.mine_shaft,
    fontFamily: config.font,
    fontSize: 16,
    paddingVertical: 2,
  },
});
