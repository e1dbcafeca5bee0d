import { readFileSync } from 'node:fs';
import path from 'node:path';
import { getLearnLanguage, type LanguagePairCode, type Tag } from '@tavrel/models';
import { createGrammarNotes } from './grammarNotes';
import { type MarkedWord, readMarkedSentence, toPlainText, toSpokenText } from './markedSentence';
import { contentFolder, type Row, readTable } from './readTable';
import { stableId } from './stableId';

/** A curated word. `key` names it in the content files, where one key means the same in all languages. */
export type ContentWord = {
  id: string;
  key: string;
  set: string;
  known: string;
  knownPlural?: string;
  picture: string;
  learn: string;
  gender?: string;
  /** With their articles, where the language has them. */
  singular?: string;
  plural?: string;
  reading?: string;
  diacritics?: string;
  ipa?: string;
};

/** A word that can be looked up and learnt: a curated one, one of the dictionary, or of a sentence. */
export type DictionaryWord = Partial<ContentWord> & Pick<ContentWord, 'id' | 'known' | 'learn'>;

/** Words that are learnt together, in the order of the course. */
export type WordSet = { number: number; words: ContentWord[] };

type ContentSentenceWord = MarkedWord & {
  id: string;
  index: number;
  /** The id of the curated word that it is a form of, else one made from its dictionary form. */
  rootId: string;
  root: string;
  curated?: ContentWord;
};

export type ContentSentence = {
  id: string;
  known: string;
  learn: string;
  spoken: string;
  taught: ContentWord;
  words: ContentSentenceWord[];
};

type ContentTopicSentence = {
  id: string;
  key: string;
  topic: string;
  known: string;
  learn: string;
  spoken: string;
  picture: string;
};

/** A sentence that a coach wrote for the learners of a course. */
export type ContentCoachingSentence = {
  id: string;
  key: string;
  known: string;
  learn: string;
  knownWord: string;
  learnWord: string;
  dictionaryForm?: string;
  picture: string;
};

type PronunciationCard = {
  type: string;
  picture?: string;
  word?: string;
  /** What the voice is given where it would misread the word. */
  spoken?: string;
  known?: string;
  ipa?: string;
  /** The word with the letters or the syllable in question in square brackets. */
  marked?: string;
  notes?: string;
  writing?: string;
  letter?: string;
  letterBack?: string;
  letterSpoken?: string;
  letterIpa?: string;
  tones?: string;
  toneWord?: string;
  /** Of a minimal pair: text, meaning and IPA of both, and what the voice is given where it would misread. */
  words?: [text: string, known: string, ipa: string, spoken?: string][];
};
export type PronunciationSet = {
  id: number;
  name: string;
  /** Which lesson of the trainer it is a task of; without one it only serves the first cards. */
  lesson?: number;
  cards: (PronunciationCard & { id: number; order: number })[];
};

/** A short video of the trainer. Those of one group are watched in their order. */
type PronunciationVideoContent = {
  id: number;
  lesson: number;
  group: string;
  order: number;
  title: string;
  /** What it is about, in a few words. */
  description: string;
  minutes: number;
  file: string;
};

/** Spanish is written down once; the country's own words and sentences stand beside it. */
const variantOf: Partial<Record<LanguagePairCode, LanguagePairCode>> = {
  'en-US_es-ES': 'en-US_es-MX',
};

/** The rows of a table, those of the language's other variant among them. */
export const merge = (
  pair: LanguagePairCode,
  file: string,
  key: string,
  notShared: string[] = [],
) => {
  const own = new Map(readTable(pair, file).map((row) => [row[key], row]));
  const base = variantOf[pair];
  if (!base) return [...own.values()];
  return readTable(base, file).map(
    (row) =>
      own.get(row[key]) ??
      Object.fromEntries(Object.entries(row).filter(([name]) => !notShared.includes(name))),
  );
};

export const need = (row: Row, name: string) => {
  const text = row[name];
  if (!text) throw new Error(`"${name}" is missing in ${JSON.stringify(row)}`);
  return text;
};

const loadWords = (pair: LanguagePairCode): ContentWord[] => {
  const shared = new Map(readTable('words.tsv').map((row) => [row.id, row]));
  return merge(pair, 'words.tsv', 'id', ['ipa']).map((own) => {
    const row: Row = { ...shared.get(own.id), ...own };
    const key = need(row, 'id');
    return {
      id: stableId(pair, 'word', key),
      key,
      set: need(row, 'set'),
      known: need(row, 'known'),
      knownPlural: shared.get(own.id)?.plural,
      picture: need(row, 'picture'),
      learn: need(row, 'learn'),
      gender: own.gender,
      singular: own.singular,
      plural: own.plural,
      reading: own.reading,
      diacritics: own.diacritics,
      ipa: own.ipa,
    };
  });
};

