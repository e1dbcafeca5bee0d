/*
 * Keeps the current language's streak in step with the server, and loads the streak rank and the
 * pronunciation progress besides. Reads start when progress is initialized or the app returns to
 * the foreground, and with new goals or changed preferences as long as the entry is unmatched. A
 * read waits for running saves, merges the answer through `updateUserProgress` and then checks
 * whether the streak has expired. Saving goes the other way, but only for a matched entry; an
 * unmatched one is read first. `readsOfProgress` holds the running reads, by language, so that
 * these triggers do not double them.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { AppVisibilityApi } from '#/services/AppVisibilityApi';
import { isServerError } from '#/services/isServerError';
import { logFailure } from '#/services/logFailure';
import { fetchUserProgress, fetchUserStreakRankAndDates } from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import { fetchDailyGoals, fetchDailyGoalsSucceeded } from '#/state/dailyGoals';
import { initializeLanguageProgress, initializeProgress } from '#/state/languageProgress';
import { createLogic, type Logic } from '#/state/logic';
import { userPreferencesUpdated } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { Dispatch, GetState } from '#/state/storeTypes';
import {
  fetchPronunciationFlashcardsProgress,
  fetchPronunciationFlashcardsProgressError,
  fetchPronunciationFlashcardsProgressSuccess,
  fetchStreakRankAndDates,
  fetchStreakRankAndDatesSuccess,
  userProgressActions,
} from '#/state/userProgress';
import { selectUserProgressForCurrentLanguage } from '#/state/userProgressSelectors';
import { checkDailyStreakExpiry } from './streak/checkDailyStreakExpiry';
import { readsOfProgress } from './streak/readsOfProgress';
import { saveProgressInOrder, waitForSavedProgress } from './streak/saveProgressInOrder';
import { recordBrokenStreakLogic, restoreStreakLogic } from './streak/streakRepairLogic';
import { updateUserProgress } from './streak/updateUserProgress';

/**
 * Does nothing without a language or an entry for it, nor while a read for that language is
 * running. Whether the entry is matched plays no part here, so a return to the foreground reads
 * anew even then.
 */
const readUnlessReading = (getState: GetState, dispatch: Dispatch) => {
  const langPairCode = selectUserLanguagePairCode(getState());
  if (!langPairCode || !selectUserProgressForCurrentLanguage(getState())) return;
  if (!readsOfProgress.has(langPairCode)) dispatch(userProgressActions.fetch());
};

/** On a new day, and after a failed read with every event that may bring new goals, as a return does. */
const readIfUnmatched = (getState: GetState, dispatch: Dispatch) => {
  if (selectUserProgressForCurrentLanguage(getState())?.isMatchedWithServer) return;
  readUnlessReading(getState, dispatch);
};

// Today may have become a streak day on another device.
AppVisibilityApi.addForegroundCallback(() => readUnlessReading(store.getState, store.dispatch));

/**
 * The language is passed in, not looked up after the waiting: a learner who switches meanwhile
 * would otherwise get the answer under the wrong language.
 */
const readProgress = async (
  langPairCode: LanguagePairCode,
  getState: GetState,
  dispatch: Dispatch,
) => {
  // What is on its way there would be missing in the answer.
  await waitForSavedProgress();
  const answer = await fetchUserProgress({ langPairCode });
  // A failure says nothing about the streak that the server holds: nothing may overwrite it.
  if (!isServerError(answer)) updateUserProgress(dispatch, getState(), answer, langPairCode);
  // Comes after the merge and takes the state anew, so a streak that went on elsewhere is judged
  // by its new date. It also runs after an error answer.
  checkDailyStreakExpiry(dispatch, getState());
};

const askForStreakRank = (getState: GetState, dispatch: Dispatch) => {
  const langPairCode = selectUserLanguagePairCode(getState());
  if (langPairCode) dispatch(fetchStreakRankAndDates({ langPairCode }));
};

