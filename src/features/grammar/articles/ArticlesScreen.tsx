/*
 * Lists articles from the remote config as cards that open their links. The list is read once
 * after the first render and kept in the screen's state, which also tells loading from having
 * nothing to show. Until there are articles, a message in the middle takes the place of the list.
 */
import { readableItems } from '@tavrel/models/readableItems';
import { useEffect, useState } from 'react';
import {
  ActivityIndicator,
  FlatList,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { z } from 'zod';
import { leaveRoute } from '#/navigation/leaveRoute';
import { openUrl } from '#/platform/appLifecycle';
import { firebaseApp } from '#/services/firebaseApp';
import { logFailure } from '#/services/logFailure';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { MainHeader } from '#/ui-kit/MainHeader';
import { NotchAwareFullView } from '#/ui-kit/NotchAwareFullView';
import { palette } from '#/ui-kit/palette';
import { legible, scale, verticalScale } from '#/ui-kit/scaling';

/**
 * All three texts are required: the card shows the title and the description, and a tap opens the
 * url.
 */
const ArticleSchema = z.object({ title: z.string(), description: z.string(), url: z.string() });
type Article = z.infer<typeof ArticleSchema>;

/**
 * Opening may fail after the tap has been handled, so the rejection is caught and logged here; the
 * screen stays as it is.
 */
const ArticleCard = ({ title, description, url }: Article) => (
  <TouchableOpacity
    accessibilityRole="link"
    onPress={() => openUrl(url).catch((error) => logFailure('The article did not open', error))}
    style={styles.card}
  >
    <Text style={styles.title}>{title}</Text>
    <Text style={styles.description}>{description}</Text>
    <Text style={styles.more}>{t('ARTICLES.readMore')}</Text>
  </TouchableOpacity>
);

/** What the makers have written about learning with the app. */
export const ArticlesScreen = () => {
  // Undefined means not read yet, an empty list means that there are no articles. The render below
  // depends on this difference.
  const [articles, setArticles] = useState<Article[]>();

  // The empty dependency list makes this run when the screen mounts, so a config that changes
  // later shows when the screen is mounted anew.
  useEffect(() => {
    setArticles(readableItems(ArticleSchema).parse(firebaseApp.getRemoteConfigList('articles')));
  }, []);

  // An undefined and an empty list both lead to the message, but the spinner and the loading text
  // are for the undefined one. In the list, title and url together make the key, so two entries
  // may share one of them but not both.
  return (
    <NotchAwareFullView backgroundColor={config.color_light_grey}>
      <MainHeader
        showBackButton
        backgroundColor={palette.light_grey}
        routeName="Articles"
        text={t('ARTICLES.navHeaderTitle')}
        useInsets={false}
        onBackOrCrossButtonPressed={() => {
          // Has to name the same route as the header's routeName above.
          leaveRoute('Articles');
        }}
      />
      {articles?.length ? (
        <FlatList
          data={articles}
          keyExtractor={({ title, url }) => title + url}
          showsVerticalScrollIndicator={false}
          style={styles.list}
          contentContainerStyle={styles.listContent}
          renderItem={({ item }) => <ArticleCard {...item} />}
        />
      ) : (
        <View style={styles.message}>
          {articles ? null : <ActivityIndicator size="large" color={palette.pastel_green} />}
          <Text style={styles.description}>
            {t(articles ? 'ARTICLES.noArticlesMessage' : 'ARTICLES.loading')}
          </Text>
        </View>
      )}
    </NotchAwareFullView>
  );
};

/**
 * Before scaling, a card's 335 and the padding of 20 on both sides make 375. The description style
 * also serves the message shown in place of the list.
 */
const styles = StyleSheet.create({
  list: { flex: 1, paddingHorizontal: scale(20) },
  listContent: { gap: verticalScale(20), paddingTop: verticalScale(20), paddingBottom: 40 },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 32 },
  card: {
    width: scale(335),
    gap: verticalScale(10),
    padding: scale(16),
    borderColor: palette.grey_200,
    borderRadius: 9,
    borderWidth: 1,
    backgroundColor: getColorWithAlpha(palette.white, 0.95),
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: scale(14),
    textTransform: 'uppercase',
  },
  description: {
    color: palette.shark,
    fontFamily: config.font,
    fontSize: scale(16),
    lineHeight: 24,
  },
  more: { color: palette.royal_blue, fontFamily: config.font_bold, fontSize: legible(scale(12)) },
});