/**
 * Finds the curated word that a sentence's word is a form of. Words that are written alike are told
 * apart by their meaning: how it begins is what "eats" has in common with "eat", and "feet" with "foot".
 */
const createWordFinder = (words: readonly ContentWord[]) => {
  const byText = new Map<string, ContentWord[]>();
  for (const word of words) {
    const text = word.learn.toLowerCase();
    byText.set(text, [...(byText.get(text) ?? []), word]);
  }
  return ({ known, root }: MarkedWord) =>
    byText
      .get(root.toLowerCase())
      ?.find(
        (word) =>
          !known || known.split(' ').some((part) => part[0] === word.known.replace(/^to /, '')[0]),
      );
};

const loadSentences = (pair: LanguagePairCode, words: ContentWord[]): ContentSentence[] => {
  const language = getLearnLanguage(pair);
  const byKey = new Map(words.map((word) => [word.key, word]));
  const findCurated = createWordFinder(words);
  return merge(pair, 'sentences.tsv', 'word').map((row) => {
    const key = need(row, 'word');
    // "dog 2" is a second sentence for the dog.
    const taught = byKey.get(key.split(' ')[0]!);
    if (!taught) throw new Error(`No word "${row.word}" in ${pair}`);
    const marked = readMarkedSentence(need(row, 'learn'), language);
    const id = stableId(pair, 'sentence', key);
    return {
      id,
      known: need(row, 'known'),
      learn: toPlainText(marked),
      spoken: toSpokenText(marked, language),
      taught,
      words: marked.map((word, wordIndex) => {
        const curated = word.isTaught ? taught : findCurated(word);
        return {
          ...word,
          id: stableId(id, wordIndex),
          index: wordIndex,
          rootId: curated?.id ?? stableId(pair, 'root', word.root.toLowerCase()),
          curated,
        };
      }),
    };
  });
};

/** What a word means by itself that a sentence translates as "is buying". Articles and such mean nothing. */
const plainMeanings = new Map(
  readTable('meanings.tsv').map((row) => [need(row, 'inSentence'), need(row, 'plain')]),
);

const loadSets = (pair: LanguagePairCode, words: ContentWord[]): WordSet[] => {
  const own = readTable(pair, 'sets.tsv');
  const byKey = new Map(words.map((word) => [word.key, word]));
  return (own.length ? own : readTable('sets.tsv')).map((row) => ({
    number: Number(need(row, 'set')),
    words: need(row, 'words')
      .split(' ')
      .map((key) => {
        const word = byKey.get(key);
        if (!word) throw new Error(`Set ${row.set} has a word "${key}" that ${pair} lacks`);
        return word;
      }),
  }));
};

/** Words beside the curated ones, several with one spelling among them. */
const loadDictionary = (pair: LanguagePairCode): DictionaryWord[] => {
  const shared = new Map(readTable('dictionary.tsv').map((row) => [row.id, row]));
  const byId = new Map<string, DictionaryWord>();
  for (const own of merge(pair, 'dictionary.tsv', 'id')) {
    const row: Row = { ...shared.get(own.id), ...own };
    const learn = need(row, 'learn');
    const known = need(row, 'known');
    // The first of those that are written alike is what sentences mean by it.
    const rootId = stableId(pair, 'root', learn.toLowerCase());
    const id = byId.has(rootId) ? stableId(pair, 'sense', learn.toLowerCase(), known) : rootId;
    byId.set(id, {
      id,
      known,
      learn,
      gender: row.gender,
      picture: row.picture,
      reading: row.reading,
      diacritics: row.diacritics,
    });
  }
  return [...byId.values()];
};

const loadOtherWords = (pair: LanguagePairCode, sentences: ContentSentence[]): DictionaryWord[] => {
  const isPlain = ({ text, root }: MarkedWord) => text.toLowerCase() === root.toLowerCase();
  const words = sentences
    .flatMap((sentence) => sentence.words)
    .filter(({ curated, known }) => !curated && plainMeanings.has(known))
    // Their dictionary form tells best how they are written, and not at the start of a sentence.
    .sort(
      (left, right) =>
        Number(isPlain(right)) - Number(isPlain(left)) ||
        Number(left.index === 0) - Number(right.index === 0),
    );
  const byId = new Map<string, DictionaryWord>();
  for (const word of words) {
    if (byId.has(word.rootId)) continue;
    const reading = isPlain(word) ? word.reading : undefined;
    byId.set(word.rootId, {
      id: word.rootId,
      known: plainMeanings.get(word.known)!,
      learn: word.index === 0 ? word.root.toLowerCase() : word.root,
      ...(getLearnLanguage(pair) === 'he-IL' ? { diacritics: reading } : { reading }),
    });
  }
  return [...byId.values()];
};

