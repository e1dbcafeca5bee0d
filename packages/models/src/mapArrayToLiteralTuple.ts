import { z } from 'zod';

type LiteralTuple<Texts extends readonly string[]> = {
  [Index in keyof Texts]: z.ZodLiteral<Texts[Index]>;
};

/** Closed lists are `z.union(mapArrayToLiteralTuple(texts))`: a wrong value is then never an "invalid_type". */
export const mapArrayToLiteralTuple = <const Texts extends readonly string[]>(texts: Texts) =>
  texts.map((text) => z.literal(text)) as unknown as LiteralTuple<Texts>;
