/*
 * Checks the content tables that one language pair uses and returns a line of text for each
 * problem, with the place where it stands. `tables` holds the rules by file name: the columns, the
 * key column and what else a row must fulfil. `checkTables` walks the shared folder and then the
 * language's own, and `checkTable` applies the rules to each row. Rules that refer to another
 * table ask a `find` made by `createFind`, whose folders decide which rows can be seen.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { getLearnLanguage, type LanguageCode, type LanguagePairCode } from '@tavrel/models';
import { hasPicture } from '../media/pictures';
import { readMarkedSentence } from './markedSentence';
import { contentFolder, placeOf, type Row, readTable, toPlace, variantOf } from './readTable';

/** What a table has under a key, as a row of one folder sees it: its own tables and the shared ones. */
type Find = (table: string, key: string) => Row | undefined;

type Table = {
  columns: string;
  /** The column that names a row; no two rows have the same there. */
  id?: string;
  /** Whether the rows of a language say more of those that `content/` has under the same name. */
  isTranslation?: boolean;
  /**
   * A rule that holds may give `false`, so rules can be written as `isBroken && message`;
   * `checkTable` drops what is falsy. `language` is undefined for rows of the shared folder.
   */
  check?: (row: Row, find: Find, language: LanguageCode | undefined) => (string | false)[];
};

/**
 * A language left out here has no genders: the check of `words.tsv` then reports whatever its
 * gender cell holds.
 */
const genders: Partial<Record<LanguageCode, string>> = {
  'de-DE': 'mfnp',
  'es-ES': 'mf',
  'es-MX': 'mf',
  'fr-FR': 'mf',
  'he-IL': 'mf',
  'it-IT': 'mf',
  'nl-NL': 'cn',
  'pt-BR': 'mf',
  'ru-RU': 'mfn',
};

/**
 * An absent cell or doubled spaces would give empty strings; dropping them keeps "" from being
 * looked up as a key.
 */
const splitList = (list = '') => list.split(' ').filter(Boolean);

/** "dog 2" is a second sentence for the dog, "meeting 1" the first line of a chat. */
const getFirst = (key = '') => key.split(' ')[0]!;

const findMissing = (find: Find, table: string, keys: string[]) =>
  keys.filter((key) => !find(table, key)).map((key) => `${table} has no "${key}"`);

/**
 * A sentence is refused when the reader throws and also when it gives back nothing. Catching here
 * lets one bad row be told along with all the others.
 */
const isReadable = (marked: string, language: LanguageCode) => {
  try {
    return readMarkedSentence(marked, language).length > 0;
  } catch {
    return false;
  }
};

/** Where the first cards of a new learner come from. */
const starterTables: Record<string, string> = {
  coaching: 'coaching.tsv',
  sentence: 'sentences.tsv',
  topic: 'topics.tsv',
  word: 'words.tsv',
};

/**
 * Keyed by the file name without its folder, so one entry rules both the shared table and a
 * language's table of that name. A file without an entry is itself reported, so a new table needs
 * one here.
 */
const tables: Record<string, Table> = {
  'chatLines.tsv': {
    columns: 'id known learn',
    id: 'id',
    isTranslation: true,
    // For "meeting 1", `chats.tsv` has to have "meeting"; the rest of the id isn't checked.
    check: ({ id }, find) => findMissing(find, 'chats.tsv', [getFirst(id)]),
  },
  'chats.tsv': { columns: 'id icon title summary', id: 'id' },
  'clues.tsv': {
    columns: 'id clue1 clue2 clue3 clue4 clue5 clue6',
    id: 'id',
    isTranslation: true,
    check: ({ id = '' }, find) => findMissing(find, 'words.tsv', [id]),
  },
  'coaching.tsv': {
    columns: 'id known knownWord picture learn learnWord dictionaryForm diacritics',
    id: 'id',
    isTranslation: true,
  },
  'forms.tsv': { columns: 'word forms' },
  'grammar.tsv': { columns: 'kind words note' },
  'guidedLearningChapters.tsv': { columns: 'chapter week quote', id: 'chapter' },
  'guidedLearningTasks.tsv': {
    columns: 'chapter type duration subject title file',
    check: ({ chapter = '' }, find) => findMissing(find, 'guidedLearningChapters.tsv', [chapter]),
  },
  'ids.tsv': { columns: 'id word', id: 'id' },
  'pronunciationSlides.tsv': { columns: 'file text meaning pictures spoken' },
  'pronunciationVideos.tsv': {
    columns: 'id lesson group order title description minutes file',
    id: 'id',
  },
  'readings.tsv': { columns: 'text reading inCompany', id: 'text' },
  'samples.tsv': { columns: 'text like', id: 'text' },
  'scenes.tsv': { columns: 'name layout things', id: 'name' },
  'sentences.tsv': {
    columns: 'word known learn cardPlace',
    id: 'word',
    // The shared rows come without a language, so only their word is checked; the sentence itself
    // is read for a language's own rows.
    check: ({ word, learn }, find, language) => [
      ...findMissing(find, 'words.tsv', [getFirst(word)]),
      language !== undefined &&
        !isReadable(learn ?? '', language) &&
        `"${learn}" can't be read: each word needs its meaning in braces`,
    ],
  },
  'sets.tsv': {
    columns: 'set words',
    id: 'set',
    // A missing word returns early, so it isn't also told to have no picture. `flatMap` drops the
    // empty array of a word that is fine.
    check: ({ words }, find) =>
      splitList(words).flatMap((key) => {
        const word = find('words.tsv', key);
        if (!word) return `words.tsv has no "${key}"`;
        return word.picture ? [] : `"${key}" has no picture`;
      }),
  },
  'starter.tsv': {
    columns: 'from key types',
    // `from` picks the table that must have `key`: "word" with "dogg" gives `words.tsv has no
    // "dogg"`. "pronunciation" is the one source accepted without a table, and its key isn't
    // looked up.
    check: ({ from = '', key = '' }, find) => {
      const table = starterTables[from];
      if (table) return findMissing(find, table, [key]);
      return [from !== 'pronunciation' && `there are no cards from "${from}"`];
    },
  },
  'topics.tsv': {
    columns: 'id topic known picture learn diacritics',
    id: 'id',
    isTranslation: true,
  },
  'traits.tsv': { columns: 'trait en es fr it', id: 'trait' },
  'vowels.tsv': {
    columns: 'kind root words gender',
    // NFD parts a letter from a point that is stored in the same character, so the range finds the
    // point in either spelling. One point anywhere in the word is enough.
    check: ({ kind = '', words }) => [
      !/^(?:noun|adjective|verb|name|other)$/.test(kind) && `"${kind}" is no kind`,
      ...splitList(words)
        .filter((word) => !/[\u05b0-\u05bc]/.test(word.normalize('NFD')))
        .map((word) => `"${word}" has no vowel points`),
    ],
  },
  'wordTraits.tsv': {
    columns: 'id traits',
    id: 'id',
    check: ({ id = '', traits }, find) => [
      ...findMissing(find, 'words.tsv', [id]),
      ...findMissing(find, 'traits.tsv', splitList(traits)),
    ],
  },
  'words.tsv': {
    columns:
      'id learn gender plural diacritics reading ipa spoken article synonyms course known kind picture also',
    id: 'id',
    isTranslation: true,
    // A row without a gender passes. One with a gender in the shared table is reported, as no
    // language is given there.
    check: ({ gender, picture = '' }, _find, language) => [
      gender !== undefined &&
        !(language && genders[language]?.includes(gender)) &&
        `"${gender}" is no gender`,
      picture !== '' && !hasPicture(picture) && `there is no picture "${picture}"`,
    ],
  },
};

