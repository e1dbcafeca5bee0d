/*
 * Styles the shared answer box with a fixed height and cuts its text to one line.
 */
import { StyleSheet } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { SelectableTextBox, type SelectableTextProps } from './SelectableTextBox';

/** An answer of one line. */
export const OnboardingSelectableTextOption = ({ style, ...props }: SelectableTextProps) => (
  <SelectableTextBox
    {...props}
    numberOfLines={1}
    style={[styles.box, props.selected && styles.selected, style]}
  />
);

/**
 * The selected style comes after the box, so it replaces the border and background colours, and
 * the caller's style comes last and can override both.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    height: 44,
    borderColor: palette.alto,
    backgroundColor: palette.white,
  },
  selected: { borderColor: palette.gunpowder, backgroundColor: palette.green_100 },
});
