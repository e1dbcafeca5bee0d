/*
 * Shows what the weekly reports say about the learner's activity: a button for each report,
 * average minutes per weekday and the most active weekday. MetricsScreen loads the reports, and
 * MetricsSummary derives all of this from them in a single call while rendering, so buttons and
 * figures rest on the same data.
 */
import type { UserWeeklyReportSingleDayData, UserWeeklyReports } from '@tavrel/models';
import { StyleSheet, Text, View } from 'react-native';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { LoadedScreen } from '../LoadedScreen';
import { NoDataMessage } from '../NoDataMessage';
import { getPastWeekReportsSummary } from '../weeklyReports/getPastWeekReportsSummary';
import { getUserRecentWeeklyReports } from '../weeklyReports/weeklyStudyReports';
import { metricsStyles } from './metricsStyles';

/**
 * Only sets how many weeks are asked for; the summary shows the report dates it gets and doesn't
 * rely on this number.
 */
const WEEKS = 5;

/**
 * Draws no bar: the minutes are written as a number under the day, so no scale has to be worked
 * out.
 */
const WeekChartItemContainer = ({ item }: { item: UserWeeklyReportSingleDayData }) => (
  <View style={styles.day}>
    <Text style={styles.dayName}>{item.day}</Text>
    <Text style={styles.minutes}>{item.minutes}</Text>
  </View>
);

/**
 * Takes loaded reports and fetches nothing, so it can be rendered without the screen around it.
 */
export const MetricsSummary = ({ reports }: { reports: UserWeeklyReports }) => {
  // Returns before the summary is computed, so getPastWeekReportsSummary isn't called without a
  // report.
  if (Object.keys(reports).length === 0) return <NoDataMessage text={t('METRICS.noData')} />;
  const { averageActivityPerWeekDay, mostActiveWeekday, reportDates } =
    getPastWeekReportsSummary(reports);
  // A button shows formattedDate but passes on `date`, so the wording can change without affecting
  // which report is opened. `date` is also the key, as `day` is for the weekdays, so each has to
  // be unique in its list.
  return (
    <View style={metricsStyles.content}>
      <Text accessibilityRole="header" style={metricsStyles.heading}>
        {t('METRICS.weeklyReportTitle')}
      </Text>
      {reportDates.map(({ date, formattedDate }) => (
        <TavrelButton
          key={date}
          text={formattedDate}
          palette="tertiary"
          onPress={() => navigationApi.navigate('WeeklyStudyReportScreen', { reportDate: date })}
        />
      ))}
      <Text accessibilityRole="header" style={metricsStyles.heading}>
        {t('METRICS.stats')}
      </Text>
      <View style={metricsStyles.card}>
        <Text style={metricsStyles.cardTitle}>Average activity per weekday</Text>
        <Text style={metricsStyles.footnote}>(in minutes)</Text>
        <View style={styles.week}>
          {averageActivityPerWeekDay.map((item) => (
            <WeekChartItemContainer key={item.day} item={item} />
          ))}
        </View>
      </View>
      <View style={metricsStyles.card}>
        <Text style={metricsStyles.cardTitle}>Most active weekday</Text>
        <Text style={styles.weekday}>{mostActiveWeekday}</Text>
      </View>
      <Text style={metricsStyles.footnote}>
        Data is updated each Monday. Check back then to see your latest app activity numbers
      </Text>
    </View>
  );
};

/**
 * The load is wrapped in a function to pass WEEKS along without starting the request during
 * render. This makes a new function each time MetricsScreen renders.
 */
export const MetricsScreen = () => (
  <LoadedScreen
    name="MetricsScreen"
    title={t('METRICS.title')}
    tryAgainText={t('METRICS.tryAgain')}
    load={() => getUserRecentWeeklyReports(WEEKS)}
  >
    {(reports) => <MetricsSummary reports={reports} />}
  </LoadedScreen>
);

/**
 * The row is stretched to the width of its card, over which the days are then spread evenly.
 */
const styles = StyleSheet.create({
  week: {
    flexDirection: 'row',
    alignSelf: 'stretch',
    justifyContent: 'space-around',
    marginTop: 10,
  },
  day: { alignItems: 'center', gap: 6, minWidth: 36 },
  dayName: { color: palette.grey_600, fontFamily: config.font_medium, fontSize: 14 },
  minutes: { color: palette.shark, fontFamily: config.font_bold, fontSize: 20, lineHeight: 28 },
  weekday: { color: palette.shark, fontFamily: config.font_bold, fontSize: 26, lineHeight: 36 },
});
