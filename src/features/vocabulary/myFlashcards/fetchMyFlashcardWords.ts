/*
 * Fetches one page of flashcard words from the server and starts loading their audio ahead of
 * playback.
 */
import type { LanguagePairCode, MyFlashcardEntry } from '@tavrel/models';
import { preloadAudioUrls } from '#/features/flashcards/audio/audioManager';
import { invokeInServer } from '#/services/serviceClient';
import { withRetryModal } from '#/services/withRetryModal';

type Page = { langPairCode: LanguagePairCode; limit: number; offset: number };

const fetchMyFlashcardWords = (params: Page): Promise<MyFlashcardEntry[]> =>
  invokeInServer('getMyFlashcardEntries', { params });

const preloadFlashcardEntriesAudios = (entries: readonly MyFlashcardEntry[]) => {
  const urls = entries.flatMap(({ wordAudioUrl = '', sentenceAudioUrl = '' }) => [
    wordAudioUrl,
    sentenceAudioUrl,
  ]);
  // The Set keeps a recording that several entries share from being requested twice, and the
  // filter drops strings too short to be a URL.
  return preloadAudioUrls([...new Set(urls)].filter((url) => url.length > 1));
};

/** One page of the learner's words. When it fails, they may try again, unless they have left. */
export const fetchData = async (page: Page, signal: AbortSignal): Promise<MyFlashcardEntry[]> => {
  const entries = await withRetryModal(() => fetchMyFlashcardWords(page), {
    hideLoadingModal: true,
    signal,
  });
  // Not awaited, so the words can be shown while their audio is still loading.
  void preloadFlashcardEntriesAudios(entries);
  return entries;
};
