/*
 * Lays out a preview's pictures as square tiles, or a single word tile when a word is given. The
 * list is cut into rows of two, empty rows are dropped, and the number of pictures decides how
 * wide a tile may grow. An image's url serves as key for rows and tiles alike, so the pictures of
 * one call need distinct ones.
 */
import type { Image } from '@tavrel/models';
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { createResponsiveStylesheet } from '#/ui-kit/responsive';
import { FlashcardImageWithLoadFailure } from '../images/FlashcardImageWithLoadFailure';

const MAX_IMAGES = 4;
const IMAGES_PER_ROW = 2;

/** Up to four square pictures in two rows, or a word in their place. */
export const ImagesContainer = ({ images, word }: { images?: readonly Image[]; word?: string }) => {
  // An empty string still counts as a word and wins over the images; only undefined leads on to
  // them.
  if (word !== undefined) {
    return (
      <View style={styles.area}>
        <View style={[styles.tile, styles.wholeRow, styles.wordTile]}>
          <Text style={wordStyle}>{word}</Text>
        </View>
      </View>
    );
  }
  if (!images) return null;
  // Five or more pictures leave the area empty; the first four are not picked out.
  const shown = images.length > MAX_IMAGES ? [] : images;
  // Three pictures give rows of 2 and 1, and the lone third keeps the half-width limit because the
  // total is not 1.
  const rows = [shown.slice(0, IMAGES_PER_ROW), shown.slice(IMAGES_PER_ROW)];
  return (
    <View style={styles.area}>
      {rows
        .filter(({ length }) => length > 0)
        .map((row) => (
          <View key={row[0]!.url} style={[styles.row, shown.length <= 2 && styles.onlyRow]}>
            {row.map((image) => (
              <View
                key={image.url}
                style={[styles.tile, shown.length === 1 ? styles.wholeRow : styles.halfRow]}
              >
                <FlashcardImageWithLoadFailure image={image} />
              </View>
            ))}
          </View>
        ))}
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
 * A half-row tile takes 48% plus a margin of 1% on either side, so two of them fill a row: 2 × (48
 * + 2) = 100.
 */
const styles = StyleSheet.create({
  area: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center' },
  row: { flex: 1, flexDirection: 'row', width: '100%' },
  onlyRow: { justifyContent: 'center' },
  tile: {
    height: '98%',
    aspectRatio: 1,
    margin: '1%',
    overflow: 'hidden',
    borderColor: colorNames.alto,
    borderRadius: 10,
    borderWidth: 2,
  },
  wholeRow: { maxWidth: '98%' },
  halfRow: { maxWidth: '48%' },
  wordTile: { alignItems: 'center', justifyContent: 'center', padding: 10 },
});
