/*
 * Opens modals by `modalApi` in a real `ModalProvider` with the app's own stack, and checks what
 * is on top, what is drawn and which callbacks run. Fake timers drive the whole: `open` and
 * `press` each let a second pass, so that animations and pending promises are done before the next
 * step. Modals are closed after each test because `modalApi` is shared by them all.
 */
import '../../dev/jest/runAnimations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ModalProvider } from '#/modals/ModalProvider';
import { type ModalParams, modalApi, useModalApi } from '#/navigation/modalApi';
import type { ModalName } from '#/navigation/modalNames';
import { pressBack } from '#/platform/backPress';
import { withRetryModal } from '#/services/withRetryModal';
import { modalsStack } from './modalsStack';

// The rest of what comes behind the first screen asks for a phone.
jest.mock('./laterParts', () => ({
  modals: {
    ...jest.requireActual('#/modals/DismissibleModal'),
    ...jest.requireActual('#/modals/Popup'),
    ...jest.requireActual('#/modals/TwoOptionForm'),
  },
}));

/**
 * Makes the current modal readable as text: from `on top: Popup` the helper below cuts the first 8
 * characters and keeps `Popup`.
 */
const CurrentModal = () => <Text>{`on top: ${useModalApi().currentModal ?? 'nothing'}`}</Text>;

// What lies below a modal is hidden from assistive technology, and so from plain queries.
const getTopName = () =>
  screen.getByText(/^on top/, { includeHiddenElements: true }).props.children.slice(8);

/**
 * `SafeAreaProvider` draws its children only once it knows the insets; no native side measures
 * them here, so they are given.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

/**
 * The async form also lets promises settle between timers, and `act` applies the state changes
 * they cause.
 */
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
const open = <Name extends ModalName>(name: Name, ...params: ModalParams<Name>) => {
  act(() => modalApi.openModal(name, ...params));
  return wait(1000);
};
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait(1000);
};

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <ModalProvider stack={modalsStack}>
        <CurrentModal />
      </ModalProvider>
    </SafeAreaProvider>,
  );
});
afterEach(() => {
  // Has to come before the real timers return, so that whatever closing schedules stays on the
  // fake clock.
  act(() => modalApi.closeAllModals());
  jest.useRealTimers();
});

it('stacks modals and names the one on top', async () => {
  await open('LoadingIndicatorModal');
  await open('AlertToCriticalModal');
  expect(getTopName()).toBe('AlertToCriticalModal');
  act(() => modalApi.closeModal());
  expect(getTopName()).toBe('LoadingIndicatorModal');
  act(() => modalApi.closeAllModals());
  // Closing when nothing is open has to be harmless.
  act(() => modalApi.closeModal());
  expect(getTopName()).toBe('nothing');
});

it('keeps the retry alert until the learner answers, and leaves nothing behind', async () => {
  const operation = jest.fn().mockRejectedValue(new Error('offline'));
  const outcome = jest.fn();
  // `void` keeps the callback from returning the promise, which `act` would otherwise take for an
  // async one. The `catch` is attached at once, so the final rejection is handled.
  act(() => void withRetryModal(operation).catch(outcome));
  await wait(15_000);
  await press('Try Again');
  await press('Try Again');
  // One first attempt and two retries make three calls. After the third failure the alert offers
  // no further retry, only `Cancel`, which rejects with the operation's error.
  expect(operation).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('Try Again')).toBeNull();
  await press('Cancel');
  expect(outcome).toHaveBeenCalledWith(new Error('offline'));
  expect(modalApi.getCurrentModal()).toBeUndefined();
  expect(screen.queryByText('Oops')).toBeNull();
});

it('gives empty critical texts those of the alert before', async () => {
  await open('AlertToCriticalModal', {
    criticalOnly: true,
    alertTitle: 'Not saved',
    criticalTitle: '',
  });
  expect(screen.getByText('Not saved')).toBeTruthy();
  // With `criticalOnly` the alert starts at its last stage, where there is no retry.
  expect(screen.queryByText('Try Again')).toBeNull();
});

