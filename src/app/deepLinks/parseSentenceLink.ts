/*
 * Splits a sentence link into language pair and sentence id and checks both. The result holds
 * either the sentence or at least one error.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { isLanguagePairCode } from '@tavrel/models/languages';
import { GLOBAL_CONSTANTS } from '#/platform/constants';
import { isUUID } from '#/services/helpers';

/**
 * The id ends at a slash or question mark: `x?src=y` gives `x`.
 */
const SENTENCE_LINK = new RegExp(
  `${GLOBAL_CONSTANTS.url_scheme}://([^/]+)/sentence-flashcards/([^/?]+)`,
);

type ParsedSentenceLink = {
  errors: string[];
  /** Only there when nothing is wrong with the link. */
  sentence?: { id: string; langPairCode: LanguagePairCode };
};

export const parseSentenceLink = (path: string): ParsedSentenceLink => {
  const [, pair, id] = SENTENCE_LINK.exec(path) ?? [];
  if (!pair || !id) {
    return { errors: [`Deep link '${path}' does not conform to the expected format`] };
  }
  const hasValidId = isUUID(id);
  if (isLanguagePairCode(pair) && hasValidId) {
    return { errors: [], sentence: { id, langPairCode: pair } };
  }
  // Both parts are checked independently, so a link with a wrong pair and a wrong id reports two
  // errors.
  return {
    errors: [
      ...(isLanguagePairCode(pair) ? [] : [`Language pair '${pair}' is not supported`]),
      ...(hasValidId ? [] : [`The provided sentence ID ('${id}') is not a valid UUID`]),
    ],
  };
};
