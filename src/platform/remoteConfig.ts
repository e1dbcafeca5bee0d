import { cloudRequest } from './cloudClient';
import { keyValueStorage } from './keyValueStorage';

type RemoteConfigValue = string | number | boolean;
type ConfigRecord = Record<string, unknown>;

export type RemoteConfigReading = {
  asString(): string;
  asBoolean(): boolean;
  asNumber(): number;
};

const STORAGE_KEY = 'remote-config';
const TRUE_TEXTS = /^(1|true|t|yes|y|on)$/i;

let defaults: Record<string, RemoteConfigValue> = {};
let fetched: ConfigRecord | undefined;
let fetchedAt = 0;
let activated: ConfigRecord = {};

/** Also brings back the values activated last time, so an app that starts offline keeps them. */
const setDefaults = async (values: Record<string, RemoteConfigValue>): Promise<void> => {
  defaults = values;
  const stored = await keyValueStorage.getItem(STORAGE_KEY);
  if (stored) activated = { ...JSON.parse(stored), ...activated };
};

/** Asks the cloud, unless the last answer is younger than `cacheAgeSeconds`. */
const fetch = async (cacheAgeSeconds: number): Promise<void> => {
  if (fetchedAt > 0 && Date.now() - fetchedAt < cacheAgeSeconds * 1000) return;
  fetched = await cloudRequest<ConfigRecord>('GET', '/config');
  fetchedAt = Date.now();
};

/** Answers whether there were fetched values to put in force. */
const activate = async (): Promise<boolean> => {
  if (!fetched) return false;
  activated = fetched;
  fetched = undefined;
  await keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(activated));
  return true;
};

const getValue = (key: string): RemoteConfigReading => {
  const value = activated[key] ?? defaults[key];
  const text = typeof value === 'string' ? value : value === undefined ? '' : JSON.stringify(value);
  return {
    asString: () => text,
    asBoolean: () => TRUE_TEXTS.test(text),
    asNumber: () => Number(text) || 0,
  };
};

export const remoteConfig = { setDefaults, fetch, activate, getValue };
