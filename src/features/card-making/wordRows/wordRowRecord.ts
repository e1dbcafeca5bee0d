import type { SentenceWord, SpecialWord } from '@tavrel/models';

/** A word of a list: curated, or standing in a sentence. */
export type WordRowRecord = (SentenceWord | SpecialWord) & { createdFlashcard?: boolean };
