/*
 * Fills one tile with a stock picture inside the same SelectableFlashcardImage frame that takes a
 * url, here with an empty url and loading switched off.
 */
import { StyleSheet, View } from 'react-native';
import { SelectableFlashcardImage } from '#/features/flashcards/images/SelectableFlashcardImage';
import { pictures } from '#/images/pictures';
import { Picture } from '#/platform/Picture';
import { scale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';

/** Keeps the place of a picture that is still to be found. */
export const ImagePickerPlaceholder = () => (
  <View style={styles.tile} {...testIdProps('PlaceholderImage')}>
    <SelectableFlashcardImage isLoading={false} url="">
      <Picture
        source={pictures.placeholder_image!.source()}
        resizeMode="stretch"
        style={styles.picture}
      />
    </SelectableFlashcardImage>
  </View>
);

/**
 * The picture takes its size from the frame around it, and the stretch mode fills that without
 * keeping proportions.
 */
const styles = StyleSheet.create({
  tile: { marginRight: scale(1) },
  picture: { width: '100%', height: '100%' },
});
