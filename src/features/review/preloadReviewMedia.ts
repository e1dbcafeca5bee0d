/*
 * Loads a session's pictures and sounds ahead of their use. Pictures come from all of its cards
 * and go out in one batch, while sounds come from the cards left to review and the sentences. Both
 * run side by side, and a failure of one doesn't stop the other.
 */
import type { Image } from '@tavrel/models';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { getUrlsToPreload } from '#/features/flashcards/audio/getUrlsToPreload';
import { getFrontAndBackImages } from '#/features/flashcards/content/cardImages';
import { getImage } from '#/features/flashcards/images/imageService';
import { preloadImages } from '#/platform/FastImage';
import type { ReviewSessionRecord } from '#/state/reviewSession';

export const getUniqueImagesInReviewSession = ({
  allFlashcards,
}: Pick<ReviewSessionRecord, 'allFlashcards'>): Image[] => {
  // The first image with an address wins, and a Map keeps the order of insertion.
  const byUrl = new Map<string, Image>();
  for (const image of allFlashcards.flatMap(getFrontAndBackImages)) {
    if (!byUrl.has(image.url)) byUrl.set(image.url, image);
  }
  return [...byUrl.values()];
};

const preloadPictures = async (record: ReviewSessionRecord) => {
  // One failing private picture rejects the whole batch, and then no picture is preloaded.
  const sources = await Promise.all(
    getUniqueImagesInReviewSession(record).map(async ({ private: isPrivate, url }) => ({
      uri: isPrivate ? await getImage(url) : url,
    })),
  );
  if (sources.length > 0) preloadImages(sources);
};

/** Fetches all that the session shows and plays. Never fails: a card fetches what is missing. */
export const preloadImagesAndUrlsForReviewSession = async (
  record: ReviewSessionRecord,
): Promise<void> => {
  // With Promise.all a failure would reject, and retrieveReviewSession starts this without
  // catching.
  await Promise.allSettled([
    preloadPictures(record),
    preloadAudioUrls(getUrlsToPreload([...record.flashcards, ...record.sentences])),
  ]);
};
