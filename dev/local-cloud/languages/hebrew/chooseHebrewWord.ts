import type { Gender } from './hebrewVerbs';
import type { HebrewWord } from './hebrewWords';

/** A word, the little words written on to it, and how it can be read. */
export type Token = {
  text: string;
  little: string;
  base: string;
  words: readonly HebrewWord[];
  /** How the tables read the base. */
  known?: string;
  /** How they read all of it: "babáyit". */
  whole?: string;
};

const SUBJECTS: Record<string, Gender | 'any'> = {
  ...{ אני: 'any', אנחנו: 'any', אתה: 'm', הוא: 'm', הם: 'm', אתם: 'm', מי: 'm' },
  ...{ היא: 'f', הן: 'f', אתן: 'f' },
};

/** "Of", "my", "your" */
const OF = /^של(?:י|ך|ו|ה|נו|כם|כן|הם|הן)?$/;

/** They stand between the subject and its verb. */
const ADVERBS = new Set(
  'לא גם כבר תמיד רק עוד עדיין עכשיו היום אתמול מחר לפעמים כן באמת ממש מאוד כל כך הכי יותר'.split(
    ' ',
  ),
);

const isPredicate = ({ kind }: HebrewWord) => kind === 'verb' || kind === 'adjective';
export const has = (token: Pick<Token, 'words'> | undefined, kind: HebrewWord['kind']) =>
  Boolean(token?.words.some((word) => word.kind === kind));

const isHers = (word: HebrewWord) => isPredicate(word) && word.gender === 'f';

/** "natna, hisbira" */
const isHerPast = ({ kind, reading }: HebrewWord) =>
  kind === 'verb' && /(?:\u05b0\P{L}*|י)[א-ת]\P{L}*\u05b8\P{L}*ה$/u.test(reading);

/** The subject before a word, if only adverbs stand between them. */
const findSubject = (tokens: readonly Token[], place: number) => {
  let index = place - 1;
  while (index >= 0 && ADVERBS.has(tokens[index]!.text)) index--;
  return tokens[index];
};

/** את is "you" before a verb, an adjective or any thing, else it marks the certain thing that a verb acts on. */
export const isYou = (tokens: readonly Token[], place: number) => {
  const index = tokens.findIndex(({ text }, at) => at > place && !ADVERBS.has(text));
  const [next, after] = [tokens[index], tokens[index + 1]];
  if (!next || !/^ש?$/.test(next.little) || /^ה.*[^ת]$/.test(next.text)) return false;
  const [word] = next.words;
  if (!word) return / (?!ה)/.test(next.text) && !OF.test(after?.text ?? '');
  const isThing = word.kind === 'noun' && !/^(?:אמא|אימא|אבא|סבא|סבתא)$/.test(next.text);
  return (
    isPredicate(word) || (isThing && !after?.little.endsWith('ה') && !OF.test(after?.text ?? ''))
  );
};

/** Whose gender a verb or an adjective takes: the nearest before it that isn't acted on. */
const findOwnGender = (tokens: readonly Token[], place: number): Gender | 'any' | undefined => {
  for (let index = place - 1; index >= 0; index--) {
    const { text, base, little, words: all } = tokens[index]!;
    if (SUBJECTS[base]) return SUBJECTS[base];
    if (text === 'את' && isYou(tokens, index)) return 'f';
    const [noun] = all;
    if (!noun?.gender || !/noun|name/.test(noun.kind)) continue;
    const before = tokens[index - 1];
    const isObject =
      /[בלכמ]ה?$/.test(little) || /^(?:את|של)$/.test(before?.text ?? '') || has(before, 'verb');
    // An adjective right behind its noun, or a clause of its own
    const isBehind = index === place - 1 && !tokens[place]!.little.startsWith('ו');
    if (isBehind || /^ו?(?:כש|ש)/.test(little) || !isObject) return noun.gender;
  }
  return undefined;
};

/** Of "I", another word of the sentence may tell. */
const isWomanSpeaking = (tokens: readonly Token[]) =>
  tokens.some(
    ({ base, words: all }, index) =>
      /[תה]$/.test(base) &&
      all.some((word) => isPredicate(word) && word.gender === 'f') &&
      !all.some((word) => word.gender === 'm' || (isPredicate(word) && !word.gender)) &&
      findOwnGender(tokens, index) === 'any',
  );

const findGender = (tokens: readonly Token[], place: number): Gender | undefined => {
  const gender = findOwnGender(tokens, place);
  return gender === 'any' ? (isWomanSpeaking(tokens) ? 'f' : undefined) : gender;
};

/** Among words that are written alike, the one that fits its sentence. */
export const chooseHebrewWord = (
  tokens: readonly Token[],
  place: number,
): HebrewWord | undefined => {
  const token = tokens[place]!;
  const { words: all, little } = token;
  const after = tokens[place + 1];
  if (all.length < 2) return all[0];
  // "two" before several, not "second"
  if (token.base === 'שני' && /(?:ים|ות)$/.test(after?.text ?? '')) {
    return all.find(({ kind }) => kind === 'other') ?? all[0];
  }
  // "more", but "mora" of a woman, as what is said of her shows
  const woman = all.find(({ kind, gender }) => kind === 'noun' && gender === 'f');
  if (woman && all[0]!.kind === 'noun' && all[0]!.gender === 'm') {
    const rest = tokens.slice(place + 1);
    const isWoman =
      findGender(tokens, place) === 'f' ||
      rest.some((each) => !each.little && each.words.length > 0 && each.words.every(isHers)) ||
      rest.some((each) => !each.little && each.words.some(isHerPast));
    return isWoman ? woman : all[0];
  }
  // "besheket, hashem"
  const noun = all.find(({ kind }) => kind === 'noun');
  if (noun && /[בלכמ]$|^ה$/.test(little)) return noun;
  // "here" rather than "mouth"
  const other = all.find(({ kind }) => kind === 'other');
  if (noun === all[0] && other && !little) return other;
  // "there" is never "he puts"
  if (all[0]!.kind === 'other') return all[0];
  const before = findSubject(tokens, place);
  const isSubject =
    before !== undefined &&
    (SUBJECTS[before.base] !== undefined ||
      (before.text === 'את' && isYou(tokens, tokens.indexOf(before))));
  // "You have to take", not "you took"
  if (token.base === 'לקחת' && !isSubject) return all[0];
  const isAfterNoun = before !== undefined && before === tokens[place - 1] && has(before, 'noun');
  const isAfterPerson =
    before !== undefined &&
    !/[בלכמ]ה?$/.test(before.little) &&
    (before.little.endsWith('ה') || before.words[0]?.kind === 'name' || OF.test(before.text));
  const hasObject = after && !after.little && (after.text === 'את' || has(after, 'noun'));
  const canBePredicate = /^ו?(?:כש|ש)?$/.test(little);
  const wantsPredicate =
    canBePredicate &&
    // "I drink coffee and eat bread"
    ((hasObject && little === 'ו') || isSubject || isAfterPerson || /ש$/.test(little));
  const adjective =
    isAfterNoun || wantsPredicate ? all.find(({ kind }) => kind === 'adjective') : undefined;
  const verb = wantsPredicate ? all.find(({ kind }) => kind === 'verb') : undefined;
  // "sells", not "familiar"
  const first = (hasObject && verb) || (adjective ?? verb ?? all[0]!);
  if (!isPredicate(first)) return first;
  const gender = findGender(tokens, place);
  return all.find((word) => word.kind === first.kind && word.gender === gender) ?? first;
};
