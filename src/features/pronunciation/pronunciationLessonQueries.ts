/*
 * Answers questions about pronunciation lessons: which are left, which are locked, how one is
 * titled and which items were completed. Some functions work purely on the lessons they are given;
 * others read the lessons, level or daily goals from the store at the moment of the call. They are
 * plain functions and not hooks, so a component doesn't render again when their result changes. An
 * item counts as left to do in a lesson if it is incomplete and visible at the learner's level.
 */
import type {
  PronunciationLessonData,
  PronunciationLessonItem,
  PronunciationLessonWithProgress,
  PronunciationVideoItem,
} from '@tavrel/models';
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import { isAnyWordRelatedFlashcard } from '@tavrel/models/flashcards';
import { PronunciationLevel } from '@tavrel/models/levels';
import {
  getWatchedVideos,
  isEarTraining,
  isPronunciation,
  isPronunciationInteractiveTaskAvailableForPronunciationLevel,
  isPronunciationLessonItemCompleted,
  isVideo,
} from '@tavrel/utils/pronunciationItems';
import {
  getIncompleteItemsInPronunciationLesson,
  getRemainingPronunciationLessonsWithProgress,
} from '@tavrel/utils/pronunciationLessons';
import isEqual from 'fast-deep-equal';
import { toWordPairItem } from '#/features/flashcards/content/cardTexts';
import { selectExistingDailyGoals } from '#/state/dailyGoalsSelectors';
import {
  selectGetExistingPronunciationLesson,
  selectPronunciationLessons,
} from '#/state/learnSelectors';
import {
  selectUserLanguagePairCode,
  selectUserPronunciationLevel,
} from '#/state/preferencesSelectors';
import { store } from '#/state/store';

type SectionRecord<Type, Item> = { data: Item[]; sectionType: Type };

/**
 * A learner without a stored level is treated as a beginner. Reading it on each call keeps a
 * changed level from going unnoticed.
 */
const getLevel = () =>
  selectUserPronunciationLevel(store.getState()) ?? PronunciationLevel.Beginner;
const isIncomplete = (item: PronunciationLessonItem) => !isPronunciationLessonItemCompleted(item);

/** Videos are for everybody, tasks for those whose level they suit. */
export const isPronunciationItemVisible = ({
  item,
  pronunciationLevel,
}: {
  item: PronunciationLessonItem;
  pronunciationLevel: PronunciationLevel;
}): boolean =>
  isVideo(item) ||
  isPronunciationInteractiveTaskAvailableForPronunciationLevel(pronunciationLevel, item);

export const getPronunciationLessonSectionData = (
  lessons: readonly PronunciationLessonData[],
): SectionRecord<'pronunciationLevels', PronunciationLessonWithProgress> => {
  // Stops here if no language pair is chosen, whereas isLastPronunciationLesson answers true in
  // that case.
  if (!selectUserLanguagePairCode(store.getState())) throw new Error('Language code not set');
  return {
    data: getRemainingPronunciationLessonsWithProgress(lessons, getLevel()),
    sectionType: 'pronunciationLevels',
  };
};

/**
 * Compares as plain strings, which puts dates like 2024-01-02 in order of time. The result is 1, 0
 * or -1, and a missing text counts as empty and so comes before the others.
 */
const compareTexts = (a = '', b = '') => Number(a > b) - Number(a < b);

/** The newest first. */
export const getWatchedVideosSectionData = (
  lessons: readonly PronunciationLessonData[],
): SectionRecord<'watchedVideos', PronunciationVideoItem> => ({
  data: lessons
    .flatMap(({ items }) => getWatchedVideos(items))
    .sort((a, b) => compareTexts(b.first_view, a.first_view) || b.id - a.id),
  sectionType: 'watchedVideos',
});

/** Lessons are done in their order. */
export const shouldLessonBeLocked = ({
  pronunciationLesson,
  pronunciationLessons,
}: {
  pronunciationLesson: PronunciationLessonData;
  /**
   * Only the first of these lessons is open. The comparison is by content, so an equal copy is
   * open too, but a copy with one more field is not. With an empty list the lesson is locked.
   */
  pronunciationLessons: readonly PronunciationLessonData[];
}): boolean => !isEqual(pronunciationLesson, pronunciationLessons[0]);

