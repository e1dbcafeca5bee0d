/*
 * Serves one sentence with the learner's progress on its words, explains its grammar, and records
 * words as known or skipped. Progress is joined from two places: the cards show what has been made
 * of a word, and the word statuses show what the learner marked. What the last route writes to the
 * statuses, the first one reads.
 */
import { type AnySentenceWordSentenceWithSentenceWordStatus, PATH } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { cardsOf, type StoredBack, type StoredCard } from '../learning/deck';
import { explainSentence } from '../learning/explainSentence';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import { toSentence } from '../learning/records';
import { wordStatusesOf } from '../learning/wordStatuses';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

/**
 * Only a literal true is taken, so a mark can't be withdrawn by sending false. A body with both
 * marks fits the first shape, which drops "skipped" and keeps "known".
 */
const StatusSchema = z.object({
  status: z.object({ known: z.literal(true) }).or(z.object({ skipped: z.literal(true) })),
});

/** A sentence with what the learner has of each of its words; nothing when there is no such one. */
const getSentenceWithStatuses = (
  context: ServiceContext,
  id: string,
): AnySentenceWordSentenceWithSentenceWordStatus | undefined => {
  const content = getContent(context.langPairCode);
  const found = content.sentencesById.get(id);
  if (!found) return undefined;
  const media = createMedia(context.link, context.langPairCode);
  const sentence = toSentence(found, media, content.tags);
  // A card with several backs counts by its backs, each with its own source and type. Looking at
  // the card alone would miss the words behind them.
  const made = cardsOf(context)
    .all()
    .flatMap((card): Pick<StoredCard | StoredBack, 'source' | 'type'>[] => card.backs ?? [card]);
  const sentenceWords = sentence.sentence_words.map((word) => {
    // Cards are matched by the word's own id, but the status below by its root. A mark therefore
    // shows at every word with the same root, while a card shows only where its source is this
    // word. The ending of a card's type then tells root cards from the others, and a word can have
    // both.
    const types = made.filter(({ source }) => source.id === word.id).map(({ type }) => type);
    const status = wordStatusesOf(context).get(word.root_word_id);
    return {
      ...word,
      marked_known: status?.known === true,
      marked_skipped: status?.skipped === true,
      root_word_card_exists: types.some((type) => type.endsWith('_ROOT')),
      sentence_word_card_exists: types.some((type) => !type.endsWith('_ROOT')),
    };
  });
  return {
    ...sentence,
    sentence_words: sentenceWords,
  } as AnySentenceWordSentenceWithSentenceWordStatus;
};

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.SENTENCE,
    handler: (context) => getSentenceWithStatuses(context, context.params.id!),
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.SPECIAL_WORD_SENTENCE_GRAMMAR,
    handler: ({ langPairCode, params }) => {
      const sentence = getContent(langPairCode).sentencesById.get(params.id!);
      if (!sentence) throw new HttpError(404, 'There is no such sentence.');
      return explainSentence(langPairCode, sentence);
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.WORD_STATUS,
    handler: (context) => {
      const { status } = StatusSchema.parse(context.body);
      // The status is stored under the id in the path, which has to be a root word's id for the
      // lookup above to find it.
      wordStatusesOf(context).set(context.params.id!, status);
    },
  },
];
