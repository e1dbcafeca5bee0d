/*
 * Plays through four conversations in one run: a right answer given while the audio sounds, a
 * wrong answer, a line without a blank and an empty conversation. Fake timers stand for the waits,
 * and goOn takes the learner from an answer to the next conversation. The quiz may complete only
 * after the last of them has been continued.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { startAppStore } from '#/state/testStore';
import { QuizQuickChatComponent } from './QuizQuickChatComponent';

// A sound that never ends by itself.
jest.mock('#/features/flashcards/audio/audioManager', () => ({
  // Only the url is kept, since the mocked play never looks at the player.
  getPlayer: async (url: string) => ({ url }),
  play: () => new Promise(() => {}),
  stop: async () => {},
  release: () => {},
}));

startAppStore();
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const line = (sentenceText: string, redacted = sentenceText) => ({
  audioUrl: `/${sentenceText}`,
  completionHintForRedactedWord: '',
  explanationOfGrammarRulesInMarkdownFormat: '',
  sentenceText,
  sentenceTextWithRedactedWordForQuiz: redacted,
  speakerName: 'Ana',
  translation: '',
});
const chat = (...conversation: ReturnType<typeof line>[]) => ({
  type: 'completeConversation' as const,
  item: { contextOfConversationInMarkdownFormat: 'At a café', conversation },
});
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
const pass = (time: number) => act(async () => jest.advanceTimersByTime(time));
/**
 * Continue is pressed twice in a row on purpose: the second press must neither skip a conversation
 * nor complete the quiz twice.
 */
const goOn = async () => {
  await pass(400);
  press('Continue');
  press('Continue');
  // Each step begins when the one before it has ended.
  for (let step = 0; step < 5; step++) await pass(400);
};

test('a line that still sounds leaves the next conversation alone, and whatever has no question can be passed', async () => {
  const onComplete = jest.fn();
  render(
    <QuizQuickChatComponent
      dataGroup={{
        type: 'quizQuickChat',
        items: [
          chat(line('Hola', '{{*Hola|Ola}}')),
          chat(line('Adiós', '{{Adios|*Adiós}}')),
          chat(line('No question')),
          chat(),
        ],
      }}
      onComplete={onComplete}
    />,
  );
  await pass(400);
  press('Listen');
  await pass(0);
  press('Hola');
  // The second tap of a double tap: the verdict stays.
  press('Continue');
  await pass(300);
  expect(screen.getByText('Correct')).toBeOnTheScreen();
  await goOn();

  // 'Hola' never stopped sounding. Were it still noted as the playing sentence here, the button of
  // 'Adiós' would be disabled.
  expect(screen.getByRole('button', { name: 'Listen' })).toBeEnabled();
  press('Adios');
  expect(screen.getByText('Incorrect!')).toBeOnTheScreen();
  await goOn();

  expect(screen.getByText('No question')).toBeOnTheScreen();
  await goOn();
  // The empty conversation is on the screen now, and it too waits for Continue.
  expect(onComplete).not.toHaveBeenCalled();
  await goOn();
  expect(onComplete).toHaveBeenCalledTimes(1);
});