export const userProgressLogic: readonly Logic[] = [
  createLogic({
    type: userProgressActions.initialize.type,
    process: (_input, dispatch) => dispatch(userProgressActions.fetch()),
  }),
  createLogic<unknown>({
    type: [userPreferencesUpdated.type, fetchDailyGoalsSucceeded.type],
    // Order matters: the new goals or preferences are worked in first, then a read is asked for if
    // the entry is still unmatched, and the expiry check comes last, on the state that both have
    // left.
    process: ({ getState }, dispatch) => {
      updateUserProgress(dispatch, getState());
      readIfUnmatched(getState, dispatch);
      checkDailyStreakExpiry(dispatch, getState());
    },
  }),
  createLogic({
    type: initializeProgress.type,
    process: ({ getState }, dispatch) => readUnlessReading(getState, dispatch),
  }),
  createLogic({
    type: fetchDailyGoals.type,
    process: ({ getState }, dispatch) => readIfUnmatched(getState, dispatch),
  }),
  createLogic({
    type: userProgressActions.fetch.type,
    process: ({ getState }, dispatch) => {
      const langPairCode = selectUserLanguagePairCode(getState());
      if (!langPairCode) return;
      const reading = readProgress(langPairCode, getState, dispatch);
      // From here on `readsOfProgress.has` can hold back a second read. A `fetch` dispatched
      // directly, as by `initialize`, does not ask it and reads anyway.
      readsOfProgress.follow(langPairCode, reading);
      return reading;
    },
  }),
  createLogic({
    type: userProgressActions.save.type,
    process: async ({ getState }, dispatch) => {
      const langPairCode = selectUserLanguagePairCode(getState());
      const entry = selectUserProgressForCurrentLanguage(getState());
      if (!langPairCode || !entry) return;
      // The server may hold a longer streak that the phone has not seen. With 40 there and a fresh
      // 1 here, saving now would lose the 40.
      if (!entry.isMatchedWithServer) {
        // The read saves what the phone knows better.
        readIfUnmatched(getState, dispatch);
        return;
      }
      try {
        await saveProgressInOrder(langPairCode, entry);
        // Passes on the entry as it was sent; the state may have moved on during the wait.
        dispatch(userProgressActions.saveSuccess({ langPairCode, saved: entry }));
      } catch (error) {
        logFailure('The streak waits for its next saving', error);
        // The error ends here and is only marked in the state, so the rank below is asked for
        // after a failure too.
        dispatch(userProgressActions.saveFailed({ langPairCode }));
      }
      askForStreakRank(getState, dispatch);
    },
  }),
  createLogic({
    type: fetchPronunciationFlashcardsProgress.type,
    process: async ({ getState }, dispatch) => {
      // Fixed before the request, so that success and failure are both filed under the language
      // that was asked for.
      const langPairCode = selectUserLanguagePairCode(getState());
      if (!langPairCode) return;
      try {
        const pronunciationFlashcards = await invokeInServer('getPronunciationFlashcardsProgress', {
          params: { langPairCode },
        });
        dispatch(
          fetchPronunciationFlashcardsProgressSuccess({ langPairCode, pronunciationFlashcards }),
        );
      } catch (error) {
        logFailure('The progress of the pronunciation flashcards did not load', error);
        dispatch(fetchPronunciationFlashcardsProgressError({ langPairCode }));
      }
    },
  }),
  recordBrokenStreakLogic,
  restoreStreakLogic,
  createLogic<unknown>({
    type: [fetchStreakRankAndDates.type, initializeLanguageProgress.type],
    process: async ({ getState }, dispatch) => {
      // Taken from the state as the request starts, for either action. A rank of German that
      // arrives after a switch to Italian is still stored under German.
      const langPairCode = selectUserLanguagePairCode(getState());
      if (!langPairCode) return;
      const answer = await fetchUserStreakRankAndDates({ langPairCode });
      // An empty answer or one without a rank changes nothing, and the rank known so far stays.
      if (!answer || !('rank' in answer)) return;
      dispatch(fetchStreakRankAndDatesSuccess({ langPairCode, streakRankAndDates: answer }));
    },
  }),
  createLogic({
    type: userProgressActions.fetchSuccess.type,
    process: ({ getState }, dispatch) => {
      // A fresh streak can change the rank, so it is asked for again, provided the current
      // language has an entry.
      if (selectUserProgressForCurrentLanguage(getState())) askForStreakRank(getState, dispatch);
    },
  }),
];
