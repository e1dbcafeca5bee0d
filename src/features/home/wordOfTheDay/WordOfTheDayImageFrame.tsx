/*
 * Frames a picture as a rounded square and, when marked, darkens the border and adds the check
 * badge.
 */
import type { WordOfTheDayImage } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { FlashcardImageWithLoadFailure } from '#/features/flashcards/images/FlashcardImageWithLoadFailure';
import { palette } from '#/ui-kit/palette';
import { SelectedCheckmarkIndicator } from './SelectedCheckmarkIndicator';

type Props = { image: WordOfTheDayImage; isMarked: boolean };

export const WordOfTheDayImageFrame = ({ image, isMarked }: Props) => (
  <View style={[styles.frame, isMarked && styles.marked]}>
    <FlashcardImageWithLoadFailure image={image} />
    {isMarked ? <SelectedCheckmarkIndicator /> : null}
  </View>
);

/**
 * Height follows from the width, so the parent alone sets the size. Clipping rounds off both
 * picture and badge, and since marking changes only the border's colour, nothing shifts.
 */
const styles = StyleSheet.create({
  frame: {
    width: '100%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: palette.grey_200,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  marked: { borderColor: palette.black },
});
