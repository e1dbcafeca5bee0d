/*
 * Controls a list of videos as a state machine: 'ready' shows the list, 'video' has a video screen
 * open, 'savingVideo' stores the view and 'modal' waits for the learner's answer about progress.
 * The video screen knows nothing of the machine; it gets callbacks that send events, and a
 * subscription through which it is told to play again. A failed save goes straight back to 'ready'
 * without a modal.
 */
import type { PronunciationVideoItem } from '@tavrel/models';
import type { PronunciationVideoGroup } from '@tavrel/utils';
import { assign, fromPromise, type SnapshotFrom, setup } from 'xstate';
import { navigationApi } from '#/navigation/navigationApi';
import { createListeners } from '#/platform/listeners';
import { logFailure } from '#/services/logFailure';
import { handleProgressOnPronunciationInteractiveTaskOrVideoCompletion } from '../handleProgressOnPronunciationInteractiveTaskOrVideoCompletion';
import { trackUserPronunciationVideo } from '../pronunciationTrackers';
import { savePronunciationVideoWatched } from '../savePronunciationVideoWatched';
import type { VideoScreenParams } from './VideoScreen';

type Input = {
  videoGroup: PronunciationVideoGroup;
  /** Called when the learner has left the group. */
  onBack?: () => void;
};

/**
 * videoToReport is set when a video ends and cleared on each entry to 'ready', so it names the
 * video that is being saved or shown in the modal.
 */
type Context = Input & {
  rewatchSubject: ReturnType<typeof createListeners<[]>>;
  videoToReport?: PronunciationVideoItem;
};

type Events =
  | { type: 'SELECT_VIDEO' | 'FINISHED_VIDEO'; video: PronunciationVideoItem }
  | { type: 'GO_BACK' | 'RETURNED_FROM_VIDEO' | 'CLOSE_MODAL' | 'REWATCH_VIDEO' };

type Machine = {
  getSnapshot: () => unknown;
  send: (event: Events) => void;
};

const openVideo = (
  { rewatchSubject }: Context,
  video: PronunciationVideoItem,
  { send }: Machine,
) => {
  // The screen must not close itself at the end, because it stays open beneath the modal: watching
  // again goes on in it, and leaveVideo closes it.
  const params: VideoScreenParams = {
    video,
    shouldGoBackOnFinish: false,
    rewatchObservable: rewatchSubject.add,
    onFinish: () => send({ type: 'FINISHED_VIDEO', video }),
    onBack: () => send({ type: 'RETURNED_FROM_VIDEO' }),
  };
  navigationApi.navigate('Video', params);
  trackUserPronunciationVideo(video);
};

const saveVideo = async ({ videoGroup, videoToReport }: Context) => {
  // Inside an async function the throw becomes a rejection, which the machine treats like a failed
  // save.
  if (!videoToReport) throw new Error('videoToReport not set');
  await savePronunciationVideoWatched({ videoGroup, video: videoToReport });
};

/** The modal may come late, or after the learner has left the video: then there is nothing to close. */
const raiseProgressModal = ({ videoToReport }: Context, machine: Machine) => {
  // goBack removes whatever screen is on top, so the state is read at the moment of the answer,
  // not when the modal was requested.
  const leaveVideo = () => {
    const snapshot = machine.getSnapshot() as SnapshotFrom<typeof pronunciationVideoGroupMachine>;
    if (snapshot.status === 'active' && snapshot.matches('modal')) navigationApi.goBack();
  };
  handleProgressOnPronunciationInteractiveTaskOrVideoCompletion({
    item: videoToReport!,
    onContinue: leaveVideo,
    dismiss: leaveVideo,
    // The state is already 'video' when the promise later sends CLOSE_MODAL; 'video' has no
    // transition for that event, so it is ignored and the replay goes on.
    rewatchVideo: () => machine.send({ type: 'REWATCH_VIDEO' }),
  }).then(
    () => machine.send({ type: 'CLOSE_MODAL' }),
    (error) => logFailure('The progress of the video was not shown', error),
  );
};

/** A group's list of videos, the video that is open over it, and what comes after its end. */
export const pronunciationVideoGroupMachine = setup({
  types: { context: {} as Context, events: {} as Events, input: {} as Input },
  actors: {
    saveVideo: fromPromise<void, Context>(({ input }) => saveVideo(input)),
  },
}).createMachine({
  id: 'pronunciationVideoGroupMachine',
  // Each actor makes its own listeners, so a replay in one group doesn't reach the screens of
  // another.
  context: ({ input }) => ({ ...input, rewatchSubject: createListeners<[]>() }),
  initial: 'ready',
  states: {
    ready: {
      entry: assign({ videoToReport: undefined }),
      on: {
        GO_BACK: {
          // The screen is left before onBack runs, so the callback finds the group already closed.
          // Other states ignore GO_BACK.
          actions: ({ context: { onBack } }) => {
            navigationApi.goBack();
            onBack?.();
          },
        },
        SELECT_VIDEO: {
          target: 'video',
          // Accepted in 'ready' alone: a second quick tap finds the machine in 'video' and opens
          // no second screen.
          actions: ({ context, event, self }) => openVideo(context, event.video, self),
        },
      },
    },
    video: {
      on: {
        FINISHED_VIDEO: {
          target: 'savingVideo',
          actions: assign({ videoToReport: ({ event }) => event.video }),
        },
        RETURNED_FROM_VIDEO: 'ready',
      },
    },
    savingVideo: {
      invoke: {
        src: 'saveVideo',
        // The assign of FINISHED_VIDEO has run by the time this state is entered, so the context
        // passed here holds the video.
        input: ({ context }) => context,
        onDone: 'modal',
        onError: 'ready',
      },
    },
    modal: {
      // An entry action, not an invoked actor: leaving the state doesn't cancel the modal, and its
      // answer can still arrive afterwards.
      entry: ({ context, self }) => raiseProgressModal(context, self),
      on: {
        CLOSE_MODAL: 'ready',
        RETURNED_FROM_VIDEO: 'ready',
        REWATCH_VIDEO: {
          target: 'video',
          // Nothing is navigated, as the screen is still open and its listener restarts it. Its
          // next end goes through saving and the modal once more.
          actions: ({ context }) => context.rewatchSubject.call(),
        },
      },
    },
  },
});
