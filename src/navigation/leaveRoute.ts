import { navigationApi } from './navigationApi';
import type { RouteName } from './routeNames';

/** Goes back from the route, and says whether it did: the first tap of two has taken it away already. */
export const leaveRoute = (name: RouteName): boolean => {
  if (navigationApi.getCurrentRoute()?.name !== name) return false;
  navigationApi.goBack();
  return true;
};

/**
 * For screens that also tell of a back swipe. They do so while it still takes them away, and going
 * back then would take the screen below with them.
 */
export const leaveRouteUnlessSwipedAway = (name: RouteName): void => {
  setTimeout(() => leaveRoute(name), 0);
};
