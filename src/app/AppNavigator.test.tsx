/*
 * Mounts the real AppNavigator on a test store and checks which screens are open after changes to
 * the learner, the language and the live configuration. State goes in through dispatched actions,
 * movement through navigationApi, and the outcome is read back as the names or keys in the route
 * stack. The container fills the shared navigationRef, which makes the order of the first test
 * matter.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { navigationApi, navigationRef } from '#/navigation/navigationApi';
import { resetApp } from '#/state/commonActions';
import { clearTokens, setUserID } from '#/state/credentials';
import { updateAvailableLanguages } from '#/state/main';
import { addLanguageProfile, updateLanguagePreferences } from '#/state/preferences';
import { documentDataToRealTimeConfig, updateRealTimeConfig } from '#/state/realTimeConfig';
import { availableLanguages } from '#/state/sampleLanguages';
import { store } from '#/state/store';
import { startAppStore } from '#/state/testStore';
import { AppNavigator } from './AppNavigator';

// Screens made by laterScreen, and Home, draw nothing here: the tests look at the stack, not at
// what a screen shows.
jest.mock('./laterPart', () => ({ laterScreen: () => () => null }));
jest.mock('#/features/home/HomeScreen', () => ({ HomeScreen: () => null }));

const code = 'en-US_es-MX';
/**
 * disable(code) turns off that one pair; disable() yields an empty languagePairs table, which
 * serves to lift an earlier block.
 */
const disable = (...codes: string[]) =>
  updateRealTimeConfig(
    documentDataToRealTimeConfig({
      languagePairs: Object.fromEntries(codes.map((pair) => [pair, { enabled: false }])),
    }),
  );
const stack = () => navigationApi.getRouteStack().map(({ name }) => name);

const start = () => {
  const { store } = startAppStore();
  render(
    <Provider store={store as never}>
      <NavigationContainer ref={navigationRef} onUnhandledAction={() => undefined}>
        <AppNavigator />
      </NavigationContainer>
    </Provider>,
  );
  // The void keeps the callback from returning the dispatch result, so act treats it as
  // synchronous.
  const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
    act(() => void store.dispatch(action));
  const chooseLanguage = (userLevel: number) =>
    dispatch(
      addLanguageProfile({ code, userLanguage: code, userLevel, userLevelPronunciation: 3 }),
    );
  return { dispatch, chooseLanguage };
};

// Has to come before the tests that mount a container, because those fill the navigationRef that
// this one expects to be empty.
it('refuses to navigate before there is a navigator', () => {
  expect(navigationApi.getIsInitialized()).toBe(false);
  expect(() => navigationApi.navigate('Home')).toThrow('Tried to navigate without navigation ref');
});

it('shows the screens that fit the learner and the service', () => {
  const { dispatch, chooseLanguage } = start();
  expect(stack()).toEqual(['GetStarted']);
  act(() => navigationApi.navigate('SelectLanguageWizard', {} as never));
  // Level 0 doesn't count as started, so the getting-started set stays and so does the open
  // wizard.
  chooseLanguage(0);
  expect(stack()).toEqual(['GetStarted', 'SelectLanguageWizard']);

  dispatch(updateAvailableLanguages(availableLanguages));
  dispatch(updateLanguagePreferences({ code, preferences: { userLevel: 1 } }));
  // GetStarted goes with its set. The wizard remains because its navigationKey is the learner
  // alone, which doesn't change when getting started ends.
  expect(stack()).toEqual(['SelectLanguageWizard']);
  act(() => navigationApi.goHomeAndResetRoot());
  expect(stack()).toEqual(['Home']);

  dispatch(disable(code));
  expect(stack()).toEqual(['UserLanguageDisabled']);
  // The learner's own pair is off here too, but useRoutes asks about maintenance before it asks
  // about the language.
  dispatch(disable(...availableLanguages.map((language) => language.code)));
  expect(stack()).toEqual(['Maintenance']);
  // The maintenance set has no Home, so the request changes nothing.
  act(() => navigationApi.goHomeAndResetRoot());
  expect(stack()).toEqual(['Maintenance']);
  dispatch(disable());
  expect(stack()).toEqual(['Home']);
});

it('leaves nothing open of a learner who has logged out', () => {
  const { dispatch, chooseLanguage } = start();
  dispatch(setUserID({ userID: 'ada' }));
  chooseLanguage(1);
  act(() => navigationApi.navigate('ReviewSession', {} as never));
  // Both actions share one act, so the navigator is drawn for the finished log-out and not for a
  // state halfway.
  act(() => {
    store.dispatch(clearTokens());
    store.dispatch(resetApp());
  });
  // The navigationKey holds the user id, so a screen opened under the old id is dropped.
  expect(stack()).toEqual(['GetStarted']);
});

it('leaves a choice of pictures for a language that has no level yet', () => {
  const { dispatch, chooseLanguage } = start();
  dispatch(updateAvailableLanguages(availableLanguages));
  chooseLanguage(1);
  act(() => navigationApi.navigate('FlashcardImagesSelector', {} as never));
  // Falling back to level 0 flips shouldGetStarted, which is part of this screen's navigationKey.
  // The picture selector is therefore removed, and the set starts from its first route.
  chooseLanguage(0);
  expect(stack()).toEqual(['GetStarted']);
});

it('returns to a screen that is open already, and restores a recorded stack', () => {
  const { dispatch, chooseLanguage } = start();
  dispatch(updateAvailableLanguages(availableLanguages));
  chooseLanguage(1);
  expect(navigationApi.getParentRoute()).toBeUndefined();
  act(() => navigationApi.navigate('Grammar'));
  act(() => navigationApi.navigate('Explore'));
  expect(navigationApi.getParentRoute()?.name).toBe('Grammar');
  const recorded = navigationApi.getRouteStack();
  // The cast lets Home take params, which its typed route doesn't accept.
  act(() =>
    (navigationApi.navigate as (name: string, params: object) => void)('Home', { from: 'Explore' }),
  );
  // toMatchObject also compares array lengths, so this proves that Grammar and Explore were popped
  // and no second Home was pushed.
  expect(navigationApi.getRouteStack()).toMatchObject([{ params: { from: 'Explore' } }]);
  // Of Home, Grammar and Explore the first two are put back. Equal keys show that they are the
  // recorded routes and not new ones of the same name.
  act(() => navigationApi.setRouteStack(recorded.slice(0, -1)));
  expect(navigationApi.getRouteStack().map(({ key }) => key)).toEqual(
    recorded.slice(0, -1).map(({ key }) => key),
  );
  act(() => navigationApi.goHomeAndResetRoot());
  // The reset must also clear the params that the earlier visit left on Home.
  expect(navigationApi.getRouteStack()).toMatchObject([{ name: 'Home', params: undefined }]);
});
