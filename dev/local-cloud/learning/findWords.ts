import type { LanguagePairCode } from '@tavrel/models';
import { type DictionaryWord, getContent } from './languageContent';

type Search = {
  text: string;
  /** Which of a word's two languages the text is in. */
  side: 'known' | 'learn';
  /** Whole words only, in place of all that begin so. */
  isExact?: boolean;
};

const toComparable = (text: string) => text.trim().normalize('NFC').toLowerCase();

/** Everything taught in a language pair that is written like this, in any of its forms; best first. */
export const findWords = (pair: LanguagePairCode, { text, side, isExact }: Search) => {
  const { dictionary, sentences } = getContent(pair);
  const wanted = toComparable(text);
  if (!wanted) return [];
  const idsOfForms = new Set(
    sentences.flatMap(({ words }) =>
      words.flatMap((word) =>
        side === 'learn' && toComparable(word.text) === wanted ? word.rootId : [],
      ),
    ),
  );
  const rate = (word: DictionaryWord) => {
    const spellings = (
      side === 'known'
        ? [word.known, word.knownPlural]
        : [word.learn, word.singular, word.plural, word.plural?.replace(/^\S+ /, '')]
    ).map((spelling) => toComparable(spelling ?? ''));
    if (spellings[0] === wanted) return 3;
    if (spellings.includes(wanted) || idsOfForms.has(word.id)) return 2;
    return !isExact && spellings.some((spelling) => spelling.startsWith(wanted)) ? 1 : 0;
  };
  return dictionary
    .map((word) => ({ word, rating: rate(word) }))
    .filter(({ rating }) => rating > 0)
    .sort((left, right) => right.rating - left.rating)
    .map(({ word }) => word);
};
