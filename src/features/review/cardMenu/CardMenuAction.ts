import type { AnySentence } from '@tavrel/models';
import type { CardOrBack } from '#/features/flashcards/content/cardRecords';
import type { ReviewSessionEvent } from '../reviewSessionEvents';

/** What a choice from a card's menu works on, and how it answers the session. */
export type CardMenuAction = {
  cardOrBack: CardOrBack | undefined;
  send: (event: ReviewSessionEvent) => void;
  sentences: readonly AnySentence[];
};
