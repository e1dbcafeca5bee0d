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

type StartedTaskEvent =
  | { type: 'ADD_PRONUNCIATION_CARDS'; task: PronunciationInteractiveTask }
  | { type: 'CANCELLED_PRONUNCIATION_TASK' };

type Options = {
  send: (event: StartedTaskEvent) => void;
  task: PronunciationInteractiveTask;
};

export const startPronunciationInteractiveTask = ({ send, task }: Options): void => {
  const open = (
    route: 'PronunciationEarTraining' | 'PronunciationBasicsOfSpelling',
    items: readonly object[],
    params?: object,
  ) => {
    // The task doesn't wait for its recordings.
    void preloadAudioUrls(getUrlsToPreload(items));
    navigationApi.navigate(route, {
      ...params,
      addFlashcards: (finished: { task: PronunciationInteractiveTask }) =>
        send({ type: 'ADD_PRONUNCIATION_CARDS', task: finished.task }),
      items,
      onCancel: () => {
        send({ type: 'CANCELLED_PRONUNCIATION_TASK' });
        trackPronunciationCardCreationCancelled();
      },
      task,
    });
  };
  if (task.type === 'EAR_TRAINING') {
    const cards = task.data.flashcards.map(minimalPairFlashcardDefinitionToFlashcard);
    open('PronunciationEarTraining', cards);
  } else {
    const headerText = t('BASICS_OF_SPELLING');
    open('PronunciationBasicsOfSpelling', task.data.words, { headerText });
  }
  trackPronunciationInteractiveTaskStarted(task);
};
