/*
 * Loads the totals of the review sessions and shows them as cards, or a message if no flashcard
 * has been answered.
 */
import type { ReviewSessionMetrics } from '@tavrel/models';
import { Text, View } from 'react-native';
import { getReviewSessionsStats } from '#/services/olderServiceClient';
import { t } from '#/texts/i18n';
import { LoadedScreen } from '../LoadedScreen';
import { NoDataMessage } from '../NoDataMessage';
import { metricsStyles as styles } from './metricsStyles';

/**
 * Adding `answered` before dividing by twice as much adds one half, so floor() rounds halves up.
 * For 201 of 20,000 this gives 4,040,000 / 40,000 = 101, thus 1.01%, while (1.005).toFixed(2)
 * gives 1.00.
 */
const getAccuracy = (correct: number, answered: number) => {
  // Whole hundredths of a percent: as a plain fraction, a half may fall just short of rounding up.
  const hundredths = Math.floor((correct * 20_000 + answered) / (2 * answered));
  // The value is already rounded, so toFixed only fills in zeros: 5000 becomes 50.00%.
  return `${(hundredths / 100).toFixed(2)}%`;
};

export const StatsSummary = ({ data }: { data: ReviewSessionMetrics }) => {
  const {
    numberOfCompletedReviews,
    reviewTotalFlashcardsAnswered: answered,
    reviewTotalFlashcardsCorrectlyAnswered: correct,
    totalLanguageFlashcards,
  } = data;
  // Must come before getAccuracy, which divides by `answered` and would give NaN% for 0.
  if (answered === 0) return <NoDataMessage text={t('METRICS.reviewSessionStatsNoData')} />;
  // The constant type keeps each row a pair, so `title` is known to be a text and can serve as the
  // key.
  const cards = [
    ['Total reviews completed:', numberOfCompletedReviews],
    ['Accuracy of review sessions:', getAccuracy(correct, answered)],
    ['Total number of active flashcards:', totalLanguageFlashcards],
  ] as const;
  return (
    <View style={styles.content}>
      <Text accessibilityRole="header" style={styles.heading}>
        {t('METRICS.stats')}
      </Text>
      {cards.map(([title, value]) => (
        <View key={title} style={styles.card}>
          <Text style={styles.cardTitle}>{title}</Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
      <Text style={styles.footnote}>Data Since April 5, 2023.</Text>
    </View>
  );
};

export const ReviewSessionMetricsScreen = () => (
  <LoadedScreen
    name="ReviewSessionMetricsScreen"
    title={t('METRICS.reviewSessionStatsTitle')}
    tryAgainText={t('METRICS.tryAgain')}
    load={getReviewSessionsStats}
  >
    {(data) => <StatsSummary data={data} />}
  </LoadedScreen>
);
