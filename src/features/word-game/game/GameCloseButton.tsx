/*
 * Draws the round cross that closes a game page; what closing means is left to the caller.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { palette } from '#/ui-kit/palette';

type Props = { onPress: () => void; style?: StyleProp<ViewStyle> };

/**
 * The caller's style comes last and so wins over the disc's own. The hitSlop widens the touch area
 * from 34 to 54 each way.
 */
export const GameCloseButton = ({ onPress, style }: Props) => (
  <TouchableOpacity
    accessibilityLabel={t('CLOSE')}
    accessibilityRole="button"
    hitSlop={10}
    onPress={onPress}
    style={[styles.disc, style]}
  >
    <CrossmarkSVG width={14} height={14} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  disc: {
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    width: 34,
    height: 34,
    backgroundColor: palette.grey_200,
    borderRadius: 17,
    opacity: 0.8,
  },
});
