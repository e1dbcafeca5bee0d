/*
 * Plays one video with its title, length and transcript, and tells the caller when it ends and
 * when the screen closes. Every way out, be it the button, the swipe, the system's back button,
 * the player or the end of the video, goes through goBack, which acts once. Two refs carry the
 * state that must not be lost or delayed between renders: whether the video has ended, and whether
 * the screen is closing. The caller can restart the video from outside through rewatchObservable.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigationApi } from '#/navigation/navigationApi';
import type { Unsubscribe } from '#/platform/listeners';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { useBackButton } from '#/ui-kit/useBackButton';
import { useSwipeRightFromLeftGesture } from '#/ui-kit/useSwipeRightFromLeftGesture';
import { landscapeOverPortrait } from '#/ui-kit/video/landscapeOverPortrait';
import { VideoPlayer, type VideoPlayerHandle } from '#/ui-kit/video/VideoPlayer';
import { VideoInfo } from './VideoInfo';
import { VideoScreenBackButton } from './VideoScreenBackButton';

/**
 * The callbacks are optional, so the screen also works for a caller that just wants a video shown.
 */
export type VideoScreenParams = {
  video: {
    title: string;
    /** In minutes. */
    duration: number;
    url: string;
    transcript?: string;
  };
  /** Told whether the video had ended, just before the screen closes. */
  onBack?: (hasFinished: boolean) => void;
  /** Called at the first end of the video, once. */
  onFinish?: () => void;
  /** Starts the video anew whenever it calls the listener that it is given. */
  rewatchObservable?: (listener: () => void) => Unsubscribe;
  /**
   * True closes the screen at the first end. False leaves it open then, so that the video can be
   * watched again.
   */
  shouldGoBackOnFinish: boolean;
};

/**
 * Handed to the player in milliseconds: six seconds.
 */
const CONTROLS_TIMEOUT_MS = 6000;

export const VideoScreen = ({ route }: { route: { params: VideoScreenParams } }) => {
  const { onBack, onFinish, rewatchObservable, shouldGoBackOnFinish, video } = route.params;
  const insets = useSafeAreaInsets();
  const player = useRef<VideoPlayerHandle>(null);
  const [isFullscreen, setIsFullscreen] = useState(false);
  // A ref and not state, since nothing drawn depends on it and goBack must see the new value at
  // once, within the same call of end.
  const hasFinished = useRef(false);
  const isLeaving = useRef(false);

  const goBack = () => {
    // A second tap while the screen closes would take the one below with it.
    if (isLeaving.current) return;
    // Set before onBack runs, so that a callback leading back here can't close a second screen.
    isLeaving.current = true;
    onBack?.(hasFinished.current);
    navigationApi.goBack();
  };
  // By React Native's convention for back handlers, true says that the press has been dealt with,
  // so that it isn't also handled by default.
  useBackButton(() => {
    goBack();
    return true;
  });
  useSwipeRightFromLeftGesture(goBack);
  // The effect returns the unsubscribe function, so listening stops when the screen goes away or
  // another observable is passed. The player is looked up at the time of the call, as it may not
  // exist yet when the listener is added.
  useEffect(() => rewatchObservable?.(() => player.current?.playFromStart()), [rewatchObservable]);

  const end = () => {
    // Read before the flag is set, or no end would count as the first.
    const isFirstEnd = !hasFinished.current;
    hasFinished.current = true;
    if (isFirstEnd) onFinish?.();
    // With shouldGoBackOnFinish false, the first end leaves the screen open. After a rewatch, the
    // second end closes it on Android, while on iOS it stays. onFinish has run by now, so the
    // caller hears of the end before onBack.
    if (shouldGoBackOnFinish || (config.isAndroid && !isFirstEnd)) goBack();
  };

  // In fullscreen the heading and transcript give way to null rather than a different layout. The
  // player thus keeps its place among the children, and React doesn't mount it anew, which would
  // lose the playing position. The top inset is dropped as well, so the video can use the whole
  // screen.
  return (
    <View style={[styles.screen, !isFullscreen && { paddingTop: insets.top }]}>
      {isFullscreen ? null : (
        <View style={styles.heading}>
          <VideoScreenBackButton onPress={goBack} />
          <VideoInfo title={video.title} videoDuration={video.duration} />
        </View>
      )}
      <View style={isFullscreen ? landscapeOverPortrait : styles.video}>
        <VideoPlayer
          ref={player}
          url={video.url}
          controlsTimeoutMs={CONTROLS_TIMEOUT_MS}
          isFullscreen={isFullscreen}
          onFullscreenChange={setIsFullscreen}
          onBack={goBack}
          onEnd={end}
        />
      </View>
      {isFullscreen ? null : (
        <ScrollView
          contentContainerStyle={[styles.transcript, { paddingBottom: insets.bottom + 20 }]}
        >
          {video.transcript ? (
            <>
              <Text style={styles.transcriptHeading}>{t('VIDEO_TRANSCRIPT')}</Text>
              <Text style={styles.transcriptText}>{video.transcript}</Text>
            </>
          ) : null}
        </ScrollView>
      )}
    </View>
  );
};

/**
 * The height of the video follows from its width: on a screen 392 wide, the margins leave 360,
 * which makes it 202.5 high. Hidden overflow clips the picture to the rounded corners.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.white },
  heading: { marginHorizontal: 16, marginBottom: 20 },
  video: {
    aspectRatio: 16 / 9,
    marginHorizontal: 16,
    borderRadius: 8,
    overflow: 'hidden',
  },
  transcript: { paddingHorizontal: 16 },
  transcriptHeading: {
    marginTop: 20,
    marginBottom: 10,
    color: palette.black,
    fontFamily: config.font_bold,
    fontSize: 21,
  },
  transcriptText: {
    color: palette.black,
    fontFamily: config.font,
    fontSize: 18,
    lineHeight: 30,
  },
});
