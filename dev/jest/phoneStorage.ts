/** The phone's two storages, in memory: their native halves don't run here. */
class MockSQLiteStorage {
  private readonly items = new Map<string, string>();

  /**
   * A missing key gives null, but a stored empty string comes back as it is.
   */
  getItem = async (key: string) => this.items.get(key) ?? null;
  setItem = async (key: string, value: string) => void this.items.set(key, value);
  removeItem = async (key: string) => void this.items.delete(key);
  getAllKeys = async () => [...this.items.keys()];
  multiSet = async (entries: [string, string][]) => {
    for (const [key, value] of entries) this.items.set(key, value);
  };
}

// Made once: what a test keeps must outlive the restart that `isolateModules` plays.
const mockKeyValueStore = new MockSQLiteStorage();

jest.mock('expo-sqlite/kv-store', () => ({
  __esModule: true,
  default: mockKeyValueStore,
  SQLiteStorage: MockSQLiteStorage,
}));

/**
 * Outside the factory below, so the items also outlive a module reset. Jest lets a factory use
 * outer variables only if their names begin with "mock".
 */
const mockSecureItems = new Map<string, string>();

const mockAssertKey = (key: string) => {
  // A key like "session.id-1" passes; "user:1" or an empty key throws, which the async callers
  // turn into a rejected promise.
  if (!/^[\w.-]+$/.test(key)) throw new Error(`The secure store takes no key like "${key}"`);
};

jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => {
    mockAssertKey(key);
    return mockSecureItems.get(key) ?? null;
  },
  setItemAsync: async (key: string, value: string) => {
    mockAssertKey(key);
    mockSecureItems.set(key, value);
  },
  deleteItemAsync: async (key: string) => {
    mockAssertKey(key);
    mockSecureItems.delete(key);
  },
}));

/**
 * Makes this a module, so its names stay out of the global scope.
 */
export {};
