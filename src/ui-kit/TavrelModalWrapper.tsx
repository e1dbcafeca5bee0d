import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet, View } from 'react-native';
import { useCloseOwnModal } from '#/navigation/modalApi';
import { config } from './config';
import { useBackButton } from './useBackButton';

type Props = {
  /** `closeModal` starts the way out; the modal closes at its end. */
  children: (controls: { closeModal: () => void }) => ReactNode;
  /** Drawn behind the content, where it comes and goes with the given opacity. */
  renderBehind?: (opacity: Animated.AnimatedInterpolation<number>) => ReactNode;
  /** The content then only fades. */
  disableTransformAnimation?: boolean;
  isBackButtonEnabled?: boolean;
  onModalClosed?: () => void;
  /** Lets a parent close the frame by turning true. */
  shouldQueueClose?: boolean;
};

const SHOWN = 1;
const GONE = 2;
const DURATION = 300;
const RISE = 40;

/** The frame of most modals: dims the app, and its content rises into place and on out of sight. */
export const TavrelModalWrapper = ({
  children,
  renderBehind,
  disableTransformAnimation = false,
  isBackButtonEnabled = false,
  onModalClosed,
  shouldQueueClose = false,
}: Props) => {
  const [progress] = useState(() => new Animated.Value(0));
  const [isLeaving, setIsLeaving] = useState(false);
  const closeOwnModal = useCloseOwnModal();
  const close = useRef(() => {});
  close.current = () => {
    closeOwnModal();
    onModalClosed?.();
  };

  useEffect(() => {
    const toValue = isLeaving ? GONE : SHOWN;
    const animation = Animated.timing(progress, {
      toValue,
      duration: DURATION,
      easing: Easing.inOut(Easing.ease),
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      if (finished && toValue === GONE) close.current();
    });
    return () => animation.stop();
  }, [progress, isLeaving]);

  useEffect(() => {
    if (shouldQueueClose) setIsLeaving(true);
  }, [shouldQueueClose]);

  useBackButton(() => {
    if (isBackButtonEnabled) setIsLeaving(true);
    return isBackButtonEnabled;
  });

  const through = (outputRange: number[]) =>
    progress.interpolate({ inputRange: [0, SHOWN, GONE], outputRange });
  const transform = disableTransformAnimation
    ? undefined
    : [{ translateY: through([RISE, 0, -RISE]) }];

  return (
    <View style={styles.frame}>
      <Animated.View style={[styles.backdrop, { opacity: through([0, 0.4, 0]) }]} />
      {renderBehind?.(through([0, 1, 0]))}
      <Animated.View
        style={[
          styles.content,
          // What was tapped has been answered: a second tap on the way out must not answer again.
          { pointerEvents: isLeaving ? 'none' : 'box-none' },
          { opacity: through([0, 1, 0]), transform },
        ]}
      >
        {children({ closeModal: () => setIsLeaving(true) })}
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flex: 1, width: config.device_width },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: '#111111' },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
