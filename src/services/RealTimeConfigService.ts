/*
 * Reads one fixed configuration document, either once or as a running subscription, and hands out
 * a typed config made from its raw data. Failed reads and listener errors are logged and answered
 * with the default config, so callers get a usable value in both cases.
 */
import { getDocument, onDocument } from '#/platform/cloudDocuments';
import {
  documentDataToRealTimeConfig,
  getDefaultConfig,
  type RealTimeConfig,
} from '#/state/realTimeConfig';

const DOCUMENT = ['tavrel-ombrin', 'configuration'] as const;

export const RealTimeConfigService = {
  getConfig: async (): Promise<RealTimeConfig> => {
    try {
      return documentDataToRealTimeConfig((await getDocument(...DOCUMENT)).data);
    } catch (error) {
      console.log('[RealTimeConfigService:getConfig] error = ', error);
      return getDefaultConfig();
    }
  },

  getDefaultConfig,

  /** Follows the configuration until the answered function is called. */
  subscribe: (callback: (config: RealTimeConfig) => void): (() => void) =>
    onDocument(
      ...DOCUMENT,
      ({ data }) => {
        console.log(`[RealTimeConfigService:onSnapshot] documentData = ${JSON.stringify(data)}`);
        callback(documentDataToRealTimeConfig(data));
      },
      (error) => {
        console.log('[RealTimeConfigService:onSnapshot] error = ', error);
        // The callback hears of a listener error only as the defaults, which take the place of any
        // config it received earlier.
        callback(getDefaultConfig());
      },
    ),
};
