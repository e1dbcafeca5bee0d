/*
 * A round button with a thin arrow that can be turned upside down, so that one drawing serves two
 * directions.
 */
import { StyleSheet } from 'react-native';
import { ThinArrowSVG } from '#/ui-kit/drawings/ThinArrowSVG';
import { palette } from '#/ui-kit/palette';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';

type Props = {
  onPress: () => void;
  disabled: boolean;
  rotated?: boolean;
  accessibilityLabel: string;
};

export const SingleArrow = ({ onPress, disabled, rotated = false, accessibilityLabel }: Props) => (
  <TouchableOpacity
    accessibilityLabel={accessibilityLabel}
    onPress={onPress}
    pressedStyle={styles.pressed}
    softDisabled={disabled}
    style={[styles.button, rotated && styles.rotated]}
  >
    <ThinArrowSVG />
  </TouchableOpacity>
);

/**
 * A radius of 20 is half of the 40 by 40 size, which makes the button a circle. The flip acts on
 * the whole button, but the circle looks the same either way, so only the arrow seems to change.
 * With opacity at 1, pressing shows through the colour alone.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 40,
    height: 40,
    backgroundColor: palette.royal_blue,
    borderRadius: 20,
  },
  rotated: { transform: [{ scaleY: -1 }] },
  pressed: { backgroundColor: palette.gunpowder, opacity: 1 },
});