/**
 * Only the first character is raised: NIÑO becomes Niño, while ¿es tuyo? stays as it is because it
 * starts with a sign.
 */
const capitalize = (text: string) => text.slice(0, 1).toUpperCase() + text.slice(1).toLowerCase();

/** What comes next in a lesson. */
export const getLessonSubtitle = (lesson: PronunciationLessonData): string => {
  const items = getIncompleteItemsInPronunciationLesson(lesson);
  // A video comes before ear training and that before spelling, wherever they stand in the lesson.
  // Only the first card of the chosen task is looked at.
  const video = items.find(isVideo);
  if (video) return video.button_txt;
  const pair = items.find(isEarTraining);
  // A task without cards, or a card that yields no pair, ends in an empty text.
  if (pair) return toWordPairItem(pair.data.flashcards[0] ?? {}) ?? '';
  const card = items.find(isPronunciation)?.data.flashcards[0];
  if (!card) return '';
  const word = capitalize(card.word_learn_txt);
  // A letter card with ñ and NIÑO gives "ñ" as in "Niño".
  if (card.type === 'ALPHABET') return `"${card.letter_learn_txt}" as in "${word}"`;
  // Cards that aren't about a word keep their text unchanged, followed by dots.
  return isAnyWordRelatedFlashcard(card) ? word : `${card.word_learn_txt} ...`;
};

export const isPronunciationLessonEmpty = (lessonId: number): boolean => {
  const pronunciationLevel = getLevel();
  // Open tasks that are hidden at the learner's level don't count, so a lesson can be empty
  // without being completed.
  return !selectGetExistingPronunciationLesson(store.getState())(lessonId).items.some(
    (item) => isIncomplete(item) && isPronunciationItemVisible({ item, pronunciationLevel }),
  );
};

/**
 * Looks at completion alone and not at the level, so every item passed in counts.
 */
export const getAreThereVisibleItemsRemaining = (
  items: readonly PronunciationLessonItem[],
): boolean => items.some(isIncomplete);

/**
 * The comparison with the flag picks the side: true matches lesson goals, false matches goals of
 * any other type. Completed goals are left out on both sides.
 */
const hasIncompleteGoal = (isPronunciationGoal: boolean) =>
  selectExistingDailyGoals(store.getState()).some(
    ({ isCompleted, type }) =>
      !isCompleted && (type === DailyGoalType.CompletePronunciationLesson) === isPronunciationGoal,
  );
export const getHasIncompletePronunciationTask = (): boolean => hasIncompleteGoal(true);
export const getHasOtherIncompleteTask = (): boolean => hasIncompleteGoal(false);

/**
 * Videos and tasks keep their time in different fields. The sorting below works on the new array
 * made by filter, so the caller's list keeps its order.
 */
const getCompletionTime = (item: PronunciationLessonItem) =>
  isVideo(item) ? item.first_view : item.last_view;

/** The oldest first. */
export const getSortedCompletedPronunciationItems = (
  items: readonly PronunciationLessonItem[],
): PronunciationLessonItem[] =>
  items
    .filter(isPronunciationLessonItemCompleted)
    .sort((a, b) => compareTexts(getCompletionTime(a), getCompletionTime(b)));

/** Nothing is left to do in the lessons behind it. */
export const isLastPronunciationLesson = (lessonId: number): boolean => {
  const state = store.getState();
  if (!selectUserLanguagePairCode(state)) return true;
  const pronunciationLevel = getLevel();
  // Goes by lesson_id and not by position, so ids have to rise in the order of the lessons. If no
  // lessons are loaded, nothing can follow and the answer is true.
  return !(selectPronunciationLessons(state) ?? []).some(
    ({ items, lesson_id }) =>
      lesson_id > lessonId &&
      items.some(
        (item) => isIncomplete(item) && isPronunciationItemVisible({ item, pronunciationLevel }),
      ),
  );
};
