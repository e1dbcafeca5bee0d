/*
 * A checkbox whose state belongs to its owner: it draws the marked or the empty picture by
 * isSelected, and a press does no more than call onSelect.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { BasicEmptyCheckboxSvg } from '#/ui-kit/drawings/BasicEmptyCheckboxSvg';
import { BasicMarkedCheckboxSvg } from '#/ui-kit/drawings/BasicMarkedCheckboxSvg';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';

type Props = {
  /**
   * Used as the accessibility label and not drawn; a visible text is up to the owner.
   */
  label: string;
  isSelected: boolean;
  /**
   * Gets no new value. Unless the owner flips isSelected, the picture stays as it is.
   */
  onSelect: () => void;
  testId: string;
  checkboxSize?: number;
  /** Larger than the box, so that a finger hits it. */
  touchableAreaSize?: number;
  borderColor?: string;
  checkColor?: string;
  backgroundCheckedColor?: string;
  backgroundEmptyColor?: string;
};

export const BasicCheckbox = ({
  label,
  isSelected,
  onSelect,
  testId,
  checkboxSize = 20,
  touchableAreaSize = 50,
  borderColor = palette.shark,
  checkColor = palette.shark,
  backgroundCheckedColor = palette.white,
  backgroundEmptyColor = palette.white,
}: Props) => {
  // Shared by both pictures, so the box keeps its size and border when it is toggled.
  const look = { borderColor, size: checkboxSize };
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="checkbox"
      aria-checked={isSelected}
      onPress={onSelect}
      style={[styles.area, { width: touchableAreaSize, height: touchableAreaSize }]}
      {...testIdProps(testId)}
    >
      {isSelected ? (
        <BasicMarkedCheckboxSvg
          {...look}
          backgroundColor={backgroundCheckedColor}
          checkColor={checkColor}
        />
      ) : (
        <BasicEmptyCheckboxSvg {...look} backgroundColor={backgroundEmptyColor} />
      )}
    </TouchableOpacity>
  );
};

/**
 * Centres the box in its touch area: 18 within 40 leaves 11 on each side.
 */
const styles = StyleSheet.create({ area: { alignItems: 'center', justifyContent: 'center' } });
