/*
 * Lays the front and the back of a card over one another and listens for a tap on either. Both
 * faces get the same flip value and the side that is up, and work out from these whether they
 * show. A tap is only reported through onTapped; turning the card is left to the owner.
 */
import type { Animated } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { PointerType, State } from 'react-native-gesture-handler';
import { TapGestureHandler } from '#/ui-kit/TapGestureHandler';
import type { FlashcardMapperProps } from './FlashcardMapper';
import type { FlashcardSide } from './FlashcardRendererProps';
import { SingleSidedFlashcard } from './SingleSidedFlashcard';

/**
 * A finger held longer than 15 seconds no longer counts as a tap.
 */
const MAX_PRESS_MS = 15000;
/** Whoever moves farther scrolls or swipes. */
export const MAX_TAP_DISTANCE = 15;

type Props = Omit<FlashcardMapperProps, 'isShown' | 'side'> & {
  flip: Animated.Value;
  side: FlashcardSide;
  isEnabled: boolean;
  onTapped: () => void;
};

export const DoubleSidedFlashcard = ({ side, isEnabled, onTapped, ...props }: Props) => (
  <TapGestureHandler
    maxDurationMs={MAX_PRESS_MS}
    maxDeltaX={MAX_TAP_DISTANCE}
    maxDeltaY={MAX_TAP_DISTANCE}
    onHandlerStateChange={({ nativeEvent }) => {
      // A key is meant for a control on the card that has the focus.
      const isKey = nativeEvent.pointerType === PointerType.KEY;
      // The handler reports several states for one touch; ACTIVE is the one that means a
      // recognised tap.
      if (nativeEvent.state === State.ACTIVE && isEnabled && !isKey) onTapped();
    }}
  >
    <View collapsable={false} style={styles.faces}>
      <SingleSidedFlashcard {...props} side="FRONT" sideUp={side} />
      <SingleSidedFlashcard {...props} side="BACK" sideUp={side} />
    </View>
  </TapGestureHandler>
);

const styles = StyleSheet.create({ faces: { width: '100%', height: '100%' } });
