/*
 * Checks text lookup, the choice of locale at startup and the stored language switch. i18n picks
 * its locale while it loads, so a test first sets mockDevice and storage, then calls start() for a
 * fresh copy with its own tables and locale. The platform mocks read mockDevice when called, which
 * lets one set of mocks serve every case.
 */
import { waitFor } from '@testing-library/react-native';
import { keyValueStorage } from '#/platform/keyValueStorage';

const mockDevice = { languages: [] as { tag: string; isRightToLeft?: boolean }[], isDevMode: true };
const mockForceLayoutDirection = jest.fn();

jest.mock('#/platform/deviceLanguages', () => ({
  getDeviceLanguages: () =>
    mockDevice.languages.map(({ tag, isRightToLeft = false }) => ({
      languageTag: tag,
      languageCode: tag.split('-')[0],
      isRightToLeft,
    })),
}));
// The wrapper puts off reading mockForceLayoutDirection until the call, because jest hoists this
// factory above the const.
jest.mock('#/platform/layoutDirection', () => ({
  forceLayoutDirection: (isRightToLeft: boolean) => mockForceLayoutDirection(isRightToLeft),
}));
jest.mock('#/platform/buildSettings', () => ({
  buildSettings: { SITE_URL: '' },
  get isDevMode() {
    return mockDevice.isDevMode;
  },
}));

const start = () => {
  let module: typeof import('./i18n') | undefined;
  jest.isolateModules(() => {
    module = require('./i18n');
  });
  return module!;
};

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockForceLayoutDirection.mockClear();
  Object.assign(mockDevice, { languages: [{ tag: 'en-US' }], isDevMode: true });
  // Storage outlives a fresh module, so a switch left by one test would reach the next.
  await keyValueStorage.removeItem('forceLocale');
});

// Count 0 without a zero form falls back to other, giving "Complete 0 review sessions". The "$&"
// in build must come out unchanged, and "constructor" finds nothing because only own keys count.
test('a key gives its text, the form for a count, a whole group, or nothing', () => {
  const t = start().t as (key: string, params?: object) => unknown;
  const cases: [string, object | undefined, unknown][] = [
    ['GLOBAL_ERROR.title', undefined, 'Unexpected Error'],
    ['VERSION_NUMBER', { version: '3.4.0', build: '512 $& R7' }, 'Version 3.4.0 (512 $& R7)'],
    ['PERCENTAGE_WITH_UNIT', { percentage: 0 }, '0%'],
    [
      'SET_STUDY_REMINDER_TIME',
      { count: 2 },
      'Set yourself up for success: get reminders to learn',
    ],
    ['IMAGE_PICKER_SELECT_IMAGE', { count: 0 }, 'Select Image'],
    ['IMAGE_PICKER_SELECT_IMAGE', { count: 3 }, 'Select Images'],
    ['COMPLETE_REVIEW_SESSION', { count: 1 }, 'Complete a review session'],
    ['COMPLETE_REVIEW_SESSION', { count: 0 }, 'Complete 0 review sessions'],
    ['GLOBAL_ERROR', { count: 1 }, undefined],
    ['REVIEW_ONBOARDING.FIRST_GOAL.body.4', undefined, undefined],
    ['OK.title', undefined, undefined],
    ['OK.length', undefined, undefined],
    ['constructor', undefined, undefined],
  ];
  for (const [key, params, text] of cases) expect([key, t(key, params)]).toEqual([key, text]);
  expect(Object.keys(t('COMPLETE_PRONUNCIATION_LESSON') as object)).toEqual(['0', '1', '2', '3']);
});

test.each([[['es-MX', 'en-US']], [['de-DE']], [['he-IL']]])(
  'a device that speaks %j shows English, from left to right',
  (tags) => {
    // Hebrew is right-to-left but has no table, so its direction must not be applied to the
    // English fallback.
    mockDevice.languages = tags.map((tag) => ({ tag, isRightToLeft: tag === 'he-IL' }));
    expect(start().default.locale).toBe('en');
    expect(mockForceLayoutDirection.mock.calls).toEqual([[false]]);
  },
);

test('the stored language switch holds in development builds only', async () => {
  await keyValueStorage.setItem('forceLocale', 'esMX');
  const development = start();
  // The stored locale is read asynchronously, so English shows until the read and the import of
  // esMX finish.
  expect(development.t('CANCEL')).toBe('Cancel');
  await waitFor(() => expect(development.t('CANCEL')).toBe('Cancelar'));
  // A key missing from the forced table gives nothing; there is no fallback to English.
  expect(development.t('GLOBAL_ERROR.title')).toBeUndefined();

  mockDevice.isDevMode = false;
  const release = start();
  // Gives a pending storage read time to take effect before checking that the locale stayed
  // English.
  await new Promise(setImmediate);
  expect(release.t('CANCEL')).toBe('Cancel');
});
