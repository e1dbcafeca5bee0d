/*
 * Draws the controls over a video: play, seek bar, times and full screen. The parent owns playback
 * and passes time and state in; presses go back out through callbacks, and only the visibility of
 * the controls is kept here. While the video plays, a timer hides them after a wait that handled
 * presses begin anew.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '../config';
import { getColorWithAlpha } from '../getColorWithAlpha';
import { Icon, type IconName } from '../Icon';
import { palette } from '../palette';

type Props = {
  currentTime: number;
  duration: number;
  isPaused: boolean;
  isFullscreen: boolean;
  timeoutMs: number;
  onPlayPress: () => void;
  /**
   * Gets an absolute position in seconds, not a distance to move.
   */
  onSeek: (seconds: number) => void;
  onFullscreenPress: () => void;
  /**
   * Reached only from the button that shows in full screen.
   */
  onBack: () => void;
};

/**
 * Rounds down first, so that the seconds never show a fraction: 65.9 becomes 65 and then "1:05".
 * Hours are not split off; 3600 gives "60:00".
 */
const toClock = (seconds: number) => {
  const whole = Math.floor(seconds);
  return `${Math.floor(whole / 60)}:${String(whole % 60).padStart(2, '0')}`;
};

/**
 * The label is what screen readers announce, since the button shows nothing but an icon. hitSlop
 * widens the touch area by 8 on each side.
 */
const ControlButton = (props: {
  icon: IconName;
  label: string;
  size?: number;
  onPress: () => void;
}) => (
  <Pressable
    accessibilityLabel={props.label}
    accessibilityRole="button"
    hitSlop={8}
    onPress={props.onPress}
    style={styles.button}
  >
    <Icon name={props.icon} size={props.size ?? 22} color={palette.white} />
  </Pressable>
);

// Places to touch, since a turned view reports touches along the wrong edge in some browsers.
const PLACES = Array.from({ length: 40 }, (_, index) => index / 40);
/**
 * One step of the screen reader's increment and decrement actions.
 */
const STEP_SECONDS = 5;

/**
 * Lays 40 invisible strips side by side over the track, each seeking to its own left edge: in a
 * video of 120 seconds the strip at 0.25 seeks to 30, and the last, at 0.975, to 117. The strips
 * are hidden from screen readers, which meet one adjustable control instead. Before the duration
 * is known it is 0, and the played part is then set to 0% to avoid dividing by it.
 */
const SeekBar = ({
  currentTime,
  duration,
  onSeek,
}: Pick<Props, 'currentTime' | 'duration' | 'onSeek'>) => {
  // Keeps steps inside the video: back from 3 gives 0 instead of -2, and forward from 118 of 120
  // gives 120.
  const limit = (seconds: number) => Math.min(duration, Math.max(0, seconds));
  return (
    <View
      accessible
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      accessibilityLabel={t('VIDEO_PLAYER.position')}
      accessibilityRole="adjustable"
      accessibilityValue={{
        min: 0,
        max: Math.ceil(duration),
        now: Math.floor(currentTime),
        text: toClock(currentTime),
      }}
      onAccessibilityAction={({ nativeEvent: { actionName } }) =>
        onSeek(limit(currentTime + (actionName === 'increment' ? STEP_SECONDS : -STEP_SECONDS)))
      }
      style={styles.seekBar}
    >
      <View style={styles.track}>
        <View
          style={[styles.played, { width: `${duration ? (100 * currentTime) / duration : 0}%` }]}
        />
      </View>
      <View style={[StyleSheet.absoluteFill, styles.row]}>
        {PLACES.map((place) => (
          <Pressable
            accessible={false}
            focusable={false}
            key={place}
            onPress={() => onSeek(place * duration)}
            style={styles.place}
          />
        ))}
      </View>
    </View>
  );
};

/** Lie over the picture; a touch beside the buttons shows and hides them. */
export const VideoControls = ({
  currentTime,
  duration,
  isPaused,
  isFullscreen,
  timeoutMs,
  onPlayPress,
  onSeek,
  onFullscreenPress,
  onBack,
}: Props) => {
  const [isShown, setIsShown] = useState(true);
  // Its value is never shown; a change merely makes the effect below run again.
  const [touches, setTouches] = useState(0);
  // Wraps an action so that it also counts as a touch, passing its arguments on unchanged, as the
  // seconds for onSeek.
  const touched =
    <Arguments extends unknown[]>(act: (...args: Arguments) => void) =>
    (...args: Arguments) => {
      setTouches((count) => count + 1);
      act(...args);
    };

  // Every touch begins the wait anew.
  useEffect(() => {
    // While paused no timer runs, so the controls stay until playing resumes, which starts a full
    // wait.
    if (!isShown || isPaused) return;
    const timer = setTimeout(() => setIsShown(false), timeoutMs);
    // Drops the old timer before the next one starts and when the controls unmount; otherwise an
    // earlier touch's timer would hide them too soon.
    return () => clearTimeout(timer);
  }, [isShown, isPaused, timeoutMs, touches]);

  // The full-size pressable comes first and so lies beneath the buttons. It stays when they are
  // hidden, as it is what brings them back.
  return (
    <View style={StyleSheet.absoluteFill}>
      <Pressable
        accessibilityLabel={t('VIDEO_PLAYER.controls')}
        accessibilityRole="button"
        onPress={() => setIsShown(!isShown)}
        style={[StyleSheet.absoluteFill, isShown && styles.dimmed]}
      />
      {isShown ? (
        <View style={styles.controls}>
          <View style={styles.row}>
            {isFullscreen ? (
              <ControlButton icon="chevron-left" label={t('BACK')} onPress={onBack} />
            ) : null}
          </View>
          <ControlButton
            icon={isPaused ? 'play' : 'pause'}
            label={t(isPaused ? 'VIDEO_PLAYER.play' : 'VIDEO_PLAYER.pause')}
            onPress={touched(onPlayPress)}
            size={44}
          />
          <View style={styles.row}>
            <Text style={styles.time}>{toClock(currentTime)}</Text>
            <SeekBar currentTime={currentTime} duration={duration} onSeek={touched(onSeek)} />
            <Text style={styles.time}>{toClock(duration)}</Text>
            <ControlButton
              icon={isFullscreen ? 'fullscreen-exit' : 'fullscreen'}
              label={t(
                isFullscreen ? 'VIDEO_PLAYER.leaveFullScreen' : 'VIDEO_PLAYER.enterFullScreen',
              )}
              onPress={touched(onFullscreenPress)}
            />
          </View>
        </View>
      ) : null}
    </View>
  );
};

/**
 * The box-none entries let touches between the buttons fall through to the pressable behind;
 * without them the layer of controls would swallow these touches and could not be dismissed.
 */
const styles = StyleSheet.create({
  dimmed: { backgroundColor: getColorWithAlpha(palette.black, 0.35) },
  controls: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    minHeight: 42,
    pointerEvents: 'box-none',
  },
  button: { padding: 10 },
  time: {
    minWidth: 46,
    color: palette.white,
    fontFamily: config.font_medium,
    fontSize: 13,
    textAlign: 'center',
  },
  seekBar: { flex: 1, alignSelf: 'stretch', justifyContent: 'center' },
  track: {
    height: 5,
    borderRadius: 3,
    backgroundColor: getColorWithAlpha(palette.white, 0.4),
    overflow: 'hidden',
  },
  played: { height: '100%', backgroundColor: palette.pastel_green },
  place: { flex: 1, alignSelf: 'stretch' },
});
