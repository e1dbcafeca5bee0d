/*
 * Reads the learning content and the learner's levels out of the state. Some selectors return a
 * function that takes a lesson id or a language pair, and others combine the lessons with the
 * pronunciation level to tell what there is for this learner. Lookups of existing lessons throw
 * when the data is missing, whereas the rest put up with missing content.
 */
import type {
  LanguagePairCode,
  MethodVideosSection,
  PronunciationLessonData,
} from '@tavrel/models';
import { Level, PronunciationLevel } from '@tavrel/models/levels';
import { toPronunciationLessonWithProgress } from '@tavrel/utils/pronunciationLessons';
import {
  selectExistingUserPronunciationLevel,
  selectUserLanguagePairCode,
  selectUserPronunciationLevel,
} from './preferencesSelectors';
import type { RootState } from './rootReducer';

export const selectIsLoadingLearnData = (state: RootState) => state.learn.loading;
export const selectIsLearnDataError = (state: RootState) => state.learn.error;

export const selectPronunciationLessons = (state: RootState) => state.learn.pronunciationLessons;
/**
 * Only a missing list throws; an empty one is returned like any other.
 */
export const selectExistingPronunciationLessons = (state: RootState) => {
  const lessons = selectPronunciationLessons(state);
  if (!lessons) throw new Error('Pronunciation levels not set');
  return lessons;
};
/**
 * The returned lookup stays bound to the state it was made from, so take a new one after a change.
 * Its two errors tell apart lessons that aren't loaded and an id that isn't among them.
 */
export const selectGetExistingPronunciationLesson =
  (state: RootState) =>
  (lessonId: number): PronunciationLessonData => {
    const lessons = selectPronunciationLessons(state);
    if (!lessons) throw new Error("Pronunciation levels aren't set");
    const lesson = lessons.find(({ lesson_id }) => lesson_id === lessonId);
    if (!lesson) throw new Error('Pronunciation lesson not found');
    return lesson;
  };
export const selectGetExistingPronunciationLessonWithProgress =
  (state: RootState) => (lessonId: number) =>
    toPronunciationLessonWithProgress(
      selectGetExistingPronunciationLesson(state)(lessonId),
      selectExistingUserPronunciationLevel(state),
    );

/**
 * A pair without stored preferences, or with preferences that hold no level, counts as
 * Level.Unknown.
 */
export const selectGetUserLevel =
  (state: RootState) =>
  (code: LanguagePairCode): Level =>
    state.preferences.languagePreferences[code]?.userLevel ?? Level.Unknown;
export const selectGetUserPronunciationLevel =
  (state: RootState) =>
  (code: LanguagePairCode): PronunciationLevel =>
    state.preferences.languagePreferences[code]?.userLevelPronunciation ??
    PronunciationLevel.Beginner;

/**
 * Collects the items of all lessons in one list, as they come out for the learner's level. A
 * missing level counts as Beginner and missing lessons as none, so both checks below are false
 * until lessons are loaded. The list is new on each call, but the exported checks reduce it to a
 * boolean, which compares equal from call to call.
 */
const selectPronunciationItems = (state: RootState) => {
  const level = selectUserPronunciationLevel(state) ?? PronunciationLevel.Beginner;
  return (selectPronunciationLessons(state) ?? []).flatMap(
    (lesson) => toPronunciationLessonWithProgress(lesson, level).items,
  );
};

/** Some languages have none, some have none for advanced learners. */
export const selectHasPronunciationLessons = (state: RootState): boolean =>
  selectPronunciationItems(state).length > 0;

/** Advanced learners have only videos. */
export const selectHasPronunciationExercises = (state: RootState): boolean =>
  selectPronunciationItems(state).some(({ type }) => type !== 'VIDEO');

export const selectBaseVocabSetsData = (state: RootState) => state.learn.baseVocabSetsData;
export const selectIncompleteBaseVocabSets = (state: RootState) =>
  selectBaseVocabSetsData(state)?.incompleteSets ?? [];
export const selectTotalIncompleteBaseVocabSetCount = (state: RootState) =>
  selectBaseVocabSetsData(state)?.totalIncompleteSetCount ?? 0;
export const selectFrequencyMixedWords = (state: RootState) => state.learn.frequencyMixedWords;

export const selectTheMethodVideos = (state: RootState) => state.learn.videos;
/**
 * Undefined means that no videos are loaded, an empty list that the section has none.
 */
export const selectTheMethodVideosOfSection =
  (section: MethodVideosSection) => (state: RootState) =>
    selectTheMethodVideos(state)?.filter((video) => video.section === section);

export const getShouldUserSeeBasicVocabSets = (level: Level) => level !== Level.Advanced;
/**
 * Without a current pair the answer is false. With a pair whose level isn't stored it is true,
 * because that level reads as Unknown and only Advanced is shut out.
 */
export const selectShouldUserSeeBasicVocabSets = (state: RootState) => {
  const code = selectUserLanguagePairCode(state);
  return code !== undefined && getShouldUserSeeBasicVocabSets(selectGetUserLevel(state)(code));
};
