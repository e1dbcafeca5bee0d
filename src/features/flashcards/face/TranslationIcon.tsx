/*
 * Dresses RoundCardButton as the translation button. Its size and drawing go through
 * verticalScale, as the microphone button's do, but it is a little smaller: 38 against 42.
 */
import { t } from '#/texts/i18n';
import { TranslationIconSvg } from '#/ui-kit/drawings/TranslationIconSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { RoundCardButton } from './RoundCardButton';

export const TranslationIcon = ({ onPress }: { onPress: () => void }) => (
  <RoundCardButton
    accessibilityLabel={t('REVIEW_CARD_SEE_TRANSLATION')}
    color={palette.light_warm_blue}
    onPress={onPress}
    shadowOpacity={0.2}
    size={verticalScale(38)}
  >
    <TranslationIconSvg width={verticalScale(23)} height={verticalScale(23)} />
  </RoundCardButton>
);
