/*
 * Puts together the trainer's lessons from the videos and card sets of a language pair, and marks
 * each item with when the learner did it. The stamps are kept in one store, under keys made of
 * kind and number, which writing and reading must spell alike.
 */
import type { PronunciationLessonData, PronunciationLessonItem, SpecialWord } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { getContent, type PronunciationSet } from './languageContent';
import { createMedia, type Media } from './media';
import { getPronunciationWordId, toPremadeDefinition } from './pronunciationFlashcard';

type ItemKind = 'task' | 'video';

const stampsOf = ({ store }: ServiceContext) => store<{ at: string }>('pronunciationItems');

/** The learner has made a task's flashcards, or has watched a video: the first time counts there. */
export const stampPronunciationItem = (context: ServiceContext, kind: ItemKind, id: number) => {
  const stamps = stampsOf(context);
  const key = `${kind} ${id}`;
  // A task's stamp is replaced each time, so it tells the latest practice; a video's stays as
  // first set. The kind in the key keeps "task 7" apart from "video 7".
  if (kind === 'task' || !stamps.has(key)) stamps.set(key, { at: context.now.toISO()! });
};

/** When each video of the trainer was first watched. */
export const getVideoViews = (context: ServiceContext) =>
  stampsOf(context)
    .keys()
    .filter((key) => key.startsWith('video '))
    .map((key) => stampsOf(context).get(key)!);

const listWords = ({ cards }: PronunciationSet, media: Media): SpecialWord[] => {
  // Several cards can be about one word, as when a card without a type becomes two. Keyed by id,
  // the word is listed once, at its first place but with the details of its last card.
  const words = new Map<string, SpecialWord>();
  for (const { ipa, known, spoken, word } of cards) {
    const id = getPronunciationWordId(word);
    words.set(id, {
      audio_url: media.speech(spoken ?? word!),
      id,
      ipa_txt: ipa,
      known_txt: known!,
      learn_txt: word!,
    });
  }
  return [...words.values()];
};

const toTask = (set: PronunciationSet, media: Media, last_view?: string) => {
  const task = { id: set.id, last_view, name: set.name };
  const flashcards = set.cards.map((card) => toPremadeDefinition(card, set, media));
  // One minimal pair is enough to make the whole set ear training, which comes without a word
  // list.
  const isEarTraining = set.cards.some(({ type }) => type === 'MINIMAL_PAIR');
  // The content files are checked against the app's own schemas by a test.
  return (
    isEarTraining
      ? { ...task, type: 'EAR_TRAINING', data: { flashcards } }
      : { ...task, type: 'PRONOUNCE', data: { flashcards, words: listWords(set, media) } }
  ) as PronunciationLessonItem;
};

/** The lessons of the trainer, with what the learner has done of them. */
export const getPronunciationLessons = (context: ServiceContext): PronunciationLessonData[] => {
  const { pronunciationSets, pronunciationVideos } = getContent(context.langPairCode);
  const media = createMedia(context.link, context.langPairCode);
  const stamps = stampsOf(context);
  const getStamp = (kind: ItemKind, id: number) => stamps.get(`${kind} ${id}`)?.at;
  const lessons = new Map<number, PronunciationLessonItem[]>();
  // The item is passed as a function so that sets without a lesson are skipped before their cards
  // are built.
  const add = (lesson: number | undefined, item: () => PronunciationLessonItem) => {
    if (lesson) lessons.set(lesson, [...(lessons.get(lesson) ?? []), item()]);
  };
  for (const {
    description,
    file,
    group,
    id,
    lesson,
    minutes,
    order,
    title,
  } of pronunciationVideos) {
    add(lesson, () => ({
      button_txt: description,
      duration: minutes,
      first_view: getStamp('video', id),
      group,
      id,
      title,
      type: 'VIDEO',
      url: context.link(`/media/static/${file}`),
      watch_order: order,
    }));
  }
  // Added after the videos, so within a lesson the tasks follow them.
  for (const set of pronunciationSets) {
    add(set.lesson, () => toTask(set, media, getStamp('task', set.id)));
  }
  // The map holds lessons in the order they were first met, hence the sort by number.
  return [...lessons]
    .sort(([left], [right]) => left - right)
    .map(([lesson_id, items]) => ({ items, lesson_id }));
};
