/*
 * Tests the time picker as a real modal, with a real store and with the platform's permission,
 * settings and alarm calls replaced. Each test opens it with a given permission and stored time,
 * acts as the learner, and then reads which updateLocalPushNotifications actions reached the
 * store. Time is faked, so the waits for animations and promises cost nothing and must be made
 * explicitly.
 */
import '../../../dev/jest/runAnimations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { ModalProvider, type ModalsStack } from '#/modals/ModalProvider';
import { animationlessModalConfig, defaultModalOptions } from '#/modals/modalOptions';
import { modalApi } from '#/navigation/modalApi';
import { openAppSettings } from '#/platform/appLifecycle';
import { pressBack } from '#/platform/backPress';
import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { getExactAlarmSetting } from '#/platform/notificationSettings';
import { resetApp } from '#/state/commonActions';
import { updateLocalPushNotifications, updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { NotificationTimePicker } from './NotificationTimePicker';
import { RemindersTimePicker } from './RemindersTimePicker';

/**
 * A set, because more than one component may follow the app's state at once.
 */
const mockStateListeners = new Set<(state: string) => void>();
jest.mock('#/platform/appLifecycle', () => ({
  getAppState: () => 'active',
  onAppStateChange: (listener: (state: string) => void) => {
    mockStateListeners.add(listener);
    return () => mockStateListeners.delete(listener);
  },
  openAppSettings: jest.fn(async () => undefined),
}));
// The request itself resolves to a refusal; what the learner really decides is supplied afterwards
// by returnWith. The values are written out because a mock factory may not refer to DENIED, whose
// name lacks the mock prefix.
jest.mock('#/platform/localNotifications', () => ({
  checkNotificationPermission: jest.fn(),
  requestNotificationPermission: jest.fn(async () => ({ authorizationStatus: 1, alert: false })),
}));
jest.mock('#/platform/notificationSettings', () => ({ getExactAlarmSetting: jest.fn() }));
jest.mock('#/services/log');

const GRANTED = { authorizationStatus: 2, alert: true };
const DENIED = { authorizationStatus: 1, alert: false };
const NEVER_ASKED = { authorizationStatus: 0, alert: false };
const stack = {
  NotificationTimePicker: {
    component: NotificationTimePicker,
    options: { ...defaultModalOptions, ...animationlessModalConfig },
  },
} as unknown as ModalsStack;

let app: ReturnType<typeof startAppStore>;
/**
 * The async variant also lets promise callbacks run between timers, so even a wait of 0
 * milliseconds moves pending checks along.
 */
const wait = (milliseconds = 0) => act(() => jest.advanceTimersByTimeAsync(milliseconds));
/** The learner leaves for the system's question or settings, and comes back. */
const returnWith = async (permission: typeof GRANTED) => {
  act(() => mockStateListeners.forEach((listener) => void listener('inactive')));
  await wait();
  // The permission changes while the app is inactive, so the check made on the return already sees
  // the new value.
  jest.mocked(checkNotificationPermission).mockResolvedValue(permission);
  act(() => mockStateListeners.forEach((listener) => void listener('active')));
  await wait();
  await wait(1000);
};
const open = async (permission: typeof GRANTED, time = '10:00') => {
  jest.mocked(checkNotificationPermission).mockResolvedValue(permission);
  // The time is stored before rendering, so the picker opens with it.
  app.store.dispatch(updateUserLocalPreferences({ localPushNotificationsTime: time }));
  render(
    <Provider store={app.store as never}>
      <ModalProvider stack={stack}>{null}</ModalProvider>
    </Provider>,
  );
  act(() => modalApi.openModal('NotificationTimePicker'));
  await wait(1000);
};
/**
 * Calls the wheel's callback directly, which leaves gestures and item heights out of these tests.
 */
const turnTo = (time: string) =>
  act(() => screen.UNSAFE_getByType(RemindersTimePicker).props.onTimeSelected(time));
const tap = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await wait(1000);
};
const isOn = () => screen.getByLabelText('Notifications').props.accessibilityState.checked;
/**
 * A button without an accessibilityState counts as enabled.
 */
const canSave = () =>
  !screen.getByRole('button', { name: 'Save' }).props.accessibilityState?.disabled;
