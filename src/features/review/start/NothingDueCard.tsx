/*
 * Tells a learner with no cards to review what to do next. It first asks, through
 * useAreCardsSuspended, whether cards are suspended, and shows the fetching card until that is
 * known. The answer then picks the texts and the button's action together.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { ReviewStaticSVG } from '#/ui-kit/drawings/ReviewStaticSVG';
import { getBoldFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { FetchingCard } from './FetchingCard';
import { reviewCardStyles } from './reviewCardStyles';
import { useAreCardsSuspended } from './useAreCardsSuspended';

type Props = {
  langPairCode: LanguagePairCode;
  onCreate: () => void;
  onOpenSettings: () => void;
};

/** All is reviewed, or the learner has suspended what there is. */
export const NothingDueCard = ({ langPairCode, onCreate, onOpenSettings }: Props) => {
  const areSuspended = useAreCardsSuspended(langPairCode);
  // This has to come before the choice of texts: undefined is falsy too and would briefly show the
  // wrong card.
  if (areSuspended === undefined) return <FetchingCard error={false} />;
  // One stem serves the title, the body and the button. If cards are suspended, the button reads
  // STATIC_CARD_SUSPENDED.button and must run onOpenSettings, so keep both choices on the same
  // condition.
  const texts = areSuspended ? 'STATIC_CARD_SUSPENDED' : 'STATIC_CARD_CREATE';
  return (
    <View style={reviewCardStyles.face}>
      <ReviewStaticSVG style={reviewCardStyles.picture} />
      <View style={[reviewCardStyles.foot, reviewCardStyles.block]}>
        <Text accessibilityRole="header" style={styles.title}>
          {t(`${texts}.title`)}
        </Text>
        <Text style={[reviewCardStyles.body, styles.body]}>{t(`${texts}.body`)}</Text>
        <TavrelButton
          size="big"
          text={t(`${texts}.button`)}
          onPress={areSuspended ? onOpenSettings : onCreate}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { ...getBoldFontForSize(20), color: palette.shark, textAlign: 'center' },
  body: { marginTop: 8, marginBottom: 24 },
});
