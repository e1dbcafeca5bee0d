import type { PublishedNotification } from '#/state/firebaseState';
import { updateFirebaseHomeNotifications } from '#/state/firebaseState';
import { addLanguageProfile, updateLastHomeNotificationDate } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { compareVersions } from './compareVersions';
import { selectHasNewHomeNotifications } from './homeNotifications';

test('versions compare piece by piece', () => {
  const cases = [
    ['1.2', '1.2.0', -1],
    ['1.10', '1.9.9', 1],
    ['2.0.1', '2.0.1', 0],
    ['3-beta', '3', 0],
  ] as const;
  for (const [first, second, expected] of cases) {
    expect(compareVersions(first, second)).toBe(expected);
    expect(compareVersions(second, first)).toBe(expected === 0 ? 0 : -expected);
  }
  expect(() => compareVersions('', '1')).toThrow('Could not parse version for the first parameter');
  expect(() => compareVersions('1', 'x')).toThrow(
    'Could not parse version for the second parameter',
  );
});

test('the bell tells of what the learner may see and has not seen', () => {
  const { store } = startAppStore();
  const code = 'en-US_de-DE';
  const hasNew = (notification: Partial<PublishedNotification> | null) => {
    store.dispatch(updateFirebaseHomeNotifications([notification as PublishedNotification]));
    return selectHasNewHomeNotifications(store.getState());
  };
  const news = { title: 'News', description: '', startDate: '2024-05-01' };
  expect(hasNew(news)).toBe(false);
  store.dispatch(
    addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
  );
  const cases: [Partial<PublishedNotification> | null, boolean][] = [
    [news, true],
    [{ ...news, languages: [code] }, true],
    [{ ...news, languages: ['en-US_fr-FR'] }, false],
    [{ ...news, languages: [] }, false],
    [{ ...news, minVersion: '9999' }, false],
    [{ ...news, minVersion: 'soon' }, false],
    [null, false],
  ];
  for (const [notification, expected] of cases) expect(hasNew(notification)).toBe(expected);

  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate: '2024-05-01' }));
  expect(hasNew(news)).toBe(true);
  store.dispatch(updateLastHomeNotificationDate({ code, lastHomeNotificationDate: '2024-05-02' }));
  expect(hasNew(news)).toBe(false);
  expect(hasNew({ ...news, startDate: undefined })).toBe(true);
});
