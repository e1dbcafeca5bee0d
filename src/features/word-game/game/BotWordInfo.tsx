/*
 * Shows what is known of a word: its text with an audio button, its translation on request, and
 * its first picture with a spinner while that loads. Each part is left out when its data is
 * missing, so a panel without a word is simply empty.
 */
import type { BotGameWord } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { AudioButton } from '#/features/flashcards/audio/AudioButton';
import { FastImage } from '#/platform/FastImage';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { scale } from '#/ui-kit/scaling';

const Picture = ({ url }: { url: string }) => {
  // Starts as true so that the spinner is there from the first render, before the image reports
  // that loading has begun.
  const [isLoading, setIsLoading] = useState(true);
  // The spinner comes after the image and so is drawn over it.
  return (
    <View style={styles.picture}>
      <FastImage
        source={{ uri: url }}
        resizeMode="cover"
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={StyleSheet.absoluteFill}
      />
      {isLoading ? <Spinner radius={30} /> : null}
    </View>
  );
};

type Props = { word?: BotGameWord; showTranslation?: boolean; hideImage?: boolean };

export const BotWordInfo = ({ word, showTranslation = false, hideImage = false }: Props) => {
  // Only the first image is ever used. No word, an empty list of images or hideImage all give
  // undefined, and then no picture frame is drawn.
  const picture = hideImage ? undefined : word?.images[0];
  return (
    <View style={styles.panel}>
      {word?.learnWordText || word?.audioUrl ? (
        <View style={styles.row}>
          {word.learnWordText ? <Text style={styles.learn}>{word.learnWordText}</Text> : null}
          {word.audioUrl ? <AudioButton url={word.audioUrl} /> : null}
        </View>
      ) : null}
      {showTranslation && word?.knownWordText ? (
        <Text style={styles.known}>{word.knownWordText}</Text>
      ) : null}
      {picture ? <Picture url={picture.url} /> : null}
    </View>
  );
};

/**
 * The image fills its frame absolutely, so overflow hidden is what cuts it to the rounded corners.
 */
const styles = StyleSheet.create({
  panel: { alignItems: 'center', gap: 8 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12 },
  learn: {
    flexShrink: 1,
    color: palette.royal_blue,
    fontFamily: config.font_bold,
    fontSize: 30,
    lineHeight: 40,
    textAlign: 'center',
  },
  known: { color: palette.grey_600, fontFamily: config.font, fontSize: 18, lineHeight: 26 },
  picture: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(180),
    height: scale(180),
    overflow: 'hidden',
    borderRadius: 20,
  },
});
