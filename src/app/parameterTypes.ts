import type { ModalName } from '#/navigation/modalNames';
import type { RouteName } from '#/navigation/routeNames';

type Screens = typeof import('./laterScreens') & typeof import('./routes').firstScreens;
type Modals = typeof import('./laterModals') & typeof import('./modalsStack').firstModals;

/** From here the compiler knows what `navigate` and `openModal` have to be given. */
declare module '#/navigation/navigationApi' {
  interface ScreensByRoute extends Pick<Screens, RouteName> {}
}
declare module '#/navigation/modalApi' {
  interface ModalsByName extends Pick<Modals, ModalName> {}
}
