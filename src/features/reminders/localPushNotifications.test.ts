/*
 * Sends notification events through the real initialisation and checks which analytics event, if
 * any, comes out. The platform module is replaced by a stub that hands its listener to the test,
 * so calling mockDeliver plays the part of the phone.
 */
import type { NotificationEvent } from '#/platform/localNotifications';
import { analytics } from '#/services/analytics';
import { initializeLocalPushNotifications } from './initializeLocalPushNotifications';

/**
 * The name has to begin with "mock": jest lifts the factory below to the top and refuses other
 * outer variables in it.
 */
let mockDeliver = (_event: NotificationEvent) => {};
jest.mock('#/platform/localNotifications', () => ({
  createNotificationChannel: async () => true,
  onNotification: (listener: typeof mockDeliver) => {
    mockDeliver = listener;
  },
}));
jest.mock('#/services/analytics');
jest.mock('#/services/log');

const reminder = { language: 'en-US_es-ES', type: 'word_to_any' };

// With the unknown language the event has been converted, so its id is the number 7 and its
// missing message is ''. The plain event keeps the string '7' and gets no message property.
it.each([
  [
    'a reminder',
    true,
    { tavrelOmbrinMetadata: reminder },
    [
      'Reminder Notification Clicked',
      { language: 'en-US_es-ES', 'notification type': 'word_to_any' },
    ],
  ],
  [
    'a reminder of a language that we no longer know',
    true,
    { tavrelOmbrinMetadata: { ...reminder, language: 'xx' } },
    ['Notification Clicked', { id: 7, title: 'Spanish', message: '' }],
  ],
  ['anything else', true, {}, ['Notification Clicked', { id: '7', title: 'Spanish' }]],
  ['nothing: it only rang', false, { tavrelOmbrinMetadata: reminder }, undefined],
])('counts a tap on %s', (_name, userInteraction, userData, tracked) => {
  jest.spyOn(console, 'log').mockImplementation(() => undefined);
  initializeLocalPushNotifications();
  const finish = jest.fn();
  const track = jest.mocked(analytics.track);
  track.mockClear();
  mockDeliver({ id: '7', title: 'Spanish', userInteraction, userData, finish });
  expect(track.mock.calls).toEqual(tracked ? [tracked] : []);
  // An event has to be finished even when nobody tapped it.
  expect(finish).toHaveBeenCalledWith('no new data');
});
