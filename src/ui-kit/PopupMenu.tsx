/*
 * Shows a scrolling list in a transparent modal, next to a view or at a touched point. Its place
 * needs two measurements: the effect finds the wanted corner, and the layout event gives the
 * list's height. Until both are known the list is laid out but transparent; after that the corner
 * is clamped to the window.
 */
import { type ReactNode, type RefObject, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, useWindowDimensions, type View } from 'react-native';
import { globalStyles } from './globalStyles';
import { palette } from './palette';
import { SystemModal } from './SystemModal';

const MARGIN = 8;
const MIN_WIDTH = 168;

type Point = { x: number; y: number };

type Props = {
  /** A view, or where on the page the learner touched. */
  anchor: RefObject<View | null> | Point;
  visible: boolean;
  /**
   * Called for a press outside the list and for the system's request to close. The owner must then
   * set `visible` to false, as the list doesn't hide itself.
   */
  onDismiss: () => void;
  children: ReactNode;
};

/** A list that hangs from the anchor's right edge and stays inside the window. */
export const PopupMenu = ({ anchor, visible, onDismiss, children }: Props) => {
  const window = useWindowDimensions();
  const [corner, setCorner] = useState<{ top: number; right: number }>();
  const [height, setHeight] = useState<number>();

  useEffect(() => {
    if (!visible) return;
    if ('x' in anchor) {
      // Centres a list of minimum width on the touch: in a window 400 wide, x = 200 gives 400 -
      // 200 - 84 = 116. Near the left edge, x = 50 would give 266 and is held to 216, which leaves
      // 16 on the left.
      const right = window.width - anchor.x - MIN_WIDTH / 2;
      setCorner({ top: anchor.y, right: Math.min(right, window.width - MIN_WIDTH - 2 * MARGIN) });
      return;
    }
    // The answer comes in a callback, so the list may be drawn before its corner is known.
    anchor.current?.measureInWindow((x, y, anchorWidth, anchorHeight) =>
      setCorner({ top: y + anchorHeight, right: window.width - x - anchorWidth }),
    );
  }, [visible, anchor, window.width, window.height]);

  if (!visible) return null;

  // Moves a list up when it would run out of the window: with a window 800 high, a list of 300 and
  // a corner at 600, top becomes 800 - 300 - 8 = 492.
  const place = corner &&
    height !== undefined && {
      top: Math.max(MARGIN, Math.min(corner.top, window.height - height - MARGIN)),
      right: Math.max(MARGIN, Math.min(corner.right, window.width - 120)),
    };

  return (
    <SystemModal transparent visible animationType="fade" onRequestClose={onDismiss}>
      <Pressable
        accessible={false}
        importantForAccessibility="no"
        onPress={onDismiss}
        style={StyleSheet.absoluteFill}
      />
      <ScrollView
        accessibilityRole="menu"
        bounces={false}
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[styles.list, { maxHeight: window.height - 2 * MARGIN }, place || styles.unplaced]}
      >
        {children}
      </ScrollView>
    </SystemModal>
  );
};

const styles = StyleSheet.create({
  list: {
    ...globalStyles.shadowMedium,
    position: 'absolute',
    flexGrow: 0,
    minWidth: MIN_WIDTH,
    maxWidth: 280,
    borderRadius: 12,
    backgroundColor: palette.white,
  },
  unplaced: { top: 0, right: 0, opacity: 0 },
});
