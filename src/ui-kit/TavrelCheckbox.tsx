/*
 * Shows a labelled checkbox that keeps no state of its own. A press anywhere on the row reports
 * the opposite of value, and the drawing changes once the parent passes the new value back.
 */
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CenteredContentRow } from './CenteredContentRow';
import { config } from './config';
import { SvgCheckedCheckbox } from './drawings/SvgCheckedCheckbox';
import { SvgEmptyCheckbox } from './drawings/SvgEmptyCheckbox';
import { palette } from './palette';

type Props = {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The row is only 20 high, so hitSlop adds 12 on each side: 12 + 20 + 12 gives 44 to touch
 * vertically.
 */
export const TavrelCheckbox = ({ label, value, onValueChange, style }: Props) => (
  <Pressable
    accessibilityRole="checkbox"
    aria-checked={value}
    hitSlop={12}
    onPress={() => onValueChange(!value)}
    style={[styles.outer, style]}
  >
    <CenteredContentRow>
      <View style={styles.box}>
        {value ? (
          <SvgCheckedCheckbox width="100%" height="100%" checkColor={palette.shark} />
        ) : (
          <SvgEmptyCheckbox width="100%" height="100%" />
        )}
      </View>
      <Text style={styles.label}>{label}</Text>
    </CenteredContentRow>
  </Pressable>
);

/**
 * The box has a fixed size because both drawings fill it by 100%, so checking does not shift the
 * label.
 */
const styles = StyleSheet.create({
  outer: { height: 20, flexGrow: 0, flexShrink: 0 },
  box: { width: 20, height: 20 },
  label: {
    marginLeft: 10,
    marginTop: 2,
    color: palette.boulder,
    fontFamily: config.font_medium,
    fontSize: 14,
    flexShrink: 1,
  },
});
