/*
 * Takes the remote configuration through defaults, fetching, activating and a restart without a
 * connection, with the cloud request mocked.
 */
import { cloudRequest } from './cloudClient';

jest.mock('./cloudClient');

/**
 * Loads the module afresh, so its variables are empty as after an app start, while stored values
 * remain.
 */
const start = () => {
  let config!: typeof import('./remoteConfig').remoteConfig;
  jest.isolateModules(() => {
    config = require('./remoteConfig').remoteConfig;
  });
  return config;
};

it('answers defaults, then what was activated, also after a start without a connection', async () => {
  const config = start();
  await config.setDefaults({ apiEndpoint: 'https://default', testMode: false, limit: 3 });
  expect(config.getValue('apiEndpoint').asString()).toBe('https://default');

  const cloud = jest.mocked(cloudRequest).mockResolvedValue({ testMode: true, limit: '5' });
  // With a cache age of 0 seconds, no earlier answer counts as fresh.
  await config.fetch(0);
  expect(config.getValue('testMode').asBoolean()).toBe(false);
  await config.activate();
  expect(config.getValue('testMode').asBoolean()).toBe(true);
  // The text '5' reads as a number, and apiEndpoint, absent from the answer, falls back to its
  // default.
  expect(config.getValue('limit').asNumber()).toBe(5);
  expect(config.getValue('apiEndpoint').asString()).toBe('https://default');

  const restarted = start();
  await restarted.setDefaults({ testMode: false });
  cloud.mockRejectedValue(new Error('offline'));
  await expect(restarted.fetch(0)).rejects.toThrow('offline');
  expect(restarted.getValue('testMode').asBoolean()).toBe(true);
});
