import type { SpecialWord } from '@tavrel/models';

/** A special word, or another word record with as many of its fields as it has. */
export type WordRecord = Partial<SpecialWord> & Pick<SpecialWord, 'learn_txt' | 'known_txt'>;
