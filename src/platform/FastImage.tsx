import { Image } from 'expo-image';
import type { StyleProp, ViewStyle } from 'react-native';
import { CONTENT_FIT } from './contentFit';
import { useAttempts } from './useAttempts';

export type FastImageSource = { uri: string; headers?: Record<string, string> } | number;

export type FastImageProps = {
  source: FastImageSource;
  resizeMode?: 'contain' | 'cover' | 'stretch' | 'center';
  onLoadStart?: () => void;
  onLoad?: () => void;
  onError?: () => void;
  /** After `onLoad` and after `onError`. */
  onLoadEnd?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
};

/** An image that is kept on the device once it was loaded. */
export const FastImage = ({
  resizeMode = 'cover',
  onLoad,
  onError,
  style,
  ...props
}: FastImageProps) => {
  const { attempt, tryAgainLater } = useAttempts();
  return (
    <Image
      {...props}
      key={attempt}
      contentFit={CONTENT_FIT[resizeMode]}
      onError={() => {
        tryAgainLater();
        onError?.();
      }}
      onLoad={onLoad && (() => onLoad())}
      style={style as never /* the image's own type refuses only what a view may have beyond it */}
    />
  );
};

/** Fetches images ahead, whatever becomes of them. */
export const preloadImages = (sources: { uri: string }[]) => {
  for (const { uri } of sources) Image.prefetch(uri).catch(() => {});
};
