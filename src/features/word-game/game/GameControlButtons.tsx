/*
 * Stacks the button that starts a game above an optional one for changing the word.
 */
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';

/**
 * Leaving out onChangeWord removes the second button altogether, rather than disabling it.
 */
type Props = { onPlay: () => void; onChangeWord?: () => void };

export const GameControlButtons = ({ onPlay, onChangeWord }: Props) => (
  <View style={styles.column}>
    <TouchableOpacity accessibilityRole="button" onPress={onPlay} style={styles.play}>
      <Text style={styles.playText}>Play now</Text>
    </TouchableOpacity>
    {onChangeWord ? (
      <TouchableOpacity accessibilityRole="button" onPress={onChangeWord} style={styles.change}>
        <Text style={styles.changeText}>Change word</Text>
      </TouchableOpacity>
    ) : null}
  </View>
);

/**
 * Without the const assertion textAlign would widen to string, which the text style type does not
 * accept once this is spread below.
 */
const text = { fontFamily: config.font_medium, fontSize: 18, textAlign: 'center' } as const;

/**
 * The column takes the full width of its parent up to the scaled limit of 240.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'center', gap: 4, width: '100%', maxWidth: scale(240) },
  play: { paddingVertical: 13, backgroundColor: palette.pastel_green, borderRadius: 25 },
  playText: { ...text, color: palette.shark },
  change: { paddingVertical: 10 },
  changeText: { ...text, color: palette.royal_blue },
});
