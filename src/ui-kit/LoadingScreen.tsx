/*
 * Centres a spinner, and below it an optional message in a dark box, on a background that fills
 * the parent. It is the base of the other loading views, which differ in colours and in the style
 * they pass.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from './config';
import { palette } from './palette';
import { Spinner } from './Spinner';
import { MVS, scale, verticalScale } from './scaling';

type Props = {
  backgroundColor?: string;
  spinnerColor?: string;
  style?: StyleProp<ViewStyle>;
  text?: string;
};

/**
 * The given style is applied last, so it can override the size, the background or the position. An
 * undefined backgroundColor falls back to white, and an empty text draws no message box.
 */
export const LoadingScreen = ({
  backgroundColor = palette.white,
  spinnerColor,
  style,
  text,
}: Props) => (
  <View style={[styles.screen, { backgroundColor }, style]}>
    <Spinner color={spinnerColor} />
    {text ? (
      <View style={styles.message}>
        <Text style={styles.text}>{text}</Text>
      </View>
    ) : null}
  </View>
);

/**
 * The full width and height also hold when a caller such as LoadingCover makes the screen absolute
 * with only top and left set.
 */
const styles = StyleSheet.create({
  screen: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center' },
  message: {
    backgroundColor: palette.shark,
    borderRadius: verticalScale(12),
    marginHorizontal: scale(10),
    marginTop: verticalScale(12),
    paddingHorizontal: scale(10),
    paddingVertical: verticalScale(18),
  },
  text: {
    color: palette.white,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(21),
    letterSpacing: scale(0.1),
    textAlign: 'center',
  },
});
