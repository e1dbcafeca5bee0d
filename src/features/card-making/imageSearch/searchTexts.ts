import type {
  ImageSearchSource,
  LanguageCode,
  LanguagePairCode,
  SentenceWord,
  WordEntry,
} from '@tavrel/models';
import { isWordEntry } from '@tavrel/models/words';
import { getKnownLanguage, getLearnLanguage } from '@tavrel/utils/languages';

export type LanguageType = 'LEARN' | 'KNOWN';
export type WordToIllustrate = WordEntry | SentenceWord | { learn_txt: string; known_txt: string };

/** A drawing is stored by its word alone. */
export type WordToDraw = WordToIllustrate | { learn_txt: string };

export type ImageSearchArgs = {
  text: string;
  language: LanguageCode;
  engine: ImageSearchSource;
  /** The next one to fetch. */
  page: number;
  isTextInputtedByUser: boolean;
};

type DefaultSearch = {
  langPairCode: LanguagePairCode;
  languageType: LanguageType;
  word: WordToIllustrate;
};

const KANA_OR_IDEOGRAPH = /[\u3040-\u30ff\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff\uff66-\uff9f]/;

/** Other scripts count as Latin here: only Chinese and Japanese are told apart. */
export const containsJustLatin = (text: string): boolean => !KANA_OR_IDEOGRAPH.test(text);

/** Search engines know words without their points. */
export const removeDiacriticsFromHebrewText = (text: string): string =>
  text.replace(/[\u0591-\u05c7]/g, '');

const WORDS_WITH_A_VALUE: Record<string, boolean | undefined> = {
  true: true,
  false: false,
  null: undefined,
  undefined: undefined,
};

/** The value that a text writes out, where it writes one. */
export const parseString = (text: string): string | number | boolean | undefined => {
  if (Object.hasOwn(WORDS_WITH_A_VALUE, text)) return WORDS_WITH_A_VALUE[text];
  const number = Number(text);
  return Number.isNaN(number) ? text : number;
};

export const getLearnTextForWord = (word: WordToDraw): string =>
  isWordEntry(word) ? word.text : (word as SentenceWord).learn_txt;

export const getKnownTextForWord = (word: WordToIllustrate): string =>
  isWordEntry(word) ? word.knownText : (word as SentenceWord).known_txt;

/** Words that are written in pinyin find nothing in Chinese. */
const shouldForceKnownLanguage = ({ langPairCode, word }: DefaultSearch) =>
  getLearnLanguage(langPairCode) === 'zh-CN' && containsJustLatin(getLearnTextForWord(word));

export const getDefaultSearchTextAndLanguage = (
  search: DefaultSearch,
): Pick<ImageSearchArgs, 'text' | 'language'> => {
  const { langPairCode, languageType, word } = search;
  return languageType === 'KNOWN' || shouldForceKnownLanguage(search)
    ? { text: getKnownTextForWord(word), language: getKnownLanguage(langPairCode) }
    : { text: getLearnTextForWord(word), language: getLearnLanguage(langPairCode) };
};

export const getInitialImageSearchArgs = (search: DefaultSearch): ImageSearchArgs => ({
  engine: 'brave',
  isTextInputtedByUser: false,
  page: 1,
  ...getDefaultSearchTextAndLanguage(search),
});
