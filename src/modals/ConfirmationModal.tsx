/*
 * Asks a question with two possible answers and leaves once one is given. Both buttons and the
 * back button end in the same flag, shouldQueueClose, which is handed to the wrapper; nothing here
 * calls closeModal directly. The buttons run the opener's callback before raising the flag, while
 * backing out raises it without telling the opener.
 */
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { globalStyles } from '#/ui-kit/globalStyles';
import { palette } from '#/ui-kit/palette';
import { TavrelModalWrapper } from '#/ui-kit/TavrelModalWrapper';
import { useBackButton } from '#/ui-kit/useBackButton';

type ConfirmationModalParams = {
  title: string;
  message: string;
  primaryButtonText: string;
  secondaryButtonText: string;
  onPrimaryPressed?: () => void;
  onSecondaryPressed?: () => void;
  /** Whether the back button closes it. */
  canBackOut?: boolean;
};

export const ConfirmationModal = ({ modal }: ModalProps<ConfirmationModalParams>) => {
  const [shouldQueueClose, setShouldQueueClose] = useState(false);
  // Params are required here. What is left after the named ones, the two press callbacks, is
  // gathered in callbacks.
  const { title, message, primaryButtonText, secondaryButtonText, canBackOut, ...callbacks } =
    modal.params!;

  // Returns true even when canBackOut is missing or false, so the press counts as handled and the
  // card simply stays.
  useBackButton(() => {
    if (canBackOut) setShouldQueueClose(true);
    return true;
  });

  // Builds a press handler that reads the flag of the render it was made in. It has to be rebuilt
  // after the flag changes; a memoised handler would go on seeing false and let a second answer
  // through.
  const answer = (callback?: () => void) => () => {
    // The card is still there while it leaves; a second press must not answer again.
    if (shouldQueueClose) return;
    // Runs before the flag is set, so a callback that throws leaves the card open. Without a
    // callback the button just closes.
    callback?.();
    setShouldQueueClose(true);
  };

  return (
    <TavrelModalWrapper shouldQueueClose={shouldQueueClose}>
      {() => (
        <View style={[globalStyles.whiteRoundedCard, styles.card]}>
          <View style={styles.texts}>
            <Text accessibilityRole="header" style={styles.title}>
              {title}
            </Text>
            <Text style={styles.message}>{message}</Text>
          </View>
          <View style={styles.buttons}>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={answer(callbacks.onPrimaryPressed)}
              style={styles.button}
            >
              <Text style={styles.primary}>{primaryButtonText}</Text>
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              onPress={answer(callbacks.onSecondaryPressed)}
              style={styles.button}
            >
              <Text style={styles.secondary}>{secondaryButtonText}</Text>
            </TouchableOpacity>
          </View>
        </View>
      )}
    </TavrelModalWrapper>
  );
};

const buttonText = { fontFamily: config.font_medium, fontSize: 15, letterSpacing: 0.2 };

/**
 * The text width limit is 80% of the screen, held between 250 and 300: 360 gives 288, 400 gives
 * 320 and is cut to 300, 300 gives 240 and is raised to 250, so it never drops below minWidth. The
 * row-reverse puts the primary button, first in the tree, at the far end of the row.
 */
const styles = StyleSheet.create({
  card: { padding: 10 },
  texts: {
    minWidth: 250,
    maxWidth: Math.max(250, Math.min(0.8 * config.device_width, 300)),
    paddingHorizontal: 12,
    paddingTop: 10,
  },
  title: { color: palette.black, fontFamily: config.font_bold, fontSize: 19, lineHeight: 26 },
  message: {
    marginTop: 8,
    color: palette.black,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 23,
  },
  buttons: { flexDirection: 'row-reverse', marginTop: 12 },
  button: { paddingHorizontal: 12, paddingVertical: 12 },
  primary: { ...buttonText, color: palette.lochinvar },
  secondary: { ...buttonText, color: palette.gunpowder },
});
