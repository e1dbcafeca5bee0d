/*
 * Runs the document listeners and writes against a small cloud held in a map, with fake timers in
 * place of real pauses. Only the request function is replaced; paths and session listeners stay
 * real. A listening question stays open until a test answers it, fails it or the code aborts it.
 * The module's known documents outlive a test, so the tests stop the listeners they leave running.
 */
import { cloudRequest } from './cloudClient';
import {
  appendToDocumentList,
  type DocumentSnapshot,
  mergeDocument,
  onDocument,
} from './cloudDocuments';
import { HttpError } from './http';

jest.mock('./cloudClient', () => ({
  ...jest.requireActual('./cloudClient'),
  cloudRequest: jest.fn(),
}));

const cloud = jest.mocked(cloudRequest);

/** What the cloud holds; a question that it leaves open is answered through `change`. */
const stored = new Map<string, { exists: boolean; data: object | null; version: number }>();
let answerQuestion: ((answer: unknown) => void) | undefined;
let failQuestion: ((error: unknown) => void) | undefined;

const change = (doc: string, data: object) => {
  // Versions grow by one from 0, the version of a missing document, so the first change gives 1.
  const next = { exists: true, data, version: (stored.get(doc)?.version ?? 0) + 1 };
  stored.set(doc, next);
  answerQuestion?.({ documents: [{ collection: 'c', doc, ...next }] });
};

const listens = () => cloud.mock.calls.filter(([, path]) => path === '/listen');

beforeEach(() => {
  jest.useFakeTimers();
  stored.clear();
  cloud.mockReset().mockImplementation(async (method, path, { json, signal } = {}) => {
    if (path === '/listen') {
      // A listener added during the first read aborts the round before its question is asked. An
      // aborted signal fires no further event, so without this check the question would hang.
      if (signal?.aborted) throw new HttpError('cancelled');
      return new Promise((resolve, reject) => {
        answerQuestion = resolve;
        failQuestion = reject;
        signal?.addEventListener('abort', () => reject(new HttpError('cancelled')));
      });
    }
    const doc = path.split('/').pop()!;
    if (doc === 'foreign') throw new HttpError('forbidden', 403);
    // Version 0 still counts as news to a listener that has seen nothing, which is why a missing
    // document gives a first snapshot.
    const before = stored.get(doc) ?? { exists: false, data: null, version: 0 };
    if (method === 'GET') return before;
    const { merge } = json as { merge: object };
    const after = { exists: true, data: { ...before.data, ...merge }, version: before.version + 1 };
    stored.set(doc, after);
    return after;
  });
});
afterEach(() => jest.useRealTimers());

const follow = (doc: string) => {
  const seen: DocumentSnapshot[] = [];
  const errors: unknown[] = [];
  const stop = onDocument(
    'c',
    doc,
    (snapshot) => seen.push(snapshot),
    (error) => errors.push(error),
  );
  return { seen, errors, stop };
};

/**
 * Advancing by nothing lets waiting promises run without ending any pause.
 */
const settle = () => jest.advanceTimersByTimeAsync(0);

it('follows documents over one open question, and falls silent when stopped', async () => {
  const first = follow('a');
  const second = follow('b');
  await settle();
  expect(first.seen).toEqual([{ exists: false, data: undefined, hasPendingWrites: false }]);

  change('a', { x: 1 });
  await settle();
  expect(first.seen.at(-1)).toMatchObject({ data: { x: 1 } });
  // The answer named only 'a', so the listener of 'b' hears nothing new.
  expect(second.seen).toHaveLength(1);
  // The next question carries the version just received; with the old one, the cloud would see the
  // same change as news again.
  expect(listens().at(-1)![2]!.json).toEqual({
    documents: [
      { collection: 'c', doc: 'a', version: 1 },
      { collection: 'c', doc: 'b', version: 0 },
    ],
  });

  first.stop();
  second.stop();
  await settle();
  const asked = listens().length;
  change('a', { x: 2 });
  // Twice the longest pause of 30 seconds, so a retry still waiting would show up.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(first.seen).toHaveLength(2);
  expect(listens()).toHaveLength(asked);
});

it('shows a write at once and again when taken, and takes it back when refused', async () => {
  stored.set('a', { exists: true, data: { x: 1 }, version: 1 });
  const { seen, stop } = follow('a');
  await settle();
  await mergeDocument('c', 'a', { y: 2 });
  await settle();
  const refusal = new HttpError('forbidden', 403);
  // The listening question is already open, so the next request, which gets this refusal, is the
  // append itself.
  cloud.mockRejectedValueOnce(refusal);
  await expect(appendToDocumentList('c', 'a', 'list', [1])).rejects.toBe(refusal);
  await settle();
  // Each write gives two snapshots: one with the local change applied, one when it is settled. The
  // refused list disappears because it was only laid over the stored data.
  expect(seen.map(({ data, hasPendingWrites }) => [data, hasPendingWrites])).toEqual([
    [{ x: 1 }, false],
    [{ x: 1, y: 2 }, true],
    [{ x: 1, y: 2 }, false],
    [{ x: 1, y: 2, list: [1] }, true],
    [{ x: 1, y: 2 }, false],
  ]);
  stop();
});

it('ends only the refused listener, and mends a lost connection in silence', async () => {
  const foreign = follow('foreign');
  const own = follow('a');
  await settle();
  // The 403 came from reading 'foreign' alone, so 'a' keeps its listener.
  expect(foreign.errors).toHaveLength(1);

  failQuestion!(new HttpError('offline'));
  await settle();
  const asked = listens().length;
  // The first pause after a failure is 1000 ms, so exactly one new question follows.
  await jest.advanceTimersByTimeAsync(1000);
  expect(listens()).toHaveLength(asked + 1);
  change('a', { x: 1 });
  await settle();
  expect(own.seen.at(-1)).toMatchObject({ data: { x: 1 } });
  expect(own.errors).toEqual([]);
  own.stop();
});

it('sends writes in order once the connection is back', async () => {
  cloud.mockRejectedValueOnce(new HttpError('offline'));
  // Not awaited yet: the first write sits in its pause until the timers advance. Were the second
  // sent meanwhile, the retried { x: 1 } would land last and win.
  const writes = Promise.all([
    mergeDocument('c', 'a', { x: 1 }),
    mergeDocument('c', 'a', { x: 2 }),
  ]);
  await jest.advanceTimersByTimeAsync(1000);
  await writes;
  expect(stored.get('a')).toMatchObject({ data: { x: 2 } });
});
