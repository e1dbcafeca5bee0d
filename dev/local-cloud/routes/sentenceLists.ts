/*
 * Lists sentences together with the number of cards the learner has of each. Topic sentences come
 * from the content alone, while the coaching list joins the learner's own sentences with those of
 * the content. Both lists count cards through the same helper, by the kind of their source. All
 * routes here only answer GET requests.
 */
import {
  type BootcampSentenceWithFlashcardsCount,
  PATH,
  type TopicSentenceWithFlashcardsCount,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { type CardSource, cardsOf, ownSentencesOf } from '../learning/deck';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import { coachingToOwnSentence, toBootcampSentence } from '../learning/records';
import { ensureDeck } from '../learning/starterDeck';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

/**
 * Query values arrive as text, hence the coercion. Neither limit nor offset has a default, so a
 * request that lacks one is refused.
 */
const CoachingListSchema = z.object({
  limit: z.coerce.number().int().min(1),
  listType: z.enum(['doesNotHaveFlashcards', 'haveFlashcards']),
  offset: z.coerce.number().int().min(0),
});

/** How many cards the learner has of each sentence of a kind. */
const countCards = (context: ServiceContext, kind: CardSource['kind']) => {
  // The deck is made sure of first, so that the cards everybody begins with are counted too.
  ensureDeck(context);
  const counts = new Map<string, number>();
  for (const { source } of cardsOf(context).all()) {
    if (source.kind === kind) counts.set(source.id, (counts.get(source.id) ?? 0) + 1);
  }
  // Sentences without cards have no entry, rather than a 0. The coaching list relies on this when
  // it asks only whether an id is there.
  return counts;
};

/**
 * A Set keeps the order of first appearance, so topics come in the order of the content.
 */
const listTopics = ({ langPairCode }: ServiceContext): string[] => [
  ...new Set(getContent(langPairCode).topicSentences.map(({ topic }) => topic)),
];

const listTopicSentences = (context: ServiceContext): TopicSentenceWithFlashcardsCount[] => {
  const media = createMedia(context.link, context.langPairCode);
  const counts = countCards(context, 'topic_sentence');
  const sentences = getContent(context.langPairCode).topicSentences.filter(
    ({ topic }) => topic === context.params.id,
  );
  // Topics exist only through their sentences, so a topic without any is the same as an unknown
  // one.
  if (sentences.length === 0) throw new HttpError(404, 'There is no such topic.');
  return sentences.map(({ id, known, learn, spoken, topic }) => ({
    audioUrl: media.speech(spoken),
    createdFlashcards: counts.get(id) ?? 0,
    id,
    knownTxt: known,
    learnTxt: learn,
    topicId: topic,
  }));
};

/** What the coaches wrote, and what the learner did. */
const listCoachingSentences = (context: ServiceContext): BootcampSentenceWithFlashcardsCount[] => {
  const { limit, listType, offset } = CoachingListSchema.parse(context.query);
  const media = createMedia(context.link, context.langPairCode);
  const counts = countCards(context, 'ugc_sentence');
  // The learner's own sentences stand before the coaches' and in reverse of their stored order.
  const sentences = [
    ...ownSentencesOf(context).all().reverse(),
    ...getContent(context.langPairCode).coachingSentences.map((sentence) =>
      coachingToOwnSentence(sentence, media),
    ),
  ];
  // Filtering comes before slicing, so offset and limit count matching sentences only: offset 20
  // with limit 10 gives the 21st to the 30th match.
  return sentences
    .filter(({ id }) => counts.has(id) === (listType === 'haveFlashcards'))
    .slice(offset, offset + limit)
    .map((sentence) => ({
      ...toBootcampSentence(sentence),
      flashcardsCount: counts.get(sentence.id) ?? 0,
    }));
};

const read = (path: string, handler: ServiceRoute['handler']): ServiceRoute => ({
  method: 'GET',
  path: PATH.LANGUAGE_PREFIX + path,
  handler,
});

export const routes: ServiceRoute[] = [
  read(PATH.TOPICS_V2, listTopics),
  read(PATH.SENTENCES_BY_TOPIC_V2, listTopicSentences),
  read(PATH.UGC_SENTENCES_FOR_USER, listCoachingSentences),
];
