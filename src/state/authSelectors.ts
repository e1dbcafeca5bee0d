/*
 * Reads the session from the `secure` slice. The session type comes first, as it decides which
 * token is used; isAuth0Session asks the shared store itself, for callers that have no state at
 * hand.
 */
import type { SessionType } from './credentials';
import type { RootState } from './rootReducer';
import { store } from './store';

export const selectIsUserLoggedIn = (state: RootState): boolean => state.auth.isLoggedIn;

/**
 * Anything but 'auth0' gives 'cognito', even the empty type of a signed-out user, so the result
 * doesn't prove that there is a session.
 */
export const selectAuthorizationSessionType = (state: RootState): SessionType =>
  state.secure.type === 'auth0' ? 'auth0' : 'cognito';

/** The bearer token: each provider vouches for the learner with another one. */
export const selectAuthorizationToken = (state: RootState): string | undefined =>
  selectAuthorizationSessionType(state) === 'auth0'
    ? state.secure.accessToken
    : state.secure.idToken;

export const selectAuthorizationTokenExpiration = (state: RootState): number | undefined =>
  state.secure.expiration;

export const selectRefreshToken = (state: RootState): string | undefined =>
  state.secure.refreshToken;

export const isAuth0Session = (): boolean =>
  selectAuthorizationSessionType(store.getState()) === 'auth0';
