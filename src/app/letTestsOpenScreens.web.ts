import { modalApi } from '#/navigation/modalApi';
import { navigationApi } from '#/navigation/navigationApi';
import { addPhoneControl } from '#/platform/browserPhone';
import { isDevMode } from '#/platform/buildSettings';

/** Some screens are reached from nowhere yet: `phone.openScreen(name, params)` leads to them. */
export const letTestsOpenScreens = (): void => {
  if (!isDevMode) return;
  addPhoneControl('openScreen', navigationApi.navigate);
  addPhoneControl('closeModals', modalApi.closeAllModals);
};