it('takes only the loading overlay away when its time is up', async () => {
  const onTimeout = jest.fn();
  await open('LoadingOverlay', { onTimeout });
  await open('AlertToCriticalModal');
  // The overlay lies below the alert by now; its time runs on although it isn't on top.
  await wait(10_000);
  expect(onTimeout).toHaveBeenCalledTimes(1);
  expect(modalApi.getCurrentModal()).toBe('AlertToCriticalModal');
  act(() => modalApi.closeModal());
  // One close empties the stack, which shows that the overlay had really left it.
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

it('closes a confirmation after its way out, with one answer', async () => {
  const onPrimaryPressed = jest.fn();
  await open('ConfirmationModal', {
    title: 'Leave?',
    message: 'Your drawing is lost.',
    primaryButtonText: 'Leave',
    secondaryButtonText: 'Stay',
    onPrimaryPressed,
  });
  // `true` means that the press was taken, yet the confirmation stays open: it wants one of its
  // buttons.
  expect(pressBack()).toBe(true);
  fireEvent.press(screen.getByText('Leave'));
  // The second press falls into the way out, when the button is still drawn; it must not answer
  // again.
  fireEvent.press(screen.getByText('Leave'));
  expect(modalApi.getCurrentModal()).toBe('ConfirmationModal');
  await wait(400);
  expect(modalApi.getCurrentModal()).toBeUndefined();
  expect(onPrimaryPressed).toHaveBeenCalledTimes(1);
});

it('backs out of a popup only where it may, and always by its buttons', async () => {
  const onBack = jest.fn();
  const buttons = [{ text: 'Continue' }];
  await open('Popup', { popupData: { buttons, onBack, canBackOut: false } });
  // With `canBackOut: false` the press changes nothing, and the button then closes the popup
  // without calling `onBack`.
  act(() => void pressBack());
  expect(modalApi.getCurrentModal()).toBe('Popup');
  await press('Continue');
  expect(onBack).not.toHaveBeenCalled();
  await open('Popup', { popupData: { buttons, onBack } });
  act(() => void pressBack());
  expect(onBack).toHaveBeenCalledTimes(1);
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

it('offers both options again when the chosen one fails', async () => {
  await open('TwoOptionForm', {
    title: 'Which?',
    firstOptionText: 'This',
    secondOptionText: 'That',
    onFirstOptionPressed: jest.fn().mockRejectedValue(new Error('offline')),
    onSecondOptionPressed: jest.fn(),
  });
  // The rejected option is expected to warn; this keeps the output quiet.
  jest.spyOn(console, 'warn').mockImplementation();
  await press('This');
  // Works only if the failure of `This` left the form open and its buttons enabled again.
  await press('That');
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

it("tells a dismissible modal's opener whether to show it again", async () => {
  const onButtonPress = jest.fn();
  await open('DismissibleModal', {
    buttonText: 'Fine',
    onButtonPress,
    alternativeButtonText: 'No',
  });
  // The alternative button isn't shown while the box is still unticked.
  expect(screen.queryByText('No')).toBeNull();
  fireEvent.press(screen.getByText("Don't show this again"));
  await press('Fine');
  expect(onButtonPress).toHaveBeenCalledWith({ hasDismissed: true });
});

it('closes everything before it runs what a highlighted view does', async () => {
  const calls: string[] = [];
  await open('LoadingIndicatorModal');
  await open('HighlightedComponent', {
    targetComponent: <Text>Goals</Text>,
    transform: { x: 0, y: 10, w: 40, h: 40 },
    renderModal: () => <Text>Tap here</Text>,
    // Records the modal on top at the moment of the call: `undefined` proves that the loading
    // modal below was closed too, before either callback ran.
    onDismiss: () => calls.push(`dismissed with ${modalApi.getCurrentModal()}`),
    onChildPress: () => calls.push('pressed'),
  });
  expect(screen.getByText('Tap here')).toBeTruthy();
  fireEvent.press(screen.getByRole('button', { name: 'Goals' }));
  expect(calls).toEqual(['dismissed with undefined', 'pressed']);
});
