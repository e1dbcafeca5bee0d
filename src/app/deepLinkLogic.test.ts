/*
 * Runs the link logic against an app store with the real language logics, while the sentence
 * request and the server call are mocked. Fake timers and hand-resolved promises set the order in
 * which log-in, language switch and sentence arrive. The cases follow a link from recognition to a
 * stored sentence or to a list of errors.
 */
import type { AnySentence } from '@tavrel/models';
import { getSentence } from '#/services/olderServiceClient';
import { selectLanguageLogic, switchToLanguageLogic } from '#/services/preferences/languageLogics';
import { invokeInServer } from '#/services/serviceClient';
import { userLoggedIn } from '#/state/auth';
import { deepLinkDetected } from '#/state/deepLink';
import { addLanguageProfile, selectLanguage } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { deepLinkLogic } from './deepLinkLogic';
import { identifyDeepLink } from './deepLinks/identifyDeepLink';

jest.mock('#/services/olderServiceClient', () => ({ getSentence: jest.fn() }));
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));
jest.mock('#/services/analytics');

const ID = '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0001';
const GERMAN_LINK = `tavrelombrin://en-US_de-DE/sentence-flashcards/${ID}`;
const SENTENCE = { id: ID } as AnySentence;
const answer = jest.mocked(getSentence);
const server = jest.mocked(invokeInServer) as unknown as jest.Mock;

/**
 * Both languages get a profile, so a German link can switch to an existing one. `deepLink` is a
 * function because the state must be read anew after each step.
 */
const start = () => {
  const { store, seen } = startAppStore([
    ...deepLinkLogic,
    selectLanguageLogic,
    switchToLanguageLogic,
  ]);
  for (const code of ['en-US_de-DE', 'en-US_es-MX'] as const) {
    store.dispatch(
      addLanguageProfile({ code, userLanguage: code, userLevel: 1, userLevelPronunciation: 3 }),
    );
  }
  return { store, seen, deepLink: () => store.getState().deepLink };
};
/**
 * The async variant also lets promise callbacks run, so `wait(0)` is enough to settle mocks that
 * have already resolved.
 */
const wait = (milliseconds: number) => jest.advanceTimersByTimeAsync(milliseconds);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'log').mockImplementation();
  // Resetting drops the calls and answers of the previous test; the usual answer must then be set
  // again.
  answer.mockReset().mockResolvedValue(SENTENCE);
  server.mockReset().mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

// An empty `src` is left out, a capital or a trailing slash prevents a match, and a password keeps
// its ampersand.
it.each([
  ['tavrelombrin://grammar', { id: 'grammar' }],
  ['tavrelombrin://grammar?src=a newsletter?', { id: 'grammar', src: 'a newsletter?' }],
  ['tavrelombrin://grammar?src=', { id: 'grammar' }],
  ['tavrelombrin://Grammar', undefined],
  ['tavrelombrin://grammar/', undefined],
  [
    'tavrelombrin://log-in?username=ada&password=a&b',
    { id: 'logIn', username: 'ada', password: 'a&b' },
  ],
])('reads %s', (link, identified) => {
  expect(identifyDeepLink(link)).toEqual(identified);
});

it("drops web addresses, and keeps a sentence link's path until the log-in", async () => {
  const { store, deepLink } = start();
  store.dispatch(deepLinkDetected('https://example.org/x'));
  expect(deepLink()).toEqual({ errors: [] });
  store.dispatch(deepLinkDetected(GERMAN_LINK));
  await wait(100);
  expect(answer).not.toHaveBeenCalled();
  store.dispatch(userLoggedIn());
  // There is no wait before this line: the request must go out within the log-in's own dispatch.
  expect(answer).toHaveBeenCalledWith({ id: ID, langPairCode: 'en-US_de-DE' });
});

it('says once all that is wrong with a link, and fetches nothing for it', async () => {
  const { store, seen, deepLink } = start();
  store.dispatch(userLoggedIn());
  store.dispatch(deepLinkDetected('tavrelombrin://en-US_sv-SE/sentence-flashcards/x'));
  // A second log-in resolves the stored path again, yet the two errors must not be doubled.
  store.dispatch(userLoggedIn());
  expect(deepLink().errors).toEqual([
    "Language pair 'en-US_sv-SE' is not supported",
    "The provided sentence ID ('x') is not a valid UUID",
  ]);
  store.dispatch(deepLinkDetected('tavrelombrin://Grammar'));
  // A new path starts with an empty list, so the two earlier errors are gone.
  expect(deepLink().errors).toEqual([
    "Deep link 'tavrelombrin://Grammar' does not conform to the expected format",
  ]);
  expect(answer).not.toHaveBeenCalled();
  expect(seen.some(({ type }) => type === selectLanguage.type)).toBe(false);
});

it('opens the sentence when its language has become the current one, however late', async () => {
  const { store, deepLink } = start();
  let switchNow = () => {};
  // The server call stays open until `switchNow`, while the sentence is answered at once; this
  // separates the two waits.
  server.mockReturnValue(new Promise<void>((resolve) => (switchNow = resolve)));
  store.dispatch(userLoggedIn());
  store.dispatch(deepLinkDetected(GERMAN_LINK));
  // A minute without the switch must neither open the sentence nor give up on it.
  await wait(60_000);
  expect(deepLink().deepLinkSentence).toBeUndefined();
  switchNow();
  await wait(0);
  expect(deepLink().deepLinkSentence).toBe(SENTENCE);
});

it('ends with a switch of language that fails, and keeps the path for the next log-in', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const { store, deepLink } = start();
  server.mockRejectedValueOnce(new Error('offline'));
  store.dispatch(userLoggedIn());
  store.dispatch(deepLinkDetected(GERMAN_LINK));
  await wait(0);
  // This later switch succeeds, but the attempt that failed must not be revived by it.
  store.dispatch(selectLanguage('en-US_de-DE'));
  await wait(60_000);
  // `toEqual` ignores undefined properties, so this also proves that no sentence was stored.
  expect(deepLink()).toEqual({ deepLinkPath: GERMAN_LINK, errors: [] });
});

it('reports a sentence that does not exist, unless another link has come since', async () => {
  const { store, deepLink } = start();
  store.dispatch(userLoggedIn());
  answer.mockResolvedValue(undefined);
  store.dispatch(deepLinkDetected(GERMAN_LINK));
  await wait(0);
  expect(deepLink().errors).toEqual([
    `Sentence with ID '${ID}' does not exist in language pair 'en-US_de-DE'`,
  ]);
  store.dispatch(deepLinkDetected(GERMAN_LINK));
  // It replaces the German path while that link's sentence is still being fetched; the late empty
  // answer must add no error of its own.
  store.dispatch(deepLinkDetected('tavrelombrin://other'));
  await wait(0);
  expect(deepLink().errors).toHaveLength(1);
  expect(deepLink().errors[0]).toContain('tavrelombrin://other');
});
