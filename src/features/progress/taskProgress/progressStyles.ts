import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/** What the contents of the progress modal have in common. */
export const progressStyles = StyleSheet.create({
  heading: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 40,
    textAlign: 'center',
  },
  subheading: {
    marginTop: 4,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  title: { color: palette.shark, fontFamily: config.font_bold, fontSize: 20, lineHeight: 28 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  text: {
    flexShrink: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
  },
  bold: { fontFamily: config.font_bold },
  centered: { textAlign: 'center' },
});
