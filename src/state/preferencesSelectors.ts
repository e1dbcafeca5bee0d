/*
 * Reads preferences out of the root state, mostly through small factories that differ in how they
 * treat missing values. Account fields come back as stored or as plain booleans. Language fields
 * go through the current pair, and their selectors either give undefined or throw when the pair or
 * its entry is missing. Selectors that take a pair code look that pair up directly, whichever one
 * is current. A few combine preferences with the `main` or `secure` slice.
 */
import type {
  LanguageModule,
  LanguagePairCode,
  OneTimeModal,
  UserLanguagePreferences,
  UserPreferences,
} from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/models/languages';
import { Level } from '@tavrel/models/levels';
import { UserLanguagePreferencesDefaults } from '@tavrel/models/userLanguagePreferences';
import { doesLanguageHaveReadingText, isLearnLanguageRTL } from '@tavrel/utils/languages';
import { getUserLanguagePreferencesToUseAfterReset } from './preferenceRecords';
import type { RootState } from './rootReducer';

/**
 * Gives the stored value untouched, so an unset field stays undefined and can be told from false.
 * Lists and objects keep their identity until the state changes.
 */
const appPreference =
  <Key extends keyof UserPreferences>(key: Key) =>
  (state: RootState): UserPreferences[Key] =>
    state.preferences.appPreferences[key];

/**
 * For callers that need a strict yes or no: unset, null, zero and empty text all read as false.
 */
const appFlag = (key: keyof UserPreferences) => (state: RootState) =>
  Boolean(state.preferences.appPreferences[key]);

export const selectUserPreferences = (state: RootState) => state.preferences.appPreferences;

export const selectUserLanguagePairCode = appPreference('currentUserLanguageCode');

/**
 * For code that can't work without a pair. Call it only once a language has been chosen, as it
 * throws before that.
 */
export const selectExistingUserLanguageCode = (state: RootState): LanguagePairCode => {
  const code = selectUserLanguagePairCode(state);
  if (!code) throw new Error('currentUserLanguageCode not set');
  return code;
};

/**
 * Undefined has two causes here: no pair is current, or the current pair has no entry.
 */
export const selectUserLanguagePreferences = (
  state: RootState,
): UserLanguagePreferences | undefined => {
  const code = selectUserLanguagePairCode(state);
  return code && state.preferences.languagePreferences[code];
};

/**
 * Throws in both cases where `selectUserLanguagePreferences` gives undefined, with a different
 * message for each, so a failure shows which part was missing.
 */
export const selectExistingUserLanguagePreferences = (
  state: RootState,
): UserLanguagePreferences => {
  const code = selectExistingUserLanguageCode(state);
  const entry = state.preferences.languagePreferences[code];
  if (!entry) throw new Error(`No language preferences for ${code} found`);
  return entry;
};

/**
 * Undefined may mean no current pair, no entry or an unset field; callers can't tell these apart.
 */
const languagePreference =
  <Key extends keyof UserLanguagePreferences>(key: Key) =>
  (state: RootState): UserLanguagePreferences[Key] | undefined =>
    selectUserLanguagePreferences(state)?.[key];

const languageFlag = (key: keyof UserLanguagePreferences) => (state: RootState) =>
  Boolean(selectUserLanguagePreferences(state)?.[key]);

/**
 * Only the pair and its entry are guaranteed. The field itself may still be undefined if the entry
 * lacks it.
 */
const existingLanguagePreference =
  <Key extends keyof UserLanguagePreferences>(key: Key) =>
  (state: RootState): UserLanguagePreferences[Key] =>
    selectExistingUserLanguagePreferences(state)[key];

/**
 * Walks the item's fields and not the list, so a listed name that the item lacks yields nothing:
 * {a: 1, b: 2} with [b, c] gives {b: 2}. Without a list the result is empty. Each call builds a
 * new object, so comparing results by identity always shows a change.
 */
const pickFields = <Item extends object>(item: Item, fields: readonly string[] = []) =>
  Object.fromEntries(
    Object.entries(item).filter(([field]) => fields.includes(field)),
  ) as Partial<Item>;

/** What the learner changed and the server has not heard of yet. */
export const selectUnsentUserPreferences = ({ preferences }: RootState) =>
  pickFields(preferences.appPreferences, preferences.unsent?.account);
