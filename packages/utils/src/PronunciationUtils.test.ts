/*
 * Tests the order, progress, duration and sectioning of pronunciation lessons. Small factories
 * build videos, spelling items and ear training items, in which a view date marks an item as done.
 */
import { type PronunciationLessonItem, PronunciationLevel } from '@tavrel/models';
import { PronunciationUtils } from '@tavrel/utils';

/**
 * The watch order doubles as the id, so expected id lists also show the video order.
 */
const video = (watch_order: number, group = 'a', first_view?: string): PronunciationLessonItem => ({
  button_txt: 'b',
  duration: 4,
  first_view,
  group,
  id: watch_order,
  title: 't',
  type: 'VIDEO',
  url: 'u',
  watch_order,
});
const spelling = (id: number, last_view?: string): PronunciationLessonItem => ({
  data: { flashcards: [], words: [] },
  id,
  last_view,
  name: 'n',
  type: 'PRONOUNCE',
});
const ear = (id: number, last_view?: string): PronunciationLessonItem => ({
  data: { flashcards: [] },
  id,
  last_view,
  name: 'n',
  type: 'EAR_TRAINING',
});
const lesson = (...items: PronunciationLessonItem[]) => ({ items, lesson_id: 1 });
const { Advanced, Beginner, Intermediate } = PronunciationLevel;

test('items are shown as spelling, one video, ear training, other videos', () => {
  const items = [ear(10), video(2), spelling(11), video(1), spelling(12)];
  const ids = () => items.map(({ id }) => id);
  const given = ids();
  expect(PronunciationUtils.sortPronunciationItems(items).map(({ id }) => id)).toEqual([
    11, 12, 1, 10, 2,
  ]);
  // Sorting must leave the caller's array in its original order.
  expect(ids()).toEqual(given);
});

// Of the three items just the ear training has been viewed, so progress is 1 of 3, then 1 of 2,
// then 0 of 1 as the level offers fewer. The empty first_view counts as not watched.
test.each([
  [Beginner, [1, 2, 3], 33],
  [Intermediate, [1, 3], 50],
  [Advanced, [1], 0],
])('level %d is offered items %j', (level, ids, progress) => {
  const result = PronunciationUtils.toPronunciationLessonWithProgress(
    lesson(video(1, 'a', ''), spelling(2), ear(3, '2024-01-05')),
    level,
  );
  expect(result.items.map(({ id }) => id)).toEqual(ids);
  expect(result.progress).toBe(progress);
});

// Spelling is not offered at the intermediate level, so the first lesson drops out and the ear
// training lesson remains.
test('a lesson with nothing for the level is not among the remaining ones', () => {
  const lessons = [lesson(spelling(1)), lesson(ear(2))];
  expect(
    PronunciationUtils.getRemainingPronunciationLessonsWithProgress(lessons, Intermediate),
  ).toEqual([{ ...lessons[1], progress: 0 }]);
});

test('only what is left to do takes time', () => {
  // In this lesson just spelling 4 has been viewed, and the video brings its own duration of 4.
  const next = lesson(video(1), spelling(2), spelling(3), spelling(4, '2024-01-05'), ear(5));
  expect(PronunciationUtils.getNextPronunciationLessonDuration([next, lesson(ear(6))])).toBe(11);
  expect(PronunciationUtils.getNextPronunciationLessonDuration([])).toBe(0);
});

// A group is complete once its videos are seen across lessons: 'constructor' is, while '2' still
// lacks video 7. One of three groups gives 33. The name 'constructor' would also clash with an
// inherited property if groups were looked up on a plain object.
test('sections group the videos of all lessons and count whole groups', () => {
  const seen = '2024-01-05';
  const { basicsOfSpellingTasks, earTrainingTasks, videoGroups } =
    PronunciationUtils.getPronunciationSectionsData([
      lesson(video(1, 'constructor', seen), video(2, '10'), spelling(3, seen)),
      lesson(video(4, '2', seen), video(5, 'constructor', seen), spelling(6), video(7, '2')),
    ]);
  const names = (groups: { groupName: string }[]) => groups.map(({ groupName }) => groupName);
  expect(names(videoGroups.completed)).toEqual(['constructor']);
  // Group names are ordered as numbers: '2' precedes '10', although '10' appears first in the
  // input.
  expect(names(videoGroups.incomplete)).toEqual(['2', '10']);
  expect(videoGroups.progress).toBe(33);
  expect(basicsOfSpellingTasks).toMatchObject({
    completed: [{ id: 3 }],
    incomplete: [{ id: 6 }],
    progress: 50,
  });
  // A section without tasks counts as fully done.
  expect(earTrainingTasks).toEqual({ completed: [], incomplete: [], progress: 100 });
});
