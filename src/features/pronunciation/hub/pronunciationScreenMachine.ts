/*
 * Steers the hub from loading to loaded, and from there into one activity at a time and back. A
 * video group needs only its screen to report that it was left. A task passes through
 * pronunciation, savingFlashcards and modal, and its copy in the context feeds both asynchronous
 * steps; a failure in either leads back to loaded. A state drops events it doesn't list, so a
 * second press on a task while one is open does nothing.
 */
import type { PronunciationInteractiveTask } from '@tavrel/models';
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { assign, fromPromise, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { noop } from '#/ui-kit/noop';
import { handleProgressOnPronunciationInteractiveTaskOrVideoCompletion } from '../handleProgressOnPronunciationInteractiveTaskOrVideoCompletion';
import { savePronunciationFlashcards } from '../tasks/savePronunciationFlashcards';
import { startPronunciationInteractiveTask } from '../tasks/startPronunciationInteractiveTask';
import { navigateToVideoGroup } from './navigateToVideoGroup';

export type PronunciationScreenEvent =
  | { type: 'SET_SEND'; send: (event: PronunciationScreenEvent) => void }
  | { type: 'OPEN_VIDEO_GROUP'; videoGroup: PronunciationVideoGroup }
  | {
      type: 'START_PRONUNCIATION_TASK' | 'ADD_PRONUNCIATION_CARDS';
      task: PronunciationInteractiveTask;
    }
  | {
      type:
        | 'LOADED'
        | 'ERROR'
        | 'GO_BACK'
        | 'CONTINUE_TO_NEXT_VIDEO_GROUP'
        | 'LEFT_VIDEO_GROUP'
        | 'CANCELLED_PRONUNCIATION_TASK'
        | 'CLOSE_MODAL';
    };

type PronunciationScreenContext = {
  /**
   * Given to the screens that are opened, whose callbacks report back through it.
   */
  send: (event: PronunciationScreenEvent) => void;
  /** Its flashcards are being made, or were the last ones. */
  taskToAdd?: PronunciationInteractiveTask;
};

type TaskToAdd = PronunciationInteractiveTask | undefined;

const machineSetup = setup({
  types: {
    context: {} as PronunciationScreenContext,
    events: {} as PronunciationScreenEvent,
  },
  actors: {
    saveFlashcards: fromPromise<void, TaskToAdd>(async ({ input: task }) => {
      // The context type allows the task to be absent, but savingFlashcards is only entered by the
      // event that stores it.
      if (!task) throw new Error('taskToAdd not set');
      // A rejection sends the machine to loaded without passing through modal, so a task whose
      // cards weren't saved isn't reported as completed.
      await savePronunciationFlashcards({ task });
    }),
    showProgress: fromPromise<void, TaskToAdd>(async ({ input: item }) => {
      if (!item) throw new Error('task not set');
      // The answer itself has nothing to do here: it resolves the promise, and that completion
      // takes the machine to loaded. If CLOSE_MODAL comes first, leaving the state stops this
      // actor and a later resolution has no effect.
      await handleProgressOnPronunciationInteractiveTaskOrVideoCompletion({
        item,
        onContinue: noop,
      });
    }),
  },
  actions: {
    goBack: () => navigationApi.goBack(),
    storeSend: assign(({ event }) => (event.type === 'SET_SEND' ? { send: event.send } : {})),
  },
});

/**
 * Saving and reporting both take their input from here, so they deal with the same task. It stays
 * in the context afterwards, until the next finished task replaces it.
 */
const taskToAdd = ({ context }: { context: PronunciationScreenContext }) => context.taskToAdd;

/** Lets the learner do one thing at a time, and waits for its outcome. */
export const pronunciationScreenMachine = machineSetup.createMachine({
  id: 'pronunciationMachine',
  context: {
    // Stands in until SET_SEND arrives. Forgetting that event therefore shows up as an error once
    // a screen calls back, not as silence.
    send: () => {
      throw new Error('send not set');
    },
  },
  initial: 'loading',
  states: {
    loading: {
      on: {
        SET_SEND: { actions: 'storeSend' },
        LOADED: 'loaded',
        ERROR: 'error',
        GO_BACK: { actions: 'goBack' },
      },
    },
    error: {
      on: {
        // What failed before may have been fetched again since.
        LOADED: 'loaded',
        GO_BACK: { actions: 'goBack' },
      },
    },
    loaded: {
      on: {
        SET_SEND: { actions: 'storeSend' },
        OPEN_VIDEO_GROUP: {
          target: 'videoGroup',
          // Reads send from the context when the event arrives, so SET_SEND must have been handled
          // by then. Continuing from the group also navigates back, whereas leaving it only
          // changes the state.
          actions: ({ context: { send }, event: { videoGroup } }) =>
            navigateToVideoGroup({ send, videoGroup }),
        },
        START_PRONUNCIATION_TASK: {
          target: 'pronunciation',
          // The screen answers with ADD_PRONUNCIATION_CARDS or CANCELLED_PRONUNCIATION_TASK, the
          // only two events that lead out of the pronunciation state.
          actions: ({ context: { send }, event: { task } }) =>
            startPronunciationInteractiveTask({ send, task }),
        },
        GO_BACK: { actions: 'goBack' },
      },
    },
    videoGroup: {
      on: {
        CONTINUE_TO_NEXT_VIDEO_GROUP: { target: 'loaded', actions: 'goBack' },
        LEFT_VIDEO_GROUP: 'loaded',
      },
    },
    pronunciation: {
      on: {
        ADD_PRONUNCIATION_CARDS: {
          target: 'savingFlashcards',
          actions: assign(({ event }) => ({ taskToAdd: event.task })),
        },
        CANCELLED_PRONUNCIATION_TASK: 'loaded',
      },
    },
    savingFlashcards: {
      invoke: { src: 'saveFlashcards', input: taskToAdd, onDone: 'modal', onError: 'loaded' },
    },
    modal: {
      invoke: { src: 'showProgress', input: taskToAdd, onDone: 'loaded', onError: 'loaded' },
      on: { CLOSE_MODAL: 'loaded' },
    },
  },
});
