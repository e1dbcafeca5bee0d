/** The phone's two storages, in memory: their native halves don't run here. */
const mockItems = new Map<string, string>();

jest.mock('expo-sqlite/kv-store', () => ({
  __esModule: true,
  default: {
    getItem: async (key: string) => mockItems.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockItems.set(key, value),
    removeItem: async (key: string) => void mockItems.delete(key),
    getAllKeys: async () => [...mockItems.keys()],
  },
}));

const mockSecureItems = new Map<string, string>();

const mockAssertKey = (key: string) => {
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

export {};
