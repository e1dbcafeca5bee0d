/*
 * Builds the 'SVGs' group from drawings placed in the middle of the screen. A helper takes an
 * element and an optional look and returns the render function; the wrapper then clones the
 * element with the common height, width and stroke, which replace any the element already had.
 */
import { cloneElement, type ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import { AddSVG } from '#/ui-kit/drawings/AddSVG';
import { CheckmarkSVG } from '#/ui-kit/drawings/CheckmarkSVG';
import { CloudErrorSVG } from '#/ui-kit/drawings/CloudErrorSVG';
import { CoolGuySvg } from '#/ui-kit/drawings/CoolGuySvg';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { InfinitySVG } from '#/ui-kit/drawings/InfinitySVG';
import { MinimalBackSVG } from '#/ui-kit/drawings/MinimalBackSVG';
import { TheMethodIconSVG } from '#/ui-kit/drawings/TheMethodIconSVG';
import { UserFluencyGoalsSVG } from '#/ui-kit/drawings/UserFluencyGoalsSVG';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { CenteredView } from './CenteredView';
import { storyGroup } from './storyGroup';

type Look = { style?: StyleProp<ViewStyle>; stroke?: string };
type WrapperProps = Look & { children: ReactElement<SvgProps> };

const SIDE = verticalScale(150);

/** Drawings of all sizes and colours at one size and in one colour. */
const SVGWrapper = ({ children, style, stroke = palette.pastel_green }: WrapperProps) => (
  <CenteredView style={style}>
    {cloneElement(children, { height: SIDE, width: SIDE, stroke })}
  </CenteredView>
);

/**
 * Without a look the spread adds nothing, and the wrapper's default stroke applies.
 */
const drawing = (svg: ReactElement<SvgProps>, look?: Look) => () => (
  <SVGWrapper {...look}>{svg}</SVGWrapper>
);

/**
 * This has to stand above onWhite, which reads styles while the module loads and not later inside
 * a function.
 */
const styles = StyleSheet.create({ white: { backgroundColor: palette.white } });
/**
 * White lines, on the green ground that CenteredView has by default.
 */
const inWhite = { stroke: palette.white };
/**
 * The reverse: a white ground, on which the stroke stays pastel green.
 */
const onWhite = { style: styles.white };

export const svgStories = storyGroup('SVGs', {
  Checkmark: drawing(<CheckmarkSVG />, inWhite),
  'Cool Guy': drawing(<CoolGuySvg />),
  Crossmark: drawing(<CrossmarkSVG />, inWhite),
  'Minimal Back': drawing(<MinimalBackSVG flipped={false} />, inWhite),
  'The Method Icon': drawing(<TheMethodIconSVG />, onWhite),
  CloudError: drawing(<CloudErrorSVG style={{}} />),
  Add: drawing(<AddSVG />, onWhite),
  Infinity: drawing(<InfinitySVG />, onWhite),
  // Goes round the wrapper, so the drawing keeps its own size and colours.
  UserFluencyGoals: () => (
    <CenteredView style={styles.white}>
      <UserFluencyGoalsSVG />
    </CenteredView>
  ),
});
