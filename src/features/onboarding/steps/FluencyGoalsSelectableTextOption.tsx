/*
 * Styles the shared answer box with padding instead of a fixed height, so long text can wrap. The
 * colour of the chosen state is taken out of the props and goes into the style alone.
 */
import { StyleSheet } from 'react-native';
import { palette } from '#/ui-kit/palette';
import { SelectableTextBox, type SelectableTextProps } from './SelectableTextBox';

/** An answer as tall as its text. */
export const FluencyGoalsSelectableTextOption = ({
  selectedBackgroundColor: backgroundColor,
  style,
  ...props
}: SelectableTextProps & { selectedBackgroundColor: string }) => (
  <SelectableTextBox
    {...props}
    style={[
      styles.box,
      props.selected ? [styles.selected, { backgroundColor }] : styles.open,
      style,
    ]}
  />
);

/**
 * The selected style has no background of its own, since that comes from the caller.
 */
const styles = StyleSheet.create({
  box: { paddingVertical: 14 },
  open: {
    borderColor: palette.alto,
    backgroundColor: palette.white,
    boxShadow: '0px 0px 5px rgba(0, 0, 0, 0.1)',
  },
  selected: {
    borderColor: palette.gunpowder,
    boxShadow: '-2px 1px 3px rgba(0, 0, 0, 0.2)',
  },
});
