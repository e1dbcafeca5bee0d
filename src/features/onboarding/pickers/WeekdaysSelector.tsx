/*
 * Draws the week as a row of toggles, Monday to Sunday. It holds no selection: selectedDays says
 * which days are marked, and onToggleDay passes on the pressed day for the parent to add or
 * remove. A day changes its marking only when a new set comes down.
 */
import type { Weekday } from '@tavrel/models';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { SelectedWeekdayCheckmarkSvg } from '#/ui-kit/drawings/SelectedWeekdayCheckmarkSvg';
import { palette } from '#/ui-kit/palette';
import { scale } from '#/ui-kit/scaling';
import { softShadow } from './pickerStyles';

type Props = {
  selectedDays: ReadonlySet<Weekday>;
  onToggleDay: (weekday: Weekday) => void;
};

/**
 * This is the order on screen. T stands twice, so a label can't identify a day; weekday serves as
 * the key and as the name that screen readers read out.
 */
const days: readonly { label: string; weekday: Weekday }[] = [
  { label: 'M', weekday: 'Monday' },
  { label: 'T', weekday: 'Tuesday' },
  { label: 'W', weekday: 'Wednesday' },
  { label: 'T', weekday: 'Thursday' },
  { label: 'F', weekday: 'Friday' },
  { label: 'Sa', weekday: 'Saturday' },
  { label: 'Su', weekday: 'Sunday' },
];

export const WeekdaysSelector = ({ selectedDays, onToggleDay }: Props) => (
  <View style={styles.row}>
    {days.map(({ label, weekday }) => {
      const isSelected = selectedDays.has(weekday);
      return (
        <TouchableOpacity
          key={weekday}
          accessibilityLabel={weekday}
          accessibilityRole="checkbox"
          aria-checked={isSelected}
          onPress={() => onToggleDay(weekday)}
          style={styles.day}
        >
          <View style={[styles.box, isSelected ? styles.selected : softShadow]}>
            <Text style={styles.label}>{label}</Text>
          </View>
          {isSelected ? (
            <View style={styles.checkmark}>
              <SelectedWeekdayCheckmarkSvg size={scale(16)} />
            </View>
          ) : null}
        </TouchableOpacity>
      );
    })}
  </View>
);

/**
 * Before scaling, seven days of 40 fill 280 of the 334, which leaves 54 for six gaps of 9. The
 * selected radius of 17 is just over half the box width of 33, so the top and bottom become round.
 * The checkmark is positioned absolutely and so moves nothing when it appears.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignSelf: 'center',
    justifyContent: 'space-between',
    width: scale(334),
    marginBottom: 10,
  },
  day: { alignItems: 'center', width: scale(40), paddingVertical: scale(6) },
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    width: scale(33),
    height: scale(45),
    borderColor: palette.white,
    borderRadius: 6,
    borderWidth: 1,
    backgroundColor: palette.white,
  },
  selected: {
    borderColor: palette.gunpowder,
    borderRadius: scale(17),
    backgroundColor: palette.grey_300,
  },
  label: { color: palette.shark, fontFamily: config.font_medium, fontSize: scale(17) },
  checkmark: { position: 'absolute', top: 0, right: 0 },
});
