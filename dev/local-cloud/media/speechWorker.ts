import type { LanguageCode } from '@tavrel/models';
import { type SpokenWord, synthesise } from './synthesise';

export type SpeechOrder = {
  id: number;
  language: LanguageCode;
  text: string;
};

export type SpeechResult = {
  id: number;
  recording?: Uint8Array;
  words?: SpokenWord[];
  failure?: string;
};

// A cloud that was killed can't end this process itself.
process.on('disconnect', () => process.exit());

process.on('message', async ({ id, language, text }: SpeechOrder) => {
  // Nobody needs the recording any more when the cloud has gone meanwhile.
  const answer = (result: Omit<SpeechResult, 'id'>) =>
    process.send?.({ id, ...result }, undefined, undefined, () => undefined);
  try {
    answer(await synthesise(language, text));
  } catch (error) {
    answer({ failure: String(error) });
  }
});
