import { StyleSheet } from 'react-native';
import { verticalScale } from '#/ui-kit/scaling';

/** The card that the review shows while it has no flashcard to show. */
export const reviewCardStyles = StyleSheet.create({
  face: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: '100%', height: verticalScale(200), marginTop: verticalScale(60) },
  foot: { marginBottom: 40 },
});
