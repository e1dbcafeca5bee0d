/*
 * Draws one line of a taught conversation: the speaker's name, the chat bubble with its audio and,
 * where the line has a grammar explanation, notes that unfold. Which lines may be played is
 * decided by the parent, which passes disableAudioButton and hears about taps and the end of the
 * audio. The one state kept here is whether the notes are open.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { ChatBubble, type QuickChatLine } from '../ChatBubble';
import { NotePanel } from '../NotePanel';
import { Unfolding } from '../Unfolding';

type Props = {
  message: QuickChatLine;
  /**
   * Puts the line on the right: it mirrors the speaker's row, aligns the notes to the right edge
   * and is passed on to the bubble.
   */
  isRight: boolean;
  /**
   * The conversation moves on by this call, so a line whose end goes unreported would hold up
   * those after it.
   */
  onAudioEnd: () => void;
  disableAudioButton: boolean;
  /** Hears which sentence the learner has tapped. */
  currentlyPlayingForSentence: (sentence: string) => void;
};

/**
 * The arrow points up while the notes are open, as the next tap folds them.
 */
const ArrowIcon = ({ isUp }: { isUp: boolean }) => (
  <Text style={styles.arrow}>{isUp ? '▲' : '▼'}</Text>
);

/**
 * Closed at first. The content is mounted just while open, so each opening mounts Unfolding anew.
 * The header tells screen readers its state through aria-expanded.
 */
const Notes = ({ content, isRight }: { content: string; isRight: boolean }) => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={[styles.notes, isRight && styles.right]}>
      <TouchableOpacity
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.notesHeader}
      >
        <Text style={styles.notesTitle}>Notes</Text>
        <ArrowIcon isUp={isOpen} />
      </TouchableOpacity>
      {isOpen ? (
        <Unfolding>
          <NotePanel content={content} backgroundColor={palette.white} />
        </Unfolding>
      ) : null}
    </View>
  );
};

export const TaughtMessage = ({
  message,
  isRight,
  onAudioEnd,
  disableAudioButton,
  currentlyPlayingForSentence,
}: Props) => {
  // The explanation is optional: if it is missing or empty, the notes are left out along with
  // their header.
  const { explanationOfGrammarRulesInMarkdownFormat, sentenceText, speakerName } = message;
  return (
    <View style={styles.message}>
      <View style={[styles.speaker, isRight && styles.rightSpeaker]}>
        <View style={styles.person}>
          <Icon name="person" size={14} color={palette.white} />
        </View>
        <Text style={styles.name}>{speakerName}</Text>
      </View>
      <ChatBubble
        line={message}
        isRight={isRight}
        leftColor={palette.grey_50}
        audio={{
          autoPlay: true,
          disabled: disableAudioButton,
          // Reports the sentence's text, not its position, because the parent compares texts to
          // decide which buttons to disable.
          onPress: () => currentlyPlayingForSentence(sentenceText),
          onEnd: onAudioEnd,
        }}
      >
        {sentenceText}
      </ChatBubble>
      {explanationOfGrammarRulesInMarkdownFormat ? (
        <Notes content={explanationOfGrammarRulesInMarkdownFormat} isRight={isRight} />
      ) : null}
    </View>
  );
};

/**
 * The person badge is a circle, 20 wide with a radius of 10. The hidden overflow on notes clips
 * the unfolded panel to the rounded border.
 */
const styles = StyleSheet.create({
  message: { gap: 6 },
  speaker: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  rightSpeaker: { flexDirection: 'row-reverse' },
  person: {
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: palette.grey_700,
  },
  name: { color: palette.grey_700, fontFamily: config.font_medium, fontSize: MVS(14) },
  notes: {
    width: '80%',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.grey_200,
    borderRadius: 12,
  },
  right: { alignSelf: 'flex-end' },
  notesHeader: {
    minHeight: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 12,
  },
  notesTitle: { color: palette.grey_700, fontFamily: config.font_medium, fontSize: MVS(15) },
  arrow: { color: palette.grey_600, fontSize: 12 },
});
