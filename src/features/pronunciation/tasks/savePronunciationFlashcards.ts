/*
 * Has the server make a task's flashcards, then tells the store that they exist. The store is left
 * alone if the request fails for good or the language has changed.
 */
import type { PronunciationInteractiveTask } from '@tavrel/models';
import { createFlashcardsFromSet } from '#/services/olderServiceClient';
import { withRetryModal } from '#/services/withRetryModal';
import { beginErrand } from '#/state/errand';
import { pronunciationFlashcardsCreated } from '#/state/learn';
import { store } from '#/state/store';

/** Fails when the learner gives up, or has left the language meanwhile. */
export const savePronunciationFlashcards = async ({
  task,
}: {
  task: PronunciationInteractiveTask;
}): Promise<void> => {
  // Taken before the wait, so that isWanted can compare with the language in which the task was
  // finished.
  const isWanted = beginErrand({ ofPair: true });
  await withRetryModal(() => createFlashcardsFromSet({ id: String(task.id) }));
  if (!isWanted()) throw new Error('The learner has left the language of the task');
  store.dispatch(pronunciationFlashcardsCreated({ taskId: task.id }));
};
