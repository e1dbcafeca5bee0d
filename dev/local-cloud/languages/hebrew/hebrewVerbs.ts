import {
  type HebrewForm,
  type HebrewLetter,
  isGuttural,
  joinHebrew,
  removeVowelPoints,
  splitHebrew,
  type Vowel,
  withVowel,
} from './hebrewLetters';

export type Gender = 'm' | 'f';

/**
 * `gender` is told where the same letters are read otherwise for the other one, or where nothing else tells
 * it. What is written like a rare form is mostly something else.
 */
export type VerbForm = HebrewForm & { gender?: Gender; isRare?: boolean };

/** A beginning, the vowels of the root's last letters, an ending. */
type Pattern = readonly [
  beginning: string,
  vowels: string,
  ending: string,
  gender?: Gender,
  isRare?: boolean,
];

const PAST_ENDINGS: readonly (readonly [string, Gender?])[] = [
  ['!תִּי'],
  ['!תָּ', 'm'],
  ['!תְּ', 'f'],
  ['!נוּ'],
  ['תֶּם'],
  ['תֶּן'],
];

const past = (beginning: string, vowels: string): Pattern[] =>
  PAST_ENDINGS.map(([ending, gender]) => [beginning, vowels, ending, gender]);

/** The persons of the future; "I" has a vowel of its own. The three forms with an ending have other vowels. */
const future = (
  [first, vowel]: readonly [string, string],
  vowels: string,
  withEnding: string,
  [she, they] = ['ִי', 'וּ'],
  last = '',
): Pattern[] => [
  [`א${first}`, vowels, last],
  ...['ת', 'י', 'נ'].map((letter): Pattern => [letter + vowel, vowels, last]),
  [`ת${vowel}`, withEnding, she!],
  ...['ת', 'י'].map((letter): Pattern => [letter + vowel, withEnding, they!]),
];

const command = (
  beginning: string,
  vowels: string,
  withEnding: string,
  last = '',
  [she, they] = ['ִי', 'וּ'],
): Pattern[] => [
  [beginning, vowels, last, undefined, true],
  [beginning, withEnding, she!, undefined, true],
  [beginning, withEnding, they!, undefined, true],
];

/** A participle with an ending of its own for a woman. */
const present = (beginning: string, man: string, woman: string, many: string): Pattern[] => [
  [beginning, man, '', 'm'],
  [beginning, woman, 'ת', 'f'],
  [beginning, many, 'ִים', 'm'],
  [beginning, many, 'וֹת', 'f'],
];

const presentWithA = (beginning: string, vowels: string): Pattern[] => [
  [beginning, vowels, '', 'm'],
  [beginning, vowels, 'ָה', 'f'],
  [beginning, vowels, 'ִים', 'm'],
  [beginning, vowels, 'וֹת', 'f'],
];

/** Roots that end in a vowel: "rotse" and "rotsa" are written alike. The vowels before it are the same everywhere. */
const presentOfOpen = (beginning: string, start: string): Pattern[] => [
  [beginning, `${start}e`, 'ה', 'm'],
  [beginning, `${start}A`, 'ה', 'f'],
  [beginning, `${start}-`, 'ִים', 'm'],
  [beginning, `${start}-`, 'וֹת', 'f'],
];

const pastOfOpen = (beginning: string, start: string, vowel = 'I'): Pattern[] => [
  ...past(beginning, start + vowel),
  [beginning, `${start}A`, 'ה'],
  [beginning, `${start}:`, 'תָה'],
  // Unlike "lanu".
  [beginning, `${start}-`, '^וּ'],
];

const futureOfOpen = (vowels: readonly [string, string], start: string): Pattern[] =>
  future(vowels, `${start}e`, `${start}-`, undefined, 'ה');

