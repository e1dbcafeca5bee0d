/*
 * Lets the learner look up a word in a chosen language and shows what came of it. One search
 * object from useWordSearch holds the keyword, language, results and status, and the tabs, the
 * search bar and the content share it. The tabs and the bar stay mounted while the content below
 * them changes between loading, error and results.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { LanguageTabs } from '#/ui-kit/LanguageTabs';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { ExploreAndSiliLoadErrorContent } from '../explore/ExploreAndSiliLoadErrorContent';
import { LoadingView } from '../explore/LoadingView';
import { seeItLearnItMachine } from '../explore/searchMachine';
import { useWordSearch, type WordSearch } from '../explore/useWordSearch';
import { WordSearchBar } from '../explore/WordSearchBar';
import { CompactSILIWordContent } from './CompactSILIWordContent';

/**
 * Loading is checked first, so a new search hides the error or the results of the one before it.
 * What remains is a search with results, one without, or none yet, which CompactSILIWordContent
 * tells apart.
 */
const SearchContent = ({ search }: { search: WordSearch }) => {
  if (search.isLoading) return <LoadingView text={t('EXPLORE.Searching')} />;
  if (search.hasLoadError) return <ExploreAndSiliLoadErrorContent style={styles.loadError} />;
  return (
    <CompactSILIWordContent
      lookupWords={search.lookupWords}
      keyword={search.keyword}
      selectedLanguage={search.selectedLanguage}
      navigateToCreateFlashcard={(chosen) => search.send({ type: 'OPEN_WORD_ENTRY', ...chosen })}
      onCustomTranslationButtonPressed={search.openCustomTranslation}
    />
  );
};

/** Looks up a word, and leads from its translation to flashcards. */
export const CompactSILI = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  // The language tabs and the translations work on this one search, so a change of tab reaches the
  // content through selectedLanguage.
  const search = useWordSearch(seeItLearnItMachine, langPairCode);
  return (
    <View style={styles.window}>
      <LanguageTabs
        langPairCode={langPairCode}
        selectedLanguageCode={search.selectedLanguage}
        onTabChanged={search.changeLanguage}
      />
      <View style={styles.field}>
        <Text style={styles.subtitle}>{t('SEE_IT_LEARN_IT.subtitle')}</Text>
        <WordSearchBar blurOnKeyboardDismiss search={search} />
      </View>
      <SearchContent search={search} />
    </View>
  );
};

const styles = StyleSheet.create({
  window: { flex: 1, width: '100%' },
  field: { paddingHorizontal: 20, paddingTop: 15 },
  subtitle: {
    marginBottom: 15,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    textAlign: 'center',
  },
  loadError: { marginVertical: verticalScale(109) },
});
