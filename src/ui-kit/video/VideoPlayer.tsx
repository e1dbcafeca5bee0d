/*
 * Plays a video from a URL and keeps its state: ready, paused, progress and failed. Events of the
 * video element update that state, which flows back down as props to the element and, except on
 * iOS, to the drawn controls. Full screen belongs to the parent, which is merely asked to change
 * it. A failure replaces the player with a message, and trying again mounts it afresh.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Video, type VideoHandle } from '#/platform/Video';
import { t } from '#/texts/i18n';
import { config } from '../config';
import { palette } from '../palette';
import { Spinner } from '../Spinner';
import { verticalScale } from '../scaling';
import { TavrelButton } from '../TavrelButton';
import { VideoControls } from './VideoControls';

export type VideoPlayerHandle = { playFromStart: () => void };

type Props = {
  ref?: Ref<VideoPlayerHandle>;
  url: string;
  /** Until the controls go by themselves, where the app draws them. */
  controlsTimeoutMs: number;
  isFullscreen: boolean;
  onFullscreenChange: (isFullscreen: boolean) => void;
  /** The back control, which is there in full screen only. */
  onBack: () => void;
  onEnd?: () => void;
};

/** Plays at once and fills its parent. iOS has controls of its own; elsewhere the app draws them. */
export const VideoPlayer = ({
  ref,
  url,
  controlsTimeoutMs,
  isFullscreen,
  onFullscreenChange,
  onBack,
  onEnd,
}: Props) => {
  const video = useRef<VideoHandle>(null);
  const [isReady, setIsReady] = useState(false);
  const [isPaused, setIsPaused] = useState(false);
  const [progress, setProgress] = useState({ currentTime: 0, duration: 0 });
  const [hasFailed, setHasFailed] = useState(false);

  // Moves the shown position at once instead of waiting for the next progress report, and keeps
  // the known duration.
  const seek = (seconds: number) => {
    video.current?.seek(seconds);
    setProgress(({ duration }) => ({ currentTime: seconds, duration }));
  };
  // Does nothing while no video is mounted, as after a failure. It calls play itself because
  // setting isPaused to false changes nothing when it already was false.
  const playFromStart = () => {
    if (!video.current) return;
    seek(0);
    setIsPaused(false);
    video.current.play();
  };
  useImperativeHandle(ref, () => ({ playFromStart }));

  // Puts the position exactly on the duration, since the last progress report may fall short of
  // it; the next press on play then starts over.
  const end = () => {
    setIsPaused(true);
    setProgress(({ duration }) => ({ currentTime: duration, duration }));
    onEnd?.();
  };
  // Without the check for a duration, the initial 0 of 0 would count as ended.
  const hasEnded = progress.duration > 0 && progress.currentTime >= progress.duration;
  const togglePaused = () => {
    // Resuming at the end would have nothing left to play, so it rewinds first. This also covers a
    // paused video that was moved to its end.
    if (isPaused && hasEnded) playFromStart();
    else setIsPaused(!isPaused);
  };

  // Leaves full screen too, as the failure message has no back control.
  const fail = () => {
    setHasFailed(true);
    onFullscreenChange(false);
  };
  // Returns to the initial state, so the new video starts unpaused from 0 and the iOS spinner
  // shows until it is ready. Full screen is not restored.
  const tryAgain = () => {
    setHasFailed(false);
    setIsReady(false);
    setIsPaused(false);
    setProgress({ currentTime: 0, duration: 0 });
  };
  // Must stay below the hooks, which React needs in the same order on each render.
  if (hasFailed) {
    return (
      <View style={[styles.fill, styles.centred, styles.failure]}>
        <Text style={styles.failureText}>{t('VIDEO_PLAYER.failed')}</Text>
        <TavrelButton onPress={tryAgain} size="medium" text={t('VIDEO_PLAYER.tryAgain')} />
      </View>
    );
  }

  const player = {
    onEnd: end,
    onError: fail,
    onReadyForDisplay: () => setIsReady(true),
    paused: isPaused,
    ref: video,
    source: url,
    style: styles.fill,
  };
  // The spinner ignores touches so that they reach the system's controls beneath it.
  if (config.isIos) {
    return (
      <>
        <Video {...player} />
        {isReady ? null : (
          <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.centred]}>
            <Spinner radius={verticalScale(15)} />
          </View>
        )}
      </>
    );
  }
  // Each progress report replaces the whole state, so it must carry both currentTime and duration.
  return (
    <>
      <Video {...player} controls={false} onProgress={setProgress} />
      <VideoControls
        {...progress}
        isFullscreen={isFullscreen}
        isPaused={isPaused}
        onBack={onBack}
        onFullscreenPress={() => onFullscreenChange(!isFullscreen)}
        onPlayPress={togglePaused}
        onSeek={seek}
        timeoutMs={controlsTimeoutMs}
      />
    </>
  );
};

const styles = StyleSheet.create({
  fill: { width: '100%', height: '100%', backgroundColor: palette.black },
  centred: { alignItems: 'center', justifyContent: 'center' },
  failure: { gap: 14, padding: 16 },
  failureText: {
    color: palette.white,
    fontFamily: config.font_medium,
    fontSize: 16,
    textAlign: 'center',
  },
});
