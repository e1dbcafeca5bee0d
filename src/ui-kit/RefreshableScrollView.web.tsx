/*
 * Builds pull to refresh from touch and mouse events on the scroll view's DOM node. A pull counts
 * only if it starts with the view at its top, and releasing it far enough down asks for a refresh.
 * The listeners are added once, on mount, and reach the current callback through a ref.
 */
import { useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { palette } from './palette';
import type { RefreshableScrollViewProps } from './RefreshableScrollView';
import { Spinner } from './Spinner';

const PULL_TO_REFRESH = 70;
const SPINNER_HEIGHT = 64;

/** Browsers give scrolling views no pull to refresh, so this one follows the finger itself. */
export const RefreshableScrollView = ({
  isRefreshing,
  onRefresh,
  children,
  ...props
}: RefreshableScrollViewProps) => {
  const scroll = useRef<ScrollView>(null);
  const [pulled, setPulled] = useState(0);
  const refresh = useRef(onRefresh);

  useEffect(() => {
    // During a refresh the ref holds an empty function, so another pull doesn't start a second
    // one.
    refresh.current = isRefreshing ? () => {} : onRefresh;
  }, [isRefreshing, onRefresh]);

  useEffect(() => {
    const node = scroll.current?.getScrollableNode() as HTMLElement;
    let startY: number | undefined;
    // Kept beside `pulled`, because these listeners belong to the first render and would see its 0
    // for good.
    let distance = 0;
    const start = (y: number) => {
      // Undefined marks a drag that began further down the content and is ignored until the next
      // start. Some browsers report a negative position while bouncing, hence `<=`.
      startY = node.scrollTop <= 0 ? y : undefined;
      distance = 0;
    };
    const move = (y: number) => {
      if (startY === undefined) return;
      // Counts as 0 when the finger is above its start or the content has scrolled down meanwhile.
      distance = node.scrollTop > 0 ? 0 : Math.max(0, y - startY);
      setPulled(distance);
    };
    const end = () => {
      if (startY !== undefined && distance >= PULL_TO_REFRESH) refresh.current();
      startY = undefined;
      setPulled(0);
    };
    const listeners = new AbortController();
    const passive = { passive: true, signal: listeners.signal };
    node.addEventListener('touchstart', ({ touches }) => start(touches[0]!.clientY), passive);
    node.addEventListener('touchmove', ({ touches }) => move(touches[0]!.clientY), passive);
    node.addEventListener('touchend', end, passive);
    node.addEventListener('touchcancel', end, passive);
    node.addEventListener('mousedown', ({ clientY }) => start(clientY), passive);
    // Moves and releases of the mouse are heard on the window, so a drag that leaves the view
    // still ends.
    window.addEventListener('mousemove', ({ clientY }) => move(clientY), passive);
    window.addEventListener('mouseup', end, passive);
    // One signal is shared by all the listeners, so a single abort removes them together.
    return () => listeners.abort();
  }, []);

  // The spinner grows at half the finger's speed: a pull of 70, just enough to refresh, shows 35
  // of its height, and from 128 on it stays at 64.
  const height = isRefreshing ? SPINNER_HEIGHT : Math.min(SPINNER_HEIGHT, pulled / 2);
  return (
    <ScrollView {...props} ref={scroll} style={[props.style, styles.scroll]}>
      {height > 0 ? (
        <View
          accessibilityRole="progressbar"
          style={[styles.spinner, { height, opacity: height / SPINNER_HEIGHT }]}
        >
          <Spinner color={palette.pastel_green} radius={12} />
        </View>
      ) : null}
      {children}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  // The browser would answer the same pull by loading the page anew.
  scroll: { overscrollBehaviorY: 'contain' } as object,
  spinner: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
