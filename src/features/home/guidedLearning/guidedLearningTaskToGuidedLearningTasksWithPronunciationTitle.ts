/*
 * Gives pronunciation tasks a random title in the learner's language and passes other tasks
 * through unchanged.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { selectActiveLanguage } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';

const GROUP = 'COMPLETE_PRONUNCIATION_LESSON';

/** Pronunciation tasks come often, so each fetch words them anew. */
export const guidedLearningTaskToGuidedLearningTasksWithPronunciationTitle = (
  task: GuidedLearningTask,
): GuidedLearningTask => {
  if (task.type !== 'PRONUNCIATION') return task;
  const keys = Object.keys(t(GROUP));
  // Each key is equally likely: with 4 keys, a random value of 0.6 gives index 2.
  const key = keys[Math.floor(keys.length * Math.random())];
  const language = selectActiveLanguage(store.getState())?.learn_lang;
  return { ...task, title: t(`${GROUP}.${key as '0'}`, { language: language ?? '' }) };
};
