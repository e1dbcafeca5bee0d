/*
 * Listens to state actions and turns them into analytics events, leaving the actions themselves
 * unchanged. Events that depend on the state before the change are tracked in a transform, the
 * others in a process step. The languages already present decide whether a choice counts as
 * onboarding or as an update, and a profile added without a level defers its events to the later
 * change of preferences.
 */
import { Level } from '@tavrel/models/levels';
import { createWordOnlyFlashcardButtonPressed } from '#/state/commonActions';
import type { Action } from '#/state/createDynamicReducer';
import { createLogic } from '#/state/logic';
import { formatPronunciationLevel, formatUserLevel } from '#/state/preferenceRecords';
import {
  addLanguageProfile,
  updateLanguagePreferences,
  updateUserLanguage,
} from '#/state/preferences';
import {
  selectInitializedUserLanguageCodes,
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import { flashcardAnswered, flashcardDeleted } from '#/state/reviewSession';
import type { RootState } from '#/state/rootReducer';
import { analytics } from './analytics';
import { bug } from './debugTrace';
import {
  trackFirstLanguageAdded,
  trackLanguageAdded,
  trackLanguageSwitched,
} from './languageTrackers';

/** Tracks while the state is still as it was, and passes the action on whatever comes of it. */
const trackBeforeChange =
  <Payload>(track: (state: RootState, payload: Payload) => void) =>
  ({ getState, action }: { getState: () => RootState; action: Action<Payload> }) => {
    // An error in a tracker is only reported; if it escaped, the learner's change would be lost
    // along with the event.
    try {
      track(getState(), action.payload);
    } catch (error) {
      bug(error);
    }
    return action;
  };

export const analyticsLogic = [
  createLogic({
    type: updateUserLanguage.type,
    process: ({ action }) => trackLanguageSwitched(action.payload),
  }),
  createLogic({
    type: createWordOnlyFlashcardButtonPressed.type,
    process: ({ getState }) => {
      const state = getState();
      const languagePair = selectUserLanguagePairCode(state);
      const { userLevel, userLevelPronunciation } = selectUserLanguagePreferences(state) ?? {};
      // Compared with undefined, not tested for truth, so that a level whose value is falsy would
      // still be tracked.
      if (!languagePair || userLevel === undefined || userLevelPronunciation === undefined) return;
      analytics.track('Create Word-Only Flashcard Button Pressed', {
        languageLevel: formatPronunciationLevel(userLevelPronunciation),
        languagePair,
        userLevel: formatUserLevel(userLevel),
      });
    },
  }),
  createLogic({
    type: updateLanguagePreferences.type,
    transform: trackBeforeChange((state, { code, preferences }) => {
      const { userLevel, userLevelPronunciation } = preferences;
      // True only for the current pair while its stored level is still unknown. Going from unknown
      // to beginner is tracked; a later step from beginner to advanced is not.
      const isLevelChosen =
        code === selectUserLanguagePairCode(state) &&
        selectUserLanguagePreferences(state)?.userLevel === Level.Unknown;
      if (!isLevelChosen || !userLevel || userLevelPronunciation === undefined) return;
      // The profile was stored when it was added, so the first language counts as 1 here, whereas
      // the add step below compares with 0.
      if (selectInitializedUserLanguageCodes(state).length === 1) {
        trackFirstLanguageAdded(code, userLevel, userLevelPronunciation);
      } else trackLanguageAdded(code);
    }),
  }),
  createLogic({
    type: flashcardAnswered.type,
    process: ({ action }) => {
      const { answer, answerMethod } = action.payload;
      // Any answer other than 'correct' counts as forgotten.
      const isRemembered = answer === 'correct';
      analytics.track(isRemembered ? 'Card Review - Remembered' : 'Card Review - Forgot', {
        answerMethod,
      });
    },
  }),
  createLogic({
    type: addLanguageProfile.type,
    transform: trackBeforeChange((state, payload) => {
      const { userLanguage, userLevel, userLevelPronunciation } = payload;
      // The events follow once the learner has chosen the levels.
      if (userLevel === Level.Unknown) return;
      // The state does not contain the new profile yet: an empty list means this is the learner's
      // first language. Read after the change, the list would already include it.
      if (selectInitializedUserLanguageCodes(state).length === 0) {
        trackFirstLanguageAdded(userLanguage, userLevel, userLevelPronunciation);
      } else trackLanguageAdded(userLanguage);
    }),
  }),
  createLogic({
    type: flashcardDeleted.type,
    process: ({ action }) => {
      const { langPairCode, wordText } = action.payload;
      analytics.track('Flashcard Deleted', { language: langPairCode, targetWord: wordText });
    },
  }),
];
