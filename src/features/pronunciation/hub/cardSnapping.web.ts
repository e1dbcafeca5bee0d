import type { ViewStyle } from 'react-native';

/** Browsers know no snapping but that of their style sheets. */
export const cardSnapping = {
  list: { scrollSnapType: 'x mandatory' } as ViewStyle,
  card: { scrollSnapAlign: 'center' } as ViewStyle,
};
