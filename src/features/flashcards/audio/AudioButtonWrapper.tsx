import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import {
  TouchableOpacity as PlainTouchableOpacity,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { analytics } from '#/services/analytics';
import { TouchableOpacity } from '#/ui-kit/TouchableOpacity';
import type { PlaybackState } from './createPlayback';
import { type AudioPlaybackProps, useAudioPlayback } from './useAudioPlayback';

export type AudioButtonHandle = {
  play: () => Promise<void>;
  stop: () => void;
  releaseCurrentPlayer: () => void;
  onPress: () => Promise<void>;
};

export type AudioButtonWrapperProps = AudioPlaybackProps & {
  url: string;
  render: (state: PlaybackState, props: AudioButtonWrapperProps) => ReactNode;
  /** Called first on a tap. */
  onPress?: () => void;
  hidden?: boolean;
  disabled?: boolean;
  /** For buttons on cards that are swiped. */
  gestureFriendly?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AudioButtonHandle>;
};

/** A pressable that plays a recording and tells whatever it draws how that goes. */
export const AudioButtonWrapper = (props: AudioButtonWrapperProps) => {
  const { url, render, hidden = false, disabled = false, gestureFriendly = false, style } = props;
  const { state, play, stop, releaseCurrentPlayer } = useAudioPlayback([url], props);

  const onPress = async () => {
    props.onPress?.();
    await play();
    analytics.track('Audio Playback Tapped', { filePlayer: url });
  };

  useImperativeHandle(props.ref, () => ({ play, stop, releaseCurrentPlayer, onPress }));

  if (hidden) return null;
  const Touchable = gestureFriendly ? TouchableOpacity : PlainTouchableOpacity;
  return (
    <Touchable
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => void onPress()}
      style={style}
    >
      {render(state, props)}
    </Touchable>
  );
};
