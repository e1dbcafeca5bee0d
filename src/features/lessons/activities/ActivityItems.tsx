import { Fragment, type ReactNode, useLayoutEffect, useRef, useState } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { config } from '#/ui-kit/config';
import { DataGroupErrorComponent } from './DataGroupErrorComponent';

type Props<Item> = {
  items: readonly Item[];
  /** Called once, after the last item. */
  onComplete: () => void;
  /** Most items leave to the left; without that they come a little slower and are simply replaced. */
  slidesOut?: boolean;
  /** The last item stays in its place, until the player carries it away. */
  endsAtOnce?: boolean;
  /** Draws an item, which calls `onDone` to go on. Each item starts afresh. */
  children: (item: Item, onDone: () => void) => ReactNode;
};

/** Shows the items of an activity one at a time. */
export const ActivityItems = <Item,>({
  items,
  onComplete,
  slidesOut = true,
  endsAtOnce = false,
  children,
}: Props<Item>) => {
  const [index, setIndex] = useState(0);
  const [offset] = useState(() => new Animated.Value(config.device_width));
  const lastDone = useRef(-1);

  useLayoutEffect(() => {
    offset.setValue(config.device_width);
    Animated.timing(offset, {
      toValue: 0,
      useNativeDriver: true,
      ...(slidesOut ? { duration: 300 } : { duration: 400, easing: Easing.out(Easing.cubic) }),
    }).start();
  }, [index, offset, slidesOut]);

  if (index >= items.length) return <DataGroupErrorComponent onNext={onComplete} />;

  const goOn = () => {
    if (index + 1 < items.length) setIndex(index + 1);
    else onComplete();
  };
  const onDone = () => {
    if (lastDone.current === index) return;
    lastDone.current = index;
    const isLast = index + 1 >= items.length;
    if (!slidesOut || (endsAtOnce && isLast)) return goOn();
    Animated.timing(offset, {
      toValue: -config.device_width,
      duration: 300,
      useNativeDriver: true,
    }).start(({ finished }) => {
      if (finished) goOn();
    });
  };

  return (
    <Animated.View style={[styles.area, { transform: [{ translateX: offset }] }]}>
      <Fragment key={index}>{children(items[index]!, onDone)}</Fragment>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ area: { flex: 1 } });
