/*
 * Builds the guided learning programme from two tables, one of chapters and one of tasks. Each
 * chapter gathers its task rows in table order, and toTask turns a row into a video task or a
 * plain one.
 */
import type {
  GuidedLearningNonVideoTaskType,
  GuidedLearningTask,
  GuidedLearningTaskCategory,
} from '@tavrel/models';
import { videos } from '../../artwork/videos';
import type { ServiceContext } from '../serviceApi';
import { type Row, readTable } from './readTable';

type TaskType = GuidedLearningTask['type'];

const categories: Record<GuidedLearningNonVideoTaskType, GuidedLearningTaskCategory> = {
  CREATE_GRAMMAR: 'CREATE',
  CREATE_TOPIC_FLASHCARDS: 'CREATE',
  CREATE_VOCAB: 'CREATE',
  CREATE_WORD_ONLY: 'CREATE',
  EAR_TRAINER_FLOW: 'LEARN',
  PRONUNCIATION: 'LEARN',
  REVIEW: 'REVIEW',
  REVIEW_FLOW: 'LEARN',
  SET_REMINDERS: 'LEARN',
};

/** Done once, in whatever language. */
const accountTypes: readonly TaskType[] = [
  'EAR_TRAINER_FLOW',
  'REVIEW_FLOW',
  'SET_REMINDERS',
  'VIDEO',
];

/**
 * The id is made of chapter and position, so the third task of chapter 2 is "2-3". Completions are
 * stored under these ids: moving or inserting a row gives the tasks after it other ids, and
 * progress already made then counts for different tasks.
 */
const toTask = (
  { type, duration, subject, title = '', file = '' }: Row,
  { chapter, week, position }: { chapter: number; week: number; position: number },
  link: ServiceContext['link'],
): GuidedLearningTask => {
  const base = {
    chapter,
    duration: Number(duration),
    id: `${chapter}-${position}`,
    isAccountLevelTask: accountTypes.includes(type as TaskType),
    week,
  };
  if (type === 'VIDEO') {
    // The file has to be a key of `videos`, or this throws. The transcript takes the third entry
    // of each part, with a blank line between them.
    return {
      ...base,
      category: 'LEARN',
      title,
      transcript: videos[file]!.map(([, , speech]) => speech).join('\n\n'),
      type,
      videoId: subject!,
      videoUrl: link(`/media/static/${file}`),
    };
  }
  const plainType = type as GuidedLearningNonVideoTaskType;
  return { ...base, category: categories[plainType], topicId: subject, type: plainType };
};

/** The programme of guided learning: chapter by chapter, three a week. */
export const getGuidedLearningChapters = (link: ServiceContext['link']) => {
  const tasks = readTable('guidedLearningTasks.tsv');
  return readTable('guidedLearningChapters.tsv').map((row) => {
    // Numbers are for the result only; tasks are matched below by the text of the cell, so both
    // tables must write a chapter alike.
    const [chapter, week] = [Number(row.chapter), Number(row.week)];
    return {
      chapter,
      week,
      quote: row.quote!,
      tasks: tasks
        .filter((task) => task.chapter === row.chapter)
        .map((task, index) => toTask(task, { chapter, week, position: index + 1 }, link)),
    };
  });
};
