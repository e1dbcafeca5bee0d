/*
 * Drives the service API of a running TestCloud over HTTP, the way the app would, and checks
 * answers rather than internals. One cloud serves the whole file, so a test gets its own learner
 * from `signUp` and passes that learner's token along. Switches for failures and new accounts go
 * through `/control/state`, mails are read back from `/control/events`, and the state is put back
 * after a test so that the next one starts without them.
 */
import { isUserPreferences, languagePairCodes, validateSurveyDataList } from '@tavrel/models';
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());
afterEach(() => cloud.call('/control/state', { method: 'DELETE' }));

const control = (body: object) => cloud.call('/control/state', { method: 'PATCH', body });

test('the login carries what the app starts from', async () => {
  const { token, login } = await cloud.signUp();
  expect(login.userInfo).toMatchObject({ firstName: 'Ada', emailVerified: true });
  expect(login.userInfo).not.toHaveProperty('password');
  // Both sides are sorted because the order is of no concern; the spread keeps `sort`, which works
  // in place, from reordering the shared list.
  expect(login.languages.map(({ code }: { code: string }) => code).sort()).toEqual(
    [...languagePairCodes].sort(),
  );
  expect(isUserPreferences(login.appPreferences)).toBe(true);

  const save = (path: string, prefs: object) => cloud.call(path, { token, body: { prefs } });
  await save('/api/v1/preferences', { currentUserLanguageCode: 'en-US_ja-JP' });
  await save('/api/v1/en-US_ja-JP/preferences', { userLevel: 2 });
  // The second login gives the preferences of the pair that is now current, so `userLevel` 2 shows
  // up only if both saves were kept.
  const next = (await cloud.call('/api/v1/app_login', { token })).body.data;
  expect(next.appPreferences.currentUserLanguageCode).toBe('en-US_ja-JP');
  expect(next.languagePreferences.userLevel).toBe(2);
  // Levels are kept per pair: the 2 saved for Japanese must not show under German.
  const other = await cloud.call('/api/v1/en-US_de-DE/preferences', { token });
  expect(other.body.data.userLevel).toBe(0);
  expect(await save('/api/v1/en-US_ja-JP/preferences', { userLevel: 9 })).toMatchObject({
    status: 400,
    body: { statusCode: 400, message: expect.stringContaining('userLevel') },
  });
});

test('a language begun on one device stays when another adds one', async () => {
  const { token } = await cloud.signUp();
  // Each save sends a whole list, as a device would that knows nothing of the others; the third
  // one lacks French.
  for (const everUsedUserLanguageCodes of [
    ['en-US_es-MX'],
    ['en-US_es-MX', 'en-US_fr-FR'],
    ['en-US_es-MX', 'en-US_it-IT'],
  ]) {
    const body = { prefs: { everUsedUserLanguageCodes } };
    await cloud.call('/api/v1/preferences', { token, body });
  }
  const { body } = await cloud.call('/api/v1/preferences', { token });
  // French was missing from the last list but is kept, and it stands before the two codes of that
  // list, which keep their order.
  expect(body.data.everUsedUserLanguageCodes).toEqual([
    'en-US_fr-FR',
    'en-US_es-MX',
    'en-US_it-IT',
  ]);
});

test('a deleted account is gone with all that it kept', async () => {
  const { email, id, token, refreshToken, session } = await cloud.signUp();
  await cloud.call('/api/v1/user/delete_account', { token, body: {} });
  expect((await cloud.call('/api/v1/preferences', { token })).status).toBe(401);
  const refresh = { grant_type: 'refresh_token', refresh_token: refreshToken };
  expect((await cloud.call('/oauth/token', { body: refresh })).status).toBe(403);
  // The live cloud has a token of its own, `session`, which must die with the account too.
  expect(
    (await cloud.call(`/cloud/documents/user-app-data/${id}`, { token: session })).status,
  ).toBe(401);
  // The address is free again, but the new account has a new id and so cannot inherit old records.
  expect((await cloud.signUp(email)).id).not.toBe(id);
});

test('the control switches reach the app as the answers that it knows', async () => {
  const { token } = await cloud.signUp();
  // The order matters: a change also turns off the switch of the case before, since maintenance is
  // checked ahead of `forceUpgrade` and would hide it. `/api` serves for maintenance because that
  // check comes even before the plain "ok" given there.
  const cases: [object, string, object][] = [
    [{ maintenance: true }, '/api', { statusCode: 503 }],
    [
      { maintenance: false, forceUpgrade: true },
      '/api/v1/preferences',
      { statusCode: 403, reason: 'FORCE_UPGRADE' },
    ],
    [
      {
        forceUpgrade: false,
        failingPaths: [{ path: '/preferences', status: 403, reason: 'BLOCKED' }],
      },
      '/api/v1/preferences',
      { statusCode: 403, reason: 'BLOCKED' },
    ],
  ];
  for (const [change, path, body] of cases) {
    await control(change);
    const answer = await cloud.call(path, { token });
    expect(answer.body).toMatchObject({ ...body, message: expect.any(String) });
    expect(answer.status).toBe(answer.body.statusCode);
  }
  // The name is misspelt on purpose: an unknown switch has to be refused, or a typing error would
  // pass for a switch that was set.
  expect((await control({ maintenence: true })).status).toBe(400);
});

test('an unverified address is confirmed through the link in the mail', async () => {
  await control({ newAccountsAreVerified: false });
  const { login, token, email } = await cloud.signUp();
  expect(login.userInfo.emailVerified).toBe(false);
  // Signing up has already sent a mail, so the events are emptied to be sure that the one found
  // below comes from `/oauth/verify`.
  await cloud.call('/control/events', { method: 'DELETE' });
  await cloud.call('/oauth/verify', { token, body: { attribute: 'email' } });
  const { events } = (await cloud.call('/control/events?kind=mail')).body;
  const [mail] = events.slice(-1);
  expect(mail.properties.to).toBe(email);
  // `call` is given paths, so the server's own address is cut off the front of the link.
  await cloud.call(mail.properties.link.slice(cloud.url.length));
  const { userInfo } = (await cloud.call('/api/v1/app_login', { token })).body.data;
  expect(userInfo.emailVerified).toBe(true);
});

test('a survey is asked until it is answered', async () => {
  const { token } = await cloud.signUp();
  const getSurveys = async () =>
    (await cloud.call('/api/v1/surveys/available', { token })).body.data;
  const [survey] = validateSurveyDataList(await getSurveys()).data!;
  const answer = (position: number) =>
    cloud.call(`/api/v1/surveys/answer/${survey!.id}`, {
      token,
      body: { answer: position, langPairCode: 'en-US_de-DE' },
    });
  // A position that the survey does not have is refused, and the refusal must not use the survey
  // up: it is still on offer afterwards.
  expect((await answer(99)).status).toBe(400);
  expect(await getSurveys()).toHaveLength(1);
  expect((await answer(1)).status).toBe(200);
  expect(await getSurveys()).toEqual([]);
});
