/*
 * Chooses what the sentence search shows from the state of its results. Before a search there is a
 * prompt, with matches a list, and with none a message that depends on whether the word itself has
 * translations. It holds no state; presses go to the callbacks it is given.
 */
import type { LanguageCode, LanguagePairCode, SearchWord } from '@tavrel/models';
import { ScrollView, StyleSheet } from 'react-native';
import { t } from '#/texts/i18n';
import { ExploreNoResultsSVG } from '#/ui-kit/drawings/ExploreNoResultsSVG';
import { CreateWordOnlyFlashcardButton } from '../translations/creationButtons';
import { EmptyExploreContent } from './EmptyExploreContent';
import { NoResultsContent } from './NoResultsContent';
import { NoTranslationsContent, shortenTerm } from './NoTranslationsContent';
import { SearchWordsList } from './SearchWordsList';

type Props = {
  /**
   * Undefined means there is no search result yet, while an empty array means a search found
   * nothing. The two lead to different views.
   */
  sentenceWords?: SearchWord[];
  keyword: string;
  langPairCode: LanguagePairCode;
  selectedLanguage: LanguageCode;
  /**
   * Passed straight on to the list, to mark the row whose sentences are being loaded; undefined
   * when there is none.
   */
  loadingSearchWordItemIndex?: number;
  /** The dictionary knows the word, though no sentence has it. */
  hasAddAWordTranslations: boolean;
  /**
   * The index is the row's place in the list, which the caller keeps to show that row as loading.
   */
  navigateToSentencePicker: (word: SearchWord, index: number) => void;
  onCreateWordOnlyPress: () => void;
  onCustomTranslationButtonPressed: () => void;
};

export const ExploreSentenceContent = ({
  sentenceWords,
  keyword,
  langPairCode,
  selectedLanguage,
  loadingSearchWordItemIndex,
  hasAddAWordTranslations,
  navigateToSentencePicker,
  onCreateWordOnlyPress,
  onCustomTranslationButtonPressed,
}: Props) => {
  if (!sentenceWords) return <EmptyExploreContent />;
  if (sentenceWords.length > 0) {
    // With "handled", a tap on a row or button works at once while the keyboard is open, instead
    // of being spent on closing it.
    return (
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.column}>
        <CreateWordOnlyFlashcardButton onPress={onCreateWordOnlyPress} />
        <SearchWordsList
          searchWords={sentenceWords}
          keyword={keyword}
          selectedLanguageCode={selectedLanguage}
          userLanguagePairCode={langPairCode}
          loadingSearchWordItemIndex={loadingSearchWordItemIndex}
          onSearchWordItemPressed={navigateToSentencePicker}
        />
      </ScrollView>
    );
  }
  // If the word has translations, the learner is offered a flashcard of the word alone; if not,
  // the way on is to add a translation of their own. The keyword is shortened only for the
  // message, and NoTranslationsContent gets it in full.
  return hasAddAWordTranslations ? (
    <NoResultsContent
      errorText={t('EXPLORE.no_results.error')}
      text={t('EXPLORE.no_results.description', { term: shortenTerm(keyword) })}
      SVGComponent={ExploreNoResultsSVG}
      buttonText={t('CREATE_WORD_ONLY_FLASHCARD')}
      onButtonPress={onCreateWordOnlyPress}
    />
  ) : (
    <NoTranslationsContent
      keyword={keyword}
      onCustomTranslationButtonPressed={onCustomTranslationButtonPressed}
    />
  );
};

/**
 * Lets the content fill the scroll view when there are few rows, and still grow beyond it when
 * there are many.
 */
const styles = StyleSheet.create({ column: { flexGrow: 1 } });
