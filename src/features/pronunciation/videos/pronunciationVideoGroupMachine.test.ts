/*
 * Runs the real machine against a fake screen stack, a fake save and a fake progress modal.
 * finishVideo drives an actor from the list through a video to its end, and each test then plays
 * the learner by answering the modal or leaving the screen. The results are read from the names
 * left on the stack and from the actor's state.
 */
import type { PronunciationVideoItem } from '@tavrel/models';
import { createActor } from 'xstate';
import { savePronunciationVideoWatched } from '../savePronunciationVideoWatched';
import { pronunciationVideoGroupMachine } from './pronunciationVideoGroupMachine';
import type { VideoScreenParams } from './VideoScreen';

type Progress = { onContinue: () => void; rewatchVideo: () => void };

/**
 * The mock prefix matters: Jest lifts the mock factories above the imports and lets them refer to
 * outer variables that are named this way.
 */
let mockScreens: { name: string; params?: VideoScreenParams }[] = [];
let mockProgress: Progress | undefined;

jest.mock('#/navigation/navigationApi', () => ({
  navigationApi: {
    navigate: (name: string, params: VideoScreenParams) => mockScreens.push({ name, params }),
    goBack: () => mockScreens.pop(),
  },
}));
jest.mock('../savePronunciationVideoWatched', () => ({
  savePronunciationVideoWatched: jest.fn(async () => {}),
}));
jest.mock('../handleProgressOnPronunciationInteractiveTaskOrVideoCompletion', () => ({
  handleProgressOnPronunciationInteractiveTaskOrVideoCompletion: (options: Progress) =>
    new Promise<void>((resolve) => {
      // The promise stays open until an answer is given, so the machine gets CLOSE_MODAL after the
      // chosen callback has run.
      const thenResolve = (answer: () => void) => () => {
        answer();
        resolve();
      };
      mockProgress = {
        onContinue: thenResolve(options.onContinue),
        rewatchVideo: thenResolve(options.rewatchVideo),
      };
    }),
}));

/**
 * A timer fires after the pending promise callbacks, which lets the save end and the machine move
 * on before a test looks.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
const video = { id: 1001, title: 'One tap', button_txt: 'r' } as PronunciationVideoItem;

const finishVideo = async () => {
  // Both variables are reset here because the mocks write to them across tests. With two screens
  // below it, the video becomes the third.
  mockScreens = [{ name: 'Pronunciation' }, { name: 'PronunciationVideoGroup' }];
  mockProgress = undefined;
  const onBack = jest.fn();
  const videoGroup = { groupName: 'The Two Rs', videos: [video] };
  const actor = createActor(pronunciationVideoGroupMachine, { input: { onBack, videoGroup } });
  actor.start();
  actor.send({ type: 'SELECT_VIDEO', video });
  const params = mockScreens.at(-1)!.params!;
  params.onFinish!();
  await settle();
  /** As the screen does it. */
  const leaveVideo = () => {
    // The machine hears of the return first and the screen is popped afterwards, so a machine in
    // 'modal' is already 'ready' when the stack shrinks.
    params.onBack!(true);
    mockScreens.pop();
  };
  const listScreens = () => mockScreens.map(({ name }) => name);
  return { actor, leaveVideo, listScreens, onBack, params };
};

// onContinue pops 'Video' while the state is still 'modal', and CLOSE_MODAL then leads to 'ready',
// the one state that accepts GO_BACK.
test('continuing closes the video, and the list can be left', async () => {
  const { actor, listScreens, onBack } = await finishVideo();
  mockProgress!.onContinue();
  await settle();
  expect(listScreens()).toEqual(['Pronunciation', 'PronunciationVideoGroup']);
  actor.send({ type: 'GO_BACK' });
  expect(listScreens()).toEqual(['Pronunciation']);
  expect(onBack).toHaveBeenCalledTimes(1);
});

test('whoever leaves the video without the modal can go on; the modal then closes nothing', async () => {
  const { actor, leaveVideo, listScreens } = await finishVideo();
  leaveVideo();
  expect(actor.getSnapshot().value).toBe('ready');
  // A late answer: the state is no longer 'modal', so a second pop, which would remove the list,
  // must not happen.
  mockProgress!.onContinue();
  await settle();
  expect(listScreens()).toEqual(['Pronunciation', 'PronunciationVideoGroup']);
});

test('watching again starts the same video, and stays in it', async () => {
  const { actor, listScreens, params } = await finishVideo();
  const restart = jest.fn();
  // Stands in for the video screen, which subscribes to hear that it should start again.
  params.rewatchObservable!(restart);
  mockProgress!.rewatchVideo();
  await settle();
  expect(restart).toHaveBeenCalledTimes(1);
  expect(actor.getSnapshot().value).toBe('video');
  expect(listScreens().at(-1)).toBe('Video');
});

test('a view that could not be saved shows no progress', async () => {
  // Rejects a single call, so the default mock is back for whatever runs later.
  jest.mocked(savePronunciationVideoWatched).mockRejectedValueOnce(new Error('offline'));
  const { actor } = await finishVideo();
  expect(actor.getSnapshot().value).toBe('ready');
  expect(mockProgress).toBeUndefined();
});
