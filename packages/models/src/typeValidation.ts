import type { z } from 'zod';

export type TypeGuard<Schema extends z.ZodTypeAny> = (
  value: unknown,
  shouldLog?: boolean,
) => value is z.output<Schema>;

let areVerdictsKept = false;

/**
 * Guards judge a whole record at every call. A program that replaces records when they change, and
 * never writes into them, can have each judged only once.
 */
export const keepVerdicts = (): void => {
  areVerdictsKept = true;
};

export const getTypeValidationFunction = <Schema extends z.ZodTypeAny>(
  schema: Schema,
): TypeGuard<Schema> => {
  const verdicts = new WeakMap<object, boolean>();
  return (value, shouldLog = false): value is z.output<Schema> => {
    const record = areVerdictsKept && typeof value === 'object' ? value : null;
    const known = record && verdicts.get(record);
    if (known || (known === false && !shouldLog)) return known;
    const { error, success } = schema.safeParse(value);
    if (error && shouldLog) console.error(error);
    if (record) verdicts.set(record, success);
    return success;
  };
};

/**
 * For names out of a short list, such as the types of flashcards. They are asked about at every card
 * of a review, and a schema takes long to say no.
 */
export const getNameValidationFunction = <Schema extends z.ZodType<string>>(
  schema: Schema,
): TypeGuard<Schema> => {
  const isValid = getTypeValidationFunction(schema);
  const verdicts = new Map<string, boolean>();
  return (value, shouldLog = false): value is z.output<Schema> => {
    if (typeof value !== 'string' || shouldLog) return isValid(value, shouldLog);
    const verdict = verdicts.get(value) ?? isValid(value);
    verdicts.set(value, verdict);
    return verdict;
  };
};

export const getVerboseTypeValidationFunction = <Schema extends z.ZodTypeAny>(schema: Schema) => {
  const isValid = getTypeValidationFunction(schema);
  return (value: unknown): value is z.output<Schema> => isValid(value, true);
};
