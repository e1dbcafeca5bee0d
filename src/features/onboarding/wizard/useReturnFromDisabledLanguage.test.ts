/*
 * Renders the hook alone with changing props under fake timers, and counts calls to two stubbed
 * navigation functions.
 */
import { renderHook } from '@testing-library/react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { useReturnFromDisabledLanguage } from './useReturnFromDisabledLanguage';

const goBack = jest.spyOn(navigationApi, 'goBack').mockImplementation(() => undefined);
const goHome = jest.spyOn(navigationApi, 'goHomeAndResetRoot').mockImplementation(() => undefined);

beforeEach(() => {
  // Removes the recorded calls but keeps the empty implementations given to the spies above.
  jest.clearAllMocks();
  // Has to come before the hook is rendered, or its timeout would run on the real clock.
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

const waiting = { wasUserLanguageDisabled: true, isUserLanguageDisabled: true, isCompleted: true };

it('goes home once the new language is there, however late', () => {
  const { rerender } = renderHook(useReturnFromDisabledLanguage, { initialProps: waiting });
  // Stops 100 ms short of the hook's limit of 10,000 ms; the 20,000 ms after the new props run
  // well past it.
  jest.advanceTimersByTime(9_900);
  rerender({ ...waiting, isUserLanguageDisabled: false });
  jest.advanceTimersByTime(20_000);
  expect(goHome).toHaveBeenCalledTimes(1);
  expect(goBack).not.toHaveBeenCalled();
});

it('lets the learner choose again when no answer comes, and does nothing once they have left', () => {
  const { unmount } = renderHook(useReturnFromDisabledLanguage, { initialProps: waiting });
  jest.advanceTimersByTime(10_000);
  expect(goBack).toHaveBeenCalledTimes(1);
  unmount();
  renderHook(useReturnFromDisabledLanguage, { initialProps: waiting }).unmount();
  renderHook(useReturnFromDisabledLanguage, {
    initialProps: { ...waiting, wasUserLanguageDisabled: false },
  });
  // The calls aren't cleared between the three renders, so the count below covers all of them.
  jest.advanceTimersByTime(20_000);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(goHome).not.toHaveBeenCalled();
});
