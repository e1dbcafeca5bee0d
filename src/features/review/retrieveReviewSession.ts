import type { LanguageModule } from '@tavrel/models';
import { acceptNotFoundError } from '#/services/notFoundErrors';
import { deliverAnswers } from '#/services/outbox';
import { invokeInServer } from '#/services/serviceClient';
import { beginErrand } from '#/state/errand';
import { createLogic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  deleteReviewSession,
  fetchReviewSessionSucceeded,
  type ReviewSessionRecord,
  takeOutOfReviewSession,
} from '#/state/reviewSession';
import { store } from '#/state/store';
import { fetchLanguageModule } from './fetchLanguageModule';
import { findCardsDoneElsewhere } from './findCardsDoneElsewhere';
import { preloadImagesAndUrlsForReviewSession } from './preloadReviewMedia';
import {
  getFallbackReviewSession,
  isReviewSessionValid,
  toReviewSession,
} from './reviewSessionRecord';
import { selectGetCachedReviewSession, selectReviewSession } from './reviewSessionSelectors';

/** A fresh session, or nothing when nothing is due. */
export const getNewReviewSession = async (
  languageModule: LanguageModule,
): Promise<ReviewSessionRecord | undefined> => {
  const params = { langPairCode: languageModule.code };
  const data = await acceptNotFoundError(invokeInServer('createReviewSession', { params }));
  const record = data && toReviewSession(languageModule, data);
  return isReviewSessionValid(languageModule, record) ? record : undefined;
};

let deletions = 0;

/** Cards that were asked for before the language was reset or suspended may not come back. */
export const outdateRequestedSessionsLogic = createLogic({
  type: deleteReviewSession.type,
  process: () => {
    deletions += 1;
  },
});

/**
 * A fresh session, unless the learner has left, another load was quicker, the cards were taken away
 * or a review has begun meanwhile: then it is out of date.
 */
export const fetchNextReviewSession = async (
  languageModule: LanguageModule,
): Promise<{ isOutdated: boolean; session?: ReviewSessionRecord }> => {
  const isLearnerHere = beginErrand();
  const deletionsBefore = deletions;
  const getStored = () => selectReviewSession(store.getState())[languageModule.code];
  // Else the service would hand out again what was answered without a connection.
  await deliverAnswers();
  if (!isLearnerHere()) return { isOutdated: true };
  const before = getStored()?.flashcards;
  const session = await getNewReviewSession(languageModule);
  const stored = getStored();
  const isOutdated =
    !isLearnerHere() ||
    deletions !== deletionsBefore ||
    stored?.flashcards !== before ||
    stored?.currentState === 'reviewing';
  return { isOutdated, session };
};

/**
 * The session to offer: the stored one while it may go on, else a fresh one, which is stored.
 * Nothing when nothing is due, or when the learner has left or changed the language meanwhile.
 */
export const retrieveReviewSession = async ({
  forceReload = false,
} = {}): Promise<ReviewSessionRecord | undefined> => {
  const langPairCode = selectUserLanguagePairCode(store.getState());
  if (!langPairCode) return undefined;
  const isWanted = beginErrand({ ofPair: true });
  const getStored = () => selectReviewSession(store.getState())[langPairCode]?.flashcards ?? [];
  const before = forceReload ? [] : getStored();
  const [languageModule, cardIds] = await Promise.all([
    fetchLanguageModule(langPairCode),
    findCardsDoneElsewhere(langPairCode, before),
  ]);
  if (!isWanted()) return undefined;
  if (cardIds.length > 0 && getStored() === before) {
    store.dispatch(takeOutOfReviewSession({ cardIds, langPairCode }));
  }
  if (!languageModule) throw new Error(`The language ${langPairCode} could not be loaded`);

  const offerStored = () => {
    const session = selectGetCachedReviewSession(store.getState())(languageModule);
    if (session) void preloadImagesAndUrlsForReviewSession(session);
    return session;
  };
  const cached = forceReload ? undefined : offerStored();
  if (cached) return cached;

  const { isOutdated, session } = await fetchNextReviewSession(languageModule);
  if (!isWanted()) return undefined;
  if (isOutdated) return offerStored();

  if (session) void preloadImagesAndUrlsForReviewSession(session);
  const reviewSession = session ?? getFallbackReviewSession(languageModule);
  store.dispatch(fetchReviewSessionSucceeded({ langPairCode, reviewSession }));
  return session;
};
