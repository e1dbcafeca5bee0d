/*
 * Loads the report of one date and shows its total time, a chart of its days and a question about
 * how the learner feels. The route's params go to a loader component, which shows a failure view,
 * a loading view or the report. The chosen face lives only in the report view's state and is sent
 * once, with the total minutes and the milestone, when the learner presses the button to leave.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';
import { navigationApi } from '#/navigation/navigationApi';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { ActiveEmojiRatingBadFeedbackSVG } from '#/ui-kit/drawings/ActiveEmojiRatingBadFeedbackSVG';
import { ActiveEmojiRatingGoodFeedbackSVG } from '#/ui-kit/drawings/ActiveEmojiRatingGoodFeedbackSVG';
import { ActiveEmojiRatingNeutralFeedbackSVG } from '#/ui-kit/drawings/ActiveEmojiRatingNeutralFeedbackSVG';
import { ClockSVG } from '#/ui-kit/drawings/ClockSVG';
import { InActiveEmojiRatingBadFeedbackSVG } from '#/ui-kit/drawings/InActiveEmojiRatingBadFeedbackSVG';
import { InActiveEmojiRatingGoodFeedbackSVG } from '#/ui-kit/drawings/InActiveEmojiRatingGoodFeedbackSVG';
import { InActiveEmojiRatingNeutralFeedbackSVG } from '#/ui-kit/drawings/InActiveEmojiRatingNeutralFeedbackSVG';
import { LoadingPizzaDrippingSVG } from '#/ui-kit/drawings/LoadingPizzaDrippingSVG';
import { palette } from '#/ui-kit/palette';
import { TavrelButton } from '#/ui-kit/TavrelButton';
import { useBackButton } from '#/ui-kit/useBackButton';
import { LoadFailure } from '../LoadFailure';
import { useLoad } from '../useLoad';
import { WeekChart } from './WeekChart';
import { getRecentWeeklyReportData, trackUserClosedWeeklyStudyReport } from './weeklyStudyReports';

type Params = {
  /**
   * Has to equal a key of the stored reports exactly, as the report is looked up by it.
   */
  reportDate: string;
  /**
   * Used only for tracking; nothing on the screen depends on it.
   */
  milestone?: number;
};
/**
 * Derived from the loader, so a field added there shows up here without a second declaration.
 */
type Report = Awaited<ReturnType<typeof getRecentWeeklyReportData>>;

/**
 * The order is the order on screen. "as const" keeps the values as the literals -1, 0 and 1, which
 * is what the tracker accepts; without it they would widen to number.
 */
const faces = [
  {
    value: -1,
    label: 'Bad',
    Active: ActiveEmojiRatingBadFeedbackSVG,
    Inactive: InActiveEmojiRatingBadFeedbackSVG,
  },
  {
    value: 0,
    label: 'Neutral',
    Active: ActiveEmojiRatingNeutralFeedbackSVG,
    Inactive: InActiveEmojiRatingNeutralFeedbackSVG,
  },
  {
    value: 1,
    label: 'Good',
    Active: ActiveEmojiRatingGoodFeedbackSVG,
    Inactive: InActiveEmojiRatingGoodFeedbackSVG,
  },
] as const;
/**
 * Becomes -1 | 0 | 1, following the list above.
 */
type Feedback = (typeof faces)[number]['value'];

const LoadingView = () => (
  <View style={styles.middle}>
    <LoadingPizzaDrippingSVG />
    <Text style={styles.loading}>{t('WEEKLY_STUDY_REPORT.report.loadingMessage')}</Text>
  </View>
);

/**
 * Undefined means no answer yet. It can't be replaced by 0, which is the neutral face.
 */
type FeedbackQuestionProps = {
  feedback: Feedback | undefined;
  onChoose: (feedback: Feedback) => void;
};

/**
 * Holds no state: the parent passes the answer in and gets each tap back. The text and the checked
 * face compare with undefined or by strict equality, because a truthiness test would treat the
 * neutral 0 as unanswered. Another tap simply replaces the answer.
 */
const FeedbackQuestion = ({ feedback, onChoose }: FeedbackQuestionProps) => (
  <View style={styles.feedback}>
    <Text style={styles.cardTitle}>
      {feedback === undefined
        ? t('WEEKLY_STUDY_REPORT.report.feedbackMessage')
        : t('WEEKLY_STUDY_REPORT.report.feedbackAcknowledgement')}
    </Text>
    <View style={styles.faces}>
      {faces.map(({ value, label, Active, Inactive }) => (
        <TouchableOpacity
          key={value}
          accessibilityLabel={label}
          accessibilityRole="radio"
          aria-checked={value === feedback}
          onPress={() => onChoose(value)}
        >
          {value === feedback ? <Active size={54} /> : <Inactive size={54} />}
        </TouchableOpacity>
      ))}
    </View>
  </View>
);

/**
 * Mounted only once the report is there, so the answer starts empty and the totals are at hand
 * when leaving.
 */
