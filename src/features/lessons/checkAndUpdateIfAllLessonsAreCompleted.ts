/*
 * Records that a language pair's lessons are done and opens the closing modal, if no lesson in the
 * given list is unfinished.
 */
import type { LanguagePairCode, LessonMetadataWithUserCompleted } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import { updateLanguagePreferences } from '#/state/preferences';
import { store } from '#/state/store';

/**
 * Only ever sets the flag to true; nothing here takes it back.
 */
export const markCompletedLanguageLessons = (code: LanguagePairCode): void => {
  store.dispatch(updateLanguagePreferences({ code, preferences: { hasCompletedLessons: true } }));
};

/** Tells the learner so each time, also after a finished lesson was played once more. */
export const checkAndUpdateIfAllLessonsAreCompleted = (
  lessons: readonly LessonMetadataWithUserCompleted[],
  code: LanguagePairCode,
): void => {
  // 4 of 5 activities is unfinished, while 5 of 5 or 6 of 5 is done. An empty list has nothing
  // unfinished and passes as complete, so the caller's filtering matters.
  const isUnfinished = lessons.some(
    ({ totalActivities, userCompletedActivities }) => totalActivities > userCompletedActivities,
  );
  if (isUnfinished) return;
  markCompletedLanguageLessons(code);
  modalApi.openModal('LessonsCompleteInfoModal', { onClose: () => {} });
};
