import { z } from 'zod';
import { type LanguagePairCode, languagePairCodes } from './languages';

/** A record with one optional field for each language pair; other keys are dropped. */
export const perLanguagePair = <Schema extends z.ZodTypeAny>(schema: Schema) =>
  z.object(
    Object.fromEntries(languagePairCodes.map((code) => [code, schema.optional()])) as Record<
      LanguagePairCode,
      z.ZodOptional<Schema>
    >,
  );
