/*
 * Supplies a fixed list of language modules in the shape that the service uses. Each row gives a
 * pair code, a language and a variant, and the mapping derives the other fields from them or fills
 * in constants.
 */
import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { partitionLanguageCodes } from '@tavrel/models/languages';

/**
 * The first row gets the name `English (United States) -> Dutch (The Netherlands)`. The known
 * language is a constant in the mapping, so codes here must start with `en-US_`.
 */
const languages: [code: LanguagePairCode, language: string, variant: string][] = [
  ['en-US_nl-NL', 'Dutch', 'The Netherlands'],
  ['en-US_fr-FR', 'French', 'France'],
  ['en-US_de-DE', 'German', 'Germany'],
  ['en-US_en-US', 'English', 'United States'],
  ['en-US_it-IT', 'Italian', 'Italy'],
  ['en-US_ja-JP', 'Japanese', 'Japan'],
  ['en-US_ko-KR', 'Korean', 'South Korea'],
  ['en-US_zh-CN', 'Mandarin', 'China'],
  ['en-US_pt-BR', 'Portuguese', 'Brazil'],
  ['en-US_ru-RU', 'Russian', 'Russia'],
  ['en-US_es-MX', 'Spanish', 'Latin America'],
  ['en-US_he-IL', 'Hebrew', 'Israel'],
  ['en-US_es-ES', 'Spanish', 'Spain'],
];

/** The language pairs as the service offers them. */
export const availableLanguages: LanguageModule[] = languages.map(
  ([code, learn_lang, learn_variant]) => ({
    code,
    known_code: partitionLanguageCodes(code).known,
    known_lang: 'English',
    known_variant: 'United States',
    last_seed_date: '2024-01-01T00:00:00.000Z',
    learn_code: partitionLanguageCodes(code).learn,
    learn_lang,
    learn_variant,
    name: `English (United States) -> ${learn_lang} (${learn_variant})`,
  }),
);
