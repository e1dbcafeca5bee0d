/*
 * Helpers for plain data records: they strip nulls from a value and its type alike, narrow unknown
 * values, list keys with their types and cut a bootcamp down to three fields.
 */
import type { Bootcamp, UserFacingBootcamp } from '@tavrel/models';

export type WithoutNulls<Value> = Value extends null
  ? undefined
  : Value extends readonly (infer Item)[]
    ? WithoutNulls<Exclude<Item, null>>[]
    : Value extends object
      ? { [Key in keyof Value]: WithoutNulls<Value[Key]> }
      : Value;

/**
 * Objects are rebuilt from their own enumerable entries, so this is for plain data: a `Date` would
 * come back as an empty object.
 */
const removeNullsFrom = (value: unknown): unknown => {
  if (value === null) return undefined;
  // Later entries move up: `[1, null, 2]` becomes `[1, 2]`.
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(removeNullsFrom);
  if (typeof value !== 'object') return value;
  return Object.fromEntries(
    Object.entries(value)
      .filter(([, member]) => member !== null)
      .map(([key, member]) => [key, removeNullsFrom(member)]),
  );
};

/** A copy without null members and entries, at any depth: our records know absent values only. */
export const removeNulls = <Value>(value: Value) => removeNullsFrom(value) as WithoutNulls<Value>;

export const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

export const getTypedKeys = <Item extends object>(record: Item) =>
  Object.keys(record) as (keyof Item)[];

export const bootcampToUserFacingBootcamp = ({
  endDate,
  id,
  startDate,
}: Bootcamp): UserFacingBootcamp => ({ endDate, id, startDate });
