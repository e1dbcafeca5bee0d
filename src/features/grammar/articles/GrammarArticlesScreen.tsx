/*
 * Shows the grammar articles of the learner's current language pair as tiles. The articles are
 * fetched during each render, while the ids of those already read come from the store. A tap goes
 * to onGrammarArticleTapped, which opens the article and may add its id to the read ones; that
 * change renders the screen again and the tile loses its mark.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { leaveRoute } from '#/navigation/leaveRoute';
import { selectUserLanguagePreferences } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { GrammarArticleCard } from './GrammarArticleCard';
import { getGrammarArticlesForCurrentLanguage, onGrammarArticleTapped } from './grammarArticles';

export const GrammarArticlesScreen = () => {
  // Undefined while there are no preferences or nothing has been read; each article then counts as
  // unread.
  const read = useSelector(selectUserLanguagePreferences)?.readGrammarArticles;

  return (
    <NotchAwareFullView
      backgroundColor={palette.light_paper_white}
      topNotchBackgroundColor={palette.white}
    >
      <MainHeader
        showBackButton
        backgroundColor={palette.white}
        routeName="GrammarArticles"
        text={t('GRAMMAR_ARTICLES')}
        useInsets={false}
        onBackOrCrossButtonPressed={() => {
          // Has to name the same route as the header's routeName above.
          leaveRoute('GrammarArticles');
        }}
      />
      <View style={styles.list}>
        {getGrammarArticlesForCurrentLanguage().map((article) => (
          <GrammarArticleCard
            key={article.id}
            article={article}
            isRead={read?.includes(article.id) ?? false}
            onPress={() => onGrammarArticleTapped(article)}
          />
        ))}
      </View>
    </NotchAwareFullView>
  );
};

const styles = StyleSheet.create({
  list: { gap: verticalScale(15), marginHorizontal: scale(15), marginTop: verticalScale(15) },
});
