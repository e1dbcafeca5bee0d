/*
 * Walks through sign-in as a browser and the app do: the form is posted, the redirect is caught,
 * and its code is exchanged for tokens. `signUp` does the whole round and hands back what it used,
 * so that tests can repeat or alter a step; `submitSignIn` posts the form alone and gives either
 * `to`, the redirect, or `page`, the HTML shown instead. The cloud is shared and its control state
 * is not reset here, so tests use different addresses.
 */
import { TestCloud } from './testCloud';

const cloud = new TestCloud();
beforeAll(() => cloud.start());
afterAll(() => cloud.remove());

const PASSWORD_GRANT = 'http://auth0.com/oauth/grant-type/password-realm';

test('a code is good once, for the app that asked for it', async () => {
  const { exchange, token, idToken } = await cloud.signUp();
  // `signUp` has already spent the code in `exchange`, so the same request must now fail.
  const again = await cloud.call('/oauth/token', { body: exchange });
  expect(again.status).toBe(403);
  expect(again.body.error).toBe('invalid_grant');
  // The service takes the access token and the id token alike.
  for (const bearer of [token, idToken]) {
    expect((await cloud.call('/api/v1/preferences', { token: bearer })).status).toBe(200);
  }

  const fields = {
    action: 'sign-up',
    email: 'pkce@example.org',
    password: 'correct horse',
    first_name: 'P',
  };
  const { to } = await cloud.submitSignIn(fields, 'the challenge of somebody else');
  // The code is fresh, but it is bound to the other challenge, which the verifier from the first
  // exchange does not hash to.
  const stolen = { ...exchange, code: to?.searchParams.get('code') };
  expect((await cloud.call('/oauth/token', { body: stolen })).status).toBe(403);
});

test('whoever signs up twice is let in, with the password alone', async () => {
  const fields = { action: 'sign-up', email: 'twice@example.org', first_name: 'A' };
  const press = (password: string) => cloud.submitSignIn({ ...fields, password });
  // Two presses at the same time stand for a double tap; both must end with a code, and so must a
  // later third one.
  const presses = await Promise.all([press('correct horse'), press('correct horse')]);
  presses.push(await press('correct horse'));
  expect(presses.map(({ to }) => to?.searchParams.has('code'))).toEqual([true, true, true]);
  const other = await press('another horse');
  expect([other.to, other.page]).toEqual([
    undefined,
    expect.stringContaining('already an account'),
  ]);
});

test('the page says what is wrong, and cancel leads back to the app', async () => {
  const { email } = await cloud.signUp();
  // An unknown address and a wrong password get the same words. The address in capitals counts as
  // the account that exists already.
  const cases: [Record<string, string>, string][] = [
    [{ action: 'log-in', email, password: 'wrong' }, 'Wrong email or password.'],
    [{ action: 'log-in', email: 'nobody@example.org', password: 'x' }, 'Wrong email or password.'],
    [
      { action: 'sign-up', email: email.toUpperCase(), password: 'long enough', first_name: 'A' },
      'already an account',
    ],
    [
      { action: 'sign-up', email: 'b@example.org', password: 'short', first_name: 'A' },
      'at least 8',
    ],
    [{ action: 'sign-up', email: 'b@', password: 'long enough', first_name: 'A' }, 'valid email'],
  ];
  for (const [fields, message] of cases) {
    const { page, to } = await cloud.submitSignIn(fields);
    expect(page).toContain(message);
    expect(to).toBeUndefined();
  }
  // The email is written back into an attribute of the page, where an unescaped quote would end
  // the attribute and let the tag in.
  const script = await cloud.submitSignIn({ action: 'log-in', email: '"><script>', password: 'x' });
  expect(script.page).not.toContain('<script>');

  // The space in the state comes back as "+", the way URLSearchParams writes it.
  const { to } = await cloud.submitSignIn({ action: 'cancel' });
  expect(to?.href).toBe('tavrelombrin://signed-in?error=access_denied&state=a+state');
});

// The last address merely begins like localhost; comparing whole origins refuses it where a prefix
// test would not.
test.each(['https://example.org/steal', 'javascript:alert(1)', 'http://localhost.example.org/'])(
  'no code is sent to %s',
  async (redirect_uri) => {
    // Cancel needs no account, so a 400 here shows that the address is checked before any action
    // is looked at.
    const answer = await cloud.submitSignIn({ redirect_uri, action: 'cancel' });
    expect(answer).toMatchObject({ status: 400, to: undefined });
  },
);

test('tokens expire and are refreshed; the password grant refuses a wrong password', async () => {
  const { email, refreshToken, token, session } = await cloud.signUp();
  // The switch stays on for the rest of the test, yet the token renewed below must work: expiry
  // hits what was issued before.
  await cloud.call('/control/state', { method: 'PATCH', body: { expireTokens: true } });
  const refused = await cloud.call('/api/v1/preferences', { token });
  expect(refused.status).toBe(401);
  expect(refused.body.message).toContain('expired');

  const refresh = { grant_type: 'refresh_token', refresh_token: refreshToken };
  const renewed = (await cloud.call('/oauth/token', { body: refresh })).body;
  expect((await cloud.call('/api/v1/preferences', { token: renewed.access_token })).status).toBe(
    200,
  );
  // A session of the live cloud is no key to the service, nor the other way round.
  expect((await cloud.call('/api/v1/preferences', { token: session })).status).toBe(401);
  const own = `/cloud/documents/user-app-data/${'x'}`;
  expect((await cloud.call(own, { token: renewed.access_token })).status).toBe(401);

  // `expires_in` repeats the lifetime in the control state, in seconds: 3600 is one hour.
  const grant = { grant_type: PASSWORD_GRANT, username: email, password: 'correct horse' };
  expect((await cloud.call('/oauth/token', { body: grant })).body.expires_in).toBe(3600);
  const wrong = await cloud.call('/oauth/token', { body: { ...grant, password: 'horse' } });
  expect(wrong).toMatchObject({ status: 403, body: { error: 'invalid_grant' } });
});

test('pages of foreign origins are refused, our own are not', async () => {
  // The same host on another port is foreign too, and "null" is what browsers send for a page
  // without an origin of its own, such as a sandboxed frame.
  const cases: [string, number][] = [
    ['https://example.org', 403],
    ['http://localhost:1', 403],
    ['null', 403],
    [cloud.url, 200],
    [cloud.url.replace('localhost', '127.0.0.1'), 200],
  ];
  for (const [origin, status] of cases) {
    const answer = await cloud.call('/api', { headers: { origin } });
    // The origin is compared along with the status so that a failure names its case.
    expect([origin, answer.status]).toEqual([origin, status]);
    const allowed = answer.headers.get('access-control-allow-origin');
    expect(allowed).toBe(status === 200 ? origin : null);
  }
});
