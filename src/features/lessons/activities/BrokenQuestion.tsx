/*
 * Draws a red panel with a warning icon, a fixed message and a button. It holds no state and
 * judges nothing: the parent decides when to show it, and `onContinue` goes to the button as it
 * is.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonButton } from '../LessonButton';
import { activityStyles } from './activityStyles';

/** Stands in for a question that has no right answer. */
export const BrokenQuestion = ({ onContinue }: { onContinue: () => void }) => (
  <View style={styles.panel}>
    <Icon name="exclamation-triangle" size={MVS(40)} color={palette.persimmon_red} />
    <Text style={activityStyles.text}>There was an error.</Text>
    <LessonButton text="Continue" color={palette.persimmon_red} onPress={onContinue} />
  </View>
);

const styles = StyleSheet.create({
  panel: {
    alignItems: 'center',
    gap: MVS(14),
    padding: MVS(20),
    borderRadius: 14,
    backgroundColor: palette.light_red,
  },
});
