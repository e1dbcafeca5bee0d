import type { PronunciationInteractiveTask } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';

type TaskRoute = 'PronunciationBasicsOfSpelling' | 'PronunciationEarTraining';

/** The second tap of two finds the task closed already: it must not close the hub as well. */
export const abortAndGoBack = (
  route: TaskRoute,
  onCancel: (() => void) | undefined,
  trackCancelled: () => void,
): void => {
  if (navigationApi.getCurrentRoute()?.name !== route) return;
  onCancel?.();
  navigationApi.goBack();
  trackCancelled();
};

export const saveCards = <Task extends PronunciationInteractiveTask>(
  { addFlashcards, task }: { addFlashcards: (finished: { task: Task }) => void; task?: Task },
  trackComplete: () => void,
): void => {
  if (!task) throw new Error('task not set');
  addFlashcards({ task });
  trackComplete();
};

/** Stands for what the screen gives a machine as it starts it. */
export const notInitialized = (name: 'addFlashcards' | 'send') => (): never => {
  throw new Error(`${name} not initialized`);
};
