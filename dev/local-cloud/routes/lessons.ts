import {
  getLessonMetadata,
  isLessonsFeatureSupportedLanguage,
  type Lesson,
  type LessonMetadataWithUserCompleted,
  PATH,
  type PostLessonProgress,
  PostLessonProgressSchema,
} from '@tavrel/models';
import { HttpError } from '../http';
import { getLessons } from '../learning/lessons';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

type Progress = PostLessonProgress & { wasCompletedAtleastOnce?: boolean };

const progressOf = ({ store }: ServiceContext) => store<Progress>('lessonProgress');

const findLesson = ({ langPairCode }: ServiceContext, lessonId: string) => {
  const lesson = getLessons(langPairCode).find(({ id }) => id === lessonId);
  if (!lesson) throw new HttpError(404, 'There is no such lesson.');
  return lesson;
};

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_USER_LESSONS_PROGRESS_WITH_METADATA,
    handler: (context): LessonMetadataWithUserCompleted[] => {
      if (!isLessonsFeatureSupportedLanguage(context.langPairCode)) {
        throw new HttpError(404, 'There are no lessons for this language pair.');
      }
      return getLessons(context.langPairCode).map((lesson) => {
        const progress = progressOf(context).get(lesson.id);
        return {
          ...getLessonMetadata(lesson),
          userCompletedActivities: progress?.completedActivities ?? 0,
          wasCompletedAtleastOnce: progress?.wasCompletedAtleastOnce ?? false,
        };
      });
    },
  },
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_LESSON_DATA,
    handler: (context): Lesson => findLesson(context, context.params.id!),
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.POST_USER_LESSON_PROGRESS,
    handler: (context) => {
      const progress = PostLessonProgressSchema.parse(context.body);
      const { totalActivities } = getLessonMetadata(findLesson(context, progress.lessonId));
      const before = progressOf(context).get(progress.lessonId);
      progressOf(context).set(progress.lessonId, {
        ...progress,
        // A replay begins to count anew, but what was finished once stays so.
        wasCompletedAtleastOnce:
          before?.wasCompletedAtleastOnce || progress.completedActivities >= totalActivities,
      });
    },
  },
];
