/*
 * Gives a new learner the first cards, once for each deck. Each row of a starter table names a
 * kind of content, a key and the card types to make; the finders below turn the key into the id
 * that the language's content uses, and createCards does the rest. A mark in the store keeps later
 * calls from dealing the cards again.
 */
import type { ServiceContext } from '../serviceApi';
import { type CardSource, createCards } from './deck';
import { getContent, type LanguageContent } from './languageContent';
import { readTable } from './readTable';

type Find = (content: LanguageContent, key: string) => string | undefined;

/**
 * The names here are the values allowed in the table's from column.
 */
const find: Record<string, { kind: CardSource['kind']; find: Find }> = {
  word: {
    kind: 'word',
    find: ({ words }, key) => words.find((word) => word.key === key)?.id,
  },
  sentence: {
    kind: 'sentence_word',
    // The card is about the taught word, so the id is that word's and not the sentence's.
    find: ({ sentences }, key) =>
      sentences.find(({ taught }) => taught.key === key)?.words.find(({ isTaught }) => isTaught)
        ?.id,
  },
  coaching: {
    kind: 'ugc_sentence',
    find: ({ coachingSentences }, key) => coachingSentences.find((each) => each.key === key)?.id,
  },
  topic: {
    kind: 'topic_sentence',
    find: ({ topicSentences }, key) => topicSentences.find((each) => each.key === key)?.id,
  },
  /** The first, second... card of its type. */
  pronunciation: {
    kind: 'premade_flashcard_word',
    find: ({ pronunciationSets }, key) => {
      const [type, place] = key.split(' ');
      const cards = pronunciationSets
        .flatMap((set) => set.cards)
        .filter((card) => card.type === type);
      // Places count from 1 across all sets: 'MINIMAL_PAIR 2' takes index 1 among the cards of
      // that type. A place beyond the last gives undefined, and the row is skipped.
      const card = cards[Number(place) - 1];
      return card && String(card.id);
    },
  },
};

/**
 * The first cards of a new learner, so that there is something to review from the first minute. What
 * a language has no content for is left out.
 */
export const ensureDeck = (context: ServiceContext) => {
  const marks = context.store<{ at: string }>('deck');
  if (marks.has('started')) return;
  marks.set('started', { at: context.now.toISO() });
  const content = getContent(context.langPairCode);
  // A language's own table replaces the common one entirely; the two are not joined.
  const own = readTable(context.langPairCode, 'starter.tsv');
  for (const row of own.length ? own : readTable('starter.tsv')) {
    const { kind, find: findId } = find[row.from!]!;
    const id = findId(content, row.key!);
    if (id)
      createCards(context, { source: { kind, id }, types: row.types!.split(' '), isStarter: true });
  }
};
