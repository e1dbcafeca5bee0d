/*
 * Draws each message of a dialogue as a row of a sound button and a speech bubble, in the order of
 * the array. The speaker decides the side of the bubble and also the direction of the row.
 */
import type { QuickChatsScenarioMessage } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { config } from '#/ui-kit/config';
import { RevealedTranslation } from '../../RevealedTranslation';
import { SpeechBubble } from '../../SpeechBubble';
import { practiceStyles } from './practiceStyles';
import { getSide } from './quickChatsScenarioInfo';

/**
 * The scale shrinks what is drawn but not the room it takes in the row, as a transform leaves the
 * layout alone.
 */
const MessageAudio = ({ url }: { url: string }) => (
  <View style={styles.audio}>
    <AudioButton url={url} />
  </View>
);

/** The whole dialogue, to hear and to read. */
export const ScenarioMessages = ({
  messages,
}: {
  messages: readonly QuickChatsScenarioMessage[];
}) => (
  <View style={practiceStyles.lines}>
    {messages.map((message) => {
      // Used twice below: bubble and row have to agree, or the sound would sit on the wrong end.
      const side = getSide(message);
      return (
        <View key={message.id} style={[styles.row, side === 'right' && styles.rowOnTheRight]}>
          <MessageAudio url={message.audioUrl} />
          <SpeechBubble side={side} text={message.learnText} style={styles.bubble}>
            <RevealedTranslation translation={message.knownText} />
          </SpeechBubble>
        </View>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  // The sound is first in the row; on the right the row runs backwards.
  row: { flexDirection: 'row', alignItems: 'center' },
  rowOnTheRight: { flexDirection: 'row-reverse' },
  audio: { transform: [{ scale: 0.72 }] },
  bubble: { flexShrink: 1, maxWidth: config.device_width * 0.72 },
});
