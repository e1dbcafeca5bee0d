import { useEffect, useRef, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { HALF_HOUR_TIME_SLOTS, toTimeOnWheel } from './reminderTimes';
import { TimeWheel } from './TimeWheel';
import { getCentredSlot, getWheelValue } from './wheelGeometry';

type Props = {
  /** "HH:mm" */
  initialTime: string;
  /** Called with each time that comes to the centre. */
  onTimeSelected: (time: string) => void;
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
};

export const RemindersTimePicker = ({ initialTime, onTimeSelected, disabled, style }: Props) => {
  const [startingSlot] = useState(() => HALF_HOUR_TIME_SLOTS.indexOf(toTimeOnWheel(initialTime)));
  const [value] = useState(() => new Animated.Value(getWheelValue(startingSlot)));
  const reportedSlot = useRef(startingSlot);
  const report = useRef(onTimeSelected);
  report.current = onTimeSelected;

  useEffect(() => {
    const listener = value.addListener((event) => {
      const slot = getCentredSlot(event.value);
      if (slot === reportedSlot.current) return;
      reportedSlot.current = slot;
      report.current(HALF_HOUR_TIME_SLOTS[slot]!);
    });
    return () => value.removeListener(listener);
  }, [value]);

  return <TimeWheel value={value} defaultSlot={startingSlot} disabled={disabled} style={style} />;
};
