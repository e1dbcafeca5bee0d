import type { LanguagePairCode } from '@tavrel/models';
import { need, readTable } from '../../learning/readTable';
import { type HebrewForm, removeVowelPoints } from './hebrewLetters';
import { listAdjectiveForms, listNounForms, listWomen } from './hebrewNouns';
import { type Gender, listFormsOfRoot, listVerbForms, type VerbForm } from './hebrewVerbs';

/** `name` is what never takes "the". */
type Kind = 'noun' | 'adjective' | 'verb' | 'name' | 'other';

/** One way to read what is written without vowels. */
export type HebrewWord = {
  kind: Kind;
  reading: string;
  gender?: Gender;
  /** Loans and names keep a hard first letter: "vepitsa", but "vechelev". */
  isLoan: boolean;
  /** What could be taken apart is likelier to be two words than this one. */
  isRare: boolean;
};

const HEBREW: LanguagePairCode = 'en-US_he-IL';
const STRESS_MARK = /[\u05ab\u05bd]/;
/** Those that no mark of stress shows. */
const LOANS = /^(?:פיצ|פסט|פלאפ|פארק|פאב|פופ|פיג'|פרופ|פרויק|פודק|בננ|ביר[הו]|בנק|ברוקו|קורס|קילו)/;

/** All that is known of how words are read, with the forms that they take: the likeliest first. */
export const loadHebrewWords = (): ReadonlyMap<string, readonly HebrewWord[]> => {
  const words = new Map<string, HebrewWord[]>();
  const add = (kind: Kind, plain: string, pointed: string, gender?: string, isRare = false) => {
    // "bdika": only the little word ב is "be".
    const reading =
      kind === 'other' ? pointed : pointed.replace(/^ב\u05b0(?=\u05bc?[^אהחעבו])/, 'ב');
    const isLoan = kind === 'name' || STRESS_MARK.test(reading) || LOANS.test(plain);
    const known = words.get(plain) ?? [];
    if (known.some((each) => each.reading === reading && each.kind === kind)) return;
    words.set(plain, [
      ...known,
      { kind, reading, gender: gender as Gender | undefined, isLoan, isRare },
    ]);
  };

  const shared = new Map(readTable('words.tsv').map((row) => [row.id, row]));
  const rows = readTable(HEBREW, 'words.tsv').flatMap((row) => {
    const { learn, diacritics, gender, plural } = row;
    const { kind = '', known = '' } = { ...shared.get(row.id), ...row };
    // "Germany", "January", "English"
    const isName = kind === 'noun' && /^[A-Z]/.test(known);
    const own = isName ? 'name' : /^(?:noun|adjective|verb)$/.test(kind) ? (kind as Kind) : 'other';
    // "לשמור על": the verb changes, the rest doesn't.
    const [plain, pointed] =
      own === 'verb' ? [learn?.split(' ')[0], diacritics?.split(' ')[0]] : [learn, diacritics];
    return plain && pointed && !plain.includes(' ')
      ? [{ kind: own, plain, pointed, gender, plural }]
      : [];
  });
  const given = readTable(HEBREW, 'vowels.tsv');

  for (const { kind, plain, pointed, gender } of rows)
    add(kind, plain, pointed.normalize('NFD'), gender);
  const rare: HebrewForm[] = [];
  const addForms = (kind: Kind, forms: readonly VerbForm[]) => {
    for (const { plain, reading, gender, isRare } of forms) {
      if (isRare) rare.push({ plain, reading });
      else add(kind, plain, reading, gender);
    }
  };
  // "yarad" is likelier than "yered".
  for (const { root } of given) if (root) addForms('verb', listFormsOfRoot(root));
  for (const row of given) {
    for (const word of row.words?.normalize('NFD').split(' ') ?? []) {
      add(need(row, 'kind') as Kind, removeVowelPoints(word), word, row.gender);
    }
  }
  const of = (kind: Kind) => rows.filter((row) => row.kind === kind);
  // "maftechot" of a key, also where a verb is written alike.
  for (const { plain, pointed, plural } of of('noun')) {
    addForms(
      'noun',
      listNounForms(plain, pointed).filter((form) => form.plain === plural),
    );
  }
  const listGiven = (wanted: Kind) =>
    given.flatMap(({ kind, words: all = '' }) =>
      kind === wanted
        ? all.split(' ').map((pointed) => ({ plain: removeVowelPoints(pointed), pointed }))
        : [],
    );
  for (const { plain, pointed } of [...of('verb'), ...listGiven('verb')]) {
    addForms('verb', listVerbForms(plain, pointed));
  }
  for (const { plain, pointed } of [...of('adjective'), ...listGiven('adjective')]) {
    // "beseder" doesn't change.
    if (plain.startsWith('ב') && words.get(plain)![0]!.kind === 'other') continue;
    addForms('adjective', listAdjectiveForms(plain, pointed));
  }
  for (const { plain, pointed } of of('noun')) addForms('noun', listNounForms(plain, pointed));
  for (const { plain, pointed } of listGiven('noun')) {
    const forms = listNounForms(plain, pointed).filter((form) => !words.has(form.plain));
    addForms(
      'noun',
      forms.map((form) => ({ ...form, isRare: true })),
    );
  }
  for (const { plain, pointed, gender } of of('noun')) {
    const women = listWomen(plain, pointed, gender).filter((form) => !words.has(form.plain));
    addForms(
      'noun',
      women.map((form) => ({ ...form, gender: 'f' })),
    );
  }
  for (const { plain, reading } of rare) {
    if (!words.has(plain)) add('other', plain, reading, undefined, true);
  }
  return words;
};
