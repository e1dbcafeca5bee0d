import { getLearnLanguage, type LanguageCode, type LanguagePairCode } from '@tavrel/models';
import { addArticles, type Gender } from './articles';
import { splitReading } from './markedSentence';
import { failAt, merge, need, placeOf, type Row, readTable } from './readTable';
import { stableId } from './stableId';

/** A word that can be looked up and learnt. */
export type Word = {
  id: string;
  /** Its file and line in the content. */
  place: string;
  /** Of words that have become one with it. */
  formerIds: readonly string[];
  /** Names it in the content files, where one key means the same in all languages. */
  key: string;
  kind: string;
  known: string;
  knownPlural?: string;
  /** Other words of the known language that lead to it. */
  also: readonly string[];
  picture?: string;
  learn: string;
  /** Other words of the learnt language that say the same. */
  synonyms: readonly string[];
  /** Of those that are written with characters. */
  synonymReadings: readonly string[];
  gender?: string;
  /** With their articles, where the language has them. */
  singular?: string;
  plural?: string;
  reading?: string;
  diacritics?: string;
  /** What the voice is asked for. */
  spoken: string;
  ipa?: string;
  /** Whether a set of the course teaches it. */
  isInCourse: boolean;
  /** It is taught although another word of the course is written like it. */
  isLikeAnother: boolean;
};

/** Words of the course all have a picture. */
export type CourseWord = Word & { picture: string };

const genders: Record<Gender, string> = {
  m: 'masculine',
  f: 'feminine',
  n: 'neuter',
  c: 'common',
  p: 'plural',
};
const dutchGenders: Partial<Record<Gender, string>> = {
  c: 'de - masculine/feminine',
  n: 'het - neuter',
};

const readGender = (row: Row): Gender | undefined => {
  if (!row.gender) return undefined;
  if (!Object.hasOwn(genders, row.gender)) {
    return failAt(row, `"${row.gender}" is no gender`);
  }
  return row.gender as Gender;
};

const nameGender = (language: LanguageCode, gender: Gender) =>
  (language === 'nl-NL' ? dutchGenders[gender] : undefined) ?? genders[gender];

/** Without the "to" of verbs, and what stands in brackets to tell senses apart. */
export const toShortMeaning = (known: string) => known.replace(/ \(.*\)$/, '').replace(/^to /, '');

/** "to go out, to leave" has two. */
export const listSenses = (known: string) => known.split(/[,;] (?![^(]*\))/);

const irregularPlurals = [
  [/(?<!hu|Ger)man$/, 'men'],
  [/child$/, 'children'],
  [/wife$/, 'wives'],
] as const;

/** "point of view" and "brother-in-law" change within; "twins" are many already. */
const toPlural = (text: string) => {
  const [, noun = text, rest = ''] = /^(.+?)((?:-in-| of | in ).*)$/.exec(text) ?? [];
  const [ending, plural] = irregularPlurals.find(([each]) => each.test(noun)) ?? [];
  if (ending) return noun.replace(ending, plural!) + rest;
  if (/[^aisu]s$/.test(noun)) return text;
  if (/(?:s|x|z|ch|sh|(?:potat|tomat|her|ech)o)$/.test(noun)) return `${noun}es${rest}`;
  return (/[^aeiou]y$/.test(noun) ? `${noun.slice(0, -1)}ies` : `${noun}s`) + rest;
};

/** Of an English noun, in its first sense; `-` in the shared table stands for those that have none. */
const getKnownPlural = ({ kind, known = '' }: Row, plural: string | undefined) => {
  if (kind !== 'noun' || plural === '-') return undefined;
  return plural ?? toPlural(toShortMeaning(listSenses(known)[0]!));
};

/** The ids of words from before these were made of their keys: learners' cards hang on them. */
const loadOldIds = (pair: LanguagePairCode) => {
  const ids = new Map<string, string[]>();
  for (const row of readTable(pair, 'ids.tsv')) {
    const word = need(row, 'word');
    ids.set(word, [...(ids.get(word) ?? []), need(row, 'id')]);
  }
  return ids;
};

export const loadWords = (pair: LanguagePairCode, inCourse: ReadonlySet<string>): Word[] => {
  const language = getLearnLanguage(pair);
  const own = new Map(merge(pair, 'words.tsv', 'id', ['ipa']).map((row) => [need(row, 'id'), row]));
  // Words that only this language has bring all that is to say of them; English for its own speakers
  // consists of such.
  const rows = [
    ...readTable('words.tsv').filter(({ id }) => own.has(id!) && !own.get(id!)!.kind),
    ...[...own.values()].filter(({ kind }) => kind),
  ];
  const oldIds = loadOldIds(pair);
  // A hyphen stands where a language has no such word, like articles in Russian.
  return rows
    .filter(({ id }) => own.get(id!)!.learn !== '-')
    .map((common) => {
      const ownRow = own.get(common.id!)!;
      const row: Row = { ...common, ...ownRow };
      const key = need(row, 'id');
      const learn = need(row, 'learn');
      const gender = readGender(row);
      // A "painting" in place of a "picture" has its own plural, a "foot, leg" that of the foot.
      const isRenamed = !listSenses(need(row, 'known'))
        .map(toShortMeaning)
        .includes(toShortMeaning(need(common, 'known')));
      const synonyms = row.synonyms?.split(', ').map((each) => splitReading(each, language)) ?? [];
      const [id = stableId(pair, 'word', key), ...formerIds] = oldIds.get(key) ?? [];
      return {
        id,
        place: placeOf(ownRow),
        formerIds,
        key,
        kind: need(row, 'kind'),
        known: need(row, 'known'),
        knownPlural: isRenamed
          ? getKnownPlural(row, undefined)
          : getKnownPlural(common, common === ownRow ? undefined : common.plural),
        also: [
          ...new Set([common.also, ownRow.also].flatMap((words) => words?.split(', ') ?? [])),
          // "hand, arm" is found by "hand" too.
          ...(common.known === row.known ? [] : [toShortMeaning(need(common, 'known'))]),
        ],
        picture: row.picture,
        learn,
        synonyms: synonyms.map(({ text }) => text),
        synonymReadings: synonyms.flatMap(({ reading }) => reading ?? []),
        gender: gender && nameGender(language, gender),
        ...addArticles(language, { learn, gender, plural: ownRow.plural, article: row.article }),
        reading: row.reading,
        diacritics: row.diacritics,
        spoken: row.spoken ?? row.diacritics ?? learn,
        ipa: row.ipa,
        isInCourse: inCourse.has(key) && row.course !== 'no',
        isLikeAnother: row.course === 'yes',
      };
    });
};
