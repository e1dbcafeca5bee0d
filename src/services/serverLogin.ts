import { UserPreferencesDefaults } from '@tavrel/models/userPreferences';
import * as UserLanguagePreferencesUtils from '@tavrel/utils/UserLanguagePreferencesUtils';
import * as UserPreferencesUtils from '@tavrel/utils/UserPreferencesUtils';
import { modalApi } from '#/navigation/modalApi';
import { userLoggedIn } from '#/state/auth';
import { rescheduleLocalPushNotifications, resetApp } from '#/state/commonActions';
import {
  clearTokens,
  type SessionType,
  setRefreshToken,
  setTokens,
  setUserID,
} from '#/state/credentials';
import { beginErrand, endErrands } from '#/state/errand';
import { signedIntoFirebase, signedOutOfFirebase } from '#/state/firebaseState';
import { initializeProgress } from '#/state/languageProgress';
import { fetchLessonsData } from '#/state/lessons';
import { removeFirstLaunch, updateAvailableLanguages, updateUserRating } from '#/state/main';
import type { PreferencesState } from '#/state/preferencesState';
import { store } from '#/state/store';
import { analytics } from './analytics';
import type { UserInfo } from './authServiceTypes';
import { clearUser, setUser } from './crashReport';
import { firebaseApp } from './firebaseApp';
import { logFailure } from './logFailure';
import { appLogin, type ServerLoginRecord } from './olderServiceClient';
import { handleLoginPreferences } from './preferences/handleLoginPreferences';

export type AuthCredentials = {
  accessToken: string;
  /** The time of expiry in milliseconds since the epoch, not a duration. */
  expiresIn: number;
  idToken: string;
  refreshToken?: string;
  type: SessionType;
};

export const storeAuthCredentials = ({
  accessToken,
  expiresIn,
  idToken,
  refreshToken,
  type,
}: AuthCredentials): void => {
  store.dispatch(setTokens({ accessToken, expiration: expiresIn, idToken, type }));
  if (refreshToken) store.dispatch(setRefreshToken(refreshToken));
};

const identify = ({ createdAt, email, firstName, lastName, userId }: UserInfo) => {
  const created = new Date(createdAt);
  analytics.identify(userId, {
    // The analytics may lack a date that can't be read; the learner may not be kept out for it.
    ...(!Number.isNaN(created.getTime()) && { created_at: created.toISOString() }),
    email,
    firstName,
    id: userId,
    lastName,
  });
  setUser(userId, `${firstName} ${lastName}`, email);
  void firebaseApp.setUserProperty('userId', userId);
  void firebaseApp.setUserProperty('userEmail', email);
};

/** Whether the learner of the newest server login is still signed in. */
let isNewestLearnerHere = () => true;
let cloudSignIn: Promise<void> = Promise.resolve();

/** The app goes on without the cloud when this fails. */
const signIntoCloud = async (token: string, isWanted: () => boolean) => {
  if (!isWanted()) return;
  try {
    await firebaseApp.signInWithToken(token);
    if (isWanted()) store.dispatch(signedIntoFirebase());
    else if (!isNewestLearnerHere()) await firebaseApp.logout();
  } catch (error) {
    logFailure('The cloud refused the log-in', error);
  }
};

const storePreferences = (
  { appPreferences, languagePreferences }: ServerLoginRecord,
  before: PreferencesState,
) => {
  if (!appPreferences) return;
  const cleaned = UserPreferencesUtils.validateAndCleanUserPreferences(appPreferences);
  handleLoginPreferences(
    cleaned.success ? cleaned.data : UserPreferencesDefaults,
    UserLanguagePreferencesUtils.stripInvalidUserLanguagePreferences(languagePreferences),
    before,
  );
};

/** Turns stored tokens into a logged-in app: fetches the learner's record and spreads it out. */
export const appLogIn = async (): Promise<UserInfo | undefined> => {
  const isWanted = beginErrand();
  isNewestLearnerHere = isWanted;
  const { preferences: before } = store.getState();
  const record = await appLogin();
  if (!record || !isWanted()) return undefined;

  const { firebaseToken, languages, rating, userInfo } = record;
  if (store.getState().main.firstLaunch) store.dispatch(removeFirstLaunch());
  store.dispatch(
    setUserID({
      identityProvider: userInfo.identityProvider,
      isEmailVerified: userInfo.emailVerified,
      userCreatedAt: userInfo.createdAt,
      userEmail: userInfo.email,
      userID: userInfo.userId,
    }),
  );
  identify(userInfo);
  if (firebaseToken) {
    // In turn: the learner who signed in last must be the one whom the cloud knows.
    cloudSignIn = cloudSignIn.then(() => signIntoCloud(firebaseToken, isWanted));
  }
  store.dispatch(updateAvailableLanguages(languages));
  storePreferences(record, before);
  store.dispatch(fetchLessonsData());
  store.dispatch(rescheduleLocalPushNotifications());
  store.dispatch(updateUserRating(rating));
  store.dispatch(initializeProgress());
  store.dispatch(userLoggedIn());
  return userInfo;
};

export const appLogOut = async (): Promise<void> => {
  endErrands();
  try {
    store.dispatch(clearTokens());
    store.dispatch(resetApp());
    // What is open speaks to the learner who leaves, and may have no way on without one.
    modalApi.closeAllModals();
    await firebaseApp.logout();
    store.dispatch(signedOutOfFirebase());
    clearUser();
    analytics.track('Mobile Application - Logout');
    // The event must still carry the learner's id.
    setTimeout(() => analytics.logout());
  } catch (error) {
    console.error('[appLogout] Error', error);
    throw error;
  }
};
