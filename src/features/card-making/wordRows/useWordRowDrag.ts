/*
 * Gives a card its animated position and pan handlers, letting it rest at 0 or at
 * `OPEN_ROW_OFFSET`. A grant notes where the card stands, moves add the finger's travel, and the
 * release decides where it settles. This state lives in a closure made once per mount, so renders
 * do not disturb a drag.
 */
import { useRef, useState } from 'react';
import { Animated, Easing, PanResponder } from 'react-native';
import { easeOut } from '#/ui-kit/easing';
import { OPEN_ROW_OFFSET } from './wordRowStyles';

/**
 * Smaller moves are not claimed, which leaves taps to the card.
 */
const MIN_DRAG = 10;
const MIN_TRAVEL = 1;
const SLIDE_MS = 200;
const RETURN_MS = 100;

type Options = {
  enabled: boolean;
  /** The row wants to be the only open one. */
  onStart: () => void;
  onSwipe: (isSwiping: boolean) => void;
};

/** Lets the learner drag a card aside from the two buttons under it, and back. */
export const useWordRowDrag = (options: Options) => {
  // The handlers are created once, so they read the current options through this ref.
  const latest = useRef(options);
  latest.current = options;

  const [row] = useState(() => {
    const position = new Animated.Value(0);
    let isOpen = false;
    let isDragging = false;
    let restingAt = 0;
    let base = 0;

    const settle = (target: number, duration: number, easing = Easing.inOut(Easing.ease)) => {
      restingAt = target;
      Animated.timing(position, {
        toValue: target,
        duration,
        easing,
        useNativeDriver: true,
      }).start(({ finished }) => {
        // The native driver animates outside JavaScript, so the end value is written back. An
        // interrupted slide skips this and does not jump.
        if (finished) position.setValue(target);
      });
    };
    const close = (duration = RETURN_MS, easing?: typeof easeOut) => {
      isOpen = false;
      settle(0, duration, easing);
    };

    const end = () => {
      latest.current.onSwipe(false);
      // A mouse clicks what it has dragged.
      setTimeout(() => {
        isDragging = false;
      }, 0);
    };

    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx }) =>
        latest.current.enabled && Math.abs(dx) > MIN_DRAG,
      onPanResponderGrant: () => {
        isDragging = true;
        latest.current.onSwipe(true);
        // The resting place serves until `stopAnimation` reports the true value, which matters
        // when a card is caught mid-slide.
        base = restingAt;
        position.stopAnimation((value) => {
          base = value;
        });
        latest.current.onStart();
      },
      onPanResponderMove: (_event, { dx }) => position.setValue(base + dx),
      onPanResponderRelease: (_event, { dx }) => {
        end();
        // A closed card opens on a net move to the right. An open one at 160 dragged by -60 stands
        // at 100 and then closes; a drag to the right closes it too.
        if (!isOpen && dx >= MIN_TRAVEL) {
          isOpen = true;
          settle(OPEN_ROW_OFFSET, SLIDE_MS, easeOut);
        } else if (isOpen && Math.abs(dx) >= MIN_TRAVEL) close(SLIDE_MS, easeOut);
        else close();
      },
      onPanResponderTerminate: () => {
        // An interrupted drag returns to the state it began in.
        settle(isOpen ? OPEN_ROW_OFFSET : 0, RETURN_MS);
        end();
      },
      // Once a card moves, the list below it may not take the finger over.
      onPanResponderTerminationRequest: () => false,
      onShouldBlockNativeResponder: () => true,
    });

    return {
      position,
      panHandlers,
      closeIfOpen: () => isOpen && close(),
      isDragging: () => isDragging,
    };
  });
  return row;
};
