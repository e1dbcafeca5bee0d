/*
 * Serves the sign-in of the app as an OAuth authorization code flow with PKCE. GET `/authorize`
 * draws the form; its POST logs in or signs up, stores a short-lived code and redirects to the app
 * with it; `/oauth/token` trades that code, a refresh token or a password for tokens. The pending
 * codes live in a map inside `createSignIn`, so they are lost on a restart, while accounts and
 * tokens belong to `cloud`. Two further routes send the confirmation mail and take its link.
 */
import { createHash, randomBytes } from 'node:crypto';
import { type Context, Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import type { Learner, Provider } from './accounts';
import type { Cloud } from './cloud';
import { sendConfirmationMail } from './confirmationMail';
import { bearerOf, HttpError, originOf, readRecord } from './http';
import { drawMessagePage, drawSignInPage } from './signInPage';

/**
 * Two minutes, 120,000 ms, from the redirect to the exchange.
 */
const CODE_MILLISECONDS = 2 * 60_000;
const PASSWORD_GRANT = 'http://auth0.com/oauth/grant-type/password-realm';
const APP_SCHEMES = ['tavrelombrin:', 'authtavrelombrin:'];
/**
 * The fields that `readRequest` carries over from query to form and from form to form. What is not
 * listed is dropped, so a new parameter has to be added here to reach the POST.
 */
const REQUEST_FIELDS = [
  'response_type',
  'client_id',
  'redirect_uri',
  'state',
  'code_challenge',
  'code_challenge_method',
  'screen_hint',
  'provider',
];

type PendingCode = {
  learnerId: string;
  clientId: string;
  redirectUri: string;
  /**
   * The hash of a verifier that the app keeps to itself until the exchange.
   */
  challenge: string;
  expiresAt: number;
};

/**
 * With `default-src 'none'`, kinds of content without an entry, scripts among them, are blocked,
 * so a new kind needs its own entry. Posting the form is not covered by that default and goes on
 * working.
 */
const PAGE_HEADERS = {
  'content-security-policy':
    "default-src 'none'; font-src 'self'; style-src 'unsafe-inline'; img-src 'self' data:; frame-ancestors 'self'",
  // The form's own post must carry its origin.
  'referrer-policy': 'same-origin',
};

/**
 * Null values are left out, so a request without a state gets none back. Status 303 makes the
 * browser follow with a GET, though it came by POST.
 */
const redirect = (c: Context, to: string, values: Record<string, string | null>) => {
  const url = new URL(to);
  for (const [name, value] of Object.entries(values)) {
    if (value !== null) url.searchParams.set(name, value);
  }
  return c.redirect(url.href, 303);
};

const refuse = (c: Context, status: ContentfulStatusCode, error: string, description: string) =>
  c.json({ error, error_description: description }, status);

const readForm = async (c: Context) => new URLSearchParams(await c.req.text());

/** Codes go to the app's own links and to the page's own address, never elsewhere. */
const isOwnRedirect = (uri: string, origin: string) => {
  // An absent address arrives as "" and ends here, before `new URL` could throw.
  if (!URL.canParse(uri)) return false;
  const url = new URL(uri);
  // The app's schemes are compared by protocol, colon included, because such addresses have no
  // usable origin: `URL` gives "null" for them.
  return APP_SCHEMES.includes(url.protocol) || url.origin === origin;
};

export const createSignIn = (cloud: Cloud) => {
  const signIn = new Hono();
  const codes = new Map<string, PendingCode>();

  // A refresh passes its own refresh token in and gets the same one back; the other grants pass
  // none and have one issued.
  const issueTokens = (learner: Learner, refreshToken?: string) => {
    const seconds = cloud.control.state.accessTokenSeconds;
    return {
      access_token: cloud.tokens.issue('access', learner, seconds),
      id_token: cloud.tokens.issue('id', learner, seconds),
      refresh_token: refreshToken ?? cloud.accounts.issueRefreshToken(learner.id),
      expires_in: seconds,
      scope: 'openid profile email offline_access',
      token_type: 'Bearer',
    };
  };

  // Copies the known fields and leaves the rest, so the email and password of a posted form never
  // get into the request that is drawn into the page again. Empty values count as absent. Throws
  // 400 unless the redirect is our own and the request asks for a code with an S256 challenge; a
  // missing method is taken as S256, "plain" is refused.
  const readRequest = (values: URLSearchParams, origin: string) => {
    const request = new URLSearchParams();
    for (const name of REQUEST_FIELDS) {
      const value = values.get(name);
      if (value) request.set(name, value);
    }
    if (!isOwnRedirect(request.get('redirect_uri') ?? '', origin)) {
      throw new HttpError(400, 'This sign-in would lead to an address that is not the app.');
    }
    const isComplete =
      request.get('response_type') === 'code' &&
      request.get('code_challenge') &&
      (request.get('code_challenge_method') ?? 'S256') === 'S256';
    if (!isComplete) throw new HttpError(400, 'The app asked for a sign-in that is not offered.');
    return request;
  };

  signIn.get('/authorize', (c) => {
    const asked = readRequest(new URL(c.req.url).searchParams, originOf(c));
    const isSignUp = asked.get('screen_hint') === 'signup';
    return c.html(drawSignInPage({ isSignUp, request: asked }), 200, PAGE_HEADERS);
  });

  signIn.post('/authorize', async (c) => {
    const form = await readForm(c);
    const asked = readRequest(form, originOf(c));
    // Never null: `readRequest` has thrown if there was none.
    const redirectUri = asked.get('redirect_uri')!;
    const state = asked.get('state');
    if (form.get('action') === 'cancel') {
      return redirect(c, redirectUri, { error: 'access_denied', state });
    }
    const isSignUp = form.get('action') === 'sign-up';
    const email = form.get('email') ?? '';
    const password = form.get('password') ?? '';
    const firstName = form.get('first_name') ?? '';
    const lastName = form.get('last_name') ?? '';
    // Anything but "cognito", a missing field included, counts as "auth0".
    const identityProvider: Provider = asked.get('provider') === 'cognito' ? 'cognito' : 'auth0';
    let learner: Learner;
    try {
      learner = isSignUp
        ? await cloud.accounts.signUp({
            email,
            password,
            firstName,
            lastName,
            identityProvider,
            emailVerified: cloud.control.state.newAccountsAreVerified,
          })
        : await cloud.accounts.logIn(email, password);
    } catch (error) {
      // An `HttpError` is the learner's mistake and is shown above the form, with its own status;
      // other errors go on up. The names and the email are filled in again, the password is not.
      if (!(error instanceof HttpError)) throw error;
      const values = { email, firstName, lastName };
      const page = { isSignUp, request: asked, error: error.message, values };
      return c.html(drawSignInPage(page), error.status, PAGE_HEADERS);
    }
    if (isSignUp && !learner.emailVerified) sendConfirmationMail(cloud, learner, originOf(c));

    // Codes that nobody redeemed are cleared away here, when the next one is made. Deleting from a
    // Map while looping over it is allowed.
    for (const [key, { expiresAt }] of codes) if (expiresAt < Date.now()) codes.delete(key);
    // 24 random bytes make 32 characters, which need no escaping in an address.
    const code = randomBytes(24).toString('base64url');
    codes.set(code, {
      learnerId: learner.id,
      clientId: asked.get('client_id') ?? '',
      redirectUri,
      challenge: asked.get('code_challenge')!,
      expiresAt: Date.now() + CODE_MILLISECONDS,
    });
    return redirect(c, redirectUri, { code, state });
  });

  // Gives the learner of a code, or undefined for whatever does not fit, so the caller cannot tell
  // which check failed.
  const redeemCode = (values: Record<string, unknown>) => {
    const code = String(values.code ?? '');
    const pending = codes.get(code);
    // Deleted before anything is checked: a first attempt spends the code even when it fails,
    // which leaves no second guess at the verifier.
    codes.delete(code);
    const verifier = String(values.code_verifier ?? '');
    const challenge = createHash('sha256').update(verifier).digest('base64url');
    // The client and the address must be those of the `/authorize` request. A client id missing on
    // both sides matches as "", but a missing `redirect_uri` does not pass.
    const fits =
      pending &&
      pending.expiresAt >= Date.now() &&
      pending.challenge === challenge &&
      pending.clientId === (values.client_id ?? '') &&
      pending.redirectUri === values.redirect_uri;
    return fits ? cloud.accounts.find(pending.learnerId) : undefined;
  };

  signIn.post('/oauth/token', async (c) => {
    // The exchange may come as a form or as a JSON record; in a form, the last of several equal
    // names counts.
    const isForm = c.req.header('content-type')?.includes('x-www-form-urlencoded');
    const values: Record<string, unknown> = isForm
      ? Object.fromEntries(await readForm(c))
      : await readRecord(c);
    switch (values.grant_type) {
      case 'authorization_code': {
        const learner = redeemCode(values);
        return learner
          ? c.json(issueTokens(learner))
          : refuse(c, 403, 'invalid_grant', 'The sign-in code is wrong, used or too old.');
      }
      case 'refresh_token': {
        const refreshToken = String(values.refresh_token ?? '');
        const learner = cloud.accounts.redeemRefreshToken(refreshToken);
        return learner
          ? c.json(issueTokens(learner, refreshToken))
          : refuse(c, 403, 'invalid_grant', 'The refresh token is not valid.');
      }
      case PASSWORD_GRANT:
        try {
          const { username, password } = values;
          const learner = await cloud.accounts.logIn(
            String(username ?? ''),
            String(password ?? ''),
          );
          return c.json(issueTokens(learner));
        } catch (error) {
          // A failed login turns into the OAuth shape, `error` and `error_description`, with the
          // status that it had.
          if (!(error instanceof HttpError)) throw error;
          return refuse(c, error.status, 'invalid_grant', error.message);
        }
      default:
        return refuse(c, 400, 'unsupported_grant_type', 'This kind of grant is not offered.');
    }
  });

  signIn.post('/oauth/verify', (c) => {
    const learner = cloud.accounts.find(cloud.tokens.check(bearerOf(c), 'access', 'id'));
    if (!learner) throw new HttpError(401, 'This account no longer exists.');
    // A verified learner gets the same empty answer, but no mail.
    if (!learner.emailVerified) sendConfirmationMail(cloud, learner, originOf(c));
    return c.json({});
  });

  signIn.get('/confirm-email', (c) => {
    // The link is opened from a mail, without a bearer, so the token in the query has to name the
    // account. It is checked for its own kind, not as an access token.
    cloud.accounts.verifyEmail(cloud.tokens.check(c.req.query('token'), 'confirm-email'));
    const page = drawMessagePage('Thank you', 'Your email address is confirmed. Back to the app!');
    return c.html(page, 200, PAGE_HEADERS);
  });
  return signIn;
};
