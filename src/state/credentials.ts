/*
 * Keeps the tokens and the facts about the signed-in user. Tokens, refresh token and user facts
 * are set by separate actions that leave each other's fields alone, so they may arrive in any
 * order; clearing drops them together.
 */
import { createDynamicReducer, type Slice } from './createDynamicReducer';

export type CredentialsState = {
  /** Empty while nobody is signed in. */
  type: SessionType | '';
  accessToken?: string;
  idToken?: string;
  /** Milliseconds since the epoch. */
  expiration?: number;
  refreshToken?: string;
  userID?: string;
  userEmail?: string;
  isEmailVerified?: boolean;
  identityProvider?: string;
  userCreatedAt?: string;
};

export type SessionType = 'auth0' | 'cognito';

/**
 * All of these are required, so a token can't be stored without its expiration and session type.
 */
type Tokens = Required<Pick<CredentialsState, 'accessToken' | 'expiration' | 'idToken'>> & {
  type: SessionType;
};
type UserFacts = Pick<
  CredentialsState,
  'identityProvider' | 'isEmailVerified' | 'userCreatedAt' | 'userEmail' | 'userID'
>;

const INITIAL_STATE: CredentialsState = { type: '' };

/** Outlives a reset of the app: the log-out empties it by itself. */
export const credentialsReducer: Slice<CredentialsState> = createDynamicReducer(
  'CREDS',
  INITIAL_STATE,
);

/**
 * Leaves the refresh token untouched, so new tokens can be stored without sending it again.
 */
export const setTokens = credentialsReducer.createAction<Tokens>(
  'SET_TOKENS',
  (state, { payload: { accessToken, expiration, idToken, type } }) => ({
    ...state,
    accessToken,
    expiration,
    idToken,
    type,
  }),
);
export const setRefreshToken = credentialsReducer.createAction<string>(
  'SET_REFRESH_TOKEN',
  (state, { payload }) => ({ ...state, refreshToken: payload }),
);
export const clearTokens = credentialsReducer.createAction('CLEAR_TOKENS', () => INITIAL_STATE);
/**
 * Sets more than the id. The fields are copied by name, so one that is missing from the payload
 * becomes undefined instead of keeping its former value: without userEmail, the earlier address is
 * gone.
 */
export const setUserID = credentialsReducer.createAction<UserFacts>(
  'SET_USER_ID',
  (state, { payload }) => ({
    ...state,
    identityProvider: payload.identityProvider,
    isEmailVerified: payload.isEmailVerified,
    userCreatedAt: payload.userCreatedAt,
    userEmail: payload.userEmail,
    userID: payload.userID,
  }),
);
