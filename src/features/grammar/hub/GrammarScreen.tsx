/*
 * Shows the hub from which a learner opens sentence sets, the grammar guide, articles, topics and
 * other practice. The outer component reads the language pair and the loading state from the
 * store, draws the header and holds the tiles back until loading is over. The inner one combines
 * store data, a remote flag and language support to decide which cards appear. Taps lead on
 * through the navigation helpers, and a caller may replace the back action through the route
 * parameters.
 */
import { useFocusEffect } from '@react-navigation/native';
import type { LanguagePairCode } from '@tavrel/models';
import { isSupportedGrammarGuideLanguage } from '@tavrel/models/sentenceGrammar';
import { useCallback } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { leaveRoute } from '#/navigation/leaveRoute';
import { navigationApi } from '#/navigation/navigationApi';
import { trackTopicsTileTapped } from '#/services/homeTrackers';
import { getAreCustomSentencesEnabled } from '#/services/remoteConfigFlags';
import { useGetTopicIds } from '#/services/topics/useGetTopicIds';
import { EMPTY_BASE_VOCAB_SETS_DATA } from '#/state/learn';
import {
  selectBaseVocabSetsData,
  selectFrequencyMixedWords,
  selectIsLoadingLearnData,
  selectShouldUserSeeBasicVocabSets,
} from '#/state/learnSelectors';
import { vocabAndGrammarScreenFocused } from '#/state/main';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { updateHasAccessedOrDismissedGrammarGuideFeature } from '#/state/userAppDataMarks';
import { t } from '#/texts/i18n';
import { LoadingScreen } from '#/ui-kit/LoadingScreen';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullViewWithBackgroundShape } from '#/ui-kit/NotchAwareFullViewWithBackgroundShape';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import {
  getGrammarArticlesForCurrentLanguage,
  selectIsSomeGrammarArticleUnreadForCurrentLanguage,
} from '../articles/grammarArticles';
import { openGrammarGuide } from '../openGrammarGuide';
import {
  AddYourContentCard,
  EverydayTopicsCard,
  ExploreCard,
  GrammarArticlesTile,
  GrammarGuideTile,
  SentencesCard,
} from './hubCards';
import { OnlineCoachingTile } from './OnlineCoachingTile';

/**
 * Overrules the topics hook: for en-US_he-IL the tile stays hidden even when shouldShowTopics is
 * true.
 */
const pairsWithoutTopics: readonly LanguagePairCode[] = ['en-US_en-US', 'en-US_he-IL'];

/**
 * A component of its own, so its hooks run only once a language pair is known and loading has
 * ended. Inside GrammarScreen they would have to stand above the early return, where the pair may
 * still be missing.
 */
