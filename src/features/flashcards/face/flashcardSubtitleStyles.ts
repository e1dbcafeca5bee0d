/*
 * Text styles shared by the subtitles of a face. boldText sets only the font, so it must follow
 * subtitleText in a style array.
 */
import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

export const flashcardSubtitleStyles = StyleSheet.create({
  subtitleText: {
    marginTop: 10,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 14,
    textAlign: 'center',
  },
  boldText: { fontFamily: config.font_bold },
});
