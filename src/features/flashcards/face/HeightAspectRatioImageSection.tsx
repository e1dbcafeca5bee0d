/*
 * Draws a picture at a fixed height and derives its width from the measured pixels. The outer
 * section takes the full height at once, so the layout does not jump when the measurement arrives.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { FastImage } from '#/platform/FastImage';
import { bug } from '#/services/debugTrace';
import { useBeforeFirstRender } from '#/ui-kit/useBeforeFirstRender';

type Props = { uri: string; height: number };

const MeasuredImage = ({ uri, height }: Props) => {
  const [size, setSize] = useState({ height: 0, aspectRatio: 1 });

  // A picture of 800 by 400 pixels has a ratio of 2, so at height 120 it becomes 240 wide. If
  // measuring fails, the size stays at its initial height of 0.
  useBeforeFirstRender(() =>
    Image.getSize(
      uri,
      (pixelWidth, pixelHeight) => setSize({ height, aspectRatio: pixelWidth / pixelHeight }),
      bug,
    ),
  );

  return <FastImage resizeMode="contain" source={{ uri }} style={size} />;
};

/** A picture of a given height that is as wide as its proportions ask for. */
export const HeightAspectRatioImageSection = ({ uri, height }: Props) => (
  <View style={[styles.section, { height }]}>
    <MeasuredImage key={uri} uri={uri} height={height} />
  </View>
);

const styles = StyleSheet.create({
  section: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
