/*
 * Provides fixed samples of deep links, good and bad, and a list of language pairs expanded from a
 * short table into full records. Links have the pair first, then a path and the id of a sentence.
 * Everything is built once, when the module loads.
 */
import { type LanguageModule, type LanguagePairCode, partitionLanguageCodes } from '@tavrel/models';

// Developer tools only: the links lead to sentences of the service's test data.
const linkTo = (pair: string, id: string) => `tavrelombrin://${pair}/sentence-flashcards/${id}`;

export const exampleValidDeepLinks = [
  linkTo('en-US_de-DE', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0001'),
  linkTo('en-US_es-ES', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0002'),
  linkTo('en-US_es-MX', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0003'),
  linkTo('en-US_fr-FR', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0004'),
  linkTo('en-US_it-IT', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0005'),
  linkTo('en-US_ja-JP', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0006'),
  linkTo('en-US_ko-KR', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0007'),
  linkTo('en-US_pt-BR', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0008'),
  linkTo('en-US_ru-RU', '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9d0009'),
];

/**
 * Has the form of a real id, unlike `not-a-uuid`, so the `en-US_es-ES` link with it differs from
 * the valid one for that pair only in the sentence it names.
 */
const MISSING_SENTENCE = '3a1f0c52-7d0e-4b6f-9c11-5b7a2e9dffff';

/** Each fails in a way of its own. */
export const exampleInvalidDeepLinks = [
  linkTo('en-US_th-TH', MISSING_SENTENCE),
  linkTo('en-US_es-MX', 'not-a-uuid'),
  linkTo('en-US_sv-SE', 'not-a-uuid'),
  linkTo('en-US_es-ES', MISSING_SENTENCE),
  `tavrelombrin://en-US_es-ES/invalid-path/${MISSING_SENTENCE}`,
];

/**
 * The pairs of the valid links are all in this table, while `en-US_th-TH` and `en-US_sv-SE` from
 * the invalid ones are not. The known side is fixed to English of the United States below, so a
 * code has to start with `en-US`. The first row becomes `English (United States) -> Dutch (The
 * Netherlands)`. Spanish occurs twice, so tell rows apart by code, not by language.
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
