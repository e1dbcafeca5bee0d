import { z } from 'zod';
import { getTypeValidationFunction } from './typeValidation';

/** `isMostPopular` marks the picture that most learners chose: the answer to the day's question. */
export const WordOfTheDayImageSchema = z.object({
  id: z.string(),
  isMostPopular: z.boolean().optional(),
  url: z.string(),
});
export type WordOfTheDayImage = z.infer<typeof WordOfTheDayImageSchema>;
export const isWordOfTheDayImageArray = getTypeValidationFunction(z.array(WordOfTheDayImageSchema));

export const WordOfTheDaySchema = z.object({
  audioUrl: z.string(),
  day: z.string(),
  knownTxt: z.string(),
  learnTxt: z.string(),
  popularImages: z.array(WordOfTheDayImageSchema),
  reading: z.string().optional(),
  round: z.number(),
  wordId: z.string(),
});
export type WordOfTheDay = z.infer<typeof WordOfTheDaySchema>;

/** `dismissed` becomes true once the learner has closed the banner of that word. */
export const WordOfTheDayUserVoteSchema = z.object({
  dismissed: z.boolean(),
  imageId: z.string().optional(),
  wordId: z.string(),
});
export type WordOfTheDayUserVote = z.infer<typeof WordOfTheDayUserVoteSchema>;
