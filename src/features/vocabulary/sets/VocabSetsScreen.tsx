/*
 * Lists the incomplete sets for making flashcards, under a panel that counts the sets not listed
 * yet and a tile that celebrates a set, where these apply. The tile starts the animation, and the
 * list gets the same animated value, so both follow one movement. Loading, failure and an empty
 * list each replace the whole content, while the header stays.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadFailure } from '#/features/progress/LoadFailure';
import { navigationApi } from '#/navigation/navigationApi';
import { vocabScreenFocused } from '#/state/main';
import { t } from '#/texts/i18n';
import { globalStyles } from '#/ui-kit/globalStyles';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { palette } from '#/ui-kit/palette';
import { testIdProps } from '#/ui-kit/testIds';
import { BaseVocabSetCelebrationTile } from './BaseVocabSetCelebrationTile';
import { BaseVocabSetsList } from './BaseVocabSetsList';
import { NewGuidanceUnlockMoreSetsInfoItem } from './NewGuidanceUnlockMoreSetsInfoItem';
import { useSetCelebration } from './useSetCelebration';
import { useVocabSets } from './useVocabSets';
import { vocabSetsStyles } from './vocabSetsStyles';

/** The word sets, whose words become flashcards of their own. */
export const VocabSetsScreen = () => {
  // All hooks come before the return for a missing language pair, so that their order stays the
  // same between renders.
  const vocabSets = useVocabSets(vocabScreenFocused);
  const { dismissableVocabSet, incompleteSets, langPairCode, totalIncompleteSetCount } = vocabSets;
  const { animatedValue, animation } = useSetCelebration(dismissableVocabSet);
  const { bottom } = useSafeAreaInsets();
  if (!langPairCode) return null;

  // The total includes the sets that are listed. With 12 in total and 5 listed, the panel speaks
  // of 7 more; with 5 and 5 the difference is 0 and the panel is left out.
  const remaining = totalIncompleteSetCount - incompleteSets.length;
  const renderContent = () => {
    if (vocabSets.isLoading) return <LoadingScreen style={vocabSetsStyles.loading} />;
    if (vocabSets.hasFailed) {
      return (
        <LoadFailure buttonText="Try Again" color={palette.shark} onPress={vocabSets.tryAgain} />
      );
    }
    // Reached only when loading is over and has not failed, so the text can't flash up while sets
    // are on their way. VocabAndGrammarScreen turns to mixed words at this point instead.
    if (incompleteSets.length === 0) {
      return (
        <View style={styles.noSets}>
          <Text style={[globalStyles.text.p, styles.noSetsText]}>{t('NO_VOCAB_SETS')}</Text>
        </View>
      );
    }
    // The bottom inset is added to the padding, so an inset of 34 gives 54 and the last set can be
    // scrolled clear of the screen's edge. The list is told to hide its own note on further sets,
    // as the panel here already gives it.
    return (
      <ScrollView contentContainerStyle={[vocabSetsStyles.content, { paddingBottom: 20 + bottom }]}>
        {remaining > 0 ? (
          <NewGuidanceUnlockMoreSetsInfoItem remainingIncompleteSetCount={remaining} />
        ) : null}
        {dismissableVocabSet ? (
          <BaseVocabSetCelebrationTile
            animatedValue={animatedValue}
            animation={animation}
            dismissableVocabSet={dismissableVocabSet}
            langPairCode={langPairCode}
          />
        ) : null}
        <BaseVocabSetsList
          animatedValue={animatedValue}
          dismissableVocabSet={dismissableVocabSet}
          hideMoreSetsInfoItem
          incompleteBaseVocabSets={incompleteSets}
          isGrammarWorkflow={false}
          langPairCode={langPairCode}
          totalIncompleteSetCount={totalIncompleteSetCount}
        />
      </ScrollView>
    );
  };

  return (
    <View style={vocabSetsStyles.screen} {...testIdProps('VocabSetsScreen')}>
      <MainHeader
        backgroundColor={palette.white}
        routeName="VocabSets"
        showBackButton
        text={t('WORDS')}
        onBackOrCrossButtonPressed={navigationApi.goBack}
      />
      {renderContent()}
    </View>
  );
};

const styles = StyleSheet.create({
  noSets: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 30 },
  noSetsText: { textAlign: 'center' },
});
