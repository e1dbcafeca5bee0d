/*
 * Lays out a survey question as a card with a close button, a picture, the question, the answers
 * and a submit button. The card holds no answer itself: the caller passes the inputs as children,
 * says through canSubmit whether they suffice, and does the closing in its callbacks. The close
 * button stays outside the scrolling part, so it remains in reach when the content is taller than
 * the card.
 */
import type { ReactNode } from 'react';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { RoundCloseButton } from '#/ui-kit/RoundCloseButton';
import { responsiveValue } from '#/ui-kit/responsive';
import { MVS } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';

type Props = {
  picture: ReactNode;
  question: string;
  /** The answers, or the field for one. */
  children: ReactNode;
  submitText: string;
  /**
   * Disables the submit button when false; the close button works regardless.
   */
  canSubmit: boolean;
  submitTestId?: string;
  closeTestId?: string;
  /**
   * Does not close anything by itself, so a caller can refuse the answer and leave the card open.
   */
  onSubmit: () => void;
  onClose: () => void;
};

/** One question to the learner, with a way out. */
export const SurveyCard = ({
  picture,
  question,
  children,
  submitText,
  canSubmit,
  submitTestId,
  closeTestId,
  onSubmit,
  onClose,
}: Props) => (
  <KeyboardAvoidingView behavior="position" keyboardVerticalOffset={MVS(130, 2)}>
    <View style={styles.card}>
      <RoundCloseButton testId={closeTestId} onPress={onClose} />
      <ScrollView
        bounces={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        {picture}
        <Text accessibilityRole="header" style={styles.question}>
          {question}
        </Text>
        {children}
        <TavrelButton
          size="big"
          containerStyle={styles.submit}
          disabled={!canSubmit}
          testId={submitTestId}
          text={submitText}
          onPress={onSubmit}
        />
      </ScrollView>
    </View>
  </KeyboardAvoidingView>
);

/**
 * Sizes are worked out once, when the module loads. A device width of 400 gives a card of 360,
 * while 600 would give 540 and is held at 500. Hiding the overflow clips scrolled content at the
 * rounded corners.
 */
const styles = StyleSheet.create({
  card: {
    width: Math.min(500, 0.9 * config.device_width),
    maxHeight: 0.94 * config.device_height,
    borderRadius: 16,
    backgroundColor: palette.white,
    overflow: 'hidden',
  },
  content: {
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 20,
    paddingTop: responsiveValue({ all: 32, smallPhone: 24 }),
    paddingBottom: responsiveValue({ all: 24, smallPhone: 16 }),
  },
  question: {
    marginTop: 8,
    marginBottom: 8,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: responsiveValue({ all: 20, smallPhone: 18 }),
    lineHeight: responsiveValue({ all: 27, smallPhone: 24 }),
    textAlign: 'center',
  },
  submit: { marginTop: 12 },
});
