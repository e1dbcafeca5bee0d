/*
 * Shows an image in the browser through an `img` element that fills a clipped view, and fetches
 * images ahead of need. The path of a stored file waits for `filesReady` and is then translated by
 * `displayUri`, while any other address is used at once. A new attempt or a new address makes a
 * new `img`, whose load and error events drive the callbacks.
 */
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Image, View } from 'react-native';
import { displayUri, filesReady } from './browserFiles';
import { CONTENT_FIT } from './contentFit';
import type { FastImageProps, FastImageSource } from './FastImage';
import { useAttempts } from './useAttempts';

const isStoredFile = (uri: string) => /^(file:\/\/)?\//.test(uri);

/** The address to load; nothing while the stored files are not known yet. */
const useAddress = (source: FastImageSource) => {
  const [areFilesReady, setAreFilesReady] = useState(false);
  const uri = typeof source === 'number' ? Image.resolveAssetSource(source).uri : source.uri;
  // A packaged image may resolve to an address that starts with a slash as well, so the type of
  // the source decides first.
  const isStored = typeof source !== 'number' && isStoredFile(uri);
  useEffect(() => {
    if (isStored) void filesReady.then(() => setAreFilesReady(true));
  }, [isStored]);
  if (!isStored) return uri;
  return areFilesReady ? displayUri(uri) : undefined;
};

export const FastImage = ({
  source,
  resizeMode = 'cover',
  onLoadStart,
  onLoad,
  onError,
  onLoadEnd,
  accessibilityLabel,
  testID,
  style,
}: FastImageProps) => {
  const address = useAddress(source);
  const { attempt, tryAgainLater } = useAttempts();
  // The effect below depends on the address alone; through this ref a changed callback is used
  // without reporting another start.
  const latestOnLoadStart = useRef(onLoadStart);
  latestOnLoadStart.current = onLoadStart;
  // Told before the browser can tell of the end: a cached image is there at once.
  useLayoutEffect(() => {
    if (address) latestOnLoadStart.current?.();
  }, [address]);

  return (
    <View style={[{ overflow: 'hidden' }, style]} testID={testID}>
      {address !== undefined && (
        <img
          alt={accessibilityLabel ?? ''}
          draggable={false}
          key={`${attempt} ${address}`}
          onError={() => {
            tryAgainLater();
            onError?.();
            onLoadEnd?.();
          }}
          onLoad={() => {
            onLoad?.();
            onLoadEnd?.();
          }}
          src={address}
          style={{
            position: 'absolute',
            inset: 0,
            width: '100%',
            height: '100%',
            objectFit: CONTENT_FIT[resizeMode],
          }}
        />
      )}
    </View>
  );
};

export const preloadImages = (sources: { uri: string }[]) => {
  // Setting `src` starts the download even though the element never joins the page.
  for (const { uri } of sources) new window.Image().src = displayUri(uri);
};
