import type { LanguageCode } from '@tavrel/models';

/** Phones bring the letters of every language. */
export const loadLearnFont = async (_language: LanguageCode | undefined): Promise<void> => {};
