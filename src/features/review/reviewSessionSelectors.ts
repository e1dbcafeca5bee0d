/*
 * Reads review sessions from the store, where they are kept by language pair code. There are three
 * degrees of strictness: the getters with Existing in their name throw when no session is stored,
 * the cached ones give undefined unless the session may still go on, and the plain ones return
 * whatever is stored. The variants for the current language add the lookup of the language and
 * give undefined when none is set.
 */
import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { selectActiveLanguage, selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import type { RootState } from '#/state/rootReducer';
import { isReviewSessionValid } from './reviewSessionRecord';
import { getInitialFlashcardsCountForReviewSession } from './reviewStatistics';

export const selectReviewSession = (state: RootState) => state.reviewSession;

/**
 * For callers that know a session is stored, so that they need not handle undefined.
 */
export const selectGetExistingReviewSession =
  (state: RootState) =>
  (code: LanguagePairCode): ReviewSessionRecord => {
    const record = selectReviewSession(state)[code];
    if (!record) throw new Error('Review session not found');
    return record;
  };

/**
 * Builds one getter per field of the record. The key fixes the return type, so 'sentences' yields
 * the type of sentences, and a missing session throws here as well.
 */
const selectGetExisting =
  <Key extends keyof ReviewSessionRecord>(key: Key) =>
  (state: RootState) =>
  (code: LanguagePairCode): ReviewSessionRecord[Key] =>
    selectGetExistingReviewSession(state)(code)[key];

export const selectGetExistingUserFlashcards = selectGetExisting('flashcards');
export const selectGetExistingAllFlashcards = selectGetExisting('allFlashcards');
export const selectGetExistingSentences = selectGetExisting('sentences');

/** The stored session, when it may go on. */
export const selectGetCachedReviewSession =
  (state: RootState) =>
  (languageModule: LanguageModule): ReviewSessionRecord | undefined => {
    const record = selectReviewSession(state)[languageModule.code];
    // A record without cards left, or older than the content of the language module, counts as
    // absent but is not removed from the store.
    return isReviewSessionValid(languageModule, record) ? record : undefined;
  };

export const selectCachedReviewSessionForCurrentLanguage = (
  state: RootState,
): ReviewSessionRecord | undefined => {
  const language = selectActiveLanguage(state);
  return language && selectGetCachedReviewSession(state)(language);
};

export const selectCachedReviewSessionInitialFlashcardCountForCurrentLanguage = (
  state: RootState,
): number | undefined => {
  const record = selectCachedReviewSessionForCurrentLanguage(state);
  return record && getInitialFlashcardsCountForReviewSession(record);
};

export const selectReviewSessionForCurrentLanguage = (
  state: RootState,
): ReviewSessionRecord | undefined => {
  const code = selectUserLanguagePairCode(state);
  return code && selectReviewSession(state)[code];
};

/**
 * Takes the stored record without checking that it may go on, so the state can be read even for a
 * session that the cached selectors would hide.
 */
export const selectReviewSessionStateForCurrentLanguage = (state: RootState): string | undefined =>
  selectReviewSessionForCurrentLanguage(state)?.currentState;
