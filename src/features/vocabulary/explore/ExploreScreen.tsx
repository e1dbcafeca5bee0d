/*
 * Lays out the search screen: header, language tabs, search bar and the results below them. All
 * search state comes from useWordSearch, run with the explore machine, and the parts under it only
 * read that state and send events back. Results appear as words or as sentences depending on the
 * mode, and each view offers a switch to the other. Leaving the screen resets the search.
 */
import { useNavigation } from '@react-navigation/native';
import type { LanguagePairCode } from '@tavrel/models';
import { getKnownLanguage } from '@tavrel/models/languages';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { LanguageTabs } from '#/ui-kit/LanguageTabs';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';
import { ExploreAndSiliLoadErrorContent } from './ExploreAndSiliLoadErrorContent';
import { ExploreSentenceContent } from './ExploreSentenceContent';
import { ExploreWordContent } from './ExploreWordContent';
import { LoadingView } from './LoadingView';
import { exploreMachine, type SearchMode } from './searchMachine';
import { useWordSearch, type WordSearch } from './useWordSearch';
import { WordSearchBar } from './WordSearchBar';

type ContentProps = { langPairCode: LanguagePairCode; search: WordSearch };

const ExploreContent = ({ langPairCode, search }: ContentProps) => {
  const { keyword, lookupWords, mode, selectedLanguage, send, sentenceWords } = search;
  // Loading and failure are checked before the mode, so either replaces both kinds of results.
  if (search.isLoading) return <LoadingView text={t('EXPLORE.Searching')} />;
  if (search.hasLoadError) return <ExploreAndSiliLoadErrorContent style={styles.loadError} />;

  // Returns a press handler rather than acting at once. The mode has to be set before SEARCH is
  // sent, so that the same keyword is looked up in the new mode.
  const show = (nextMode: SearchMode) => () => {
    send({ type: 'SET_MODE', mode: nextMode });
    send({ type: 'SEARCH', keyword });
  };
  // Each view also learns whether the other has something to show. The double negation makes a
  // list that is undefined and one that is empty both count as false. In the sentence view, the
  // index of the pressed row goes out with OPEN_SENTENCE, and loadingSearchWordItemIndex comes
  // back from the search to the list.
  return mode === 'word' ? (
    <ExploreWordContent
      lookupWords={lookupWords}
      keyword={keyword}
      hasSentences={!!sentenceWords?.length}
      selectedLanguage={selectedLanguage}
      navigateToCreateFlashcard={(chosen) => send({ type: 'OPEN_WORD_ENTRY', ...chosen })}
      onCustomTranslationButtonPressed={search.openCustomTranslation}
      onLearnFromSentencePressed={show('sentence')}
    />
  ) : (
    <ExploreSentenceContent
      sentenceWords={sentenceWords}
      keyword={keyword}
      langPairCode={langPairCode}
      selectedLanguage={selectedLanguage}
      loadingSearchWordItemIndex={search.loadingSearchWordItemIndex}
      hasAddAWordTranslations={!!lookupWords?.length}
      navigateToSentencePicker={(word, loadingSearchWordItemIndex) =>
        send({ type: 'OPEN_SENTENCE', loadingSearchWordItemIndex, word })
      }
      onCreateWordOnlyPress={show('word')}
      onCustomTranslationButtonPressed={search.openCustomTranslation}
    />
  );
};

const Explore = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const search = useWordSearch(exploreMachine, langPairCode);
  const { isEnabled, resetSearch, send } = search;

  // addListener returns its own unsubscribe function, and returning that from the effect removes
  // the old listener when the pair changes or the screen unmounts.
  useEffect(
    () =>
      navigation.addListener('blur', () => {
        resetSearch();
        // Comes after the reset, so the next visit starts with an empty search on the known
        // language's tab.
        send({ type: 'SET_LANGUAGE', languageCode: getKnownLanguage(langPairCode) });
      }),
    [langPairCode, navigation],
  );

  // The bottom inset is added as padding so that content stays clear of the system's area at the
  // screen edge. The title asks for a choice of translation once there are results.
  return (
    <View style={[styles.screen, { paddingBottom: bottom }]} {...testIdProps('ExploreScreen')}>
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="Explore"
        text={t(search.hasResults ? 'CHOOSE_A_TRANSLATION' : 'EXPLORE.Header')}
        onBackOrCrossButtonPressed={() => {
          // Going back is ignored while the search is not enabled.
          if (isEnabled) navigationApi.goBack();
        }}
      />
      <LanguageTabs
        langPairCode={langPairCode}
        selectedLanguageCode={search.selectedLanguage}
        onTabChanged={search.changeLanguage}
      />
      <View style={styles.searchBar}>
        <WordSearchBar search={search} />
      </View>
      <ExploreContent langPairCode={langPairCode} search={search} />
    </View>
  );
};

/** Finds words, and sentences that contain them, in either language of the pair. */
export const ExploreScreen = () => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // The key remounts the whole screen when the pair changes, so no keyword, result or selected
  // language of the old pair is carried over. Without a pair nothing is drawn, which lets Explore
  // rely on having one.
  return langPairCode ? <Explore key={langPairCode} langPairCode={langPairCode} /> : null;
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  searchBar: { padding: 20 },
  loadError: { marginVertical: verticalScale(109) },
});
