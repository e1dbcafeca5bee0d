/*
 * Lists, looks up, deletes and pauses the cards in a learner's deck. The handlers for schedules
 * and deletions work directly on cardsOf, while listing and pausing are left to the learning
 * modules.
 */
import { type BasicFlashcardInfo, PATH } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { type CardSource, cardsOf, getCardSchedule } from '../learning/deck';
import { freezeCards, hasFrozenCards, unfreezeCards } from '../learning/deckPause';
import { listDeckEntries } from '../learning/listDeckEntries';
import { ensureDeck } from '../learning/starterDeck';
import type { ServiceRoute } from '../serviceApi';

/**
 * Names the response field that carries a card's source id. The Record type makes the compiler ask
 * for an entry when a new kind is added.
 */
const sourceIdNames: Record<CardSource['kind'], keyof BasicFlashcardInfo> = {
  custom_translation: 'customTranslationId',
  extended_word: 'extendedWordId',
  premade_flashcard_word: 'premadeFlashcardWordId',
  sentence_word: 'sentenceWordId',
  topic_sentence: 'topicSentenceId',
  ugc_sentence: 'ugcFlashcardId',
  word: 'wordId',
  word_entry: 'wordEntryId',
};

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.MY_FLASHCARD_ENTRIES,
    handler: (context) => {
      ensureDeck(context);
      // Query values are text, so '20' is turned into 20. A missing or negative value is refused.
      const { limit, offset } = z
        .object({ limit: z.coerce.number().min(0), offset: z.coerce.number().min(0) })
        .parse(context.query);
      return listDeckEntries(context, offset, limit);
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_SCHEDULING_GET,
    handler: (context): BasicFlashcardInfo[] =>
      context.queryList('ids').flatMap((id) => {
        const card = cardsOf(context).get(id);
        // Unknown ids are skipped, so the answer can be shorter than the list asked for.
        if (!card) return [];
        const { source, type } = card;
        // The computed key depends on the kind: a card made from word 'w' gets wordId: 'w'.
        return [
          { ...getCardSchedule(card), id, typeName: type, [sourceIdNames[source.kind]]: source.id },
        ];
      }),
  },
  {
    method: 'DELETE',
    path: PATH.LANGUAGE_PREFIX + PATH.DELETE_FLASHCARD,
    handler: (context) => {
      const cards = cardsOf(context);
      if (!cards.has(context.params.id!)) throw new HttpError(404, 'There is no such flashcard.');
      cards.delete(context.params.id!);
    },
  },
  {
    method: 'DELETE',
    path: PATH.LANGUAGE_PREFIX + PATH.DELETE_FLASHCARD_BACK,
    handler: (context) => {
      const cards = cardsOf(context);
      // The parameter is the id of a back, so the card that holds it has to be searched for.
      const isWanted = ({ id }: { id: string }) => id === context.params.id;
      const card = cards.all().find(({ backs }) => backs?.some(isWanted));
      if (!card) throw new HttpError(404, 'There is no such back.');
      const backs = card.backs!.filter((back) => !isWanted(back));
      // A card can't be left without backs: of two, the first deletion keeps the card with one,
      // the second removes it.
      if (backs.length > 0) cards.set(card.id, { ...card, backs });
      else cards.delete(card.id);
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_FREEZE,
    handler: freezeCards,
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_UNFREEZE,
    handler: unfreezeCards,
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_HAS_FROZEN_FLASHCARDS,
    handler: hasFrozenCards,
  },
];
