/*
 * Lists pictures between a header and a footer that both receive the same record of states. Each
 * row reports its outcome through callbacks made by `note`, which files it under the picture's
 * address. The rows keep a state of their own for display, so the record here serves the header
 * and footer alone.
 */
import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colorNames } from '#/ui-kit/colorNames';
import { Footer, Header } from './ImageCounts';
import type { ImageState, ImageUrlStates } from './imageChecks';
import { PublicImageWithDebugInfo } from './PublicImageWithDebugInfo';

/** All pictures in one list, each checked once the list draws it. */
export const PublicImages = ({ imageUrls }: { imageUrls: readonly string[] }) => {
  const [imageUrlStatesMap, setStates] = useState<ImageUrlStates>({});
  // The updater form merges into the latest record, so reports that arrive close together don't
  // erase each other: `{ a: 'loaded' }` and a failure of `b` give `{ a: 'loaded', b:
  // 'failedToLoad' }`.
  const note = (state: ImageState) => (uri: string) =>
    setStates((known) => ({ ...known, [uri]: state }));

  return (
    <SafeAreaView style={styles.screen}>
      <Header imageUrls={imageUrls} imageUrlStatesMap={imageUrlStatesMap} />
      <FlatList
        data={imageUrls}
        keyExtractor={(uri) => uri}
        renderItem={({ index, item }) => (
          <PublicImageWithDebugInfo
            uri={item}
            index={index + 1}
            onImageError={note('failedToLoad')}
            onImageReload={note('loading')}
            onImageSuccess={note('loaded')}
            onKnownExternalPlaceholderLoaded={note('knownExternalPlaceholderLoaded')}
          />
        )}
      />
      <Footer imageUrls={imageUrls} imageUrlStatesMap={imageUrlStatesMap} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorNames.silver_chalice },
});
