/*
 * Draws a call-to-action button that shows a spinner in place of its text while isProcessing is
 * set. The caller owns that flag and has to clear it before the button can be pressed again.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { verticalScale } from '#/ui-kit/scaling';

type Props = {
  text: string;
  onPress: () => void;
  /** The button then takes no press. */
  isProcessing?: boolean;
};

/**
 * The accessibility label is given explicitly because the spinner removes the visible text that a
 * screen reader would otherwise read.
 */
export const TavrelBlueCTAButton = ({ text, onPress, isProcessing = false }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={text}
    disabled={isProcessing}
    onPress={onPress}
    style={styles.button}
  >
    {isProcessing ? (
      <Spinner color={palette.shark} radius={verticalScale(9)} />
    ) : (
      <Text style={styles.text}>{text}</Text>
    )}
  </TouchableOpacity>
);

/**
 * Width and height are fixed, so swapping text for spinner does not resize the button. A device
 * width of 390 gives 330.
 */
const styles = StyleSheet.create({
  button: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: config.device_width - 60,
    height: verticalScale(44),
    borderRadius: 14,
    backgroundColor: palette.dodger_blue,
  },
  text: { color: palette.black, fontFamily: config.font_medium, fontSize: 18 },
});
