/*
 * Answers the app's picture requests: searching, suggesting, registering learners' own images and
 * choosing among them. Search and suggestions first look the word up in the taught content, turn
 * its meaning into a search text and then ask the picture collection in the cloud object. Own
 * images lie in the account store under their hash, which is how a later request finds out whether
 * one is known. The routes at the end join paths to handlers, some of them built by functions that
 * fix a subject or a limit beforehand.
 */
import {
  AssociatedImagesResponseSchema,
  getLearnLanguage,
  type Image,
  ImageSchema,
  ImageSearchSourceSchema,
  PATH,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import { choosePictures, isPictureChosen, type PictureSubject } from '../learning/chosenPictures';
import { findWords } from '../learning/findWords';
import { getContent } from '../learning/languageContent';
import { createMedia, toPictureId } from '../learning/media';
import { getPronunciationWordId } from '../learning/pronunciationFlashcard';
import type { Picture } from '../media/pictures';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const PAGE_LENGTH = 18;
/** For trying out what the app does then. */
const QUERIES_WITH_TROUBLE = { firstEngineFails: 'no google', pictureIsLost: 'lost picture' };

/**
 * Query values arrive as text, so the page is coerced to a number before its range is checked: "2"
 * passes, "0" and "3" are refused. Trimming comes before the length check, so a query of blanks
 * fails too.
 */
const SearchSchema = z.object({
  engine: ImageSearchSourceSchema,
  lang: z.string(),
  page: z.coerce.number().int().min(1).max(2),
  q: z.string().trim().min(1),
});
const OwnImageSchema = ImageSchema.pick({ hash: true, source: true, url: true }).required();
const HashSchema = OwnImageSchema.pick({ hash: true });
const ChoiceSchema = z.object({ images: AssociatedImagesResponseSchema });

type OwnImage = z.infer<typeof OwnImageSchema>;

const ownImages = ({ accountStore }: ServiceContext) => accountStore<OwnImage>('images');

const toImage =
  ({ link }: ServiceContext) =>
  ({ path, width, height }: Picture): Image => ({ url: link(path), width, height });

/** "¿Qué me recomienda?" has a picture of its own: that of none of its words fits. */
const findTopicSentence = ({ langPairCode }: ServiceContext, text: string) =>
  getContent(langPairCode).topicSentences.find(({ learn }) => learn === text);

/**
 * Anchored at both ends, so the whole kind has to match. A word without a kind is tested as an
 * empty text, doesn't match and keeps its meaning. A preposition without a picture yields no text,
 * one with a picture yields its known side.
 */
const SMALL_WORDS =
  /^(?:conjunction|demonstrative|determiner|particle|possessive|preposition|pronoun|question word)$/;

/** What explains a small word names nothing that one could see. */
const getVisibleMeaning = (word: { known?: string; kind?: string; picture?: string }) =>
  word.picture || !SMALL_WORDS.test(word.kind ?? '') ? (word.known ?? '') : '';

const search = (context: ServiceContext): Image[] => {
  const { cloud, query, link } = context;
  const { engine, lang, page, q } = SearchSchema.parse(query);
  if (engine === 'google' && q === QUERIES_WITH_TROUBLE.firstEngineFails) {
    throw new HttpError(502, 'This search engine is out of order.');
  }
  // What is taught has its picture, also in languages that pictures have no names in.
  const side = lang === getLearnLanguage(context.langPairCode) ? 'learn' : 'known';
  // The topic sentence is looked up only when the exact word search comes back empty, because a
  // default applies just to a missing first element. Both may miss: word is then undefined and the
  // query is searched as it was typed.
  const [word = findTopicSentence(context, q)] = findWords(context.langPairCode, {
    text: q,
    side,
    isExact: true,
  });
  // A taught word is searched by its meaning, and the language has to change along with the text.
  // On the known side the text and language stay as sent, though a picture of the found word is
  // still passed on as the first one.
  const text = side === 'learn' && word ? getVisibleMeaning(word) : q;
  const language = side === 'learn' && word ? 'en-US' : lang;
  const found = cloud.pictures
    .search(text, {
      firstId: word?.picture && toPictureId(word.picture),
      language,
      limit: PAGE_LENGTH,
      page,
    })
    .map(toImage(context));
  return q === QUERIES_WITH_TROUBLE.pictureIsLost
    ? [{ url: link('/media/pictures/lost.svg') }, ...found]
    : found;
};

const findOwnImage = (context: ServiceContext) => {
  const { hash } = HashSchema.parse(context.body);
  const ref = ownImages(context).get(hash)?.url;
  // An unknown hash gives no ref, and the check for undefined keeps isPictureChosen from being
  // asked about it.
  return { ref, assigned: ref !== undefined && isPictureChosen(context, ref) };
};

const addOwnImage = (context: ServiceContext) => {
  const image = OwnImageSchema.parse(context.body);
  // Ownership is asserted before the image is stored, so a refusal leaves no entry behind for
  // findOwnImage to report.
  context.cloud.files.assertOwn(context.learner.id, image.url);
  ownImages(context).set(image.hash, image);
};

const chooseImages = (subject: PictureSubject) => (context: ServiceContext) => {
  const { images } = ChoiceSchema.parse(context.body);
  return choosePictures(context, subject, context.params.id!, images);
};

const findWord = ({ langPairCode, params: { id = '' } }: ServiceContext) => {
  const { pronunciationSets, sentenceWordsById, wordsById } = getContent(langPairCode);
  // The sources are tried in turn and the first hit wins. Pronunciation cards come last: their ids
  // are worked out card by card, so finding one means a walk through the sets.
  return (
    wordsById.get(id) ??
    sentenceWordsById.get(id)?.word.entry ??
    pronunciationSets
      .flatMap(({ cards }) => cards)
      .find(({ word }) => getPronunciationWordId(word) === id)
  );
};

const recommendImages = (limit: number) => (context: ServiceContext) => {
  const word = findWord(context);
  if (!word?.known) return [];
  const { picture } = word;
  // The word's own picture leads the list, and the search results follow without its variants. The
  // dot in the filter matters: for a picture "dog" it drops "dog.x" but keeps "dogs.x". With a
  // limit of 3, a word with a picture gets that one and at most two others.
  const own = picture ? [createMedia(context.link, context.langPairCode).picture(picture)] : [];
  const others = context.cloud.pictures
    .search(getVisibleMeaning(word), {
      firstId: picture && toPictureId(picture),
      limit: PAGE_LENGTH,
    })
    // The same thing on another ground is no choice.
    .filter(({ id }) => !picture || !id.startsWith(`${picture}.`))
    .map(toImage(context));
  return [...own, ...others].slice(0, limit);
};

/**
 * The Record type makes the compiler ask for a path as soon as a new subject is added, and the
 * routes below are generated from these entries.
 */
const choicePaths: Record<PictureSubject, string> = {
  custom_translation: PATH.IMAGE_ASSOCIATE_CUSTOM_TRANSLATION,
  extended_word: PATH.IMAGE_ASSOCIATE_EXTENDED_WORD,
  premade_flashcard_word: PATH.IMAGE_ASSOCIATE_PREMADE_FLASHCARD_WORD,
  sentence_word: PATH.IMAGE_ASSOCIATE_SENTENCE,
  topic_sentence_flashcard: PATH.IMAGE_ASSOCIATE_TOPIC_SENTENCE_FLASHCARD,
  ugc_sentence_flashcard: PATH.IMAGE_ASSOCIATE_UGC_SENTENCE_FLASHCARD,
  word: PATH.IMAGE_ASSOCIATE_WORD,
  word_entry: PATH.IMAGE_ASSOCIATE_WORD_ENTRY,
};

/** Where there are few, the app fills up from its search. */
const recommendations = [
  { path: PATH.IMAGE_RECOMMENDATIONS_WORD, limit: 6 },
  { path: PATH.IMAGE_RECOMMENDATIONS_PREMADE_FLASHCARD_WORD, limit: 6 },
  { path: PATH.IMAGE_RECOMMENDATIONS_SENTENCE_WORD, limit: 3 },
  { path: PATH.IMAGE_RECOMMENDATIONS_EXTENDED_WORD, limit: 2 },
];

const forPair = (path: string) => PATH.LANGUAGE_PREFIX + path;

export const routes: ServiceRoute[] = [
  { method: 'GET', path: forPair(PATH.IMAGE_SEARCH), handler: search },
  { method: 'POST', path: forPair(PATH.IMAGE_EXISTS), handler: findOwnImage },
  { method: 'POST', path: forPair(PATH.IMAGES), handler: addOwnImage },
  ...(Object.entries(choicePaths) as [PictureSubject, string][]).map(
    ([subject, path]): ServiceRoute => ({
      method: 'POST',
      path: forPair(path),
      handler: chooseImages(subject),
    }),
  ),
  ...recommendations.map(
    ({ path, limit }): ServiceRoute => ({
      method: 'GET',
      path: forPair(path),
      handler: recommendImages(limit),
    }),
  ),
];
