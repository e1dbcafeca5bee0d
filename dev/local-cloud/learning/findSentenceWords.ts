import type { LanguagePairCode, SearchWord } from '@tavrel/models';
import { listTypedReadings, readTyped, toComparable, toPlain } from './findWords';
import { type ContentSentence, getContent, type LanguageContent } from './languageContent';
import { getFormId, getMeaningId, toPlainMeaning, toShownReading } from './records';

type Side = 'known' | 'learn';
type Search = { text: string; side: Side; limit: number };

type Entry = {
  word: ContentSentence['words'][number];
  known: string;
  sentences: Set<string>;
  spellings: string[];
  /** By its dictionary form "הילד" is found as "ילד" and "voy" as "ir". */
  dictionaryForms: string[];
};

/** One entry for each form of a word in each of its meanings, with the number of its sentences. */
const createEntries = ({ sentences, wordsById }: LanguageContent, side: Side): Entry[] => {
  const entries = new Map<string, Entry>();
  for (const sentence of sentences) {
    for (const word of sentence.words) {
      const known = toPlainMeaning(word.known);
      if (!known) continue;
      const key = [word.rootId, word.text, known].join('/').toLowerCase();
      let entry = entries.get(key);
      if (!entry) {
        const root = side === 'learn' ? wordsById.get(word.rootId) : undefined;
        const spellings =
          side === 'known' ? [known] : [word.text, ...listTypedReadings(word.text, word.reading)];
        entry = {
          word,
          known,
          spellings: spellings.map(toPlain),
          dictionaryForms: root
            ? [root.learn, ...listTypedReadings(root.learn, root.reading)].map(toPlain)
            : [],
          sentences: new Set(),
        };
        entries.set(key, entry);
      }
      entry.sentences.add(sentence.id);
    }
  }
  return [...entries.values()];
};

const known = new WeakMap<LanguageContent, Partial<Record<Side, Entry[]>>>();

const getEntries = (content: LanguageContent, side: Side) => {
  const ofContent = known.get(content) ?? {};
  known.set(content, ofContent);
  ofContent[side] ??= createEntries(content, side);
  return ofContent[side];
};

/** Made of what is found alone: ids for all would keep the first search waiting. */
const toResult = ({ known, sentences, word }: Entry, side: Side): SearchWord => ({
  id: getFormId(word),
  known_word_id: getMeaningId(word.known),
  display_txt: side === 'known' ? known : word.text,
  translation_txt: side === 'known' ? word.text : known,
  no_of_sentences: sentences.size,
  sentence_word_reading: toShownReading(word.reading),
});

/** How well a word of a sentence answers the search. */
const rate = (wanted: string, { spellings, dictionaryForms }: Entry) => {
  if (spellings.some((text) => text.startsWith(wanted))) return 3;
  if (dictionaryForms.includes(wanted)) return 2;
  const isWithin = spellings.some((text) => text.includes(wanted));
  return isWithin && dictionaryForms.some((form) => form.startsWith(wanted)) ? 1 : 0;
};

/** The words of all sentences that begin so: what is written just so first, then the most used. */
export const findSentenceWords = (
  pair: LanguagePairCode,
  { text, side, limit }: Search,
): SearchWord[] => {
  const wanted = toPlain(side === 'learn' ? readTyped(pair, text) : text);
  if (!wanted) return [];
  const isExact = ({ display_txt }: SearchWord) =>
    Number(toComparable(display_txt) === toComparable(text));
  return getEntries(getContent(pair), side)
    .map((entry) => ({ entry, rating: rate(wanted, entry) }))
    .filter(({ rating }) => rating > 0)
    .map(({ entry, rating }) => ({ result: toResult(entry, side), rating }))
    .sort(
      (left, right) =>
        isExact(right.result) - isExact(left.result) ||
        right.rating - left.rating ||
        right.result.no_of_sentences - left.result.no_of_sentences ||
        left.result.display_txt.length - right.result.display_txt.length,
    )
    .slice(0, limit)
    .map(({ result }) => result);
};
