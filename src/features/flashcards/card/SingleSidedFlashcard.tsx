/*
 * Draws one side of a card and fades it with the shared flip value, while sideUp decides at once
 * whether it can be touched or reached.
 */
import { Animated } from 'react-native';
import { outOfReach } from '#/platform/outOfReach';
import { ownLayer } from '#/platform/ownLayer';
import { cardStyles } from './cardStyles';
import { FlashcardMapper, type FlashcardMapperProps } from './FlashcardMapper';
import type { FlashcardSide } from './FlashcardRendererProps';

type Props = Omit<FlashcardMapperProps, 'isShown'> & {
  flip: Animated.Value;
  sideUp: FlashcardSide;
};

/**
 * At flip 0.9 the front is at half opacity and the back hidden; at 1 both are at 0, so the two
 * texts never overlap; at 1.1 the back is at half.
 */
const OPACITY_BY_FLIP = {
  FRONT: [1, 1, 0, 0, 0],
  BACK: [0, 0, 0, 1, 1],
};

/** One face. Both stay drawn; the one turned away is out of reach for everybody. */
export const SingleSidedFlashcard = ({ flip, sideUp, ...props }: Props) => {
  const isShown = props.side === sideUp;
  const opacity = flip.interpolate({
    inputRange: [0, 0.8, 1, 1.2, 2],
    outputRange: OPACITY_BY_FLIP[props.side],
  });
  return (
    <Animated.View
      {...outOfReach(!isShown)}
      style={[
        cardStyles.flashcard,
        ownLayer,
        { opacity, pointerEvents: isShown ? 'auto' : 'none' },
      ]}
    >
      <FlashcardMapper {...props} isShown={isShown} />
    </Animated.View>
  );
};
