import {
  AssociatedImagesResponseSchema,
  type Image,
  ImageSchema,
  ImageSearchSourceSchema,
  PATH,
} from '@tavrel/models';
import { z } from 'zod';
import { HttpError } from '../http';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

const PAGE_LENGTH = 18;
const MAX_RECOMMENDATIONS = 6;
/** For trying out what the app does then. */
const QUERIES_WITH_TROUBLE = { firstEngineFails: 'no google', pictureIsLost: 'lost picture' };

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
const choices = ({ store }: ServiceContext) => store<Image[]>('imageAssociations');
/** How often learners chose each public picture for an item; nobody sees the private ones. */
const favourites = ({ cloud, langPairCode }: ServiceContext) =>
  cloud.records.collection<{ image: Image; count: number }[]>('favouriteImages', langPairCode);

const search = ({ cloud, query, link }: ServiceContext): Image[] => {
  const { engine, lang, page, q } = SearchSchema.parse(query);
  if (engine === 'google' && q === QUERIES_WITH_TROUBLE.firstEngineFails) {
    throw new HttpError(502, 'This search engine is out of order.');
  }
  const found = cloud.pictures
    .search(q, { language: lang, page, limit: PAGE_LENGTH })
    .map(({ path, width, height }) => ({ url: link(path), width, height }));
  return q === QUERIES_WITH_TROUBLE.pictureIsLost
    ? [{ url: link('/media/pictures/lost.svg') }, ...found]
    : found;
};

const findOwnImage = (context: ServiceContext) => {
  const { hash } = HashSchema.parse(context.body);
  const ref = ownImages(context).get(hash)?.url;
  const isUsed = choices(context)
    .all()
    .some((images) => images.some(({ url }) => url === ref));
  return { ref, assigned: ref !== undefined && isUsed };
};

const addOwnImage = async (context: ServiceContext) => {
  const image = OwnImageSchema.parse(context.body);
  context.cloud.files.assertOwn(context.learner.id, image.url);
  await ownImages(context).set(image.hash, image);
};

const chooseImages = (kind: string) => async (context: ServiceContext) => {
  const { images } = ChoiceSchema.parse(context.body);
  const key = `${kind}/${context.params.id}`;
  const before = new Set(
    choices(context)
      .get(key)
      ?.map(({ url }) => url),
  );
  await choices(context).set(key, images);
  await favourites(context).update(key, (known = []) => {
    const counts = new Map(known.map((entry) => [entry.image.url, entry]));
    for (const { url, width, height, private: isPrivate } of images) {
      if (isPrivate || before.has(url)) continue;
      const count = (counts.get(url)?.count ?? 0) + 1;
      counts.set(url, { image: { url, width, height }, count });
    }
    return [...counts.values()].sort((left, right) => right.count - left.count);
  });
};

const recommendImages = (kind: string) => (context: ServiceContext) =>
  (favourites(context).get(`${kind}/${context.params.id}`) ?? [])
    .slice(0, MAX_RECOMMENDATIONS)
    .map(({ image }) => image);

const itemKinds = [
  { kind: 'word', choose: PATH.IMAGE_ASSOCIATE_WORD, search: PATH.IMAGE_RECOMMENDATIONS_WORD },
  {
    kind: 'sentence_word',
    choose: PATH.IMAGE_ASSOCIATE_SENTENCE,
    search: PATH.IMAGE_RECOMMENDATIONS_SENTENCE_WORD,
  },
  {
    kind: 'extended_word',
    choose: PATH.IMAGE_ASSOCIATE_EXTENDED_WORD,
    search: PATH.IMAGE_RECOMMENDATIONS_EXTENDED_WORD,
  },
  {
    kind: 'premade_flashcard_word',
    choose: PATH.IMAGE_ASSOCIATE_PREMADE_FLASHCARD_WORD,
    search: PATH.IMAGE_RECOMMENDATIONS_PREMADE_FLASHCARD_WORD,
  },
  // For these the app asks for no recommendations, or for those of an extended word.
  { kind: 'custom_translation', choose: PATH.IMAGE_ASSOCIATE_CUSTOM_TRANSLATION },
  { kind: 'word_entry', choose: PATH.IMAGE_ASSOCIATE_WORD_ENTRY },
  { kind: 'topic_sentence', choose: PATH.IMAGE_ASSOCIATE_TOPIC_SENTENCE_FLASHCARD },
  { kind: 'ugc_sentence', choose: PATH.IMAGE_ASSOCIATE_UGC_SENTENCE_FLASHCARD },
];

const forPair = (path: string) => PATH.LANGUAGE_PREFIX + path;

export const routes: ServiceRoute[] = [
  { method: 'GET', path: forPair(PATH.IMAGE_SEARCH), handler: search },
  { method: 'POST', path: forPair(PATH.IMAGE_EXISTS), handler: findOwnImage },
  { method: 'POST', path: forPair(PATH.IMAGES), handler: addOwnImage },
  ...itemKinds.flatMap(({ kind, choose, search: recommend }): ServiceRoute[] => [
    { method: 'POST', path: forPair(choose), handler: chooseImages(kind) },
    ...(recommend
      ? [{ method: 'GET' as const, path: forPair(recommend), handler: recommendImages(kind) }]
      : []),
  ]),
];
