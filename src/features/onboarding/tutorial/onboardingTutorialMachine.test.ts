/*
 * Drives the tutorial machine without rendering it, once through to completion and once into a
 * failed load. Events are sent by hand, popup buttons are pressed through the arguments openModal
 * received, and results are read from the snapshot and the outcome callbacks. Server calls, audio
 * and navigation are replaced, while the building of the review data stays real.
 */
import { createActor } from 'xstate';
import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { settle, startAppStore } from '#/state/testStore';
import {
  getOnboardingTutorialView,
  getShouldShowOnboardingActivityIndicator,
  onboardingTutorialMachine,
} from './onboardingTutorialMachine';
import * as onboardingWord from './onboardingWord';

const word = { id: 'sun', known_txt: 'sun', learn_txt: 'Sonne', audio_url: 'sun.mp3' };
const images = [{ url: 'sun.svg' }, { url: 'beach.svg' }];

/**
 * The machine took hold of this function when its module loaded. That works because spyOn returns
 * the mock already in place instead of wrapping it in a new one.
 */
const fetchWord = jest.spyOn(onboardingWord, 'fetchOnboardingWordAndPreloadAudio');
const openModal = jest.spyOn(modalApi, 'openModal').mockImplementation(() => undefined);
jest.spyOn(navigationApi, 'navigate').mockImplementation(() => undefined);
jest.mock('#/features/flashcards/audio/audioManager', () => ({ preloadAudioUrls: jest.fn() }));
// Jest hoists this above the imports, so the machine gets the mocks. createFlashcards rejects on
// purpose: the first test can pass only if finishing does not depend on it.
jest.mock('./onboardingWord', () => ({
  ...jest.requireActual('./onboardingWord'),
  createFlashcards: jest.fn(() => Promise.reject(new Error('offline'))),
  dispatchOnboardingCompleted: jest.fn(),
  dispatchOnboardingSkipped: jest.fn(),
  fetchOnboardingWordAndPreloadAudio: jest.fn(),
}));

type PopupData = { popupData: { buttons: { text: string; onPress: () => void }[] } };
/**
 * Reads the latest popup only, and throws if no popup was opened or no button has that text.
 */
const press = (text: string) => {
  const { popupData } = openModal.mock.lastCall![1] as unknown as PopupData;
  popupData.buttons.find((button) => button.text === text)!.onPress();
};

const start = () => {
  const outcome = { onComplete: jest.fn(), onSkip: jest.fn() };
  const actor = createActor(onboardingTutorialMachine, { input: outcome }).start();
  // Stands in for the effect in the screen component; without it a pressed popup button would meet
  // the initial send, which throws.
  actor.send({ type: 'SET_SEND', send: actor.send });
  return { ...outcome, actor, view: () => getOnboardingTutorialView(actor.getSnapshot()) };
};

// Clearing removes recorded calls but keeps implementations, so the call counts start at zero
// while openModal stays silent and createFlashcards still rejects.
beforeEach(() => {
  jest.clearAllMocks();
  startAppStore();
});

it('leads from the word to its cards, and asks before it is left but not during the practice', async () => {
  fetchWord.mockResolvedValue(word);
  const { actor, onComplete, onSkip, view } = start();
  expect(view()).toBe('onboardingStart');
  actor.send({ type: 'START_LOADING' });
  expect(getShouldShowOnboardingActivityIndicator(actor.getSnapshot())).toBe(true);
  await settle();
  expect(view()).toBe('pickingImages');
  // Asking does not change the state, and the button pressed next keeps the learner in
  // pickingImages, so SELECT_IMAGES is still answered.
  actor.send({ type: 'OPEN_LEAVE_CONFIRMATION' });
  press('Complete Tutorial');
  actor.send({ type: 'SELECT_IMAGES', images });
  expect(view()).toBe('reviewPrompt');

  actor.send({ type: 'START_REVIEW_SESSION' });
  actor.send({ type: 'OPEN_LEAVE_CONFIRMATION' });
  // The one call is the earlier popup; the request made during the practice added none.
  expect(openModal).toHaveBeenCalledTimes(1);
  // One word with two pictures becomes two cards, and both pictures appear on each.
  expect(actor.getSnapshot().context.sessionData?.flashcards).toMatchObject([
    { type: 'PIC_TO_WORD', images, word_ipa_txt: '' },
    { type: 'WORD_TO_ANY', backs: [{ type: 'WORD_TO_PIC', images }] },
  ]);

  actor.send({ type: 'COMPLETE_REVIEW_SESSION' });
  expect(view()).toBe('completeScreen');
  actor.send({ type: 'FINISH_ONBOARDING_FLOW' });
  // Sent twice on purpose: the second event fails the guard, so the cards and onComplete are still
  // counted once.
  actor.send({ type: 'FINISH_ONBOARDING_FLOW' });
  expect(onboardingWord.createFlashcards).toHaveBeenCalledTimes(1);
  expect(onComplete).toHaveBeenCalledTimes(1);
  expect(onSkip).not.toHaveBeenCalled();
});

it('ends as skipped when there is no word', async () => {
  fetchWord.mockRejectedValue(new Error('offline'));
  const { actor, onSkip, view } = start();
  actor.send({ type: 'START_LOADING' });
  await settle();
  expect(view()).toBeUndefined();
  press('Close');
  // The popup's button still works after the first press, so the second shows that skipping is
  // counted once.
  press('Close');
  expect(onboardingWord.dispatchOnboardingSkipped).toHaveBeenCalledTimes(1);
  expect(onSkip).toHaveBeenCalledTimes(1);
});
