/*
 * Shows a text field whose value lives outside it, in the context of a state machine snapshot.
 * Each keystroke is sent to the machine, and the text comes back as answerText on the next render.
 * The component itself holds only the focus, which together with the keyboard decides when the
 * delete button shows and when the written answer is reported.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { useKeyboardVisible } from '#/platform/keyboard';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS } from '#/ui-kit/scaling';
import { CARD_TOOL_HEIGHT, CARD_TOOL_WIDTH } from './cardToolStyles';
import { DeleteAnswerButton } from './DeleteAnswerButton';
import type { FlashcardTextInputSnapshot } from './flashcardTextInputMachine';

export type FlashcardTextInputButtonProps = {
  /**
   * Without a snapshot the component renders nothing.
   */
  machine?: FlashcardTextInputSnapshot;
  /** False once the answer was seen: what was typed stays as it is. */
  canDeleteAnswer: boolean;
  /**
   * Called on each blur with a text that isn't empty, so one card can report more than once.
   */
  onTrackWritten?: (text: string) => void;
  onTrackDeleted?: (text: string) => void;
};

const MAX_LENGTH = 50;

/** Lets the learner spell the word before turning the card. Only they judge it. */
export const FlashcardTextInputButton = ({
  machine,
  canDeleteAnswer,
  onTrackWritten,
  onTrackDeleted,
}: FlashcardTextInputButtonProps) => {
  const input = useRef<TextInput>(null);
  const [isFocused, setIsFocused] = useState(false);
  const isKeyboardVisible = useKeyboardVisible();

  // A keyboard can close while the field keeps its focus. Blurring it then runs onBlur, which
  // reports the answer and makes room for the delete button.
  useEffect(() => {
    if (!isKeyboardVisible) input.current?.blur();
  }, [isKeyboardVisible]);

  if (!machine) return null;
  const { answerText, send } = machine.context;
  // After the answer was seen an empty field has no use, while a typed answer stays visible for
  // comparison.
  if (!canDeleteAnswer && !answerText) return null;
  // The button takes width from the field, so it waits until typing has ended: no focus, no
  // keyboard, and something to delete.
  const isDeletable = canDeleteAnswer && !isFocused && Boolean(answerText) && !isKeyboardVisible;

  // The text is reported first, from this render's value, because the event clears it in the
  // machine.
  const deleteAnswer = () => {
    if (answerText) onTrackDeleted?.(answerText);
    send({ type: 'DELETE_ANSWER_TEXT' });
  };
  return (
    <View style={styles.box}>
      {isDeletable ? <DeleteAnswerButton onPress={deleteAnswer} style={styles.delete} /> : null}
      <View style={styles.field}>
        {/* A text of the same look gives the field its height, which grows with the lines. */}
        <Text aria-hidden style={[styles.text, styles.measure]}>
          {answerText || ' '}
        </Text>
        {isFocused || answerText ? null : (
          <View style={[StyleSheet.absoluteFill, styles.placeholder]}>
            <Text style={styles.text}>{t('INPUT_ANSWER')}</Text>
          </View>
        )}
        <TextInput
          ref={input}
          accessibilityLabel={t('INPUT_ANSWER')}
          autoCorrect={false}
          blurOnSubmit
          editable={canDeleteAnswer}
          maxLength={MAX_LENGTH}
          multiline
          spellCheck={false}
          style={[
            StyleSheet.absoluteFill,
            styles.text,
            { pointerEvents: canDeleteAnswer ? 'auto' : 'none' },
          ]}
          value={answerText ?? ''}
          onBlur={() => {
            // Leaving the field empty reports nothing.
            setIsFocused(false);
            if (answerText) onTrackWritten?.(answerText);
          }}
          onChangeText={(value) => send({ type: 'UPDATE_ANSWER_TEXT', value })}
          onFocus={() => setIsFocused(true)}
        />
      </View>
    </View>
  );
};

/**
 * The vertical padding is what one line leaves of the tool's height, halved. With a height of 44
 * and a line of 27 it is 8.5 above and below, so a single line fills the box exactly and further
 * lines make it grow.
 */
const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    width: CARD_TOOL_WIDTH,
    minHeight: CARD_TOOL_HEIGHT,
    backgroundColor: palette.light_blue,
    borderRadius: 14,
  },
  delete: { borderRadius: 14 },
  field: { flex: 1 },
  text: {
    paddingHorizontal: 12,
    paddingVertical: (CARD_TOOL_HEIGHT - MVS(27)) / 2,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(17),
    lineHeight: MVS(27),
    textAlign: 'center',
  },
  measure: { opacity: 0 },
  placeholder: { pointerEvents: 'none' },
});
