/*
 * Draws a button with a ringed sign over one line of text. Colour and sign are chosen by separate
 * props, so any pairing is possible. A disabled button ignores presses but looks the same.
 */
import { Pressable, StyleSheet, Text } from 'react-native';
import Svg, { Circle, Path } from 'react-native-svg';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

type Props = {
  type: 'primary' | 'secondary';
  imageSource: 'know' | 'skip';
  text: string;
  disabled?: boolean;
  onPress: () => void;
};

/**
 * Strokes in the 20 by 20 view box, drawn inside the ring. The keys must match `imageSource`.
 */
const signs = {
  know: 'M6.2 10.4l2.6 2.6 5-5.6',
  skip: 'M7.4 6.4l3.6 3.6-3.6 3.6M13 6.4v7.2',
};

/** One of the buttons that lie under the card of a word. */
export const WordRowCardControl = ({ type, imageSource, text, disabled, onPress }: Props) => (
  <Pressable
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={[
      styles.button,
      { backgroundColor: type === 'primary' ? palette.pastel_green : config.color_negative },
    ]}
  >
    <Svg width={20} height={20} viewBox="0 0 20 20" fill="none">
      <Circle cx={10} cy={10} r={8.5} stroke={palette.white} strokeWidth={2.5} />
      <Path
        d={signs[imageSource]}
        stroke={palette.white}
        strokeWidth={2.5}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
    <Text numberOfLines={1} style={styles.text}>
      {text}
    </Text>
  </Pressable>
);

/**
 * Each button takes 65 plus a margin of 10. Two make 150, and with the 5 to their left 155, which
 * fits into the 160 that the card slides; wider buttons need a larger `OPEN_ROW_OFFSET`.
 */
const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: 65,
    height: 50,
    marginRight: 10,
    borderRadius: 5,
  },
  text: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 12,
    letterSpacing: -0.5,
  },
});
