import {
  isLessonsFeatureSupportedLanguage,
  type LessonMetadata,
  type LessonMetadataWithUserCompleted,
  PATH,
  type PostLessonProgress,
  PostLessonProgressSchema,
} from '@tavrel/models';
import { HttpError } from '../http';
import type { ServiceContext, ServiceRoute } from '../serviceApi';

type Level = LessonMetadata['level'];

const outline: readonly [
  Level,
  title: string,
  summary: string,
  activities: number,
  icons: string,
][] = [
  [
    'Beginner',
    'First Hellos',
    'Greet people, say your name and take your leave politely.',
    6,
    'waving-hand+speech-balloon+handshake',
  ],
  [
    'Beginner',
    'At the Café',
    'Order a drink and a snack, and ask for the bill.',
    7,
    'croissant+hot-beverage+receipt',
  ],
  [
    'Beginner',
    'Around Town',
    'Ask where things are and follow simple directions.',
    7,
    'bus+world-map+bicycle',
  ],
  [
    'Intermediate',
    'Weekend Plans',
    'Invite a friend, agree on a time and change your mind.',
    8,
    'calendar+popcorn+tent',
  ],
  [
    'Intermediate',
    'A Story to Tell',
    'Talk about what happened yesterday, step by step.',
    8,
    'sunrise+open-book+thought-balloon',
  ],
  [
    'Advanced',
    'Reading the Room',
    'Soften a refusal, hint, and hear what is left unsaid.',
    9,
    'eyes+performing-arts+shushing-face',
  ],
];

const lessons = outline.map(
  ([level, title, summaryDescriptionOfLesson, totalActivities, icons], index): LessonMetadata => ({
    id: String(index + 1),
    image: `/banners/${icons}.svg`,
    level,
    title,
    summaryDescriptionOfLesson,
    totalActivities,
  }),
);

const progressOf = ({ store }: ServiceContext) => store<PostLessonProgress>('lessonProgress');

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.LANGUAGE_PREFIX + PATH.GET_USER_LESSONS_PROGRESS_WITH_METADATA,
    handler: (context): LessonMetadataWithUserCompleted[] => {
      if (!isLessonsFeatureSupportedLanguage(context.langPairCode)) {
        throw new HttpError(404, 'There are no lessons for this language pair.');
      }
      return lessons.map((lesson) => ({
        ...lesson,
        userCompletedActivities: progressOf(context).get(lesson.id)?.completedActivities ?? 0,
      }));
    },
  },
  {
    method: 'POST',
    path: PATH.LANGUAGE_PREFIX + PATH.POST_USER_LESSON_PROGRESS,
    handler: (context) => {
      const progress = PostLessonProgressSchema.parse(context.body);
      progressOf(context).set(progress.lessonId, progress);
    },
  },
];
