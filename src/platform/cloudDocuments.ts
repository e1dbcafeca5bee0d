import { cloudRequest, documentPath, onSessionChange } from './cloudClient';
import { type DocumentData, mergeData, withAppended } from './documentChanges';
import { isRefusal } from './http';

export type { DocumentData } from './documentChanges';

export type DocumentSnapshot = {
  exists: boolean;
  data?: DocumentData;
  /** A write made here shows at once, and a second time when the cloud has taken it. */
  hasPendingWrites: boolean;
};

type StoredDocument = {
  exists: boolean;
  data: DocumentData | null;
  version: number;
};

type Listener = {
  next: (snapshot: DocumentSnapshot) => void;
  error: (error: unknown) => void;
};

type LocalWrite = {
  apply: (data: DocumentData) => DocumentData;
  body: unknown;
};

type KnownDocument = {
  collection: string;
  doc: string;
  /** What the cloud last said; nothing until it has been read, or after the session changed. */
  stored?: StoredDocument;
  stale: boolean;
  listeners: Set<Listener>;
  writes: LocalWrite[];
  lastWrite: Promise<unknown>;
};

const FIRST_PAUSE_MS = 1000;
const LONGEST_PAUSE_MS = 30_000;
// The cloud answers an idle question after 25 seconds.
const LISTEN_TIMEOUT_MS = 40_000;

const documents = new Map<string, KnownDocument>();
let round: AbortController | undefined;

const pause = (ms: number, signal?: AbortSignal) =>
  new Promise<void>((resolve) => {
    const timer = setTimeout(resolve, ms);
    signal?.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });

const known = (collection: string, doc: string): KnownDocument => {
  const path = documentPath(collection, doc);
  const entry = documents.get(path) ?? {
    collection,
    doc,
    stale: true,
    listeners: new Set(),
    writes: [],
    lastWrite: Promise.resolve(),
  };
  documents.set(path, entry);
  return entry;
};

const forgetUnused = (entry: KnownDocument) => {
  if (entry.listeners.size > 0 || entry.writes.length > 0) return;
  documents.delete(documentPath(entry.collection, entry.doc));
};

const listened = () => [...documents.values()].filter(({ listeners }) => listeners.size > 0);

const tell = (entry: KnownDocument, listeners: Iterable<Listener> = entry.listeners) => {
  if (!entry.stored) return;
  const { exists, data } = entry.stored;
  const hasPendingWrites = entry.writes.length > 0;
  const snapshot: DocumentSnapshot = {
    exists: exists || hasPendingWrites,
    data: hasPendingWrites
      ? entry.writes.reduce((current, { apply }) => apply(current), data ?? {})
      : (data ?? undefined),
    hasPendingWrites,
  };
  for (const listener of listeners) {
    // Never within the caller's own step; a listener that has stopped meanwhile hears nothing.
    void Promise.resolve().then(() => {
      if (entry.listeners.has(listener)) listener.next(snapshot);
    });
  }
};

const take = (entry: KnownDocument, stored: StoredDocument) => {
  const shownVersion = entry.stale ? -1 : (entry.stored?.version ?? -1);
  // Either a late answer or a document that was deleted: reading it anew tells.
  entry.stale = stored.version < shownVersion;
  if (stored.version <= shownVersion) return;
  entry.stored = stored;
  tell(entry);
};

const readDocument = (collection: string, doc: string, signal?: AbortSignal) =>
  cloudRequest<StoredDocument>('GET', documentPath(collection, doc), { signal });

/** A refusal ends the listeners of that document only. */
const refresh = async (entry: KnownDocument, signal: AbortSignal) => {
  try {
    take(entry, await readDocument(entry.collection, entry.doc, signal));
  } catch (error) {
    if (!isRefusal(error)) throw error;
    const refused = [...entry.listeners];
    entry.listeners.clear();
    forgetUnused(entry);
    for (const listener of refused) listener.error(error);
  }
};

