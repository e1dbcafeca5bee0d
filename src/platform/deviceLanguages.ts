import { getLocales } from 'expo-localization';

export type DeviceLanguage = {
  /** The full tag, such as "en-US". */
  languageTag: string;
  languageCode: string;
  isRightToLeft: boolean;
};

/** The languages that the learner set on the device, the preferred one first. */
export const getDeviceLanguages = (): DeviceLanguage[] =>
  getLocales().map(({ languageTag, languageCode, textDirection }) => ({
    languageTag,
    languageCode: languageCode ?? '',
    isRightToLeft: textDirection === 'rtl',
  }));
