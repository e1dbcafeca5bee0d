/*
 * Turns a language pair into its learn language's text, looked up under LANGUAGES.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { getLearnLanguage } from '@tavrel/utils/languages';
import { t } from '#/texts/i18n';

export const getTranslatedLearnLanguage = (langPairCode: LanguagePairCode): string =>
  t(`LANGUAGES.${getLearnLanguage(langPairCode)}`);
