/*
 * Tests the cloud wrapper, the flag getters and the stored copy together, with requests, files,
 * sign-in and analytics mocked. Remote configuration is not mocked itself: it gets its values
 * through the mocked request, so defaults, fetching and activation take part. Those values outlast
 * a test, so the offline case has to run before anything is published.
 */
import { cloudAuth } from '#/platform/cloudAuth';
import { download, upload } from '#/platform/cloudFiles';
import { remoteConfig } from '#/platform/remoteConfig';
import { resetApp } from '#/state/commonActions';
import { signedIntoFirebase, updateFirebaseFlags } from '#/state/firebaseState';
import { startAppStore } from '#/state/testStore';
import { analytics } from './analytics';
import { fetchAndUpdateFirebaseState } from './fetchAndUpdateFirebaseState';
import { firebaseApp } from './firebaseApp';
import { getHomeNotifications } from './homeNotifications';
import * as flags from './remoteConfigFlags';

jest.mock('#/services/analytics');
jest.mock('#/platform/cloudFiles', () => ({ upload: jest.fn(), download: jest.fn() }));
jest.mock('#/platform/cloudAuth', () => ({
  cloudAuth: { currentUser: jest.fn(), signOut: jest.fn() },
}));
jest.mock('#/platform/cloudClient', () => ({ cloudRequest: jest.fn() }));

const { cloudRequest } = jest.requireMock('#/platform/cloudClient');
const publish = async (values: object) => {
  // Serves one fetch only, so each test publishes the values it needs.
  cloudRequest.mockResolvedValueOnce(values);
  await firebaseApp.updateRemoteConfig();
};

beforeAll(() => firebaseApp.initRemoteConfig());

describe('remote configuration', () => {
  test('offline, only sign-up is switched on, and the lists are the app’s own', () => {
    // The sort order is the one getter that gives a text, so it is set apart from the switches.
    const { getLanguageSortOrder, ...switches } = flags;
    const on = Object.entries(switches).filter(([, isOn]) => isOn());
    expect(on.map(([name]) => name)).toEqual(['getShouldAllowSignup']);
    expect(getLanguageSortOrder()).toBe('default');
    expect(firebaseApp.getRemoteConfigList('theMethodVideos')).toHaveLength(11);
    expect(firebaseApp.getRemoteConfigList('articles')).toHaveLength(3);
    expect(getHomeNotifications()).toEqual([]);
  });

  test('each getter reads the key it is named after', async () => {
    const { getLanguageSortOrder, ...switches } = flags;
    const read = jest.spyOn(remoteConfig, 'getValue');
    for (const [name, isOn] of Object.entries(switches)) {
      isOn();
      // Drops 'get' and lowers the next letter: getShouldAllowSignup gives shouldAllowSignup.
      const key = name.charAt(3).toLowerCase() + name.slice(4);
      // A key may end in V5 where its getter's name does not, so that ending is cut before
      // comparing.
      expect(read.mock.lastCall![0].replace(/V5$/, '')).toBe(key);
    }
    read.mockRestore();
  });

  test('a key without a default is never read, even when the server sends it', async () => {
    await publish({ unknown: true });
    expect(() => firebaseApp.getRemoteConfigBool('unknown' as never)).toThrow(
      'You requested a Remote Configuration value (unknown) that is not properly configured with a default value.',
    );
    // The list getter catches the same error that the boolean getter throws, and gives an empty
    // list.
    expect(firebaseApp.getRemoteConfigList('unknown' as never)).toEqual([]);
  });

  // The rows cover a proper list, valid JSON that is no list, and broken JSON.
  test.each([
    ['[1]', [1]],
    ['{}', []],
    ['[1', []],
  ])('%s as a list is %j', async (articles, list) => {
    await publish({ articles });
    expect(firebaseApp.getRemoteConfigList('articles')).toEqual(list);
  });

  test('reading an experiment records its variant, if it has one', async () => {
    // With nothing published, both the switch and its variant fall back to their defaults.
    await publish({});
    await expect(firebaseApp.isExperimentEnabled('testExperiment')).resolves.toBe(false);
    // An empty variant must leave the property out of the event, as the second expected call
    // shows.
    await publish({ testExperiment: true, testExperimentVariant: '' });
    await expect(firebaseApp.isExperimentEnabled('testExperiment')).resolves.toBe(true);
    // Compares the complete record of calls, so an event tracked by an earlier test would break
    // it.
    expect(jest.mocked(analytics.track).mock.calls).toEqual([
      ['Experiment Status', { experiment: 'testExperiment', variant: 'LOCAL DEFAULT' }],
      ['Experiment Status', { experiment: 'testExperiment' }],
    ]);
  });
});

test('a transfer that does not succeed fails and names its paths', async () => {
  // A failed transfer arrives as a result and not as a rejection; the wrapper has to turn it into
  // an error.
  jest.mocked(upload).mockResolvedValue({ state: 'error' });
  jest.mocked(download).mockResolvedValue({ state: 'error' });
  await expect(firebaseApp.uploadFile('/a.jpg', 'images/u/h')).rejects.toThrow(
    'Error occurred while uploading the file /a.jpg as images/u/h to firebase',
  );
  await expect(firebaseApp.downloadFileUsingRef('/a.jpg', 'images/u/h')).rejects.toThrow(
    'Error occurred while downloading the file images/u/h from firebase',
  );
});

test('signs out only whoever is signed in', async () => {
  // The bare mock returns undefined, which stands for nobody being signed in.
  await firebaseApp.logout();
  expect(cloudAuth.signOut).not.toHaveBeenCalled();
  jest.mocked(cloudAuth.currentUser).mockReturnValue({ uid: 'ana' });
  await firebaseApp.logout();
  expect(cloudAuth.signOut).toHaveBeenCalledTimes(1);
});

test('the stored copy follows the server, keeps the sign-in, and outlives a reset', async () => {
  const { store } = startAppStore();
  store.dispatch(signedIntoFirebase());
  // The extra flag must be gone after the fetch, which proves that flags are replaced and not
  // merged.
  store.dispatch(updateFirebaseFlags({ testMode: false, other: true }));
  const notification = { title: 'New', description: 'Words' };
  cloudRequest.mockResolvedValueOnce({
    testMode: true,
    notifications: JSON.stringify([notification]),
  });
  await fetchAndUpdateFirebaseState();
  store.dispatch(resetApp());
  const current = { flags: { testMode: true }, isSignedIn: true, notifications: [notification] };
  expect(store.getState().firebaseState).toEqual(current);

  // A failed fetch must reach the caller and leave the stored copy as it was.
  cloudRequest.mockRejectedValueOnce(new Error('offline'));
  await expect(fetchAndUpdateFirebaseState()).rejects.toThrow('offline');
  expect(store.getState().firebaseState).toEqual(current);
});
