/*
 * Checks scheduling, cancelling and permissions against a small imitation of expo-notifications,
 * whose pending list is a plain array. The first test follows that list through several steps, so
 * their order matters.
 */
import {
  cancelNotification,
  checkNotificationPermission,
  requestNotificationPermission,
  scheduleNotification,
} from './localNotifications';

type Scheduled = { identifier: string; trigger: { type: string; date?: Date } };

/**
 * Jest lets a mock factory use outer variables only if their names begin with mock. Both are read
 * when a mocked function is called, so a test can set the permission later.
 */
const mockPending: Scheduled[] = [];
let mockPermission: object;
jest.mock('expo-notifications', () => ({
  SchedulableTriggerInputTypes: { DAILY: 'daily', DATE: 'date' },
  setNotificationHandler: () => {},
  getPermissionsAsync: async () => mockPermission,
  requestPermissionsAsync: async () => mockPermission,
  scheduleNotificationAsync: async (request: Scheduled) =>
    void mockPending.push({ ...request, identifier: request.identifier ?? 'made by the phone' }),
  getAllScheduledNotificationsAsync: async () => [...mockPending],
  cancelScheduledNotificationAsync: async (id: string) => {
    const index = mockPending.findIndex(({ identifier }) => identifier === id);
    mockPending.splice(index, 1);
  },
}));

const schedule = (date: Date, daily?: { id: number; repeat: 'day' }) =>
  scheduleNotification({ channel: 'study', title: 'Study', message: 'Now', date, ...daily });

it('begins to repeat on the day that was asked for, with one notification a day', async () => {
  // At nine o'clock, ten o'clock today is the next possible time, so one daily trigger will do.
  // Tomorrow at ten would begin a day too early that way and gets single days instead.
  jest.useFakeTimers({ now: new Date(2024, 4, 6, 9) });
  const daily = { id: 0, repeat: 'day' } as const;
  await schedule(new Date(2024, 4, 6, 10), daily);
  expect(mockPending).toMatchObject([{ identifier: '0', trigger: { type: 'daily', hour: 10 } }]);

  await cancelNotification('0');
  await schedule(new Date(2024, 4, 6, 10));
  await schedule(new Date(2024, 4, 7, 10), daily);
  // Scheduling the same id again replaces its days. The reminder without an id takes one of the 64
  // places, which leaves 63 days: 7 May plus 62 is 8 July.
  await schedule(new Date(2024, 4, 7, 10), daily);
  const days = mockPending.map(({ trigger }) => trigger.date!.toDateString());
  expect([mockPending.length, new Set(days).size]).toEqual([64, 64]);
  expect(mockPending.at(-1)!.trigger.date).toEqual(new Date(2024, 6, 8, 10));

  // Cancelling 0 also removes its days, 0+0 to 0+62, and spares the reminder without an id.
  await cancelNotification('0');
  expect(mockPending).toHaveLength(1);
});

// Both cases are denied on Android; canAskAgain alone decides whether the check gives 0 or 1.
it.each([
  ['never asked', { canAskAgain: true }, 0],
  ['refused for good', { canAskAgain: false }, 1],
])('tells an Android that was %s from the other', async (_name, answer, authorizationStatus) => {
  mockPermission = { status: 'denied', granted: false, android: {}, ...answer };
  expect(await checkNotificationPermission()).toEqual({ authorizationStatus, alert: false });
  // What was answered just now is a no.
  expect(await requestNotificationPermission()).toEqual({ authorizationStatus: 1, alert: false });
});
