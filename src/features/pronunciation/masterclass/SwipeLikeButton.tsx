/*
 * Draws a wide rounded button with centred text and a round arrow at its right end. The whole
 * surface is one touchable, so a press on the circle does the same as a press on the text.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import { SwipeLikeButtonArrowSvg } from '#/ui-kit/drawings/SwipeLikeButtonArrowSvg';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

type Props = {
  text: string;
  onPress: () => void;
  /**
   * Applied after the button's own style, so a caller can replace its values, as with a background
   * colour; textStyle does the same for the text.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Looks like something to slide, and is a plain button. */
export const SwipeLikeButton = ({ text, onPress, style, textStyle }: Props) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={[styles.button, style]}>
    <View style={styles.room}>
      <Text style={[styles.text, textStyle]}>{text}</Text>
    </View>
    <View style={styles.circle}>
      <SwipeLikeButtonArrowSvg width={scale(24)} height={scale(24)} />
    </View>
  </TouchableOpacity>
);

const HEIGHT = scale(53);
/**
 * One less than HEIGHT, yet more than the room inside the borders: before scaling, 53 - 2 - 4
 * leaves 47 for a circle of 52. The negative right margin and the top margin place the overflow
 * over the borders, so change these sizes together.
 */
const CIRCLE = scale(52);

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    height: HEIGHT,
    borderWidth: 2,
    borderBottomWidth: 4,
    borderColor: palette.shark,
    borderRadius: HEIGHT / 2,
  },
  room: { flex: 1, alignItems: 'center' },
  text: {
    width: '89%',
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 19,
    textAlign: 'center',
  },
  // Over the button's own border, so that both lines are one.
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    marginRight: -2,
    marginTop: 2,
    borderWidth: 2,
    borderColor: palette.shark,
    borderRadius: CIRCLE / 2,
    backgroundColor: palette.white,
  },
});
