import type { ServiceContext } from '../serviceApi';
import { cardsOf, getCardSchedule, type StoredCard } from './deck';
import { isFrozen } from './deckPause';
import { ensureDeck } from './starterDeck';

/** What the learner has just made comes first, then what has waited longest. */
export const getDueCards = (context: ServiceContext): StoredCard[] => {
  ensureDeck(context);
  const today = context.now.toISODate();
  return cardsOf(context)
    .all()
    .filter((card) => !isFrozen(context, card))
    .map((card) => {
      const isJustMade = card.events.length === 0 && !card.isStarter;
      const due = getCardSchedule(card).next_scheduled ?? '';
      return { card, due, rank: (isJustMade ? '0' : '1') + due };
    })
    .filter(({ due }) => due <= today)
    .sort(
      (left, right) =>
        left.rank.localeCompare(right.rank) || left.card.position - right.card.position,
    )
    .map(({ card }) => card);
};