/** "katav, kotev": also of verbs whose other forms are irregular. */
const SIMPLE: Pattern[] = [
  ...present('', 'oE-', 'oee', 'o:-'),
  ...past('', 'Aa.'),
  ['', 'Aa-', ''],
  ['', 'A:-', 'ָה'],
  ['', 'A:-', 'וּ'],
];
const SIMPLE_OPEN: Pattern[] = [...presentOfOpen('', 'o'), ...pastOfOpen('', 'A')];

/** "Lehitlabesh" */
const listReflexive = (isOpen: boolean): Pattern[] =>
  isOpen
    ? [...presentOfOpen('מִ', ''), ...pastOfOpen('הִ', ''), ...futureOfOpen(['ֶ', 'ִ'], '')]
    : [
        ...present('מִ', 'E-', 'ee', ':-'),
        ...past('הִ', 'a.'),
        ['הִ', 'E-', ''],
        ['הִ', ':-', 'ָה'],
        ['הִ', ':-', 'וּ'],
        ...future(['ֶ', 'ִ'], 'E-', ':-'),
      ];

/** "Lehikanes", with the vowel of its "hi" or "he". */
const listPassive = (root: readonly HebrewLetter[], start: Vowel, isOpen: boolean): Pattern[] => {
  if (isOpen) {
    return [
      ...presentOfOpen('נִ', '.'),
      ...pastOfOpen('נִ', '.', 'Y'),
      ...futureOfOpen(['ֵי', 'ֵי'], 'A'),
    ];
  }
  const [weak, rest] = isGuttural(root[0]!.letter) ? ['נֶ', 'e'] : ['נִ', '.'];
  const vowel = start === 'E' ? 'ֵי' : 'ִי';
  return [
    [weak, `${rest}a-`, ''],
    [weak, `${rest}ee`, 'ת', 'f'],
    [weak, `${rest}A-`, 'ִים', 'm'],
    [weak, `${rest}A-`, 'וֹת', 'f'],
    ...past(weak, `${rest}a.`),
    [weak, `${rest}:-`, 'ָה'],
    [weak, `${rest}:-`, 'וּ'],
    ...future(['ֶ', vowel], 'AE-', 'A:-'),
    ['אֶי', 'AE-', ''],
    ...command(`ה${vowel}`, 'AE-', 'A:-'),
  ];
};

/** "Lehazmin", "lehavin", "lehorid", with the vowel of their first letter. */
const listCausative = (root: readonly HebrewLetter[], start: Vowel, isOpen: boolean): Pattern[] => {
  const isO = start === 'o';
  const isGutturalFirst = isGuttural(root[0]!.letter) && root.length > 2 - Number(isOpen);
  const isHollow = start === 'A';
  const o = 'וֹ';
  const of = (letter: string, vowel: string) => letter + (isO ? o : vowel);
  const pastStart = of('ה', isHollow ? 'ֵ' : isGutturalFirst ? 'ֶ' : 'ִ');
  const presentStart = of('מ', isHollow ? 'ֵ' : 'ַ');
  const futureVowel = isO ? o : 'ַ';
  return isOpen
    ? [
        ...presentOfOpen(presentStart, ''),
        ...pastOfOpen(pastStart, '', 'Y'),
        ...futureOfOpen([futureVowel, futureVowel], ''),
      ]
    : [
        ...presentWithA(presentStart, 'I-'),
        ...past(pastStart, 'a.'),
        [pastStart, 'I-', ''],
        [pastStart, 'I-', '!ָה'],
        [pastStart, 'I-', '!וּ'],
        ...future([futureVowel, futureVowel], 'I-', 'I-', ['!ִי', '!וּ']),
      ];
};

