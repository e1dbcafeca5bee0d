/*
 * Lays out the image search: header, language tabs, the word or sentence, and a panel with search
 * bar, results and button. Nearly all state lives in `useAdvancedImageSearch`; the screen hands
 * its values and handlers to the parts below. Tabs, tapped words and the search bar all feed that
 * hook, whose pictures come back to the list. Pressing the button closes the screen and passes the
 * chosen pictures to the opener's callback.
 */
import type { AnySentence, Image, LanguagePairCode } from '@tavrel/models';
import { getLearnLanguage, isLanguageRTL } from '@tavrel/utils/languages';
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useModalApi } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config, scaleAmount } from '#/ui-kit/config';
import { LanguageTabs } from '#/ui-kit/LanguageTabs';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { moderateVerticalScale } from '#/ui-kit/scaling';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { TavrelSearchBar } from '#/ui-kit/TavrelSearchBar';
import { AdvancedImageSearchList } from './AdvancedImageSearchList';
import { SentenceOrWordView } from './SentenceOrWordView';
import type { WordToIllustrate } from './searchTexts';
import { useAdvancedImageSearch } from './useAdvancedImageSearch';

type AdvancedImageSearchParams = {
  /** The opener shows them already. */
  imagesToExclude?: readonly Image[];
  /**
   * Names both languages, the known one first: in 'en-US_es-MX' the learner knows English and
   * learns Spanish.
   */
  langPairCode: LanguagePairCode;
  /**
   * Receives the pictures in the order they were tapped, not the order on the screen.
   */
  onImagesSelected: (images: Image[]) => void;
  /**
   * When given, its words are shown for tapping; `word` is still what the default search uses.
   */
  sentence?: AnySentence;
  word: WordToIllustrate;
};

type Props = {
  navigation: { goBack: () => void };
  route: { params: AdvancedImageSearchParams };
};

/**
 * Engine names are lower-case values such as 'google', shown to the learner as 'Google'. An empty
 * text stays empty.
 */
const capitalize = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

/** Searches the web for pictures of a word or sentence; up to four go back to the opener. */
export const AdvancedImageSearchScreen = ({ navigation, route: { params } }: Props) => {
  const { imagesToExclude = [], langPairCode, onImagesSelected, sentence, word } = params;
  const insets = useSafeAreaInsets();
  const { closeModal, currentModal } = useModalApi();
  // Called once here, so that the words, the search bar, the list and the button all work on the
  // same search.
  const search = useAdvancedImageSearch({ imagesToExclude, langPairCode, sentence, word });
  const { images, isLoading, selectedImages, searched } = search;
  // Tells about the learned language whichever tab is open. The search bar and the word view must
  // therefore also check that the tab is 'LEARN' before they turn the direction round.
  const isRTLLanguage = isLanguageRTL(getLearnLanguage(langPairCode));

  // With the error report open, the first press closes just that, and a second one leaves the
  // screen.
  const goBack = () => {
    if (currentModal === 'ReportError') closeModal();
    else navigation.goBack();
  };

  const submit = () => {
    // `selectedImages` belongs to the render in which the button was pressed, so leaving first
    // does not change what the opener gets. The button is disabled while nothing is chosen, so the
    // list is not empty.
    navigation.goBack();
    onImagesSelected(selectedImages);
  };

  // The line above the pictures names `searched`, not the text in the bar, because the bar may
  // hold words that were typed but not submitted. The bar shows its error state only once loading
  // has ended without pictures, otherwise it would flash at the start of a search.
  return (
    <KeyboardAvoidingView
      behavior={config.isAndroid ? 'height' : 'padding'}
      keyboardVerticalOffset={moderateVerticalScale(-140, 0.2)}
      style={styles.screen}
    >
      <MainHeader
        backgroundColor={palette.white}
        onBackOrCrossButtonPressed={goBack}
        showCrossButton
        text={t('IMAGE_PICKER_ADVANCED_IMAGE_SEARCH.title')}
      />
      <LanguageTabs
        isLearnLanguageFirst
        langPairCode={langPairCode}
        onTabChanged={search.onTabChanged}
        style={styles.tabs}
      />
      <ScrollView style={styles.words}>
        <SentenceOrWordView
          {...search.wordHandlers}
          isRTLLanguage={isRTLLanguage}
          selectedLanguageType={search.languageType}
          sentence={sentence}
          word={word}
        />
      </ScrollView>
      <View style={[styles.panel, { paddingBottom: PANEL_PADDING + insets.bottom }]}>
        <View style={styles.searchBar}>
          <TavrelSearchBar
            isError={images.length === 0 && !isLoading}
            isLoading={isLoading}
            isRTLLanguage={search.languageType === 'LEARN' && isRTLLanguage}
            onClearText={search.onSearchBarCleared}
            onFocus={search.onSearchBarFocus}
            onSubmit={search.onSearchBarSubmit}
            onTextChanged={search.onSearchBarTextChanged}
            placeholder={t('IMAGE_PICKER_ADVANCED_IMAGE_SEARCH.search_bar.placeholder')}
            text={search.searchBarText}
          />
        </View>
        <Text ellipsizeMode="tail" numberOfLines={2} style={styles.results}>
          {t('IMAGE_PICKER_SEARCH_ENGINE_RESULTS', {
            searchEngine: capitalize(searched.engine),
            word: searched.text,
          })}
        </Text>
        <AdvancedImageSearchList
          images={images}
          isLoading={isLoading}
          isNewSearch={search.isNewSearch}
          onEndReached={search.runLoadMoreImagesSearch}
          onSelectIndex={search.onSelectIndex}
          selectedSearchImageIndexes={search.selectedIndexes}
        />
        <TavrelButton
          containerStyle={styles.button}
          disabled={selectedImages.length === 0}
          onPress={submit}
          size="big"
          text={t('IMAGE_PICKER_SELECT_IMAGE', { count: selectedImages.length })}
        />
      </View>
    </KeyboardAvoidingView>
  );
};

/**
 * Space below the button before the device's own inset is added: 16 with no inset, 50 with an
 * inset of 34.
 */
const PANEL_PADDING = 16;

/**
 * `words` takes the height that the panel leaves over and scrolls within it, so a long sentence
 * does not push the search bar or the button off the screen.
 */
const styles = StyleSheet.create({
  screen: {
    width: config.device_width,
    height: config.device_height,
    backgroundColor: palette.white,
  },
  tabs: { borderBottomColor: palette.alto, borderBottomWidth: 1 },
  words: { flex: 1 },
  panel: { alignItems: 'center', paddingTop: 16, backgroundColor: palette.catskill_white },
  searchBar: { alignSelf: 'stretch', paddingHorizontal: 20 },
  results: {
    alignSelf: 'stretch',
    marginHorizontal: 26,
    marginVertical: 8,
    color: config.color_grey,
    fontFamily: config.font,
    fontSize: 12 * scaleAmount,
  },
  button: { width: '70%', marginTop: 16 },
});
