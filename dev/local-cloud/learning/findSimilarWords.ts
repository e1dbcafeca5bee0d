/*
 * Ranks the course's words by how many pairs of neighbouring letters they share with a text,
 * accents aside.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { withoutAccents } from './findWords';
import { getContent } from './languageContent';
import type { CourseWord } from './loadWords';

const getPairs = (text: string) => {
  // The blanks make the first and last letter count as pairs of their own: "casa" gives " c",
  // "ca", "as", "sa" and "a ".
  const letters = [...` ${withoutAccents(text)} `];
  return new Set(letters.slice(1).map((letter, index) => letters[index]! + letter));
};

/** Other words that are written much like this one, for questions that ask to tell them apart. */
export const findSimilarWords = (
  pair: LanguagePairCode,
  text: string,
  limit: number,
): CourseWord[] => {
  const own = getPairs(text);
  const rate = ({ learn }: CourseWord) => {
    const other = getPairs(learn);
    const shared = [...own].filter((each) => other.has(each)).length;
    // "casa" and "cama" share 3 of 5 pairs each, which gives 6 / 10 = 0.6. Each pair of difference
    // in size costs 0.01.
    return (2 * shared) / (own.size + other.size) - Math.abs(own.size - other.size) / 100;
  };
  return getContent(pair)
    .words.filter(({ learn }) => withoutAccents(learn) !== withoutAccents(text))
    .map((word) => ({ word, rating: rate(word) }))
    .sort((left, right) => right.rating - left.rating)
    .slice(0, limit)
    .map(({ word }) => word);
};
