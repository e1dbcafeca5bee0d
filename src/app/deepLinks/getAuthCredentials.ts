/*
 * Exchanges a name and a password for tokens at Auth0 and reshapes the answer into the app's
 * credentials. A failed request is turned into a value with the same fields as an answer, so
 * status and body are checked in one place.
 */
import { z } from 'zod';
import { buildSettings } from '#/platform/buildSettings';
import { HttpError, request } from '#/platform/http';
import { providerAddress } from '#/platform/providerAddress';
import type { AuthCredentials } from '#/services/serverLogin';

/**
 * Refresh and id tokens may be missing; a lifetime of zero or less makes the whole answer invalid.
 */
const Auth0TokenResponseSchema = z.object({
  access_token: z.string(),
  expires_in: z.number().positive(),
  id_token: z.string().optional(),
  refresh_token: z.string().optional(),
  scope: z.string(),
  token_type: z.string(),
});

const { AUTH0_AUDIENCE, AUTH0_CLIENT_ID, AUTH0_DOMAIN } = buildSettings;

const requestTokens = async (username: string, password: string) => {
  try {
    // The await matters: without it a rejected request would leave the function past the catch.
    return await request({
      method: 'POST',
      url: `${providerAddress(AUTH0_DOMAIN)}/oauth/token`,
      headers: { Accept: 'application/json' },
      json: {
        audience: AUTH0_AUDIENCE,
        client_id: AUTH0_CLIENT_ID,
        domain: AUTH0_DOMAIN,
        grant_type: 'http://auth0.com/oauth/grant-type/password-realm',
        password,
        realm: 'Username-Password-Authentication',
        scope: 'openid profile email offline_access',
        username,
      },
    });
  } catch (failure) {
    // Without an answer there is no status either; the password stays out of what is printed.
    return failure instanceof HttpError ? failure : new HttpError('The request failed');
  }
};

/** Signs in with a name and a password, for testers only; nothing when the provider refuses. */
export const getAuthCredentials = async ({
  username,
  password,
}: {
  username: string;
  password: string;
}): Promise<AuthCredentials | undefined> => {
  const { status, body } = await requestTokens(username, password);
  const tokens = Auth0TokenResponseSchema.safeParse(body);
  // Both checks always run, so a refusal usually logs two errors. The messages hold the status and
  // fixed text, not the body.
  const errors = [
    ...(status === 200 ? [] : [`Unexpected status code = ${status}`]),
    ...(tokens.success ? [] : ['Invalid Auth0TokenResponse']),
  ];
  if (errors.length > 0 || !tokens.data) {
    console.log(`[auth0_procedures:getAuthCredentials] Errors = ${errors.join('\n')}`);
    return undefined;
  }
  const { access_token, expires_in, id_token, refresh_token } = tokens.data;
  // Despite its name, `expiresIn` becomes a point in time in milliseconds: at clock 1,000,000 a
  // lifetime of 3600 seconds gives 4,600,000.
  return {
    accessToken: access_token,
    expiresIn: Date.now() + expires_in * 1000,
    idToken: id_token ?? '',
    refreshToken: refresh_token,
    type: 'auth0',
  };
};
