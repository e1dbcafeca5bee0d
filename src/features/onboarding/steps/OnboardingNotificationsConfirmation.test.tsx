/*
 * Checks the order of the callbacks when a reminder time is saved or skipped. The permission
 * functions are mocked, and the tests hold back the answer to the prompt so that they can press
 * buttons while it is pending.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import {
  promptForPushNotificationsPermissions,
  shouldPromptForNotificationReminderPerms,
} from '#/features/reminders/pushPermissions';
import { OnboardingNotificationsConfirmation } from './OnboardingNotificationsConfirmation';

// Jest moves this above the imports, so the component gets the mocks too.
jest.mock('#/features/reminders/pushPermissions', () => ({
  promptForPushNotificationsPermissions: jest.fn(),
  shouldPromptForNotificationReminderPerms: jest.fn(),
}));
jest.mock('#/services/log');

const shouldPrompt = jest.mocked(shouldPromptForNotificationReminderPerms);
const prompt = jest.mocked(promptForPushNotificationsPermissions);

/**
 * Given up front because the provider waits for measurements before it renders its children, and
 * no native side supplies them here.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * All three callbacks write to one array, so a test can check their order as well as their number.
 */
const show = () => {
  const calls: string[] = [];
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <OnboardingNotificationsConfirmation
        defaultRemindersTime="10:00"
        onSave={(time) => calls.push(time)}
        onSetRemindersContinue={() => calls.push('continue')}
        onSkip={() => calls.push('skip')}
      />
    </SafeAreaProvider>,
  );
  return calls;
};

it('saves the time first, asks for permission once, then goes on whatever the answer', async () => {
  const calls = show();
  // Replaced as soon as the promise below is made, so the test decides when the prompt ends.
  let answer = () => {};
  shouldPrompt.mockResolvedValue(true);
  prompt.mockReturnValue(
    new Promise((_resolve, reject) => {
      answer = () => reject(new Error('no answer'));
    }),
  );
  fireEvent.press(screen.getByText('Save'));
  // Lets the pending promises run, so that the component is waiting for the prompt before the next
  // press.
  await act(async () => {});
  // A second press during the wait must not save again.
  fireEvent.press(screen.getByLabelText('Save'));
  expect(calls).toEqual(['10:00']);
  await act(async () => answer());
  expect(calls).toEqual(['10:00', 'continue']);
  // After a failure the button shows its text again.
  expect(screen.getByText('Save')).toBeTruthy();
});

it('keeps a saved time when the question for permission is skipped, and goes on once', async () => {
  const calls = show();
  let answer = () => {};
  shouldPrompt.mockResolvedValue(true);
  prompt.mockReturnValue(new Promise((resolve) => (answer = () => resolve(undefined as never))));
  fireEvent.press(screen.getByText('Save'));
  await act(async () => {});
  // During the wait this button means going on, so it records no 'skip'.
  fireEvent.press(screen.getByText('Skip'));
  // The late answer reaches the same step again, which must not add a second 'continue'.
  await act(async () => answer());
  expect(calls).toEqual(['10:00', 'continue']);
});

it('asks for nothing when it is skipped', () => {
  const calls = show();
  // Calls counted in earlier tests must not reach the last check.
  shouldPrompt.mockClear();
  fireEvent.press(screen.getByText('Skip'));
  expect(calls).toEqual(['skip']);
  expect(shouldPrompt).not.toHaveBeenCalled();
});
