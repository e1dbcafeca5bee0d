import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  label: string;
  recording: { press: () => void; letGo: () => void };
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Records while a finger holds it. */
export const HoldToRecord = ({ label, recording, children, style }: Props) => (
  <View
    accessibilityLabel={label}
    accessibilityRole="button"
    onStartShouldSetResponder={() => true}
    onResponderGrant={recording.press}
    // These come however the touch ends: beside the button, too, or when the system takes it.
    onResponderRelease={recording.letGo}
    onResponderTerminate={recording.letGo}
    onResponderTerminationRequest={() => false}
    style={style}
  >
    {children}
  </View>
);
