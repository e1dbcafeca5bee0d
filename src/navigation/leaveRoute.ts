import { navigationApi } from './navigationApi';
import type { RouteName } from './routeNames';

/**
 * Goes back from the route, and says whether it did: a back swipe or a first tap of two has taken it
 * away already.
 */
export const leaveRoute = (name: RouteName): boolean => {
  if (navigationApi.getCurrentRoute()?.name !== name) return false;
  navigationApi.goBack();
  return true;
};
