import type { LanguagePairCode } from '@tavrel/models';
import { baseOf, merge } from '../../learning/readTable';

export type Gender = 'm' | 'f';

/** From plurals back to the noun, as Spanish and Portuguese form them. */
const SINGULARS: readonly (readonly [plural: RegExp, one: string])[] = [
  [/s$/, ''],
  [/es$/, ''],
  [/ces$/, 'z'],
  [/iones$/, 'ión'],
  [/[õã]es$/, 'ão'],
  [/ns$/, 'm'],
  [/is$/, 'l'],
];

const FEMININE = /(?:as?|[dt]ad(?:es?)?|ión|iones|(?<=..)[çs]ão|[çs]ões|agem|agens)$/;

const loaded = new Map<LanguagePairCode, Map<string, Gender>>();

const load = (pair: LanguagePairCode) => {
  const genders = new Map<string, Gender>();
  for (const { learn, plural, gender } of merge(baseOf(pair), 'words.tsv', 'id')) {
    if (gender !== 'm' && gender !== 'f') continue;
    for (const noun of [learn, plural]) {
      if (noun && !genders.has(noun)) genders.set(noun, gender);
    }
  }
  loaded.set(pair, genders);
  return genders;
};

/** Of the nouns of the tables and their plurals. */
export const getGenders = (pair: LanguagePairCode) => loaded.get(pair) ?? load(pair);

const findGender = (pair: LanguagePairCode, noun: string): Gender => {
  const genders = getGenders(pair);
  const known = SINGULARS.flatMap(([plural, one]) =>
    plural.test(noun) ? (genders.get(noun.replace(plural, one)) ?? []) : [],
  );
  return genders.get(noun) ?? known[0] ?? (FEMININE.test(noun) ? 'f' : 'm');
};

/**
 * In Spanish or Portuguese, the gender of what a number counts, by its ending if no table knows it: the
 * word behind the number, unless it is no noun ("el autobús 21 pasa").
 */
export const findCountedGender = (
  pair: LanguagePairCode,
  amount: string,
  word = '',
): Gender | undefined => {
  const noun = word.toLowerCase();
  if (noun === 'mil') return 'm';
  return noun && (amount === '1' || noun.endsWith('s')) ? findGender(pair, noun) : undefined;
};
