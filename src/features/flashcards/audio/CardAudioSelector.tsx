/*
 * Draws a tile in one of two forms. With an address it is a pressable that plays the recording and
 * shows the playback state in its icon and style; without one it is a plain view with the same
 * content and no icon. In a sequence driven by `autoPlay` and `onEnd`, a tile without an address
 * reports its end itself, so the next one gets its turn.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { AudioSVG } from '#/ui-kit/drawings/AudioSVG';
import { noop } from '#/ui-kit/noop';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { AudioButtonWrapper } from './AudioButtonWrapper';
import type { PlaybackState } from './createPlayback';

type Props = {
  url?: string;
  title?: string;
  subtitle?: string;
  /** Drawn in place of title and subtitle. */
  children?: ReactNode;
  autoPlay?: boolean;
  shouldStop?: boolean;
  onEnd?: () => void;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /**
   * Laid over `style` while the recording plays; a tile without an address never uses it.
   */
  playingStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

const ICON_SIZE = verticalScale(24);

/**
 * Failure is tested first, so red wins over both other colours.
 */
const getIconColor = ({ hasFailed, isPlaying }: PlaybackState) => {
  if (hasFailed) return config.color_red;
  return isPlaying ? palette.shark : config.color_grey2;
};

/** A wide tile that plays the recording of a letter or a word. */
export const CardAudioSelector = ({
  url,
  title,
  subtitle,
  children,
  autoPlay = false,
  shouldStop = false,
  onEnd = noop,
  onPress,
  style,
  playingStyle,
  containerStyle,
}: Props) => {
  // Lets the effect read the newest address and callback while it depends on `autoPlay` alone. As
  // dependencies, a new `onEnd` function on a later render would make it report the end again.
  const latestUrlAndEnd = useRef({ url, onEnd });
  latestUrlAndEnd.current = { url, onEnd };

  useEffect(() => {
    // A sequence goes on past a recording that isn't there.
    if (autoPlay && !latestUrlAndEnd.current.url) latestUrlAndEnd.current.onEnd();
  }, [autoPlay]);

  // Only null or undefined falls back to the texts; an empty string or false as `children` leaves
  // the place blank.
  const content = children ?? (
    <View>
      <Text style={styles.title}>{title}</Text>
      {subtitle ? <Text style={styles.subtitle}>[{subtitle}]</Text> : null}
    </View>
  );

  // An empty string counts as no address here just as in the effect, so a tile that is skipped
  // never offers playback.
  if (!url) return <View style={[styles.tile, style, containerStyle]}>{content}</View>;
  return (
    <AudioButtonWrapper
      url={url}
      autoPlay={autoPlay}
      gestureFriendly
      onEnd={onEnd}
      onPress={onPress}
      shouldStop={shouldStop}
      style={[style, containerStyle]}
      render={({ hasFailed, isPlaying }) => (
        <View style={[styles.tile, style, isPlaying && playingStyle]}>
          <AudioSVG
            width={ICON_SIZE}
            height={ICON_SIZE}
            color={getIconColor({ hasFailed, isPlaying })}
          />
          {content}
        </View>
      )}
    />
  );
};

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: verticalScale(65),
    paddingHorizontal: 12,
    backgroundColor: palette.white,
    borderColor: config.color_mercury,
    borderWidth: 2,
    elevation: 2,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: 3,
  },
  title: {
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: verticalScale(18),
    lineHeight: verticalScale(22),
  },
  subtitle: {
    color: config.color_grey,
    fontFamily: config.font,
    fontSize: verticalScale(16),
    lineHeight: verticalScale(20),
  },
});
