/*
 * Shows a congratulation that points the learner to the daily tasks. The cross and the button at
 * the bottom share one `close`, which closes the modal and then tells whoever opened it. The card
 * scrolls when it is taller than the screen.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { LessonButton } from './LessonButton';
import { LessonCloseButton } from './LessonCloseButton';

/** Shown when the learner has finished every lesson of the level. */
export const LessonsCompleteInfoModal = ({ modal }: ModalProps<{ onClose: () => void }>) => {
  // Must stay above the early return, since hooks have to run in the same order on every render.
  // Returning true marks the back press as handled, by React Native's convention.
  useBackButton(() => true);
  const { params } = modal;
  // Without parameters there is no `onClose` to call, so nothing is drawn.
  if (!params) return null;
  // The order matters to callers: `closeModal` has already been called when `onClose` runs.
  const close = () => {
    modal.closeModal();
    params.onClose();
  };

  return (
    <ScrollView style={styles.scroll} contentContainerStyle={styles.centred}>
      <View style={styles.card}>
        <LessonCloseButton
          onPress={close}
          crossSize={10}
          strokeWidth={60}
          backgroundColor={getColorWithAlpha(palette.grey_600, 0.2)}
        />
        <Text accessibilityRole="header" style={styles.heading}>
          {'You’ve Completed\nAll the Guided Lessons! 🎉'}
        </Text>
        <Text style={styles.text}>
          Great job! You’ve finished the structured part of your journey. Now, it’s time to take
          your skills to the next level.
        </Text>
        <Text style={styles.text}>
          Check out your <Text style={styles.bold}>Daily Tasks</Text> on the home screen to keep
          learning new words, improve your pronunciation, and master grammar—at your own pace.
        </Text>
        <Text style={styles.text}>Let’s keep going! 🚀</Text>
        <LessonButton text="Close" onPress={close} style={styles.button} />
      </View>
    </ScrollView>
  );
};

/**
 * `flexGrow: 0` lets the scroll view be as tall as its content, up to the device height, and
 * beyond that it scrolls. The card leaves 20 free on each side: on a device 390 wide it measures
 * 350.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, maxHeight: config.device_height },
  centred: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', paddingVertical: 20 },
  card: {
    width: config.device_width - 40,
    gap: 14,
    padding: 18,
    borderRadius: 20,
    backgroundColor: palette.white,
  },
  heading: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 22,
    lineHeight: 31,
    textAlign: 'center',
  },
  text: { color: palette.shark, fontFamily: config.font, fontSize: 16, lineHeight: 24 },
  bold: { fontFamily: config.font_bold },
  button: { alignSelf: 'stretch', marginTop: 4 },
});