const createFind = (folders: readonly string[]): Find => {
  const known = new Map<string, Map<string | undefined, Row>>();
  const load = (table: string) => {
    // Only tables with an `id` can be searched: without one, all rows would fall under the key
    // `undefined` and no lookup would succeed.
    const id = tables[table]!.id!;
    const rows = folders.flatMap((folder) => readTable(folder, table));
    // A later folder replaces the whole row of an earlier one under the same key, not just the
    // cells it fills, so the order of `folders` matters.
    return new Map(rows.map((row) => [row[id], row]));
  };
  return (table, key) => {
    const rows = known.get(table) ?? load(table);
    known.set(table, rows);
    return rows.get(key);
  };
};

const checkTable = (folder: string, name: string, find: Find, language?: LanguageCode) => {
  const head = toPlace([folder, name], 1);
  const table = tables[name];
  if (!table) return [`${head}: nothing reads a table of this name`];
  const { columns, id, isTranslation, check } = table;
  const rows = readTable(folder, name);
  // Column names are taken from the rows, so a table without rows reports no unknown column.
  const filled = new Set(rows.flatMap((row) => Object.keys(row)));
  // For the shared folder these are the table's own keys, so its rows pass the translation check.
  // Tables without an `id` never ask this set, as none of them has `isTranslation`.
  const shared = new Set(readTable(name).map((row) => row[id!]));
  const places = new Map<string, string>();
  return [
    ...[...filled]
      .filter((column) => !columns.split(' ').includes(column))
      .map((column) => `${head}: there is no column "${column}"`),
    ...rows.flatMap((row) => {
      const key = id && row[id];
      const other = key && places.get(key);
      if (key) places.set(key, placeOf(row));
      const problems = [
        id && !key && `"${id}" is missing`,
        other && `"${key}" stands in ${other}, too`,
        // Words that only this language has say all that there is to say of them.
        isTranslation && !row.kind && !shared.has(key) && `the shared ${name} has no "${key}"`,
        ...(check?.(row, find, language) ?? []),
      ];
      return problems.filter(Boolean).map((problem) => `${placeOf(row)}: ${problem}`);
    }),
  ];
};

/**
 * What keeps the tables of a language, and those that all share, from being read as they are meant: keys
 * that no table has, keys that two rows have, columns that nothing reads.
 */
export const checkTables = (pair: LanguagePairCode): string[] => {
  const language = getLearnLanguage(pair);
  // If the pair is a variant, the folder it varies comes first and its own last, so its own rows
  // win in `createFind`. `flat` removes the empty array of a pair that is no variant.
  const own = [variantOf[pair] ?? [], pair].flat();
  const check = (folder: string, find: Find, learnt?: LanguageCode) =>
    readdirSync(path.join(contentFolder, folder))
      .filter((name) => name.endsWith('.tsv'))
      .flatMap((name) => checkTable(folder, name, find, learnt));
  const findAny = createFind(['', ...own]);
  // The shared tables are searched alone, so a shared row can't lean on a word that only this
  // language has. The language's own rows may refer to both.
  return [
    ...check('', createFind([''])),
    ...own.flatMap((folder) => check(folder, findAny, language)),
  ];
};
