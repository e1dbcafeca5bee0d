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

export type AudioPressableProps = AudioPlaybackProps & {
  /** Called first on a tap. */
  onPress?: () => void;
  /** For buttons that show no text. */
  accessibilityLabel?: string;
  hidden?: boolean;
  disabled?: boolean;
  /** For buttons on cards that are swiped. */
  gestureFriendly?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<AudioButtonHandle>;
};

type Props = AudioPressableProps & {
  urls: readonly string[];
  /** What analytics hears of after a tap. */
  filePlayer?: string | readonly string[];
  render: (state: PlaybackState) => ReactNode;
};

/** A pressable that plays recordings in order and tells whatever it draws how that goes. */
export const MultiAudioButtonWrapper = ({
  urls,
  filePlayer = urls,
  render,
  accessibilityLabel,
  hidden = false,
  disabled = false,
  gestureFriendly = false,
  style,
  ...props
}: Props) => {
  const { state, play, stop, releaseCurrentPlayer } = useAudioPlayback(urls, props);

  const onPress = async () => {
    props.onPress?.();
    await play();
    analytics.track('Audio Playback Tapped', { filePlayer });
  };

  useImperativeHandle(props.ref, () => ({ play, stop, releaseCurrentPlayer, onPress }));

  if (hidden) return null;
  const Touchable = gestureFriendly ? TouchableOpacity : PlainTouchableOpacity;
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => void onPress()}
      style={style}
    >
      {render(state)}
    </Touchable>
  );
};
