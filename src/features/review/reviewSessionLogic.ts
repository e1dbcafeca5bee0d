/*
 * Ties the stored review session to the actions that should change it. A session that enters the
 * store has its card lists and history written anew, and actions announcing new flashcards trigger
 * another retrieval unless a review is under way. The two test actions build a session from the
 * language module and dispatch it as a fetched one, so it passes through the same reset as a real
 * session.
 */
import type { LanguageModule } from '@tavrel/models';
import { bug } from '#/services/debugTrace';
import {
  flashcardsCreatedFromCustomTranslation,
  flashcardsCreatedFromDeepLink,
  flashcardsCreatedFromSeeItLearnIt,
  flashcardsCreatedFromTopicSentence,
} from '#/state/commonActions';
import { flashcardsCreated } from '#/state/dailyGoals';
import { pronunciationFlashcardsCreated } from '#/state/learn';
import { createLogic, type Logic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  fetchReviewSessionSucceeded,
  injectTestMinimalPairModalsReviewSession,
  injectTestReviewSession,
  type ReviewSessionRecord,
  updateReviewSessionFlashcards,
} from '#/state/reviewSession';
import { clearAnswerFlashcardPromises } from './answerRequests';
import { fetchLanguageModule } from './fetchLanguageModule';
import { outdateRequestedSessionsLogic, retrieveReviewSession } from './retrieveReviewSession';
import { selectReviewSessionStateForCurrentLanguage } from './reviewSessionSelectors';

type BuildSession = (language: LanguageModule) => ReviewSessionRecord;
type TestSessions = typeof import('./testSessions/testReviewSessions');

const injectSession = (
  type: typeof injectTestReviewSession.type,
  choose: (sessions: TestSessions) => BuildSession,
) =>
  createLogic({
    type,
    process: async ({ getState }, dispatch) => {
      const langPairCode = selectUserLanguagePairCode(getState());
      // A missing language pair code is an error, while a missing language module below just ends
      // the injection without a dispatch.
      if (!langPairCode) throw new Error('Language pair code not set');
      const language = await fetchLanguageModule(langPairCode);
      if (!language) return;
      // Fetched by whoever wants one: learners never need them.
      const buildSession = choose(await import('./testSessions/testReviewSessions'));
      const reviewSession = buildSession(language);
      dispatch(fetchReviewSessionSucceeded({ langPairCode, reviewSession }));
    },
  });

export const reviewSessionLogic: readonly Logic[] = [
  outdateRequestedSessionsLogic,
  // Whatever enters the store as a new session starts afresh, also one that comes with a history.
  createLogic({
    type: fetchReviewSessionSucceeded.type,
    process: ({ action }, dispatch) => {
      const { langPairCode, reviewSession } = action.payload;
      const { flashcards } = reviewSession;
      // The remaining cards become the whole set too. A record that arrives with 10 cards in
      // allFlashcards and 6 in flashcards is dispatched with 6 in both and an empty history, so
      // earlier answers no longer count.
      dispatch(
        updateReviewSessionFlashcards({
          allFlashcards: flashcards,
          flashcardHistory: [],
          flashcards,
          langPairCode,
        }),
      );
      clearAnswerFlashcardPromises();
    },
  }),
  injectSession(
    injectTestMinimalPairModalsReviewSession.type,
    (sessions) => sessions.getMinimalPairModalTestReviewSession,
  ),
  injectSession(injectTestReviewSession.type, (sessions) => sessions.getTestReviewSession),
  createLogic<unknown>({
    type: [
      flashcardsCreated.type,
      flashcardsCreatedFromSeeItLearnIt.type,
      flashcardsCreatedFromCustomTranslation.type,
      flashcardsCreatedFromDeepLink.type,
      pronunciationFlashcardsCreated.type,
      flashcardsCreatedFromTopicSentence.type,
    ],
    latest: true,
    process: async ({ getState }) => {
      // Cards may be made from within a review, whose session must stay as it is.
      if (selectReviewSessionStateForCurrentLanguage(getState()) === 'reviewing') return;
      // The catch ends a failed retrieval as a trace, so process itself still resolves and the
      // action that announced the cards is not affected.
      await retrieveReviewSession().catch((error) =>
        bug('Error occurred when fetching review session after creating flashcards', error),
      );
    },
  }),
];