const ReportView = ({ report, milestone }: { report: Report; milestone?: number }) => {
  const { top, bottom } = useSafeAreaInsets();
  // Kept here until the learner leaves; tapping a face sends nothing by itself.
  const [feedback, setFeedback] = useState<Feedback>();
  // What remains in "chart" is weekChartData and dailyStudyTimeGoalMinutes, which are spread into
  // WeekChart as its props. A new field of the report would be passed along too unless it is taken
  // out here.
  const { totalTimeInMinutes, totalTimeSpent, ...chart } = report;
  // Tracks first and navigates after, while the answer is still in this view's state. Without a
  // tapped face the feedback is sent as undefined, which tells "no answer" from the neutral 0.
  const leave = () => {
    trackUserClosedWeeklyStudyReport({
      feedbackResponse: feedback,
      milestone,
      studyMinutes: totalTimeInMinutes,
    });
    navigationApi.goBack();
  };
  // The button's bar stands outside the scroll view, so it stays in place while the report
  // scrolls. The insets are added to the padding to keep the heading and the button clear of the
  // system's edges.
  return (
    <>
      <ScrollView contentContainerStyle={[styles.content, { paddingTop: top + 24 }]}>
        <Text accessibilityRole="header" style={styles.heading}>
          {t('WEEKLY_STUDY_REPORT.report.heading')}
        </Text>
        <View style={[styles.card, styles.total]}>
          <View style={styles.totalTexts}>
            <Text style={styles.cardTitle}>{t('WEEKLY_STUDY_REPORT.report.timeSpentMessage')}</Text>
            <Text style={styles.totalTime}>{totalTimeSpent}</Text>
          </View>
          <ClockSVG size={64} />
        </View>
        <View style={styles.card}>
          <Text style={styles.cardTitle}>{t('WEEKLY_STUDY_REPORT.report.highlights')}</Text>
          <Text style={styles.explanation}>
            {t('WEEKLY_STUDY_REPORT.report.timeSpentDailyMessage')}
          </Text>
          <WeekChart {...chart} />
        </View>
        <FeedbackQuestion feedback={feedback} onChoose={setFeedback} />
      </ScrollView>
      <View style={[styles.bar, { paddingBottom: bottom + 14 }]}>
        <TavrelButton text={t('WEEKLY_STUDY_REPORT.report.button')} onPress={leave} />
      </View>
    </>
  );
};

/**
 * Separate from the screen so that its loading hook runs only when this component is mounted.
 */
const WeeklyStudyReport = ({ reportDate, milestone }: Params) => {
  // The loader rejects for a date without a report as well as for a failed read, so both lead to
  // the failure view.
  const { data, hasFailed } = useLoad('WeeklyStudyReportScreen', () =>
    getRecentWeeklyReportData(reportDate),
  );
  // Asked before the data, as a failed load has none and would otherwise look like endless
  // loading.
  if (hasFailed) return <LoadFailure buttonText={t('GO_BACK')} onPress={navigationApi.goBack} />;
  return data ? <ReportView report={data} milestone={milestone} /> : <LoadingView />;
};

/** How long the learner studied in one week. The only way out is the screen's own button. */
export const WeeklyStudyReportScreen = ({ route }: { route: { params: Params } }) => {
  // Until a language pair is known only the background is drawn, and no report is requested.
  const langPairCode = useSelector(selectUserLanguagePairCode);
  // Returning true marks the press as handled, so the system's back button can't skip the tracking
  // done on leaving.
  useBackButton(() => true);
  return (
    <View style={styles.screen}>
      {langPairCode ? <WeeklyStudyReport {...route.params} /> : null}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: palette.catskill_white },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 32 },
  loading: {
    color: palette.shark,
    fontFamily: config.font_medium,
    fontSize: 19,
    lineHeight: 28,
    textAlign: 'center',
  },
  content: { gap: 16, padding: 16, paddingBottom: 28 },
  heading: {
    marginBottom: 4,
    color: palette.shark,
    fontFamily: config.font_bold,
    fontSize: 26,
    lineHeight: 36,
    textAlign: 'center',
  },
  card: { gap: 6, padding: 18, borderRadius: 16, backgroundColor: palette.white },
  total: { flexDirection: 'row', alignItems: 'center' },
  totalTexts: { flex: 1, gap: 2 },
  cardTitle: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18, lineHeight: 26 },
  totalTime: { color: palette.shark, fontFamily: config.font_black, fontSize: 32, lineHeight: 42 },
  explanation: {
    marginBottom: 8,
    color: palette.grey_600,
    fontFamily: config.font,
    fontSize: 15,
    lineHeight: 22,
  },
  feedback: { alignItems: 'center', gap: 14, paddingTop: 8 },
  faces: { flexDirection: 'row', gap: 26 },
  bar: { paddingTop: 14, paddingHorizontal: 24, backgroundColor: palette.white },
});
