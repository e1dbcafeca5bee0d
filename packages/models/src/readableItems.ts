import { z } from 'zod';

/** A list out of which whatever can't be read is left, so that one bad record doesn't hide the others. */
export const readableItems = <Schema extends z.ZodTypeAny>(schema: Schema) =>
  z.array(z.unknown()).transform((items) =>
    items.flatMap((item): z.output<Schema>[] => {
      const result = schema.safeParse(item);
      return result.success ? [result.data] : [];
    }),
  );
