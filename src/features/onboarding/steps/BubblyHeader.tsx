/*
 * Draws a block around its children and, right below it, an arc in the same colour that takes up
 * no height in the layout.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Circle } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

type Props = {
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** A coloured block whose lower edge bulges over the content below it. */
export const BubblyHeader = ({ children, style }: Props) => {
  // Read out of the style because the circle needs the colour as its fill; block and arc must
  // match or the seam shows.
  const color = StyleSheet.flatten(style)?.backgroundColor ?? palette.pastel_green;
  return (
    <>
      <View style={[style, styles.block, { backgroundColor: color }]}>{children}</View>
      <View style={styles.holder}>
        <Svg
          width="100%"
          height={verticalScale(15)}
          viewBox="0 0 375 15"
          preserveAspectRatio="none"
          style={styles.arc}
        >
          <Circle cx={187.5} cy={-1164.37} r={1179.38} fill={color} />
        </Svg>
      </View>
    </>
  );
};

/**
 * With a height of 0 the holder pushes nothing down, and without pointer events the arc leaves
 * touches to the content under it.
 */
const styles = StyleSheet.create({
  block: { zIndex: 2 },
  holder: { zIndex: 1, height: 0, overflow: 'visible', pointerEvents: 'none' },
  arc: { position: 'absolute', top: 0 },
});
