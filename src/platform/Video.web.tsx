/*
 * Plays a video with the browser's `video` element, taking the props and offering the handle
 * declared in `./Video`. Effects apply the playback settings, pause while the app is in the
 * background, poll the progress and watch the document for fullscreen changes. The remaining
 * callbacks hang on the element's own events. All of them reach the element through the `video`
 * ref, which is set before any effect runs.
 */
import { useEffect, useImperativeHandle, useRef } from 'react';
import { Image, View } from 'react-native';
import { onAppStateChange } from './appLifecycle';
import { CONTENT_FIT } from './contentFit';
import type { VideoProps } from './Video';

const PROGRESS_INTERVAL_MS = 1000;

// Refused before the first touch: the learner then starts it with the controls.
const play = (element: HTMLVideoElement) => element.play().catch(() => {});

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

  // `source` is listed though the body doesn't read it: a new address makes the element load
  // afresh, which pauses it and resets its playback rate, so both have to be applied again.
  useEffect(() => {
    const element = video.current!;
    element.playbackRate = rate;
    element.volume = volume;
    if (paused) element.pause();
    else play(element);
  }, [source, paused, rate, volume]);

  // As on a phone, where nothing plays on behind another app.
  useEffect(() => {
    let wasPlaying = false;
    return onAppStateChange((state) => {
      const element = video.current!;
      if (state === 'background') {
        // Remembers whether the video was running, so that one the learner had paused stays paused
        // on return.
        wasPlaying = !element.paused;
        element.pause();
      } else if (state === 'active' && wasPlaying) {
        // Cleared once used: a later change from "inactive" to "active", with no "background"
        // between, must not start a video that was paused since.
        wasPlaying = false;
        play(element);
      }
    });
  }, []);

  useEffect(() => {
    if (!onProgress) return;
    const timer = setInterval(() => {
      const { currentTime, duration, paused: isPaused } = video.current!;
      // Nothing is reported while the video stands still. The timer itself runs on, so progress
      // resumes without further setup.
      if (!isPaused) onProgress({ currentTime, duration });
    }, PROGRESS_INTERVAL_MS);
    return () => clearInterval(timer);
  }, [onProgress]);

  useEffect(() => {
    const reportChange = () => {
      const isNow = document.fullscreenElement === video.current;
      // The event tells of any element on the page that enters or leaves fullscreen. Comparing
      // with the last known state lets through only the changes of this video.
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
    play: () => void play(video.current!),
    enterFullscreen: () => void video.current!.requestFullscreen(),
    leaveFullscreen: () => {
      // `exitFullscreen` rejects when nothing is in fullscreen, hence the check.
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
