import type { ViewStyle } from 'react-native';
import { palette } from '#/ui-kit/palette';

/** Of answers that can still be chosen. */
export const softShadow: ViewStyle = {
  shadowColor: palette.black,
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.12,
  shadowRadius: 4,
  elevation: 2,
};
