import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { MVS, scale } from '#/ui-kit/scaling';
import { RevealContext } from './revealContext';

type Props = {
  children: ReactNode;
  /** The continue bar: it lies over the foot of the page, and all of the page can be scrolled out from under it. */
  bar?: ReactNode;
  /** Answers to choose from, below the page. */
  panel?: ReactNode;
  ref?: Ref<ScrollView>;
  /** Hears when the page has got more or less room. */
  onLayout?: () => void;
};

const BAR_HEIGHT = MVS(100);

/** One item of an activity. */
export const ActivityPage = ({ children, bar, panel, ref, onLayout }: Props) => {
  const frame = useRef<View>(null);
  const list = useRef<ScrollView>(null);
  const offset = useRef(0);
  useImperativeHandle(ref, () => list.current!);

  const reveal = (opened: View | null) =>
    frame.current?.measureInWindow((_left, top, _width, height) =>
      opened?.measureInWindow((_x, y, _w, openedHeight) => {
        const hidden = y + openedHeight - (top + height - BAR_HEIGHT);
        const distance = Math.min(hidden, y - top);
        if (distance > 0) list.current?.scrollTo({ y: offset.current + distance });
      }),
    );

  return (
    <View ref={frame} style={styles.page}>
      <ScrollView
        ref={list}
        // The keyboard scrolls only what it can reach.
        tabIndex={0}
        onLayout={onLayout}
        onScroll={({ nativeEvent }) => {
          offset.current = nativeEvent.contentOffset.y;
        }}
        scrollEventThrottle={16}
        style={styles.scroll}
        contentContainerStyle={[styles.content, !panel && styles.aboveBar]}
      >
        <RevealContext value={reveal}>{children}</RevealContext>
      </ScrollView>
      {panel}
      {bar}
    </View>
  );
};

export const ActivityInstruction = ({ children }: { children: ReactNode }) => (
  <Text accessibilityRole="header" style={styles.instruction}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  scroll: { flex: 1 },
  content: { gap: MVS(16), paddingHorizontal: scale(16), paddingVertical: MVS(12) },
  aboveBar: { paddingBottom: MVS(170) },
  instruction: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: MVS(18),
    lineHeight: MVS(26),
    textAlign: 'center',
  },
});
