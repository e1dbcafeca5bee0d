import { type ReactNode, useEffect, useState } from 'react';
import { type Animated, PanResponder, View, type ViewStyle } from 'react-native';
import { config } from '#/ui-kit/config';
import { slideUpAnimationHandler } from './slideUpAnimationHandler';

type Props = {
  translateY: Animated.Value;
  topSnapPoint: number;
  middleSnapPoint: number;
  /** Sends the sheet away when it turns true. */
  queueClose: boolean;
  closeCallback: () => void;
  children: ReactNode;
};

/** Where a finger takes hold of the sheet; it also slides the sheet in and out. */
export const SlideUpSwipeableHandle = ({
  translateY,
  topSnapPoint,
  middleSnapPoint,
  queueClose,
  closeCallback,
  children,
}: Props) => {
  const [animation] = useState(() =>
    slideUpAnimationHandler({
      translateY,
      positions: {
        top: topSnapPoint,
        resting: middleSnapPoint,
        closed: config.device_height + 10,
      },
      screenHeight: config.device_height,
      closeCallback,
    }),
  );
  const [panResponder] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: animation.startDrag,
      onPanResponderMove: (_event, { dy, vy }) => animation.drag(dy, vy),
      onPanResponderRelease: animation.endDrag,
      onPanResponderTerminate: animation.endDrag,
    }),
  );

  useEffect(() => {
    animation.open();
    return animation.stop;
  }, [animation]);
  useEffect(() => {
    if (queueClose) animation.close();
  }, [animation, queueClose]);

  return (
    <View {...panResponder.panHandlers} style={area}>
      {children}
    </View>
  );
};

// On the web a browser would otherwise take the drag for scrolling.
const area = {
  position: 'absolute',
  top: 0,
  left: '30%',
  right: '30%',
  zIndex: 1,
  touchAction: 'none',
} as ViewStyle;
