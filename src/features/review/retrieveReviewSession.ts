import type { LanguageModule } from '@tavrel/models';
import { invokeInServer } from '#/services/serviceClient';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { fetchReviewSessionSucceeded, type ReviewSessionRecord } from '#/state/reviewSession';
import { store } from '#/state/store';
import { deliverReviewMessages } from './answerRequests';
import { fetchLanguageModule } from './fetchLanguageModule';
import { acceptNotFoundError } from './notFoundErrors';
import { preloadImagesAndUrlsForReviewSession } from './preloadReviewMedia';
import {
  getFallbackReviewSession,
  isReviewSessionValid,
  toReviewSession,
} from './reviewSessionRecord';
import { selectGetCachedReviewSession } from './reviewSessionSelectors';

/** A fresh session, or nothing when nothing is due. */
export const getNewReviewSession = async (
  languageModule: LanguageModule,
): Promise<ReviewSessionRecord | undefined> => {
  // Else the service would hand out again what was answered without a connection.
  await deliverReviewMessages();
  const params = { langPairCode: languageModule.code };
  const data = await acceptNotFoundError(invokeInServer('createReviewSession', { params }));
  const record = data && toReviewSession(languageModule, data);
  return isReviewSessionValid(languageModule, record) ? record : undefined;
};

/**
 * The session to offer: the stored one while it may go on, else a fresh one, which is stored.
 * Nothing when nothing is due.
 */
export const retrieveReviewSession = async ({
  forceReload = false,
} = {}): Promise<ReviewSessionRecord | undefined> => {
  const state = store.getState();
  const langPairCode = selectUserLanguagePairCode(state);
  if (!langPairCode) return undefined;
  const languageModule = await fetchLanguageModule(langPairCode);
  if (!languageModule) throw new Error(`The language ${langPairCode} could not be loaded`);

  const cached = forceReload ? undefined : selectGetCachedReviewSession(state)(languageModule);
  const session = cached ?? (await getNewReviewSession(languageModule));
  if (session) void preloadImagesAndUrlsForReviewSession(session);
  if (!cached) {
    const reviewSession = session ?? getFallbackReviewSession(languageModule);
    store.dispatch(fetchReviewSessionSucceeded({ langPairCode, reviewSession }));
  }
  return session;
};
