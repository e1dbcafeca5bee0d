/*
 * Frames a word's picture in a rounded square 70 percent as wide as its container; overflow is
 * hidden so that the picture's corners are cut to the frame's radius.
 */
import type { Image } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { FlashcardImageWithLoadFailure } from '#/features/flashcards/images/FlashcardImageWithLoadFailure';
import { colorNames } from '#/ui-kit/colorNames';

export const WordImage = ({ image }: { image: Image }) => (
  <View style={styles.frame}>
    <FlashcardImageWithLoadFailure image={image} />
  </View>
);

const styles = StyleSheet.create({
  frame: {
    width: '70%',
    aspectRatio: 1,
    overflow: 'hidden',
    borderColor: colorNames.alto,
    borderRadius: 16,
    borderWidth: 1,
  },
});
