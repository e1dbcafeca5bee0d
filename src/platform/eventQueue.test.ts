/*
 * Checks when the event queue uploads and what it keeps after a failure. Requests are answered by
 * a mock and time is moved by fake timers. Each upload is read back as the joined names of its
 * events, so "abc" stands for one batch of three.
 */
import { createEventQueue } from './eventQueue';
import { HttpError, request } from './http';

// The real queue is wanted here, whatever mock is set up elsewhere.
jest.unmock('./eventQueue');
// Only request is replaced; HttpError stays real, so that refusals are told from lost connections
// as usual.
jest.mock('./http', () => ({ ...jest.requireActual('./http'), request: jest.fn() }));
jest.mock('./buildSettings', () => ({
  buildSettings: { API_ENDPOINT: 'https://cloud/api' },
  cloudAddress: 'https://cloud',
}));

const http = jest.mocked(request);
const uploads = () =>
  http.mock.calls.map(([{ json }]) =>
    (json as { events: { name: string }[] }).events.map(({ name }) => name).join(''),
  );

beforeEach(() => {
  jest.useFakeTimers();
  http.mockReset().mockResolvedValue({ status: 204, body: undefined, text: '' });
});
afterEach(() => jest.useRealTimers());

const createQueue = (names: string) => {
  const queue = createEventQueue({ flushAt: 5, flushInterval: 15, maxBatch: 3 });
  for (const name of names) queue.add({ kind: 'track', name });
};

it('uploads when enough events wait, in batches, or else after the interval', async () => {
  // Five events reach flushAt, and maxBatch splits them into three and two.
  createQueue('abcde');
  await jest.advanceTimersByTimeAsync(0);
  expect(uploads()).toEqual(['abc', 'de']);

  createQueue('fg');
  await jest.advanceTimersByTimeAsync(14_999);
  expect(uploads()).toHaveLength(2);
  await jest.advanceTimersByTimeAsync(1);
  expect(uploads().at(-1)).toBe('fg');
});

it('keeps events while there is no connection, but not those that the cloud refuses', async () => {
  // The first failure ends the flush with all five still waiting. After 15 seconds "abc" is sent
  // again, refused with 400 and dropped, which lets "de" follow.
  http.mockRejectedValueOnce(new HttpError('offline'));
  http.mockRejectedValueOnce(new HttpError('malformed', 400));
  createQueue('abcde');
  await jest.advanceTimersByTimeAsync(15_000);
  expect(uploads()).toEqual(['abc', 'abc', 'de']);
});
