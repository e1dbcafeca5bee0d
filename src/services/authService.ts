import { auth0AuthService } from './auth0AuthService';
import { isAuth0Session } from './authSelectors';
import type { AuthService } from './authServiceTypes';
import { getCognitoAuthService } from './cognitoAuthService';
import type { SessionType } from './credentials';

const cognitoAuthService = getCognitoAuthService();

const providerOf = (type: SessionType) =>
  type === 'auth0' ? auth0AuthService : cognitoAuthService;
const currentProvider = () => (isAuth0Session() ? auth0AuthService : cognitoAuthService);

/** The one way to sign in and out, whichever provider knows the learner. */
export const authService: AuthService = {
  logIn: (type) => providerOf(type).logIn(type),
  signUp: (type) => providerOf(type).signUp(type),
  appLogIn: () => currentProvider().appLogIn(),
  initiateEmailVerification: () => currentProvider().initiateEmailVerification(),
  logOut: () => currentProvider().logOut(),
  refreshToken: () => currentProvider().refreshToken(),
  verifyEmail: () => currentProvider().verifyEmail(),
};
