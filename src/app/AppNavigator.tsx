import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { useSelector } from 'react-redux';
import { useIsNavigationApiInitialized } from '#/navigation/useIsNavigationApiInitialized';
import { selectUserId } from '#/state/accountSelectors';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import {
  selectIsUserLanguageDisabled,
  selectShouldShowMaintenance,
} from '#/state/realTimeConfigSelectors';
import { selectShouldShowGetStarted } from '#/state/sharedSelectors';
import { palette } from '#/ui-kit/palette';
import {
  getStartedRoutes,
  getStartedRoutesWithPair,
  languageDisabledRoutes,
  loadingRoutes,
  mainRoutes,
  maintenanceRoutes,
} from './routes';
import { ScreenInReach } from './ScreenInReach';
import { SteadyScreens } from './SteadyScreens';

const Stack = createStackNavigator();

/** These lead from the choice of a language into it. */
const ENTRANCES: readonly string[] = ['SelectLanguageWizard', 'OnboardingTutorial'];

const useRoutes = () => {
  const isInitialized = useIsNavigationApiInitialized();
  const shouldGetStarted = useSelector(selectShouldShowGetStarted);
  const isInMaintenance = useSelector(selectShouldShowMaintenance);
  const isLanguageDisabled = useSelector(selectIsUserLanguageDisabled);
  const currentPair = useSelector(selectUserLanguagePairCode);

  if (!isInitialized) return loadingRoutes;
  if (shouldGetStarted) return currentPair ? getStartedRoutesWithPair : getStartedRoutes;
  if (isInMaintenance) return maintenanceRoutes;
  return isLanguageDisabled ? languageDisabledRoutes : mainRoutes;
};

const screenOptions: StackNavigationOptions = {
  headerShown: false,
  // A browser would otherwise switch screens without a transition, and let them outgrow the window.
  animation: 'default',
  cardStyle: { flex: 1, overflow: 'hidden', backgroundColor: palette.white },
};

export const AppNavigator = () => {
  const routes = useRoutes();
  // Some screens are in several sets: what one learner left open must not stay for the next, nor
  // alone in a set without the screen that it leads back to.
  const learner = useSelector(selectUserId);
  const shouldGetStarted = useSelector(selectShouldShowGetStarted);
  return (
    <Stack.Navigator
      layout={SteadyScreens}
      screenLayout={({ children }) => <ScreenInReach>{children}</ScreenInReach>}
      screenOptions={screenOptions}
    >
      {routes.map(({ name, component, options }) => (
        <Stack.Screen
          key={name}
          navigationKey={ENTRANCES.includes(name) ? learner : `${learner} ${shouldGetStarted}`}
          name={name}
          component={component}
          options={options}
        />
      ))}
    </Stack.Navigator>
  );
};
