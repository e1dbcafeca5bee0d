/*
 * Opens the Lesson screen with the given progress; closing it navigates back.
 */
import { navigationApi } from '#/navigation/navigationApi';

export const openLesson = (lessonId: string, completedActivities: number): void =>
  navigationApi.navigate('Lesson', {
    lessonId,
    completedActivities,
    onClose: navigationApi.goBack,
  });
