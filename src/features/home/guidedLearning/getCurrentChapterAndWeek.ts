import type { GuidedLearningTask } from '@tavrel/models';

/** Where the learner stands in the programme: at their first open task. */
export const getCurrentChapterAndWeek = (tasks: readonly GuidedLearningTask[] | undefined) => {
  const [current] = tasks ?? [];
  if (!current) throw new Error('Empty/Invalid tasks list');
  return { chapter: current.chapter, week: current.week };
};
