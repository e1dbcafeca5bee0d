import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

/** The two words of a minimal pair side by side, taught or asked for. */
export const minimalPairStyles = StyleSheet.create({
  cards: { flexDirection: 'row', justifyContent: 'space-between' },
  card: { width: '48%', paddingVertical: MVS(18) },
  word: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(20),
    lineHeight: MVS(29),
    textAlign: 'center',
  },
  translation: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(23),
    textAlign: 'center',
  },
});
