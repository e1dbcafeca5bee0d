import type { LanguageModule } from '@tavrel/models';
import { createActor } from 'xstate';
import { initialize } from '../../src/app/initialize';
import { reviewMachine } from '../../src/features/review/reviewMachine';
import { toReviewSession } from '../../src/features/review/reviewSessionRecord';
import { reviewSession as samples } from '../../src/features/review/testSessions/reviewSession';
import { dummyAuthService } from '../../src/services/authServiceTypes';
import { initServiceClient } from '../../src/services/serviceClient';
import { updateAvailableLanguages } from '../../src/state/main';
import { updateUserLocalPreferences } from '../../src/state/preferences';
import {
  fetchReviewSessionSucceeded,
  markReviewIncorrectAsShown,
  markReviewRepetitionAsShown,
} from '../../src/state/reviewSession';
import { store } from '../../src/state/store';

const ROUNDS = 40;
/** Browsers round the time: one answer is too short to be measured alone. */
const ANSWERS_A_ROUND = 25;
const langPairCode = 'en-US_es-MX';
const language = {
  code: langPairCode,
  last_seed_date: '2024-01-01T00:00:00.000Z',
} as LanguageModule;

/** A review that runs in the real store, with its logics and its copy on the device. */
const startReview = (count: number) => {
  const cards = samples.flashcards;
  const flashcards = Array.from({ length: count }, (_, index) => ({
    ...cards[index % cards.length]!,
    id: `card ${index}`,
  }));
  const record = toReviewSession(language, { ...samples, flashcards });
  store.dispatch(fetchReviewSessionSucceeded({ langPairCode, reviewSession: record }));
  store.dispatch(markReviewIncorrectAsShown({ langPairCode }));
  store.dispatch(markReviewRepetitionAsShown({ langPairCode }));
  const parent = createActor(
    reviewMachine.provide({ actions: { navigateToReviewSession: () => {} } }),
    {
      snapshot: reviewMachine.resolveState({
        value: 'ready',
        context: { send: () => {}, sessionData: record },
      }),
    },
  ).start();
  parent.send({ type: 'START_REVIEW_SESSION' });
  const session = parent.getSnapshot().context.reviewSessionRef!;
  session.send({ type: 'START_REVIEW_SESSION', send: session.send, reviewSessionRef: session });
  return session;
};

/** The time of one answer, in milliseconds. */
const measureSession = async (count: number) => {
  const session = startReview(count);
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    const start = performance.now();
    for (let answer = 0; answer < ANSWERS_A_ROUND; answer += 1) {
      const card = session.getSnapshot().context.reviewQueue[0]!;
      session.send({ type: 'SUBMIT_ANSWER', answer: 'incorrect', answerMethod: 'button', card });
    }
    times.push((performance.now() - start) / ANSWERS_A_ROUND);
    // The requests and the copy on the device get their turn, as between two taps.
    await new Promise((resolve) => setTimeout(resolve, 60));
  }
  // Whatever else the machine does only adds to the time.
  return Math.min(...times);
};

const measureAnswers = async () => {
  console.warn = () => {};
  initialize();
  initServiceClient(dummyAuthService);
  store.dispatch(updateAvailableLanguages([language]));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: langPairCode }));
  return [await measureSession(20), await measureSession(1000)];
};

Object.assign(window, { measureAnswers });
