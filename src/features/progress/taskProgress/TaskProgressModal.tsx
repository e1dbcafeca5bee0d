/*
 * Wraps the result of an activity in a page with its action buttons. The parameters are either
 * finished ones or an achievement, which is first turned into them. They are settled on the first
 * render and drive everything after it, including whether the buttons start out disabled.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import type { ModalProps } from '#/navigation/modalApi';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { ModalPage } from '../ModalPage';
import { type AchievedProgress, describeAchievedProgress } from './describeAchievedProgress';
import { progressStyles } from './progressStyles';
import type { TaskProgressModalParams } from './TaskProgressModalParams';

const BUTTONS_DELAY_MS = 1500;

/** What an activity has achieved, and where to go from here. */
export const TaskProgressModal = ({
  modal,
}: ModalProps<TaskProgressModalParams | { achieved: AchievedProgress }>) => {
  // Described once: what it tells of may change while the learner reads.
  const [params] = useState(() => {
    if (!modal.params) throw new Error('There is no progress to show');
    // The presence of the key tells the two forms apart, so finished parameters must not have one
    // called achieved.
    return 'achieved' in modal.params
      ? describeAchievedProgress(modal.params.achieved)
      : modal.params;
  });
  const { enableActionButtonsAfterDelay = false } = params;
  // Starting from the flag disables the buttons in the very first render, before the effect has
  // run.
  const [isDisabled, setIsDisabled] = useState(enableActionButtonsAfterDelay);
  // By React Native's convention true means that the press has been handled, so the back button
  // does not close the page.
  useBackButton(() => true);

  useEffect(() => {
    if (!enableActionButtonsAfterDelay) return;
    const timer = setTimeout(() => setIsDisabled(false), BUTTONS_DELAY_MS);
    // Stops the timer if the modal goes away within the 1.5 seconds.
    return () => clearTimeout(timer);
  }, [enableActionButtonsAfterDelay]);

  // The button's own action comes last, so that a navigation starts after the modal was told to
  // close. An action that does nothing therefore just closes it.
  const closeThen = (onPress: () => void) => () => {
    params.onClose?.();
    modal.closeModal();
    onPress();
  };

  return (
    <ModalPage
      footer={
        <>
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
        </>
      }
    >
      {params.heading ? (
        <Text accessibilityRole="header" style={progressStyles.heading}>
          {params.heading}
        </Text>
      ) : null}
      {params.subheading ? (
        <Text style={progressStyles.subheading}>{params.subheading}</Text>
      ) : null}
      <View style={styles.content}>{params.content}</View>
    </ModalPage>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, marginVertical: 12 },
});
