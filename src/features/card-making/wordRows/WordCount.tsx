/*
 * Draws a number in a circle for counts above one, and nothing for one, zero or a missing count.
 * The caller's style comes last, so it can place the circle, as the pinned badge in WordRowCard
 * does.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';

type Props = { count?: number; style?: StyleProp<ViewStyle> };

/** How many words a row stands for, where it is more than one. */
export const WordCount = ({ count = 1, style }: Props) =>
  count > 1 ? (
    <View style={[styles.circle, style]}>
      <Text style={styles.text}>{count}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 25,
    height: 25,
    backgroundColor: config.color_grey2,
    borderRadius: 12.5,
  },
  text: { color: config.color_darkest_grey_text, fontFamily: config.font, fontSize: 14 },
});
