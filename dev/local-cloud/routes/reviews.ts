/*
 * Runs a review from the choice of cards to the totals afterwards. Answers and undos aren't
 * applied to a card here: they are added to its list of events, and the learning modules read the
 * cards when they choose the next session. Finished reviews and their statistics have stores of
 * their own, which the metrics route adds up.
 */
import { PATH, type ReviewCompletionStatsData, type ReviewSessionMetrics } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { cardsOf } from '../learning/deck';
import { isFrozen } from '../learning/deckPause';
import { chooseSessionCards } from '../learning/dueCards';
import type { ReviewEvent } from '../learning/schedule';
import { createFlashcardBuilder } from '../learning/sessionFlashcards';
import { ensureDeck } from '../learning/starterDeck';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const SESSION_SIZE = 12;

const AnswerSchema = z.object({
  answer: z.enum(['correct', 'incorrect']),
  shouldUpdate: z.boolean(),
});
const StatsSchema = z.object({
  answeredCorrectFlashcards: z.number().int().min(0),
  completedAt: z.string().datetime({ offset: true }),
  totalFlashcards: z.number().int().min(0),
});

/**
 * The card is replaced by a copy with one more event, and earlier events are left as they are. An
 * undo is an event too, so it removes nothing. An event counts as a repeat when both its kind and
 * its sending time are there already, so an answer and an undo sent at the same moment are both
 * kept.
 */
const addEvent = ({ params, sentAt, store }: ServiceContext, event: ReviewEvent) => {
  const cards = cardsOf({ store });
  const card = cards.get(params.id!);
  if (!card) throw new HttpError(404, 'There is no such flashcard.');
  // The app sends again what it has had no answer to.
  if (card.events.some((had) => (had.sentAt ?? had.at) === sentAt && had.kind === event.kind))
    return;
  // The sending time is stored only where it differs from the event's own time. The check for
  // repeats relies on this when it falls back to "at".
  const added = event.at === sentAt ? event : { ...event, sentAt };
  cards.set(card.id, { ...card, events: [...card.events, added] });
};

const statsOf = ({ store }: ServiceContext) => store<ReviewCompletionStatsData>('reviewStats');
const completionsOf = ({ store }: ServiceContext) => store<{ at: string }>('completedReviews');

export const routes: ServiceRoute[] = [
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_REVIEW_SESSION,
    handler: (context) => {
      const session = createFlashcardBuilder(context).buildSession(
        chooseSessionCards(context, SESSION_SIZE),
      );
      // An empty session is answered with 404, so the app never gets a session without cards.
      if (session.flashcards.length === 0) throw new HttpError(404, 'Nothing is due.');
      return session;
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_SUBMIT_ANSWER,
    handler: (context) => {
      const { answer, shouldUpdate } = AnswerSchema.parse(context.body);
      const at = context.now.toISO();
      return addEvent(context, { kind: 'answer', at, answer, movesDate: shouldUpdate });
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_UNDO_ANSWER,
    handler: (context) => addEvent(context, { kind: 'undo', at: context.now.toISO() }),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_REVIEW_SESSION_COMPLETED,
    handler: (context) => {
      const at = context.now.toISO();
      // The sending time is the key, and an entry that is there stays as it is. A completion sent
      // twice thus counts once in the metrics.
      completionsOf(context).update(context.sentAt, (before) => before ?? { at });
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.CREATE_REVIEW_SESSION_STATS,
    handler: (context) => {
      const stats = StatsSchema.parse(context.body);
      // Statistics with the same completion time share one entry, so sending them again doesn't
      // raise the sums.
      statsOf(context).set(stats.completedAt, stats);
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_REVIEW_SESSION_METRICS,
    handler: (context): ReviewSessionMetrics => {
      // The deck has to be there before its cards are counted below.
      ensureDeck(context);
      const stats = statsOf(context).all();
      // Two sessions of 12 and 8 cards give 20 in total; without any sessions the sum is 0.
      const sum = (key: 'answeredCorrectFlashcards' | 'totalFlashcards') =>
        stats.reduce((total, entry) => total + entry[key], 0);
      return {
        numberOfCompletedReviews: completionsOf(context).keys().length,
        reviewTotalFlashcardsAnswered: sum('totalFlashcards'),
        reviewTotalFlashcardsCorrectlyAnswered: sum('answeredCorrectFlashcards'),
        totalLanguageFlashcards: cardsOf(context)
          .all()
          .filter((card) => !isFrozen(context, card)).length,
      };
    },
  },
];
