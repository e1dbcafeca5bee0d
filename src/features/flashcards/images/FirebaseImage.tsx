/*
 * Loads a private picture to a local path and draws it, with a placeholder until the path is
 * there. A failed load asks useAttempts for another try, and a change of attempt runs the effect
 * again. A file that loads but can't be drawn is fetched by force, at most twice, before onError
 * is called.
 */
import { useEffect, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { FastImage } from '#/platform/FastImage';
import { displayUri } from '#/platform/files';
import { useAttempts } from '#/platform/useAttempts';
import { bug } from '#/services/debugTrace';
import { ImagePlaceholder } from './ImagePlaceholder';
import { forceGetImage, getImage } from './imageService';

const MAX_FORCED_DOWNLOADS = 2;

type Props = {
  /** The picture's place in the cloud's storage. */
  imageRef: string;
  onLoad?: () => void;
  onError?: () => void;
  style?: StyleProp<ViewStyle>;
};

/** A learner's own picture, drawn from the copy on the device. */
export const FirebaseImage = ({ imageRef, onLoad, onError, style }: Props) => {
  const [shown, setShown] = useState<{ imageRef: string; path: string }>();
  const { attempt, tryAgainLater } = useAttempts();
  const forcedDownloads = useRef(0);
  // Updated on each render, so a load that finishes late can tell whether its picture is still
  // wanted.
  const currentRef = useRef(imageRef);
  currentRef.current = imageRef;

  const show = async (ref: string, load: (ref: string) => Promise<string>) => {
    // Clearing first unmounts the image, so a forced download that returns the same path is still
    // drawn afresh.
    setShown(undefined);
    try {
      const path = await load(ref);
      // The picture before may arrive after the one that replaced it.
      if (currentRef.current === ref) setShown({ imageRef: ref, path });
    } catch (error) {
      bug(error);
      if (currentRef.current === ref) tryAgainLater();
    }
  };

  useEffect(() => {
    void show(imageRef, getImage);
  }, [imageRef, attempt]);

  const handleError = () => {
    if (forcedDownloads.current < MAX_FORCED_DOWNLOADS) {
      forcedDownloads.current += 1;
      void show(imageRef, forceGetImage);
    } else {
      onError?.();
    }
  };

  // After imageRef changes, one render comes before the effect clears the old path. Comparing the
  // refs keeps the old picture out of it.
  if (shown?.imageRef !== imageRef) return <ImagePlaceholder style={[styles.placeholder, style]} />;
  return (
    <FastImage
      source={{ uri: displayUri(shown.path) }}
      onLoad={onLoad}
      onError={handleError}
      style={style}
    />
  );
};

const styles = StyleSheet.create({ placeholder: { flex: 1 } });
