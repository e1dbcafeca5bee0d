/*
 * Renders the requester with the platform's permission calls replaced and follows it to its final
 * report. Each row of the table is one path: what the first check finds, what the system's
 * question returns, what the settings change and what must have happened, in order.
 */
import { act, render } from '@testing-library/react-native';
import { openAppSettings } from '#/platform/appLifecycle';
import {
  checkNotificationPermission,
  requestNotificationPermission,
} from '#/platform/localNotifications';
import { settle } from '#/state/testStore';
import { NotificationPermissionsRequester } from './NotificationPermissionsRequester';

/**
 * Holds the latest subscribed listener, through which the test moves the app between states.
 */
let mockListener = (_state: string) => {};
jest.mock('#/platform/appLifecycle', () => ({
  getAppState: () => 'active',
  onAppStateChange: (listener: typeof mockListener) => {
    mockListener = listener;
    return () => {};
  },
  openAppSettings: jest.fn(async () => undefined),
}));
jest.mock('#/platform/localNotifications', () => ({
  checkNotificationPermission: jest.fn(),
  requestNotificationPermission: jest.fn(),
}));
jest.mock('#/services/log');

/**
 * The raw platform results behind each status; the real localPushNotifications module translates
 * them.
 */
const permissions = {
  'not yet asked': { authorizationStatus: 0, alert: true },
  granted: { authorizationStatus: 2, alert: true },
  denied: { authorizationStatus: 1, alert: false },
};
type Status = keyof typeof permissions;

// In the fourth row the question returns 'not yet asked' again, which has to end as 'denied' and
// not in a second question.
it.each<[Status, Status | undefined, Status | undefined, string[]]>([
  ['granted', undefined, undefined, ['granted']],
  ['not yet asked', 'granted', undefined, ['granted']],
  ['not yet asked', 'denied', undefined, ['denied']],
  ['not yet asked', 'not yet asked', undefined, ['denied']],
  ['denied', undefined, 'granted', ['settings', 'granted']],
  ['denied', undefined, 'denied', ['settings', 'denied']],
])('%s, answered %s, in the settings %s: %j', async (status, answer, changed, expected) => {
  // Opened settings and reports share one list, so their order is checked too.
  const happened: string[] = [];
  const check = jest.mocked(checkNotificationPermission);
  check.mockResolvedValue(permissions[status]);
  if (answer) jest.mocked(requestNotificationPermission).mockResolvedValue(permissions[answer]);
  jest.mocked(openAppSettings).mockImplementation(async () => void happened.push('settings'));
  render(
    <NotificationPermissionsRequester
      onPermissionsRetrieved={(reported) => happened.push(reported)}
    />,
  );
  await act(settle);
  if (changed) {
    check.mockResolvedValue(permissions[changed]);
    // The state starts as 'active', so it has to change and be rendered before the return can
    // trigger a new check.
    await act(async () => mockListener('background'));
    await act(async () => mockListener('active'));
    await act(settle);
  }
  expect(happened).toEqual(expected);
});
