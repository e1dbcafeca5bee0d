/*
 * Plays two stories through the real components, with fake timers and a sound source that fails.
 * The first has two sentences and passes through every phase; the second has none and must skip
 * both readings. Time is moved by hand, so each wait has to outlast the animation it stands for.
 */
import type { StoryItem } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startAppStore } from '#/state/testStore';
import { TeachStoryComponent } from './TeachStoryComponent';

// No sound can be fetched.
jest.mock('#/features/flashcards/audio/audioManager', () => ({
  // Each sentence fails to load, so the reading can only move on if a failure is treated as the
  // end of the sound.
  getPlayer: () => Promise.reject(new Error('offline')),
  release: () => {},
  stop: async () => {},
}));

startAppStore();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const toStory = (title: string, ...sentences: string[]): StoryItem => ({
  howDoesThisStoryHelpUserUnderstandTargetLanguageInMarkdownFormat: '',
  story: sentences.map((sentence) => ({
    audioUrl: '',
    contextNotesInMarkdownFormat: '',
    pronunciationGuidanceNotesInMarkdownFormat: '',
    sentence,
    sentenceStructureGrammarExplanationInMarkdownFormat: '',
    translation: `${sentence} in English`,
  })),
  thisStoryReadingComprehensionQuizQuestions: [],
  title,
  titleTranslation: '',
});
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The async `act` lets pending promises and the renders they cause settle after the timers have
 * run.
 */
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));

test('stories without sound or sentences can be finished, and a tapped sentence keeps its notes open', async () => {
  const onComplete = jest.fn();
  const items = [toStory('First', 'Uno', 'Dos'), toStory('Second')];
  render(<TeachStoryComponent dataGroup={{ type: 'teachStory', items }} onComplete={onComplete} />);
  press('Start Story');
  // Two seconds in ten steps: the failure of one sentence has to settle and mount the next before
  // more time passes. The exit and the entrance of the second reading fit in as well.
  for (let step = 0; step < 10; step++) await pass(200);

  press('Uno');
  await pass(300);
  press('Close');
  // Only half of the 200 ms fade has passed when the other sentence is tapped, and the 500 ms
  // after it go beyond the point where the first close would have cleared the panel.
  await pass(100);
  press('Dos');
  await pass(500);
  expect(screen.getByText('Dos in English')).toBeOnTheScreen();
  press('Close');
  await pass(500);
  expect(screen.queryByText('Dos in English')).toBeNull();

  press('End story');
  press('Continue');
  await pass(1000);
  expect(screen.getByText('Second')).toBeOnTheScreen();
  press('Start Story');
  press('Continue');
  // The second press finds the button still there, because the mocked `onComplete` unmounts
  // nothing; it must not report the end twice.
  press('Continue');
  expect(onComplete).toHaveBeenCalledTimes(1);
});
