import { useEffect, useImperativeHandle, useRef } from 'react';
import { Image, View } from 'react-native';
import { CONTENT_FIT } from './contentFit';
import type { VideoProps } from './Video';

const PROGRESS_INTERVAL_MS = 1000;

const toAddress = (source: string | number) =>
  typeof source === 'string' ? source : Image.resolveAssetSource(source).uri;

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
  const video = useRef<HTMLVideoElement>(null);
  const isFullscreen = useRef(false);

  useEffect(() => {
    const element = video.current!;
    element.playbackRate = rate;
    element.volume = volume;
    // Refused before the first touch: the learner then starts it with the controls.
    if (paused) element.pause();
    else element.play().catch(() => {});
  }, [source, paused, rate, volume]);

  useEffect(() => {
    if (!onProgress) return;
    const timer = setInterval(() => {
      const { currentTime, duration, paused: isPaused } = video.current!;
      if (!isPaused) onProgress({ currentTime, duration });
    }, PROGRESS_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [onProgress]);

  useEffect(() => {
    const reportChange = () => {
      const isNow = document.fullscreenElement === video.current;
      if (isNow === isFullscreen.current) return;
      isFullscreen.current = isNow;
      if (isNow) onFullscreenEnter?.();
      else onFullscreenExit?.();
    };
    document.addEventListener('fullscreenchange', reportChange);
    return () => document.removeEventListener('fullscreenchange', reportChange);
  }, [onFullscreenEnter, onFullscreenExit]);

  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      video.current!.currentTime = seconds;
    },
    enterFullscreen: () => void video.current!.requestFullscreen(),
    leaveFullscreen: () => {
      if (document.fullscreenElement) void document.exitFullscreen();
    },
  }));

  return (
    <View style={style}>
      {/* biome-ignore lint/a11y/useMediaCaption: lessons show their words as text beside the video */}
      <video
        controls={controls}
        onEnded={onEnd}
        onError={() => onError?.(new Error('The video did not load'))}
        onLoadedData={onReadyForDisplay}
        playsInline
        ref={video}
        src={toAddress(source)}
        style={{ width: '100%', height: '100%', objectFit: CONTENT_FIT[resizeMode] }}
      />
    </View>
  );
};
