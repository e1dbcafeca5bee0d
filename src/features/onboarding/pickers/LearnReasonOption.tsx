/*
 * Draws one reason as a checkbox row with its text on the left and the box on the right. It keeps
 * no state of its own: isSelected picks the drawing, the colours and the shadow, and a press is
 * just passed on.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { BasicEmptyCheckboxSvg } from '#/ui-kit/drawings/BasicEmptyCheckboxSvg';
import { BasicMarkedCheckboxSvg } from '#/ui-kit/drawings/BasicMarkedCheckboxSvg';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import type { LearnReason } from './learnReasonsMachine';
import { softShadow } from './pickerStyles';

type Props = {
  option: LearnReason;
  isSelected: boolean;
  /**
   * Called also when the reason is already ticked, so the parent has to toggle it.
   */
  onSelect: () => void;
};

export const LearnReasonOption = ({ option, isSelected, onSelect }: Props) => {
  // The capital letter matters: JSX takes a lower-case name for a built-in element.
  const Checkbox = isSelected ? BasicMarkedCheckboxSvg : BasicEmptyCheckboxSvg;
  return (
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onSelect}
      style={[styles.row, isSelected ? styles.selected : softShadow]}
    >
      <Text style={styles.text}>{t(`LEARN_REASONS.reasons.${option}`)}</Text>
      <Checkbox size={scale(19)} />
    </TouchableOpacity>
  );
};

/**
 * The border is there in both states, white on white until selected, so ticking a row doesn't
 * shift its content.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scale(44),
    paddingHorizontal: 16,
    borderColor: palette.white,
    borderWidth: 1,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  selected: { borderColor: palette.gunpowder, backgroundColor: palette.green_100 },
  text: { color: palette.shark, fontFamily: config.font_medium, fontSize: scale(18) },
});
