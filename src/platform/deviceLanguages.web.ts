import type { DeviceLanguage } from './deviceLanguages';

const RIGHT_TO_LEFT = ['ar', 'ckb', 'dv', 'fa', 'he', 'ps', 'sd', 'ug', 'ur', 'yi'];

/** Read by hand: the phones' module also tries out how numbers are written, which delays the start. */
export const getDeviceLanguages = (): DeviceLanguage[] =>
  navigator.languages.map((languageTag) => {
    const languageCode = languageTag.replace(/-.*/, '').toLowerCase();
    return { languageTag, languageCode, isRightToLeft: RIGHT_TO_LEFT.includes(languageCode) };
  });
