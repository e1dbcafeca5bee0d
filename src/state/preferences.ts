/*
 * Holds the preferences slice: one record for the account, one entry for each language pair, and
 * the names of fields still unsent. Actions with a handler change the slice at once, mostly
 * through two helpers that copy the records they touch. The signals only carry a payload and leave
 * the slice as it is. A restored copy is merged with defaults before use, and an app reset returns
 * to the initial state.
 */
import type {
  LanguagePairCode,
  Level,
  PronunciationLevel,
  UserLanguagePreferences,
  UserPreferences,
} from '@tavrel/models';
import { UserLanguagePreferencesDefaults } from '@tavrel/models/userLanguagePreferences';
import { resetApp } from './commonActions';
import { createDynamicReducer, type StateWith } from './createDynamicReducer';
import { getUserLanguagePreferencesToUseAfterReset } from './preferenceRecords';
import {
  INITIAL_PREFERENCES_STATE,
  type PreferencesState,
  type UnsentFields,
} from './preferencesState';

/** Preferences that are younger than the stored copy start from their defaults. */
const mergeRestoredPreferences = (
  state: PreferencesState,
  { preferences }: Partial<StateWith<'preferences', PreferencesState>>,
): PreferencesState => {
  // This merge is shallow: a stored `languagePreferences` replaces the whole map. Without stored
  // preferences the spread adds nothing and the present state stands.
  const merged = { ...state, ...preferences };
  // The nested records need merges of their own, or a stored record would drop the fields it
  // doesn't know. A stored entry holding only `userLevel`, for example, keeps that level and takes
  // its other fields from the defaults.
  return {
    ...merged,
    appPreferences: { ...state.appPreferences, ...preferences?.appPreferences },
    languagePreferences: Object.fromEntries(
      Object.entries(merged.languagePreferences).map(([code, entry]) => [
        code,
        { ...UserLanguagePreferencesDefaults, ...entry },
      ]),
    ),
  };
};

export const preferencesReducer = createDynamicReducer(
  'PREFS',
  INITIAL_PREFERENCES_STATE,
  mergeRestoredPreferences,
);
// Hands back the shared initial object itself, so handlers have to copy and not write into the
// state they get; otherwise a later reset would return altered values.
preferencesReducer.createReducer(resetApp, () => INITIAL_PREFERENCES_STATE);

/**
 * Copies the slice and the account record, and leaves the language entries and unsent names shared
 * with the old state. A field present in `changes` wins even when its value is undefined.
 */
const withAppPreferences = (
  state: PreferencesState,
  changes: Partial<UserPreferences>,
): PreferencesState => ({ ...state, appPreferences: { ...state.appPreferences, ...changes } });

/**
 * Creates the entry if the pair has none, since spreading undefined adds nothing. Such an entry
 * holds only `changes`, without defaults; a caller that needs a full entry has to pass the
 * defaults too, as `addLanguageProfile` does.
 */
const withLanguagePreferences = (
  state: PreferencesState,
  code: LanguagePairCode,
  changes: Partial<UserLanguagePreferences>,
): PreferencesState => ({
  ...state,
  languagePreferences: {
    ...state.languagePreferences,
    [code]: { ...state.languagePreferences[code], ...changes },
  },
});

/**
 * The changes are fixed when the action is defined, so dispatching it needs no payload, and
 * repeating it leaves the same values.
 */
const setting = (name: string, changes: Partial<UserPreferences>) =>
  preferencesReducer.createAction(name, (state) => withAppPreferences(state, changes));

/** Changes nothing here: the preference logics make changes of it, for the phone and the server. */
const signal = <Payload = void>(name: string) => preferencesReducer.createAction<Payload>(name);

export const userClosedThankYouForJoiningScreen = setting(
  'USER_CLOSED_THANK_YOU_FOR_JOINING_SCREEN',
  { thankYouForJoiningScreenClosed: true },
);
export const enableGuidedLearning = setting('ENABLE_GUIDED_LEARNING', {
  isGuidedLearningEnabled: true,
});
export const disableGuidedLearning = setting('DISABLE_GUIDED_LEARNING', {
  isGuidedLearningEnabled: false,
});
export const shownEnglishLanguageIntendedForCoachingModal = setting(
  'SHOWN_ENGLISH_LANG_INTENDED_COACHING_MODAL',
  { hasShownEnglishLanguageIntendedForCoachingModal: true },
);

