/*
 * Sets the bot's picture beside a left-hand speech bubble; the bubble may shrink, so long text
 * wraps instead of pushing past the row's edge.
 */
import { StyleSheet, View } from 'react-native';
import { BrainGameGoSvg } from '#/ui-kit/drawings/BrainGameGoSvg';
import { SpeechBubble } from '../SpeechBubble';

/** The bot in person, with something to say. */
export const BotGreeting = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <BrainGameGoSvg width={90} height={90} />
    <SpeechBubble side="left" text={text} style={styles.bubble} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  bubble: { flexShrink: 1, alignSelf: 'center' },
});
