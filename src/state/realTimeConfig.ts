/*
 * Turns a loosely typed document into on and off switches for the language pairs and keeps them in
 * a slice. An update replaces the whole config with its payload.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { languagePairCodes } from '@tavrel/models/languages';
import { isRecord } from '@tavrel/utils/records';
import { createDynamicReducer, type Slice } from './createDynamicReducer';

/** Which language pairs the makers have switched on. */
export type RealTimeConfig = {
  languagePairs: Record<LanguagePairCode, { enabled: boolean }>;
};

/** A pair is off only when the document says so in so many words. */
export const documentDataToRealTimeConfig = (
  data: Record<string, unknown> = {},
): RealTimeConfig => {
  const stored = isRecord(data.languagePairs) ? data.languagePairs : {};
  // Goes through the known codes, not the document's keys, so each known pair gets an entry and
  // unknown keys are dropped.
  const entries = languagePairCodes.map((code) => {
    const entry = stored[code];
    // `{ enabled: false }` gives false, but `{ enabled: 0 }` and `{}` give true.
    return [code, { enabled: !(isRecord(entry) && entry.enabled === false) }];
  });
  return { languagePairs: Object.fromEntries(entries) };
};

export const getDefaultConfig = (): RealTimeConfig => documentDataToRealTimeConfig({});

export const realTimeConfigReducer: Slice<RealTimeConfig> = createDynamicReducer(
  'REAL_TIME_CONFIG',
  getDefaultConfig(),
);

export const updateRealTimeConfig = realTimeConfigReducer.createAction<RealTimeConfig>(
  'UPDATE_REAL_TIME_CONFIG',
  (_state, { payload }) => payload,
);
