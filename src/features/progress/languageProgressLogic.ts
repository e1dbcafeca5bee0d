/*
 * Fetches the number of known words through a chain of actions: initializing leads to a refresh,
 * the refresh to a fetch, and the fetch to a success or an error. Reviews, deleted flashcards and
 * changed word statuses join the chain at the refresh.
 */
import { getLanguageProgress } from '#/services/olderServiceClient';
import {
  fetchLanguageProgressError,
  fetchLanguageProgressInitiated,
  fetchLanguageProgressSucceeded,
  initializeLanguageProgress,
  initializeProgress,
  wordStatusUpdated,
} from '#/state/languageProgress';
import { createLogic, type Logic } from '#/state/logic';
import { addLanguageProfile } from '#/state/preferences';
import {
  selectExistingUserLanguageCode,
  selectUserLanguagePairCode,
  selectUserLanguagePreferences,
} from '#/state/preferencesSelectors';
import {
  flashcardDeleted,
  leftReviewSessionEarly,
  reviewSessionCompleted,
} from '#/state/reviewSession';

const fetchKnownWords = createLogic({
  type: fetchLanguageProgressInitiated.type,
  process: async ({ getState }, dispatch) => {
    // Read before the request, so an answer that comes after a switch of language is still stored
    // under the pair it began with.
    const langPairCode = selectExistingUserLanguageCode(getState());
    const preferences = selectUserLanguagePreferences(getState());
    // Without preferences no request is made, and the empty `data` leads to the error below.
    const data =
      preferences &&
      (await getLanguageProgress({
        user_level: preferences.userLevel,
        user_level_pronunciation: preferences.userLevelPronunciation,
      }));
    // A resolved answer may still be an error object, so the count itself is checked. A count of 0
    // is valid.
    if (data && 'knownWordsCount' in data && typeof data.knownWordsCount === 'number') {
      dispatch(fetchLanguageProgressSucceeded({ langPairCode, data }));
    } else dispatch(fetchLanguageProgressError({ langPairCode }));
  },
});

const refreshKnownWords = createLogic<unknown>({
  type: [
    initializeLanguageProgress.type,
    reviewSessionCompleted.type,
    leftReviewSessionEarly.type,
    wordStatusUpdated.type,
    flashcardDeleted.type,
  ],
  process: ({ getState }, dispatch) => {
    // May give no pair, and then nothing is fetched.
    const langPairCode = selectUserLanguagePairCode(getState());
    if (langPairCode) dispatch(fetchLanguageProgressInitiated({ langPairCode }));
  },
});

const initializeKnownWords = createLogic<unknown>({
  type: [initializeProgress.type, addLanguageProfile.type],
  process: ({ getState }, dispatch) => {
    const langPairCode = selectUserLanguagePairCode(getState());
    // No fetch is started here, because refreshKnownWords listens for this action.
    if (langPairCode) dispatch(initializeLanguageProgress({ langPairCode }));
  },
});

/** Keeps the count of known words of the current pair up to date. */
export const languageProgressLogic: readonly Logic[] = [
  fetchKnownWords,
  refreshKnownWords,
  initializeKnownWords,
];
