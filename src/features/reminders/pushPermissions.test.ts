/*
 * Checks when the app would ask for the notification permission, when it would lead the learner to
 * the exact alarm setting, and that the device token is saved only after a yes. The platform
 * modules are mocked and the shared device object is overwritten in every case, so one run covers
 * iOS and several Android API levels.
 */
import { device } from '#/platform/device';
import { checkNotificationPermission } from '#/platform/localNotifications';
import { getMessagingToken, requestMessagingPermission } from '#/platform/messaging';
import { getExactAlarmSetting } from '#/platform/notificationSettings';
import { requestPermissions } from '#/platform/permissions';
import { setUserID } from '#/state/credentials';
import { settle, startAppStore } from '#/state/testStore';
import { mergeUserAppData } from '#/state/userAppData';
import { getShouldPromptForAndroidAlarmReminderPermissions } from './getShouldPromptForAndroidAlarmReminderPermissions';
import {
  promptForPushNotificationsPermissions,
  shouldPromptForNotificationReminderPerms,
} from './pushPermissions';

jest.mock('#/platform/localNotifications', () => ({ checkNotificationPermission: jest.fn() }));
jest.mock('#/platform/messaging', () => ({
  getMessagingToken: jest.fn(),
  requestMessagingPermission: jest.fn(),
}));
jest.mock('#/platform/notificationSettings', () => ({ getExactAlarmSetting: jest.fn() }));
jest.mock('#/platform/permissions');
jest.mock('#/services/analytics');
jest.mock('#/services/log');

const NEVER_ASKED = { authorizationStatus: 0, alert: false };
/**
 * This and DENIED have the same status and differ only in alert, so code that looked at the status
 * alone would mix them up.
 */
const GRANTED = { authorizationStatus: 1, alert: true };
const DENIED = { authorizationStatus: 1, alert: false };

// A denial settles the matter on iOS, while on Android the question is still worth asking. API
// level 32 lies below 33, where Android starts to ask, so even NEVER_ASKED gives false. The row
// without a permission makes the check throw, which counts as no.
it.each([
  ['ios', 0, NEVER_ASKED, true],
  ['ios', 0, DENIED, false],
  ['android', 34, NEVER_ASKED, true],
  ['android', 34, DENIED, true],
  ['android', 34, GRANTED, false],
  ['android', 32, NEVER_ASKED, false],
  ['android', 34, undefined, false],
] as const)('%s %i with %j: asks %s', async (platform, apiLevel, permission, asks) => {
  Object.assign(device, { platform, apiLevel });
  jest.mocked(checkNotificationPermission).mockImplementation(async () => {
    if (!permission) throw new Error('no answer');
    return permission;
  });
  expect(await shouldPromptForNotificationReminderPerms()).toBe(asks);
});

// API level 30 lies below 31, where exact alarms begin to need leave, so nothing is offered. At 32
// a denial doesn't matter, because Android asks about notifications only from 33 on; at 34 the
// same denial rules the offer out.
it.each([
  ['ios', 0, GRANTED, 'disabled', false, false],
  ['android', 30, GRANTED, 'disabled', false, false],
  ['android', 32, DENIED, 'disabled', false, true],
  ['android', 34, DENIED, 'disabled', false, false],
  ['android', 34, GRANTED, 'disabled', false, true],
  ['android', 34, GRANTED, 'disabled', true, false],
  ['android', 34, GRANTED, 'enabled', false, false],
] as const)(
  '%s %i with %j, exact alarms %s, asked before %s: offers reminders %s',
  async (platform, apiLevel, permission, alarms, wasAskedForAndroidAlarmPermissions, offers) => {
    Object.assign(device, { platform, apiLevel });
    jest.mocked(checkNotificationPermission).mockResolvedValue(permission);
    jest.mocked(getExactAlarmSetting).mockResolvedValue(alarms);
    // The function takes no arguments and reads the app's store, so the flag has to be in the
    // state before the call.
    startAppStore().store.dispatch(mergeUserAppData({ wasAskedForAndroidAlarmPermissions }));
    expect(await getShouldPromptForAndroidAlarmReminderPermissions()).toBe(offers);
  },
);

it('remembers the device for pushes only when the learner allows them', async () => {
  // There is a token from the start, so it is the refusal, not a missing token, that keeps the
  // list empty below.
  jest.mocked(getMessagingToken).mockResolvedValue('device-1');
  const { store, seen } = startAppStore();
  store.dispatch(setUserID({ userID: 'ada' } as never));
  // Drops what setting the user brought about, so that only the effects of the prompts are
  // compared.
  seen.length = 0;
  const ask = async (platform: string, yes: boolean) => {
    Object.assign(device, { platform });
    // 'provisional' has to count as a yes. Both mocks are set in each round, whichever platform is
    // being asked.
    jest.mocked(requestMessagingPermission).mockResolvedValue(yes ? 'provisional' : 'denied');
    jest.mocked(requestPermissions).mockResolvedValue({
      'android.permission.POST_NOTIFICATIONS': yes ? 'granted' : 'denied',
    } as never);
    await promptForPushNotificationsPermissions();
    await settle();
  };
  await ask('ios', false);
  await ask('android', false);
  // Checked before the learner agrees, so an update sent after a refusal can't hide among the
  // later ones.
  expect(seen).toEqual([]);
  await ask('ios', true);
  await ask('android', true);
  // One update for each platform that said yes, both with the same token.
  expect(seen.map(({ payload }) => payload)).toEqual(
    Array.from({ length: 2 }, () => ({ fcmToken: 'device-1' })),
  );
});
