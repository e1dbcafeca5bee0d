import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { GestureHandlerVerticalSnap } from './GestureHandlerVerticalSnap';
import { from24To12HourTimeString, HALF_HOUR_TIME_SLOTS } from './reminderTimes';
import { CENTRE_OFFSET, getWheelValue, ROW_HEIGHT, VISIBLE_ROWS } from './wheelGeometry';

type Props = {
  value: Animated.Value;
  defaultSlot: number;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

const TEXTS = HALF_HOUR_TIME_SLOTS.map(from24To12HourTimeString);

const getScale = (value: Animated.Value, slot: number) => {
  const centred = getWheelValue(slot);
  return value.interpolate({
    inputRange: [centred - CENTRE_OFFSET, centred, centred + CENTRE_OFFSET],
    outputRange: [0.7, 1, 0.7],
    extrapolate: 'clamp',
  });
};

/** The half hours of a day, turning behind a window; whoever shows it reads the time from `value`. */
export const TimeWheel = ({ value, defaultSlot, disabled, style }: Props) => (
  <View style={[styles.window, style]}>
    <View style={styles.band} />
    <Animated.View style={{ transform: [{ translateY: value }] }}>
      {TEXTS.map((text, slot) => (
        <Animated.Text
          key={text}
          allowFontScaling={false}
          style={[styles.time, { transform: [{ scale: getScale(value, slot) }] }]}
        >
          {text}
        </Animated.Text>
      ))}
    </Animated.View>
    <GestureHandlerVerticalSnap
      texts={TEXTS}
      label={t('REMINDER_TIME')}
      value={value}
      itemHeight={ROW_HEIGHT}
      visibleItems={VISIBLE_ROWS}
      defaultIndex={defaultSlot}
      disabled={disabled}
    />
  </View>
);

const styles = StyleSheet.create({
  window: { height: ROW_HEIGHT * VISIBLE_ROWS, overflow: 'hidden', userSelect: 'none' },
  band: {
    position: 'absolute',
    top: CENTRE_OFFSET,
    width: '100%',
    height: ROW_HEIGHT,
    borderRadius: 6,
    backgroundColor: palette.alto,
  },
  time: {
    height: ROW_HEIGHT,
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 18,
    lineHeight: ROW_HEIGHT,
    textAlign: 'center',
  },
});
