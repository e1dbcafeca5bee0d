/*
 * Draws a round button in a layer as wide as its parent, with an optional tooltip beside it in the
 * same layer. A tooltip with an absolute position is therefore placed relative to this layer,
 * which is as high as the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';

type Props = {
  accessibilityLabel: string;
  size: number;
  color: string;
  shadowOpacity: number;
  onPress: () => void;
  children: ReactNode;
  /** Drawn above the button. */
  tooltip?: ReactNode;
};

/** A button that floats over a face; touches beside it reach the face. */
export const RoundCardButton = ({
  accessibilityLabel,
  size,
  color,
  shadowOpacity,
  onPress,
  children,
  tooltip,
}: Props) => (
  <View style={styles.layer}>
    {tooltip}
    <TouchableOpacity
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      style={[styles.button, { width: size, height: size, backgroundColor: color, shadowOpacity }]}
    >
      {children}
    </TouchableOpacity>
  </View>
);

/**
 * The radius is well over half of the sizes passed in, such as verticalScale(42), so the button
 * becomes a circle. Android draws its shadow from elevation, iOS from the shadow properties.
 */
const styles = StyleSheet.create({
  layer: { zIndex: 100, width: '100%', pointerEvents: 'box-none' },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: verticalScale(90),
    elevation: 3,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 1 },
    shadowRadius: 2,
  },
});
