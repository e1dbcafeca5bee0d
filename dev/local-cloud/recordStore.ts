import { mkdirSync, readdirSync, readFileSync } from 'node:fs';
import { mkdir, open, rename, rm, unlink } from 'node:fs/promises';
import path from 'node:path';

const RECORD_ENDING = '.json';

/** Names come from requests: nothing in them may reach outside the folder they belong to. */
export const toFileName = (name: string) => encodeURIComponent(name).replace(/\./g, '%2E');

const syncFolder = async (folder: string) => {
  const handle = await open(folder, 'r');
  try {
    await handle.sync();
  } finally {
    await handle.close();
  }
};

/** A reader sees the old file or the new one, never a half, even after a kill in the middle. */
export const writeFileWhole = async (file: string, content: string | Buffer) => {
  const folder = path.dirname(file);
  const unfinished = `${file}.${process.pid}.new`;
  await mkdir(folder, { recursive: true });
  const handle = await open(unfinished, 'w');
  try {
    await handle.writeFile(content);
    await handle.sync();
  } finally {
    await handle.close();
  }
  await rename(unfinished, file);
  if (process.platform !== 'win32') await syncFolder(folder);
};

const deepFreeze = <Value>(value: Value): Value => {
  if (typeof value === 'object' && value !== null && !Object.isFrozen(value)) {
    Object.freeze(value);
    for (const member of Object.values(value)) deepFreeze(member);
  }
  return value;
};

/** Runs at most one task a file at a time; of several that wait, only the last is worth doing. */
class FileQueue {
  private readonly waiting = new Map<string, { task: () => Promise<void>; done: Promise<void> }>();
  private readonly running = new Map<string, Promise<void>>();
  private readonly open = new Set<Promise<void>>();
  private failure: unknown;

  add(file: string, task: () => Promise<void>) {
    const queued = this.waiting.get(file);
    if (queued) {
      queued.task = task;
      return queued.done;
    }
    const entry = { task, done: Promise.resolve() };
    const before = this.running.get(file) ?? Promise.resolve();
    entry.done = before
      .catch(() => undefined)
      .then(() => {
        this.waiting.delete(file);
        this.running.set(file, entry.done);
        return entry.task();
      })
      .catch((error) => {
        this.failure ??= error;
        throw error;
      })
      .finally(() => {
        if (this.running.get(file) === entry.done) this.running.delete(file);
        this.open.delete(entry.done);
      });
    this.waiting.set(file, entry);
    this.open.add(entry.done);
    entry.done.catch(() => undefined);
    return entry.done;
  }

  /** Fails when any write since the last call has failed, also one that nobody waited for. */
  async settled() {
    await Promise.allSettled(this.open);
    const { failure } = this;
    this.failure = undefined;
    if (failure) throw failure;
  }
}

/**
 * The records of one kind, each in a file of its own: an answer rewrites one card, not a deck.
 * Reads come from memory. What they give is frozen: change a copy and `set` it.
 */
export class Records<Value> {
  private entries: Map<string, Value> | undefined;

  constructor(
    private readonly folder: string,
    private readonly queue: FileQueue,
  ) {}

  private load() {
    if (this.entries) return this.entries;
    const entries = new Map<string, Value>();
    mkdirSync(this.folder, { recursive: true });
    for (const name of readdirSync(this.folder).sort()) {
      if (!name.endsWith(RECORD_ENDING)) continue;
      const key = decodeURIComponent(name.slice(0, -RECORD_ENDING.length));
      entries.set(key, deepFreeze(JSON.parse(readFileSync(path.join(this.folder, name), 'utf8'))));
    }
    this.entries = entries;
    return entries;
  }

  private save(key: string, task: (file: string) => Promise<void>) {
    const file = path.join(this.folder, toFileName(key) + RECORD_ENDING);
    return this.queue
      .add(file, () => task(file))
      .catch((error) => {
        // What the disk refused must not live on in memory.
        this.entries = undefined;
        throw error;
      });
  }

  get(key: string | number): Value | undefined {
    return this.load().get(String(key));
  }

  has(key: string | number) {
    return this.load().has(String(key));
  }

  keys() {
    return [...this.load().keys()];
  }

  all() {
    return [...this.load().values()];
  }

  /** In memory at once, on disk when the promise resolves; no answer leaves before that. */
  set(key: string | number, value: Value) {
    const text = JSON.stringify(value);
    this.load().set(String(key), deepFreeze(JSON.parse(text)));
    return this.watch(this.save(String(key), (file) => writeFileWhole(file, text)));
  }

  update(key: string | number, change: (value: Value | undefined) => Value) {
    return this.set(key, change(this.get(key)));
  }

  delete(key: string | number) {
    if (!this.load().delete(String(key))) return Promise.resolve();
    return this.watch(
      this.save(String(key), async (file) => {
        await unlink(file).catch((error) => {
          if (error.code !== 'ENOENT') throw error;
        });
      }),
    );
  }

  forget() {
    this.entries = new Map();
  }

  /** Callers may leave the promise alone: the server waits for `RecordStore.settled`. */
  private watch(saved: Promise<void>) {
    saved.catch(() => undefined);
    return saved;
  }
}

export class RecordStore {
  private readonly collections = new Map<string, Records<unknown>>();
  private readonly queue = new FileQueue();

  constructor(private readonly folder: string) {}

  collection<Value>(...names: string[]): Records<Value> {
    const id = names.map(toFileName).join('/');
    let records = this.collections.get(id);
    if (!records) {
      records = new Records<unknown>(path.join(this.folder, id), this.queue);
      this.collections.set(id, records);
    }
    return records as Records<Value>;
  }

  /** Removes every collection whose name begins with these names. */
  async removeAll(...names: string[]) {
    const id = names.map(toFileName).join('/');
    await this.settled();
    for (const [key, records] of this.collections) {
      if (key === id || key.startsWith(`${id}/`)) records.forget();
    }
    await rm(path.join(this.folder, id), { recursive: true, force: true });
  }

  /** Resolves when everything written so far is on disk, fails when something is not. */
  settled() {
    return this.queue.settled();
  }
}
