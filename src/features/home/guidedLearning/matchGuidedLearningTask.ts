/*
 * Links what a learner did to the task at the head of the list, and tells which task types newly
 * created flashcards can complete.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { selectGetGuidedLearningTasks } from '#/state/guidedLearning';
import { store } from '#/state/store';

export type GuidedLearningTaskType = GuidedLearningTask['type'];

/** The id of the task that the learner is at, if it is of such a type. Later ones have to wait. */
export const getMatchingCurrentGuidedLearningTask = (
  types: GuidedLearningTaskType | readonly GuidedLearningTaskType[],
): string | undefined => {
  const current = selectGetGuidedLearningTasks(store.getState())?.[0];
  // Wrapping and flattening lets a single type and a list take the same path.
  return current && [types].flat().includes(current.type) ? current.id : undefined;
};

const WORD_TASKS = ['CREATE_VOCAB', 'CREATE_WORD_ONLY'] as const;
const SENTENCE_TASKS = ['CREATE_GRAMMAR', 'CREATE_TOPIC_FLASHCARDS'] as const;

/**
 * Types not listed here count for no task.
 */
const tasksByFlashcardType: Record<string, readonly GuidedLearningTaskType[]> = {
  PIC_TO_WORD: WORD_TASKS,
  WORD_TO_PIC: WORD_TASKS,
  FILL_IN_THE_BLANK: SENTENCE_TASKS,
  FILL_IN_THE_BLANK_ROOT: SENTENCE_TASKS,
  WORD_ORDER: SENTENCE_TASKS,
  WORD_TO_SENTENCE: SENTENCE_TASKS,
  WORD_TO_SENTENCE_ROOT: SENTENCE_TASKS,
};

/**
 * Duplicates are dropped: WORD_TO_PIC with PIC_TO_WORD gives the two word tasks once each.
 */
export const getCompleteableGuidedLeaningTaskTypesFromCreatedFlashcardTypes = (
  flashcardTypes: readonly string[],
): GuidedLearningTaskType[] => [
  ...new Set(flashcardTypes.flatMap((type) => tasksByFlashcardType[type] ?? [])),
];
