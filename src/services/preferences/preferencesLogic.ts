/*
 * Turns preference actions into store updates and server requests. Typically an entry maps one
 * action to a partial record and dispatches it as updateUserPreferences or
 * updateLanguagePreferences; the entries for those two actions then do the sending, so such a
 * change passes through two logics before it leaves the phone. Where the value is already in the
 * state, sendStored reads it back and sends it without that detour. The language logics come
 * ready-made from their own module and are only listed here.
 */
import type { UserLanguagePreferences, UserPreferences } from '@tavrel/models';
import {
  minimalPairOnboardingCompleted,
  onboardingTutorialCompleted,
  onboardingTutorialSkipped,
  resetMinimalPairOnboarding,
} from '#/state/commonActions';
import type { ActionType } from '#/state/createDynamicReducer';
import { createLogic, type Logic } from '#/state/logic';
import { pick } from '#/state/preferenceRecords';
import * as preferences from '#/state/preferences';
import { selectUserLanguagePairCode, selectUserPreferences } from '#/state/preferencesSelectors';
import { updateUserAppDataUpstream } from '#/state/userAppData';
import {
  addLanguageLogic,
  outdateSwitchLogic,
  resetLanguageDataLogic,
  selectLanguageLogic,
  switchToLanguageLogic,
} from './languageLogics';
import {
  updateLanguagePreferencesInServer,
  updateUserPreferencesInServer,
} from './sendPreferences';
import { trackWordOrderToggledOff } from './trackWordOrderToggledOff';

/**
 * Matches an action creator itself, so that Payload is inferred from the creator passed in and the
 * callback beside it is typed without annotations.
 */
type Typed<Payload> = {
  type: ActionType<Payload>;
};

/** Changes preferences of the whole account, on the phone and on the server. */
const patch = <Payload>(
  { type }: Typed<Payload>,
  toChanges: (payload: Payload) => Partial<UserPreferences>,
): Logic =>
  createLogic<Payload>({
    type,
    latest: true,
    // The changes go out as a further action, whose own entry below writes them to the phone and
    // sends them. Only the fields that toChanges returns are in that payload, and so in the
    // request.
    process: ({ action }, dispatch) =>
      dispatch(preferences.updateUserPreferences(toChanges(action.payload))),
  });

/** Changes preferences of the current pair, if there is one. */
const patchLanguage = <Payload>(
  { type }: Typed<Payload>,
  toChanges: (payload: Payload) => Partial<UserLanguagePreferences>,
): Logic =>
  createLogic<Payload>({
    type,
    latest: true,
    process: ({ action, getState }, dispatch) => {
      // The pair is read when the action is processed, so the change goes to whichever pair is
      // current then. Without one there is no record to address, and nothing is dispatched.
      const code = selectUserLanguagePairCode(getState());
      if (!code) return;
      dispatch(
        preferences.updateLanguagePreferences({ code, preferences: toChanges(action.payload) }),
      );
    },
  });

/** Sends fields that the reducer has set, and announces them once the server has them. */
const sendStored = <Payload>(
  { type }: Typed<Payload>,
  ...fields: (keyof UserPreferences)[]
): Logic =>
  createLogic<Payload>({
    type,
    latest: true,
    // Reads the state, not the payload, so the request carries what the reducer made of the
    // action. The single-field picks are merged into one object: addLanguageProfile sends both of
    // its account fields in one request.
    process: async ({ getState }, dispatch) => {
      const stored = selectUserPreferences(getState());
      await updateUserPreferencesInServer(
        Object.assign({}, ...fields.map((field) => pick(stored, field))),
      );
      // Reached only after the request has succeeded; a rejection leaves the function at the await
      // above.
      dispatch(preferences.userPreferencesUpdated());
    },
  });

/**
 * Each name is also a field of the account preferences. Watching 'toolTipsCreateWordSwipe' yields
 * { toolTipsCreateWordSwipe: false }, whereas a name outside this list yields an empty patch.
 */
const endingTooltips = ['toolTipsCreateWordAdded', 'toolTipsCreateWordSwipe', 'userGuidance'];

