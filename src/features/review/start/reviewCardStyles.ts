import { StyleSheet } from 'react-native';
import { getMediumFontForSize } from '#/ui-kit/fontStyles';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

/** The card that the review shows while it has no flashcard to show. */
export const reviewCardStyles = StyleSheet.create({
  face: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'space-between' },
  picture: { width: '100%', height: verticalScale(200), marginTop: verticalScale(60) },
  foot: { marginBottom: 40 },
  block: { width: '85%' },
  body: {
    ...getMediumFontForSize(16),
    color: palette.gunpowder,
    textAlign: 'center',
  },
});