export const answeredProductMarketFitSurvey = signal('ANSWERED_PRODUCT_MARKET_FIT_SURVEY');
export const userDismissedWelcomeVideoNotification = signal(
  'USER_DISMISSED_WELCOME_VIDEO_NOTIFICATION',
);
export const userDismissedGrammarArticleTile = signal('USER_DISMISSED_GRAMMAR_NOTIFICATION');
export const resetOnboarding = signal('RESET_ONBOARDING');
export const enableDisableTooltips = signal<boolean>('ENABLE_DISABLE_TOOLTIPS');
export const tooltipWatched = signal<string>('TOOLTIP_WATCHED');
export const updateUserGuidance = signal<boolean>('UPDATE_USER_GUIDANCE');
export const updateUserBoldWordsPopup = signal<boolean>('UPDATE_USER_BOLD_WORDS_POPUP');
export const updateIsQelBootcampParticipant = signal<boolean>('UPDATE_IS_QEL_BOOTCAMP_PARTICIPANT');
export const updateQelBootcampLastViewed = signal<string>('UPDATE_QEL_BOOTCAMP_LAST_VIEWED');
export const completeAvatarTask = signal('COMPLETE_AVATAR_TASK');
export const updateDismissableVocabSet = signal<number>('UPDATE_DISMISSABLE_VOCAB_SET');
export const dismissVocabSetCelebrationTile = signal<number>('DISMISS_VOCAB_SET_CELEBRATION_TILE');
export const updateUserPreferences = signal<Partial<UserPreferences>>('UPDATE_USER_PREFERENCES');
export const userPreferencesUpdated = signal('USER_PREFERENCES_UPDATED');
export const userPreferencesResetData = signal('USER_PREFERENCES_RESET_DATA');
export const disableReviewControls = signal<boolean>('DISABLE_REVIEW_CONTROLS');
export const showReviewsDuringPronunciationLessons = signal<boolean>(
  'SHOW_REVIEWS_DURING_PRONUNCIATION_LESSONS',
);
export const toggleGrammarSectionAccessInFlashcardCreationWorkflow = signal(
  'ENABLE_GRAMMAR_SECTION_IN_FLASHCARD_CREATION',
);
export const resetBaseVocabOnboarding = signal('RESET_BASE_VOCAB_ONBOARDING');
export const dismissMinimalPairExplanationModal = signal('DISMISS_MINIMAL_PAIR_EXPLANATION');
export const dismissReviewIncorrectModal = signal('DISMISS_REVIEW_INCORRECT');
export const dismissReviewRepetitionModal = signal('DISMISS_REVIEW_REPETITION');
export const resetReviewModals = signal('RESET_REVIEW_MODALS');
export const resetSetStudyTimeDailyTask = signal('RESET_SET_STUDY_TIME_DAILY_TASK');
export const setEnabledWordOrderFlashcards = signal<{ value: boolean; source: string }>(
  'SET_WORD_ORDER_FLASHCARDS_ENABLED',
);
export const dismissWordOrderFlashcardsModal = signal('DISMISS_WORD_ORDER_FLASHCARDS_MODAL');
export const resetHomeScreenTiles = signal('RESET_HOME_SCREEN_TILES');
export const userCompletedReviewOnboarding = signal('COMPLETE_REVIEW_ONBOARDING');
export const userCompletedGuidedLearning = signal('COMPLETED_GUIDED_LEARNING');

/** `time` is a time of day, "HH:mm". */
export type StudyReminders = {
  enabled: boolean;
  time: string;
};
export const updateLocalPushNotifications = signal<StudyReminders>(
  'UPDATE_LOCAL_PUSH_NOTIFICATIONS_ENABLED',
);
export const updateLocalPushNotificationsDuringOnboarding = signal<StudyReminders>(
  'UPDATE_LOCAL_PUSH_NOTIFICATIONS_DURING_ONBOARDING',
);

/**
 * Changes the account record at once, unlike the signal `updateUserPreferences`, which carries the
 * same type of payload but leaves this slice alone.
 */
export const updateUserLocalPreferences = preferencesReducer.createAction<Partial<UserPreferences>>(
  'UPDATE_USER_LOCAL_PREFERENCES',
  (state, { payload }) => withAppPreferences(state, payload),
);
/**
 * The payload should name a boolean field: the type admits other keys too, and negation would turn
 * a list into false. An unset flag counts as off and becomes true.
 */
export const togglePreferenceFlag = preferencesReducer.createAction<keyof UserPreferences>(
  'TOGGLE_PREFERENCE_FLAG',
  (state, { payload }) => withAppPreferences(state, { [payload]: !state.appPreferences[payload] }),
);

type NewLanguage = {
  code: LanguagePairCode;
  userLevel: Level;
  userLevelPronunciation: PronunciationLevel;
  /**
   * Levels in here are overridden by the two required fields above.
   */
  existingPreferences?: Partial<UserLanguagePreferences>;
};

/**
 * Moves a known code to the end instead of listing it twice: with codes [a, b, c], adding a gives
 * [b, c, a]. The last code is thus the one added most recently.
 */
