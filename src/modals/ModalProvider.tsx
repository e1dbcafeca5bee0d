/*
 * Keeps the drawn modals in step with `modalStackState` and lays them over the app. That shared
 * state says what is open, while `layers` also holds modals that are closed but still animating
 * out. A change in the state updates `layers`, each `ModalLayer` animates towards its new
 * `isOpen`, and a layer that has finished leaving reports `onGone` and is dropped. Everything
 * beneath the topmost open modal, the app included, is put out of reach.
 */
import { type ComponentType, type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import {
  CurrentModalContext,
  createModalHandle,
  modalStackState,
  type OpenModal,
} from '#/navigation/modalApi';
import type { ModalName } from '#/navigation/modalNames';
import { useDialogFocus } from '#/platform/dialogFocus';
import { outOfReach } from '#/platform/outOfReach';
import { BackStop } from '#/ui-kit/BackStop';
import { DoubleTapStop } from '#/ui-kit/DoubleTapStop';
import type { ModalOptions } from './modalOptions';

/**
 * Screens and modals differ in their properties, so the tables hold them without one.
 */
// biome-ignore lint/suspicious/noExplicitAny: see above
export type AnyComponent = ComponentType<any>;

type ModalEntry = {
  component: AnyComponent;
  options: ModalOptions;
};

export type ModalsStack = Readonly<Record<ModalName, ModalEntry>>;

const FLEX = { top: 'flex-start', center: 'center', bottom: 'flex-end' } as const;
const ALIGN = {
  start: 'flex-start',
  center: 'center',
  stretch: 'stretch',
  end: 'flex-end',
} as const;
/**
 * Points below its final place at which a rising modal starts.
 */
const RISE = 24;

type ModalLayerProps = {
  entry: ModalEntry;
  modal: OpenModal;
  isOpen: boolean;
  isOnTop: boolean;
  onGone: () => void;
};

const ModalLayer = ({ entry, modal, isOpen, isOnTop, onGone }: ModalLayerProps) => {
  const { options, component: Component } = entry;
  // Made once for the layer's life, so the component gets the same handle on each render.
  const [handle] = useState(() => createModalHandle(modal));
  const [progress] = useState(() => new Animated.Value(0));
  const layer = useRef<View>(null);
  useDialogFocus(layer, isOnTop);

  // Also runs on mount and so plays the entry. A modal closed halfway through its entry leaves
  // from the point it has reached.
  useEffect(() => {
    const { duration, easing } = isOpen ? options.entry : options.exit;
    const animation = Animated.timing(progress, {
      toValue: isOpen ? 1 : 0,
      duration,
      easing,
      useNativeDriver: true,
    });
    animation.start(({ finished }) => {
      // A stopped animation reports `finished` as false, so an exit that was cut short doesn't
      // remove the layer.
      if (finished && !isOpen) onGone();
    });
    return () => animation.stop();
  }, [isOpen]);

  // Maps the shared progress onto another range: a backdrop opacity of 0.4 is 0.2 at halfway.
  const through = (from: number, to: number) =>
    progress.interpolate({ inputRange: [0, 1], outputRange: [from, to] });
  // False for other transitions, which React Native ignores as a style; the box then stands still
  // while the backdrop fades.
  const moving = options.transition === 'rise' && {
    opacity: progress,
    transform: [{ translateY: through(RISE, 0) }],
  };
  const placement = {
    justifyContent: FLEX[options.position],
    alignItems: ALIGN[options.alignment],
  };
  // A layer on its way out takes no touches, so what lies beneath can be used before the animation
  // ends.
  return (
    <View
      ref={layer}
      role="dialog"
      tabIndex={-1}
      aria-modal={isOnTop}
      {...outOfReach(!isOnTop)}
      style={[StyleSheet.absoluteFill, { pointerEvents: isOpen ? 'auto' : 'none' }]}
    >
      <Animated.View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: options.backdropColor, opacity: through(0, options.backdropOpacity) },
        ]}
      />
      <Animated.View style={[styles.box, placement, moving]}>
        {isOpen ? <BackStop /> : null}
        <CurrentModalContext.Provider value={modal}>
          <Component modal={handle} />
        </CurrentModalContext.Provider>
      </Animated.View>
      <DoubleTapStop />
    </View>
  );
};

type ModalProviderProps = {
  stack: ModalsStack;
  children: ReactNode;
};

/** Draws the open modals above everything else, each until its way out has ended. */
export const ModalProvider = ({ stack, children }: ModalProviderProps) => {
  const [layers, setLayers] = useState(modalStackState.get);

  useEffect(() => {
    const follow = () => {
      const open = modalStackState.get();
      // A closed modal without an exit duration goes at once; the others wait for `onGone`.
      const stays = (modal: OpenModal) =>
        open.includes(modal) || stack[modal.name].options.exit.duration > 0;
      // Leaving layers keep their place and new ones go on top: with A and B shown and A and C
      // open, the result is A, B, C while B animates out. The array is new each time, which forces
      // the render that reads `isOpen` and `isOnTop` afresh from the shared state.
      setLayers((shown) => [
        ...shown.filter(stays),
        ...open.filter((modal) => !shown.includes(modal)),
      ]);
    };
    // Catches changes made between the first render and the subscription.
    follow();
    return modalStackState.subscribe(follow);
  }, [stack]);

  return (
    <View style={styles.fill}>
      <View style={styles.fill} {...outOfReach(modalStackState.get().length > 0)}>
        {children}
      </View>
      {layers.map((modal) => (
        <ModalLayer
          key={modal.id}
          entry={stack[modal.name]}
          modal={modal}
          isOpen={modalStackState.get().includes(modal)}
          isOnTop={modalStackState.get().at(-1) === modal}
          onGone={() => setLayers((shown) => shown.filter(({ id }) => id !== modal.id))}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { flex: 1, pointerEvents: 'box-none' },
});
