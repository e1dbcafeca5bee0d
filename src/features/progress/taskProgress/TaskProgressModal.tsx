import { type ReactNode, useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalProps } from '#/app-shell/modalApi';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';

export interface TaskProgressModalParams {
  heading?: string;
  subheading?: string;
  content: ReactNode;
  primaryActionButtonText: string;
  onPrimaryActionButtonPress: () => void;
  secondaryButtons?: { text: string; onPress: () => void }[];
  /** Keeps the learner from closing the page before having seen it. */
  enableActionButtonsAfterDelay?: boolean;
  /** Runs before any button closes the modal. */
  onClose?: () => void;
}

const BUTTONS_DELAY_MS = 1500;

/** What an activity has achieved, and where to go from here. */
export const TaskProgressModal = ({ modal }: ModalProps<TaskProgressModalParams>) => {
  const { params } = modal;
  if (!params) throw new Error('There is no progress to show');
  const { enableActionButtonsAfterDelay = false } = params;
  const [isDisabled, setIsDisabled] = useState(enableActionButtonsAfterDelay);
  const insets = useSafeAreaInsets();
  useBackButton(() => true);

  useEffect(() => {
    if (!enableActionButtonsAfterDelay) return;
    const timer = setTimeout(() => setIsDisabled(false), BUTTONS_DELAY_MS);
    return () => clearTimeout(timer);
  }, [enableActionButtonsAfterDelay]);

  const closeThen = (onPress: () => void) => () => {
    params.onClose?.();
    modal.closeModal();
    onPress();
  };

  return (
    <View style={[styles.page, { paddingTop: insets.top + 20, paddingBottom: insets.bottom + 16 }]}>
      {params.heading ? (
        <Text accessibilityRole="header" style={styles.heading}>
          {params.heading}
        </Text>
      ) : null}
      {params.subheading ? <Text style={styles.subheading}>{params.subheading}</Text> : null}
      <View style={styles.content}>{params.content}</View>
      <View style={styles.footer}>
        <TavrelButton
          disabled={isDisabled}
          onPress={closeThen(params.onPrimaryActionButtonPress)}
          testId="TaskProgressPrimaryButton"
          text={params.primaryActionButtonText}
        />
        {params.secondaryButtons?.map(({ text, onPress }) => (
          <TavrelButton
            key={text}
            disabled={isDisabled}
            onPress={closeThen(onPress)}
            palette="tertiary"
            testId="TaskProgressSecondaryButton"
            text={text}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  page: {
    width: config.device_width,
    height: config.device_height,
    paddingHorizontal: 24,
    backgroundColor: palette.white,
  },
  heading: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 40,
    textAlign: 'center',
  },
  subheading: {
    marginTop: 4,
    color: palette.gunpowder,
    fontFamily: config.font,
    fontSize: 17,
    lineHeight: 24,
    textAlign: 'center',
  },
  content: { flex: 1, marginVertical: 12 },
  footer: { gap: 10 },
});
