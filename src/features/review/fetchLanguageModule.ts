import type { LanguageModule, LanguagePairCode } from '@tavrel/models';
import { getLanguage } from '#/services/olderServiceClient';

/** Nothing when the service could not be asked: its answer is then a record of the failure. */
export const fetchLanguageModule = async (
  code: LanguagePairCode,
): Promise<LanguageModule | undefined> => {
  const answer = await getLanguage({ code });
  return answer && 'last_seed_date' in answer ? answer : undefined;
};
