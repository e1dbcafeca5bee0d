/*
 * Lists words that sentences contain under a heading, up to a fixed number of rows. If there are
 * more, the rest are left out and an info card below asks for a narrower search. A pressed row
 * reports its word and index, and the same index, handed in as `loadingSearchWordItemIndex`, marks
 * the row that shows progress. The list does not scroll by itself; that is up to its parent.
 */
import type { LanguageCode, LanguagePairCode, SearchWord } from '@tavrel/models';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { EXPLORE_MAX_SEARCH_RESULTS } from '#/platform/constants';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { InfoItem } from '#/ui-kit/InfoItem';
import { palette } from '#/ui-kit/palette';
import { SearchWordItem } from './SearchWordItem';

type Props = {
  searchWords: SearchWord[];
  /**
   * Reaches the rows through `...search`, together with the two language codes. A new prop that
   * the component does not take out by name would go to the rows too.
   */
  keyword: string;
  selectedLanguageCode: LanguageCode;
  userLanguagePairCode: LanguagePairCode;
  /** The row whose sentences are on their way. */
  loadingSearchWordItemIndex?: number;
  /**
   * The index is also the word's place in `searchWords`, since the list is cut only at its end.
   */
  onSearchWordItemPressed: (word: SearchWord, index: number) => void;
  contentContainerStyle?: StyleProp<ViewStyle>;
};

/** As many words as a learner will read through; whoever wants others types more of the word. */
export const SearchWordsList = ({
  searchWords,
  loadingSearchWordItemIndex,
  onSearchWordItemPressed,
  contentContainerStyle,
  ...search
}: Props) => (
  <View style={[styles.list, contentContainerStyle]}>
    <Text accessibilityRole="header" style={styles.heading}>
      {t('AVAILABLE_SENTENCES')}
    </Text>
    {searchWords.slice(0, EXPLORE_MAX_SEARCH_RESULTS).map((word, index) => (
      <SearchWordItem
        {...search}
        // biome-ignore lint/suspicious/noArrayIndexKey: one word may come with several meanings
        key={index}
        word={word}
        isLoading={index === loadingSearchWordItemIndex}
        onPress={() => onSearchWordItemPressed(word, index)}
      />
    ))}
    {searchWords.length > EXPLORE_MAX_SEARCH_RESULTS ? (
      <InfoItem text={t('EXPLORE.Result.RefineSearch')} />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    alignItems: 'center',
    gap: 10,
    marginTop: 17,
    paddingVertical: 20,
    backgroundColor: palette.light_grey,
  },
  heading: { color: palette.shark, fontFamily: config.font_medium, fontSize: 18 },
});
