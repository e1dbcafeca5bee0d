/*
 * Draws the explanation of a word in a box below it, with an arrow pointing up at the word. The
 * caller owns the frame, the animated progress and the decision to show the box, which reports
 * only its layout and the tap on the cross. `getTooltipTop` is shared with the caller, so the
 * height reserved on the page starts from the same top as the box.
 */
import {
  Animated,
  type LayoutChangeEvent,
  ScrollView,
  StyleSheet,
  Text,
  TouchableOpacity,
  View,
} from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { scale, verticalScale } from '#/ui-kit/scaling';
import { MarkdownTopicInfoRenderer } from '../markdown/MarkdownTopicInfoRenderer';

/**
 * As measured by `measureLayout`, relative to the view that holds the tooltip and not to the
 * screen.
 */
export type Frame = { x: number; y: number; width: number; height: number };

/**
 * On a device 400 wide the box is 376 wide and `LEFT` is 12, which centres it.
 */
const WIDTH = 0.94 * config.device_width;
const LEFT = (config.device_width - WIDTH) / 2;
/**
 * With those numbers, a word at x 180 and 40 wide has its middle at 200, so the arrow points at
 * 188 within the box. Near the edges the position is held `scale(16)` away from either side.
 */
const ARROW = { width: scale(16), height: scale(8) };

/**
 * Leaves room for the arrow, which sticks out above the box: y 40, a height of 28 and an arrow of
 * 8 give 76.
 */
export const getTooltipTop = ({ y, height }: Frame) => y + height + ARROW.height;

/** How far from the tooltip's left edge the arrow points at the word. */
const getArrowPosition = ({ x, width }: Frame) =>
  Math.min(Math.max(x + width / 2 - LEFT, scale(16)), WIDTH - scale(16));

type Props = {
  explanation: string;
  /** Of the word, in the view that holds the tooltip. */
  frame: Frame;
  /** From 0, hidden, to 1, shown. */
  progress: Animated.Value;
  onClose: () => void;
  onLayout: (event: LayoutChangeEvent) => void;
};

/**
 * Only opacity and a transform depend on `progress`, since the caller animates it with the native
 * driver, which can't move layout values such as `top`. At 0.5 the box is half visible and 2.5
 * below its place; a spring that overshoots 1 lifts it slightly above.
 */
export const WordTooltip = ({ explanation, frame, progress, onClose, onLayout }: Props) => (
  <Animated.View
    onLayout={onLayout}
    style={[
      styles.tooltip,
      {
        top: getTooltipTop(frame),
        opacity: progress,
        transform: [
          { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [5, 0] }) },
        ],
      },
    ]}
  >
    <View style={[styles.arrow, { left: getArrowPosition(frame) - ARROW.width / 2 }]} />
    <View style={styles.content}>
      <ScrollView indicatorStyle="black" nestedScrollEnabled>
        <MarkdownTopicInfoRenderer content={explanation} backgroundColor={palette.grey_100} />
      </ScrollView>
      <TouchableOpacity
        accessibilityLabel={t('CLOSE')}
        accessibilityRole="button"
        hitSlop={scale(10)}
        onPress={onClose}
        style={styles.close}
      >
        <Text style={styles.cross}>×</Text>
      </TouchableOpacity>
    </View>
  </Animated.View>
);

/**
 * A short explanation still fills the least height. A long one grows the box to the greatest
 * height and then scrolls inside it, as the content may shrink.
 */
const HEIGHTS = { minHeight: verticalScale(200), maxHeight: verticalScale(320) };

/**
 * The arrow is a view without a size of its own: the coloured bottom border between two
 * transparent side borders, each half the arrow's width, forms the triangle.
 */
const styles = StyleSheet.create({
  tooltip: {
    ...HEIGHTS,
    position: 'absolute',
    left: LEFT,
    width: WIDTH,
    zIndex: 1000,
    elevation: 8,
    padding: scale(3),
    borderColor: '#E8E8E8',
    borderRadius: verticalScale(12),
    borderWidth: 1,
    backgroundColor: palette.grey_100,
    shadowColor: 'black',
    shadowOffset: { width: 0, height: scale(4) },
    shadowOpacity: 0.45,
    shadowRadius: scale(12),
  },
  arrow: {
    position: 'absolute',
    top: -ARROW.height,
    zIndex: 1001,
    borderBottomColor: palette.grey_200,
    borderBottomWidth: ARROW.height,
    borderLeftColor: 'transparent',
    borderLeftWidth: ARROW.width / 2,
    borderRightColor: 'transparent',
    borderRightWidth: ARROW.width / 2,
  },
  content: { flexGrow: 1, flexShrink: 1 },
  close: {
    position: 'absolute',
    top: scale(8),
    right: scale(8),
    zIndex: 1001,
    width: scale(28),
    height: scale(28),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scale(14),
    backgroundColor: palette.grey_600,
  },
  cross: { color: palette.white, fontSize: scale(18), lineHeight: scale(21) },
});
