const STORE = 'items';

const settled = <T>(request: IDBRequest<T>): Promise<T> =>
  new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** One IndexedDB database of values by key: local storage would end at 5 MB. */
export const openBrowserDatabase = <Value>(name: string) => {
  let opened: Promise<IDBDatabase> | undefined;

  const open = () => {
    opened ??= (async () => {
      const opening = indexedDB.open(name, 1);
      opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
      const database = await settled(opening);
      // The browser may close it, for instance when the learner clears the site's data.
      database.onclose = () => {
        opened = undefined;
      };
      return database;
    })().catch((error) => {
      opened = undefined;
      throw error;
    });
    return opened;
  };

  const read = async <T>(ask: (store: IDBObjectStore) => IDBRequest<T>): Promise<T> =>
    settled(ask((await open()).transaction(STORE, 'readonly').objectStore(STORE)));

  const write = async (change: (store: IDBObjectStore) => void): Promise<void> => {
    const transaction = (await open()).transaction(STORE, 'readwrite');
    // Only the transaction's end says that it was kept: a full disk shows up there.
    return new Promise((resolve, reject) => {
      transaction.oncomplete = () => resolve();
      transaction.onabort = () => reject(transaction.error);
      change(transaction.objectStore(STORE));
    });
  };

  return {
    getItem: async (key: string) =>
      (await read<Value | undefined>((store) => store.get(key))) ?? null,
    setItem: (key: string, value: Value) => write((store) => store.put(value, key)),
    /** All of them, or none. */
    setItems: (entries: readonly (readonly [key: string, value: Value])[]) =>
      write((store) => {
        for (const [key, value] of entries) store.put(value, key);
      }),
    removeItem: (key: string) => write((store) => store.delete(key)),
    getAllKeys: async () => (await read((store) => store.getAllKeys())).map(String),
  };
};
