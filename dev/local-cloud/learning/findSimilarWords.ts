import type { LanguagePairCode } from '@tavrel/models';
import { withoutAccents } from './findWords';
import { type ContentWord, getContent } from './languageContent';

const getPairs = (text: string) => {
  const letters = [...` ${withoutAccents(text)} `];
  return new Set(letters.slice(1).map((letter, index) => letters[index]! + letter));
};

/** Other words that are written much like this one, for questions that ask to tell them apart. */
export const findSimilarWords = (
  pair: LanguagePairCode,
  text: string,
  limit: number,
): ContentWord[] => {
  const own = getPairs(text);
  const rate = ({ learn }: ContentWord) => {
    const other = getPairs(learn);
    const shared = [...own].filter((each) => other.has(each)).length;
    return (2 * shared) / (own.size + other.size) - Math.abs(own.size - other.size) / 100;
  };
  return getContent(pair)
    .words.filter(({ learn }) => withoutAccents(learn) !== withoutAccents(text))
    .map((word) => ({ word, rating: rate(word) }))
    .sort((left, right) => right.rating - left.rating)
    .slice(0, limit)
    .map(({ word }) => word);
};
