/*
 * Draws a round close button whose colour, cross and placement the caller can adjust.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { getColorWithAlpha } from '#/ui-kit/getColorWithAlpha';
import { palette } from '#/ui-kit/palette';

type Props = {
  onPress: () => void;
  backgroundColor?: string;
  crossSize?: number;
  /**
   * Handed to the drawing only when set, and 0 counts as unset.
   */
  strokeWidth?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * The hit slop of 10 on each side makes the 34-wide disc respond over 54.
 */
export const LessonCloseButton = ({
  onPress,
  backgroundColor = getColorWithAlpha(palette.grey_200, 0.9),
  crossSize = 13,
  strokeWidth,
  style,
}: Props) => (
  <TouchableOpacity
    accessibilityLabel={t('CLOSE')}
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    style={[styles.disc, { backgroundColor }, style]}
  >
    <CrossmarkSVG
      width={crossSize}
      height={crossSize}
      stroke={palette.shark}
      {...(strokeWidth && { strokeWidth })}
    />
  </TouchableOpacity>
);

/**
 * The radius is half the side, so a caller changing the size through `style` must change it too.
 */
const styles = StyleSheet.create({
  disc: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    borderRadius: 17,
  },
});
