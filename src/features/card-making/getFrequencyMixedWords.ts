import { getWordsListSet } from '#/services/olderServiceClient';

/** Frequent words to make flashcards of. Gives no list when the service gave none. */
export const getFrequencyMixedWords = () => getWordsListSet({ level: 1, limit: 10 });

/** Of all errands for a new mix only the newest may store what it got. */
export const NEW_MIX = 'new frequency mixed words';
