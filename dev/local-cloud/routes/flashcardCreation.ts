/*
 * Makes flashcards from words, sentences, pronunciation sets and the learner's own texts. Each
 * handler checks its input, makes sure the source exists or stores it, and then hands it to
 * create, which adds the cards. A card's source is a kind and an id, so the same id under another
 * kind is another source.
 */
import { CreateCustomSentenceFlashcardsRequestDataSchema, type Image, PATH } from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { choosePicturesOfSource } from '../learning/chosenPictures';
import { type CardSource, createCards, ownSentencesOf, ownTranslationsOf } from '../learning/deck';
import { getContent } from '../learning/languageContent';
import { createMedia } from '../learning/media';
import { stampPronunciationItem } from '../learning/pronunciationLessons';
import { createFlashcardBuilder } from '../learning/sessionFlashcards';
import { stableId } from '../learning/stableId';
import { ensureDeck } from '../learning/starterDeck';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const ImagesSchema = CreateCustomSentenceFlashcardsRequestDataSchema.shape.images;
/**
 * An empty list is refused, so each request has to ask for at least one card.
 */
const TypesSchema = z.object({ types: z.array(z.string()).min(1) });
const TranslationSchema = z.object({
  forSentence: z.boolean().optional(),
  images: ImagesSchema,
  wordEntry: z.object({ text: z.string().min(1), knownText: z.string() }),
});
const TopicSchema = z.object({ images: ImagesSchema, topicSentenceId: z.string() });
const WORD_TYPES = ['PIC_TO_WORD', 'WORD_TO_PIC'];

const toIds = (ids: string[]) => ids.map((id) => ({ id }));

/**
 * The last step of all handlers. Pictures are chosen for the source and not for a single card, and
 * before the cards are made. A missing or empty list leaves the choice as it was.
 */
const create = (context: ServiceContext, source: CardSource, types: string[], images?: Image[]) => {
  ensureDeck(context);
  if (images?.length) choosePicturesOfSource(context, source, images);
  return createCards(context, { source, types });
};

/**
 * Builds the handler for sources that need only an id and types. The body is parsed before the id
 * is looked up, so a bad body fails as such even when the id is unknown.
 */
const createFrom =
  (kind: CardSource['kind'], isKnown: (context: ServiceContext, id: string) => boolean) =>
  (context: ServiceContext) => {
    const { types } = TypesSchema.parse(context.body);
    const id = context.params.id!;
    if (!isKnown(context, id)) throw new HttpError(404, 'There is nothing to learn under this id.');
    return toIds(create(context, { kind, id }, types));
  };

/**
 * Words, word entries and extended words share this check, because their ids all come from
 * wordsById.
 */
const isWord = (context: ServiceContext, id: string) =>
  getContent(context.langPairCode).wordsById.has(id);

export const routes: ServiceRoute[] = [
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_WORD,
    handler: createFrom('word', isWord),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_WORD_ENTRY,
    handler: createFrom('word_entry', isWord),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_EXTENDED_WORD,
    handler: createFrom('extended_word', isWord),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_SENTENCE_WORD,
    handler: createFrom('sentence_word', (context, id) =>
      getContent(context.langPairCode).sentenceWordsById.has(id),
    ),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_SET,
    handler: (context) => {
      const { pronunciationSets } = getContent(context.langPairCode);
      // The parameter is text, so the set's id is compared as text too.
      const set = pronunciationSets.find(({ id }) => String(id) === context.params.id);
      if (!set) throw new HttpError(404, 'There is no such set.');
      stampPronunciationItem(context, 'task', set.id);
      // Every card of a set is a source of its own with a single type, so create runs once for
      // each and the lists of ids are joined.
      return toIds(
        set.cards.flatMap(({ id, type }) =>
          create(context, { kind: 'premade_flashcard_word', id: String(id) }, [type]),
        ),
      );
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_TOPIC_SENTENCE,
    handler: (context) => {
      const { images, topicSentenceId: id } = TopicSchema.parse(context.body);
      const { topicSentences } = getContent(context.langPairCode);
      if (!topicSentences.some((sentence) => sentence.id === id)) {
        throw new HttpError(404, 'There is no such sentence.');
      }
      const source = { kind: 'topic_sentence', id } as const;
      return toIds(create(context, source, ['TOPIC_SENTENCE_TO_PIC'], images));
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_UGC_SENTENCE,
    handler: (context) => {
      const { types } = TypesSchema.parse(context.body);
      // Parsed from the raw body, because TypesSchema has dropped the images from its result.
      const images = ImagesSchema.parse(context.body.images);
      const id = context.params.id!;
      // Ids of coaching sentences are accepted here too.
      if (!createFlashcardBuilder(context).findOwnSentence(id)) {
        throw new HttpError(404, 'There is no such sentence.');
      }
      return toIds(create(context, { kind: 'ugc_sentence', id }, types, images));
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.FLASHCARDS_CREATE_FROM_CUSTOM_TRANSLATION,
    handler: (context) => {
      // An id inside wordEntry is dropped by the schema; the one used is derived from the two
      // texts.
      const { images, wordEntry } = TranslationSchema.parse(context.body);
      // Made twice, it is still one word.
      const id = stableId('own word', wordEntry.text, wordEntry.knownText);
      // Stored before the cards are made, since they refer to the word by its id alone.
      ownTranslationsOf(context).set(id, {
        id,
        known_txt: wordEntry.knownText,
        learn_txt: wordEntry.text,
        audioText: wordEntry.text,
      });
      return toIds(create(context, { kind: 'custom_translation', id }, WORD_TYPES, images));
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.CREATE_FLASHCARDS_FROM_USER_CUSTOM_SENTENCE,
    handler: (context) => {
      const { images, sentence } = CreateCustomSentenceFlashcardsRequestDataSchema.parse(
        context.body,
      );
      // The translation is not part of the id, so sending the same sentence and word with another
      // translation replaces the stored sentence.
      const id = stableId('own sentence', sentence.learnSentence, sentence.learnWord);
      // A form of nothing but spaces becomes undefined, which also leaves out the two ROOT types
      // below.
      const dictionaryForm = sentence.dictionaryFormForLearnWord?.trim() || undefined;
      // An empty audioUrl counts as a missing one, and speech for the whole sentence takes its
      // place.
      ownSentencesOf(context).set(id, {
        audio_url:
          sentence.audioUrl ||
          createMedia(context.link, context.langPairCode).speech(sentence.learnSentence),
        created_at: context.now.toISO(),
        dictionary_form: dictionaryForm,
        id,
        is_created_by_user: true,
        is_special_word_sentence: false,
        is_ugc: true,
        known_txt: sentence.knownSentence,
        known_word_txt: sentence.knownWord,
        learn_txt: sentence.learnSentence,
        learn_word_txt: sentence.learnWord,
        sentence_type: 'user_generated',
        vulgar: false,
      });
      // With a dictionary form such as 'manzana' five cards are asked for, without one three.
      const types = [
        'UGC_WORD_TO_SENTENCE',
        'UGC_FILL_IN_THE_BLANK',
        'UGC_WORD_ORDER',
        ...(dictionaryForm ? ['UGC_WORD_TO_SENTENCE_ROOT', 'UGC_FILL_IN_THE_BLANK_ROOT'] : []),
      ];
      // Here the ids are plain strings next to the sentence's id, unlike the lists of objects that
      // the other handlers return.
      return { ids: create(context, { kind: 'ugc_sentence', id }, types, images), sentenceId: id };
    },
  },
];
