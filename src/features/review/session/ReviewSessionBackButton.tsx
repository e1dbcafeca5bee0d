/*
 * Draws the header pill that offers to pause a review or, while it is paused, to resume it. It
 * keeps no state and calls the same handler in both cases, so the caller decides what a press
 * means. The handler goes through useSingleTap, so that a quick second tap does not revert the
 * first.
 */
import { StyleSheet, Text, TouchableOpacity } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { useSingleTap } from '#/ui-kit/useSingleTap';

/**
 * wantsToEnd is true during the pause and selects the play icon.
 */
type Props = { onPress: () => void; wantsToEnd: boolean; disabled?: boolean };

/** Pauses the review, and goes on with it. */
export const ReviewSessionBackButton = ({ onPress, wantsToEnd, disabled = false }: Props) => (
  <TouchableOpacity
    accessibilityRole="button"
    disabled={disabled}
    onPress={useSingleTap(onPress)}
    style={styles.pill}
  >
    <Icon name={wantsToEnd ? 'play' : 'pause'} size={30} />
    <Text style={styles.text}>
      {wantsToEnd ? t('REVIEW_SESSION.RESUME') : t('REVIEW_SESSION.PAUSE')}
    </Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingRight: 12,
    backgroundColor: getColorWithAlpha(palette.white, 0.57),
    borderRadius: 20,
  },
  text: { marginLeft: 6, color: palette.shark, fontFamily: config.font_medium, fontSize: 18 },
});
