/*
 * Opens the screen that fits a pronunciation task and connects it to the machine that started it.
 * The task's items are prepared, their recordings begin to load, and the screen gets both along
 * with two callbacks. When the learner finishes or cancels, the screen calls one of these, and the
 * callback turns it into an event for the machine. The start is tracked last, whichever screen was
 * opened.
 */
import type {
  MinimalPairFlashcard,
  PronunciationInteractiveTask,
  SpecialWord,
} from '@tavrel/models';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { getUrlsToPreload } from '#/features/flashcards/audio/getUrlsToPreload';
import { minimalPairFlashcardDefinitionToFlashcard } from '#/features/flashcards/content/premadeDefinitionToFlashcard';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import {
  trackPronunciationCardCreationCancelled,
  trackPronunciationInteractiveTaskStarted,
} from '../pronunciationTrackers';

/** With these the hub opens a task, and hears of its outcome. */
export type PronunciationTaskParams<
  Task extends PronunciationInteractiveTask,
  Item extends SpecialWord | MinimalPairFlashcard,
> = {
  task: Task;
  items: Item[];
  /** The learner has finished the task; its flashcards are to be made. */
  addFlashcards: (finished: { task: Task }) => void;
  /** The task was left unfinished. */
  onCancel: () => void;
};

/**
 * The two outcomes the machine can hear of; only a finished task carries the task along, for its
 * flashcards.
 */
type StartedTaskEvent =
  | { type: 'ADD_PRONUNCIATION_CARDS'; task: PronunciationInteractiveTask }
  | { type: 'CANCELLED_PRONUNCIATION_TASK' };

type Options = {
  send: (event: StartedTaskEvent) => void;
  task: PronunciationInteractiveTask;
};

export const startPronunciationInteractiveTask = ({ send, task }: Options): void => {
  // Both screens get the same callbacks, so the machine needn't know which kind of task was
  // running.
  const callbacks = {
    addFlashcards: (finished: { task: PronunciationInteractiveTask }) =>
      send({ type: 'ADD_PRONUNCIATION_CARDS', task: finished.task }),
    onCancel: () => {
      send({ type: 'CANCELLED_PRONUNCIATION_TASK' });
      trackPronunciationCardCreationCancelled();
    },
  };
  // The task doesn't wait for its recordings.
  const preload = (items: readonly object[]) => void preloadAudioUrls(getUrlsToPreload(items));
  // The type decides where the items lie: ear training has flashcards in its data, the other tasks
  // have words.
  if (task.type === 'EAR_TRAINING') {
    // Definitions are turned into flashcards first, and the same items serve for both the preload
    // and the screen.
    const items = task.data.flashcards.map(minimalPairFlashcardDefinitionToFlashcard);
    preload(items);
    navigationApi.navigate('PronunciationEarTraining', { ...callbacks, items, task });
  } else {
    const headerText = t('BASICS_OF_SPELLING');
    // Words are passed on as they are, without conversion.
    const items = task.data.words;
    preload(items);
    navigationApi.navigate('PronunciationBasicsOfSpelling', {
      ...callbacks,
      headerText,
      items,
      task,
    });
  }
  trackPronunciationInteractiveTaskStarted(task);
};
