/*
 * Fits pictures into the space it is given, as one row for one or two and as a square of two rows
 * for three or four. A word, when given, takes the place of the pictures in a tile of the same
 * shape.
 */
import type { Image } from '@tavrel/models';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { FlashcardImageWithLoadFailure } from '#/features/flashcards/images/FlashcardImageWithLoadFailure';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';

const MAX_IMAGES = 4;
const IMAGES_PER_ROW = 2;

/** Up to four square pictures in two rows, or a word in their place. */
export const ImagesContainer = ({ images, word }: { images?: readonly Image[]; word?: string }) => {
  // The word wins over images passed with it. Only undefined counts as no word, so an empty string
  // still draws a tile.
  if (word !== undefined) {
    return (
      <View style={styles.area}>
        <View style={[styles.tile, styles.highTile, styles.wordTile]}>
          <Text style={wordStyle}>{word}</Text>
        </View>
      </View>
    );
  }
  // More than four pictures draw nothing at all; they are not cut down to four. An empty list
  // passes and leaves an empty area that still takes its space.
  if (!images || images.length > MAX_IMAGES) return null;
  // Two pictures share the width, so they are sized by it; in the other cases the height of the
  // row decides.
  const tileStyle = images.length === 2 ? styles.oneOfTwo : styles.highTile;
  // Three pictures give rows of two and one. With one or two the second row is empty and has to be
  // filtered out, because each row takes its key from its first picture.
  const rows = [images.slice(0, IMAGES_PER_ROW), images.slice(IMAGES_PER_ROW)];
  return (
    <View style={styles.area}>
      <View style={images.length > IMAGES_PER_ROW ? styles.square : styles.wide}>
        {rows
          .filter(({ length }) => length > 0)
          .map((row) => (
            <View
              key={row[0]!.url}
              style={[styles.row, images.length <= IMAGES_PER_ROW && styles.onlyRow]}
            >
              {row.map((image) => (
                <View key={image.url} style={[styles.tile, tileStyle]}>
                  <FlashcardImageWithLoadFailure image={image} />
                </View>
              ))}
            </View>
          ))}
      </View>
    </View>
  );
};

const wordStyle = createResponsiveStylesheet<TextStyle>({
  all: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 18,
    textAlign: 'center',
  },
  smallPhone: { fontSize: 14 },
});

/**
 * The percentages make room for the 1% margin on both sides of a tile: a single tile takes 98 + 2,
 * and two side by side take 2 × (48 + 2), which is the full 100.
 */
const styles = StyleSheet.create({
  area: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  wide: { width: '100%', height: '100%' },
  // Two rows of two squares; a third picture starts the second row.
  square: { height: '100%', maxWidth: '100%', aspectRatio: 1 },
  row: { flex: 1, flexDirection: 'row', width: '100%' },
  onlyRow: { alignItems: 'center', justifyContent: 'center' },
  tile: {
    aspectRatio: 1,
    margin: '1%',
    overflow: 'hidden',
    borderColor: palette.alto,
    borderRadius: 10,
    borderWidth: 2,
  },
  highTile: { height: '98%', maxWidth: '98%' },
  oneOfTwo: { width: '48%', maxHeight: '98%' },
  wordTile: { alignItems: 'center', justifyContent: 'center', padding: 10 },
});
