import { StyleSheet } from 'react-native';
import { AUDIO_BUTTON_SIZE, AudioButton } from '#/features/flashcards/audio/AudioButton';
import type { AudioButtonWrapperProps } from '#/features/flashcards/audio/AudioButtonWrapper';
import { getMediaItemFullUrl } from '../getMediaItemFullUrl';

type Props = Omit<AudioButtonWrapperProps, 'render' | 'url'> & {
  /** As the lesson holds it. */
  path: string;
  /** Of the usual size. */
  scale?: number;
};

/** Plays a sound of a lesson. */
export const LessonAudioButton = ({ path, scale = 1, disabled, style, ...props }: Props) => (
  <AudioButton
    {...props}
    disabled={disabled}
    size={AUDIO_BUTTON_SIZE * scale}
    style={[disabled && styles.disabled, style]}
    url={getMediaItemFullUrl(path)}
  />
);

const styles = StyleSheet.create({ disabled: { opacity: 0.4 } });