const loadTopicSentences = (pair: LanguagePairCode): ContentTopicSentence[] => {
  const own = new Map(merge(pair, 'topics.tsv', 'id').map((row) => [row.id, row]));
  return readTable('topics.tsv').flatMap((shared) => {
    const row = own.get(shared.id);
    if (!row) return [];
    const key = need(row, 'id');
    const learn = need(row, 'learn');
    return [
      {
        id: stableId(pair, 'topic', key),
        key,
        topic: need(shared, 'topic'),
        known: need(shared, 'known'),
        learn,
        spoken: row.diacritics ?? learn,
        picture: need(shared, 'picture'),
      },
    ];
  });
};

const loadCoachingSentences = (pair: LanguagePairCode): ContentCoachingSentence[] => {
  const shared = new Map(readTable('coaching.tsv').map((row) => [row.id, row]));
  return merge(pair, 'coaching.tsv', 'id').map((own) => {
    const row: Row = { ...shared.get(own.id), ...own };
    return {
      id: stableId(pair, 'coaching', need(row, 'id')),
      key: need(row, 'id'),
      known: need(row, 'known'),
      learn: need(row, 'learn'),
      knownWord: need(row, 'knownWord'),
      learnWord: need(row, 'learnWord'),
      dictionaryForm: row.dictionaryForm,
      picture: need(row, 'picture'),
    };
  });
};

type ShortCard = Omit<PronunciationCard, 'type'> & { type?: string };

/** A word without a type teaches how a letter sounds, and then to write it. */
const toCards = (card: ShortCard): PronunciationCard[] =>
  (card.type ? [card.type] : ['ALPHABET', 'MISSING_LETTER']).map((type) => ({ ...card, type }));

const loadPronunciationVideos = (pair: LanguagePairCode): PronunciationVideoContent[] =>
  readTable(pair, 'pronunciationVideos.tsv').map((row) => ({
    id: Number(need(row, 'id')),
    lesson: Number(need(row, 'lesson')),
    group: need(row, 'group'),
    order: Number(need(row, 'order')),
    title: need(row, 'title'),
    description: need(row, 'description'),
    minutes: Number(need(row, 'minutes')),
    file: need(row, 'file'),
  }));

const loadPronunciation = (pair: LanguagePairCode): PronunciationSet[] => {
  let text: string;
  try {
    text = readFileSync(path.join(contentFolder, pair, 'pronunciation.json'), 'utf8');
  } catch (error) {
    if ((error as NodeJS.ErrnoException).code === 'ENOENT') return [];
    throw error;
  }
  const sets: (Omit<PronunciationSet, 'cards'> & { cards: ShortCard[] })[] = JSON.parse(text);
  return sets.map((set) => ({
    ...set,
    cards: set.cards.flatMap(toCards).map((card, index) => ({
      ...card,
      id: set.id * 1000 + index + 1,
      order: index + 1,
    })),
  }));
};

const load = (pair: LanguagePairCode) => {
  const words = loadWords(pair);
  const sentences = loadSentences(pair, words);
  const dictionary: DictionaryWord[] = [...words];
  const known = new Set(words.map(({ id }) => id));
  for (const word of [...loadDictionary(pair), ...loadOtherWords(pair, sentences)]) {
    if (!known.has(word.id)) dictionary.push(word);
    known.add(word.id);
  }
  const genders = new Set(words.flatMap(({ gender }) => gender ?? []));
  return {
    words,
    dictionary,
    sentences,
    sets: loadSets(pair, words),
    topicSentences: loadTopicSentences(pair),
    coachingSentences: loadCoachingSentences(pair),
    pronunciationSets: loadPronunciation(pair),
    grammarNotes: createGrammarNotes(readTable(variantOf[pair] ?? pair, 'grammar.tsv')),
    pronunciationVideos: loadPronunciationVideos(pair),
    tags: [...genders].map((text): Tag => ({ id: stableId('tag', text), text })),
    wordsById: new Map(dictionary.map((word) => [word.id, word])),
    sentencesById: new Map(sentences.map((sentence) => [sentence.id, sentence])),
    sentenceWordsById: new Map(
      sentences.flatMap((sentence) =>
        sentence.words.map((word) => [word.id, { sentence, word }] as const),
      ),
    ),
  };
};

export type LanguageContent = ReturnType<typeof load>;

const loaded = new Map<LanguagePairCode, LanguageContent>();

/** All that the service teaches in a language pair. */
export const getContent = (pair: LanguagePairCode): LanguageContent => {
  const content = loaded.get(pair) ?? load(pair);
  loaded.set(pair, content);
  return content;
};
