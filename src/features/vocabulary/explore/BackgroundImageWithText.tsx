/*
 * Draws a centred picture with a line of text under it, for screens that have a message instead of
 * results.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { ImgLoader } from '#/images/ImgLoader';
import { config } from '#/ui-kit/config';
import { scale, verticalScale } from '#/ui-kit/scaling';

type Props = {
  /** A name of the app's table of pictures. */
  image: string;
  text: string;
  style?: StyleProp<ViewStyle>;
};

/**
 * The caller's style comes after the column style, so it can override the centring.
 */
export const BackgroundImageWithText = ({ image, text, style }: Props) => (
  <View style={[styles.column, style]}>
    <ImgLoader source={image} width={scale(84)} height={verticalScale(80)} resizeMode="contain" />
    <Text style={backgroundTextStyle}>{text}</Text>
  </View>
);

/**
 * Kept outside the StyleSheet and exported so that other text can match it. The const assertion
 * keeps textAlign as the literal "center" that the style type requires.
 */
export const backgroundTextStyle = {
  color: config.color_grey,
  fontFamily: config.font,
  fontSize: 16,
  lineHeight: 24,
  marginVertical: 20,
  textAlign: 'center',
} as const;

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
