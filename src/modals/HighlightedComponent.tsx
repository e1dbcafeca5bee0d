/*
 * Lays a copy of one element over the place given for it and, if asked, floats a tip with an arrow
 * above or below. The opener hands over the element and its rectangle; the element is cloned into
 * that rectangle, and the tip takes the side of it with more room. The backdrop, the back button,
 * the close row and a press on the copy all leave through one `close` function, which acts once.
 * After that, or when the target can't be placed, a bare layer that fills the screen is drawn
 * instead.
 */
import { cloneElement, type ReactElement, type ReactNode, useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  Pressable,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import Svg, { Path } from 'react-native-svg';
import type { ModalProps } from '#/navigation/modalApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { useBackButton } from '#/ui-kit/useBackButton';

type HighlightedComponentParams = {
  targetComponent: ReactElement<{ highlighted?: boolean; machine?: unknown }>;
  /** Where the target stands in the window. */
  transform: { x: number; y: number; w: number; h: number };
  onDismiss?: () => void;
  /**
   * Makes the copy a button. It runs after `close`, and therefore after `onDismiss`.
   */
  onChildPress?: () => void;
  renderModal?: () => ReactNode;
  /**
   * Takes the place of the built-in close row; what it draws has to call `close` itself.
   */
  renderCloseButton?: (close: () => void) => ReactNode;
  machine?: unknown;
  disableBackButton?: boolean;
  /** Points that the arrow moves to the right. */
  tipOffset?: number;
  /**
   * Taps beside the copy then do nothing, so another way out should be left open.
   */
  disableBackdrop?: boolean;
};

const { device_width: WIDTH, device_height: HEIGHT } = config;
const ARROW_HEIGHT = 18;
/**
 * Space between target and tip. The arrow's path fills the lower half of its 18 point box, so its
 * point stands 9 out from the tip and ends 7 short of the target.
 */
const GAP = 16;

/**
 * Keeps the arrow away from the screen's edges: on a width of 390 the limits are 25 and 340, so 10
 * becomes 25 and 380 becomes 340.
 */
export const clampTipPosition = (position: number): number =>
  Math.max(25, Math.min(position, WIDTH - 50));

/**
 * `left` counts from the screen's edge, but the arrow is placed inside the tip, so the tip's own
 * left offset is taken off. The drawing points up and is turned round when the tip stands above
 * its target.
 */
const Arrow = ({ left, pointsDown }: { left: number; pointsDown: boolean }) => (
  <Svg
    width={18.5}
    height={ARROW_HEIGHT}
    viewBox="0 0 50 50"
    preserveAspectRatio="none"
    style={[
      styles.arrow,
      { left: left - styles.tip.left },
      pointsDown
        ? { bottom: -ARROW_HEIGHT, transform: [{ rotate: '180deg' }] }
        : { top: -ARROW_HEIGHT },
    ]}
  >
    <Path fill={palette.white} d="M0 50 25 25l25 25Z" />
  </Svg>
);

const CloseRow = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.closeRow}>
    <View style={styles.closeLine} />
    <Text style={styles.closeText}>{t('CLOSE')}</Text>
  </TouchableOpacity>
);

type TipProps = { params: HighlightedComponentParams; onClose: () => void };

