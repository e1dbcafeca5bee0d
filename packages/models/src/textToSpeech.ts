/*
 * Checks text-to-speech values without throwing: callers must look at `success` before they use
 * `data`. URLs are checked only as strings.
 */
import { z } from 'zod';

const TtsAudioUrlSchema = z.string();
export const validateTtsAudioUrl = (value: unknown) => TtsAudioUrlSchema.safeParse(value);

const TtsMediaSchema = z.object({
  speechObjKey: z.string(),
  speechUrl: z.string(),
  text: z.string(),
});
export type TtsMedia = z.infer<typeof TtsMediaSchema>;
export const validateTtsMedia = (value: unknown) => TtsMediaSchema.safeParse(value);