const addUserLanguage = (codes: readonly LanguagePairCode[], code: LanguagePairCode) => [
  ...codes.filter((used) => used !== code),
  code,
];

export const selectLanguage = signal<LanguagePairCode>('SELECT_LANGUAGE');
export const switchToLanguage = signal<LanguagePairCode>('SWITCH_TO_LANGUAGE');
export const addLanguage = signal<NewLanguage>('ADD_LANGUAGE');
export const addLanguageProfile = preferencesReducer.createAction<
  NewLanguage & { userLanguage: LanguagePairCode }
>('ADD_LANGUAGE_PROFILE', (state, { payload }) => {
  const { code, existingPreferences, userLanguage, userLevel, userLevelPronunciation } = payload;
  // `userLanguage` becomes the current pair, while `code` chooses the entry written below. To make
  // the new entry the current one, both must hold the same code.
  const withCurrentPair = withAppPreferences(state, {
    currentUserLanguageCode: userLanguage,
    everUsedUserLanguageCodes: addUserLanguage(
      state.appPreferences.everUsedUserLanguageCodes,
      userLanguage,
    ),
  });
  // Later spreads win: defaults, then the entry already here, then `existingPreferences`, then the
  // chosen levels. Adding a pair again therefore keeps its other fields, unless
  // `existingPreferences` has newer values, but always takes the levels from the payload.
  return withLanguagePreferences(withCurrentPair, code, {
    ...UserLanguagePreferencesDefaults,
    ...state.languagePreferences[code],
    ...existingPreferences,
    userLevel,
    userLevelPronunciation,
  });
});

/**
 * Moves only the current code. It neither extends `everUsedUserLanguageCodes` nor creates an
 * entry, so the selectors that require an entry throw if the pair has none.
 */
export const updateUserLanguage = preferencesReducer.createAction<LanguagePairCode>(
  'UPDATE_USER_LANGUAGE',
  (state, { payload }) => withAppPreferences(state, { currentUserLanguageCode: payload }),
);

/**
 * Only `preferences` is merged into the entry. Values listed in `known` must be there as well if
 * they are to reach the state.
 */
export const updateLanguagePreferences = preferencesReducer.createAction<{
  code: LanguagePairCode;
  preferences: Partial<UserLanguagePreferences>;
  /** What the server itself has just told: no change of the learner's that it could miss. */
  known?: Partial<UserLanguagePreferences>;
}>('UPDATE_LANGUAGE_PROFILE', (state, { payload }) =>
  withLanguagePreferences(state, payload.code, payload.preferences),
);

export const noteUnsentPreferences = preferencesReducer.createAction<{
  owner: keyof UnsentFields;
  fields: readonly string[];
  isUnsent: boolean;
}>('NOTE_UNSENT', (state, { payload: { fields, isUnsent, owner } }) => {
  const known = state.unsent?.[owner] ?? [];
  // Returning the same object matters: the persistor compares slices by identity, and a fresh copy
  // would be written to the device for nothing.
  if (!isUnsent && known.length === 0) return state;
  // Taking the named fields out first avoids listing them twice. With [a, b] known and [b, c]
  // given, marking as unsent leaves [a, b, c], and marking as sent leaves [a].
  const others = known.filter((field) => !fields.includes(field));
  return {
    ...state,
    unsent: { ...state.unsent, [owner]: isUnsent ? [...others, ...fields] : others },
  };
});

export const updateLastHomeNotificationDate = preferencesReducer.createAction<{
  code: LanguagePairCode;
  lastHomeNotificationDate: string;
}>('UPDATE_LAST_NOTIFICATION_DATE', (state, { payload }) => {
  const { code, lastHomeNotificationDate } = payload;
  // The date goes to the account and to the pair's entry. Nesting the helpers puts both into one
  // new state, so no subscriber sees one without the other.
  return withLanguagePreferences(withAppPreferences(state, { lastHomeNotificationDate }), code, {
    lastHomeNotificationDate,
  });
});

export const resetLanguagePreferences = preferencesReducer.createAction<{
  langPairCode: LanguagePairCode;
}>('LANGUAGE_PREFERENCES_RESET', (state, { payload }) => {
  const entry = state.languagePreferences[payload.langPairCode];
  // Throws before anything is changed, so a reset can't create an entry for a pair that has none.
  if (!entry) throw new Error('Language preferences not set');
  // Replaces the entry outright. Going through `withLanguagePreferences` would lay the reset
  // values over the old entry, and fields without a default would survive.
  return {
    ...state,
    languagePreferences: {
      ...state.languagePreferences,
      [payload.langPairCode]: getUserLanguagePreferencesToUseAfterReset(entry),
    },
  };
});
