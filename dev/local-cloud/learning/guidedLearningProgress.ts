import type { GuidedLearningTask } from '@tavrel/models';
import type { ServiceContext } from '../serviceApi';
import { getGuidedLearningChapters } from './guidedLearning';

/** When tasks were completed, by their ids. */
export const completionsOf = (
  { accountStore, store }: ServiceContext,
  { isAccountLevelTask }: GuidedLearningTask,
) => (isAccountLevelTask ? accountStore : store)<string>('guidedLearningTasks');

/** All chapters, with what is left of each. */
export const getChaptersOfLearner = (context: ServiceContext) =>
  getGuidedLearningChapters(context.link).map((chapter) => ({
    ...chapter,
    remaining: chapter.tasks.filter((task) => !completionsOf(context, task).has(task.id)),
  }));
