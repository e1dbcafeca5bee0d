/*
 * Holds the centred paragraph style for game texts, built from the app's font and palette.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const gameTextStyles = StyleSheet.create({
  paragraph: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 26,
    textAlign: 'center',
  },
});
