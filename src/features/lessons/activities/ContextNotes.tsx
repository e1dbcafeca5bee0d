/*
 * Shows the context in a blue box beside a lightbulb, and nothing at all for an empty string, so
 * callers need no check of their own.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { activityStyles } from './activityStyles';

/** When a sentence is used. */
export const ContextNotes = ({ context }: { context: string }) =>
  context ? (
    <View style={[activityStyles.box, styles.note]}>
      <Icon name="lightbulb-o" size={20} color={palette.royal_blue} />
      <Text style={[activityStyles.text, styles.text]}>{context}</Text>
    </View>
  ) : null;

/**
 * `flex: 1` gives the text the width the icon leaves, so long notes wrap.
 */
const styles = StyleSheet.create({
  note: { flexDirection: 'row', gap: 10, backgroundColor: palette.light_warm_blue },
  text: { flex: 1 },
});
