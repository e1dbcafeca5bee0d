import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

/** The texts and boxes that most activities are made of. */
export const activityStyles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  /** What is taught or asked for. */
  sentence: {
    color: palette.royal_blue_dark,
    fontFamily: config.font_bold,
    fontSize: MVS(21),
    lineHeight: MVS(30),
    textAlign: 'center',
  },
  text: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(23),
  },
  translation: {
    color: palette.grey_700,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(23),
    textAlign: 'center',
  },
  box: { padding: MVS(12), borderRadius: 14, backgroundColor: palette.grey_100 },
});
