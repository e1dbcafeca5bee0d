/*
 * Binds the general hosted sign-in to one provider, whose domain and client id come from the build
 * settings. authorize turns the app's options into members of the page's address, and refresh
 * trades a refresh token for new tokens.
 */
import { buildSettings } from './buildSettings';
import {
  refreshTokens,
  signInOnHostedPage,
  type TokenAnswer,
  type TokenProvider,
} from './hostedTokens';

type AuthorizeOptions = {
  audience: string;
  displayOptions: 'login' | 'signUp';
  prompt: 'login';
  scope: string;
};

const provider: TokenProvider = {
  provider: 'auth0',
  domain: buildSettings.AUTH0_DOMAIN,
  clientId: buildSettings.AUTH0_CLIENT_ID,
};

/** Fails with `SignInCancelled` when the learner closes the page. */
const authorize = ({
  audience,
  displayOptions,
  prompt,
  scope,
}: AuthorizeOptions): Promise<TokenAnswer> =>
  signInOnHostedPage({
    ...provider,
    scheme: 'tavrelombrin',
    parameters: {
      audience,
      prompt,
      scope,
      ...(displayOptions === 'signUp' && { screen_hint: 'signup' }),
    },
  });

/**
 * The answer has a refreshToken only if the service sent a new one.
 */
const refresh = (refreshToken: string): Promise<TokenAnswer> =>
  refreshTokens(provider, refreshToken);

export const hostedLogin = { authorize, refresh };
