/*
 * Draws a rounded, filled button whose centre holds either its text or a spinner. The touchable
 * takes the presses and outerStyle, while an inner body carries the colour, size and fading.
 * Caller styles come last in each style list, so they win over both the props and the defaults.
 */
import {
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from './config';
import { palette } from './palette';
import { Spinner } from './Spinner';
import { moderateScale, scale, verticalScale } from './scaling';

type Props = Pick<TouchableOpacityProps, 'onPress' | 'onLongPress' | 'onPressIn' | 'onPressOut'> & {
  /**
   * While loading, the text is not drawn but still names the button for screen readers, unless
   * _accessibilityLabel is given.
   */
  text?: string;
  disabled?: boolean;
  isLoading?: boolean;
  backgroundColor?: string;
  color?: string;
  width?: ViewStyle['width'];
  fontSize?: number;
  fontWeight?: TextStyle['fontWeight'];
  style?: StyleProp<ViewStyle>;
  fontStyle?: StyleProp<TextStyle>;
  outerStyle?: StyleProp<ViewStyle>;
  _accessibilityLabel?: string;
  _accessible?: boolean;
  _testID?: string;
};

/**
 * Loading blocks presses just as disabled does, but only disabled dims the body to half opacity.
 * The spinner stays white whatever color says, since color reaches only the text.
 */
export const StandardButton = ({
  text,
  onPress,
  onLongPress,
  onPressIn,
  onPressOut,
  disabled = false,
  isLoading = false,
  backgroundColor = palette.pastel_green,
  color = palette.white,
  width = moderateScale(263, 0.8),
  fontSize = moderateScale(15, 0.8),
  fontWeight = 'bold',
  style,
  fontStyle,
  outerStyle,
  _accessibilityLabel,
  _accessible,
  _testID,
}: Props) => (
  <TouchableOpacity
    accessibilityLabel={_accessibilityLabel ?? (isLoading ? text : undefined)}
    accessibilityRole="button"
    accessible={_accessible}
    disabled={disabled || isLoading}
    onLongPress={onLongPress}
    onPress={onPress}
    onPressIn={onPressIn}
    onPressOut={onPressOut}
    style={outerStyle}
    testID={_testID}
  >
    <View style={[styles.body, { backgroundColor, width, opacity: disabled ? 0.5 : 1 }, style]}>
      {isLoading ? (
        <Spinner color={palette.white} radius={verticalScale(10)} />
      ) : (
        <Text style={[styles.text, { color, fontSize, fontWeight }, fontStyle]}>{text}</Text>
      )}
    </View>
  </TouchableOpacity>
);

/**
 * The body has a fixed height, so swapping text for the spinner does not move the layout around
 * it.
 */
const styles = StyleSheet.create({
  body: {
    height: verticalScale(48),
    borderRadius: scale(40),
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { fontFamily: config.font, textAlign: 'center' },
});
