/*
 * Draws one grammar article as a tile that can be tapped, with an icon, its title and subtitle,
 * and a mark while it is unread. It keeps no state: whether the article is read and what a tap
 * does both come from the parent.
 */
import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { CardItem } from '#/ui-kit/CardItem';
import { config } from '#/ui-kit/config';
import { GrammarArticleIconSvg } from '#/ui-kit/drawings/GrammarArticleIconSvg';
import { NewIndicator } from '#/ui-kit/NewIndicator';
import { legible, scale, verticalScale } from '#/ui-kit/scaling';
import type { GrammarArticle } from './grammarArticle';

type Props = {
  article: GrammarArticle;
  /**
   * Turned round for the indicator, which is visible while this is false.
   */
  isRead: boolean;
  onPress: () => void;
  /**
   * Comes after the card's own style, so its values win.
   */
  style?: ViewStyle;
};

/**
 * The texts take the room that the icon and the indicator leave, so a long title wraps instead of
 * pushing the indicator away.
 */
export const GrammarArticleCard = ({ article, isRead, onPress, style }: Props) => (
  <CardItem autoHeight onPress={onPress} style={[styles.card, style]} testId="GrammarTileCard">
    <View style={styles.row}>
      <GrammarArticleIconSvg />
      <View style={styles.texts}>
        <Text style={styles.title}>{article.title}</Text>
        <Text style={styles.subtitle}>{article.subtitle}</Text>
      </View>
      <NewIndicator visible={!isRead} style={styles.indicator} />
    </View>
  </CardItem>
);

/**
 * The indicator's radius is half of its side, 7.5 of 15, which makes it round; its negative right
 * offset moves it towards the card's edge.
 */
const styles = StyleSheet.create({
  card: { height: 'auto' },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: verticalScale(10),
  },
  texts: { flex: 1, marginLeft: scale(13), marginRight: scale(10) },
  title: {
    color: config.color_gunpowder,
    fontFamily: config.font_medium,
    fontSize: verticalScale(16),
  },
  subtitle: {
    color: config.color_light_grey_text,
    fontFamily: config.font,
    fontSize: legible(verticalScale(13)),
  },
  indicator: {
    top: verticalScale(7),
    right: -verticalScale(4),
    width: verticalScale(15),
    height: verticalScale(15),
    borderRadius: verticalScale(7.5),
  },
});
