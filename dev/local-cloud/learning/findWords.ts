import type { LanguagePairCode } from '@tavrel/models';
import { type DictionaryWord, getContent } from './languageContent';

type Search = {
  text: string;
  /** Which of a word's two languages the text is in. */
  side: 'known' | 'learn';
  /** Whole words only, in place of all that begin so. */
  isExact?: boolean;
};

export const toComparable = (text: string) => text.trim().normalize('NFC').toLowerCase();

/** Without the "to" of verbs, and what stands in brackets to tell senses apart. */
export const toShortMeaning = (known: string) => known.replace(/^to | \(.*\)$/g, '');

/** Without accents and vowel points, which not every keyboard has. */
export const withoutAccents = (text: string) =>
  toComparable(text)
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u0591-\u05c7]/g, '')
    .normalize('NFC');

/** "猫[ねこ]" is also typed as "ねこ", "māo" as "mao". */
export const toTypedReading = (reading = '') =>
  reading.replace(/[^\s[\]\u3040-\u30ff]+\[([^\]]*)\]/g, '$1').replace(/ /g, '');

/** Everything taught in a language pair that is written like this, in any of its forms; best first. */
export const findWords = (pair: LanguagePairCode, { text, side, isExact }: Search) => {
  const { dictionary, sentences } = getContent(pair);
  const wanted = toComparable(
    side === 'known' ? text.replace(/^\s*(?:the|an?|to)\s+(?=\S)/i, '') : text,
  );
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
        ? // What stands in brackets tells senses apart.
          [toShortMeaning(word.known), word.knownPlural, word.known.replace(/^to /, '')]
        : [
            word.learn,
            word.singular,
            word.plural,
            word.plural?.replace(/^\S+ /, ''),
            toTypedReading(word.reading),
          ]
    ).map((spelling) => toComparable(spelling ?? ''));
    if (spellings[0] === wanted) return 4;
    if (spellings.includes(wanted) || idsOfForms.has(word.id)) return 3;
    const plain = withoutAccents(wanted);
    if (spellings.some((spelling) => withoutAccents(spelling) === plain)) return 2;
    return !isExact && spellings.some((spelling) => withoutAccents(spelling).startsWith(plain))
      ? 1
      : 0;
  };
  return dictionary
    .map((word) => ({ word, rating: rate(word) }))
    .filter(({ rating }) => rating > 0)
    .sort((left, right) => right.rating - left.rating)
    .map(({ word }) => word);
};
