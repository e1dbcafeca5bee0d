/*
 * Draws a cross that stays visible but disabled without `onClose`. `hitSlop` extends the touch
 * area by 8 on each side without moving the layout.
 */
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { X } from './drawings/X';
import { verticalScale } from './scaling';

type Props = { onClose?: () => void; size?: number; style?: StyleProp<ViewStyle> };

export const CloseButton = ({ onClose, size = verticalScale(24), style }: Props) => (
  <TouchableOpacity
    accessibilityLabel={t('CLOSE')}
    accessibilityRole="button"
    disabled={!onClose}
    hitSlop={8}
    onPress={onClose}
    style={style}
  >
    <X width={size} height={size} />
  </TouchableOpacity>
);
