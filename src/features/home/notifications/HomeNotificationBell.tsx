/*
 * Draws the home screen's bell with a mark for new notifications, and shakes it once some time
 * after new ones appear. The store decides `hasNew`; an effect starts the shake, which moves one
 * animated value that is turned into an angle.
 */
import { useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { useSelector } from 'react-redux';
import { BellBodySVG } from '#/ui-kit/drawings/BellBodySVG';
import { easeInOut } from '#/ui-kit/easing';
import { palette } from '#/ui-kit/palette';
import { selectHasNewHomeNotifications } from './homeNotifications';

const SHAKE_DELAY = 1500;
/**
 * Each step is a share of the full 15 degrees, so 0.85 means 12.75 degrees. The swings die down
 * within 400 ms, and the last step must be 0 to leave the bell upright.
 */
const SHAKE = [
  { toValue: 0.85, duration: 75 },
  { toValue: -0.45, duration: 75 },
  { toValue: 0.65, duration: 75 },
  { toValue: -0.35, duration: 75 },
  { toValue: 0.25, duration: 50 },
  { toValue: 0, duration: 50 },
];

export const HomeNotificationBell = () => {
  const hasNew = useSelector(selectHasNewHomeNotifications);
  const [swing] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (!hasNew) return;
    const shake = Animated.sequence(
      SHAKE.map((step) =>
        Animated.timing(swing, { ...step, easing: easeInOut, useNativeDriver: true }),
      ),
    );
    const timer = setTimeout(() => shake.start(), SHAKE_DELAY);
    // If the news is seen or the bell goes away before the delay is over, the shake never starts.
    return () => clearTimeout(timer);
  }, [hasNew, swing]);

  const rotate = swing.interpolate({ inputRange: [-1, 1], outputRange: ['-15deg', '15deg'] });
  return (
    <Animated.View style={{ transform: [{ rotate }] }}>
      <BellBodySVG
        width={24}
        height={24}
        fill={palette.shark}
        stroke={palette.shark}
        showNewIndicator={hasNew}
      />
    </Animated.View>
  );
};
