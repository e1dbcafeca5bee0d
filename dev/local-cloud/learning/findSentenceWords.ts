import type { LanguagePairCode, SearchWord } from '@tavrel/models';
import { toComparable, toTypedReading, withoutAccents } from './findWords';
import { getContent } from './languageContent';
import { getMeaningId, toPlainMeaning } from './records';

type Search = { text: string; side: 'known' | 'learn'; limit: number };

/** The words of all sentences that begin so: what is written just so first, then the most used. */
export const findSentenceWords = (
  pair: LanguagePairCode,
  { text, side, limit }: Search,
): SearchWord[] => {
  const wanted = withoutAccents(text);
  if (!wanted) return [];
  const found = new Map<string, SearchWord & { sentences: Set<string> }>();
  for (const sentence of getContent(pair).sentences) {
    for (const word of sentence.words) {
      const known = toPlainMeaning(word.known);
      const spellings = side === 'known' ? [known] : [word.text, toTypedReading(word.reading)];
      if (!known || !spellings.some((each) => withoutAccents(each).startsWith(wanted))) continue;
      const key = [word.rootId, word.text, known].join('/').toLowerCase();
      const entry = found.get(key) ?? {
        id: word.rootId,
        known_word_id: getMeaningId(word.known),
        display_txt: side === 'known' ? known : word.text,
        translation_txt: side === 'known' ? word.text : known,
        no_of_sentences: 0,
        sentence_word_reading: word.reading,
        sentences: new Set<string>(),
      };
      found.set(key, entry);
      entry.sentences.add(sentence.id);
    }
  }
  const isExact = ({ display_txt }: SearchWord) =>
    Number(toComparable(display_txt) === toComparable(text));
  return [...found.values()]
    .map(({ sentences, ...entry }) => ({ ...entry, no_of_sentences: sentences.size }))
    .sort(
      (left, right) =>
        isExact(right) - isExact(left) ||
        right.no_of_sentences - left.no_of_sentences ||
        left.display_txt.length - right.display_txt.length,
    )
    .slice(0, limit);
};
