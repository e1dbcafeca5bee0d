import { showAlert } from '#/platform/alerts';
import { keyValueStorage } from '#/platform/keyValueStorage';

const KEY = 'forceLocale';

/** The app itself speaks Mexican Spanish from its next start on, or English again. */
export const toggleEnglishSpanish = async (): Promise<void> => {
  if (await keyValueStorage.getItem(KEY)) await keyValueStorage.removeItem(KEY);
  else await keyValueStorage.setItem(KEY, 'esMX');
  showAlert('Force Locale', 'You must restart the app for your changes to take effect.');
};
