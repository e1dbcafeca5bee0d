/*
 * Draws a cross on a grey disc as a close button, by default in the top right corner of its
 * parent. The hit slop widens the touch area beyond the disc, from 32 to 52 across at the default
 * size.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { XMarkSvg } from './drawings/XMarkSvg';
import { palette } from './palette';
import { testIdProps } from './testIds';

type Props = {
  onPress: () => void;
  label?: string;
  size?: number;
  /**
   * Doesn't follow `size`, so a caller that changes one has to set the other to keep the
   * proportion.
   */
  crossSize?: number;
  /** Places it elsewhere than in the top right corner of its card. */
  style?: StyleProp<ViewStyle>;
  testId?: string;
};

/**
 * A given `style` replaces the corner placement as a whole, so it must bring its own position if
 * it needs one. It is applied last and can also override the disc.
 */
export const RoundCloseButton = ({
  onPress,
  label = t('CLOSE'),
  size = 32,
  crossSize = 14,
  style = styles.corner,
  testId,
}: Props) => (
  <TouchableOpacity
    accessibilityLabel={label}
    accessibilityRole="button"
    {...testIdProps(testId)}
    hitSlop={10}
    onPress={onPress}
    style={[styles.disc, { width: size, height: size, borderRadius: size / 2 }, style]}
  >
    <XMarkSvg size={crossSize} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  disc: { alignItems: 'center', justifyContent: 'center', backgroundColor: palette.grey_100 },
  corner: { position: 'absolute', top: 14, right: 14, zIndex: 1 },
});
