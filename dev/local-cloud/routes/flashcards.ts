import {
  type BasicFlashcardInfo,
  type MyFlashcardEntry,
  PATH,
  type SentenceWord,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { type CardSource, cardsOf, getCardSchedule } from '../learning/deck';
import { freezeCards, hasFrozenCards, unfreezeCards } from '../learning/deckPause';
import { createFlashcardBuilder } from '../learning/sessionFlashcards';
import { ensureDeck } from '../learning/starterDeck';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

/** One entry a word, with all its cards; pronunciation cards have a place of their own in the app. */
const listEntries = (context: ServiceContext): MyFlashcardEntry[] => {
  const { buildSession } = createFlashcardBuilder(context);
  const cards = cardsOf(context)
    .all()
    .filter(({ source }) => source.kind !== 'premade_flashcard_word')
    .sort(
      (left, right) =>
        Date.parse(right.createdAt) - Date.parse(left.createdAt) || left.position - right.position,
    );
  const { flashcards, sentences } = buildSession(cards);
  const entries = new Map<string, MyFlashcardEntry>();
  for (const card of flashcards) {
    const records: object[] = 'backs' in card ? [card, ...card.backs] : [card];
    for (const record of records) {
      const fields = record as Record<string, string | undefined> & {
        sentence_word?: SentenceWord;
      };
      const sentence = sentences.find(({ id }) => id === fields.sentence_id);
      const word = fields.sentence_word;
      const learnText = word?.learn_txt ?? fields.word_learn_txt ?? fields.sentence_learn_txt;
      if (!learnText) continue;
      const knownText = word?.known_txt ?? fields.word_known_txt ?? fields.sentence_known_txt;
      const key = learnText.toLowerCase();
      const entry = entries.get(key) ?? { flashcardIds: [], id: card.id, knownText: [], learnText };
      entries.set(key, {
        ...entry,
        flashcardIds: [...new Set([...entry.flashcardIds, card.id])],
        gender: entry.gender ?? fields.word_learn_gender ?? word?.tags?.[0]?.text,
        ipa: entry.ipa ?? fields.word_ipa_txt,
        knownText: [...new Set([...entry.knownText, ...(knownText ? [knownText] : [])])],
        reading: entry.reading ?? fields.word_learn_reading ?? word?.reading,
        sentenceAudioUrl:
          entry.sentenceAudioUrl ?? sentence?.audio_url ?? fields.sentence_audio_url,
        sentenceKnownText: entry.sentenceKnownText ?? sentence?.known_txt,
        sentenceLearnText: entry.sentenceLearnText ?? sentence?.learn_txt,
        wordAudioUrl: entry.wordAudioUrl ?? fields.word_audio_url,
      });
    }
  }
  return [...entries.values()];
};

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
      const { limit, offset } = z
        .object({ limit: z.coerce.number().min(0), offset: z.coerce.number().min(0) })
        .parse(context.query);
      return listEntries(context).slice(offset, offset + limit);
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_SCHEDULING_GET,
    handler: (context): BasicFlashcardInfo[] =>
      context.queryList('ids').flatMap((id) => {
        const card = cardsOf(context).get(id);
        if (!card) return [];
        const { source, type } = card;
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
      const isWanted = ({ id }: { id: string }) => id === context.params.id;
      const card = cards.all().find(({ backs }) => backs?.some(isWanted));
      if (!card) throw new HttpError(404, 'There is no such back.');
      const backs = card.backs!.filter((back) => !isWanted(back));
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
