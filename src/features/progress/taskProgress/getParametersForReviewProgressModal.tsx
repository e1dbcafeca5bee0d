/*
 * Builds what the progress modal shows once a review session has ended: the content element, its
 * two texts and the buttons. One lookup steers most of it, namely whether a bonus task of several
 * reviews is begun but unfinished. That task changes the heading, the fallback subheading, the
 * percentage and the order of the buttons. The figures on flashcards come from the ended session,
 * while the next session only decides whether a button to go on exists.
 */
import { DailyGoalType } from '@tavrel/models/dailyGoals';
import {
  getInCorrectlyAnsweredFlashcardsCountInReviewSession,
  getPercentageOfCorrectFlashcardsInReviewSession,
} from '#/features/review/reviewStatistics';
import { navigationApi } from '#/navigation/navigationApi';
import type { DailyGoalsLanguageState } from '#/state/dailyGoals';
import type { DailyGoalTask } from '#/state/dailyGoalsTasks';
import type { ReviewSessionRecord } from '#/state/reviewSession';
import { t } from '#/texts/i18n';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';
import { getTaskCompletedSubheading } from './getTaskCompletedSubheading';
import { ReviewProgressModalContent } from './ReviewProgressModalContent';
import type { TaskProgressModalParams } from './TaskProgressModalParams';

type Input = {
  dailyTaskEvents: DailyTaskEvents;
  /** The session that has ended. */
  oldReviewSession: ReviewSessionRecord;
  reviewNext: () => void;
  /** The next session, if there is one. */
  reviewSession?: ReviewSessionRecord;
  updatedDailyGoals: DailyGoalsLanguageState;
};

/**
 * Both bounds matter: with a total of 3, a task at 1 or 2 reviews passes, while one at 0 has not
 * been begun and a completed one has nothing left to lead on to.
 */
const isPendingBonusReview = ({ bonus, completedAmount, isCompleted, type }: DailyGoalTask) =>
  bonus && type === DailyGoalType.CompleteReviewSession && completedAmount > 0 && !isCompleted;

/**
 * Used only when no completed task supplies a subheading; a pending task at 1 of 3 passes current
 * 1 and total 3 to the text.
 */
const getReviewSubheading = (pending: DailyGoalTask | undefined) =>
  pending
    ? t('N_REVIEWS_COMPLETED', { current: pending.completedAmount, total: pending.totalAmount })
    : t('REVIEW_COMPLETED');

export const getParametersForReviewProgressModal = ({
  dailyTaskEvents,
  oldReviewSession,
  reviewNext,
  reviewSession,
  updatedDailyGoals,
}: Input): TaskProgressModalParams => {
  // The first match counts. It also yields the percentage further down, so 1 of 3 reviews gives
  // about 33.3, and without a pending task the percentage stays undefined.
  const pending = updatedDailyGoals.dailyGoalsTasks.find(isPendingBonusReview);
  // The base for the correct answers: 10 flashcards with 2 answered incorrectly give 8.
  const numberOfAllFlashcards = oldReviewSession.allFlashcards.length;
  const leave = {
    text: t('STATIC_CARD_FINISH.leave'),
    onPress: () => navigationApi.navigate('Home'),
  };
  // Stays undefined without a next session; the leave button is then primary even while a bonus is
  // pending, and the list of secondary buttons is empty.
  const next = reviewSession && {
    text: t('REVIEW_NEXT_N_FLASHCARDS', { count: reviewSession.flashcards.length }),
    onPress: reviewNext,
  };
  // Whoever has begun a bonus of several reviews is led on to the next.
  const [primary, secondary] = pending && next ? [next, leave] : [leave, next];

  return {
    content: (
      <ReviewProgressModalContent
        heading={pending ? t('ALMOST_THERE') : t('NICE_JOB')}
        subheading={getTaskCompletedSubheading(dailyTaskEvents) ?? getReviewSubheading(pending)}
        hasMoreFlashcardsToReview={reviewSession !== undefined}
        numberOfAllFlashcards={numberOfAllFlashcards}
        numberOfCorrectFlashcards={
          numberOfAllFlashcards -
          getInCorrectlyAnsweredFlashcardsCountInReviewSession(oldReviewSession)
        }
        percentageOfCorrectFlashcards={getPercentageOfCorrectFlashcardsInReviewSession(
          oldReviewSession,
        )}
        reviewTasksCompletionPercentage={
          pending && (pending.completedAmount / pending.totalAmount) * 100
        }
      />
    ),
    enableActionButtonsAfterDelay: true,
    onPrimaryActionButtonPress: primary.onPress,
    primaryActionButtonText: primary.text,
    secondaryButtons: secondary ? [secondary] : [],
  };
};