const Tiles = ({ langPairCode }: { langPairCode: LanguagePairCode }) => {
  // Without the fallback, destructuring would throw when the selector has no sets to give.
  const { incompleteSets, totalIncompleteSetCount } =
    useSelector(selectBaseVocabSetsData) ?? EMPTY_BASE_VOCAB_SETS_DATA;
  const seesBasicSets = useSelector(selectShouldUserSeeBasicVocabSets);
  // A missing list and an empty one both count as no mixed words.
  const hasMixedWords = Boolean(useSelector(selectFrequencyMixedWords)?.length);
  // Read even when the articles tile ends up hidden, since hooks must run in the same order on
  // each render and cannot move into the condition below.
  const hasUnreadArticle = useSelector(selectIsSomeGrammarArticleUnreadForCurrentLanguage);
  const { shouldShowTopics, topicIds } = useGetTopicIds({ langPairCode });
  // Props common to the cards, spread first so that a prop written after the spread wins.
  const card = { langPairCode, style: styles.tile };

  // The order of the children is the order on screen. The sentence card has two independent
  // reasons to appear: basic sets the learner is meant to see, or mixed words. The count belongs
  // to the first reason only, so an advanced learner with 3 incomplete sets and one mixed word
  // gets the card with no count, and with no mixed word gets no card.
  return (
    <ScrollView style={styles.list} contentContainerStyle={styles.listContent}>
      {(seesBasicSets && incompleteSets.length > 0) || hasMixedWords ? (
        <SentencesCard
          {...card}
          remainingCount={seesBasicSets ? totalIncompleteSetCount : undefined}
          onPress={() => navigationApi.navigate('VocabAndGrammar')}
        />
      ) : null}
      <ExploreCard {...card} onPress={() => navigationApi.navigate('Explore')} />
      {isSupportedGrammarGuideLanguage(langPairCode) ? (
        <GrammarGuideTile
          {...card}
          onPress={() => {
            // The guide opens before the mark is updated, and both happen only on a tap; merely
            // showing the tile records nothing.
            openGrammarGuide(langPairCode);
            updateHasAccessedOrDismissedGrammarGuideFeature();
          }}
        />
      ) : null}
      {getAreCustomSentencesEnabled() ? (
        <AddYourContentCard
          {...card}
          onPress={() => navigationApi.navigate('CustomSentenceScreen', { langPairCode })}
        />
      ) : null}
      {getGrammarArticlesForCurrentLanguage().length > 0 ? (
        <GrammarArticlesTile
          {...card}
          hasNewIndicator={hasUnreadArticle}
          onPress={() => navigationApi.navigate('GrammarArticles')}
        />
      ) : null}
      {shouldShowTopics && !pairsWithoutTopics.includes(langPairCode) ? (
        <EverydayTopicsCard
          {...card}
          onPress={() => {
            // Passes on the topic ids already fetched here, so the next screen receives the same
            // list this tile was based on. Tracking follows the navigation call and counts taps,
            // not views.
            navigationApi.navigate('Topics', { langPairCode, topicIds });
            trackTopicsTileTapped();
          }}
        />
      ) : null}
      <View style={styles.coaching}>
        <OnlineCoachingTile />
      </View>
    </ScrollView>
  );
};

/** Every way of learning from sentences. */
export const GrammarScreen = ({ route }: { route: { params?: { onBack?: () => void } } }) => {
  const langPairCode = useSelector(selectUserLanguagePairCode);
  const isLoading = useSelector(selectIsLoadingLearnData);
  // Both params and onBack are optional; if either is missing, this is undefined and the header
  // falls back to the default way out.
  const onBack = route.params?.onBack;

  useFocusEffect(
    useCallback(() => {
      // Runs each time the screen gains focus, not just on mounting, so coming back from a tile
      // dispatches it again. The empty dependency list of useCallback keeps the function identical
      // between renders; a new function each time would make the effect run again on each render
      // while focused.
      store.dispatch(vocabAndGrammarScreenFocused());
    }, []),
  );

  // Placed after the hooks, because returning before one of them would change their number between
  // renders. It also narrows the type, so Tiles can rely on having a pair.
  if (!langPairCode) return null;
  return (
    <NotchAwareFullViewWithBackgroundShape
      backgroundColor={palette.catskill_white}
      bottomNotchBackgroundColor={palette.catskill_white}
      testId="GrammarScreen"
      topNotchBackgroundColor={palette.white}
    >
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="Grammar"
        text={t('GRAMMAR')}
        useInsets={false}
        onBackOrCrossButtonPressed={() => {
          // A given onBack replaces the default entirely: leaveRoute is not called as well, so the
          // callback has to do the leaving itself.
          if (onBack) onBack();
          else leaveRoute('Grammar');
        }}
      />
      {isLoading ? <LoadingScreen /> : <Tiles langPairCode={langPairCode} />}
    </NotchAwareFullViewWithBackgroundShape>
  );
};

/**
 * The gap below a card belongs to the style handed to that card, so a tile left out by its
 * condition leaves no empty space. The flex value lets the list fill the height remaining under
 * the header and scroll within it.
 */
const styles = StyleSheet.create({
  list: { flex: 1 },
  listContent: { paddingRight: 10, paddingVertical: verticalScale(10) },
  tile: { marginBottom: 10 },
  coaching: { width: '100%', padding: 10 },
});