/**
 * Shared by both reminder actions below. The first field becomes true even when reminders are
 * declined: { enabled: false, time } gives true, false and the time. resetSetStudyTimeDailyTask
 * sets it back.
 */
const studyRemindersPatch = ({ enabled, time }: preferences.StudyReminders) => ({
  hasEverSetStudyReminderTime: true,
  localPushNotificationsEnabled: enabled,
  localPushNotificationsTime: time,
});

/**
 * An action type may have two entries. addLanguageProfile and updateLastHomeNotificationDate each
 * have a sendStored entry for the account and another for the language pair, so dropping one as a
 * duplicate would stop half of the sending.
 */
export const preferencesLogic: readonly Logic[] = [
  addLanguageLogic,
  sendStored(
    preferences.addLanguageProfile,
    'currentUserLanguageCode',
    'everUsedUserLanguageCodes',
  ),
  patch(preferences.disableReviewControls, (isDisabled) => ({
    userDisabledReviewControls: isDisabled,
  })),
  patch(preferences.dismissMinimalPairExplanationModal, () => ({
    dismissedMinimalPairExplanationModal: true,
  })),
  patch(preferences.dismissReviewIncorrectModal, () => ({ dismissedReviewIncorrectModal: true })),
  patch(preferences.dismissReviewRepetitionModal, () => ({ dismissedReviewRepetitionModal: true })),
  patchLanguage(preferences.dismissVocabSetCelebrationTile, (setId) => ({
    dismissableVocabSet: 0,
    lastVocabSetDismissed: setId,
  })),
  patch(preferences.dismissWordOrderFlashcardsModal, () => ({
    hasDismissedWordOrderFlashcardsModal: true,
  })),
  patch(preferences.enableDisableTooltips, (isEnabled) => ({ toolTipsEnabled: isEnabled })),
  patch(minimalPairOnboardingCompleted, () => ({ minimalPairOnboardingCompleted: true })),
  createLogic({
    type: preferences.updateUserLocalPreferences.type,
    latest: true,
    // A local change waits for no request and is announced at once. Account changes come through
    // here too, because the updateUserPreferences entry dispatches this action, so their
    // announcement does not wait for the server's answer as that of sendStored does.
    process: (_input, dispatch) => dispatch(preferences.userPreferencesUpdated()),
  }),
  patch(onboardingTutorialCompleted, () => ({ onboardingTutorialCompleted: true })),
  patch(onboardingTutorialSkipped, () => ({ onboardingTutorialSkipped: true })),
  patch(preferences.resetBaseVocabOnboarding, () => ({
    toolTipsCreateWordSwipe: true,
    toolTipsEnabled: true,
  })),
  patch(preferences.resetHomeScreenTiles, () => ({
    hasDismissedGrammarArticleTile: false,
    welcomeVideoNotificationDismissed: false,
  })),
  patch(preferences.resetOnboarding, () => ({
    onboardingTutorialCompleted: false,
    onboardingTutorialSkipped: false,
  })),
  patch(resetMinimalPairOnboarding, () => ({ minimalPairOnboardingCompleted: false })),
  patch(preferences.resetReviewModals, () => ({
    dismissedMinimalPairExplanationModal: false,
    dismissedReviewIncorrectModal: false,
    dismissedReviewRepetitionModal: false,
  })),
  patch(preferences.resetSetStudyTimeDailyTask, () => ({ hasEverSetStudyReminderTime: false })),
  resetLanguageDataLogic,
  selectLanguageLogic,
  patch(preferences.showReviewsDuringPronunciationLessons, (isEnabled) => ({
    reviewsDuringPronunciationLessonsEnabled: isEnabled,
  })),
  createLogic({
    type: preferences.updateLanguagePreferences.type,
    // The known values affect only which fields are marked as unsent; the request itself carries
    // all of payload.preferences.
    process: ({ action: { payload } }) =>
      updateLanguagePreferencesInServer(payload.code, payload.preferences, payload.known),
  }),
  createLogic({
    type: preferences.updateLastHomeNotificationDate.type,
    // The payload also holds the pair's code, which is the address and not a part of the record,
    // hence the pick.
    process: ({ action: { payload } }) =>
      updateLanguagePreferencesInServer(payload.code, pick(payload, 'lastHomeNotificationDate')),
  }),
  createLogic({
    type: preferences.addLanguageProfile.type,
    // The payload serves only for its code; the pair's whole stored record is sent, or an empty
    // object if the state has none.
    process: ({ action: { payload }, getState }) =>
      updateLanguagePreferencesInServer(
        payload.code,
        getState().preferences.languagePreferences[payload.code] ?? {},
      ),
  }),
  createLogic({
    type: preferences.updateUserPreferences.type,
    latest: true,
    // The phone is updated before the request starts, so the app need not wait for the network.
    // This must be the local action: dispatching updateUserPreferences here would trigger this
    // same entry again without end. The returned promise lets the logic learn of a failed request;
    // the local value is not rolled back here.
    process: ({ action: { payload } }, dispatch) => {
      dispatch(preferences.updateUserLocalPreferences(payload));
      return updateUserPreferencesInServer(payload);
    },
  }),
  outdateSwitchLogic,
  switchToLanguageLogic,
  patch(preferences.tooltipWatched, (name) =>
    endingTooltips.includes(name) ? { [name]: false } : {},
  ),
  patchLanguage(preferences.updateDismissableVocabSet, (setId) => ({ dismissableVocabSet: setId })),
  createLogic({
    type: preferences.setEnabledWordOrderFlashcards.type,
    latest: true,
    // The two fields move in opposite directions: value true enables the flashcards and clears the
    // modal's dismissal, value false disables them and marks the modal as dismissed.
    process: ({ action: { payload } }, dispatch) => {
      dispatch(
        preferences.updateUserPreferences({
          areWordOrderFlashcardsEnabled: payload.value,
          hasDismissedWordOrderFlashcardsModal: !payload.value,
        }),
      );
      if (!payload.value) trackWordOrderToggledOff(payload.source);
    },
  }),
  patchLanguage(preferences.updateIsQelBootcampParticipant, (isParticipant) => ({
    isQelBootcampParticipant: isParticipant,
  })),
  sendStored(preferences.updateLastHomeNotificationDate, 'lastHomeNotificationDate'),
  patch(preferences.updateLocalPushNotifications, studyRemindersPatch),
  patch(preferences.updateLocalPushNotificationsDuringOnboarding, studyRemindersPatch),
  patch(preferences.updateQelBootcampLastViewed, (date) => ({ qelBootcampLastViewed: date })),
  patch(preferences.updateUserBoldWordsPopup, (isShown) => ({ showBoldWordsPopup: isShown })),
  patch(preferences.updateUserGuidance, (isOn) => ({ userGuidance: isOn })),
  sendStored(preferences.updateUserLanguage, 'currentUserLanguageCode'),
  patch(preferences.userClosedThankYouForJoiningScreen, () => ({
    thankYouForJoiningScreenClosed: true,
  })),
  patch(preferences.userCompletedReviewOnboarding, () => ({ hasCompletedReviewOnboarding: true })),
  patch(preferences.userDismissedGrammarArticleTile, () => ({
    hasDismissedGrammarArticleTile: true,
  })),
  patch(preferences.userDismissedWelcomeVideoNotification, () => ({
    welcomeVideoNotificationDismissed: true,
  })),
  patch(preferences.enableGuidedLearning, () => ({ isGuidedLearningEnabled: true })),
  patch(preferences.disableGuidedLearning, () => ({ isGuidedLearningEnabled: false })),
  patch(preferences.userCompletedGuidedLearning, () => ({ hasCompletedGuidedLearning: true })),
  patch(preferences.shownEnglishLanguageIntendedForCoachingModal, () => ({
    hasShownEnglishLanguageIntendedForCoachingModal: true,
  })),
  createLogic({
    type: preferences.answeredProductMarketFitSurvey.type,
    latest: true,
    // This goes to the user's app data and not to the preferences, so it bypasses the entries
    // above. Its V5 matches the flag that getIsProductMarketFitSurveyEnabled reads, and a new
    // edition has to change both.
    process: (_input, dispatch) =>
      dispatch(updateUserAppDataUpstream({ hasAnsweredProductMarketFitSurveyV5: true })),
  }),
];
