/*
 * Shows a play button in a black box until it is pressed, then puts the video player in its place.
 * The fullscreen flag lives here, chooses the style of the box and is passed down to the player.
 * Each change of it is also told to the parent, which has to clear the space around the video.
 */
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MASTERCLASS_SAMPLE_VIDEO_URL } from '#/platform/constants';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { PolygonPlaySvg } from '#/ui-kit/drawings/PolygonPlaySvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { landscapeOverPortrait } from '#/ui-kit/video/landscapeOverPortrait';
import { VideoPlayer } from '#/ui-kit/video/VideoPlayer';

type Props = {
  onPlay: () => void;
  onEnterFullScreen: () => void;
  onExitFullScreen: () => void;
};

/**
 * How long the player is told to keep its controls: 3000 ms is 3 seconds.
 */
const CONTROLS_TIMEOUT_MS = 3000;

export const MasterclassVideoContainer = ({
  onPlay,
  onEnterFullScreen,
  onExitFullScreen,
}: Props) => {
  // Goes from true to false and never back, so the player is not mounted before the first press,
  // and the play button does not return while this component stays mounted.
  const [isWaiting, setIsWaiting] = useState(true);
  const [isFullscreen, setIsFullscreen] = useState(false);
  // The one way to change fullscreen: both the player's toggle and its back button come through
  // here, so that the parent's flag follows this one.
  const changeFullscreen = (isNow: boolean) => {
    setIsFullscreen(isNow);
    if (isNow) onEnterFullScreen();
    else onExitFullScreen();
  };
  const play = () => {
    setIsWaiting(false);
    onPlay();
  };

  return (
    <View style={isFullscreen ? styles.fullscreen : styles.box}>
      {isWaiting ? (
        <TouchableOpacity
          accessibilityLabel={t('VIDEO_PLAYER.play')}
          accessibilityRole="button"
          onPress={play}
          style={styles.play}
        >
          <PolygonPlaySvg width={30} height={30} />
        </TouchableOpacity>
      ) : (
        <VideoPlayer
          controlsTimeoutMs={CONTROLS_TIMEOUT_MS}
          isFullscreen={isFullscreen}
          onBack={() => changeFullscreen(false)}
          onFullscreenChange={changeFullscreen}
          url={MASTERCLASS_SAMPLE_VIDEO_URL}
        />
      )}
    </View>
  );
};

/**
 * On a device 390 wide the box is 390 - 40 = 350 wide and 350 * 9 / 16, about 197, high.
 */
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: config.device_width - 40,
    aspectRatio: 16 / 9,
    marginVertical: verticalScale(30),
    borderWidth: 1,
    borderColor: palette.silver,
    backgroundColor: palette.black,
  },
  fullscreen: { ...landscapeOverPortrait, zIndex: 1000, elevation: 101 },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 60,
    height: 60,
    borderRadius: 30,
    backgroundColor: palette.tuna,
  },
});
