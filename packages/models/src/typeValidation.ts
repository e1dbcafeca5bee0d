import type { z } from 'zod';

export type TypeGuard<Schema extends z.ZodTypeAny> = (
  value: unknown,
  shouldLog?: boolean,
) => value is z.output<Schema>;

export const getTypeValidationFunction =
  <Schema extends z.ZodTypeAny>(schema: Schema): TypeGuard<Schema> =>
  (value, shouldLog = false): value is z.output<Schema> => {
    const result = schema.safeParse(value);
    if (!result.success && shouldLog) console.error(result.error);
    return result.success;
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
