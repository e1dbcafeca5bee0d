/*
 * Shows the pronunciation hints for a letter in a tinted note beside a microphone icon, or nothing
 * if there are none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';

type Props = { pronunciationHelpNotes?: readonly string[] };

/**
 * All hints share one Text, joined by line breaks, so each starts on its own line. A missing list
 * counts as empty.
 */
export const PronunciationHelpNotes = ({ pronunciationHelpNotes = [] }: Props) =>
  pronunciationHelpNotes.length === 0 ? null : (
    <View style={styles.note}>
      <Icon name="microphone" size={20} color={palette.grey_600} />
      <Text style={styles.text}>{pronunciationHelpNotes.join('\n')}</Text>
    </View>
  );

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: 10,
    padding: 14,
    borderRadius: 14,
    backgroundColor: getColorWithAlpha(palette.green_100, 0.5),
  },
  text: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: MVS(16),
    lineHeight: MVS(23),
  },
});
