/*
 * Draws a card with a picture on top and, at its foot, a title, a text and a button that runs
 * onCreate. It keeps no state and leaves it to its caller when to show it.
 */
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { ReviewStaticSVG } from '#/ui-kit/drawings/ReviewStaticSVG';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { reviewCardStyles } from './reviewCardStyles';

/** Nothing is due. */
export const CreateCard = ({ onCreate }: { onCreate: () => void }) => (
  <View style={reviewCardStyles.face}>
    <ReviewStaticSVG style={reviewCardStyles.picture} />
    <View style={[reviewCardStyles.foot, reviewCardStyles.block]}>
      <Text style={styles.title}>{t('STATIC_CARD_CREATE.title')}</Text>
      <Text style={[reviewCardStyles.body, styles.body]}>{t('STATIC_CARD_CREATE.body')}</Text>
      <TavrelButton size="big" text={t('STATIC_CARD_CREATE.button')} onPress={onCreate} />
    </View>
  </View>
);

/**
 * The later style in an array wins, so body only adds its margins to reviewCardStyles.body, which
 * still gives the font and the colour.
 */
const styles = StyleSheet.create({
  title: { ...getBoldFontForSize(20), color: palette.shark, textAlign: 'center' },
  body: { marginTop: 8, marginBottom: 24 },
});