/** "Ledaber", "lefatpet", "lechakot" */
const listIntensive = (root: readonly HebrewLetter[], isOpen: boolean): Pattern[] => {
  const start = root[0]!.vowel;
  const isLong = root.length > 3 - Number(isOpen);
  // "dibarti" is written with a letter for its "i", but not "tirgalti".
  const pastVowel = start === 'o' ? 'o' : start === 'A' ? 'Y' : isLong ? 'i' : 'I';
  const rest = isLong ? '.' : '';
  const [now, before] = [start + rest, pastVowel + rest];
  return isOpen
    ? [
        ...presentOfOpen('מְ', now),
        ...pastOfOpen('', before),
        ...futureOfOpen(['ֲ', 'ֶ'], now),
        ...command('', `${now}e`, `${now}-`, 'ה'),
      ]
    : [
        ...present('מְ', `${now}E-`, `${now}ee`, `${now}:-`),
        ...past('', `${before}a.`),
        ['', `${before}E-`, ''],
        ['', `${before}:-`, 'ָה'],
        ['', `${before}:-`, 'וּ'],
        ...future(['ֲ', 'ֶ'], `${now}E-`, `${now}:-`),
        ...command('', `${now}E-`, `${now}:-`),
      ];
};

/** "Lagur", "lashir" */
const listHollow = (start: Vowel): Pattern[] => {
  const vowel = start === 'i' ? 'I' : start;
  return [
    ...presentWithA('', 'A-'),
    ...past('', 'a.'),
    ['', 'A-', 'וּ'],
    ...future(['ָ', 'ָ'], `${vowel}-`, `${vowel}-`, ['!ִי', '!וּ']),
    ...command('', `${vowel}-`, `${vowel}-`, '', ['!ִי', '!וּ']),
  ];
};

/** "Lichtov", "la'avod", "liknot" */
const listSimple = (
  [first, second]: readonly HebrewLetter[],
  beginning: Vowel,
  isOpen: boolean,
): Pattern[] => {
  const vowel = beginning === 'i' ? 'ִ' : beginning === 'a' ? 'ַ' : 'ֶ';
  const own = ['ֶ', vowel] as const;
  if (isOpen) return [...SIMPLE_OPEN, ...futureOfOpen(own, first!.vowel)];
  const middle = second!.vowel === 'o' ? 'o' : 'a';
  return [
    ...SIMPLE,
    ...future(own, `${first!.vowel}${middle}-`, `${first!.vowel}:-`),
    // "yilmad" has no letter for its vowel.
    ...future(own, `${first!.vowel}a-`, `${first!.vowel}:-`),
    ...command('', `:${middle}-`, 'i.-'),
  ];
};

/** Which patterns a verb follows can be seen in its infinitive: its letters after the ל. */
const listPatterns = (
  letters: readonly HebrewLetter[],
  beginning: Vowel,
): { root: readonly HebrewLetter[]; patterns: Pattern[] } | undefined => {
  const [first, ...others] = letters;
  if (!first || !others.length) return undefined;
  const isOpen =
    letters.at(-1)!.letter === 'ת' &&
    letters.at(-2)!.vowel === 'o' &&
    letters.length > 2 - Number(beginning !== 'A');
  const root = isOpen ? letters.slice(0, -1) : letters;
  if (beginning === '.') {
    if (first.letter !== 'ה' || !'iEaAo'.includes(first.vowel))
      return { root, patterns: listIntensive(root, isOpen) };
    const behindH = root.slice(1);
    if ('aAo'.includes(first.vowel))
      return { root: behindH, patterns: listCausative(behindH, first.vowel, isOpen) };
    const isReflexive = behindH[0]!.vowel === '.';
    return {
      root: behindH,
      patterns: isReflexive ? listReflexive(isOpen) : listPassive(behindH, first.vowel, isOpen),
    };
  }
  if (beginning === 'A' && letters.length === 2 && /[uiI]/.test(first.vowel))
    return { root: letters, patterns: listHollow(first.vowel) };
  if (root.length !== (isOpen ? 2 : 3) || !'iae'.includes(beginning)) return undefined;
  return { root, patterns: listSimple(root, beginning, isOpen) };
};