const listenOnce = async (signal: AbortSignal) => {
  await Promise.all(
    listened()
      .filter(({ stale }) => stale)
      .map((entry) => refresh(entry, signal)),
  );
  const asked = listened();
  if (asked.length === 0) return;
  const answer = await cloudRequest<{
    documents: (StoredDocument & { collection: string; doc: string })[];
  }>('POST', '/listen', {
    json: {
      documents: asked.map(({ collection, doc, stored }) => ({
        collection,
        doc,
        version: stored?.version ?? 0,
      })),
    },
    signal,
    timeoutMs: LISTEN_TIMEOUT_MS,
  });
  for (const { collection, doc, ...stored } of answer.documents) {
    const entry = documents.get(documentPath(collection, doc));
    if (entry) take(entry, stored);
  }
};

/** All listeners share one open question to the cloud, asked anew whenever it is answered. */
const follow = async () => {
  if (round) return;
  let pauseMs = FIRST_PAUSE_MS;
  while (listened().length > 0) {
    round = new AbortController();
    const { signal } = round;
    try {
      await listenOnce(signal);
      pauseMs = FIRST_PAUSE_MS;
    } catch (error) {
      if (signal.aborted) continue;
      // One refused document refuses the shared question: reading each finds it.
      if (isRefusal(error)) for (const entry of listened()) entry.stale = true;
      await pause(pauseMs, signal);
      pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
    }
  }
  round = undefined;
};

onSessionChange(() => {
  for (const entry of documents.values()) entry.stale = true;
  round?.abort();
});

export const getDocument = async (collection: string, doc: string): Promise<DocumentSnapshot> => {
  const { exists, data } = await readDocument(collection, doc);
  return { exists, data: data ?? undefined, hasPendingWrites: false };
};

/**
 * Follows a document until the answered function is called. A lost connection is mended in
 * silence; `error` comes once, when the cloud refuses the document, and ends the listening.
 */
export const onDocument = (
  collection: string,
  doc: string,
  next: Listener['next'],
  error: Listener['error'],
): (() => void) => {
  const entry = known(collection, doc);
  const listener = { next, error };
  entry.listeners.add(listener);
  tell(entry, [listener]);
  round?.abort();
  void follow();
  return () => {
    if (!entry.listeners.delete(listener)) return;
    forgetUnused(entry);
    round?.abort();
  };
};

const send = async (entry: KnownDocument, body: unknown): Promise<StoredDocument> => {
  for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS)) {
    try {
      return await cloudRequest('PATCH', documentPath(entry.collection, entry.doc), { json: body });
    } catch (error) {
      if (isRefusal(error)) throw error;
      await pause(pauseMs);
    }
  }
};

/** Writes to one document go out in order, and wait for a connection while the app runs. */
const write = (collection: string, doc: string, change: LocalWrite): Promise<void> => {
  const entry = known(collection, doc);
  entry.writes.push(change);
  tell(entry);
  const finish = () => {
    entry.writes = entry.writes.filter((other) => other !== change);
  };
  const sent = entry.lastWrite.then(async () => {
    try {
      const stored = await send(entry, change.body);
      finish();
      if (!entry.stored || stored.version >= entry.stored.version) {
        entry.stored = stored;
        entry.stale = false;
      }
    } catch (error) {
      finish();
      throw error;
    } finally {
      tell(entry);
      forgetUnused(entry);
    }
  });
  entry.lastWrite = sent.catch(() => undefined);
  return sent;
};

/** Sets the given fields, records within records too; the others stay. Creates a missing document. */
export const mergeDocument = (collection: string, doc: string, data: DocumentData) =>
  write(collection, doc, {
    apply: (current) => mergeData(current, data),
    body: { merge: data },
  });

/** Adds those values that the list doesn't hold yet, whatever others append meanwhile. */
export const appendToDocumentList = (
  collection: string,
  doc: string,
  field: string,
  values: unknown[],
) =>
  write(collection, doc, {
    apply: (current) => withAppended(current, field, values),
    body: { append: { field, values } },
  });
