import { type RefObject, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { AUDIO_BUTTON_SIZE, AudioButton } from '#/features/flashcards/audio/AudioButton';
import type {
  AudioButtonHandle,
  AudioButtonWrapperProps,
} from '#/features/flashcards/audio/AudioButtonWrapper';
import { getMediaItemFullUrl } from '../getMediaItemFullUrl';

type Props = Omit<AudioButtonWrapperProps, 'ref' | 'render' | 'url'> & {
  /** As the lesson holds it. */
  path: string;
  /** Of the usual size. */
  scale?: number;
};

let lastTapped: RefObject<AudioButtonHandle | null> | undefined;

/** Plays a sound of a lesson. A tap silences the one that was tapped before. */
export const LessonAudioButton = ({
  path,
  scale = 1,
  disabled,
  onPress,
  style,
  ...props
}: Props) => {
  const button = useRef<AudioButtonHandle>(null);
  const handlePress = () => {
    if (lastTapped !== button) lastTapped?.current?.stop();
    lastTapped = button;
    onPress?.();
  };
  return (
    <AudioButton
      {...props}
      ref={button}
      disabled={disabled}
      onPress={handlePress}
      size={AUDIO_BUTTON_SIZE * scale}
      style={[disabled && styles.disabled, style]}
      url={getMediaItemFullUrl(path)}
    />
  );
};

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
