/*
 * Tells whether an unknown value is JSON by walking it depth first, with one set per call that
 * holds the arrays and objects open on the current path.
 */
import { getParsedType, ZodParsedType } from 'zod';

export type Json = string | number | boolean | null | Json[] | { [key: string]: Json };
export type JsonObject = { [key: string]: Json };

// Checked by hand rather than by a recursive schema, which never returns from a value that holds itself.
const isJsonWithin = (value: unknown, parents: Set<unknown>): boolean => {
  switch (getParsedType(value)) {
    case ZodParsedType.string:
    case ZodParsedType.number:
    case ZodParsedType.boolean:
    case ZodParsedType.null:
      return true;
    case ZodParsedType.array:
    case ZodParsedType.object: {
      if (parents.has(value)) return false;
      parents.add(value);
      // Array.from turns holes into undefined, which is then refused; every would skip them.
      const items: unknown[] = Array.isArray(value)
        ? Array.from(value)
        : Object.values(value as object);
      const isValid = items.every((item) => isJsonWithin(item, parents));
      // Leaving the path again lets one object appear twice side by side; only a value inside
      // itself is refused.
      parents.delete(value);
      return isValid;
    }
    default:
      return false;
  }
};

export const isJson = (value: unknown): value is Json => isJsonWithin(value, new Set());

export const isJsonObject = (value: unknown): value is JsonObject =>
  getParsedType(value) === ZodParsedType.object && isJson(value);
