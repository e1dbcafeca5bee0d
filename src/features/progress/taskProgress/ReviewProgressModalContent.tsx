/*
 * Shows the result of a review: a badge, the headings and up to three boxed figures, all drawn
 * with ResultRow. The figures come ready-made through the props; here they are just rounded, and
 * left out where they would say nothing. With no flashcards reviewed, both the number of correct
 * ones and the accuracy disappear. A closing line appears once there is nothing more to review.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { t } from '#/texts/i18n';
import { config } from '#/ui-kit/config';
import { AchievementEarnedCompletedFirstReviewSVG } from '#/ui-kit/drawings/achievementBadges';
import { GreenTickedCheckboxIconSvg } from '#/ui-kit/drawings/GreenTickedCheckboxIconSvg';
import { TargetArrowSvg } from '#/ui-kit/drawings/TargetArrowSvg';
import { palette } from '#/ui-kit/palette';
import { verticalScale } from '#/ui-kit/scaling';
import { progressStyles } from './progressStyles';

type Props = {
  heading: string;
  subheading: string;
  hasMoreFlashcardsToReview: boolean;
  /**
   * Decides whether the first two figures are shown; the number itself is not displayed.
   */
  numberOfAllFlashcards: number;
  numberOfCorrectFlashcards: number;
  /**
   * From 0 to 100, not a fraction, since a percent sign is put behind the rounded value: 77.8
   * becomes 78%.
   */
  percentageOfCorrectFlashcards: number;
  /**
   * Both a missing value and 0 leave out the row with the bar.
   */
  reviewTasksCompletionPercentage?: number;
};

/**
 * The label takes the free width, which pushes the value and the children, an icon or a bar, to
 * the right edge.
 */
const ResultRow = ({
  children,
  label,
  value,
}: {
  children: ReactNode;
  label: string;
  value: string | number;
}) => (
  <View style={styles.box}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
    {children}
  </View>
);

/**
 * Checks for zero itself, so it can also be used outside the modal without a check around it.
 */
export const CorrectFlashcardsRow = ({
  numberOfAllFlashcards,
  numberOfCorrectFlashcards,
}: Pick<Props, 'numberOfAllFlashcards' | 'numberOfCorrectFlashcards'>) =>
  numberOfAllFlashcards === 0 ? null : (
    <ResultRow label={t('FLASHCARDS_MARKED_CORRECT')} value={numberOfCorrectFlashcards}>
      <GreenTickedCheckboxIconSvg size={24} />
    </ResultRow>
  );

/**
 * Has no check of its own: the modal leaves it out when there were no flashcards. An accuracy of 0
 * with flashcards is still shown, as 0%.
 */
export const ReviewSessionAccuracy = ({ accuracy }: { accuracy: number }) => (
  <ResultRow label="Review Session Accuracy" value={`${Math.round(accuracy)}%`}>
    <TargetArrowSvg size={24} />
  </ResultRow>
);

/**
 * The bar is a lone flex child in a row. With a flex below 1 it takes just that share of the
 * track: 40 gives 0.4, which is 24 of the 60 points. From 100 on it fills the track.
 */
export const ReviewsCompleted = ({ percentage }: { percentage: number }) => (
  <ResultRow label="Reviews Completed" value={`${Math.round(percentage)}%`}>
    <View style={styles.track}>
      <View style={[styles.fill, { flex: percentage / 100 }]} />
    </View>
  </ResultRow>
);

/**
 * The optional figures are chosen with a ternary and null. A bare && would hand the number 0 to
 * React Native, which cannot render it outside a Text.
 */
export const ReviewProgressModalContent = ({
  heading,
  subheading,
  hasMoreFlashcardsToReview,
  numberOfAllFlashcards,
  numberOfCorrectFlashcards,
  percentageOfCorrectFlashcards,
  reviewTasksCompletionPercentage,
}: Props) => (
  <ScrollView contentContainerStyle={styles.content} showsVerticalScrollIndicator={false}>
    <AchievementEarnedCompletedFirstReviewSVG size={verticalScale(135)} />
    <View>
      <Text accessibilityRole="header" style={progressStyles.heading}>
        {heading}
      </Text>
      <Text style={progressStyles.subheading}>{subheading}</Text>
    </View>
    <View style={styles.results}>
      <CorrectFlashcardsRow
        numberOfAllFlashcards={numberOfAllFlashcards}
        numberOfCorrectFlashcards={numberOfCorrectFlashcards}
      />
      {numberOfAllFlashcards === 0 ? null : (
        <ReviewSessionAccuracy accuracy={percentageOfCorrectFlashcards} />
      )}
      {reviewTasksCompletionPercentage ? (
        <ReviewsCompleted percentage={reviewTasksCompletionPercentage} />
      ) : null}
    </View>
    {hasMoreFlashcardsToReview ? null : (
      <Text style={progressStyles.subheading}>{t('NO_MORE_FLASHCARDS_TO_REVIEW')}</Text>
    )}
  </ScrollView>
);

/**
 * Growing the content to at least the height of the scroll view is what lets a short result be
 * centred, while a longer one still scrolls. The track needs its row direction, as the flex of the
 * fill has to act on the width.
 */
const styles = StyleSheet.create({
  content: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: verticalScale(18),
  },
  results: { width: '100%', gap: 10 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 54,
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderColor: palette.grey_300,
    borderRadius: 12,
    borderWidth: 1,
  },
  label: {
    flex: 1,
    color: palette.shark,
    fontFamily: config.font,
    fontSize: 16,
    lineHeight: 22,
  },
  value: { color: palette.shark, fontFamily: config.font_bold, fontSize: 18 },
  track: {
    flexDirection: 'row',
    width: 60,
    height: 10,
    borderRadius: 5,
    backgroundColor: palette.grey_200,
    overflow: 'hidden',
  },
  fill: { borderRadius: 5, backgroundColor: palette.pastel_green },
});
