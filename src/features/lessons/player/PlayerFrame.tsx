/*
 * Puts a close button above its children and runs onClose only after the learner has confirmed.
 * Buttons within the children don't pass through this question.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { showAlert } from '#/platform/alerts';
import { MVS, scale } from '#/ui-kit/scaling';
import { useIsShown } from '#/ui-kit/useIsShown';
import { LessonCloseButton } from '../LessonCloseButton';

type Props = { children: ReactNode; onClose: () => void };

/** The way out that stands above everything the player shows. It asks before it is taken. */
export const PlayerFrame = ({ children, onClose }: Props) => {
  const isShown = useIsShown();

  const askConfirmationBeforeClosing = () =>
    showAlert('Confirmation', 'Are you sure you want to close the lesson and go back?', [
      { text: 'No', style: 'cancel' },
      {
        text: 'Yes',
        // The alert can outlive the frame, so the ref is read when Yes is tapped, not when the
        // alert opens. A frame that is gone by then must not close again.
        onPress: () => {
          if (isShown.current) onClose();
        },
      },
    ]);

  return (
    <View style={styles.frame}>
      <LessonCloseButton onPress={askConfirmationBeforeClosing} style={styles.close} />
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  close: { marginHorizontal: scale(14), marginVertical: MVS(10) },
});
