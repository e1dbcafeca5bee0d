/*
 * Loads the given images one at a time and keeps the outcome of each under its address. The first
 * address still to be checked is on screen; once it reports anything but loading, the rest of the
 * list takes its place, until none is left. The header and footer draw their counts and copy
 * buttons from the same states.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { colorNames } from '#/ui-kit/colorNames';
import { config } from '#/ui-kit/config';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { Footer, Header } from './ImageCounts';
import type { ImageState, ImageUrlStates } from './imageChecks';
import { PublicImageWithDebugInfo } from './PublicImageWithDebugInfo';

/** One picture after the other: fit for lists that are too long to look through. */
export const ImageChecker = ({ imageUrls }: { imageUrls: readonly string[] }) => {
  const [imageUrlStatesMap, setStates] = useState<ImageUrlStates>({});
  // From a, b and c, checked is a and left holds b and c; an empty list leaves checked undefined,
  // which brings up the closing message.
  const [[checked, ...left], setToCheck] = useState(imageUrls);
  // left belongs to the render that made the handler, so two reports from that render drop the
  // picture once, not twice. A reload reports 'loading' and keeps the picture in place.
  const note = (state: ImageState) => (uri: string) => {
    setStates((known) => ({ ...known, [uri]: state }));
    if (state !== 'loading') setToCheck(left);
  };

  return (
    <SafeAreaView style={styles.screen}>
      <Header imageUrls={imageUrls} imageUrlStatesMap={imageUrlStatesMap} />
      <View style={styles.area}>
        {checked === undefined ? (
          <>
            <Icon name="fact-check" size={84} />
            <Text style={styles.done}>All checks completed!</Text>
          </>
        ) : (
          <PublicImageWithDebugInfo
            key={checked}
            uri={checked}
            onImageError={note('failedToLoad')}
            onImageReload={note('loading')}
            onImageSuccess={note('loaded')}
            onKnownExternalPlaceholderLoaded={note('knownExternalPlaceholderLoaded')}
          />
        )}
      </View>
      <Footer imageUrls={imageUrls} imageUrlStatesMap={imageUrlStatesMap} />
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colorNames.silver_chalice },
  area: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.pastel_green,
  },
  done: { fontFamily: config.font, fontSize: 24 },
});
