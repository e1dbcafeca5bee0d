/*
 * Times how long a persisted store takes to restore and to write one change, against a storage
 * held in memory. The state of a heavy user and an empty one go through the same steps: the slices
 * are put into the storage as JSON, a new store is launched from them again and again, then single
 * actions are dispatched and flushed. The medians of the heavy state decide the verdict, while
 * those of the empty state are only printed beside them.
 */
import { flashcards, sentences, tag } from '@tavrel/models/samples/flashcards';
import { combineReducers, legacy_createStore, type Reducer } from 'redux';
import { audioCacheReducer, saveCacheEntry } from '#/state/audioCache';
import type { Action } from '#/state/createDynamicReducer';
import { dailyGoalsReducer, setLoadingDailyGoals } from '#/state/dailyGoals';
import { fileCacheReducer } from '#/state/fileCache';
import { type PersistConfig, persistStore } from '#/state/persistence';
import { restorable } from '#/state/restorable';
import {
  type ReviewSessionRecord,
  reviewSessionReducer,
  updateReviewSessionFlashcards,
} from '#/state/reviewSession';

const RUNS = 25;
const MAX_RESTORE_MS = 100;
const MAX_WRITE_MS = 10;

const reducer = restorable(
  combineReducers({
    audio: audioCacheReducer,
    dailyGoals: dailyGoalsReducer,
    file: fileCacheReducer,
    reviewSession: reviewSessionReducer,
  }) as unknown as Reducer<object, Action>,
);

/**
 * Cycles through the samples until the length is reached: three items at length 5 give 0, 1, 2, 0,
 * 1. The same objects recur, so only their number grows, not their variety.
 */
const repeat = <Item>(items: Item[], length: number) =>
  Array.from({ length }, (_, index) => items[index % items.length]!);

/**
 * The index is part of the URL, which serves as the cache key, so different indexes never collapse
 * into one entry.
 */
const audioEntry = (index: number) => ({
  url: `https://media.example.org/en-US_de-DE/words/${index}-0f8fad5b-d9cb-469f-a165-7086772895.mp3`,
  eTag: `"d41d8cd98f00b204e9800998ecf8427e${index}"`,
  lastChecked: new Date(index).toISOString(),
});

/** A year of use: 3,000 word flashcards with pictures, 5,000 sounds, a session of 200 cards. */
const yearOfUse = () => {
  const cards = repeat(Object.values(flashcards), 200);
  const session = {
    allFlashcards: cards,
    flashcardHistory: [],
    flashcards: cards,
    sentences: repeat(Object.values(sentences), 200),
    tags: repeat([tag], 20),
  };
  const entries = Array.from({ length: 5000 }, (_, index) => audioEntry(index));
  const pictures = Array.from(
    { length: 3000 },
    (_, index) => `images/learner-7/${index}d41d8cd98f00b204.jpg`,
  );
  // No daily goals are given here, so nothing is stored for that slice.
  return {
    audio: { cache: Object.fromEntries(entries.map((entry) => [entry.url, entry])) },
    file: { cache: Object.fromEntries(pictures.map((ref) => [ref, true])) },
    reviewSession: { 'en-US_de-DE': session },
  };
};

/**
 * Sorts the given array in place; of 25 times it picks index 12, the middle one.
 */
const median = (times: number[]) => times.sort((a, b) => a - b)[Math.floor(times.length / 2)]!;

const time = async (run: () => Promise<unknown>) => {
  const start = performance.now();
  await run();
  return performance.now() - start;
};

const measureState = async (slices: object) => {
  // Each slice lies under a key of its own, such as root:audio, which has to agree with the
  // config's key below.
  const items = new Map(
    Object.entries(slices).map(([key, slice]) => [`root:${key}`, JSON.stringify(slice)]),
  );
  let writtenLength = 0;
  const config: PersistConfig = {
    key: 'root',
    includes: () => true,
    inPieces: ['audio', 'file', 'reviewSession'],
    storage: {
      getItem: async (key) => items.get(key) ?? null,
      getAllKeys: async () => [...items.keys()],
      // Writes are only counted, never stored, so every launch restores the very same state
      // however many changes were flushed before. The count is in characters.
      setItems: async (entries) => {
        for (const [, text] of entries) writtenLength += text.length;
      },
    },
    // A failed write must not pass for a quick one.
    onWriteFailure: (failure) => {
      throw failure;
    },
  };
  const launch = async () => {
    const store = legacy_createStore(reducer) as never as Parameters<typeof persistStore>[0];
    const persistor = persistStore(store, [config]);
    // A launch counts as done at the persistor's first notification.
    await new Promise<void>((resolve) => void persistor.subscribe(resolve));
    return { persistor, store };
  };
  const restoreTimes: number[] = [];
  for (let run = 0; run < RUNS; run += 1) restoreTimes.push(await time(launch));

  const { persistor, store } = await launch();
  // Flushed before any timing, so that work left over from the launch is not charged to the first
  // change.
  await persistor.flush();
  const measureChange = async (createAction: (run: number) => object) => {
    const times: number[] = [];
    for (let run = 0; run < RUNS; run += 1) {
      store.dispatch(createAction(run) as never);
      // Set back on each run, so the size reported below is that of the last run, while the time
      // is the median of all runs.
      writtenLength = 0;
      times.push(await time(persistor.flush));
    }
    return { ms: median(times), kB: Math.round(writtenLength / 1000) };
  };
  // With the empty state there may be no session for this pair; the queue is then an empty list
  // and the action still gets dispatched.
  let { flashcards: queue = [] } =
    (store.getState().reviewSession as Record<string, Partial<ReviewSessionRecord>>)[
      'en-US_de-DE'
    ] ?? {};
  const answerFirstCard = () => {
    // Moves the first card to the end, so a, b, c becomes b, c, a. Each run thus hands the store a
    // new array in a new order.
    queue = [...queue.slice(1), ...queue.slice(0, 1)];
    return updateReviewSessionFlashcards({
      flashcardHistory: [],
      flashcards: queue,
      langPairCode: 'en-US_de-DE',
    });
  };
  // The changes are awaited in turn because they share one store and one character count, which
  // overlapping runs would mix up. The sounds get indexes 9000 to 9024, beyond the 5,000 already
  // cached, so each one adds an entry.
  return {
    restoreMs: median(restoreTimes),
    changes: {
      'an answered card': await measureChange(answerFirstCard),
      'a new sound': await measureChange((run) => saveCacheEntry(audioEntry(9000 + run))),
      'a goal': await measureChange(() => setLoadingDailyGoals()),
    },
  };
};

/** Restoring the state at the start, and keeping a single change, as the learner's thread feels it. */
export const keptState = async () => {
  const [year, empty] = [await measureState(yearOfUse()), await measureState({})];
  const changes = Object.entries(year.changes).map(([name, { kB, ms }]) => {
    const emptyMs = empty.changes[name as keyof typeof empty.changes].ms;
    return `${name} kept in ${ms.toFixed(1)} ms, ${kB} kB (${emptyMs.toFixed(1)})`;
  });
  return {
    isGood:
      year.restoreMs <= MAX_RESTORE_MS &&
      Object.values(year.changes).every(({ ms }) => ms <= MAX_WRITE_MS),
    result: `a year of use (beside an empty state) restored in ${year.restoreMs.toFixed(1)} ms (${empty.restoreMs.toFixed(1)}), ${changes.join(', ')}`,
  };
};
