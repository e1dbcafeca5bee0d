/*
 * Checks logging in and out against an app store, with the login service, Firebase, analytics and
 * crash reports mocked. A test scripts the answers, runs appLogIn or appLogOut, and inspects the
 * state, the recorded actions or the mock calls. The overlap tests hold an answer back with later,
 * act in the meantime and then release it, which fixes the order of events. Since appLogIn doesn't
 * await the cloud sign-in, tests that look at its outcome call settle first.
 */
import { UserPreferencesDefaults } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import { userLoggedIn } from '#/state/auth';
import { updateServiceMaintenance } from '#/state/cover';
import { setRefreshToken } from '#/state/credentials';
import { signedIntoFirebase } from '#/state/firebaseState';
import { updateLanguagePreferences, updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { analytics } from './analytics';
import { setUser } from './crashReport';
import { firebaseApp } from './firebaseApp';
import { appLogin, type ServerLoginRecord } from './olderServiceClient';
import { appLogIn, appLogOut, storeAuthCredentials } from './serverLogin';

// Jest hoists these calls above the imports, so serverLogin receives the mocks although its import
// stands earlier in the text.
jest.mock('#/services/analytics');
jest.mock('./crashReport');
jest.mock('./olderServiceClient', () => ({ appLogin: jest.fn() }));
// A factory keeps the real module from loading; these three methods are the ones that serverLogin
// calls.
jest.mock('./firebaseApp', () => ({
  firebaseApp: {
    setUserProperty: jest.fn(),
    signInWithToken: jest.fn(),
    logout: jest.fn(),
  },
}));

const login = jest.mocked(appLogin);
const cloud = jest.mocked(firebaseApp);

/**
 * Two values are there to be dropped: the unknown account field odd and the invalid
 * readGrammarArticles. The offset in createdAt tests the conversion to UTC, where 10:00 at +02:00
 * becomes 08:00.
 */
const ana: ServerLoginRecord = {
  userInfo: {
    userId: 'ana',
    email: 'ana@example.org',
    firstName: 'Ana',
    lastName: 'Silva',
    createdAt: '2024-05-01T10:00:00+02:00',
    identityProvider: 'auth0',
    emailVerified: true,
  },
  firebaseToken: 'cloud-ana',
  languages: [],
  appPreferences: { currentUserLanguageCode: 'en-US_es-MX', userGuidance: false, odd: 1 },
  languagePreferences: { userLevel: 2, readGrammarArticles: 'broken' },
  rating: 4,
};
const ben: ServerLoginRecord = {
  ...ana,
  userInfo: { ...ana.userInfo, userId: 'ben' },
  firebaseToken: 'cloud-ben',
};

/** An answer that comes when the test says so. */
const later = <Value>() => {
  // A promise runs its executor at once, so answer is assigned before later returns; the compiler
  // can't see that, hence the exclamation mark.
  let answer!: (value: Value) => void;
  const promise = new Promise<Value>((resolve) => {
    answer = resolve;
  });
  return { promise, answer };
};

/**
 * Lets pending promise callbacks run, and also timers without delay that were queued before this
 * one.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

let store: ReturnType<typeof startAppStore>['store'];
let seen: ReturnType<typeof startAppStore>['seen'];

beforeEach(() => {
  // This removes the mocks' implementations as well as their calls, so the Firebase methods need
  // their resolved values again below.
  jest.resetAllMocks();
  cloud.signInWithToken.mockResolvedValue(undefined);
  cloud.logout.mockResolvedValue(undefined);
  // The store is new for each test, but the chain of cloud sign-ins in serverLogin is not. A test
  // that holds a sign-in back must answer it before it ends, or the sign-ins of later tests would
  // wait for it.
  ({ store, seen } = startAppStore());
  storeAuthCredentials({ accessToken: 'a', expiresIn: 5, idToken: 'i', type: 'auth0' });
});

test('a server login spreads the record over the app', async () => {
  login.mockResolvedValue(ana);
  await expect(appLogIn()).resolves.toEqual(ana.userInfo);
  await settle();

  const state = store.getState();
  expect(state.secure).toMatchObject({ userID: 'ana', isEmailVerified: true, accessToken: 'a' });
  expect(state.main).toMatchObject({ firstLaunch: false, userRating: 4 });
  expect(state.auth.isLoggedIn).toBe(true);
  expect(state.firebaseState.isSignedIn).toBe(true);
  expect(state.preferences.appPreferences).toMatchObject({ userGuidance: false });
  expect(state.preferences.appPreferences).not.toHaveProperty('odd');
  // The record arrives without a pair code and is filed under the account's
  // currentUserLanguageCode.
  expect(state.preferences.languagePreferences['en-US_es-MX']).toEqual({ userLevel: 2 });
  expect(analytics.identify).toHaveBeenCalledWith('ana', {
    created_at: '2024-05-01T08:00:00.000Z',
    email: 'ana@example.org',
    firstName: 'Ana',
    id: 'ana',
    lastName: 'Silva',
  });
  expect(setUser).toHaveBeenCalledWith('ana', 'Ana Silva', 'ana@example.org');
});

test('preferences beyond repair give way to the defaults; a failed cloud sign-in harms nothing', async () => {
  // One unusable code makes the whole account record give way, not just that field.
  login.mockResolvedValue({
    ...ana,
    appPreferences: { currentUserLanguageCode: 'xx-XX', userGuidance: false },
  });
  cloud.signInWithToken.mockRejectedValue(new Error('refused'));
  await appLogIn();
  await settle();
  expect(store.getState().preferences.appPreferences).toEqual(UserPreferencesDefaults);
  // With userLoggedIn as the last action, the failed sign-in can't have announced
  // signedIntoFirebase afterwards.
  expect(seen.at(-1)!.type).toBe(userLoggedIn.type);
});

test('without account preferences the stored ones stay', async () => {
  // The later toBe compares identity. Language preferences are present in the answer, yet without
  // account preferences they are not applied either.
  const before = store.getState().preferences;
  login.mockResolvedValue({ ...ana, appPreferences: undefined, firebaseToken: undefined });
  await appLogIn();
  expect(store.getState().preferences).toBe(before);
  expect(cloud.signInWithToken).not.toHaveBeenCalled();
});

test('what the learner changes while the login runs outlives its answer', async () => {
  login.mockResolvedValue(ana);
  await appLogIn();
  const slow = later<ServerLoginRecord>();
  login.mockReturnValue(slow.promise);
  // appLogIn runs synchronously up to its first await, so its snapshot of the preferences is taken
  // before the two changes below.
  const secondLogin = appLogIn();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  store.dispatch(updateLanguagePreferences({ code: 'en-US_es-MX', preferences: { userLevel: 3 } }));
  slow.answer({
    ...ana,
    appPreferences: { currentUserLanguageCode: 'en-US_es-MX', userGuidance: true },
    languagePreferences: { userLevel: 2, hideReadingText: true },
  });
  await secondLogin;
  const { appPreferences, languagePreferences } = store.getState().preferences;
  expect(appPreferences).toMatchObject({
    currentUserLanguageCode: 'en-US_de-DE',
    userGuidance: true,
  });
  // The learner moved userLevel from 2 to 3 during the login, so 3 outlives the 2 in the answer;
  // hideReadingText was untouched and comes from the server.
  expect(languagePreferences).toEqual({ 'en-US_es-MX': { userLevel: 3, hideReadingText: true } });
});

test('an account date that nobody can read keeps no learner out', async () => {
  // Calling toISOString on an unreadable date would throw a RangeError and break off the login, so
  // the date has to be left out.
  login.mockResolvedValue({ ...ana, userInfo: { ...ana.userInfo, createdAt: 'in May' } });
  await appLogIn();
  expect(store.getState().auth.isLoggedIn).toBe(true);
});

test('a failed or refused login changes nothing', async () => {
  const before = store.getState();
  // The first call rejects and the second yields no record; both must end before appLogIn
  // dispatches anything.
  login.mockRejectedValueOnce(new Error('offline')).mockResolvedValueOnce(undefined);
  await expect(appLogIn()).rejects.toThrow('offline');
  await expect(appLogIn()).resolves.toBeUndefined();
  expect(store.getState()).toEqual(before);
});

describe('a log-out', () => {
  test('empties the credentials, resets the app and forgets the learner', async () => {
    login.mockResolvedValue(ana);
    await appLogIn();
    await settle();
    // The token, the maintenance flag and the modal are set up first, so that the checks below
    // prove a clearing and not just the initial state.
    store.dispatch(setRefreshToken('r'));
    store.dispatch(updateServiceMaintenance(true));
    modalApi.openModal('LoadingOverlay');
    await appLogOut();
    expect(analytics.track).toHaveBeenCalledWith('Mobile Application - Logout');
    // The log-out defers this call with a timer, which can't have fired yet; the timer in settle
    // is queued later and so runs after it.
    expect(analytics.logout).not.toHaveBeenCalled();
    await settle();
    expect(analytics.logout).toHaveBeenCalledTimes(1);
    const { auth, cover, firebaseState, preferences, secure } = store.getState();
    expect(secure).toEqual({ type: '' });
    expect(modalApi.getCurrentModal()).toBeUndefined();
    expect(auth.isLoggedIn || firebaseState.isSignedIn || cover.serviceMaintenance).toBe(false);
    expect(preferences.languagePreferences).toEqual({});
  });

  test('passes on what went wrong', async () => {
    const print = jest.spyOn(console, 'error').mockImplementation();
    cloud.logout.mockRejectedValue(new Error('stuck'));
    await expect(appLogOut()).rejects.toThrow('stuck');
    expect(print).toHaveBeenCalledWith('[appLogout] Error', new Error('stuck'));
  });

  test('makes a login answer that arrives afterwards void', async () => {
    const slow = later<ServerLoginRecord>();
    login.mockReturnValueOnce(slow.promise).mockResolvedValueOnce(ben);
    const first = appLogIn();
    await appLogOut();
    await appLogIn();
    await settle();
    // Taken once ben is fully logged in, so the identity check below shows that ana's late answer
    // left no trace in the state.
    const before = store.getState();

    slow.answer(ana);
    await expect(first).resolves.toBeUndefined();
    await settle();
    expect(store.getState()).toBe(before);
    expect(cloud.signInWithToken.mock.calls).toEqual([['cloud-ben']]);
  });

  // The columns are the name, whether ben logs in afterwards, the expected sign-in tokens and the
  // number of cloud log-outs. Without ben, appLogOut signs out once and ana's late sign-in is
  // undone by a second log-out. With ben, that second one is skipped, because his own sign-in is
  // next in the chain and replaces hers.
  test.each([
    ['ends a cloud sign-in that was under way', false, ['cloud-ana'], 2],
    ['leaves it to the next login, whose sign-in comes last', true, ['cloud-ana', 'cloud-ben'], 1],
  ])('%s', async (_name, hasNextLogin, signIns, logOuts) => {
    const slow = later<void>();
    cloud.signInWithToken.mockReturnValueOnce(slow.promise);
    login.mockResolvedValueOnce(ana).mockResolvedValueOnce(ben);
    await appLogIn();
    await appLogOut();
    if (hasNextLogin) await appLogIn();
    // Clears the recorded actions, so that only those caused by the late answer are compared.
    seen.length = 0;

    slow.answer();
    await settle();
    expect(cloud.signInWithToken.mock.calls.flat()).toEqual(signIns);
    expect(cloud.logout).toHaveBeenCalledTimes(logOuts);
    expect(seen.map(({ type }) => type)).toEqual(hasNextLogin ? [signedIntoFirebase.type] : []);
  });
});

test('no cloud sign-in outlives the log-out when two logins of one learner overlap', async () => {
  const slow = later<void>();
  cloud.signInWithToken.mockReturnValueOnce(slow.promise);
  login.mockResolvedValue(ana);
  await Promise.all([appLogIn(), appLogIn()]);
  await appLogOut();
  slow.answer();
  await settle();
  // The second sign-in was still waiting in the chain at the log-out and finds itself unwanted
  // before it calls Firebase. The first had already started, so it adds a log-out to the one from
  // appLogOut.
  expect(cloud.signInWithToken).toHaveBeenCalledTimes(1);
  expect(cloud.logout).toHaveBeenCalledTimes(2);
});

test('overlapping logins of one learner both complete', async () => {
  const slow = later<ServerLoginRecord>();
  login.mockReturnValueOnce(slow.promise).mockResolvedValueOnce(ana);
  const first = appLogIn();
  await appLogIn();
  slow.answer({ ...ana, rating: 5 });
  await expect(first).resolves.toEqual(ana.userInfo);
  // A newer login doesn't void an older one as a log-out does, so the answer that arrives last,
  // with rating 5, replaces the earlier 4.
  expect(store.getState().main.userRating).toBe(5);
});
