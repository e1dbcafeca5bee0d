import { getLearnLanguage, type LanguageCode, type LanguagePairCode } from '@tavrel/models';
import { createFormFinder, englishForms, type FormFinder } from './forms';
import { katakanaToHiragana, romajiToHiragana } from './kana';
import { type ContentSentence, getContent } from './languageContent';
import { listSenses, toShortMeaning, type Word } from './loadWords';
import { baseOf } from './readTable';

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
    .normalize('NFC')
    .replaceAll('œ', 'oe')
    .replaceAll('ß', 'ss');
};

/** "猫[ねこ]" is also typed as "ねこ", "māo" as "mao". */
export const toTypedReading = (reading = '') =>
  reading.replace(/[^\s[\]\u3040-\u30ff]+\[([^\]]*)\]/g, '$1').replace(/ /g, '');

/** A particle at the end is typed as it is heard, too: "こんにちわ". */
export const listTypedReadings = (text: string, reading?: string): string[] => {
  const typed = toTypedReading(reading);
  return text.endsWith('は') ? [typed, (typed || text).replace(/は$/, 'わ')] : [typed];
};

/** However it was typed: without accents or apostrophes, and in either kind of kana. */
export const toPlain = (text: string) =>
  katakanaToHiragana(withoutAccents(text)).replace(/['’]/g, '');

/** "Hello!" is looked up, too, and "how are you". */
const withoutMarks = (text: string) => text.replace(/^[\s¿¡]+|[\s?!.,…？！。、]+$/g, '');

const withoutHyphens = (text: string) => text.replaceAll('-', ' ').trim();

/** French and Italian write short words together with others: "d'un", "l'amico", "dis-moi". */
const isJoining = (language: LanguageCode) => language === 'fr-FR' || language === 'it-IT';

/** "tabemasu" as Japanese writes it, pinyin in one piece, and apostrophes as the tables have them. */
export const readTyped = (pair: LanguagePairCode, text: string) => {
  const typed = toComparable(text);
  const language = getLearnLanguage(pair);
  if (isJoining(language)) return typed.replaceAll("'", '’');
  if (language !== 'ja-JP' && language !== 'zh-CN') return typed;
  const joined = typed.replace(/\s/g, '');
  // Keyboards have a "v" for the "ü" of pinyin.
  return language === 'ja-JP'
    ? (romajiToHiragana(joined) ?? joined)
    : joined.replace(/([nl])v/g, '$1ü');
};

/** "The day before yesterday" is looked up with its article or without. */
const withoutArticle = (text: string) => text.replace(/^\s*(?:the|an?|to)\s+(?=\S)/i, '');

type Spellings = { word: Word; written: string[]; plain: string[] };

const spell = (word: Word, texts: (string | undefined)[]): Spellings => {
  const given = texts.flatMap((text) => (text ? toComparable(text) : []));
  const written = [...new Set([...given, ...given.map(withoutHyphens)])];
  const plain = written.map(toPlain);
  // Blanks are often left out: "할수있다".
  const joined = plain.filter((text) => text.includes(' ')).map((text) => text.replaceAll(' ', ''));
  const unmarked = plain.map(withoutMarks).filter(Boolean);
  return { word, written, plain: [...new Set([...plain, ...joined, ...unmarked])] };
};

type Forms = {
  finder: FormFinder;
  /** In how many places the sentences have a form, by the id of its word. */
  inSentences: ReadonlyMap<string, ReadonlyMap<string, number>>;
};

const listForms = (sentences: readonly ContentSentence[], write: (text: string) => string) => {
  const forms = new Map<string, Map<string, number>>();
  for (const { rootId, text } of sentences.flatMap(({ words }) => words)) {
    const form = write(text);
    const ids = forms.get(form) ?? new Map<string, number>();
    forms.set(form, ids.set(rootId, (ids.get(rootId) ?? 0) + 1));
  }
  return forms;
};

/** How all words are written in both languages, the dictionary form first. */
const createIndex = (pair: LanguagePairCode) => {
  const { dictionary, forms, sentences } = getContent(pair);
  const english: Forms = { finder: englishForms, inSentences: new Map() };
  return {
    known: {
      written: english,
      plain: english,
      words: dictionary.map((word) =>
        spell(
          word,
          [
            ...listSenses(word.known).map(toShortMeaning),
            word.knownPlural ?? '',
            word.known,
            ...word.also,
          ].map(withoutArticle),
        ),
      ),
    },
    learn: {
      written: { finder: forms, inSentences: listForms(sentences, toComparable) },
      plain: {
        finder: createFormFinder(baseOf(pair), toPlain),
        inSentences: listForms(sentences, toPlain),
      },
      words: dictionary.map((word) =>
        spell(word, [
          word.learn,
          word.singular,
          word.plural,
          word.singular && word.plural?.replace(/^(?:\S+ |\S+’)/, ''),
          ...listTypedReadings(word.learn, word.reading),
          ...word.synonyms,
          ...word.synonymReadings.map(toTypedReading),
        ]),
      ),
    },
  };
};

const indexes = new Map<LanguagePairCode, ReturnType<typeof createIndex>>();

const getIndex = (pair: LanguagePairCode) => {
  const index = indexes.get(pair) ?? createIndex(pair);
  indexes.set(pair, index);
  return index;
};

const SELDOM = 0.35;

/** What a text may be a form of. */
const readForm = ({ finder, inSentences }: Forms, text: string) => {
  const irregular = new Set(finder.findIrregular(text));
  const possible = new Set(finder.findPossible(text));
  const ids = inSentences.get(text);
  const allUses = [...(ids?.values() ?? [])].reduce((sum, uses) => sum + uses, 0);
  return {
    countUses: ({ id }: Word) => ids?.get(id) ?? 0,
    isKnownFormOf: ({ id }: Word, [dictionaryForm]: string[]) =>
      irregular.has(dictionaryForm!) || ids?.has(id) === true,
    /** "Sé" is seldom a form of "ser". */
    isOftenFormOf: ({ id }: Word) => (ids?.get(id) ?? 0) > Math.max(1, SELDOM * allUses),
    /** "Sta" is also what is left of "opstaan" where "op" stands apart. */
    isPartOf: ([dictionaryForm = '']: string[]) =>
      !irregular.has(dictionaryForm) &&
      [...irregular].some((each) => dictionaryForm.endsWith(each)),
    isPossibleFormOf: (spellings: string[]) => spellings.some((each) => possible.has(each)),
  };
};

const JOINED_PRONOUN =
  /-(?:t-)?(?:je|tu|il|elle|on|nous|vous|ils|elles|moi|toi|le|la|les|lui|leur|y|en|ce|ci|là)$/;

/** The dictionary has nouns with "the" alone, but "una casa" and "den Mann" are looked up, too. */
const ARTICLE =
  /^(?:an?|the|un|una|uno|unos|unas|une|des|uma?|uns|umas|een|ein|eine[mnrs]?|de[mns])\s+(?=\S)/;

/** What short words are written before or together with. */
const findChiefWord = (pair: LanguagePairCode, text: string) => {
  const noun = text.replace(ARTICLE, '');
  return isJoining(getLearnLanguage(pair))
    ? noun.replace(/^.*’(?=\p{L})/u, '').replace(JOINED_PRONOUN, '')
    : noun;
};

/** By the rules for endings, "seed" is a form of "to see". */
const BY_RULE = [2, 3, 6];
/** From here on, a text is found with the accents that it was typed with. */
const AS_WRITTEN = 6;

/** Everything taught in a language pair that is written like this, in any of its forms; best first. */
export const findWords = (pair: LanguagePairCode, { text, side, isExact }: Search): Word[] => {
  const read = (typed: string) =>
    side === 'known' ? toComparable(withoutArticle(typed)) : readTyped(pair, typed);
  const marked = read(text);
  const wanted = read(withoutMarks(text));
  if (!wanted) return [];
  const index = getIndex(pair)[side];
  const plainly = toPlain(wanted);
  const form = readForm(index.written, wanted);
  const plainForm = readForm(index.plain, plainly);
  const isAccented = withoutAccents(wanted) !== wanted;

  const rate = ({ word, written, plain }: Spellings) => {
    // "Help!" is another word than "help".
    if (marked !== wanted && written.includes(marked)) return written[0] === marked ? 12 : 11;
    const uses = form.countUses(word);
    if (written[0] === wanted && uses) return 10;
    if (uses && form.isPartOf(written)) return 6.5;
    // "est" is "is" far more often than "east".
    if (form.isOftenFormOf(word)) return 9;
    if (written[0] === wanted) return 8;
    if (written.includes(wanted) || form.isKnownFormOf(word, written)) return 7;
    const isByRule = form.isPossibleFormOf(written);
    // Who types "tombé" doesn't mean "tombe".
    if (isByRule && isAccented) return 6;
    if (plain[0] === plainly) return 5;
    if (plain.includes(plainly) || plain.includes(withoutHyphens(plainly))) return 4;
    if (plainForm.isKnownFormOf(word, plain)) return 4;
    if (isByRule) return 3;
    if (plainForm.isPossibleFormOf(plain)) return 2;
    return !isExact && plain.some((spelling) => spelling.startsWith(plainly)) ? 1 : 0;
  };
  /** "엄마가" is a form of "엄마" (mom) rather than of "어머니" (mother), which has it as a synonym. */
  const isFormOfSynonym = ({ written }: Spellings) =>
    !written.includes(wanted) && !form.isPossibleFormOf(written.slice(0, 1));
  const found = index.words
    .map((spellings) => ({
      word: spellings.word,
      rating: rate(spellings),
      isOfSynonym: side === 'learn' && isFormOfSynonym(spellings),
    }))
    .filter(({ rating }) => rating > 0)
    .sort(
      (left, right) =>
        right.rating - left.rating || Number(left.isOfSynonym) - Number(right.isOfSynonym),
    );
  // What only a rule leads to counts where nothing is written just so.
  const best = found[0]?.rating ?? 0;
  const chief = side === 'learn' ? findChiefWord(pair, wanted) : wanted;
  if (best < AS_WRITTEN && chief !== wanted) {
    const words = findWords(pair, { text: chief, side, isExact });
    if (words.length) return words;
  }
  return found
    .filter(({ rating }) => !BY_RULE.includes(rating) || rating === best)
    .map(({ word }) => word);
};
