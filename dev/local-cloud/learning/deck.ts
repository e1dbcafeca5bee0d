import { randomUUID } from 'node:crypto';
import {
  type AnyFlashcardBackType,
  type AnyFlashcardType,
  type BasicBootcampSentence,
  type CustomTranslation,
  isAnyFlashcardType,
} from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { getContent } from './languageContent';
import { getSchedule, type ReviewEvent } from './schedule';

/** What a card was made from. The kinds are those under which pictures are chosen. */
export type CardSource = {
  kind:
    | 'custom_translation'
    | 'extended_word'
    | 'premade_flashcard_word'
    | 'sentence_word'
    | 'topic_sentence'
    | 'ugc_sentence'
    | 'word'
    | 'word_entry';
  id: string;
};

export type StoredBack = { id: string; type: AnyFlashcardBackType; source: CardSource };

export type StoredCard = {
  id: string;
  type: AnyFlashcardType;
  source: CardSource;
  backs?: StoredBack[];
  /** What the front of a card with backs asks for: a further back for the same text joins it. */
  frontText?: string;
  createdAt: string;
  /** Orders the cards that were made at one go. */
  position: number;
  isStarter?: boolean;
  /** Answers from before don't count: a card with a new back is new. */
  dueFrom: string;
  events: ReviewEvent[];
};

export type OwnSentence = BasicBootcampSentence & { picture?: string };
type OwnTranslation = CustomTranslation & { audioText: string };

type Stores = Pick<ServiceContext, 'store'>;

export const cardsOf = ({ store }: Stores) => store<StoredCard>('flashcards');
export const ownSentencesOf = ({ store }: Stores) => store<OwnSentence>('ownSentences');
export const ownTranslationsOf = ({ store }: Stores) => store<OwnTranslation>('ownTranslations');

export const getCardSchedule = ({ dueFrom, events }: StoredCard) => getSchedule(dueFrom, events);

const BACK_TYPES: readonly string[] = ['WORD_TO_PIC', 'WORD_TO_SENTENCE', 'WORD_TO_SENTENCE_ROOT'];

const isBackType = (type: string): type is AnyFlashcardBackType => BACK_TYPES.includes(type);

const getFrontText = (context: ServiceContext, type: AnyFlashcardBackType, source: CardSource) => {
  const { sentenceWordsById, wordsById } = getContent(context.langPairCode);
  const word = sentenceWordsById.get(source.id)?.word;
  if (word) {
    // A capital that only the start of a sentence gave would make a second card of the same word.
    const isRoot = word.text.toLowerCase() === word.root.toLowerCase();
    return isRoot || type === 'WORD_TO_SENTENCE_ROOT' ? word.root : word.text;
  }
  const known = wordsById.get(source.id)?.learn;
  return known ?? ownTranslationsOf(context).get(source.id)?.learn_txt ?? source.id;
};

/** The app calls a word by three names; its cards and pictures are the same. */
export const getSourceKey = ({ kind, id }: CardSource) =>
  `${kind === 'word_entry' || kind === 'extended_word' ? 'word' : kind}/${id}`;

const isSameSource = (left: CardSource, right: CardSource) =>
  left.id === right.id && getSourceKey(left) === getSourceKey(right);

/**
 * The ids of all words that the learner has a card for, by themselves or within a sentence. The cards
 * that everybody begins with count once they have been answered.
 */
export const getLearnedWordIds = (context: ServiceContext) => {
  const { sentenceWordsById, wordsById } = getContent(context.langPairCode);
  const sources = cardsOf(context)
    .all()
    .filter(({ events, isStarter }) => !isStarter || events.length > 0)
    .flatMap(({ source, backs = [] }) => [source, ...backs.map((back) => back.source)]);
  return new Set(
    sources.map(({ id }) => sentenceWordsById.get(id)?.word.rootId ?? wordsById.get(id)?.id ?? id),
  );
};

/** The ids of the words that have cards of their own. */
export const getWordsWithCards = (context: ServiceContext) => {
  const { wordsById } = getContent(context.langPairCode);
  const sources = cardsOf(context)
    .all()
    .flatMap(({ source, backs = [] }) => [source, ...backs.map((back) => back.source)]);
  return new Set(
    sources
      .filter((source) => getSourceKey(source).startsWith('word/'))
      .map(({ id }) => wordsById.get(id)?.id ?? id),
  );
};

type NewCards = {
  source: CardSource;
  /** Names of cards or of backs. */
  types: readonly string[];
  isStarter?: boolean;
};

/**
 * Makes the cards that aren't there yet and gives the ids of all. A back joins the card that asks for
 * the same text, which is then due again.
 */
export const createCards = (
  context: ServiceContext,
  { source, types, isStarter }: NewCards,
): string[] => {
  const cards = new Map(
    cardsOf(context)
      .all()
      .map((card) => [card.id, card]),
  );
  const now = context.now.toISO();
  const save = (card: StoredCard) => {
    cards.set(card.id, card);
    cardsOf(context).set(card.id, card);
    return card.id;
  };
  const add = (card: Pick<StoredCard, 'backs' | 'frontText' | 'type'>) =>
    save({
      ...card,
      id: randomUUID(),
      source,
      isStarter,
      createdAt: now,
      dueFrom: now,
      events: [],
      position: cards.size,
    });

  /** A card from the beginning becomes the learner's own when they make it too. */
  const keep = (card: StoredCard) =>
    card.isStarter && !isStarter
      ? save({ ...card, isStarter: undefined, createdAt: now })
      : card.id;

  const ids = types.map((type) => {
    if (isBackType(type)) {
      const frontText = getFrontText(context, type, source);
      const back = { id: randomUUID(), type, source };
      const card = [...cards.values()].find(
        (other) => other.type === 'WORD_TO_ANY' && other.frontText === frontText,
      );
      if (!card) return add({ type: 'WORD_TO_ANY', frontText, backs: [back] });
      const backs = card.backs ?? [];
      if (!backs.some((other) => other.type === type && isSameSource(other.source, source))) {
        return save({
          ...card,
          backs: [...backs, back],
          dueFrom: now,
          events: [],
          isStarter: card.isStarter && isStarter,
          createdAt: card.isStarter && !isStarter ? now : card.createdAt,
        });
      }
      return keep(card);
    }
    if (!isAnyFlashcardType(type)) throw new Error(`There are no flashcards of type ${type}`);
    const existing = [...cards.values()].find(
      (other) => other.type === type && isSameSource(other.source, source),
    );
    if (existing) return keep(existing);
    const hasBack = type === 'UGC_WORD_TO_SENTENCE' || type === 'UGC_WORD_TO_SENTENCE_ROOT';
    return add({ type, backs: hasBack ? [{ id: randomUUID(), type, source }] : undefined });
  });
  return [...new Set(ids)];
};
