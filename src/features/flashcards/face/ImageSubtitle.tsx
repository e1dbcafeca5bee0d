/*
 * Draws an optional line below a picture. The block is rendered even without text, and it takes no
 * touches, so they reach what lies beneath.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { flashcardSubtitleStyles } from './flashcardSubtitleStyles';

export const ImageSubtitle = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) => (
  <View style={styles.block}>
    {text ? <Text style={[flashcardSubtitleStyles.subtitleText, style]}>{text}</Text> : null}
  </View>
);

const styles = StyleSheet.create({ block: { width: '100%', pointerEvents: 'none' } });
