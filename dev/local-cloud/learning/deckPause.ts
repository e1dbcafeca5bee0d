import type { ServiceContext } from '../serviceApi';
import { cardsOf, type StoredCard } from './deck';
import { ensureDeck } from './starterDeck';

const KEY = 'pause';
const pauseOf = ({ store }: ServiceContext) => store<{ frozenAt: string }>('deckPause');

/** Cards made after the others were suspended are reviewed as usual. */
export const isFrozen = (context: ServiceContext, { createdAt }: StoredCard) => {
  const pause = pauseOf(context).get(KEY);
  return pause !== undefined && Date.parse(createdAt) <= Date.parse(pause.frozenAt);
};

export const hasFrozenCards = (context: ServiceContext) =>
  cardsOf(context)
    .all()
    .some((card) => isFrozen(context, card));

export const freezeCards = (context: ServiceContext) => {
  // Whoever has never reviewed suspends the first cards, too.
  ensureDeck(context);
  pauseOf(context).set(KEY, { frozenAt: context.now.toISO() });
};

export const unfreezeCards = (context: ServiceContext) => pauseOf(context).delete(KEY);
