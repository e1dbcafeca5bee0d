import type { z } from 'zod';

/** A guard that takes the value alone, so it can be handed to `filter` and the like, and never logs. */
export const plainGuard =
  <Schema extends z.ZodTypeAny>(schema: Schema) =>
  (value: unknown): value is z.output<Schema> =>
    schema.safeParse(value).success;
