import type { LanguagePairCode } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';

/** The guide leaves it to its opener where a chosen topic leads. */
export const openGrammarGuide = (langPairCode: LanguagePairCode): void =>
  navigationApi.navigate('GrammarGuide', {
    langPairCode,
    onTopicSelect: (topic) => navigationApi.navigate('GrammarGuideTopicDetail', { topic }),
  });
