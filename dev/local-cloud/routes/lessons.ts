/*
 * Serves lessons with the learner's progress and takes in reports of how far a lesson was done.
 * Progress is stored per lesson id, and each report is merged with what is there rather than
 * written over it, since several devices may report late or out of order. The list reads the
 * merged counts back and shows zero for lessons without a record.
 */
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
import { wasReset } from '../learning/dataReset';
import { getLessons } from '../learning/lessons';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

type Progress = PostLessonProgress & {
  /** By the learner's clock, in milliseconds. */
  reportedAt?: number;
  /** What the newest report said, which may be less than the learner has done. */
  reportedActivities?: number;
  wasCompletedAtleastOnce?: boolean;
};

const progressOf = ({ store }: ServiceContext) => store<Progress>('lessonProgress');

/**
 * Who replays a finished lesson begins to count anew. Any other report of less comes from a device that
 * had not heard how far the learner was, or has waited there: it takes nothing back.
 */
const joinProgress = (before: Progress, report: Progress, totalActivities: number): Progress => {
  // A record without a time counts as oldest, and at equal times the incoming report counts as the
  // newer one.
  const isNewest = report.reportedAt! >= (before.reportedAt ?? 0);
  const reportedActivities = before.reportedActivities ?? before.completedActivities;
  // A replay shows as a drop below the last reported count once the lesson is full. Of 10
  // activities, 10 stored and 2 reported gives 2. Had the last report been 5 while 10 were stored,
  // a report of 6 would be no drop, and 10 stays. An older report never starts a replay, but after
  // a finished lesson it can't raise the replay's count either.
  const wasFinished = isNewest
    ? before.completedActivities >= totalActivities &&
      report.completedActivities < reportedActivities
    : before.wasCompletedAtleastOnce;
  const newest = isNewest ? report : before;
  const most = Math.max(before.completedActivities, report.completedActivities);
  // The newer record supplies the other fields, and the three below are then set over it, so they
  // must come after the spread. Once true, the completion mark stays true through replays.
  return {
    ...newest,
    completedActivities: wasFinished ? newest.completedActivities : most,
    reportedActivities: isNewest ? report.completedActivities : reportedActivities,
    wasCompletedAtleastOnce: before.wasCompletedAtleastOnce || most >= totalActivities,
  };
};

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
      const report = PostLessonProgressSchema.parse(context.body);
      const { lessonId } = report;
      const { totalActivities } = getLessonMetadata(findLesson(context, lessonId));
      // The lesson is looked up before this, so an unknown id gets its 404 even when the report is
      // then dropped without an error.
      if (wasReset(context)) return;
      progressOf(context).update(lessonId, (before = { completedActivities: 0, lessonId }) =>
        joinProgress(before, { ...report, reportedAt: context.now.toMillis() }, totalActivities),
      );
    },
  },
];
