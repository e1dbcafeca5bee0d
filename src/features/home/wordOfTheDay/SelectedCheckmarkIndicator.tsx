/*
 * Draws a green check on a black corner badge, placed absolutely within whatever parent holds it.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Polyline } from 'react-native-svg';
import { palette } from '#/ui-kit/palette';

/** Marks a picture in its top right corner. */
export const SelectedCheckmarkIndicator = () => (
  <View style={styles.badge}>
    <Svg width={14} height={14} viewBox="0 0 20 20">
      <Polyline
        points="3,11 8,16 17,5"
        fill="none"
        stroke={palette.pastel_green}
        strokeWidth={3}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  </View>
);

/**
 * Only the inner corner is rounded here; the outer one is left to the parent's clipping. The
 * 20-unit drawing shrinks to 14, so the stroke of 3 appears about 2.1 wide.
 */
const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomLeftRadius: 10,
    backgroundColor: palette.black,
  },
});
