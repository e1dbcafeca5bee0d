import type { ViewStyle } from 'react-native';

/** Phones snap by the list's own properties. */
export const cardSnapping: { list?: ViewStyle; card?: ViewStyle } = {};
