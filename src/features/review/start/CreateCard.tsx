import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { ReviewStaticSVG } from '#/ui-kit/drawings/ReviewStaticSVG';
import { getBoldFontForSize, getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { reviewCardStyles } from './reviewCardStyles';

/** Nothing is due. */
export const CreateCard = ({ onCreate }: { onCreate: () => void }) => (
  <View style={reviewCardStyles.face}>
    <ReviewStaticSVG style={reviewCardStyles.picture} />
    <View style={[reviewCardStyles.foot, styles.block]}>
      <Text style={styles.title}>{t('STATIC_CARD_CREATE.title')}</Text>
      <Text style={styles.body}>{t('STATIC_CARD_CREATE.body')}</Text>
      <TavrelButton size="big" text={t('STATIC_CARD_CREATE.button')} onPress={onCreate} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  block: { width: '85%' },
  title: { ...getBoldFontForSize(20), color: palette.shark, textAlign: 'center' },
  body: {
    ...getMediumFontForSize(16),
    marginTop: 8,
    marginBottom: 24,
    color: palette.gunpowder,
    textAlign: 'center',
  },
});
