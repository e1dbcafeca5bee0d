/*
 * Picks a back's audio: the word's own for `WORD_TO_PIC`, otherwise that of its sentence, if
 * found.
 */
import type { AnyFlashcardBack } from '@tavrel/models';
import { getSentence, type Sentences } from './cardWords';

export const getAudioFromFlashcardBack = ({
  back,
  sentences,
}: {
  back: AnyFlashcardBack;
  sentences: Sentences;
}): string | undefined =>
  back.type === 'WORD_TO_PIC' ? back.word_audio_url : getSentence(back, sentences)?.audio_url;
