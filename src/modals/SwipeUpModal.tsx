/*
 * Shows a sheet that slides up from the bottom edge over a backdrop. One animated value,
 * `translateY`, is the distance of the sheet's top from the top of the screen; the handle moves it
 * and the backdrop's opacity follows it. The background, the X button, the back button and the
 * content ask to leave through `queueClose`, which sets a flag. The handle answers that flag by
 * sending the sheet away, and its callback closes the modal.
 */
import { cloneElement, type ReactElement, useEffect, useRef, useState } from 'react';
import {
  Animated,
  KeyboardAvoidingView,
  Pressable,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModalProps } from '#/navigation/modalApi';
import { config } from '#/ui-kit/config';
import { ModalXButton } from '#/ui-kit/ModalXButton';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { defaultModalOptions } from './modalOptions';
import { SlideUpSwipeableHandle } from './SlideUpSwipeableHandle';

export type SwipeUpModalParams = {
  /** It is given `queueClose`, a function that sends the sheet away. */
  content: ReactElement<{ queueClose?: () => void }>;
  /** How much of the sheet shows at rest. */
  snapPoint?: number;
  /** The sheet then shows as much as its content needs. */
  fitContent?: boolean;
  /**
   * Adds a second resting place near the top of the screen; without it both snap points are the
   * same.
   */
  canSnapToTop?: boolean;
  canScroll?: boolean;
  hasXButton?: boolean;
  /**
   * Has to be set for the back button to close the sheet; by default the press is swallowed.
   */
  canBackOut?: boolean;
  onBackOut?: () => void;
  remainOpenOnBackgroundTap?: boolean;
  backdropOpacity?: number;
  avoidKeyboard?: boolean;
  avoidKeyboardOffset?: number;
  /**
   * Runs when the sheet unmounts, whichever way it was closed. The function given on the first
   * render is the one used.
   */
  runOnClose?: () => void;
};

const SCREEN_HEIGHT = config.device_height;
const PADDING = 20;
const DEFAULT_SNAP_POINT = 100;

export const SwipeUpModal = ({ modal }: ModalProps<SwipeUpModalParams>) => {
  const params = modal.params!;
  const { fitContent = false, canSnapToTop = false, canScroll = false } = params;
  const insets = useSafeAreaInsets();
  // Starts 10 points below the screen, which is also the handle's closed position.
  const [translateY] = useState(() => new Animated.Value(SCREEN_HEIGHT + 10));
  const [contentHeight, setContentHeight] = useState(0);
  const [isClosing, setIsClosing] = useState(false);
  const queueClose = () => setIsClosing(true);

  // The smallest offset allowed, to stay clear of the status bar: an inset of 47 gives 49, no
  // inset gives 20.
  const highest = insets.top > 0 ? insets.top + 2 : 20;
  // A smaller offset means a taller visible part. On a screen of 800, content of 300 and a bottom
  // inset of 34 give 800 - 300 - 40 - 34 = 426; a `snapPoint` of 250 gives 550. A `snapPoint` of 0
  // falls back to the default.
  const wanted = fitContent
    ? SCREEN_HEIGHT - contentHeight - 2 * PADDING - insets.bottom
    : SCREEN_HEIGHT - (params.snapPoint || DEFAULT_SNAP_POINT);
  // Content taller than the screen would give a negative offset; it is held at `highest` instead.
  const resting = Math.max(highest, wanted);
  const top = canSnapToTop ? highest : resting;

  const runOnClose = useRef(params.runOnClose);
  useEffect(() => () => runOnClose.current?.(), []);
  useBackButton(() => {
    // The check on `isClosing` keeps `onBackOut` from running again while the sheet slides away.
    if (params.canBackOut && !isClosing) {
      params.onBackOut?.();
      queueClose();
    }
    return true;
  });

  // Full at rest and gone at the bottom edge: with `resting` at 400 on a screen of 800, an opacity
  // of 0.4 is 0.2 at an offset of 600. Clamping keeps it from growing darker when the sheet is
  // dragged higher.
  const backdropOpacity = translateY.interpolate({
    inputRange: [resting, SCREEN_HEIGHT],
    outputRange: [params.backdropOpacity ?? defaultModalOptions.backdropOpacity ?? 0.4, 0],
    extrapolate: 'clamp',
  });
  const content = (
    <View
      onLayout={({ nativeEvent }) => {
        const { height } = nativeEvent.layout;
        // Keeps the first height that isn't 0. Later changes are ignored, in line with the handle,
        // which takes its snap points once when it mounts.
        setContentHeight((known) => known || height);
      }}
    >
      {cloneElement(params.content, { queueClose })}
    </View>
  );

  // The handle starts the opening slide when it mounts, so a sheet that fits its content holds it
  // back until the height is known; otherwise it would slide to a wrong place. The scroll area's
  // limit is reckoned from `top`, the highest the sheet can rest.
  return (
    <KeyboardAvoidingView
      behavior="position"
      enabled={params.avoidKeyboard ?? false}
      keyboardVerticalOffset={params.avoidKeyboardOffset ?? 0}
      style={styles.screen}
      contentContainerStyle={styles.screen}
    >
      <Animated.View style={[styles.backdrop, { opacity: backdropOpacity }]}>
        <Pressable
          accessible={false}
          onPress={params.remainOpenOnBackgroundTap ? undefined : queueClose}
          style={StyleSheet.absoluteFill}
        />
      </Animated.View>
      <Animated.View style={[styles.sheet, { transform: [{ translateY }] }]}>
        {fitContent && contentHeight === 0 ? null : (
          <SlideUpSwipeableHandle
            translateY={translateY}
            topSnapPoint={top}
            middleSnapPoint={resting}
            queueClose={isClosing}
            closeCallback={() => modal.closeModal()}
          >
            <View style={styles.handle} />
          </SlideUpSwipeableHandle>
        )}
        {params.hasXButton ? <ModalXButton size={27} onPress={queueClose} /> : null}
        {canScroll ? (
          <ScrollView
            showsVerticalScrollIndicator={false}
            style={[
              styles.scrolling,
              { maxHeight: SCREEN_HEIGHT - top - 2 * PADDING - insets.bottom },
            ]}
          >
            {content}
          </ScrollView>
        ) : (
          content
        )}
      </Animated.View>
    </KeyboardAvoidingView>
  );
};

/**
 * The sheet is as tall as the screen whatever its snap point; the part that isn't wanted hangs
 * below the edge.
 */
const styles = StyleSheet.create({
  screen: { width: config.device_width, height: SCREEN_HEIGHT },
  backdrop: {
    ...StyleSheet.absoluteFill,
    backgroundColor: defaultModalOptions.backdropColor,
  },
  sheet: {
    position: 'absolute',
    top: 0,
    left: 0,
    width: config.device_width,
    height: SCREEN_HEIGHT,
    padding: PADDING,
    backgroundColor: palette.white,
    borderRadius: 20,
    boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.18)',
  },
  scrolling: { flexGrow: 0 },
  // Controls may stand at the top of a sheet: it must not lie over them.
  handle: { height: 2 * PADDING },
});
