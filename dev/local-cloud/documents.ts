import { isDeepStrictEqual } from 'node:util';
import { type DocumentData, mergeData } from '../../src/platform/documentChanges';
import { HttpError } from './http';
import type { RecordStore } from './recordStore';

type StoredDocument = { data: DocumentData; version: number };
export type DocumentSnapshot = { exists: boolean; data: DocumentData | null; version: number };
type Watched = { collection: string; doc: string; version: number };

/** The same for everybody, written only from here. */
const PUBLIC_COLLECTION = 'tavrel-ombrin';
/** One document a learner, named by the learner's id. `true`: the learner may write it. */
const LEARNER_COLLECTIONS: Record<string, boolean> = {
  'user-app-data': true,
  'user-weekly-study-reports': true,
  'user-achievements': false,
};

export class Documents {
  private readonly listeners = new Set<() => void>();

  constructor(private readonly records: RecordStore) {}

  private collection(name: string) {
    return this.records.collection<StoredDocument>('documents', name);
  }

  /** `learnerId` is absent while nobody is signed in: the public documents are open even then. */
  assertReadable(learnerId: string | undefined, collection: string, doc: string) {
    if (collection === PUBLIC_COLLECTION) return;
    const isOwn = Object.hasOwn(LEARNER_COLLECTIONS, collection) && doc === learnerId;
    if (!isOwn) throw new HttpError(403, 'This document belongs to somebody else.');
  }

  assertWritable(learnerId: string | undefined, collection: string, doc: string) {
    this.assertReadable(learnerId, collection, doc);
    if (!LEARNER_COLLECTIONS[collection]) {
      throw new HttpError(403, 'This document can only be read.');
    }
  }

  read(collection: string, doc: string): DocumentSnapshot {
    const stored = this.collection(collection).get(doc);
    return stored
      ? { exists: true, data: stored.data, version: stored.version }
      : { exists: false, data: null, version: 0 };
  }

  write(collection: string, doc: string, change: (data: DocumentData) => DocumentData) {
    const records = this.collection(collection);
    const before = records.get(doc);
    const data = change(before?.data ?? {});
    if (!before || !isDeepStrictEqual(data, before.data)) {
      records.set(doc, { data, version: (before?.version ?? 0) + 1 });
      // After the transaction that this may be a part of.
      queueMicrotask(() => {
        for (const listener of [...this.listeners]) listener();
      });
    }
    return this.read(collection, doc);
  }

  /** Records are merged into records; any other value, lists too, replaces what was there. */
  merge(collection: string, doc: string, change: DocumentData) {
    return this.write(collection, doc, (data) => mergeData(data, change));
  }

  append(collection: string, doc: string, field: string, values: unknown[]) {
    return this.write(collection, doc, (data) => {
      const list = Object.hasOwn(data, field) ? data[field] : [];
      if (!Array.isArray(list)) throw new HttpError(409, `"${field}" is not a list.`);
      // An append that is sent twice, since its answer was lost, must not count twice.
      const added = values.filter((value) => !list.some((held) => isDeepStrictEqual(held, value)));
      return mergeData(data, Object.fromEntries([[field, [...list, ...added]]]));
    });
  }

  private changed(watched: Watched[]) {
    return watched.flatMap(({ collection, doc, version }) => {
      const snapshot = this.read(collection, doc);
      return snapshot.version === version ? [] : [{ collection, doc, ...snapshot }];
    });
  }

  /** Answers as soon as a watched document has another version, or empty when time is up. */
  listen(watched: Watched[], milliseconds: number, signal: AbortSignal) {
    return new Promise<ReturnType<Documents['changed']>>((resolve) => {
      const finish = () => {
        clearTimeout(timer);
        this.listeners.delete(look);
        signal.removeEventListener('abort', finish);
        resolve(this.changed(watched));
      };
      const look = () => {
        if (this.changed(watched).length > 0) finish();
      };
      const timer = setTimeout(finish, milliseconds);
      this.listeners.add(look);
      signal.addEventListener('abort', finish);
      if (signal.aborted) finish();
      else look();
    });
  }

  removeLearner(learnerId: string) {
    for (const name of Object.keys(LEARNER_COLLECTIONS)) {
      this.collection(name).delete(learnerId);
    }
  }
}
