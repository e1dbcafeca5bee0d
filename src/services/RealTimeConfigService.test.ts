/*
 * Tests the real-time configuration from raw document data to the answers of the selectors.
 * Malformed data goes through the conversion, a failing document goes through the service, and
 * finally a configuration is dispatched to a store together with languages and a user's choice.
 */
import type { LanguageModule } from '@tavrel/models';
import { getDocument, onDocument } from '#/platform/cloudDocuments';
import { updateAvailableLanguages } from '#/state/main';
import { updateUserLocalPreferences } from '#/state/preferences';
import {
  documentDataToRealTimeConfig,
  getDefaultConfig,
  updateRealTimeConfig,
} from '#/state/realTimeConfig';
import {
  selectDisabledLanguages,
  selectEnabledLanguages,
  selectGetAvailableLanguage,
  selectIsUserLanguageDisabled,
  selectShouldShowMaintenance,
} from '#/state/realTimeConfigSelectors';
import { startAppStore } from '#/state/testStore';
import { RealTimeConfigService } from './RealTimeConfigService';

jest.mock('./analytics');
jest.mock('#/platform/cloudDocuments', () => ({ getDocument: jest.fn(), onDocument: jest.fn() }));

/**
 * Gives the codes of the pairs that are disabled once the data has been converted.
 */
const disabledIn = (data?: Record<string, unknown>) =>
  Object.entries(documentDataToRealTimeConfig(data).languagePairs)
    .filter(([, { enabled }]) => !enabled)
    .map(([code]) => code);

test.each([
  ['nothing', undefined, []],
  ['a list', { languagePairs: [{ enabled: false }] }, []],
  [
    'entries of all kinds',
    {
      languagePairs: {
        'en-US_de-DE': { enabled: false },
        'en-US_it-IT': { enabled: 'false' },
        'en-US_fr-FR': null,
        'en-US_xx-XX': { enabled: false },
      },
    },
    ['en-US_de-DE'],
  ],
])('%s: disabled are only the pairs that it says so of', (_name, data, disabled) => {
  // Of the four mixed entries only the German one counts: the text 'false', null and the unknown
  // en-US_xx-XX disable nothing.
  expect(disabledIn(data)).toEqual(disabled);
  // The number of pairs stays at 13 whatever the data holds: absent pairs are filled in and the
  // unknown one is left out.
  expect(Object.keys(documentDataToRealTimeConfig(data).languagePairs)).toHaveLength(13);
});

test('a document that can’t be read leaves every pair enabled', async () => {
  const print = jest.spyOn(console, 'log').mockImplementation();
  jest.mocked(getDocument).mockRejectedValue(new Error('offline'));
  await expect(RealTimeConfigService.getConfig()).resolves.toEqual(getDefaultConfig());

  const heard = jest.fn();
  RealTimeConfigService.subscribe(heard);
  // The last two arguments are the callbacks for a new document and for a failure, called by hand
  // below in place of the cloud.
  const [, , next, fail] = jest.mocked(onDocument).mock.lastCall!;
  const data = { languagePairs: { 'en-US_de-DE': { enabled: false } } };
  next({ exists: true, data, hasPendingWrites: false });
  // A failure after a good document brings back the defaults instead of keeping the last
  // configuration.
  fail(new Error('refused'));
  expect(heard.mock.calls).toEqual([[documentDataToRealTimeConfig(data)], [getDefaultConfig()]]);
  print.mockRestore();
});

test('the languages on offer and the maintenance follow the configuration', () => {
  const { store } = startAppStore();
  const language = (code: string, name: string) =>
    ({ code, name, learn_lang: name, learn_variant: '' }) as LanguageModule;
  const german = language('en-US_de-DE', 'A');
  const italian = language('en-US_it-IT', 'B');
  const state = () => store.getState();
  // Before any language is loaded, maintenance shows, yet the user's language does not count as
  // disabled.
  expect(selectShouldShowMaintenance(state())).toBe(true);
  expect(selectIsUserLanguageDisabled(state())).toBe(false);

  // Two entries share the Italian code and differ in learn_lang alone.
  store.dispatch(updateAvailableLanguages([german, italian, { ...italian, learn_lang: 'C' }]));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  store.dispatch(
    updateRealTimeConfig(
      documentDataToRealTimeConfig({ languagePairs: { 'en-US_de-DE': { enabled: false } } }),
    ),
  );
  expect(selectDisabledLanguages(state())).toEqual([german]);
  // Both Italian entries are counted, since enabling goes by code.
  expect(selectEnabledLanguages(state())).toHaveLength(2);
  // Of two entries with the same code, the lookup gives the first.
  expect(selectGetAvailableLanguage(state())('en-US_it-IT')).toEqual(italian);
  // Enabled languages remain, so there is no maintenance, although the user's own language is
  // disabled.
  expect(selectShouldShowMaintenance(state())).toBe(false);
  expect(selectIsUserLanguageDisabled(state())).toBe(true);

  // Once languages are loaded, a code that none of them has counts as disabled too. The cast gets
  // the unknown code past the type.
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_xx' as never }));
  expect(selectIsUserLanguageDisabled(state())).toBe(true);
});
