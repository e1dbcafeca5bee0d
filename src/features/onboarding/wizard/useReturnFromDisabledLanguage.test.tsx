/*
 * Tries the hook inside a real stack navigator and checks the routes that remain. Replacing the
 * first screen plays the arrival of the new language, and a mocked flag stands for the save in
 * progress.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, render } from '@testing-library/react-native';
import { navigationApi, navigationRef } from '#/navigation/navigationApi';
import { useReturnFromDisabledLanguage } from './useReturnFromDisabledLanguage';

/**
 * Jest lets a hoisted factory use outer variables whose names start with "mock". The flag is read
 * on each render, and each test sets it because its value carries over.
 */
let mockIsSaving = true;
jest.mock('./saveChosenLanguage', () => ({ useIsSavingLanguage: () => mockIsSaving }));

const Stack = createStackNavigator();
const Nothing = () => null;

const Wizard = ({ first }: { first: string }) => {
  useReturnFromDisabledLanguage({
    wasUserLanguageDisabled: true,
    isUserLanguageDisabled: first === 'UserLanguageDisabled',
    isCompleted: true,
  });
  return null;
};

/**
 * Opens the wizard on top of the disabled screen. The returned function draws the navigator again
 * with another first screen, which also tells the hook that the language is no longer disabled.
 */
const choose = () => {
  const draw = (first: string) => (
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name={first} component={Nothing} />
        <Stack.Screen name="SelectLanguageWizard">{() => <Wizard first={first} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>
  );
  const { rerender } = render(draw('UserLanguageDisabled'));
  act(() => navigationApi.navigate('SelectLanguageWizard', {} as never));
  return (first: string) => rerender(draw(first));
};
const stack = () => navigationApi.getRouteStack().map(({ name }) => name);

it.each(['Home', 'GetStarted'])('goes on to %s once the new language is there', (first) => {
  mockIsSaving = true;
  const arrive = choose();
  expect(stack()).toEqual(['UserLanguageDisabled', 'SelectLanguageWizard']);
  arrive(first);
  expect(stack()).toEqual([first]);
});

it('lets the learner choose again when the language does not come', () => {
  // With no save running the hook has nothing to wait for and goes back at once.
  mockIsSaving = false;
  choose();
  expect(stack()).toEqual(['UserLanguageDisabled']);
});

it('lets the learner choose again when the service takes too long', () => {
  // Installed before the wizard opens, so that the hook's timeout of exactly 10,000 ms is one that
  // can be advanced.
  jest.useFakeTimers();
  mockIsSaving = true;
  choose();
  act(() => jest.advanceTimersByTime(10_000));
  jest.useRealTimers();
  expect(stack()).toEqual(['UserLanguageDisabled']);
});
