import type { Animated } from 'react-native';
import { StyleSheet, View } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { TapGestureHandler } from '#/ui-kit/TapGestureHandler';
import type { FlashcardMapperProps } from './FlashcardMapper';
import type { FlashcardSide } from './FlashcardRendererProps';
import { SingleSidedFlashcard } from './SingleSidedFlashcard';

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
      if (nativeEvent.state === State.ACTIVE && isEnabled) onTapped();
    }}
  >
    <View collapsable={false} style={styles.faces}>
      <SingleSidedFlashcard {...props} side="FRONT" sideUp={side} />
      <SingleSidedFlashcard {...props} side="BACK" sideUp={side} />
    </View>
  </TapGestureHandler>
);

const styles = StyleSheet.create({ faces: { width: '100%', height: '100%' } });
