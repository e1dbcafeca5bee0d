import type { ViewStyle } from 'react-native';

/** For views that move or fade: a browser must be told to draw them once and then only to move them. */
export const ownLayer: ViewStyle = {};
