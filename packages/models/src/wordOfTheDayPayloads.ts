/*
 * Describes the request and the answers for words of the day: a date goes out, and up to two words
 * or a list of rounds comes back. One faulty word fails the whole answer.
 */
import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';
import { WordOfTheDaySchema } from './wordOfTheDay';

export const GetYesterdayAndTodayWOTDPayloadSchema = z.object({ date: z.string() });
export type GetYesterdayAndTodayWOTDPayload = z.infer<typeof GetYesterdayAndTodayWOTDPayloadSchema>;
export const isGetYesterdayAndTodayWOTDPayload = getTypeValidationFunction(
  GetYesterdayAndTodayWOTDPayloadSchema,
);

/**
 * Either day may be missing, so `{}` is valid.
 */
export const GetYesterdayAndTodayWOTDDataSchema = z.object({
  today: WordOfTheDaySchema.optional(),
  yesterday: WordOfTheDaySchema.optional(),
});
export type GetYesterdayAndTodayWOTDData = z.infer<typeof GetYesterdayAndTodayWOTDDataSchema>;

export const GetRoundsWOTDDataSchema = z.array(
  z.object({ data: z.array(WordOfTheDaySchema), round: z.number() }),
);
export type GetRoundsWOTDData = z.infer<typeof GetRoundsWOTDDataSchema>;
