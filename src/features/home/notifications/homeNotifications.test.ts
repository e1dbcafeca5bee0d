/*
 * Tests the notifications from version comparison up to the refresh, mostly through a real store
 * with the server and device calls mocked. Dispatched actions set up what was published, what was
 * sent to one learner and when the learner last looked; the selectors then tell what the bell and
 * the list would show. The later tests run the service functions and check what reaches the store
 * when calls fail or the app is reset in between.
 */
import { Linking } from 'react-native';
import { firebaseApp } from '#/services/firebaseApp';
import { invokeInServer } from '#/services/serviceClient';
import { resetApp } from '#/state/commonActions';
import type { PublishedNotification } from '#/state/firebaseState';
import { updateFirebaseHomeNotifications } from '#/state/firebaseState';
import { fetchHomeUserSpecificNotificationsSuccess } from '#/state/homeUserSpecificNotifications';
import { addLanguageProfile, updateLastHomeNotificationDate } from '#/state/preferences';
import { settle, startAppStore } from '#/state/testStore';
import { compareVersions } from './compareVersions';
import { selectHasNewHomeNotifications, selectHomeNotificationGroups } from './homeNotifications';
import {
  fetchAndUpdateHomeNotifications,
  openHomeNotificationUrl,
} from './homeNotificationsService';

jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
/**
 * The cast drops the real signature, so a test can let the server resolve with any value.
 */
const server = jest.mocked(invokeInServer) as unknown as jest.Mock;

const code = 'en-US_de-DE';
const addGerman = () =>
  addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 });

test('versions compare piece by piece', () => {
  // The third entry is the result for the pair as written; the loop also checks the swapped pair,
  // which must give the opposite sign.
  const cases = [
    ['1.2', '1.2.0', -1],
    ['1.10', '1.9.9', 1],
    ['2.0.1', '2.0.1', 0],
    ['3-beta', '3', 0],
  ] as const;
  for (const [first, second, expected] of cases) {
    expect(compareVersions(first, second)).toBe(expected);
    // Zero is treated apart because `-expected` would give -0, which `toBe` does not accept as
    // equal to 0.
    expect(compareVersions(second, first)).toBe(expected === 0 ? 0 : -expected);
  }
  expect(() => compareVersions('', '1')).toThrow('Could not parse version for the first parameter');
  expect(() => compareVersions('1', 'x')).toThrow(
    'Could not parse version for the second parameter',
  );
});

test('the bell tells of what the learner may see and has not seen', () => {
  const { store } = startAppStore();
  const hasNew = (notification: Partial<PublishedNotification> | null) => {
    store.dispatch(updateFirebaseHomeNotifications([notification as PublishedNotification]));
    return selectHasNewHomeNotifications(store.getState());
  };
  const news = { title: 'News', description: '', startDate: '2024-05-01' };
  // Before a language profile is added there is no learner to show it to, so even valid news does
  // not count.
  expect(hasNew(news)).toBe(false);
  store.dispatch(addGerman());
  // Leaving out `languages` means everyone, while an empty list means no one. Malformed entries,
  // such as an unreadable `minVersion` or `null`, must count as not shown instead of making the
  // selector throw.
  const cases: [Partial<PublishedNotification> | null, boolean][] = [
    [news, true],
    [{ ...news, languages: [code] }, true],
    [{ ...news, languages: ['en-US_fr-FR'] }, false],
    [{ ...news, languages: [] }, false],
    [{ ...news, minVersion: '9999' }, false],
    [{ ...news, minVersion: 'soon' }, false],
    [{ ...news, languages: null as never }, false],
    [null, false],
  ];
  for (const [notification, expected] of cases) expect(hasNew(notification)).toBe(expected);

  // News that starts exactly at the last look is still new; a look one day later makes it seen. An
  // entry without a start date counts as new.
  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate: '2024-05-01' }));
  expect(hasNew(news)).toBe(true);
  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate: '2024-05-02' }));
  expect(hasNew(news)).toBe(false);
  expect(hasNew({ ...news, startDate: undefined })).toBe(true);
});

/**
 * The start and end cases are set relative to the present, so they do not age with the test.
 */
const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * The start lies a century ahead on purpose: it shows that a future date does not hold back what
 * is sent to one learner.
 */
const checkIn = {
  type: 'one_week_check_in' as const,
  startDate: '2124-03-02T08:00:00',
  endDate: '2124-04-02',
};

