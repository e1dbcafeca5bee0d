/*
 * Checks the lesson queries with small hand-made lessons. Builders make videos and tasks that are
 * open or completed depending on whether a date is given. Queries that depend on the learner's
 * level read it from the store, so those tests fill the store first.
 */
import {
  type PronunciationLessonData,
  type PronunciationLessonItem,
  PronunciationLevel,
} from '@tavrel/models';
import { fetchLearnDataSucceeded } from '#/state/learn';
import { updateLanguagePreferences, updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import * as queries from './pronunciationLessonQueries';

/**
 * Without first_view the video counts as not watched yet.
 */
const video = (id: number, first_view?: string) =>
  ({ button_txt: `about ${id}`, first_view, id, type: 'VIDEO' }) as PronunciationLessonItem;
/**
 * The cast lets a card carry just the fields that its case needs.
 */
const spelling = (id: number, card: object = {}, last_view?: string) =>
  ({ data: { flashcards: [card], words: [] }, id, last_view, type: 'PRONOUNCE' }) as never;
const pair = {
  id: 1,
  order_in_set: 1,
  set_id: 1,
  type: 'MINIMAL_PAIR',
  word1_audio_url: 'a',
  word1_ipa_txt: 'a',
  word1_known_txt: 'a',
  word1_txt: 'pero',
  word2_audio_url: 'b',
  word2_ipa_txt: 'b',
  word2_known_txt: 'b',
  word2_txt: 'perro',
};
const ear = (id: number, last_view?: string) =>
  ({ data: { flashcards: [pair] }, id, last_view, type: 'EAR_TRAINING' }) as never;
const lesson = (lesson_id: number, ...items: PronunciationLessonItem[]) => ({ items, lesson_id });

/**
 * Both dispatches use the same language code, so that the level belongs to the language pair in
 * use.
 */
const startWith = (
  lessons: PronunciationLessonData[],
  userLevelPronunciation: PronunciationLevel,
) => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_de-DE' }));
  store.dispatch(
    updateLanguagePreferences({
      code: 'en-US_de-DE',
      preferences: { userLevelPronunciation },
    }),
  );
  store.dispatch(fetchLearnDataSucceeded({ pronunciationLessons: lessons } as never));
};

// The order of items doesn't decide: video 1 wins over the ear training before it, and ear
// training wins over the spelling before it. Watched or finished items are passed over, which
// leaves the last case with an empty text.
test.each([
  [[ear(2), video(1), video(3, 'seen')], 'about 1'],
  [[spelling(1), ear(2)], 'pero / perro'],
  [
    [spelling(1, { type: 'ALPHABET', letter_learn_txt: 'ñ', word_learn_txt: 'NIÑO' })],
    '"ñ" as in "Niño"',
  ],
  [[spelling(1, { type: 'TONE', word_learn_txt: '¿es tuyo?' })], '¿es tuyo? ...'],
  [[ear(1, 'done')], ''],
])('a lesson is named after what comes next in it (%#)', (items, expected) => {
  expect(queries.getLessonSubtitle(lesson(1, ...items))).toBe(expected);
});

test('what is too easy for the learner does not count as left to do', () => {
  const lessons = [lesson(1, video(1)), lesson(2, spelling(2)), lesson(3, ear(3, 'done'))];
  startWith(lessons, PronunciationLevel.Intermediate);
  // Lesson 2 is too easy at this level and lesson 3 is done, so only lesson 1 remains.
  expect(queries.getPronunciationLessonSectionData(lessons).data).toEqual([
    { ...lessons[0], progress: 0 },
  ]);
  expect([1, 2].map(queries.isPronunciationLessonEmpty)).toEqual([false, true]);
  expect([0, 1].map(queries.isLastPronunciationLesson)).toEqual([false, true]);
  startWith(lessons, PronunciationLevel.Beginner);
  // For a beginner the spelling in lesson 2 counts again, so lesson 1 is no longer the last.
  expect([1, 2].map(queries.isLastPronunciationLesson)).toEqual([false, true]);
});

test('videos are listed by when they were watched', () => {
  const lessons = [
    lesson(1, video(1, '2024-01-01'), video(2), video(3, '2024-01-02')),
    lesson(2, video(4, '2024-01-02')),
  ];
  const getIds = (items: { id: number }[]) => items.map(({ id }) => id);
  // Videos 4 and 3 share a date, so the higher id goes first. Video 2 was never watched and drops
  // out.
  expect(getIds(queries.getWatchedVideosSectionData(lessons).data)).toEqual([4, 3, 1]);
  const items = [video(1, '2024-01-03'), ear(2, '2024-01-02'), ear(5)];
  // The task is placed by last_view and the video by first_view. Item 5 isn't completed.
  expect(getIds(queries.getSortedCompletedPronunciationItems(items))).toEqual([2, 1]);
});
