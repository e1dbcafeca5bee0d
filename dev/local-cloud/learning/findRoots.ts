/*
 * Leads from an inflected or compound word to the words of the course tables. The first call for a
 * language builds its sets of words and nouns and its known forms; open keeps them, so later
 * changes to the tables go unnoticed while the process runs. Spellings are compared in lower case
 * throughout, and each lookup lowers its input first.
 */
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import type { ReadPiece } from './createPhraseReader';
import { findReadings } from './findReadings';
import { createFormFinder } from './forms';
import { baseOf, merge, readTable } from './readTable';

/** Nouns, but mostly endings: "vriendelijk", "blokkeren", "leerden". */
const NO_PART = /^(?:den|lijk|pen|ring|ster|[km]eren)$/;

/** No nouns, but they begin many: "Weihnachtsferien", "kleinkinderen". */
const FIRST_PART =
  /^(?:alten|bade|brat|curry|fernseh|kranken|rot|schreib|sprach|vollkorn|weiß|weihnachts|bouw|eet|eind|kerst|kleding|klein|kook|lees|nood|paas|privé|slaap|speel|super|volkoren|zwem)$/;

const load = (language: LanguageCode) => {
  const pair: LanguagePairCode = `en-US_${language}`;
  const forms = createFormFinder(baseOf(pair));
  const words = new Set(
    merge(pair, 'words.tsv', 'id').flatMap(({ learn, synonyms }) =>
      [learn, ...(synonyms?.split(', ') ?? [])].flatMap((word) => word?.toLowerCase() ?? []),
    ),
  );
  // A row counts as a noun if it has a gender. Plurals are in the set, too, since compounds are
  // also made of them.
  const nouns = new Set(
    merge(pair, 'words.tsv', 'id').flatMap(({ learn, plural, gender }) =>
      gender ? [learn, plural].flatMap((noun) => noun?.toLowerCase() ?? []) : [],
    ),
  );
  // The form finder only proposes candidates; those that the tables don't have are dropped here.
  const findWords = (form: string) => forms.findPossible(form).filter((word) => words.has(word));
  const find = (form: string): ReadPiece[] => {
    const written = form.toLowerCase();
    // A word of the tables is no form to be traced back, so it has no roots here. findRelatives
    // treats it as its own root instead.
    if (words.has(written)) return [];
    return findWords(written).flatMap((word) => findReadings(language, word));
  };
  // Turns readings.tsv around: from a dictionary word to those of its forms that have a row there.
  // Phrases with a blank are skipped.
  const knownForms = new Map<string, ReadPiece[]>();
  for (const { text = '', reading } of readTable(baseOf(pair), 'readings.tsv')) {
    if (text.includes(' ')) continue;
    for (const word of findWords(text.toLowerCase())) {
      knownForms.set(word, [...(knownForms.get(word) ?? []), { text, reading }]);
    }
  }
  return {
    find,
    findRelatives: (form: string) => {
      const written = form.toLowerCase();
      return (words.has(written) ? [written] : findWords(written))
        .flatMap((word) => [...findReadings(language, word), ...(knownForms.get(word) ?? [])])
        .filter(({ reading }) => reading);
    },
    split: (compound: string) => {
      const written = compound.toLowerCase();
      if (words.has(written) || find(written).length) return undefined;
      // Both parts have at least three letters, and the shortest first part that fits wins.
      for (let place = 3; place < written.length - 2; place++) {
        const [first, last] = [written.slice(0, place), written.slice(place)];
        // The first part may carry a linking "s" or lack an "n". So "vriende" passes if "vrienden"
        // is a noun of the tables, and only NO_PART keeps "vriendelijk" from being split before
        // "lijk".
        const isFirst =
          FIRST_PART.test(first) ||
          [first, first.replace(/s$/, ''), `${first}n`].some((noun) => nouns.has(noun));
        if (isFirst && nouns.has(last) && !NO_PART.test(last)) return [first, last] as const;
      }
      return undefined;
    },
  };
};

const loaded = new Map<LanguageCode, ReturnType<typeof load>>();

const open = (language: LanguageCode) => {
  const roots = loaded.get(language) ?? load(language);
  loaded.set(language, roots);
  return roots;
};

/** The words that a word may be a form of, with their readings. */
export const findRoots = (language: LanguageCode, form: string) => open(language).find(form);

/** The same with all forms of them whose reading is known. */
export const findRelatives = (language: LanguageCode, form: string) =>
  open(language).findRelatives(form);

/** "Tomatensoße" is put together from two nouns. */
export const splitCompound = (language: LanguageCode, compound: string) =>
  open(language).split(compound);
