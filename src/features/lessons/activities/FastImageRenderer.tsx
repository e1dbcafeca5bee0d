/*
 * Shows a picture from a URI in a frame and lays a spinner over it while it loads. `size` only
 * supplies defaults, for the picture's dimensions and the frame's height, and `style` and
 * `containerStyle` each replace one of them.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { FastImage, type FastImageProps } from '#/platform/FastImage';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { Spinner } from '#/ui-kit/Spinner';
import { MVS } from '#/ui-kit/scaling';

type Props = {
  imageUri: string;
  /**
   * `WholeLessonImage` passes `medium` with its own `style`, so its frame is 160 high and its
   * picture 160 by 160.
   */
  size?: 'big' | 'medium' | 'small';
  /** In place of the picture's own size. */
  style?: StyleProp<ViewStyle>;
  /** In place of the frame's own size and margins. */
  containerStyle?: StyleProp<ViewStyle>;
  resizeMode?: FastImageProps['resizeMode'];
};

/**
 * Two widths follow the device: at 390 wide, `big` is 330 and `medium` 310, while `small` stays
 * 150.
 */
const sizes = {
  big: { height: 180, width: config.device_width - 60 },
  medium: { height: 160, width: config.device_width - 80 },
  small: { height: 130, width: 150 },
};

/** A picture of a lesson. */
export const FastImageRenderer = ({
  imageUri,
  size = 'big',
  style = sizes[size],
  containerStyle = [styles.container, { height: sizes[size].height }],
  resizeMode = 'cover',
}: Props) => {
  // Starts as true, so the spinner is there from the first render, before any load event arrives.
  const [isLoading, setIsLoading] = useState(true);
  return (
    <View style={[styles.centred, containerStyle]}>
      <FastImage
        source={{ uri: imageUri }}
        resizeMode={resizeMode}
        onLoadStart={() => setIsLoading(true)}
        onLoadEnd={() => setIsLoading(false)}
        style={[styles.image, style]}
      />
      {isLoading ? <Spinner color={palette.blue} style={styles.spinner} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  centred: { alignItems: 'center', justifyContent: 'center' },
  container: { marginVertical: MVS(10) },
  image: { borderRadius: MVS(12) },
  spinner: { position: 'absolute', left: '40%', top: '50%' },
});
