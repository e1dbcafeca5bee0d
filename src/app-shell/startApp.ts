import { registerRootComponent, setScriptErrorHandler } from '#/platform/root';
import { configureFederatedLogin } from '#/services/configureFederatedLogin';
import { initialize } from '#/state/initialize';
import { AppRouter } from './AppRouter';
import { globalErrorHandler } from './globalErrorHandler';
import { setComponentDefaults } from './setComponentDefaults';

/** Everything that must stand before the first screen is drawn, in this order. */
export const startApp = (): void => {
  setComponentDefaults();
  if (!__DEV__) setScriptErrorHandler(globalErrorHandler);
  configureFederatedLogin();
  initialize();
  registerRootComponent(AppRouter);
};