const Tip = ({ params, onClose }: TipProps) => {
  const { transform, renderModal, renderCloseButton, tipOffset = 0 } = params;
  const { x, y, w, h } = transform;
  // Needed for a tip above the target, whose top edge depends on its own height. It is 0 until the
  // first layout; the fade from opacity 0 covers the jump to the measured place.
  const [tipHeight, setTipHeight] = useState(0);
  const [opacity] = useState(() => new Animated.Value(0));
  const [distance] = useState(() => new Animated.Value(1));
  const roomBelow = HEIGHT - (y + h);
  // The larger side wins, and a tie goes below. With a screen height of 800, `y` 500 and `h` 100
  // there are 200 below and 500 above, so the tip goes above.
  const isAbove = y > roomBelow;

  // Runs once on mount. The fade ends after 400 ms while the slide goes on to 600 ms.
  useEffect(() => {
    const easing = Easing.out(Easing.ease);
    Animated.parallel([
      Animated.timing(opacity, { toValue: 1, duration: 400, easing, useNativeDriver: true }),
      Animated.timing(distance, { toValue: 0, duration: 600, easing, useNativeDriver: true }),
    ]).start();
  }, []);

  // The tip starts 25 points further from the target and moves towards it: downwards when above,
  // upwards when below.
  const translateY = distance.interpolate({
    inputRange: [0, 1],
    outputRange: [0, isAbove ? -25 : 25],
  });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setTipHeight(nativeEvent.layout.height)}
      style={[
        styles.tip,
        { top: isAbove ? y - tipHeight - GAP : y + h + GAP, opacity, transform: [{ translateY }] },
      ]}
    >
      <Arrow left={clampTipPosition(tipOffset + x + w / 4)} pointsDown={isAbove} />
      <View style={[styles.tipContent, { maxHeight: (isAbove ? y : roomBelow) - MARGIN }]}>
        {renderModal?.()}
      </View>
      {renderCloseButton ? renderCloseButton(onClose) : <CloseRow onPress={onClose} />}
    </Animated.View>
  );
};

/** Shows one view of the screen as if it were cut out of the dimmed rest, with a tip beside it. */
export const HighlightedComponent = ({ modal }: ModalProps<HighlightedComponentParams>) => {
  const [isClosed, setIsClosed] = useState(false);
  const params = modal.params;

  // Once the state is set, later calls return at once, so `onDismiss` isn't repeated by a second
  // tap on the layer that remains.
  const close = () => {
    if (isClosed) return;
    setIsClosed(true);
    modal.closeAllModals();
    params?.onDismiss?.();
  };
  // Returns true even when the back button is disabled, so the press counts as handled either way.
  useBackButton(() => {
    if (!params?.disableBackButton) close();
    return true;
  });

  const { targetComponent, transform, onChildPress, renderModal, machine } = params ?? {};
  // A target without width has no place to be shown. This fallback layer pays no heed to
  // `disableBackdrop`, so a tap can still close a modal that has nothing to highlight.
  if (isClosed || !params || !targetComponent || !transform || transform.w <= 0) {
    return <Pressable accessible={false} onPress={close} style={styles.layer} />;
  }

  const pressChild = () => {
    close();
    onChildPress?.();
  };
  const { x, y, w, h } = transform;
  // Both properties override the element's own, and `machine` does so even when it is undefined.
  const copy = cloneElement(targetComponent, { highlighted: true, machine });
  return (
    <View style={styles.layer}>
      <Pressable
        accessible={false}
        onPress={params.disableBackdrop ? undefined : close}
        style={StyleSheet.absoluteFill}
      />
      <Pressable
        accessibilityRole={onChildPress ? 'button' : undefined}
        onPress={onChildPress && pressChild}
        style={[styles.copy, { left: x, top: y, width: w, height: h }]}
      >
        <View style={styles.inertCopy}>{copy}</View>
      </Pressable>
      {renderModal ? <Tip params={params} onClose={close} /> : null}
    </View>
  );
};

/**
 * Taken off the room on the chosen side to limit the height of the tip's content, which leaves
 * space for the gap, the padding above the screen's edge and the close row.
 */
const MARGIN = verticalScale(120);
const CLOSE_ROW_HEIGHT = verticalScale(50);

const styles = StyleSheet.create({
  layer: { width: WIDTH, height: HEIGHT },
  copy: { position: 'absolute', overflow: 'visible' },
  inertCopy: { width: '100%', height: '100%', pointerEvents: 'none' },
  tip: {
    position: 'absolute',
    left: 10,
    width: WIDTH - 20,
    alignItems: 'center',
    backgroundColor: palette.white,
    borderRadius: 10,
  },
  tipContent: { width: '100%', padding: 20 },
  arrow: { position: 'absolute' },
  closeRow: { width: '100%', height: CLOSE_ROW_HEIGHT, alignItems: 'center' },
  closeLine: { width: '90%', height: 1, backgroundColor: 'rgb(210, 210, 210)' },
  closeText: {
    color: config.color_darkest_grey,
    fontFamily: config.font_medium,
    fontSize: verticalScale(18),
    lineHeight: CLOSE_ROW_HEIGHT,
  },
});
