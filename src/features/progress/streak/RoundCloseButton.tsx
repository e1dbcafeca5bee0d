/*
 * Draws a small grey disc with a cross that pins itself to its parent's corner and passes a tap to
 * onPress. It keeps no state and closes nothing itself, so the parent must do that.
 */
import { StyleSheet, TouchableOpacity } from 'react-native';
import { t } from '#/app-shell/i18n';
import { XMarkSvg } from '#/ui-kit/drawings/XMarkSvg';
import { palette } from '#/ui-kit/palette';

/** The cross in the top right corner of a card. */
export const RoundCloseButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity
    accessibilityLabel={t('CLOSE')}
    accessibilityRole="button"
    hitSlop={8}
    onPress={onPress}
    style={styles.button}
  >
    <XMarkSvg size={14} />
  </TouchableOpacity>
);

/**
 * With a hitSlop of 8 on each side, the 32-point disc answers to touches over 48 points. The
 * zIndex keeps it above siblings drawn after it.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    top: 14,
    right: 14,
    zIndex: 1,
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: palette.grey_100,
  },
});
