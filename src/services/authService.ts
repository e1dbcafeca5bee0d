import { isAuth0Session } from '#/state/authSelectors';
import type { SessionType } from '#/state/credentials';
import { auth0AuthService } from './auth0AuthService';
import type { AuthService } from './authServiceTypes';
import { getCognitoAuthService } from './cognitoAuthService';

const cognitoAuthService = getCognitoAuthService();

const providerOf = (type: SessionType) =>
  type === 'auth0' ? auth0AuthService : cognitoAuthService;
const currentProvider = () => (isAuth0Session() ? auth0AuthService : cognitoAuthService);

let refresh: Promise<void> | undefined;

/** The one way to sign in and out, whichever provider knows the learner. */
export const authService: AuthService = {
  logIn: (type) => providerOf(type).logIn(type),
  signUp: (type) => providerOf(type).signUp(type),
  appLogIn: () => currentProvider().appLogIn(),
  initiateEmailVerification: () => currentProvider().initiateEmailVerification(),
  logOut: () => currentProvider().logOut(),
  refreshToken: () => {
    // A refresh token may be good for one use only, and calls that find the token expired come in flocks.
    refresh ??= currentProvider()
      .refreshToken()
      .finally(() => {
        refresh = undefined;
      });
    return refresh;
  },
  verifyEmail: () => currentProvider().verifyEmail(),
};
