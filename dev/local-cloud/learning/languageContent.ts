import { readFileSync } from 'node:fs';
import path from 'node:path';
import { getLearnLanguage, type LanguagePairCode, type Tag } from '@tavrel/models';
import { createFormFinder, englishForms, type FormFinder } from './forms';
import { createGrammarNotes } from './grammarNotes';
import { type CourseWord, loadWords, type Word } from './loadWords';
import { type MarkedWord, readMarkedSentence, toPlainText, toSpokenText } from './markedSentence';
import {
  baseOf,
  contentFolder,
  failAt,
  merge,
  need,
  placeOf,
  type Row,
  readTable,
} from './readTable';
import { stableId } from './stableId';

/** Words that are learnt together, in the order of the course. */
export type WordSet = { number: number; words: CourseWord[] };

type ContentSentenceWord = MarkedWord & {
  id: string;
  index: number;
  /** The id of the word that it is a form of, else one made from its dictionary form. */
  rootId: string;
  entry?: Word;
};

export type ContentSentence = {
  id: string;
  /** Its file and line in the content. */
  place: string;
  known: string;
  learn: string;
  spoken: string;
  taught: Word;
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
  spoken: string;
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

const toMeaningWords = (known: string) => known.toLowerCase().match(/[\p{L}’']+/gu) ?? [];

/** Without what tells senses apart, and the "to" of verbs. */
const getMeaning = ({ kind, known }: Word) => {
  const plain = known.replace(/ \(.*\)$/, '');
  return kind === 'verb' ? plain.replace(/^to /, '') : plain;
};

/**
 * Finds the word that a sentence's word is a form of. What is written alike is told apart by its
 * meaning: "eats" has "eat" in common with "to eat".
 */
const createWordFinder = (words: readonly Word[], forms: FormFinder) => {
  const byText = new Map<string, Word[]>();
  for (const word of words) {
    for (const text of [word.learn, ...word.synonyms].map((each) => each.toLowerCase())) {
      byText.set(text, [...(byText.get(text) ?? []), word]);
    }
  }
  const meanings = new Map<Word, Set<string>>();
  const meaningOf = (word: Word) => {
    const found =
      meanings.get(word) ?? new Set([getMeaning(word), ...word.also].flatMap(toMeaningWords));
    meanings.set(word, found);
    return found;
  };
  const withText = (text: string) => byText.get(text) ?? [];
  return ({ known, root, isRootGiven }: MarkedWord): Word | undefined => {
    const written = root.toLowerCase();
    const isSpeltSo = ({ learn }: Word) => Number(learn === root);
    // German tells "Weg" from "weg" by its capital.
    const found = withText(written).toSorted((left, right) => isSpeltSo(right) - isSpeltSo(left));
    if (found.length === 1 && isRootGiven) return found[0];
    const wanted = toMeaningWords(known).flatMap(englishForms.findPossible);
    const isMeant = (word: Word) => wanted.some((each) => meaningOf(word).has(each));
    return (
      found.find(isMeant) ??
      // What isn't written in its dictionary form follows from the forms that words take.
      (!isRootGiven ? forms.findPossible(written).flatMap(withText).find(isMeant) : undefined) ??
      found[0] ??
      forms.findIrregular(written).flatMap(withText)[0]
    );
  };
};

/** The word or its synonym that is written like this, whatever its capitals. */
const findWritten = ({ learn, synonyms }: Word, text: string) =>
  [learn, ...synonyms].find((each) => each.toLowerCase() === text.toLowerCase());

/** The synonym may be what the text is a form of: "冷たいです" of 冷たい, not of 寒い. */
const findDictionaryForm = (text: string, { learn, synonyms }: Word, forms: FormFinder) => {
  const possible = forms.findPossible(text.toLowerCase());
  return [learn, ...synonyms].find((each) => possible.includes(each.toLowerCase())) ?? learn;
};

const loadSentences = (
  pair: LanguagePairCode,
  words: readonly Word[],
  forms: FormFinder,
): ContentSentence[] => {
  const language = getLearnLanguage(pair);
  const byKey = new Map(words.map((word) => [word.key, word]));
  const findWord = createWordFinder(words, forms);
  const translations = new Map(readTable('sentences.tsv').map((row) => [row.word, row.known]));
  return merge(pair, 'sentences.tsv', 'word').map((row) => {
    const key = need(row, 'word');
    // "dog 2" is a second sentence for the dog.
    const taught =
      byKey.get(key.split(' ')[0]!) ?? failAt(row, `there is no word "${key}" in ${pair}`);
    const marked = readMarkedSentence(need(row, 'learn'), language);
    const id = stableId(pair, 'sentence', key);
    const taughtIndex = marked.findIndex(({ isTaught }) => isTaught);
    const cardIndex = row.cardPlace ? Number(row.cardPlace) - 1 : taughtIndex;
    return {
      id,
      place: placeOf(row),
      known: row.known ?? translations.get(key) ?? need(row, 'known'),
      learn: toPlainText(marked),
      spoken: toSpokenText(marked, language),
      taught,
      words: marked.map((word, index) => {
        const entry = word.isTaught ? taught : findWord(word);
        const isForm = !word.isRootGiven && entry && !findWritten(entry, word.text);
        // The first word of a sentence has a capital that the dictionary may not have.
        const root = (entry && findWritten(entry, word.root)) ?? word.root;
        return {
          ...word,
          root: isForm ? findDictionaryForm(word.text, entry, forms) : root,
          id: stableId(id, { [taughtIndex]: cardIndex, [cardIndex]: taughtIndex }[index] ?? index),
          index,
          rootId: entry?.id ?? stableId(pair, 'root', word.root.toLowerCase()),
          entry,
        };
      }),
    };
  });
};

type SetRow = { number: number; keys: string[] };

const loadSetRows = (pair: LanguagePairCode): SetRow[] => {
  const own = readTable(pair, 'sets.tsv');
  return (own.length ? own : readTable('sets.tsv')).map((row) => ({
    number: Number(need(row, 'set')),
    keys: need(row, 'words').split(' '),
  }));
};

const isCourseWord = (word: Word): word is CourseWord => {
  if (word.isInCourse && !word.picture) {
    throw new Error(`${word.place}: the course teaches "${word.key}", which has no picture`);
  }
  return word.isInCourse;
};

/** A word that a language has no word of its own for is missing in its sets. */
const loadSets = (rows: readonly SetRow[], words: readonly Word[]): WordSet[] => {
  const byKey = new Map(words.map((word) => [word.key, word]));
  return rows.map(({ number, keys }) => ({
    number,
    words: keys.flatMap((key) => byKey.get(key) ?? []).filter(isCourseWord),
  }));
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
      spoken: row.diacritics ?? need(row, 'learn'),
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
  const setRows = loadSetRows(pair);
  const forms = createFormFinder(baseOf(pair));
  const dictionary = loadWords(pair, new Set(setRows.flatMap(({ keys }) => keys)));
  const sentences = loadSentences(pair, dictionary, forms);
  const sets = loadSets(setRows, dictionary);
  const genders = new Set(dictionary.flatMap(({ gender }) => gender ?? []));
  return {
    /** All that can be looked up, the most used first. */
    dictionary,
    /** What the course teaches, in its order. */
    words: sets.flatMap((set) => set.words),
    sentences,
    sets,
    topicSentences: loadTopicSentences(pair),
    coachingSentences: loadCoachingSentences(pair),
    pronunciationSets: loadPronunciation(pair),
    grammarNotes: createGrammarNotes(readTable(baseOf(pair), 'grammar.tsv')),
    pronunciationVideos: loadPronunciationVideos(pair),
    forms,
    tags: [...genders].map((text): Tag => ({ id: stableId('tag', text), text })),
    wordsById: new Map(
      dictionary.flatMap((word) => [word.id, ...word.formerIds].map((id) => [id, word] as const)),
    ),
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
