/*
 * Derives the language types, code lists, schemas and guards from one list of language pairs, and
 * adds a table of names and scripts. The types split a pair at its underscore while the runtime
 * code cuts at fixed positions, so the two agree only for codes of five characters such as
 * 'de-DE'. The lists are computed in order when the module loads, each from those above it.
 */
import { z } from 'zod';
import { mapArrayToLiteralTuple } from './mapArrayToLiteralTuple';
import { plainGuard } from './plainGuard';

export const languagePairCodes = [
  'en-US_de-DE',
  'en-US_en-US',
  'en-US_es-ES',
  'en-US_es-MX',
  'en-US_fr-FR',
  'en-US_he-IL',
  'en-US_it-IT',
  'en-US_ja-JP',
  'en-US_ko-KR',
  'en-US_nl-NL',
  'en-US_pt-BR',
  'en-US_ru-RU',
  'en-US_zh-CN',
] as const;

/**
 * A mapped tuple keeps every position, so thirteen pairs give thirteen known codes, repeats
 * included. The casts of the mapped lists below rely on that.
 */
type KnownOf<Pairs extends readonly string[]> = {
  [Index in keyof Pairs]: Pairs[Index] extends `${infer Known}_${string}` ? Known : never;
};
type LearnOf<Pairs extends readonly string[]> = {
  [Index in keyof Pairs]: Pairs[Index] extends `${string}_${infer Learn}` ? Learn : never;
};
type PairCodes = typeof languagePairCodes;
type KnownCodes = KnownOf<PairCodes>;
type LearnCodes = LearnOf<PairCodes>;

export type LanguagePairCode = PairCodes[number];
export type KnownLanguageCode = KnownCodes[number];
export type LearnLanguageCode = LearnCodes[number];
export type LanguageCode = KnownLanguageCode | LearnLanguageCode;
/**
 * The condition is applied to each code of the union in turn; 'es-ES' and 'es-MX' both come out as
 * 'es'.
 */
export type LanguageCodeWithoutLocale = LanguageCode extends `${infer Language}-${string}`
  ? Language
  : never;
export type KnownAndLearnLanguages = { known: KnownLanguageCode; learn: LearnLanguageCode };

/**
 * 'en-US_es-MX' gives 'en-US' from positions 0 to 4 and 'es-MX' from 6 on, skipping the underscore
 * at 5.
 */
export const partitionLanguageCodes = (pairCode: LanguagePairCode) =>
  ({ known: pairCode.slice(0, 5), learn: pairCode.slice(6) }) as KnownAndLearnLanguages;

export const getKnownLanguage = (pairCode: LanguagePairCode) =>
  partitionLanguageCodes(pairCode).known;

export const getLearnLanguage = (pairCode: LanguagePairCode) =>
  partitionLanguageCodes(pairCode).learn;

export const getLanguageWithoutLocale = (code: LanguageCode) =>
  code.slice(0, 2) as LanguageCodeWithoutLocale;

export const getLocaleWithoutLanguage = (code: LanguageCode) => code.slice(3);

/**
 * z.union wants a tuple of at least two options, which a mapped or spread array can't prove to the
 * compiler; hence the casts to this type.
 */
type AtLeastTwo<Item> = readonly [Item, Item, ...Item[]];

export const knownLanguageCodes = languagePairCodes.map(getKnownLanguage) as unknown as KnownCodes;
export const learnLanguageCodes = languagePairCodes.map(getLearnLanguage) as unknown as LearnCodes;
/**
 * The Set keeps the first occurrence, so 'en-US' leads as the known code and its repeat among the
 * learn codes is dropped.
 */
export const languageCodes = [
  ...new Set<LanguageCode>([...knownLanguageCodes, ...learnLanguageCodes]),
] as unknown as AtLeastTwo<LanguageCode>;
/**
 * Repeats stay in: 'es' is listed twice, which makes no difference to the union built from it.
 */
