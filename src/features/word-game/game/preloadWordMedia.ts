/*
 * Starts loading the pictures and sounds of words before they are needed, passing over those
 * without a URL.
 */
import type { BotGameWord } from '@tavrel/models';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { preloadImages } from '#/platform/FastImage';

export const preloadWordImages = (words: readonly BotGameWord[]): void =>
  preloadImages(
    words.flatMap(({ images }) => images.flatMap(({ url }) => (url ? { uri: url } : []))),
  );

export const preloadWordAudios = (words: readonly BotGameWord[]): void => {
  // A missing or empty URL becomes an empty list, which flatMap drops.
  preloadAudioUrls(words.flatMap(({ audioUrl }) => audioUrl || []));
};
