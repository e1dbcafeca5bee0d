/*
 * Shows a word's image in a square frame, 70 percent as wide as its parent; hiding the overflow
 * keeps the image inside the rounded corners.
 */
import type { Image } from '@tavrel/models';
import { StyleSheet, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { FlashcardImageWithLoadFailure } from '../images/FlashcardImageWithLoadFailure';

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
