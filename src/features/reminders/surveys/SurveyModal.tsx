/*
 * Shows a multiple-choice question and keeps it on screen until the choice has been sent. A press
 * on an option stores its position, and the button passes that position to selectAnswer. When the
 * promise resolves the modal closes; when it rejects, the button returns with the choice kept,
 * ready for another try. An empty list of answers draws nothing and closes the modal.
 */
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { log } from '#/services/log';
import { t } from '#/texts/i18n';
import { CheckOption } from '#/ui-kit/CheckOption';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';

type Params = {
  question: string;
  /**
   * The texts also serve as React keys, so they have to differ from one another.
   */
  answers: readonly string[];
  /** Sends the position of the answer; the modal stays open when that fails. */
  selectAnswer: (position: number) => Promise<unknown>;
};

/** A question that the service asks. There is no way out but an answer. */
export const SurveyModal = ({ modal }: ModalProps<Params>) => {
  const { question, answers, selectAnswer } = modal.params!;
  const [selected, setSelected] = useState<number>();
  const [isSending, setIsSending] = useState(false);
  const isUnanswerable = answers.length === 0;
  // Returning true marks the back press as handled, which keeps it from closing the modal.
  useBackButton(() => true);

  useEffect(() => {
    // Without options the submit button could never be enabled, so the learner would be stuck.
    // Closing changes state elsewhere and therefore waits for an effect instead of happening
    // during render.
    if (isUnanswerable) modal.closeModal();
  }, [isUnanswerable]);
  if (isUnanswerable) return null;

  const submit = async () => {
    // Compares with undefined because position 0 is a real answer.
    if (selected === undefined) return;
    // Swaps the button for the dots, so a second press cannot send the answer twice.
    setIsSending(true);
    try {
      await selectAnswer(selected);
      modal.closeModal();
    } catch (error) {
      log('debug', `The answer to a survey was not sent: ${error}`, 'SurveyModal');
      // Needed on failure alone: after a success the modal closes, and the dots stay until it is
      // gone.
      setIsSending(false);
    }
  };

  return (
    <View style={styles.card}>
      <ScrollView bounces={false} contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.question}>
          {question}
        </Text>
        <View accessibilityRole="radiogroup" style={styles.answers}>
          {answers.map((answer, position) => (
            <CheckOption
              key={answer}
              text={answer}
              isChosen={position === selected}
              onPress={() => setSelected(position)}
            />
          ))}
        </View>
        <View style={styles.footer}>
          {isSending ? (
            <Dots color={palette.pastel_green} style={styles.dots} />
          ) : (
            <TavrelButton
              size="big"
              disabled={selected === undefined}
              text={t('REPORT_ERROR.submit')}
              onPress={submit}
            />
          )}
        </View>
      </ScrollView>
    </View>
  );
};

/**
 * The width is 85% of the device's, at most 500: 400 gives 340, while 600 would give 510 and is
 * cut to 500.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(500, 0.85 * config.device_width),
    maxHeight: 0.9 * config.device_height,
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  content: { padding: 20 },
  question: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
  },
  answers: { marginTop: 16, borderColor: palette.grey_200, borderWidth: 0, borderTopWidth: 1 },
  // As high as the button, so that the card keeps its size while it sends.
  footer: { height: 48, alignItems: 'center', justifyContent: 'center', marginTop: 20 },
  dots: { transform: [{ scale: 0.5 }] },
});
