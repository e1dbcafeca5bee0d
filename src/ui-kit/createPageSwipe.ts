import { type Animated, PanResponder } from 'react-native';
import { config } from './config';

const WIDTH = config.device_width;
const MIN_SWIPE = 8;
const FLICK_VELOCITY = 0.3;

type Options = {
  /** Counts pages; it follows the finger. */
  position: Animated.Value;
  getPage: () => number;
  onStart?: () => void;
  /** Given the page to come to rest on, which may lie beyond the first or the last. */
  onEnd: (page: number) => void;
};

/** The swipe from one page to the next, for pages as wide as the window. */
export const createPageSwipe = ({ position, getPage, onStart, onEnd }: Options) =>
  PanResponder.create({
    onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
      Math.abs(dx) > MIN_SWIPE && Math.abs(dx) > Math.abs(dy),
    onPanResponderGrant: () => {
      position.stopAnimation();
      onStart?.();
    },
    onPanResponderMove: (_event, { dx }) =>
      position.setValue(getPage() - Math.max(-1, Math.min(1, dx / WIDTH))),
    onPanResponderRelease: (_event, { dx, vx }) => {
      const isTurned = Math.abs(dx) > WIDTH / 2 || Math.abs(vx) > FLICK_VELOCITY;
      onEnd(getPage() - (isTurned ? Math.sign(dx) : 0));
    },
    onPanResponderTerminate: () => onEnd(getPage()),
  });
