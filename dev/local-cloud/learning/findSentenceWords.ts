import type { LanguagePairCode, SearchWord } from '@tavrel/models';
import { toComparable, toTypedReading, withoutAccents } from './findWords';
import { getContent } from './languageContent';
import { getMeaningId, toPlainMeaning } from './records';

type Search = { text: string; side: 'known' | 'learn'; limit: number };

/**
 * How well a word of a sentence answers the search. By its dictionary form "הילד" is found as "ילד"
 * and "voy" as "ir".
 */
const rate = (wanted: string, spellings: string[], dictionaryForm: string[]) => {
  const written = spellings.map(withoutAccents);
  if (written.some((text) => text.startsWith(wanted))) return 3;
  const forms = dictionaryForm.map(withoutAccents);
  if (forms.includes(wanted)) return 2;
  const isWithin = written.some((text) => text.includes(wanted));
  return isWithin && forms.some((form) => form.startsWith(wanted)) ? 1 : 0;
};

/** The words of all sentences that begin so: what is written just so first, then the most used. */
export const findSentenceWords = (
  pair: LanguagePairCode,
  { text, side, limit }: Search,
): SearchWord[] => {
  const wanted = withoutAccents(text);
  if (!wanted) return [];
  const { sentences: allSentences, wordsById } = getContent(pair);
  const found = new Map<string, SearchWord & { rating: number; sentences: Set<string> }>();
  for (const sentence of allSentences) {
    for (const word of sentence.words) {
      const known = toPlainMeaning(word.known);
      const spellings = side === 'known' ? [known] : [word.text, toTypedReading(word.reading)];
      const root = side === 'learn' ? wordsById.get(word.rootId) : undefined;
      const forms = root ? [root.learn, toTypedReading(root.reading)] : [];
      const rating = known ? rate(wanted, spellings, forms) : 0;
      if (rating === 0) continue;
      const key = [word.rootId, word.text, known].join('/').toLowerCase();
      const entry = found.get(key) ?? {
        id: word.rootId,
        known_word_id: getMeaningId(word.known),
        display_txt: side === 'known' ? known : word.text,
        translation_txt: side === 'known' ? word.text : known,
        no_of_sentences: 0,
        sentence_word_reading: word.reading,
        rating,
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
        right.rating - left.rating ||
        right.no_of_sentences - left.no_of_sentences ||
        left.display_txt.length - right.display_txt.length,
    )
    .slice(0, limit)
    .map(({ rating, ...entry }) => entry);
};
