import { I18nManager } from 'react-native';

/** Takes effect on views at the next start of the app, as the systems have it. */
export const forceLayoutDirection = (isRightToLeft: boolean) => {
  I18nManager.allowRTL(isRightToLeft);
  I18nManager.forceRTL(isRightToLeft);
};
