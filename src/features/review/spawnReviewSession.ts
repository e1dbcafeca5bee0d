import type { AnyFlashcard, AnySentence } from '@tavrel/models';
import type { Spawner } from 'xstate';
import { flashcardsToReviewQueue } from './reviewQueue';
import { type ReviewSessionActorRef, reviewSessionMachine } from './reviewSessionMachine';

/** Starts a short practice run; give it the `spawn` of the machine that runs it. */
export const spawnReviewSession = ({
  flashcards,
  sentences,
  spawn,
}: {
  flashcards: readonly AnyFlashcard[];
  sentences: AnySentence[];
  // A spawner belongs to its own machine's actors, which differ from caller to caller.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  spawn: Spawner<any>;
}): ReviewSessionActorRef =>
  spawn(reviewSessionMachine, {
    id: 'reviewSession',
    input: { reviewQueue: flashcardsToReviewQueue(flashcards), sentences },
  });
