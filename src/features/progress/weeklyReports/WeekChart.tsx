/*
 * Draws a row of day columns, each a bar whose height follows the minutes with the day's label
 * below it, and optionally a horizontal goal line with a tip beside it. Bars and goal line share
 * one scale, POINTS_PER_MINUTE, and one baseline, the top of the labels, so a bar reaches the line
 * exactly when the goal is met. The width of the bars is measured on layout and kept in state,
 * because the line and the tip are positioned absolutely and have to end just past the last bar.
 */
import type { UserWeeklyReportSingleDayData } from '@tavrel/models';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';

/**
 * Used for the bars and for the goal line alike; scaling one without the other would make the
 * comparison false.
 */
const POINTS_PER_MINUTE = 2;
/**
 * Fixed as the label's height too, since the goal line is raised by this much to start counting
 * from the foot of the bars.
 */
const LABELS_HEIGHT = 36;
const GOAL_TIP_RISE = 30;
/**
 * Taken in turn by place, so the fourth day gets the first colour again.
 */
const barColors = [palette.pastel_green, palette.dodger_blue, palette.cream_can];
const labelColors = [palette.shark, palette.royal_blue_dark];

type Props = {
  weekChartData: readonly UserWeeklyReportSingleDayData[];
  /**
   * Left out or 0, there is no line, no tip and no room kept for them on the right.
   */
  dailyStudyTimeGoalMinutes?: number;
};

/** The minutes of each day, against the time that the learner wants to study a day. */
export const WeekChart = ({ weekChartData, dailyStudyTimeGoalMinutes: goal }: Props) => {
  // Stays 0 until the first layout, so the line is at first only 25 wide and then grows to its
  // real width.
  const [barsWidth, setBarsWidth] = useState(0);
  // Measured from the bottom of the chart: a goal of 20 minutes gives 20 * 2 + 36 = 76. The chart
  // is then at least 76 + 30 = 106 high, and a longer bar may still stretch it.
  const goalHeight = goal ? goal * POINTS_PER_MINUTE + LABELS_HEIGHT : 0;
  return (
    <View
      style={[
        styles.chart,
        goal ? styles.besideGoal : null,
        { minHeight: goalHeight + GOAL_TIP_RISE },
      ]}
    >
      <View
        onLayout={({ nativeEvent }) => setBarsWidth(nativeEvent.layout.width)}
        style={styles.bars}
      >
        {weekChartData.map(({ day, minutes }, place) => (
          <View
            // biome-ignore lint/suspicious/noArrayIndexKey: a day is its place
            key={place}
            accessible
            accessibilityLabel={`${day}: ${minutes} min`}
            style={styles.day}
          >
            <View
              style={[
                styles.bar,
                {
                  height: minutes * POINTS_PER_MINUTE,
                  backgroundColor: barColors[place % barColors.length],
                },
              ]}
            />
            <Text style={[styles.label, { color: labelColors[place % labelColors.length] }]}>
              {day}
            </Text>
          </View>
        ))}
      </View>
      {goal ? (
        <>
          <View style={[styles.goalLine, { bottom: goalHeight, width: barsWidth + 25 }]} />
          <Text
            style={[
              styles.goalTip,
              { bottom: goalHeight + GOAL_TIP_RISE - TIP_HEIGHT, left: barsWidth + 29 },
            ]}
          >
            {t('WEEKLY_STUDY_REPORT.report.dailyStudyGoalTip', { studyMinutes: goal })}
          </Text>
        </>
      ) : null}
    </View>
  );
};

/**
 * Read only when the component renders, by which time the module has run, so it may stand below
 * its use.
 */
const TIP_LINE_HEIGHT = 18;
/**
 * Room for two lines of text. With a goal of 20 the tip's bottom is at 76 + 30 - 36 = 70, so its
 * top meets the chart's minimum height of 106.
 */
const TIP_HEIGHT = 2 * TIP_LINE_HEIGHT;

const styles = StyleSheet.create({
  chart: { justifyContent: 'flex-end' },
  besideGoal: { paddingRight: 92 },
  bars: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  day: { alignItems: 'center', width: 22 },
  bar: { width: 11, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  label: {
    height: LABELS_HEIGHT,
    paddingTop: 8,
    fontFamily: config.font_bold,
    fontSize: 15,
    lineHeight: 20,
  },
  goalLine: { position: 'absolute', left: 0, height: 1, backgroundColor: palette.grey_600 },
  goalTip: {
    position: 'absolute',
    width: 68,
    height: TIP_HEIGHT,
    color: palette.grey_600,
    fontFamily: config.font_medium,
    fontSize: 13,
    lineHeight: TIP_LINE_HEIGHT,
    textAlign: 'center',
  },
});
