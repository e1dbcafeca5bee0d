import type { LanguageCode } from '@tavrel/models';

/** `p` for what is plural only: German tells no gender there. */
export type Gender = 'm' | 'f' | 'n' | 'c' | 'p';

type Articles = (noun: string, gender: Gender) => { one: string; many: string };

const startsWithVowel = (noun: string) => /^[aeiouhàâèéêëîïòôöùœ]/i.test(noun);

/** "lo zio", "lo studente", "l’amico": Italian goes by the sound that follows. */
const italian: Articles = (noun, gender) => {
  const isVowel = startsWithVowel(noun);
  if (gender === 'f') return { one: isVowel ? 'l’' : 'la', many: 'le' };
  if (isVowel) return { one: 'l’', many: 'gli' };
  return /^(?:s[^aeiou]|z|gn|ps|pn|x|y)/i.test(noun)
    ? { one: 'lo', many: 'gli' }
    : { one: 'il', many: 'i' };
};

const fixed =
  (table: Partial<Record<Gender, [one: string, many: string]>>): Articles =>
  (_, gender) => {
    const [one, many] = table[gender] ?? [];
    if (!one || !many) throw new Error(`No article for the gender "${gender}"`);
    return { one, many };
  };

const articles: Partial<Record<LanguageCode, Articles>> = {
  'de-DE': fixed({ m: ['der', 'die'], f: ['die', 'die'], n: ['das', 'die'], p: ['die', 'die'] }),
  'es-ES': fixed({ m: ['el', 'los'], f: ['la', 'las'] }),
  'es-MX': fixed({ m: ['el', 'los'], f: ['la', 'las'] }),
  'fr-FR': (noun, gender) => ({
    one: startsWithVowel(noun) ? 'l’' : gender === 'f' ? 'la' : 'le',
    many: 'les',
  }),
  'it-IT': italian,
  'nl-NL': fixed({ c: ['de', 'de'], n: ['het', 'de'] }),
  'pt-BR': fixed({ m: ['o', 'os'], f: ['a', 'as'] }),
};

const join = (article: string, noun: string) =>
  article.endsWith('’') ? article + noun : `${article} ${noun}`;

type Noun = { learn: string; gender?: Gender; plural?: string; article?: string };

/** "el perro", "los perros"; nothing in languages without articles. `article` is one that breaks the rule. */
export const addArticles = (
  language: LanguageCode,
  { learn, gender, plural, article }: Noun,
): { singular?: string; plural?: string } => {
  const find = articles[language];
  if (!find || !gender) return { plural };
  // "l’uovo", but "le uova": some Italian nouns are feminine in the plural.
  const isMixed = language === 'it-IT' && /^\p{L}+o(?!\p{L})/u.test(learn);
  const genderOfMany = isMixed && /^\p{L}+a(?!\p{L})/u.test(plural ?? '') ? 'f' : gender;
  return {
    singular: join(article ?? find(learn, gender).one, learn),
    plural: plural && join(find(plural, genderOfMany).many, plural),
  };
};
