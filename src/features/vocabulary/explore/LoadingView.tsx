/*
 * Shows a text with a large spinner below it, centred in the room that the parent leaves. The
 * caller's `style` is applied last, so it can override both the `flex: 1` and the centring.
 */
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import { config } from '#/ui-kit/config';
import { backgroundTextStyle } from './BackgroundImageWithText';

type Props = { text: string; style?: StyleProp<ViewStyle> };

export const LoadingView = ({ text, style }: Props) => (
  <View style={[styles.column, style]}>
    <Text style={backgroundTextStyle}>{text}</Text>
    <ActivityIndicator size="large" color={config.color_green} style={styles.indicator} />
  </View>
);

const styles = StyleSheet.create({
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  indicator: { marginVertical: 10 },
});
