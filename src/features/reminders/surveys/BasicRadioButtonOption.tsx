/*
 * Draws one answer of a single-choice question as a pressable row with a ring and a title. It
 * keeps no state: the parent holds the choice, passes isSelected down and changes it in onSelect.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

type Props = {
  title: string;
  isSelected: boolean;
  /**
   * Runs on a press of the selected row too, so it should set the choice rather than toggle it.
   */
  onSelect: () => void;
};

export const BasicRadioButtonOption = ({ title, isSelected, onSelect }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onSelect}
    style={[styles.row, isSelected && styles.selectedRow]}
  >
    <View style={[styles.ring, isSelected && styles.selectedRing]}>
      {isSelected ? <View style={styles.dot} /> : null}
    </View>
    <Text style={styles.title}>{title}</Text>
  </TouchableOpacity>
);

/**
 * The ring keeps its size in both states, so selecting does not shift the title. Its 2-wide border
 * leaves 16 inside, where the dot of 10 sits centred.
 */
const styles = StyleSheet.create({
  row: {
    width: '100%',
    minHeight: verticalScale(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    paddingVertical: 8,
    borderRadius: 10,
    backgroundColor: palette.grey_50,
  },
  selectedRow: { backgroundColor: palette.light_blue },
  ring: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: palette.grey_400,
    borderRadius: 10,
    borderWidth: 2,
  },
  selectedRing: { borderColor: palette.royal_blue },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: palette.royal_blue },
  title: { flex: 1, color: palette.shark, fontFamily: config.font, fontSize: 15, lineHeight: 20 },
});
