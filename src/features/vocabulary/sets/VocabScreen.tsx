/*
 * Offers up to two cards, each of which only navigates: one to the word sets, one to the word
 * search. The first appears when the learner should see sets and at least one is incomplete; the
 * second is there whenever loading is over. The header's back button calls the `onBack` from the
 * route's params if there is one, and otherwise goes back in the navigation.
 */
import { StyleSheet, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { vocabScreenFocused } from '#/state/main';
import { t } from '#/texts/i18n';
import { colorNames } from '#/ui-kit/colorNames';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullViewWithBackgroundShape } from '#/ui-kit/NotchAwareFullViewWithBackgroundShape';
import { palette } from '#/ui-kit/palette';
import { useVocabSets } from './useVocabSets';
import { WordLookUpCard, WordSetsCard } from './vocabCards';

/** The two ways to new words: lists to work through, and a search. */
export const VocabScreen = ({ route }: { route?: { params?: { onBack?: () => void } } }) => {
  // Passes the same action as VocabSetsScreen, whereas VocabAndGrammarScreen has its own. The list
  // only decides whether the sets card appears; the number on it is the total.
  const { incompleteSets, isLoading, langPairCode, shouldSeeSets, totalIncompleteSetCount } =
    useVocabSets(vocabScreenFocused);
  if (!langPairCode) return null;
  return (
    <NotchAwareFullViewWithBackgroundShape
      backgroundColor={colorNames.catskill_white}
      topNotchBackgroundColor={palette.white}
      testId="VocabScreen"
    >
      <MainHeader
        backgroundColor={palette.white}
        routeName="Vocab"
        showBackButton
        text={t('WORDS')}
        useInsets={false}
        onBackOrCrossButtonPressed={route?.params?.onBack ?? navigationApi.goBack}
      />
      {isLoading ? (
        <LoadingScreen style={styles.loading} />
      ) : (
        <View style={styles.cards}>
          {shouldSeeSets && incompleteSets.length > 0 ? (
            <WordSetsCard
              langPairCode={langPairCode}
              remainingCount={totalIncompleteSetCount}
              onPress={() => navigationApi.navigate('VocabSets')}
            />
          ) : null}
          <WordLookUpCard
            langPairCode={langPairCode}
            onPress={() => navigationApi.navigate('SeeItLearnIt')}
          />
        </View>
      )}
    </NotchAwareFullViewWithBackgroundShape>
  );
};

/**
 * `height` is left undefined so that `flex` alone sizes the loading view.
 */
const styles = StyleSheet.create({
  loading: { flex: 1, height: undefined },
  // The cards' square ends lie beyond the edge.
  cards: { gap: 15, padding: 20, paddingLeft: 0 },
});
