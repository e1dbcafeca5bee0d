import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import type { ReadPiece } from './createPhraseReader';
import { findReadings } from './findReadings';
import { createFormFinder } from './forms';
import { baseOf, merge } from './readTable';

const load = (language: LanguageCode) => {
  const pair: LanguagePairCode = `en-US_${language}`;
  const forms = createFormFinder(baseOf(pair));
  const words = new Set(
    merge(pair, 'words.tsv', 'id').flatMap(({ learn, synonyms }) =>
      [learn, ...(synonyms?.split(', ') ?? [])].flatMap((word) => word?.toLowerCase() ?? []),
    ),
  );
  return (form: string): ReadPiece[] => {
    const written = form.toLowerCase();
    if (words.has(written)) return [];
    return forms
      .findPossible(written)
      .filter((word) => words.has(word))
      .flatMap((word) => findReadings(language, word));
  };
};

const loaded = new Map<LanguageCode, ReturnType<typeof load>>();

/** The words that a word may be a form of, with their readings. */
export const findRoots = (language: LanguageCode, form: string): ReadPiece[] => {
  const find = loaded.get(language) ?? load(language);
  loaded.set(language, find);
  return find(form);
};
