import type { ServiceContext } from '../serviceApi';
import { cardsOf, getCardSchedule, getSourceKey, type StoredCard } from './deck';
import { isFrozen } from './deckPause';
import { getContent } from './languageContent';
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

/** What a card shows: the sentences and words that another card may ask for. */
const getSubjects = (
  { langPairCode }: ServiceContext,
  { source, backs = [] }: StoredCard,
): string[] => {
  const { sentenceWordsById } = getContent(langPairCode);
  return [source, ...backs.map((back) => back.source)].flatMap((each) => {
    const found = sentenceWordsById.get(each.id);
    return found
      ? [`sentence/${found.sentence.id}`, `word/${found.word.rootId ?? found.word.id}`]
      : getSourceKey(each);
  });
};

/** Puts a card where those that would give it away are farthest. */
const insertApart = <Entry>(
  entries: readonly Entry[],
  added: Entry,
  areAlike: (left: Entry, right: Entry) => boolean,
): Entry[] => {
  const alike = entries.flatMap((entry, place) => (areAlike(entry, added) ? place : []));
  const getDistance = (place: number) =>
    Math.min(...alike.map((other) => (other < place ? place - other : other - place + 1)));
  let best = entries.length;
  for (let place = entries.length - 1; place >= 0; place--) {
    if (getDistance(place) > getDistance(best)) best = place;
  }
  return entries.toSpliced(best, 0, added);
};

/**
 * The due cards to review next. One card would give away the answer to another of the same sentence
 * or word, so these wait until nothing else is due, and what was reviewed today waits as well.
 */
export const chooseSessionCards = (context: ServiceContext, size: number): StoredCard[] => {
  let left = getDueCards(context).map((card) => ({
    card,
    due: getCardSchedule(card).next_scheduled,
    subjects: getSubjects(context, card),
  }));
  type Entry = (typeof left)[number];
  let chosen: Entry[] = [];
  const areAlike = (one: Entry, other: Entry) =>
    one.subjects.some((subject) => other.subjects.includes(subject));

  /** The cards of a word are mostly due on one day: in turns, they make a session varied. */
  const vary = (entry: Entry, seen: Set<string>) => {
    const countType = ({ card }: Entry) =>
      chosen.filter((other) => other.card.type === card.type).length;
    return left
      .filter(
        (other) =>
          other.due === entry.due &&
          areAlike(other, entry) &&
          !other.subjects.some((subject) => seen.has(subject)),
      )
      .reduce((best, other) => (countType(other) < countType(best) ? other : best), entry);
  };

  const takeUnseen = (seen: Set<string>) => {
    const taken = new Set<Entry>();
    for (const next of left) {
      if (chosen.length === size) break;
      if (next.subjects.some((subject) => seen.has(subject))) continue;
      const entry = vary(next, seen);
      for (const subject of entry.subjects) seen.add(subject);
      chosen = insertApart(chosen, entry, areAlike);
      taken.add(entry);
    }
    left = left.filter((entry) => !taken.has(entry));
  };

  const today = context.now.toISODate();
  const reviewedToday = cardsOf(context)
    .all()
    .filter(({ events }) => events.at(-1)?.kind === 'answer' && events.at(-1)!.at.startsWith(today))
    .flatMap((card) => getSubjects(context, card));
  takeUnseen(new Set(reviewedToday));
  takeUnseen(new Set(chosen.flatMap(({ subjects }) => subjects)));
  while (chosen.length < size && left.length > 0) takeUnseen(new Set());
  return chosen.map(({ card }) => card);
};
