import type { Image } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { type CardSource, cardsOf, getSourceKey } from './deck';

/** What pictures are chosen for: the names in the paths of the image associations. */
export type PictureSubject =
  | Exclude<CardSource['kind'], 'topic_sentence' | 'ugc_sentence'>
  | 'topic_sentence_flashcard'
  | 'ugc_sentence_flashcard';

const picturesOf = ({ store }: Pick<ServiceContext, 'store'>) => store<Image[]>('chosenPictures');

/** Sentence cards are named by themselves; their pictures are those of the sentence. */
const toSource = (context: ServiceContext, subject: PictureSubject, id: string): CardSource => {
  if (subject !== 'topic_sentence_flashcard' && subject !== 'ugc_sentence_flashcard') {
    return { kind: subject, id };
  }
  const cards = cardsOf(context);
  const card =
    cards.get(id) ?? cards.all().find(({ backs }) => backs?.some((back) => back.id === id));
  return (
    card?.source ?? {
      kind: subject === 'topic_sentence_flashcard' ? 'topic_sentence' : 'ugc_sentence',
      id,
    }
  );
};

/** From now on the cards made from this show the learner's choice. */
export const choosePictures = (
  context: ServiceContext,
  subject: PictureSubject,
  id: string,
  images: Image[],
) => picturesOf(context).set(getSourceKey(toSource(context, subject, id)), images);

export const choosePicturesOfSource = (
  context: ServiceContext,
  source: CardSource,
  images: Image[],
) => picturesOf(context).set(getSourceKey(source), images);

export const getChosenPictures = (
  context: ServiceContext,
  source: CardSource,
): Image[] | undefined => picturesOf(context).get(getSourceKey(source));

export const isPictureChosen = (context: ServiceContext, url: string): boolean =>
  picturesOf(context)
    .all()
    .some((images) => images.some((image) => image.url === url));
