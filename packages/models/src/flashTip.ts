import { z } from 'zod';
import { LanguagePairCodeSchema } from './languages';

/** `type` is the place or moment that brings the tip up; no `languagePairs` means every pair. */
const FlashTipSchema = z.object({
  description: z.string(),
  id: z.string(),
  imageUrl: z.string().optional(),
  languagePairs: z.array(LanguagePairCodeSchema),
  title: z.string(),
  type: z.union([
    z.literal('ABSTRACT_WORD_ON_IMAGE_SELECTOR'),
    z.literal('BASICS_OF_SPELLING'),
    z.literal('EAR_TRAINER'),
    z.literal('HOME_SCREEN_LOADED'),
    z.literal('LEARN'),
    z.literal('VOCAB_AND_GRAMMAR_SET'),
    z.literal('VOCAB_AND_GRAMMAR_SETS'),
  ]),
});
export type FlashTip = z.infer<typeof FlashTipSchema>;
