/*
 * Plays a bundled video full screen with its own controls in place of the player's. The controls
 * hide after a few seconds of play, and a touch on the video brings them back. While the video is
 * paused they stay, so the play button can't vanish.
 */
import { useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Video } from '#/platform/Video';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { CrossmarkSVG } from '#/ui-kit/drawings/CrossmarkSVG';
import { Icon } from '#/ui-kit/Icon';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

/**
 * In milliseconds, from the moment the controls appear or the video is paused or resumed.
 */
const CONTROLS_MS = 3000;

/** Plays the welcome video, and tells at the end whether it was watched or closed early. */
export const OnboardingVideoScreenContent = ({
  onClose,
}: {
  /**
   * True when the video reached its end, false when the close button was pressed.
   */
  onClose: (wasWatched: boolean) => void;
}) => {
  const { top } = useSafeAreaInsets();
  const [areControlsShown, setAreControlsShown] = useState(true);
  const [isPaused, setIsPaused] = useState(false);
  // Lets a running timer see the present state; the isPaused in its closure is the one from when
  // it was set.
  const latestIsPaused = useRef(isPaused);
  latestIsPaused.current = isPaused;

  // A touch doesn't end the waits before it: the first to run out while the video plays counts.
  useEffect(() => {
    // Hidden controls need no timer. Showing them changes this value, which runs the effect again.
    if (!areControlsShown) return;
    setTimeout(() => {
      // Say the video is paused after 1 second and resumed after 5. The timers that end at 3 and 4
      // seconds find it paused and do nothing, and the one set on resuming hides the controls at
      // 8.
      if (!latestIsPaused.current) setAreControlsShown(false);
    }, CONTROLS_MS);
  }, [areControlsShown, isPaused]);

  // The order of the children matters: the pressable lies over the video and catches touches, and
  // the buttons come after it so that they get their own. The close button sits 5 below a top
  // inset, so 47 gives 52, and without an inset at a scaled 10.
  return (
    <View style={styles.screen}>
      <Video
        controls={false}
        onEnd={() => onClose(true)}
        paused={isPaused}
        source={require('../assets/onboardingvideo.mp4')}
        style={styles.video}
      />
      <Pressable
        accessibilityLabel={t('VIDEO_PLAYER.controls')}
        accessibilityRole="button"
        onPress={() => setAreControlsShown(true)}
        style={StyleSheet.absoluteFill}
      />
      {areControlsShown ? (
        <>
          <TouchableOpacity
            accessibilityLabel={t('CLOSE')}
            accessibilityRole="button"
            onPress={() => onClose(false)}
            style={[styles.close, { top: top ? top + 5 : verticalScale(10) }]}
          >
            <CrossmarkSVG
              width={verticalScale(16)}
              height={verticalScale(16)}
              stroke={palette.black}
              strokeWidth={50}
            />
          </TouchableOpacity>
          <TouchableOpacity
            accessibilityLabel={t(isPaused ? 'VIDEO_PLAYER.play' : 'VIDEO_PLAYER.pause')}
            accessibilityRole="button"
            onPress={() => setIsPaused(!isPaused)}
            style={styles.play}
          >
            <Icon name={isPaused ? 'play' : 'pause'} size={verticalScale(36)} />
          </TouchableOpacity>
        </>
      ) : null}
    </View>
  );
};

/**
 * Both sides of the close button; half of it as the radius makes a circle.
 */
const CLOSE_SIZE = verticalScale(36);

/**
 * Before scaling, the icon of 36 and the padding of 18 on each side make the play button 72 wide,
 * so starting 36 left of the middle centres it across the screen.
 */
const styles = StyleSheet.create({
  screen: { ...StyleSheet.absoluteFill, backgroundColor: palette.black },
  video: { width: '100%', height: '100%', backgroundColor: palette.black },
  close: {
    position: 'absolute',
    right: 10,
    alignItems: 'center',
    justifyContent: 'center',
    width: CLOSE_SIZE,
    height: CLOSE_SIZE,
    borderRadius: CLOSE_SIZE / 2,
    backgroundColor: palette.white,
  },
  play: {
    position: 'absolute',
    top: config.device_height / 2,
    left: config.device_width / 2 - 36,
    padding: 18,
    borderRadius: 14,
    backgroundColor: palette.white,
  },
});
