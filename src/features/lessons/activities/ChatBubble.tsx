/*
 * Lays out one line of a conversation as a bubble, with the sound button and the sentence in a row
 * and the translation below. `isRight` mirrors the whole: the side, the colour, the order within
 * the row and the direction of the button. The sentence comes as children, so the caller can show
 * it in part, while sound and translation are read from `line`.
 */
import type { QuickChatItem } from '@tavrel/models';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { LessonAudioButton } from './LessonAudioButton';

/**
 * Taken from the model by index, so it follows a change to the type of the conversation's
 * elements.
 */
export type QuickChatLine = QuickChatItem['conversation'][number];

type Props = {
  line: QuickChatLine;
  /** The second speaker's lines stand on the right. */
  isRight: boolean;
  /**
   * Used for left bubbles only; right ones take the light blue of `styles.right`.
   */
  leftColor: string;
  /**
   * Leaves out what the bubble sets itself, so a caller can't pass a path or size that would be
   * overwritten.
   */
  audio: Omit<Parameters<typeof LessonAudioButton>[0], 'path' | 'scale' | 'style'>;
  /** The sentence, as far as it is told. */
  children: ReactNode;
};

/** A line of a conversation with its sound. */
export const ChatBubble = ({ line, isRight, leftColor, audio, children }: Props) => (
  <View
    style={[
      styles.bubble,
      isRight ? styles.right : { alignSelf: 'flex-start', backgroundColor: leftColor },
    ]}
  >
    <View style={[styles.row, isRight && styles.reversed]}>
      <LessonAudioButton
        {...audio}
        path={line.audioUrl}
        scale={0.68}
        style={isRight && styles.turned}
      />
      <Text style={styles.sentence}>{children}</Text>
    </View>
    <Text style={styles.translation}>{line.translation}</Text>
  </View>
);

const styles = StyleSheet.create({
  bubble: {
    width: '85%',
    gap: 6,
    padding: 12,
    borderWidth: 1,
    borderColor: palette.grey_300,
    borderRadius: 16,
  },
  right: { alignSelf: 'flex-end', backgroundColor: getColorWithAlpha(palette.light_blue, 0.7) },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  reversed: { flexDirection: 'row-reverse' },
  turned: { transform: [{ rotate: '180deg' }] },
  sentence: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(17),
    lineHeight: MVS(25),
  },
  translation: {
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: MVS(15),
    lineHeight: MVS(21),
  },
});
