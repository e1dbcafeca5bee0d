/*
 * Turns horizontal drags into card movement and, past a set distance, into an answer. The pan
 * responder is built once, and its handlers read the newest options through a ref. A release leads
 * to swipeOut or returnToCenter, and both report their start and end to the review machine through
 * send. The caller must pass the returned handlers to the view that is to be dragged.
 */
import type { ReviewAnswerResult } from '@tavrel/models';
import { useRef, useState } from 'react';
import { type Animated, PanResponder, type PanResponderGestureState } from 'react-native';
import { modalApi } from '#/navigation/modalApi';
import { MAX_TAP_DISTANCE } from './DoubleSidedFlashcard';
import type { ReviewCardEvent } from './FlashcardRendererProps';
import {
  type AnimatedPosition,
  returnFlashcardToCenterAnimation,
  swipeFlashcardOutAnimation,
  translateFunction,
} from './flashcardAnimations';

/**
 * Measured on the finger, not on the card: at 40 the card itself has moved only about 24.5.
 */
const ANSWER_DISTANCE = 40;

type Options = {
  position: AnimatedPosition;
  opacity: Animated.Value;
  controlsOpacity: Animated.Value;
  canSwipe: boolean;
  send: (event: ReviewCardEvent) => void;
  onSubmitAnswer: (answer: ReviewAnswerResult) => void;
};

/** Lets a horizontal drag move the card; far enough to a side, it answers. */
export const useSwipeToAnswer = (options: Options) => {
  // Refreshed on every render. Without it the responder, made on the first render, would keep
  // using that render's canSwipe and send.
  const latest = useRef(options);
  latest.current = options;

  const [panResponder] = useState(() => {
    const returnToCenter = () => {
      const { position, send } = latest.current;
      // Sent before SET_IS_SWIPING turns false, so there is no moment between the two events in
      // which the card counts as idle.
      send({ type: 'SET_IS_RETURNING', value: true });
      returnFlashcardToCenterAnimation(position).start(() =>
        latest.current.send({ type: 'SET_IS_RETURNING', value: false }),
      );
      send({ type: 'SET_IS_SWIPING', isSwipingFlashcard: false });
    };

    const swipeOut = ({ dx, dy }: PanResponderGestureState) => {
      // It belongs to this card: the next one may be there when the animation ends.
      const { onSubmitAnswer, send, ...values } = latest.current;
      send({ type: 'SET_IS_SWIPING_OUT', value: true });
      const target = translateFunction(dx, dy);
      swipeFlashcardOutAnimation({ ...values, target }).start(({ finished }) => {
        // An interrupted animation submits nothing. The sign of target.x is that of dx, so right
        // means correct and left incorrect.
        if (finished) onSubmitAnswer(target.x > 0 ? 'correct' : 'incorrect');
      });
      send({ type: 'SET_IS_SWIPING', isSwipingFlashcard: false });
    };

    return PanResponder.create({
      // Claims the touch on movement and not on first contact, which leaves taps to the views
      // inside the card. An open modal also keeps the card still.
      onMoveShouldSetPanResponder: (_, { dx }) =>
        latest.current.canSwipe &&
        Math.abs(dx) > MAX_TAP_DISTANCE &&
        modalApi.getCurrentModal() === undefined,
      onPanResponderGrant: () =>
        latest.current.send({ type: 'SET_IS_SWIPING', isSwipingFlashcard: true }),
      onPanResponderMove: (_, { dx, dy }) => {
        const { position } = latest.current;
        const { x, y, r } = translateFunction(dx, dy);
        position.x.setValue(x);
        position.y.setValue(y);
        position.r.setValue(r);
      },
      onPanResponderRelease: (_, gesture) => {
        if (Math.abs(gesture.dx) > ANSWER_DISTANCE) swipeOut(gesture);
        else returnToCenter();
      },
      onPanResponderTerminate: returnToCenter,
      // Another responder may take the gesture over; the card then returns to the centre through
      // onPanResponderTerminate, without an answer.
      onPanResponderTerminationRequest: () => true,
      onShouldBlockNativeResponder: () => true,
    });
  });
  return panResponder.panHandlers;
};
