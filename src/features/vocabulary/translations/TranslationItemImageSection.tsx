/*
 * Shows up to four square pictures for one word and keeps the parent informed of them. The
 * pictures live in useImageSearch; two effects pass its list and its failure upwards. A picture
 * that doesn't load is reported back to the hook, and a list changed by that runs the first effect
 * again.
 */
import type { Image, LanguageCode } from '@tavrel/models';
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { PublicImage } from '#/features/flashcards/images/PublicImage';
import { colorNames } from '#/ui-kit/colorNames';
import { palette } from '#/ui-kit/palette';
import { useImageSearch } from './useImageSearch';

type Props = {
  textToSearch: string;
  searchLanguage: LanguageCode;
  wordId: string;
  onImagesChange: (images: Image[]) => void;
  onImagesFailed: (haveFailed: boolean) => void;
};

/**
 * The places are fixed, so grey squares can stand there before any picture is known.
 */
const PLACES = [0, 1, 2, 3];

export const TranslationItemImageSection = ({
  textToSearch,
  searchLanguage,
  wordId,
  onImagesChange,
  onImagesFailed,
}: Props) => {
  const { failed, images, loading, reportImageLoadFail } = useImageSearch({
    languageCode: searchLanguage,
    textToSearch,
    wordId,
    wordType: 'word_entry',
  });

  // It also runs after the first render, so the parent first hears of an empty list.
  useEffect(() => onImagesChange(images), [images]);
  useEffect(() => {
    // The parent is told true and never false, so it has to clear its own flag.
    if (failed) onImagesFailed(true);
  }, [failed]);

  return (
    <>
      <View style={styles.separator} />
      <View style={styles.row}>
        {PLACES.map((place) => {
          const image = images[place];
          // With two pictures found, places 2 and 3 are empty squares while loading and vanish
          // afterwards.
          if (!image && !loading) return null;
          return (
            <View key={place} style={styles.square}>
              {image ? (
                <PublicImage
                  key={image.url}
                  isLoading={false}
                  uri={image.url}
                  onError={() => void reportImageLoadFail(image)}
                />
              ) : null}
            </View>
          );
        })}
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  separator: {
    alignSelf: 'stretch',
    height: 0.5,
    marginVertical: 10,
    backgroundColor: palette.silver,
  },
  row: { flexDirection: 'row', gap: 6 },
  square: {
    width: '23%',
    aspectRatio: 1,
    overflow: 'hidden',
    backgroundColor: colorNames.gallery,
    borderColor: palette.white,
    borderRadius: 8,
    borderWidth: 1,
  },
});