/**
 * Returns a function, so that one state can be asked about several pairs. A pair without an entry
 * gives an empty object, even if field names are noted for it.
 */
export const selectUnsentLanguagePreferences =
  ({ preferences }: RootState) =>
  (code: LanguagePairCode) =>
    pickFields(preferences.languagePreferences[code] ?? {}, preferences.unsent?.[code]);

// Languages and levels
export const selectInitializedUserLanguageCodes = appPreference('everUsedUserLanguageCodes');
/**
 * Answers from the list of codes ever used, not from the entries, so a pair may have an entry here
 * and still count as not added.
 */
export const selectGetHasUserAddedLanguage = (state: RootState) => (code: LanguagePairCode) =>
  selectInitializedUserLanguageCodes(state).includes(code);

/** A pair whose level was never asked for counts as configured. */
export const selectIsLanguageFullyConfigured = (state: RootState, code: LanguagePairCode) => {
  const entry = state.preferences.languagePreferences[code];
  // The two kinds of absence differ: no entry gives false, while an entry with an undefined
  // `userLevel` passes, because undefined is not `Level.Unknown`.
  return entry !== undefined && entry.userLevel !== Level.Unknown;
};

/**
 * Shows what a reset would leave without changing the state, using the same function as
 * `resetLanguagePreferences`. That action throws for a pair without an entry, whereas this gives
 * the defaults. They are the shared object, so callers must not write into it.
 */
export const selectGetWipedLanguageProfile =
  (state: RootState) =>
  (code: LanguagePairCode): UserLanguagePreferences => {
    const entry = state.preferences.languagePreferences[code];
    return entry
      ? getUserLanguagePreferencesToUseAfterReset(entry)
      : UserLanguagePreferencesDefaults;
  };

/**
 * Undefined also while `availableLanguages` is not set, or when that list doesn't contain the
 * current code.
 */
export const selectActiveLanguage = (state: RootState): LanguageModule | undefined => {
  const code = selectUserLanguagePairCode(state);
  return code && state.main.availableLanguages?.find((language) => language.code === code);
};

/**
 * Without a current pair this gives false, while `selectIsLearnLanguageRTL` below throws, so only
 * this one can be used before a language is chosen.
 */
export const selectDoesUserLanguageSupportReadingText = (state: RootState) => {
  const code = selectUserLanguagePairCode(state);
  return code !== undefined && doesLanguageHaveReadingText(getLearnLanguage(code));
};

export const selectIsLearnLanguageRTL = (state: RootState) =>
  isLearnLanguageRTL(selectExistingUserLanguageCode(state));

/**
 * Before a pair has an entry this gives undefined, and `selectExistingUserLevel` throws. The
 * pronunciation selectors differ in the same way.
 */
export const selectUserLevel = languagePreference('userLevel');
export const selectExistingUserLevel = existingLanguagePreference('userLevel');
export const selectUserPronunciationLevel = languagePreference('userLevelPronunciation');
export const selectExistingUserPronunciationLevel =
  existingLanguagePreference('userLevelPronunciation');

// The current pair
export const selectHadGoodStreakWhenLaunchingLessons = languagePreference(
  'hadGoodStreakWhenLaunchingLessons',
);
export const selectLastProgressReportSeenDate = languagePreference('lastProgressReportSeenDate');
export const selectDismissableVocabSet = existingLanguagePreference('dismissableVocabSet');
export const selectLastVocabSetDismissed = existingLanguagePreference('lastVocabSetDismissed');
export const selectIsBootcampParticipant = languageFlag('isQelBootcampParticipant');
export const selectHasCompletedLessons = languageFlag('hasCompletedLessons');
export const selectHasDismissedMyFlashcardsWelcomeMessage = languageFlag(
  'hasDismissedMyFlashcardsWelcomeMessage',
);
/**
 * A missing entry or list gives an empty set. Each call makes a new Set, so a subscriber that
 * compares by identity sees a change every time.
 */
export const selectReadGrammarArticleIdSet = (state: RootState): Set<string> =>
  new Set(selectUserLanguagePreferences(state)?.readGrammarArticles);

