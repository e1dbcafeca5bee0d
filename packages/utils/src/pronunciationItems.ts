/*
 * Tells lesson items apart by their `type` and answers questions about them: whether they are
 * completed, whether they suit a level, how long they take and in which order they come. The type
 * guards carry the rest, since they narrow an item before a field of its kind is read. Nothing
 * here changes the items or the lists passed in.
 */
import type {
  BasicsOfSpellingTask,
  MinimalPairTask,
  PronunciationLessonItem,
  PronunciationVideoItem,
} from '@tavrel/models';
import { PronunciationLevel } from '@tavrel/models/levels';

type InteractiveTask = BasicsOfSpellingTask | MinimalPairTask;

export const isVideo = (item: PronunciationLessonItem): item is PronunciationVideoItem =>
  item.type === 'VIDEO';

export const isPronunciation = (item: PronunciationLessonItem): item is BasicsOfSpellingTask =>
  item.type === 'PRONOUNCE';

export const isEarTraining = (item: PronunciationLessonItem): item is MinimalPairTask =>
  item.type === 'EAR_TRAINING';

const isTaskCompleted = ({ last_view }: Pick<InteractiveTask, 'last_view'>) => Boolean(last_view);

export const isPronunciationBoSItemCompleted: (task: BasicsOfSpellingTask) => boolean =
  isTaskCompleted;

export const isPronunciationEarTrainingItemCompleted: (task: MinimalPairTask) => boolean =
  isTaskCompleted;

export const isPronunciationVideoItemCompleted = ({
  first_view,
}: Pick<PronunciationVideoItem, 'first_view'>) => Boolean(first_view);

/**
 * The two kinds record their views in different fields: a video is completed by its `first_view`,
 * a task by its `last_view`. An empty or absent value means not completed.
 */
export const isPronunciationLessonItemCompleted = (item: PronunciationLessonItem) =>
  isVideo(item) ? isPronunciationVideoItemCompleted(item) : isTaskCompleted(item);

export const getIsTooAdvancedForBasicsOfSpelling = (level: PronunciationLevel) =>
  level !== PronunciationLevel.Beginner;

/**
 * Ear training reaches one level further than spelling: Intermediate is too advanced for spelling
 * only, Advanced for both.
 */
export const getIsTooAdvancedForEarTraining = (level: PronunciationLevel) =>
  level === PronunciationLevel.Advanced;

/** Says nothing of videos: they are for every level, and callers test `isVideo` first. */
export const isPronunciationInteractiveTaskAvailableForPronunciationLevel = (
  level: PronunciationLevel,
  item: PronunciationLessonItem,
) =>
  level === PronunciationLevel.Beginner ||
  (level === PronunciationLevel.Intermediate && isEarTraining(item));

export const getVideos = (items: readonly PronunciationLessonItem[]) => items.filter(isVideo);

export const getWatchedVideos = (items: readonly PronunciationLessonItem[]) =>
  getVideos(items).filter(isPronunciationVideoItemCompleted);

/** Spelling first, one video, then ear training, then the other videos. */
export const sortPronunciationItems = (
  items: readonly PronunciationLessonItem[],
): PronunciationLessonItem[] => {
  // `getVideos` returns a new array, so sorting in place leaves the caller's list as it was. Watch
  // orders 3, 1, 2 give 1 as the first video and 2, 3 as the others; without videos `firstVideo`
  // is undefined and adds nothing below.
  const [firstVideo, ...otherVideos] = getVideos(items).sort(
    (a, b) => a.watch_order - b.watch_order,
  );
  return [
    ...items.filter(isPronunciation),
    ...(firstVideo ? [firstVideo] : []),
    ...items.filter(isEarTraining),
    ...otherVideos,
  ];
};

/** Estimated minutes. */
export const getPronunciationLessonItemDuration = (item: PronunciationLessonItem) => {
  if (isVideo(item)) return item.duration;
  return isPronunciation(item) ? 3 : 1;
};
