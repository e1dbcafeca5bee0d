/*
 * Draws a horizontal slider that turns the place of a touch into a value from min to max and
 * reports it through setValue. The value belongs to the caller: the thumb follows the value prop,
 * so it moves only when the new value is passed back. The slider itself keeps just its measured
 * width, which both the thumb and the touches depend on.
 */
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { PanResponder, StyleSheet, View, type ViewStyle } from 'react-native';
import { palette } from '#/ui-kit/palette';

type Props = {
  /** Shown on the thumb. */
  color: string;
  displayedBar: ReactNode;
  min: number;
  max: number;
  /** How far the track's ends are from those of the slider. */
  padding?: number;
  value: number;
  setValue: (value: number) => void;
};

const THUMB_SIZE = 34;
const SWATCH_SIZE = 25.5;

export const DrawingToolSlideSelector = ({
  color,
  displayedBar,
  min,
  max,
  padding = 0,
  value,
  setValue,
}: Props) => {
  const [width, setWidth] = useState(0);
  const track = width - 2 * padding;
  // Keeps x within the track, then scales it. With a width of 300 and a padding of 10 the track is
  // 280: x = 150 gives 140 / 280, halfway, and x = 5 gives min. Before the first layout the track
  // isn't positive, and nothing is reported.
  const moveTo = (x: number) => {
    const place = Math.max(0, Math.min(track, x - padding));
    if (track > 0) setValue(min + ((max - min) * place) / track);
  };
  // The pan handlers are made once, so that startX survives the renders a drag causes. They reach
  // the current width and setValue through this ref, renewed on each render.
  const latestMoveTo = useRef(moveTo);
  latestMoveTo.current = moveTo;

  const { panHandlers } = useMemo(() => {
    let startX = 0;
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onMoveShouldSetPanResponder: () => true,
      onPanResponderTerminationRequest: () => false,
      onPanResponderGrant: ({ nativeEvent }) => {
        startX = nativeEvent.locationX;
        latestMoveTo.current(startX);
      },
      // dx counts from the start of the touch, so it is added to startX and not to the last place.
      onPanResponderMove: (_, { dx }) => latestMoveTo.current(startX + dx),
    });
  }, []);

  return (
    <View
      accessibilityRole="adjustable"
      aria-valuemax={max}
      aria-valuemin={min}
      aria-valuenow={value}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.slider}
    >
      <View style={StyleSheet.absoluteFill}>{displayedBar}</View>
      {width > 0 ? (
        <View
          style={[
            styles.thumb,
            { left: padding + ((value - min) * track) / (max - min) - THUMB_SIZE / 2 },
          ]}
        >
          <View style={[styles.swatch, { backgroundColor: color }]} />
        </View>
      ) : null}
      {/* Takes the touches, so that their places are those of the slider, not of its thumb. */}
      <View {...panHandlers} style={styles.touchArea} />
    </View>
  );
};

/**
 * The bar is 18 high and the thumb 34, so a top of (18 - 34) / 2 = -8 centres the thumb. The touch
 * area overhangs by the same 8 above and below to cover it.
 */
const styles = StyleSheet.create({
  slider: { flexGrow: 1, height: 18 },
  thumb: {
    position: 'absolute',
    top: (18 - THUMB_SIZE) / 2,
    width: THUMB_SIZE,
    height: THUMB_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.white,
    borderRadius: THUMB_SIZE / 2,
    elevation: 3,
    shadowColor: palette.black,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.2,
    shadowRadius: 3,
  },
  swatch: {
    width: SWATCH_SIZE,
    height: SWATCH_SIZE,
    borderColor: palette.alto,
    borderRadius: SWATCH_SIZE / 2,
    borderWidth: 1,
  },
  // On the web a browser would otherwise take the drag for scrolling.
  touchArea: {
    position: 'absolute',
    top: (18 - THUMB_SIZE) / 2,
    bottom: (18 - THUMB_SIZE) / 2,
    left: 0,
    right: 0,
    touchAction: 'none',
  } as ViewStyle,
});