/**
 * Lists each such action in the order of dispatch, so comparing the whole list also catches a
 * second save.
 */
const getSaved = () =>
  app.seen
    .filter(({ type }) => type === updateLocalPushNotifications.type)
    .map(({ payload }) => payload);

beforeEach(() => {
  jest.useFakeTimers();
  // The device object is shared and changed in place, so it is set anew before each test.
  Object.assign(device, { platform: 'android', apiLevel: 34 });
  jest.mocked(getExactAlarmSetting).mockResolvedValue('enabled');
  app = startAppStore();
});
afterEach(() => {
  // modalApi outlives a test, so its modals are closed while the fake timers still run.
  act(() => modalApi.closeAllModals());
  jest.useRealTimers();
});

it('saves a new time, and only a change', async () => {
  await open(GRANTED);
  expect([isOn(), canSave()]).toEqual([true, false]);
  turnTo('07:30');
  expect(canSave()).toBe(true);
  // Turning from 10:00 to 07:30 and back leaves nothing to save: the comparison is with the stored
  // values, not with whether the wheel has moved.
  turnTo('10:00');
  expect(canSave()).toBe(false);
  turnTo('07:30');
  await tap('Notifications');
  await tap('Save');
  expect(getSaved()).toEqual([{ enabled: false, time: '07:30' }]);
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

it('hands on what was stored when it is left by the back button', async () => {
  await open(GRANTED);
  turnTo('07:30');
  act(() => pressBack());
  await wait(1000);
  // The turned time of 07:30 is dropped, yet an update is still dispatched, with the stored 10:00.
  expect(getSaved()).toEqual([{ enabled: true, time: '10:00' }]);
});

it('says nothing to the next learner', async () => {
  await open(GRANTED);
  act(() => pressBack());
  // The reset falls between the back press and the wait, and no update may follow it.
  act(() => void app.store.dispatch(resetApp()));
  await wait(1000);
  expect(getSaved()).toEqual([]);
});

it('comes alive when the learner allows notifications', async () => {
  await open(NEVER_ASKED);
  expect([isOn(), canSave()]).toEqual([false, false]);
  await tap('Notifications');
  // The tap alone doesn't switch it on; the switch waits for the permission.
  expect(isOn()).toBe(false);
  await returnWith(GRANTED);
  // Saving is possible though the time is still 10:00, because notifications went from off to on.
  expect([isOn(), canSave()]).toEqual([true, true]);
  await tap('Save');
  expect(getSaved()).toEqual([{ enabled: true, time: '10:00' }]);
});

it('closes itself, switched off, when the learner refuses', async () => {
  await open(NEVER_ASKED);
  await tap('Notifications');
  await returnWith(DENIED);
  // No press on Save is needed here: the refusal itself stores enabled as false, keeps the time
  // and closes the modal.
  expect(getSaved()).toEqual([{ enabled: false, time: '10:00' }]);
  expect(modalApi.getCurrentModal()).toBeUndefined();
});

it('leads to the settings where the system no longer asks', async () => {
  // Overrides the default from beforeEach and has to come before open, so that the hint about
  // reminders is there from the start.
  jest.mocked(getExactAlarmSetting).mockResolvedValue('disabled');
  await open(DENIED);
  screen.getByText('Tap here to allow setting reminders.');
  await tap('Notifications');
  expect([isOn(), canSave()]).toEqual([false, false]);
  await tap('Tap here to activate notifications in your settings.');
  expect(openAppSettings).toHaveBeenCalled();
  // Both settings change before the return, so one trip has to turn the switch on and remove the
  // hint.
  jest.mocked(getExactAlarmSetting).mockResolvedValue('enabled');
  await returnWith(GRANTED);
  expect(isOn()).toBe(true);
  expect(screen.queryByText('Tap here to allow setting reminders.')).toBeNull();
});

// Nothing is turned: 10:15 has no place on the wheel, so Save is enabled at once and stores 10:00.
it('can repair a stored time that the wheel lacks', async () => {
  await open(GRANTED, '10:15');
  await tap('Save');
  expect(getSaved()).toEqual([{ enabled: true, time: '10:00' }]);
});
