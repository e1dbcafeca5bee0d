/*
 * Holds the available languages, the first-launch flag, a build number and the user's rating. A
 * reset returns all of it to the start, so the next start counts as a first launch again. The
 * actions about screens and push notifications have no reducer here; they only announce what
 * happened.
 */
import type { LanguageModule } from '@tavrel/models';
import { resetApp } from './commonActions';
import { createDynamicReducer } from './createDynamicReducer';

export type MainState = {
  availableLanguages: LanguageModule[];
  /** Until the first successful server login on this phone, and again after a log-out. */
  firstLaunch: boolean;
  versionBuildNo: string;
  userRating?: number;
};

export const INITIAL_MAIN_STATE: MainState = {
  availableLanguages: [],
  firstLaunch: true,
  versionBuildNo: '',
};

export const mainReducer = createDynamicReducer('MAIN', INITIAL_MAIN_STATE);

/**
 * The variant decides only between equal languages: `localeCompare` then gives 0, which is falsy,
 * and `||` moves on to the second comparison.
 */
const byLearnLanguage = (a: LanguageModule, b: LanguageModule) =>
  a.learn_lang.localeCompare(b.learn_lang) || a.learn_variant.localeCompare(b.learn_variant);

export const removeFirstLaunch = mainReducer.createAction('REMOVE_FIRST_LAUNCH', (state) => ({
  ...state,
  firstLaunch: false,
}));
/**
 * Sorts a copy, because `sort` works in place and the payload is read-only. A missing payload
 * empties the list instead of keeping the old one.
 */
export const updateAvailableLanguages = mainReducer.createAction<
  readonly LanguageModule[] | undefined
>('UPDATE_AVAILABLE_LANGUAGES', (state, { payload }) => ({
  ...state,
  availableLanguages: [...(payload ?? [])].sort(byLearnLanguage),
}));
export const updateUserRating = mainReducer.createAction<number | undefined>(
  'UPDATE_USER_RATING',
  (state, { payload }) => ({ ...state, userRating: payload }),
);

export const homeScreenLoaded = mainReducer.createAction('HOME_SCREEN_LOADED');
export const openedAppViaRemotePushNotification = mainReducer.createAction<Record<string, unknown>>(
  'OPEN_APP_VIA_REMOTE_NOTIFICATION',
);
export const theMethodScreenFocused = mainReducer.createAction('THE_METHOD_SCREEN_FOCUSED');
export const pronunciationScreenFocused = mainReducer.createAction('PRONUNCIATION_SCREEN_FOCUSED');
export const vocabAndGrammarScreenFocused = mainReducer.createAction(
  'VOCAB_AND_GRAMMAR_SCREEN_FOCUSED',
);
export const vocabScreenFocused = mainReducer.createAction('VOCAB_SCREEN_FOCUSED');

mainReducer.createReducer(resetApp, () => INITIAL_MAIN_STATE);
