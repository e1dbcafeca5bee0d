/*
 * Shows a modal with a choice of error kinds and a comment field, and hands the result to the
 * caller's `onSendFeedback`. The Submit button and the keyboard's key both end in `submit`, which
 * closes the modal on success and shows a message on failure. Cancel, the back button and a
 * successful report all leave through `close`, and the `isOpen` ref keeps a late report from
 * closing a second time.
 */
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, StyleSheet, Text, TextInput, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { CheckOption } from '#/ui-kit/CheckOption';
import { config } from '#/ui-kit/config';
import { Dots } from '#/ui-kit/Dots';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { responsiveValue } from '#/ui-kit/responsive';
import { Palette, TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import type { ReportErrorOption } from '../errorReports/reportErrorOptions';

type ReportErrorParams = {
  title?: string;
  /**
   * Drawn in this order. The ids serve as React keys, so they must be unique, and the chosen one
   * is what gets sent.
   */
  errorOptions: readonly ReportErrorOption[];
  /** Sends the report; the modal stays open when that fails. */
  onSendFeedback: (optionId: string, comment?: string) => Promise<unknown>;
  /** Called when the modal closes by itself. */
  onCloseModal?: () => void;
};

const MAX_COMMENT_LENGTH = 256;

/** Lets the learner say what is wrong with a card or sentence. */
export const ReportError = ({ modal }: ModalProps<ReportErrorParams>) => {
  // The modal has to be opened with params: without them this line throws.
  const { title, errorOptions, onSendFeedback, onCloseModal } = modal.params!;
  // Holds the option object itself, and the list marks it by identity. The options must therefore
  // stay the same objects between renders, or the mark disappears.
  const [chosen, setChosen] = useState<ReportErrorOption>();
  const [comment, setComment] = useState('');
  // While true, the dots replace both buttons and the field is locked, so a report cannot be sent
  // twice from them. The back button still works.
  const [isSending, setIsSending] = useState(false);
  const [message, setMessage] = useState<string>();
  const [isFocused, setIsFocused] = useState(false);
  const feedback = comment.trim();
  // Spaces do not satisfy an option that needs a comment, since the trimmed text is tested.
  const lacksComment = chosen?.mustSpecify === true && feedback === '';

  // A ref and not state, because `submit` reads it after waiting: state would still have the value
  // from the render in which sending began.
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again on mount because React's strict mode runs an effect, its cleanup and the effect
    // once more in development. Without this line the ref would stay false and the modal could not
    // close after sending.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  const close = () => {
    // Cleared before the callbacks run, so that a report ending later finds the modal already
    // closed.
    isOpen.current = false;
    onCloseModal?.();
    modal.closeModal();
  };

  // Whoever leaves while the report is on its way has left: its end must not close anything else.
  useBackButton(() => {
    if (isOpen.current) close();
    // Returns true even if the modal has been closed already, in which case the press does nothing
    // here.
    return true;
  });

  const submit = async ({ id }: ReportErrorOption) => {
    setIsSending(true);
    setMessage(undefined);
    try {
      // An empty comment is sent as undefined, not as an empty string.
      await onSendFeedback(id, feedback || undefined);
    } catch {
      // Brings the buttons back for another try; the option and the comment are kept. After a
      // success the flag stays set, since the modal closes.
      setIsSending(false);
      setMessage(t('REPORT_ERROR.failed'));
      return;
    }
    if (isOpen.current) close();
  };

  // The keyboard's key cannot be disabled like the button, so this path explains what is missing.
  // The option is checked first, because whether a comment is needed depends on it.
  const go = () => {
    if (!chosen) setMessage(t('REPORT_ERROR.no_option_selected'));
    else if (lacksComment) setMessage(t('REPORT_ERROR.empty_feedback_message'));
    else void submit(chosen);
  };

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <View style={styles.card}>
        <Text accessibilityRole="header" style={styles.title}>
          {title ?? t('REPORT_ERROR.title')}
        </Text>
        <View accessibilityRole="radiogroup" style={styles.options}>
          {errorOptions.map((option) => (
            <CheckOption
              key={option.id}
              text={option.text}
              isChosen={option === chosen}
              onPress={() => setChosen(option)}
            />
          ))}
        </View>
        <TextInput
          // Makes the "go" key send in a field of several lines.
          blurOnSubmit
          editable={!isSending}
          maxLength={MAX_COMMENT_LENGTH}
          multiline
          placeholder={t(
            chosen?.mustSpecify
              ? 'REPORT_ERROR.input_placeholder_specify'
              : 'REPORT_ERROR.input_placeholder',
          )}
          placeholderTextColor={palette.grey_400}
          returnKeyType="go"
          style={[styles.comment, isFocused && styles.focusedComment]}
          value={comment}
          onBlur={() => setIsFocused(false)}
          onChangeText={setComment}
          onFocus={() => setIsFocused(true)}
          onSubmitEditing={go}
        />
        {message ? (
          <Text accessibilityLiveRegion="polite" style={styles.message}>
            {message}
          </Text>
        ) : null}
        <View style={styles.buttons}>
          {isSending ? (
            <Dots color={palette.pastel_green} style={styles.dots} />
          ) : (
            <>
              <TavrelButton
                size="big"
                disabled={!chosen || lacksComment}
                text={t('REPORT_ERROR.submit')}
                onPress={() => chosen && void submit(chosen)}
              />
              <TavrelButton
                size="big"
                palette={Palette.TERTIARY}
                text={t('REPORT_ERROR.cancel')}
                onPress={close}
              />
            </>
          )}
        </View>
      </View>
    </KeyboardAvoidingView>
  );
};

const GAP = responsiveValue({ all: 16, smallPhone: 12 });
/**
 * Enters the height of the button area below: 2 * 48 + 10 = 106, or 2 * 44 + 10 = 98 on a small
 * phone.
 */
const BUTTON_HEIGHT = responsiveValue({ all: 48, smallPhone: 44 });

/**
 * The card takes 85% of the device's width up to 500: a width of 400 gives 340, while 800 would
 * give 680 and is capped.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  card: {
    ...globalStyles.whiteRoundedCard,
    ...globalStyles.shadowLight,
    width: Math.min(500, 0.85 * config.device_width),
    paddingHorizontal: 20,
    paddingVertical: GAP + 4,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 20,
    lineHeight: 27,
    textAlign: 'center',
  },
  options: { marginTop: GAP, borderColor: palette.grey_200, borderWidth: 0, borderTopWidth: 1 },
  comment: {
    height: responsiveValue({ all: 88, smallPhone: 68 }),
    marginTop: GAP,
    paddingHorizontal: 12,
    paddingVertical: 10,
    color: palette.shark,
    borderColor: palette.grey_200,
    borderRadius: 8,
    borderWidth: 2,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'top',
  },
  focusedComment: { borderColor: palette.cream_can },
  message: {
    marginTop: 10,
    color: config.color_red_text,
    fontFamily: config.font,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
  },
  // As high as both buttons, so that the card keeps its size while it sends.
  buttons: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    height: 2 * BUTTON_HEIGHT + 10,
    marginTop: GAP,
  },
  dots: { transform: [{ scale: 0.5 }] },
});
