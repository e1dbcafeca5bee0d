/*
 * Draws one month at a time as a grid of days and lets the learner page back from the current
 * month. The state is a single number, monthsAgo; the month, its days and the blank cells before
 * them are worked out from it on each render. Every day is formatted and looked up in markedDates,
 * and CustomDay then shows a flame or a number. The arrows hold monthsAgo between 0 and 3 by being
 * disabled at either end.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { config } from '#/ui-kit/config';
import { SharpArrowSVG } from '#/ui-kit/drawings/SharpArrowSVG';
import { StreakFlameWithNumberSvg } from '#/ui-kit/drawings/StreakFlameWithNumberSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';

const EARLIER_MONTHS = 3;
const WEEKDAYS = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];
/**
 * The scaled height is held between 30 and 36: a scaled 40 becomes 36 and a scaled 25 becomes 30.
 * The flame of 28 points therefore fits in a cell on every screen.
 */
const DAY_HEIGHT = Math.min(36, Math.max(30, verticalScale(33)));

type DayProps = {
  date: DateTime;
  today: DateTime;
  isMarked: boolean;
};

const CustomDay = ({ date, isMarked, today }: DayProps) => {
  // The mark goes before everything else, so today shows a flame, not the blue number, once it is
  // a streak day.
  if (isMarked) return <StreakFlameWithNumberSvg width={28} height={28} number={date.day} />;
  const isToday = date.hasSame(today, 'day');
  // Each date is the start of its day, so today is not later than the current moment and stays out
  // of the inactive style, while tomorrow gets it. The style for today comes last so that its
  // colour wins.
  return (
    <Text style={[styles.day, date > today && styles.inactive, isToday && styles.today]}>
      {date.day}
    </Text>
  );
};

type ArrowProps = {
  isNext?: boolean;
  isDisabled: boolean;
  onPress: () => void;
};

/**
 * A disabled arrow turns transparent but keeps its place, so the month's name between the two
 * arrows does not shift at either end.
 */
const MonthArrow = ({ isDisabled, isNext = false, onPress }: ArrowProps) => (
  <TouchableOpacity
    accessibilityLabel={isNext ? 'Next month' : 'Previous month'}
    accessibilityRole="button"
    disabled={isDisabled}
    hitSlop={8}
    onPress={onPress}
    style={[styles.arrow, isNext && styles.mirrored, isDisabled && styles.hidden]}
  >
    <SharpArrowSVG width={18} height={18} />
  </TouchableOpacity>
);

/** Luxon's week ends with Sunday, the seventh day; here it begins with it. */
const countEmptyDays = (month: DateTime) => month.weekday % WEEKDAYS.length;

/** As high as the longest month shown, so that paging moves nothing. */
const getGridHeight = (thisMonth: DateTime) => {
  const weeks = Array.from({ length: EARLIER_MONTHS + 1 }, (_, monthsAgo) => {
    const month = thisMonth.minus({ months: monthsAgo });
    // A month of 31 days that begins on a Saturday has 6 blanks: 37 cells over 7 columns make 6
    // weeks. One of 28 days that begins on a Sunday makes 4.
    return Math.ceil((countEmptyDays(month) + (month.daysInMonth ?? 0)) / WEEKDAYS.length);
  });
  // The extra row is for the names of the weekdays: with 6 weeks at most, the grid is 7 rows high.
  return (Math.max(...weeks) + 1) * DAY_HEIGHT;
};

/** This month and the three before it, a flame on every streak day ("YYYY-MM-DD"). */
export const StreakCalendar = ({ markedDates }: { markedDates: ReadonlySet<string> }) => {
  const [monthsAgo, setMonthsAgo] = useState(0);
  const today = DateTime.local();
  // Months are taken off the first day, not off today, so index 0 below is the first of the month,
  // whatever the current day is.
  const month = today.startOf('month').minus({ months: monthsAgo });
  const days = Array.from({ length: month.daysInMonth ?? 0 }, (_, index) =>
    month.plus({ days: index }),
  );
  // A month that begins on a Wednesday gets three blanks, for Sun, Mon and Tue. The names serve
  // just as keys here, with a prefix that keeps them apart from those of the heading.
  const emptyDays = WEEKDAYS.slice(0, countEmptyDays(month));
  return (
    <View>
      <View style={styles.header}>
        <MonthArrow
          isDisabled={monthsAgo === EARLIER_MONTHS}
          onPress={() => setMonthsAgo(monthsAgo + 1)}
        />
        <Text style={styles.month}>{month.toFormat('LLLL yyyy')}</Text>
        <MonthArrow
          isNext
          isDisabled={monthsAgo === 0}
          onPress={() => setMonthsAgo(monthsAgo - 1)}
        />
      </View>
      <View style={[styles.grid, { minHeight: getGridHeight(today.startOf('month')) }]}>
        {WEEKDAYS.map((name) => (
          <View key={name} style={styles.cell}>
            <Text style={styles.weekday}>{name}</Text>
          </View>
        ))}
        {emptyDays.map((name) => (
          <View key={`before-${name}`} style={styles.cell} />
        ))}
        {days.map((date) => (
          <View key={date.day} style={styles.cell}>
            <CustomDay
              date={date}
              isMarked={markedDates.has(date.toFormat('yyyy-MM-dd'))}
              today={today}
            />
          </View>
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  month: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18, lineHeight: 26 },
  arrow: { padding: 10 },
  mirrored: { transform: [{ scaleX: -1 }] },
  hidden: { opacity: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: `${100 / WEEKDAYS.length}%`,
    height: DAY_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  weekday: { color: palette.boulder, fontFamily: config.font, fontSize: 13 },
  day: { color: palette.grey_600, fontFamily: config.font, fontSize: 18, textAlign: 'center' },
  inactive: { color: palette.grey_200 },
  today: { color: '#00acf5', fontWeight: '600' },
});
