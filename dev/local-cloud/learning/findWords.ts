import { getLearnLanguage, type LanguagePairCode } from '@tavrel/models';
import { englishForms } from './forms';
import { katakanaToHiragana, romajiToHiragana } from './kana';
import { getContent, type LanguageContent } from './languageContent';
import { toShortMeaning, type Word } from './loadWords';

type Search = {
  text: string;
  /** Which of a word's two languages the text is in. */
  side: 'known' | 'learn';
  /** Whole words only, in place of all that begin so. */
  isExact?: boolean;
};

export const toComparable = (text: string) => text.trim().normalize('NFC').toLowerCase();

/** Without accents and vowel points, which not every keyboard has. */
export const withoutAccents = (text: string) => {
  const comparable = toComparable(text);
  // Most texts have none, and thousands are asked for at the first search.
  if (/^[ -~]*$/.test(comparable)) return comparable;
  return comparable
    .normalize('NFD')
    .replace(/[\u0300-\u036f\u0591-\u05c7]/g, '')
    .normalize('NFC');
};

/** "猫[ねこ]" is also typed as "ねこ", "māo" as "mao". */
export const toTypedReading = (reading = '') =>
  reading.replace(/[^\s[\]\u3040-\u30ff]+\[([^\]]*)\]/g, '$1').replace(/ /g, '');

const toPlain = (text: string) => katakanaToHiragana(withoutAccents(text));

type Spellings = { word: Word; written: string[]; plain: string[] };

const spell = (word: Word, texts: (string | undefined)[]): Spellings => {
  const written = texts.flatMap((text) => (text ? toComparable(text) : []));
  return { word, written, plain: written.map(toPlain) };
};

/** How all words are written in both languages, the dictionary form first. */
const createIndex = ({ dictionary, sentences }: LanguageContent) => {
  const formsInSentences = new Map<string, Set<string>>();
  for (const { rootId, text } of sentences.flatMap(({ words }) => words)) {
    const form = toComparable(text);
    formsInSentences.set(form, (formsInSentences.get(form) ?? new Set()).add(rootId));
  }
  return {
    formsInSentences,
    known: dictionary.map((word) =>
      spell(word, [
        toShortMeaning(word.known),
        word.knownPlural,
        word.known.replace(/^to /, ''),
        ...word.also,
      ]),
    ),
    learn: dictionary.map((word) =>
      spell(word, [
        word.learn,
        word.singular,
        word.plural,
        word.singular && word.plural?.replace(/^(?:\S+ |\S+’)/, ''),
        toTypedReading(word.reading),
        ...word.synonyms,
      ]),
    ),
  };
};

const indexes = new WeakMap<LanguageContent, ReturnType<typeof createIndex>>();

const getIndex = (content: LanguageContent) => {
  const index = indexes.get(content) ?? createIndex(content);
  indexes.set(content, index);
  return index;
};

/** Everything taught in a language pair that is written like this, in any of its forms; best first. */
export const findWords = (pair: LanguagePairCode, { text, side, isExact }: Search): Word[] => {
  const typed = toComparable(
    side === 'known' ? text.replace(/^\s*(?:the|an?|to)\s+(?=\S)/i, '') : text,
  );
  const isJapanese = side === 'learn' && getLearnLanguage(pair) === 'ja-JP';
  const wanted = (isJapanese && romajiToHiragana(typed)) || typed;
  if (!wanted) return [];
  const content = getContent(pair);
  const index = getIndex(content);
  const finder = side === 'known' ? englishForms : content.forms;
  const irregular = new Set(finder.findIrregular(wanted));
  const possible = new Set(finder.findPossible(wanted));
  const inSentences = side === 'learn' ? index.formsInSentences.get(wanted) : undefined;
  const plain = toPlain(wanted);

  const rate = ({ word, written, plain: plainly }: Spellings) => {
    if (written[0] === wanted) return 5;
    if (written.includes(wanted) || irregular.has(written[0]!) || inSentences?.has(word.id))
      return 4;
    if (plainly.includes(plain)) return 3;
    // "seed" is no form of "to see", so these count only where nothing is written just so.
    if (written.some((spelling) => possible.has(spelling))) return 2;
    return !isExact && plainly.some((spelling) => spelling.startsWith(plain)) ? 1 : 0;
  };
  const found = index[side]
    .map((spellings) => ({ word: spellings.word, rating: rate(spellings) }))
    .filter(({ rating }) => rating > 0)
    .sort((left, right) => right.rating - left.rating);
  const isWritten = found.some(({ rating }) => rating > 2);
  return found.filter(({ rating }) => rating !== 2 || !isWritten).map(({ word }) => word);
};