// The whole account
export const selectUserDismissedFlashTipIds = appPreference('dismissedFlashTipIds');
export const selectUserAvatarUrl = appPreference('avatarUrl');
export const selectUserGuidance = appPreference('userGuidance');
export const selectOnboardingTutorialSkipped = appPreference('onboardingTutorialSkipped');
export const selectOnboardingTutorialCompleted = appPreference('onboardingTutorialCompleted');
/**
 * Reads the same field as the selector below, but turns an unset value into false, where that one
 * leaves it undefined.
 */
export const selectMinimalPairOnboardingCompleted = appFlag('minimalPairOnboardingCompleted');
export const selectHasCompletedMinimalPairOnboarding = appPreference(
  'minimalPairOnboardingCompleted',
);
export const selectShouldShowBoldWordsPopup = appPreference('showBoldWordsPopup');
export const selectQelBootcampLastViewed = appPreference('qelBootcampLastViewed');
export const selectShouldEnableReviewSwipingControls = appFlag('userEnabledReviewFlashcardSwiping');
export const selectShouldDisableReviewButtonControls = appFlag('userDisabledReviewButtonControls');
export const selectReviewsDuringPronunciationLessonsEnabled = appPreference(
  'reviewsDuringPronunciationLessonsEnabled',
);
export const selectHasClosedThankYouForJoiningScreen = appPreference(
  'thankYouForJoiningScreenClosed',
);
export const selectHasDismissedMinimalPairExplanationModal = appPreference(
  'dismissedMinimalPairExplanationModal',
);
export const selectHasDismissedReviewIncorrectModal = appPreference(
  'dismissedReviewIncorrectModal',
);
export const selectHasDismissedReviewRepetitionModal = appPreference(
  'dismissedReviewRepetitionModal',
);
export const selectLocalPushNotificationsEnabled = appPreference('localPushNotificationsEnabled');
export const selectLocalPushNotificationsTime = appPreference('localPushNotificationsTime');
export const selectAreWordOrderFlashcardsEnabled = appPreference('areWordOrderFlashcardsEnabled');
export const selectHasDismissedWordOrderFlashcardsModal = appPreference(
  'hasDismissedWordOrderFlashcardsModal',
);
export const selectHasDismissedWelcomeVideoNotification = appPreference(
  'welcomeVideoNotificationDismissed',
);
export const selectHasDismissedGrammarArticleTile = appPreference('hasDismissedGrammarArticleTile');
export const selectIsGuidedLearningEnabled = appPreference('isGuidedLearningEnabled');
export const selectHasCompletedGuidedLearning = appPreference('hasCompletedGuidedLearning');
export const selectHasCompletedReviewOnboarding = appPreference('hasCompletedReviewOnboarding');
export const selectHasOfferedToHelp = appPreference('hasOfferedToHelp');
export const selectMinutesToStudyPerDay = appPreference('minutesToStudyPerDay');
export const selectHasShownEnglishLanguageIntendedForCoachingModal = appPreference(
  'hasShownEnglishLanguageIntendedForCoachingModal',
);
export const selectHasAnsweredProductMarketFitSurvey = appPreference(
  'hasAnsweredProductMarketFitSurvey',
);
export const selectHasSeenNewSentenceNotificationModal = appFlag('newSentenceNotificationDecision');
/**
 * Relies on the list being present, if only empty. Restoring keeps the initial value when the
 * stored copy lacks this field.
 */
export const selectHasSetWeekdaysToStudy = (state: RootState) =>
  state.preferences.appPreferences.weekdaysToLearn.length > 0;
/** Whoever declined was asked too. */
export const selectHasBeenAskedToOfferHelp = (state: RootState) =>
  selectHasOfferedToHelp(state) !== undefined;
/**
 * Like the weekdays, `seenOneTimeModals` has to be a list from the start, because `includes` is
 * called on it without a check.
 */
export const selectHasBeenShownOneTimeModal = (state: RootState, modal: OneTimeModal) =>
  state.preferences.appPreferences.seenOneTimeModals.includes(modal);

/**
 * A token alone is not enough: during a first launch the answer is no even if one is stored.
 * `Boolean` keeps the token's text out of the result.
 */
export const selectCanUserAutomaticallyLogIn = (state: RootState) =>
  !state.main.firstLaunch && Boolean(state.secure.accessToken);
