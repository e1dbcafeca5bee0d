import { StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';

/** The two readings of a story look alike. */
export const storyStyles = StyleSheet.create({
  fill: { flex: 1 },
  title: {
    marginHorizontal: scale(16),
    paddingVertical: MVS(10),
    borderBottomWidth: 1,
    borderColor: palette.grey_200,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: MVS(20),
    lineHeight: MVS(28),
    textAlign: 'center',
  },
  list: { paddingHorizontal: scale(16), paddingVertical: MVS(10) },
  sentence: {
    flex: 1,
    color: palette.darkest_grey,
    fontFamily: config.font,
    fontSize: MVS(18),
    lineHeight: MVS(27),
  },
  current: { color: palette.blue, fontFamily: config.font_medium },
});
