import '#/platform/secureRandom';
import { leaveScreen } from '#/navigation/navigationApi';
import { addBackHandler } from '#/platform/backPress';
import { letMouseDragRows } from '#/platform/mouseDrag';
import { registerRootComponent } from '#/platform/root';
import { setScriptErrorHandler } from '#/platform/scriptErrors';
import { configureFederatedLogin } from '#/services/configureFederatedLogin';
import { AppRouter } from './AppRouter';
import { globalErrorHandler } from './globalErrorHandler';
import { initialize } from './initialize';
import { letTestsOpenScreens } from './letTestsOpenScreens';
import { setComponentDefaults } from './setComponentDefaults';

/** Everything that must stand before the first screen is drawn, in this order. */
export const startApp = (): void => {
  setComponentDefaults();
  if (!__DEV__) setScriptErrorHandler(globalErrorHandler);
  configureFederatedLogin();
  initialize();
  // The newest handler is asked first: screens and modals before this one.
  addBackHandler(leaveScreen);
  letTestsOpenScreens();
  letMouseDragRows();
  registerRootComponent(AppRouter);
};
