/*
 * Plays a video through expo-video behind props and a handle of its own. The player is made from
 * the source, effects carry `paused`, `rate` and `volume` over to it, and its events come back as
 * callbacks. The handle turns to the player for seeking and playing, and to the view for
 * fullscreen.
 */
import { useEventListener } from 'expo';
import { useVideoPlayer, VideoView } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { CONTENT_FIT } from './contentFit';

export type VideoHandle = {
  seek: (seconds: number) => void;
  /** For a video that has ended, or that the learner has paused with the platform's controls. */
  play: () => void;
  enterFullscreen: () => void;
  leaveFullscreen: () => void;
};

type VideoProgress = { currentTime: number; duration: number };

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  /** An address, or a packaged file as `require` gives it. */
  source: string | number;
  paused?: boolean;
  /** The platform's own controls. */
  controls?: boolean;
  rate?: number;
  volume?: number;
  resizeMode?: 'contain' | 'cover' | 'stretch';
  onReadyForDisplay?: () => void;
  /** Once a second while it plays; both values in seconds. */
  onProgress?: (progress: VideoProgress) => void;
  onEnd?: () => void;
  onError?: (error: Error) => void;
  onFullscreenEnter?: () => void;
  onFullscreenExit?: () => void;
  style?: StyleProp<ViewStyle>;
};

export const Video = ({
  ref,
  source,
  paused = false,
  controls = true,
  rate = 1,
  volume = 1,
  resizeMode = 'contain',
  onReadyForDisplay,
  onProgress,
  onEnd,
  onError,
  onFullscreenEnter,
  onFullscreenExit,
  style,
}: VideoProps) => {
  const view = useRef<VideoView>(null);
  const player = useVideoPlayer(source, (created) => {
    // Seconds between two `timeUpdate` events, and so the pace of `onProgress`.
    created.timeUpdateEventInterval = 1;
    // Sound from other apps goes on beside the video.
    created.audioMixingMode = 'mixWithOthers';
  });

  // Runs for a new player as well. As `paused` is false by default, a video starts by itself
  // unless told otherwise.
  useEffect(() => {
    if (paused) player.pause();
    else player.play();
  }, [player, paused]);
  useEffect(() => {
    player.playbackRate = rate;
    player.volume = volume;
  }, [player, rate, volume]);
  useEventListener(player, 'playToEnd', () => onEnd?.());
  // The event brings the current time; the duration has to be read from the player.
  useEventListener(player, 'timeUpdate', ({ currentTime }) =>
    onProgress?.({ currentTime, duration: player.duration }),
  );
  useEventListener(player, 'statusChange', ({ error }) => {
    // The status also changes without any error, for instance when loading ends; those changes are
    // not passed on.
    if (error) onError?.(new Error(error.message));
  });
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
    // The effect above runs only when `paused` or the player changes. A video that stopped while
    // `paused` stayed false therefore needs this direct call.
    play: () => player.play(),
    enterFullscreen: () => void view.current?.enterFullscreen(),
    leaveFullscreen: () => void view.current?.exitFullscreen(),
  }));

  return (
    <VideoView
      contentFit={CONTENT_FIT[resizeMode]}
      nativeControls={controls}
      onFirstFrameRender={onReadyForDisplay}
      onFullscreenEnter={onFullscreenEnter}
      onFullscreenExit={onFullscreenExit}
      player={player}
      ref={view}
      style={style}
    />
  );
};
