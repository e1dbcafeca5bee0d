/*
 * Styles a round white disc with a shadow and centred content, and builds the style list for a
 * disc of a given size, with room for a style from the caller.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { moderateScale, scale } from '#/ui-kit/scaling';

export const circularPieChartStyles = StyleSheet.create({
  wrapper: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    shadowColor: 'rgba(0, 0, 0, .4)',
    shadowRadius: 12,
    elevation: 15,
  },
  wrapperPostOptional: { transform: [{ scale: moderateScale(1, 0.5) }] },
  title: { color: config.color_darkest_grey, fontFamily: config.font, fontSize: 32 },
  subtitle: {
    width: '90%',
    color: config.color_darkest_grey,
    fontFamily: config.font,
    fontSize: scale(12),
    lineHeight: 16,
    textAlign: 'center',
  },
  innerSvg: { position: 'absolute' },
});

/**
 * Later entries win, so the caller's style can change the base look, while size, radius and
 * transform stay as set here. A radius equal to the size is more than a circle needs.
 */
export const getCircularPieWrapperStyles = (
  size: number,
  style?: StyleProp<ViewStyle>,
): StyleProp<ViewStyle>[] => [
  circularPieChartStyles.wrapper,
  style,
  { borderRadius: size, width: size, height: size },
  circularPieChartStyles.wrapperPostOptional,
];
