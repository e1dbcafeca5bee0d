/*
 * Checks that sentence questions are answered, skipped and ended correctly, and that double taps
 * on the tiles are told from quick taps. Presses carry a pageX, because the distance between two
 * taps decides whether the second one counts. Time moves only through pass, so presses without it
 * in between happen at the same moment.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startAppStore } from '#/state/testStore';
import { QuizSentenceComponent } from './QuizSentenceComponent';

// No test here presses an audio button, so the mock offers nothing to play with.
jest.mock('#/features/flashcards/audio/audioManager', () => ({
  release: () => {},
  stop: async () => {},
}));

startAppStore();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const toSentence = (sentence: string) => ({
  audioUrl: '',
  contextOfWhenThisSentenceCanBeUsed: '',
  images: [],
  sentence,
  sentenceGrammarExplanationInMarkdownFormat: '',
  translation: '',
});
const build = (sentence: string) => ({
  type: 'listenSoundAndBuildSentence' as const,
  sentence: toSentence(sentence),
});
/**
 * Equal words give several buttons of the same name, and the last one is pressed. The default
 * pageX of 0 puts presses without a position on the same spot.
 */
const press = (name: string, pageX = 0) =>
  fireEvent.press(screen.getAllByRole('button', { name }).at(-1)!, {
    nativeEvent: { pageX, pageY: 0 },
  });
/** Each step begins when the one before it has ended. */
const pass = async () => {
  for (let step = 0; step < 5; step++) await act(async () => jest.advanceTimersByTime(400));
};

// Blank sentences stand first and last, so passing over is tried both at the start and as the step
// that completes the quiz.
test('equal words fit either place, and what cannot be asked does not hold the learner up', async () => {
  const onComplete = jest.fn();
  const items = [
    build('  '),
    build(' no no '),
    {
      type: 'fillInTheBlankSentence' as const,
      sentence: toSentence('Hola'),
      sentenceWithRedactedWordForQuiz: 'No blank',
      completionHintForRedactedWord: '',
    },
    build(''),
  ];
  render(
    <QuizSentenceComponent dataGroup={{ type: 'quizSentence', items }} onComplete={onComplete} />,
  );
  await pass();
  press('no');
  press('no', 100);
  expect(screen.getByText('Correct')).toBeOnTheScreen();
  await pass();
  press('Continue');
  await pass();

  expect(screen.getByText('There was an error.')).toBeOnTheScreen();
  press('Continue');
  // With no blank to read an answer from, the full sentence is shown instead.
  expect(screen.getByText('Answer: Hola')).toBeOnTheScreen();
  expect(onComplete).not.toHaveBeenCalled();
  await pass();
  press('Continue');
  press('Continue');
  await pass();
  expect(onComplete).toHaveBeenCalledTimes(1);
});

test('the second half of a double tap places no tile, a quick tap on another does', async () => {
  render(
    <QuizSentenceComponent
      dataGroup={{ type: 'quizSentence', items: [build('uno dos tres')] }}
      onComplete={() => {}}
    />,
  );
  await pass();
  press('uno');
  // 5 away from the tap on 'uno', so it counts as the same spot and is ignored. 'dos' at 100 is
  // far enough to be placed, 'tres' at 105 is again too near, and 'tres' at 200 completes the
  // sentence.
  press('tres', 5);
  press('dos', 100);
  press('tres', 105);
  expect(screen.queryByText('Correct')).toBeNull();
  press('tres', 200);
  expect(screen.getByText('Correct')).toBeOnTheScreen();
});
