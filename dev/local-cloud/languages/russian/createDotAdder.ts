import type { LanguagePairCode } from '@tavrel/models';
import { createFormFinder } from '../../learning/forms';
import { readTable } from '../../learning/readTable';

const RUSSIAN: LanguagePairCode = 'en-US_ru-RU';

/** Endings of nouns that have lost the dots of their plural. */
const SINGULAR = /(?:[уы]|(?<![оы]|ет|ам)[еи]|[ое][йм])$/;

/**
 * Most Russian texts leave out the dots of ё: "зеленые" is a form of "зелёный", while "все" is a word as
 * well as "всё". Nothing for words that need no dots, or that the tables don't lead to.
 */
export const createDotAdder = (texts: readonly string[]) => {
  const forms = createFormFinder(RUSSIAN);
  const irregular = readTable(RUSSIAN, 'forms.tsv').filter(({ word }) => !word?.startsWith('-'));
  const known = new Set(
    [...texts, ...irregular.flatMap(({ word = '', forms: others = '' }) => [word, others])]
      .join(' ')
      .toLowerCase()
      .match(/[а-яё]+/g),
  );
  const dotted = new Map([...known].map((word) => [word.replaceAll('ё', 'е'), word]));
  return (word: string) => {
    if (known.has(word)) return undefined;
    const roots = forms.findPossible(word);
    // "Жену" is a form of "жена", although the plural is "жёны".
    const isSingular = SINGULAR.test(word) && !dotted.has(word);
    if (isSingular && roots.some((root) => known.has(root) && !root.includes('ё')))
      return undefined;
    for (const root of roots) {
      const place = dotted.get(root)?.indexOf('ё') ?? -1;
      if (place >= 0 && word.startsWith(root.slice(0, place + 1))) {
        return `${word.slice(0, place)}ё${word.slice(place + 1)}`;
      }
    }
    return undefined;
  };
};
