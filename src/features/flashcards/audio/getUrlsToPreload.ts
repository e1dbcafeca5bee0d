/**
 * Gathers the recordings to fetch ahead for a list of mixed items, choosing the fields by the
 * item's type and dropping missing and repeated addresses.
 */
type AudioFields = Partial<
  Record<
    | 'type'
    | 'audio_url'
    | 'letter_audio_url'
    | 'word_audio_url'
    | 'word1_audio_url'
    | 'word2_audio_url',
    string
  >
>;

const getUrls = (item: AudioFields): (string | undefined)[] => {
  if (item.type === 'MINIMAL_PAIR') return [item.word1_audio_url, item.word2_audio_url];
  if (item.type === 'ALPHABET') return [item.letter_audio_url, item.word_audio_url];
  // An item without a recording of its own falls back on its word's.
  return [item.audio_url || item.word_audio_url];
};

/** The recordings of flashcards, definitions, sentences and words, each once. */
export const getUrlsToPreload = (items: readonly object[]): string[] => [
  ...new Set(items.flatMap(getUrls).filter((url): url is string => Boolean(url))),
];
