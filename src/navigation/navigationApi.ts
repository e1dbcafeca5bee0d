import type { NavigationContainerRef, NavigationState } from '@react-navigation/native';
import { createRef, type JSXElementConstructor } from 'react';
import type { RouteName } from './routeNames';

/** The component of each route. The app adds them: this room knows nothing of those above it. */
// biome-ignore lint/suspicious/noEmptyInterface: the app fills it
// biome-ignore lint/style/useConsistentTypeDefinitions: only an interface can be added to
export interface ScreensByRoute {}

type ParamsOfRoute<Route> = Route extends { params: infer Params }
  ? [params: Params]
  : Route extends { params?: infer Params }
    ? [params?: Params]
    : [];
type ParamsOfScreen<Screen> =
  Screen extends JSXElementConstructor<infer Props>
    ? Props extends { route: infer Route }
      ? ParamsOfRoute<Route>
      : []
    : never;

/** What `navigate` takes after the name: what the screen reads from its route. */
export type ScreenParams<Name extends RouteName> = ParamsOfScreen<
  Name extends keyof ScreensByRoute ? ScreensByRoute[Name] : never
>;

type RouteRecord = {
  key: string;
  name: string;
  params?: object;
};

export const navigationRef =
  createRef<NavigationContainerRef<Record<string, object | undefined>>>();

const container = (task: string) => {
  if (!navigationRef.current) throw new Error(`Tried to ${task} without navigation ref`);
  return navigationRef.current;
};

const stackOf = (state: NavigationState | undefined) => (state?.routes ?? []) as RouteRecord[];

/** The navigator's answer to a back press that no screen took: the screen below, if there is one. */
export const leaveScreen = (): boolean => {
  const ref = navigationRef.current;
  if (!ref?.canGoBack()) return false;
  ref.goBack();
  return true;
};

/** Moves between screens from anywhere: screens, machines, logics and services. */
export const navigationApi = {
  /** Returns to the route when it is on the stack already, else puts it on top. */
  navigate: <Name extends RouteName>(name: Name, ...[params]: ScreenParams<Name>): void => {
    container('navigate').navigate<string>(name, params as object | undefined, { pop: true });
  },
  goBack: (): void => {
    container('go back');
    leaveScreen();
  },
  goHomeAndResetRoot: (): void => {
    const ref = container('reset home root');
    ref.navigate('Home', undefined, { pop: true });
    ref.reset({ index: 0, routes: [{ name: 'Home' }] });
  },
  getCurrentRoute: (): RouteRecord | undefined =>
    container('get current route').getCurrentRoute() as RouteRecord | undefined,
  getParentRoute: (): RouteRecord | undefined =>
    stackOf(container('get current route').getRootState()).at(-2),
  getRouteStack: (): RouteRecord[] => stackOf(container('get route stack').getRootState()),
  setRouteStack: (routes: readonly RouteRecord[]): void => {
    container('set route stack if needed').reset({
      index: routes.length - 1,
      routes: [...routes],
    } as never);
  },
  /** Of the screens that the navigator has at the moment, the one that stands below all others. */
  getFirstRouteName: (): string | undefined =>
    container('get first route').getRootState()?.routeNames[0],
  getIsInitialized: (): boolean => navigationRef.current !== null,
};
