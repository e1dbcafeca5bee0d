import { StyleSheet, View } from 'react-native';
import { CoolGuySvg } from '#/ui-kit/drawings/CoolGuySvg';
import {
  RemindersTimePickerDialog,
  type RemindersTimePickerDialogProps,
} from './RemindersTimePickerDialog';

export const RemindersTimePickerDialogWithCoolGuy = ({
  style,
  ...dialog
}: RemindersTimePickerDialogProps) => (
  <View style={[styles.column, style]}>
    <CoolGuySvg height={130} />
    <RemindersTimePickerDialog {...dialog} />
  </View>
);

const styles = StyleSheet.create({ column: { alignItems: 'center' } });
