/*
 * Draws a flame beside the streak number in one centred row. It reads no state: the parent
 * supplies the number, decides whether the row appears at all, and may override the row's layout
 * through the style.
 */
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { StreakFlameSvg } from '#/ui-kit/drawings/StreakFlameSvg';
import { palette } from '#/ui-kit/palette';

type Props = {
  currentStreak: number;
  style?: StyleProp<ViewStyle>;
};

export const CurrentStreakInfoView = ({ currentStreak, style }: Props) => (
  <View style={[styles.row, style]}>
    <StreakFlameSvg width={24} height={24} />
    <Text style={styles.number}>{currentStreak}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 2 },
  number: { color: palette.shark, fontFamily: config.font_bold, fontSize: 19 },
});
