/*
 * Walks through the two questions with fake timers, since a chosen level is reported only after a
 * short pause. show renders the component for German and returns both mocks; press taps a text,
 * and wait lets the pause run out. Without wait after a level, neither the callback nor the second
 * question will have come.
 */
import { Level, PronunciationLevel } from '@tavrel/models';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { availableLanguages } from '#/state/sampleLanguages';
import { SelectLanguageLevel } from './SelectLanguageLevel';

const metrics = {
  frame: { x: 0, y: 0, width: 375, height: 812 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

const show = () => {
  const onLevel = jest.fn();
  const onPronunciation = jest.fn();
  render(
    <SafeAreaProvider initialMetrics={metrics}>
      <SelectLanguageLevel
        userLanguage={availableLanguages.find(({ learn_lang }) => learn_lang === 'German')!}
        onUserLanguageLevelSelected={onLevel}
        onUserPronunciationLevelSelected={onPronunciation}
      />
    </SafeAreaProvider>,
  );
  return { onLevel, onPronunciation };
};
const press = (text: string) => fireEvent.press(screen.getByText(text));
/**
 * Covers the pause of 100 ms exactly. The timer's callback sets state, so it has to run inside
 * act.
 */
const wait = () => act(() => jest.advanceTimersByTime(100));

// Has to come before the taps, so that the component's setTimeout is the fake one.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks nothing more of beginners, and counts only the first of two quick taps', () => {
  const { onLevel } = show();
  press('Not much');
  press('A lot');
  wait();
  expect(onLevel.mock.calls).toEqual([[Level.Beginner]]);
  expect(screen.getByText('Do you already know any German?')).toBeTruthy();
});

it('asks the others how well they speak, and reports both answers together', () => {
  const { onLevel, onPronunciation } = show();
  press('A lot');
  wait();
  expect(onLevel.mock.calls).toEqual([[Level.Advanced]]);
  expect(screen.getByText('How well do you speak German?')).toBeTruthy();
  // No wait here: the second answer is reported at once, together with the level from the first.
  press('I struggle to speak out loud.');
  expect(onPronunciation.mock.calls).toEqual([[PronunciationLevel.Beginner, Level.Advanced]]);
});
