/*
 * Applies changes to document data and gives new objects, leaving the given ones as they were: one
 * function merges fields, going down into nested records, and the other adds to a list.
 */
import { isRecord } from '@tavrel/utils/records';

export type DocumentData = Record<string, unknown>;

/** The local cloud merges with this too: what shows at once is what will be stored. */
export const mergeData = (current: DocumentData, change: DocumentData): DocumentData => ({
  ...current,
  ...Object.fromEntries(
    Object.entries(change)
      .filter(([, value]) => value !== undefined)
      .map(([field, value]) => {
        // Without hasOwn, a field called "constructor" would find the inherited member as its
        // earlier value.
        const before = Object.hasOwn(current, field) ? current[field] : undefined;
        return [field, isRecord(before) && isRecord(value) ? mergeData(before, value) : value];
      }),
  ),
});

/**
 * Values are compared by their JSON text, so equal objects count as the same: ["a"] with ["a",
 * "b"] added gives ["a", "b"]. A field that holds no list starts as an empty one.
 */
export const withAppended = (
  current: DocumentData,
  field: string,
  values: unknown[],
): DocumentData => {
  const before = Array.isArray(current[field]) ? current[field] : [];
  const held = new Set(before.map((value) => JSON.stringify(value)));
  return {
    ...current,
    [field]: [...before, ...values.filter((value) => !held.has(JSON.stringify(value)))],
  };
};
