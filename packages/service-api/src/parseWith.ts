/*
 * Adapts a zod schema to a Parser that returns failures instead of throwing.
 */
import type { z } from 'zod';
import type { Parser } from './makeRequest';

export const parseWith =
  <Schema extends z.ZodTypeAny>(schema: Schema): Parser<z.output<Schema>> =>
  (data) =>
    schema.safeParse(data);
