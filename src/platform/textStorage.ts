/** What both storages offer; a key that was never set reads as null. */
export interface ItemStorage<Value> {
  getItem(key: string): Promise<Value | null>;
  setItem(key: string, value: Value): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<string[]>;
}

export type TextStorage = ItemStorage<string>;
