/*
 * Draws the current review card and ties its movement to the review machine. One set of animated
 * values lives as long as the component and is shared by the drag hook, the flip and the fade-in.
 * A swipe moves and fades the card out and submits an answer; when the parent then passes another
 * currentCard, the values are reset while the card is invisible and it fades back in. The flags in
 * the machine's context decide whether touches are accepted in between.
 */
import type { ReviewAnswerResult } from '@tavrel/models';
import { useLayoutEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { ownLayer } from '#/platform/ownLayer';
import { selectShouldEnableReviewSwipingControls } from '#/state/preferencesSelectors';
import { CorrectOverlay, IncorrectOverlay } from './AnswerOverlays';
import { cardStyles } from './cardStyles';
import { DoubleSidedFlashcard } from './DoubleSidedFlashcard';
import type { FlashcardMapperProps } from './FlashcardMapper';
import type { FlashcardSide } from './FlashcardRendererProps';
import {
  fadeFlashcardInAnimation,
  flipFlashcardAnimation,
  getFlipValue,
} from './flashcardAnimations';
import { useSwipeToAnswer } from './useSwipeToAnswer';

type Props = Omit<FlashcardMapperProps, 'card' | 'isShown' | 'side' | 'visible'> & {
  currentCard: FlashcardMapperProps['card'];
  /** The side that is up. */
  side: FlashcardSide;
  visible?: boolean;
  /** The opacity of the screen's answer controls, which leave and return with the card. */
  controlsOpacity: Animated.Value;
  onTapped: () => void;
  /** Called when the swiped card has left. */
  onSubmitAnswer: (answer: ReviewAnswerResult) => void;
};

const createValues = (side: FlashcardSide) => ({
  flip: new Animated.Value(getFlipValue(side)),
  opacity: new Animated.Value(1),
  position: {
    x: new Animated.Value(0),
    y: new Animated.Value(0),
    r: new Animated.Value(0),
  },
});

/** The card of a review: a tap turns it; once its back was seen, a swipe answers it. */
export const SwipeableFlippableFlashcard = ({
  currentCard,
  side,
  visible = true,
  controlsOpacity,
  onTapped,
  onSubmitAnswer,
  ...props
}: Props) => {
  const [{ context }, send] = props.initializedReviewSessionMachine;
  // Created once, so the same values serve one card after another; the side given at first only
  // sets where the flip starts.
  const [{ flip, opacity, position }] = useState(() => createValues(side));
  const { x, y, r } = position;
  const isSwipingEnabled = useSelector(selectShouldEnableReviewSwipingControls);
  // False while the card leaves or springs back. Both the pointer events and the pan handlers
  // depend on it, so a second gesture cannot disturb a running animation.
  const isEnabled = !context.isSwipingOutFlashcard && !context.isReturningToCenter;
  const panHandlers = useSwipeToAnswer({
    position,
    opacity,
    controlsOpacity,
    canSwipe: isSwipingEnabled && props.seenAnswer && !context.isSwipingOutFlashcard,
    send,
    onSubmitAnswer,
  });

  useLayoutEffect(() => {
    flipFlashcardAnimation({ flip, side }).start();
  }, [side]);

  // After the flip above, so that a new card shows its front at once instead of turning to it.
  useLayoutEffect(() => {
    // setValue also stops the flip animation that the effect above may just have started. Swapping
    // the two effects would let the new card turn visibly from its back.
    if (side === 'FRONT') flip.setValue(0);
    if (!context.isSwipingOutFlashcard) return;
    // The card is still faded out from the swipe, so it jumps back to the centre unseen. The flag
    // is cleared only once the fade-in ends, which keeps the card untouchable until then.
    for (const value of [x, y, r, flip]) value.setValue(0);
    fadeFlashcardInAnimation({ opacity, controlsOpacity }).start(() =>
      send({ type: 'SET_IS_SWIPING_OUT', value: false }),
    );
  }, [currentCard]);

  // A value of 1 means 90 degrees, so the small tilts of a drag stay small: 0.027 gives about 2.5
  // degrees.
  const rotate = r.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: ['-90deg', '0deg', '90deg'],
  });
  // The flip narrows the card to nothing at 1 and widens it again: 0.5 gives half the width, 2 the
  // full width. The scale never turns negative, so the back is not mirrored.
  const scaleX = flip.interpolate({ inputRange: [0, 1, 2], outputRange: [1, 0, 1] });
  return (
    <Animated.View
      needsOffscreenAlphaCompositing
      style={[
        cardStyles.card,
        ownLayer,
        {
          opacity,
          pointerEvents: isEnabled ? 'auto' : 'none',
          transform: [{ rotate }, { scaleX }, { translateX: x }, { translateY: y }],
        },
      ]}
      {...(isEnabled && panHandlers)}
    >
      <IncorrectOverlay positionX={x} />
      <CorrectOverlay positionX={x} />
      <DoubleSidedFlashcard
        {...props}
        card={currentCard}
        flip={flip}
        isEnabled={isEnabled}
        onTapped={onTapped}
        side={side}
        visible={visible}
      />
    </Animated.View>
  );
};
