/*
 * Regroups the items of several lessons by kind, and splits each kind into completed and
 * incomplete with a percentage. Videos are first gathered by their `group`, and from then on the
 * group, not the single video, is what is completed and counted.
 */
import type {
  BasicsOfSpellingTask,
  MinimalPairTask,
  PronunciationLessonData,
  PronunciationVideoItem,
} from '@tavrel/models';
import {
  getVideos,
  isEarTraining,
  isPronunciation,
  isPronunciationBoSItemCompleted,
  isPronunciationEarTrainingItemCompleted,
  isPronunciationVideoItemCompleted,
} from './pronunciationItems';
import { calculatePercentage } from './TQ';

export type PronunciationSection<Item> = {
  completed: Item[];
  incomplete: Item[];
  progress: number;
};
export type PronunciationVideoGroup = { groupName: string; videos: PronunciationVideoItem[] };
export type PronunciationSectionsData = {
  basicsOfSpellingTasks: PronunciationSection<BasicsOfSpellingTask>;
  earTrainingTasks: PronunciationSection<MinimalPairTask>;
  videoGroups: PronunciationSection<PronunciationVideoGroup>;
};

/**
 * Both lists keep the order of `items`. The predicate runs twice on an item, so it must give the
 * same answer both times, or the item could land in both lists or in neither.
 */
const toSection = <Item>(
  items: Item[],
  isCompleted: (item: Item) => boolean,
): PronunciationSection<Item> => {
  const completed = items.filter(isCompleted);
  return {
    completed,
    incomplete: items.filter((item) => !isCompleted(item)),
    progress: calculatePercentage(completed.length, items.length),
  };
};

const groupVideos = (videos: PronunciationVideoItem[]): PronunciationVideoGroup[] => {
  // A record on purpose: it puts numbered groups first, in order, and all others as they came.
  const groups: Record<string, PronunciationVideoItem[]> = Object.create(null);
  for (const video of videos) {
    // The record has no prototype, so a group named `constructor` starts out absent like any other
    // and gets a list of its own.
    groups[video.group] = [...(groups[video.group] ?? []), video];
  }
  return Object.entries(groups).map(([groupName, members]) => ({ groupName, videos: members }));
};

/**
 * A group with two of three videos watched is incomplete; beside one fully watched group, the
 * video progress is that of 1 out of 2.
 */
export const getPronunciationSectionsData = (
  lessons: readonly PronunciationLessonData[],
): PronunciationSectionsData => {
  const items = lessons.flatMap((lesson) => lesson.items);
  return {
    basicsOfSpellingTasks: toSection(
      items.filter(isPronunciation),
      isPronunciationBoSItemCompleted,
    ),
    earTrainingTasks: toSection(
      items.filter(isEarTraining),
      isPronunciationEarTrainingItemCompleted,
    ),
    videoGroups: toSection(groupVideos(getVideos(items)), ({ videos }) =>
      videos.every(isPronunciationVideoItemCompleted),
    ),
  };
};
