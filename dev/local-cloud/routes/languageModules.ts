import {
  isLanguagePairCode,
  type LanguagePairCode,
  PATH,
  partitionLanguageCodes,
} from '@tavrel/models';
import { HttpError } from '../http';
import type { ServiceRoute } from '../serviceApi';

/** Move this on when the content changes: apps then drop the review sessions they have cached. */
const LAST_SEED_DATE = '2024-01-01T00:00:00.000Z';

const learnLanguages: [LanguagePairCode, language: string, variant: string][] = [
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

export const languageModules = learnLanguages.map(([code, learn_lang, learn_variant]) => ({
  code,
  known_code: partitionLanguageCodes(code).known,
  known_lang: 'English',
  known_variant: 'United States',
  last_seed_date: LAST_SEED_DATE,
  learn_code: partitionLanguageCodes(code).learn,
  learn_lang,
  learn_variant,
  name: `English (United States) -> ${learn_lang} (${learn_variant})`,
}));

export const routes: ServiceRoute[] = [
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.LANGUAGE_MODULES,
    handler: () => languageModules,
  },
  {
    method: 'GET',
    path: PATH.API_PREFIX + PATH.LANGUAGE_MODULE,
    handler: ({ params }) => {
      if (!isLanguagePairCode(params.code)) throw new HttpError(404, 'No such language pair.');
      return languageModules.find(({ code }) => code === params.code);
    },
  },
];
