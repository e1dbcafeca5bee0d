/*
 * Gives review tests a store and a scripted service behind the mocked service clients. Starting a
 * store resets the shared service object and points the mocks at it; apart from getLanguage, their
 * calls then run through one helper that records the call, waits if it is held back, and fails or
 * answers. Tests set failures, holds and cards done elsewhere after starting the store, because
 * the start wipes them. A test must mock both service client modules itself with jest.mock.
 */
import type { AnyFlashcard, LanguageModule } from '@tavrel/models';
import { waitFor } from 'xstate';
import {
  createCompleteReviewSessionStats,
  getLanguage,
  reportReviewSessionCompletion,
} from '#/services/olderServiceClient';
import { invokeInServer } from '#/services/serviceClient';
import { updateAvailableLanguages } from '#/state/main';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { reviewSessionLogic } from './reviewSessionLogic';
import { reviewSession } from './testSessions/reviewSession';
import { getFlashcards } from './testSessions/testReviewSessions';

export const sampleSentences = reviewSession.sentences;
export const sampleCard = (type: AnyFlashcard['type'], id: string = type): AnyFlashcard => ({
  ...getFlashcards(type)[0]!,
  id,
});

export const pair = 'en-US_es-MX';
export const language = {
  code: pair,
  last_seed_date: '2024-01-01T00:00:00.000Z',
} as LanguageModule;
const sample = (id: string) => sampleCard('PIC_TO_WORD', id);
/**
 * These cards differ in nothing but their id, so a test can tell them apart by it.
 */
export const [a, b, c, d, e] = [sample('a'), sample('b'), sample('c'), sample('d'), sample('e')];

/** What a service did, in order, and what it answers next. */
export const service = {
  calls: [] as unknown[][],
  sessions: [] as AnyFlashcard[][],
  hasSuspendedCards: false,
  /** Cards that are due no more, since another device has sent answers. */
  doneElsewhere: [] as string[],
  fail: {} as Record<string, unknown>,
  /** Calls that are answered only when these promises are. */
  hold: {} as Record<string, Promise<void>>,
};

/** Answers the function that lets the held back calls go on; later ones are quick again. */
export const holdBack = (name: string): (() => Promise<void>) => {
  // A promise runs its executor at once, so letGo is set before the returned function can be
  // called.
  let letGo!: () => void;
  service.hold[name] = new Promise((resolve) => {
    letGo = resolve;
  });
  return async () => {
    letGo();
    // Resolving only queues the waiting code; the 50 ms let it run before the test looks at the
    // outcome.
    await new Promise((resolve) => setTimeout(resolve, 50));
  };
};

const answer = async (name: string, result?: unknown, details?: unknown) => {
  // Recorded before the wait, so calls that are held back or fail show up as well.
  service.calls.push(details ? [name, details] : [name]);
  await service.hold[name];
  // Checked after the hold, so a test can still decide on a failure while the call is waiting.
  if (service.fail[name]) throw service.fail[name];
  return result;
};

/** A learner of Spanish, for whom the service has sessions ready. */
export const startReviewStore = (...sessions: AnyFlashcard[][]) => {
  // Fills the same object instead of replacing it, since tests hold an import of it.
  Object.assign(service, { calls: [], sessions, doneElsewhere: [], fail: {}, hold: {} });
  service.hasSuspendedCards = false;
  jest.mocked(getLanguage).mockImplementation(async () => language);
  jest
    .mocked(reportReviewSessionCompletion)
    .mockImplementation(() => answer('reportReviewSessionCompletion'));
  jest
    .mocked(createCompleteReviewSessionStats)
    .mockImplementation((stats) => answer('stats', undefined, stats));
  jest.mocked(invokeInServer).mockImplementation((async (name: string, options: never) => {
    const { params } = options as {
      params: { id?: string; answer?: string; flashcardIds?: string[]; shouldUpdate?: boolean };
    };
    // Any call with flashcardIds is taken for a question about schedules, whatever its name. Ids
    // in doneElsewhere get a date far ahead, the others one in the past.
    if (params.flashcardIds) {
      const schedules = params.flashcardIds.map((id) => ({
        id,
        next_scheduled: service.doneElsewhere.includes(id) ? '2999-01-01' : '2024-01-01',
      }));
      return answer(name, schedules);
    }
    if (name === 'getHasFrozenFlashcards') return answer(name, service.hasSuspendedCards);
    if (name !== 'createReviewSession') return answer(name, undefined, params);
    // The session is taken before the call can fail or wait, so a failed attempt uses one up too.
    // When none are left, the answer is a session without cards.
    const flashcards = service.sessions.shift() ?? [];
    return answer(name, { flashcards, sentences: sampleSentences, tags: [] });
  }) as never);
  const { store, seen } = startAppStore(reviewSessionLogic);
  store.dispatch(updateAvailableLanguages([language]));
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: pair }));
  // Drops what the two set-up dispatches left behind; emptying in place keeps the array that is
  // handed out.
  seen.length = 0;
  return { store, seen };
};

/**
 * Matches only a state whose value is a plain string, as a nested state has an object for its
 * value. Rejects after two seconds.
 */
export const reach = (actor: Parameters<typeof waitFor>[0], state: string) =>
  waitFor(actor, (snapshot) => (snapshot as { value: unknown }).value === state, { timeout: 2000 });
