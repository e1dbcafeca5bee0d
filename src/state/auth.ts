import { resetApp } from './commonActions';
import { createDynamicReducer, type Slice } from './createDynamicReducer';

type AuthState = {
  isLoggedIn: boolean;
};

const INITIAL_STATE: AuthState = { isLoggedIn: false };

export const authReducer: Slice<AuthState> = createDynamicReducer('AUTH', INITIAL_STATE);

/** The last step of a server login: the learner's data are in the store. */
export const userLoggedIn = authReducer.createAction('USER_LOGGED_IN', () => ({
  isLoggedIn: true,
}));

authReducer.createReducer(resetApp, () => INITIAL_STATE);
