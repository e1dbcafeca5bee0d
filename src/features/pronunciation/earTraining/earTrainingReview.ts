/*
 * Decides whether the pair just shown is followed by a mini review, and opens it with that one
 * card. The decision rests on the stored preference, the task id and the pair's place. Without a
 * review, onComplete runs at once, so the caller goes on the same way in both cases.
 */
import type { MinimalPairFlashcard, MinimalPairTask } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import { selectReviewsDuringPronunciationLessonsEnabled } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import type { PronunciationReviewParams } from '../miniReview/PronunciationReviewScreen';
import { PronunciationEarTrainingInteractiveTaskReviewPromptType as PromptType } from '../miniReview/promptTypes';
import type { PronunciationReviewData } from '../miniReview/pronunciationReviewMachine';
import { isCurrentWordFirst, isCurrentWordLast } from '../tasks/wordPositions';

type ReviewStep = {
  hasInitialScreen: boolean;
  promptType: PromptType;
  reviewData: PronunciationReviewData;
};

type Options = {
  currentItemIndex: number;
  currentItems: readonly MinimalPairFlashcard[];
  task: MinimalPairTask;
};

/** It shows what reviews are, also to those who have turned them off in tasks. */
const FIRST_TASK_ID = 2;

/**
 * With reviews on, each pair gets one. With them off, task 2 still reviews its first and last
 * pair, and other tasks review none.
 */
const maybeGetReviewSessionForEarTrainingTask = (options: Options): ReviewStep | undefined => {
  const { currentItemIndex, currentItems, task } = options;
  const areReviewsEnabled =
    selectReviewsDuringPronunciationLessonsEnabled(store.getState()) ?? true;
  const isFirst = isCurrentWordFirst(options);
  const hasInitialScreen = isFirst || isCurrentWordLast(options);
  const card = currentItems[currentItemIndex];
  // An index outside the list gives no card and therefore no review, whatever the preference says.
  if (!card || !(areReviewsEnabled || (task.id === FIRST_TASK_ID && hasInitialScreen))) {
    return undefined;
  }
  return {
    hasInitialScreen,
    promptType: isFirst ? PromptType.Introduction : PromptType.Practice,
    reviewData: { flashcards: [card], sentences: [], tags: [] },
  };
};

/** Lets the learner tell apart the words that have just been shown, where their place calls for it. */
export const goToEarTrainingReviewSessionIfNeeded = ({
  onAbort,
  onComplete,
  ...options
}: Options & { onAbort: () => void; onComplete: () => void }): void => {
  // Here onComplete runs before this function returns, so callers must be ready for it by then.
  const step = maybeGetReviewSessionForEarTrainingTask(options);
  if (!step) {
    onComplete();
    return;
  }
  const params: PronunciationReviewParams = {
    hasInitialScreen: step.hasInitialScreen,
    onReviewAbandoned: onAbort,
    // Wrapped so that no argument of the review screen reaches onComplete.
    onReviewComplete: () => onComplete(),
    promptType: step.promptType,
    review: step.reviewData,
  };
  navigationApi.navigate('PronunciationEarTrainingReview', params);
};
