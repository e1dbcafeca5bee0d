/*
 * Checks performAllDataReset against an app store while the server's answer is held back. Each
 * test starts the reset, changes the app's state in the meantime, and only then lets the server
 * answer. That covers staying on the language, switching to another one, and leaving the app's
 * session before the reset is over.
 */
import { Level, PronunciationLevel } from '@tavrel/models';
import { analytics } from '#/services/analytics';
import { preferencesLogic } from '#/services/preferences/preferencesLogic';
import { invokeInServer } from '#/services/serviceClient';
import { cancelScheduledLocalPushNotifications, resetApp } from '#/state/commonActions';
import { addLanguageProfile, updateUserLanguage } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { performAllDataReset } from './performAllDataReset';

jest.mock('#/services/analytics');
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));

const server = jest.mocked(invokeInServer) as unknown as jest.Mock;
const german = 'en-US_de-DE';
const french = 'en-US_fr-FR';

/**
 * Sets up two advanced languages, of which German is current because it is added last.
 */
const start = () => {
  server.mockReset().mockResolvedValue(undefined);
  jest.mocked(analytics.track).mockClear();
  const { seen, store } = startAppStore(preferencesLogic);
  for (const code of [french, german] as const) {
    store.dispatch(
      addLanguageProfile({
        code,
        userLanguage: code,
        userLevel: Level.Advanced,
        userLevelPronunciation: PronunciationLevel.Advanced,
      }),
    );
  }
  // Empties the recorded actions in place, so that those of the setup don't count as part of the
  // reset.
  seen.length = 0;
  let answer = () => {};
  // Set after the setup, so the next server call is the one that hangs. Its resolve function
  // replaces answer.
  server.mockImplementationOnce(() => new Promise<void>((resolve) => (answer = resolve)));
  const levels = () => {
    const { languagePreferences } = store.getState().preferences;
    return [languagePreferences[german]?.userLevel, languagePreferences[french]?.userLevel];
  };
  const hasCancelledReminders = () =>
    seen.some(({ type }) => type === cancelScheduledLocalPushNotifications.type);
  // The wrapper looks up answer when it is called. Returning answer itself would hand out the
  // empty function, since the real one exists only after the server was called.
  return { answer: () => answer(), hasCancelledReminders, levels, store };
};

test.each([
  [undefined, true],
  [french, false],
] as const)(
  'the language that was reset is forgotten, also after a switch to %s',
  async (next, areRemindersGone) => {
    const app = start();
    // Not awaited yet: the function runs up to its server call at once, so app.answer has
    // something to resolve.
    const reset = performAllDataReset();
    if (next) app.store.dispatch(updateUserLanguage(next));
    app.answer();
    await reset;
    expect(app.levels()).toEqual([Level.Unknown, Level.Advanced]);
    expect(app.hasCancelledReminders()).toBe(areRemindersGone);
    // The level from before the reset is tracked, although the store holds Unknown by now.
    expect(analytics.track).toHaveBeenCalledWith(
      'set_reset_all_data',
      expect.objectContaining({ userLevel: 'advanced' }),
    );
  },
);

test('a reset that ends after the learner has left touches nothing', async () => {
  const app = start();
  const reset = performAllDataReset();
  app.store.dispatch(resetApp());
  // German is current again, so comparing languages alone wouldn't stop the reset; it has to
  // notice that its errand is over.
  app.store.dispatch(updateUserLanguage(german));
  app.answer();
  await reset;
  expect(app.hasCancelledReminders()).toBe(false);
  expect(analytics.track).not.toHaveBeenCalled();
});
