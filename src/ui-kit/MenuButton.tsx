/*
 * Draws the menu dots in the middle of a square touch area and hands presses to the caller. It is
 * built on the app's own touchable, so switching tap gestures off in the store disables it too.
 */
import { StyleSheet } from 'react-native';
import { MenuDotsSVG } from './drawings/MenuDotsSVG';
import { scale } from './scaling';
import { TouchableOpacity } from './TouchableOpacity';
import { testIdProps } from './testIds';

export const MenuButton = ({ onPress, color }: { onPress: () => void; color?: string }) => (
  <TouchableOpacity
    accessibilityLabel="Menu"
    onPress={onPress}
    style={styles.button}
    {...testIdProps('MenuButton')}
  >
    <MenuDotsSVG color={color} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: { width: scale(30), height: scale(30), alignItems: 'center', justifyContent: 'center' },
});
