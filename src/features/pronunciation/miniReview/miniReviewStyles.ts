import { StyleSheet } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

/** Of what stands above the button of a prompt. */
export const miniReviewStyles = StyleSheet.create({
  wrapper: { flex: 1, width: '100%', justifyContent: 'flex-end' },
  svgWrapper: {
    flexDirection: 'row',
    justifyContent: 'center',
    width: '100%',
    marginBottom: verticalScale(32),
  },
  textWrapper: {
    marginHorizontal: verticalScale(25),
    paddingHorizontal: verticalScale(18),
    paddingVertical: verticalScale(16),
    borderRadius: verticalScale(8),
    backgroundColor: colorNames.ghost_white,
  },
  textWrapperWithMarginTop: { marginTop: verticalScale(12) },
  basicText: {
    color: palette.gunpowder,
    fontSize: verticalScale(20),
    lineHeight: verticalScale(30),
    textAlign: 'center',
  },
  mediumText: { fontFamily: config.font_medium },
});
