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

export const getVerboseTypeValidationFunction = <Schema extends z.ZodTypeAny>(schema: Schema) => {
  const isValid = getTypeValidationFunction(schema);
  return (value: unknown): value is z.output<Schema> => isValid(value, true);
};
