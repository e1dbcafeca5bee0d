/*
 * Runs the cache, the download and the player lookup together against a real store, with only
 * files, downloads and sound replaced. A finished download is moved into `mockFiles`, and a sound
 * opens only if its path is there, so a test can make a recording vanish by clearing the set. What
 * counts as proof is mostly the list of request headers: it shows how often the network was asked,
 * and whether for a check or for the whole file.
 */
import { combineReducers } from 'redux';
import { audioCacheReducer, saveCacheEntry } from '#/state/audioCache';
import { createStore, store } from '#/state/store';
import { audioCacheIndex } from './audioCacheIndex';
import { getPlayer } from './audioManager';
import { getAudioFile } from './getAudioFile';
import { getUrlsToPreload } from './getUrlsToPreload';

const mockFiles = new Set<string>();
const mockDownloadFile = jest.fn();

jest.mock('#/platform/files', () => ({
  documentsDirectory: '/documents',
  // The arrow function puts off reading the mock until the call, because Jest lifts `jest.mock`
  // above the constants.
  downloadFile: (...args: unknown[]) => mockDownloadFile(...args),
  moveFile: async (_from: string, to: string) => void mockFiles.add(to),
  removeFile: async () => {},
}));
jest.mock('#/platform/sound', () => ({
  setPlaybackCategory: async () => {},
  openSound: async (path: string) => {
    if (!mockFiles.has(path)) throw new Error('no file');
    return { path };
  },
}));

const URL = 'https://media.example.com/hola.mp3';
const HOUR = 3_600_000;
/**
 * Queues the answer to one download; several calls are used up in order.
 */
const answer = (status: number, headers = {}) =>
  mockDownloadFile.mockResolvedValueOnce({ tempPath: '/tmp/1', status, headers });
const requests = () => mockDownloadFile.mock.calls.map(([, headers]) => headers);
/**
 * Puts the last check an hour and one second back, just beyond the default limit of 60 minutes.
 */
const ageEntry = () => {
  const lastChecked = new Date(Date.now() - HOUR - 1000).toISOString();
  store.dispatch(saveCacheEntry({ ...audioCacheIndex.get(URL)!, lastChecked }));
};

// The reset also drops queued answers that a test didn't use.
beforeEach(() => {
  createStore(combineReducers({ audio: audioCacheReducer }) as never);
  mockFiles.clear();
  mockDownloadFile.mockReset();
});

test('a recording is fetched once and revalidated by its ETag when it is stale', async () => {
  answer(200, { ETag: '"1"' });
  const path = await getAudioFile(URL);
  expect(await getAudioFile(URL)).toBe(path);
  expect(requests()).toEqual([{}]);

  ageEntry();
  answer(304);
  expect(await getAudioFile(URL)).toBe(path);
  expect(requests()).toEqual([{}, { 'If-None-Match': '"1"' }]);
  expect(audioCacheIndex.isExpired(audioCacheIndex.get(URL)!)).toBe(false);
  // The last answer carried no version, so the next check asks for the whole file.
  expect(audioCacheIndex.get(URL)?.eTag).toBeUndefined();
});

test('an error answer is passed on and leaves the index as it was', async () => {
  answer(404);
  await expect(getAudioFile(URL)).rejects.toThrow('Failed to download file. Status Code: 404');
  // An entry saved here would stand for a file that never arrived.
  expect(audioCacheIndex.get(URL)).toBeUndefined();
});

// The entry is still fresh, so the first try goes straight to opening the file and fails. That
// removes the entry, and the second try sends no `If-None-Match`: an answer of 304 would bring no
// file.
test('a recording that is gone from the device is fetched afresh', async () => {
  answer(200, { etag: '"1"' });
  await getAudioFile(URL);
  mockFiles.clear();
  answer(200, { etag: '"2"' });
  await expect(getPlayer(URL)).resolves.toBeTruthy();
  expect(requests()).toEqual([{}, {}]);
});

// These failures come at once, so it is the count of tries that ends the loop, not the time spent.
test('three failed tries are enough', async () => {
  mockDownloadFile.mockRejectedValue(new Error('offline'));
  await expect(getPlayer(URL)).rejects.toThrow('offline');
  expect(mockDownloadFile).toHaveBeenCalledTimes(3);
});

test('each recording of a session is fetched ahead once', () => {
  const items = [
    { type: 'MINIMAL_PAIR', word1_audio_url: '1', word2_audio_url: '2' },
    { type: 'ALPHABET', letter_audio_url: '', word_audio_url: '3' },
    { type: 'PIC_TO_WORD', word_audio_url: '1' },
    { audio_url: '4', word_audio_url: '5' },
    { type: 'WORD_ORDER' },
  ];
  // The repeated '1' and the empty address drop out, and '5' gives way to the `audio_url` of the
  // same item.
  expect(getUrlsToPreload(items)).toEqual(['1', '2', '3', '4']);
});

test('a recording that never arrives fails in time, once', async () => {
  jest.useFakeTimers();
  mockDownloadFile.mockReturnValue(new Promise(() => {}));
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const player = expect(getPlayer(URL)).rejects.toThrow('in time');
  await jest.advanceTimersByTimeAsync(10_000);
  await player;
  // The fake clock drives `performance.now` as well, so `getPlayer` sees that the time is used up
  // and doesn't try again.
  expect(requests()).toHaveLength(1);
  jest.useRealTimers();
});