/** What the letters of the throat and a silent א do to the vowels of a pattern. */
const adapt = (
  root: readonly HebrewLetter[],
  [beginning, vowels, ending]: Pattern,
): HebrewLetter[] => {
  const own = [...vowels] as Vowel[];
  const offset = root.length - own.length;
  const last = root.at(-1)!.letter;
  const isConsonantNext = own.at(-1) === '.';
  if (last === 'א' && own.length > 1) {
    // "karati", but "mileti"; "koret"
    if (isConsonantNext) own.splice(-2, 2, own.at(-3) === 'A' ? 'A' : 'E', '-');
    if (ending === 'ת' && own.at(-1) === 'e') own.splice(-2, 2, 'E', '-');
  } else if (/[חע]/.test(last) && own.length > 1) {
    // "lokachat", "yode'a"
    if (ending === 'ת' && own.at(-1) === 'e') own.splice(-2, 2, 'a', 'a');
    if (!ending && 'EIouY'.includes(own.at(-2)!)) own[own.length - 1] = 'a';
  }
  return root.map((each, index) => {
    const vowel = own[index - offset];
    if (!vowel) return each;
    // "e'evod", "ya'avod"
    if (beginning === 'אֶ' && index === 0 && vowel === 'a' && isGuttural(each.letter))
      return withVowel(each, 'e');
    const isShort = vowel === ':' && isGuttural(each.letter);
    return withVowel(each, isShort ? 'a' : vowel);
  });
};

/**
 * Where ב, כ and פ are said hard: at the beginning, and in simple verbs after a closed syllable. Other
 * verbs keep what the infinitive has.
 */
const harden = (letters: HebrewLetter[], beginning: string, isSimple: boolean): HebrewLetter[] =>
  letters.map((each, index) => {
    if (index === 0 && !beginning) return { ...each, isHard: true };
    return isSimple ? { ...each, isHard: letters[index - 1]?.vowel === '.' } : each;
  });

/** "hevanu" may have one "n" for two, and "sherati" has one "t". */
const shareLetter = (root: readonly HebrewLetter[], patterns: readonly Pattern[]): Pattern[] => {
  const last = root.at(-1)!.letter;
  const shared = patterns.flatMap(([beginning, vowels, ending, gender]): Pattern[] =>
    vowels.endsWith('.') && ending[1] === last
      ? [[beginning, vowels.replace(/\.$/, '-'), ending.replace(last, ''), gender, last === 'נ']]
      : [],
  );
  return [...patterns, ...shared];
};

const apply = (
  root: readonly HebrewLetter[],
  patterns: readonly Pattern[],
  isSimple: boolean,
): VerbForm[] =>
  shareLetter(root, patterns).map((pattern) => {
    const [beginning, vowels, ending, gender, isRare] = pattern;
    const letters = adapt(root, pattern);
    // "nifgash, nishbar", but "yipagesh"
    const isPassive = /^נ[\u05b4\u05b6]$/.test(beginning) && /^[.e]/.test(vowels);
    const form = joinHebrew(harden(letters, beginning, isSimple || isPassive), beginning, ending);
    return { ...form, gender, isRare };
  });

/** The forms of a regular verb, from its infinitive. */
export const listVerbForms = (plain: string, pointed: string): VerbForm[] => {
  const [start, ...letters] = splitHebrew(plain, pointed) ?? [];
  if (start?.letter !== 'ל') return [];
  const found = listPatterns(letters, start.vowel);
  return found ? apply(found.root, found.patterns, start.vowel !== '.') : [];
};

/** Past and present of a verb whose infinitive hides its root: הלך of "lalechet". */
export const listFormsOfRoot = (root: string): VerbForm[] => {
  const isOpen = root.endsWith('ה');
  const letters = splitHebrew(removeVowelPoints(root), root) ?? [];
  return isOpen ? apply(letters.slice(0, -1), SIMPLE_OPEN, true) : apply(letters, SIMPLE, true);
};
