/*
 * Reduces a button for many recordings to one for a single address, passed on as a list of one.
 */
import type { ReactNode } from 'react';
import type { PlaybackState } from './createPlayback';
import { type AudioPressableProps, MultiAudioButtonWrapper } from './MultiAudioButtonWrapper';

export type { AudioButtonHandle } from './MultiAudioButtonWrapper';

export type AudioButtonWrapperProps = AudioPressableProps & {
  url: string;
  /**
   * Receives the button's own props beside the state, so what is drawn can depend on both.
   */
  render: (state: PlaybackState, props: AudioButtonWrapperProps) => ReactNode;
};

/** A pressable that plays a recording and tells whatever it draws how that goes. */
export const AudioButtonWrapper = (props: AudioButtonWrapperProps) => {
  const { url, render, ...pressable } = props;
  return (
    <MultiAudioButtonWrapper
      {...pressable}
      urls={[url]}
      filePlayer={url}
      render={(state) => render(state, props)}
    />
  );
};
