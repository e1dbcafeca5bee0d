/*
 * Sends one analytics event for a search, and a second with the same properties when the keyword
 * is in the pair's known language and contains a space.
 */
import type { LanguageCode, LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage } from '@tavrel/models/languages';
import { analytics } from '#/services/analytics';
import { getLevelsOfPairForAnalyticsEvent } from '#/services/analyticsProperties';

export const trackExploreSearch = ({
  keyword,
  langPairCode,
  languageCode,
}: {
  keyword: string;
  langPairCode: LanguagePairCode;
  languageCode: LanguageCode;
}): void => {
  const { userLevel, userPronunciationLevel } = getLevelsOfPairForAnalyticsEvent(langPairCode);
  const properties = {
    language: languageCode,
    languageLevel: userPronunciationLevel,
    languagePair: langPairCode,
    'search query': keyword,
    userLevel,
  };
  analytics.track('Explore - Search Conducted', properties);
  // A space anywhere counts, so an untrimmed 'dog ' would be recorded just like 'hot dog'.
  if (languageCode === getKnownLanguage(langPairCode) && keyword.includes(' ')) {
    analytics.track('Explore - Search With Spaces Conducted in Known Language', properties);
  }
};
