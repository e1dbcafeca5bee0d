/*
 * Draws a close button whose measures all follow from `size`. Half of it is added as padding on
 * each side, so the touch area is twice as wide as the box: at the default 25 the padding is 12.5,
 * the touch area 50 and the cross 14.5. It is positioned absolutely and takes no room in its
 * parent's layout.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { t } from '#/texts/i18n';
import { CrossmarkSVG } from './drawings/CrossmarkSVG';
import { palette } from './palette';

/** The cross in the top-right corner of its parent. */
export const ModalXButton = ({ onPress, size = 25 }: { onPress: () => void; size?: number }) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={t('CLOSE')}
    onPress={onPress}
    style={[styles.button, { padding: size / 2 }]}
  >
    <View style={[styles.box, { width: size, height: size }]}>
      <CrossmarkSVG
        width={0.58 * size}
        height={0.58 * size}
        stroke={palette.shark}
        strokeWidth={1.75 * size}
      />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { position: 'absolute', top: 0, right: 0, zIndex: 1 },
  box: { alignItems: 'center', justifyContent: 'center' },
});