test('the list has what is current, newest day first', () => {
  const { store } = startAppStore();
  store.dispatch(addGerman());
  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate: '2024-03-02' }));
  store.dispatch(
    updateFirebaseHomeNotifications([
      { title: 'first', description: '', startDate: '2024-03-01T23:00:00' },
      { title: 'second', description: '', startDate: '2024-03-02T06:00:00' },
      { title: 'unreadable', description: '', startDate: 'soon' },
      { title: 'also second', description: '', startDate: '2024-03-02' },
      { title: 'over', description: '', startDate: '2024-03-02', endDate: inDays(-1) },
      { title: 'to come', description: '', startDate: inDays(1) },
    ]),
  );
  // What the service sends to one learner is due at once.
  store.dispatch(fetchHomeUserSpecificNotificationsSuccess({ notifications: [checkIn] }));
  // Reduces each group to its date followed by its titles, marking the unseen ones, so that order,
  // grouping and seen state are checked in one comparison.
  const groups = selectHomeNotificationGroups(store.getState()).map((group) => [
    group.date,
    ...group.singleNotifications.map(({ seen, title }) => `${title}${seen ? '' : ' (new)'}`),
  ]);
  // Three published entries are left out: one has an unreadable date, one ended yesterday and one
  // starts tomorrow. With the last look on 2 March, only the entry of 1 March is seen.
  expect(groups).toEqual([
    ['2124-03-02', 'How’s it going so far? (new)'],
    ['2024-03-02', 'second (new)', 'also second (new)'],
    ['2024-03-01', 'first'],
  ]);
});

test('an opened survey leaves the list once the service has heard of it', async () => {
  const open = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const canOpen = jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const { store } = startAppStore();
  // Opens the first notification in the list and returns how many are left in the store, so 1
  // means it stayed and 0 that it was removed.
  const tap = async () => {
    const [group] = selectHomeNotificationGroups(store.getState());
    await openHomeNotificationUrl({
      notification: group!.singleNotifications[0]!,
      langPairCode: code,
      userLevel: 1,
      userPronunciationLevel: 3,
    });
    await settle();
    return store.getState().homeUserSpecificNotifications.notifications.length;
  };
  store.dispatch(fetchHomeUserSpecificNotificationsSuccess({ notifications: [checkIn] }));
  // The link cannot even be checked, so it is not opened and the survey stays.
  canOpen.mockRejectedValueOnce(new Error('unreadable'));
  expect(await tap()).toBe(1);
  expect(open).not.toHaveBeenCalled();
  // Here the link opens but the server call fails, so the survey stays and can be tapped again.
  // Only the third tap, where both succeed, removes it, which is why `openURL` ends at two calls.
  server.mockRejectedValueOnce(new Error('offline'));
  expect(await tap()).toBe(1);
  server.mockResolvedValueOnce(undefined);
  expect(await tap()).toBe(0);
  expect(open).toHaveBeenCalledTimes(2);
});

test('a refresh brings both lists or none, and nothing to the next learner', async () => {
  jest.spyOn(firebaseApp, 'updateRemoteConfig').mockResolvedValue();
  jest.spyOn(firebaseApp, 'getRemoteConfigList').mockReturnValue([{ title: 'News' }]);
  const { store } = startAppStore([]);
  // Reads the personal list first and the published one second, the order of the pairs expected
  // below.
  const count = () => [
    store.getState().homeUserSpecificNotifications.notifications.length,
    store.getState().firebaseState.notifications.length,
  ];
  // The published list could be had, yet it must not be stored when the personal one fails: both
  // counts stay 0 and the caller gets the error.
  server.mockRejectedValueOnce(new Error('offline'));
  await expect(fetchAndUpdateHomeNotifications()).rejects.toThrow('offline');
  expect(count()).toEqual([0, 0]);
  server.mockResolvedValue([checkIn]);
  // The reset comes while the fetch is still under way. Its late answer belongs to the former
  // learner and must be dropped without an error; the fetch after it fills both lists, which shows
  // that the reset does not block later ones.
  const late = fetchAndUpdateHomeNotifications();
  store.dispatch(resetApp());
  await late;
  expect(count()).toEqual([0, 0]);
  await fetchAndUpdateHomeNotifications();
  expect(count()).toEqual([1, 1]);
});
