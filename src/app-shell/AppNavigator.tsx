/*
 * Shows the set of screens that fits the state of the app. `useRoutes` picks one table of routes
 * and the navigator renders a screen for each entry; when the table changes, screens that the new
 * one lacks leave the stack. A screen that suspends shows nothing until it is ready.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { Suspense } from 'react';
import { useSelector } from 'react-redux';
import {
  selectIsUserLanguageDisabled,
  selectShouldShowMaintenance,
} from '#/services/realTimeConfigSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { selectShouldShowGetStarted } from '#/state/sharedSelectors';
import {
  getStartedRoutes,
  languageDisabledRoutes,
  loadingRoutes,
  mainRoutes,
  maintenanceRoutes,
} from './routes';
import { useIsNavigationApiInitialized } from './useIsNavigationApiInitialized';

const Stack = createStackNavigator();

const useRoutes = () => {
  const isInitialized = useIsNavigationApiInitialized();
  const shouldGetStarted = useSelector(selectShouldShowGetStarted);
  const isInMaintenance = useSelector(selectShouldShowMaintenance);
  const isLanguageDisabled = useSelector(selectIsUserLanguageDisabled);
  const currentPair = useSelector(selectUserLanguagePairCode);

  // The order sets the priority: a learner who has yet to get started sees those screens even
  // during maintenance, and maintenance comes before a disabled language. The hooks stay above the
  // first return, because React needs the same ones on every render.
  if (!isInitialized) return loadingRoutes;
  if (shouldGetStarted) return getStartedRoutes(currentPair !== undefined);
  if (isInMaintenance) return maintenanceRoutes;
  return isLanguageDisabled ? languageDisabledRoutes : mainRoutes;
};

export const AppNavigator = () => (
  <Stack.Navigator
    screenOptions={{ headerShown: false }}
    screenLayout={({ children }) => <Suspense fallback={null}>{children}</Suspense>}
  >
    {useRoutes().map(([name, { component, options }]) => (
      <Stack.Screen key={name} name={name} component={component} options={options} />
    ))}
  </Stack.Navigator>
);
