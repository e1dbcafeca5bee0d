/*
 * Shows one picture as a checkbox whose loading is followed by a state machine. A new address
 * sends the machine back to loading, and the picture's own load and error events move it on. Until
 * it reports 'loaded' the tile takes no touches, so a picture that failed cannot be chosen.
 * Whether it is selected is decided by the owner, which hears of presses and load failures through
 * callbacks.
 */
import type { Image } from '@tavrel/models';
import { useMachine } from '@xstate/react';
import { useEffect, useLayoutEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import {
  type ImagePickerSearchFlow,
  SelectableFlashcardImage,
} from '#/features/flashcards/images/SelectableFlashcardImage';
import { selectableImageMachine } from '#/features/flashcards/images/selectableImageMachine';
import { copyText } from '#/platform/clipboard';
import { config, scaleAmount } from '#/ui-kit/config';
import { noop } from '#/ui-kit/noop';
import { SnackbarAPI } from '#/ui-kit/SnackbarAPI';
import { scale } from '#/ui-kit/scaling';
import { testIdProps } from '#/ui-kit/testIds';

type Props = {
  image: Image;
  /**
   * Left out, it counts as not chosen.
   */
  selected?: boolean;
  imagePickerSearchFlow?: ImagePickerSearchFlow;
  onImagePressed: (image: Image) => void;
  onImageLoadError?: (image: Image) => void;
  style?: StyleProp<ViewStyle>;
};

/**
 * The message waits for the copy, so it does not appear if copying fails. Reached by a long press
 * in developer mode.
 */
const copyUrl = async (url: string) => {
  await copyText(url);
  SnackbarAPI.showSnackbar('Image URL copied to clipboard.');
};

/** A picture that can be chosen once it is there. */
export const ImagePickerImage = ({
  image,
  selected,
  imagePickerSearchFlow,
  onImagePressed,
  onImageLoadError = noop,
  style = styles.tile,
}: Props) => {
  const [state, send] = useMachine(selectableImageMachine);
  const isLoaded = state.matches('loaded');
  const hasFailed = state.matches('failedToLoad');
  // Holds the newest props for the effect below, which must not depend on them: an owner that
  // passes a new function on each render would otherwise get the same failure reported again and
  // again.
  const latest = useRef({ image, onImageLoadError });
  latest.current = { image, onImageLoadError };

  // A new record of the same picture loads nothing, so nothing would report it as loaded again.
  useLayoutEffect(() => send({ type: 'LOAD_NEW_IMAGE' }), [send, image.url]);

  // Runs when `hasFailed` changes, so one failure is reported once, however often the tile is
  // drawn meanwhile.
  useEffect(() => {
    if (hasFailed) latest.current.onImageLoadError(latest.current.image);
  }, [hasFailed]);

  return (
    <TouchableOpacity
      accessibilityLabel="Picture"
      accessibilityRole="checkbox"
      aria-checked={selected === true}
      disabled={!isLoaded}
      onLongPress={config.isDevMode ? () => void copyUrl(image.url) : undefined}
      onPress={() => onImagePressed(image)}
      style={style}
      {...testIdProps('Image')}
    >
      <SelectableFlashcardImage
        imagePickerSearchFlow={imagePickerSearchFlow}
        isLoading={!isLoaded}
        isPrivate={image.private === true}
        onError={() => send({ type: 'LOAD_ERROR' })}
        onLoad={() => send({ type: 'LOAD_SUCCESS' })}
        selected={selected}
        url={image.url}
      />
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  tile: { width: 87 * scaleAmount, height: 87 * scaleAmount, marginRight: scale(1) },
});