export const languageCodesWithoutLocale = languageCodes.map(
  getLanguageWithoutLocale,
) as unknown as AtLeastTwo<LanguageCodeWithoutLocale>;

export const knownLanguageCodesLiterals = mapArrayToLiteralTuple(knownLanguageCodes);
export const learnLanguageCodesLiterals = mapArrayToLiteralTuple(learnLanguageCodes);

/**
 * One literal is enough as long as every pair starts with 'en-US'. A second known language needs a
 * union here, or its code would be refused.
 */
export const KnownLanguageCodeSchema = knownLanguageCodesLiterals[0];
export const LearnLanguageCodeSchema = z.union(learnLanguageCodesLiterals);
export const LanguageCodeSchema = z.union(mapArrayToLiteralTuple(languageCodes));
export const LanguagePairCodeSchema = z.union(mapArrayToLiteralTuple(languagePairCodes));
export const LanguageCodeWithoutLocaleSchema = z.union(
  mapArrayToLiteralTuple(languageCodesWithoutLocale),
);

export const LanguageModuleSchema = z.object({
  code: LanguagePairCodeSchema,
  known_code: KnownLanguageCodeSchema,
  known_lang: z.string(),
  known_variant: z.string(),
  last_seed_date: z.string(),
  learn_code: LearnLanguageCodeSchema,
  learn_lang: z.string(),
  learn_variant: z.string(),
  name: z.string(),
});
export type LanguageModule = z.infer<typeof LanguageModuleSchema>;

export const isKnownLanguageCode = plainGuard(KnownLanguageCodeSchema);
export const isLearnLanguageCode = plainGuard(LearnLanguageCodeSchema);
export const isLanguageCode = plainGuard(LanguageCodeSchema);
export const isLanguagePairCode = plainGuard(LanguagePairCodeSchema);
export const isLanguageCodeWithoutLocale = plainGuard(LanguageCodeWithoutLocaleSchema);

export const getLanguagePairCodeFromKnownAndLearnLanguages = ({
  known,
  learn,
}: {
  known: string;
  learn: string;
}): LanguagePairCode | undefined => {
  // 'de-DE' and 'en-US' join to 'de-DE_en-US', which is not in the list, so the result is
  // undefined.
  const pairCode = `${known}_${learn}`;
  return isLanguagePairCode(pairCode) ? pairCode : undefined;
};

/**
 * The Record type makes the compiler demand an entry for each learn code, so a new pair can't be
 * added without its name and script.
 */
const learnLanguages: Record<LearnLanguageCode, { name: string; isLatin: boolean }> = {
  'de-DE': { name: 'German', isLatin: true },
  'en-US': { name: 'English', isLatin: true },
  'es-ES': { name: 'Spanish (Spain)', isLatin: true },
  'es-MX': { name: 'Spanish (Mexico)', isLatin: true },
  'fr-FR': { name: 'French', isLatin: true },
  'he-IL': { name: 'Hebrew', isLatin: false },
  'it-IT': { name: 'Italian', isLatin: true },
  'ja-JP': { name: 'Japanese', isLatin: false },
  'ko-KR': { name: 'Korean', isLatin: false },
  'nl-NL': { name: 'Dutch', isLatin: true },
  'pt-BR': { name: 'Portuguese', isLatin: true },
  'ru-RU': { name: 'Russian', isLatin: false },
  'zh-CN': { name: 'Mandarin Chinese', isLatin: false },
};

export const getLearnLanguageName = (code: string) => {
  if (!isLearnLanguageCode(code)) throw new Error(`Invalid language code: [${code}]`);
  return learnLanguages[code].name;
};

/**
 * Undefined means an unknown code and false a non-Latin script; a plain falsy test would mix them
 * up.
 */
export const isLatinLanguage = (code: string) =>
  isLearnLanguageCode(code) ? learnLanguages[code].isLatin : undefined;
