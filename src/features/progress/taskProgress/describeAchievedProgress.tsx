/*
 * Turns an achievement into the parameters of the progress modal: texts, content and button
 * actions. The field by selects the describer. Flashcards and reviews are handed on whole to their
 * own modules, while pronunciation and reminders are put together here.
 */
import type { PronunciationLessonItem } from '@tavrel/models';
import { isVideo } from '@tavrel/utils/pronunciationItems';
import type { ComponentProps } from 'react';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';
import { getFlashcardsCreationTaskProgressSummary } from './flashcardCreationProgress';
import { getParametersForReviewProgressModal } from './getParametersForReviewProgressModal';
import { getPronunciationTaskProgressModalOptions } from './getPronunciationTaskProgressModalOptions';
import { getTaskCompletedSubheading } from './getTaskCompletedSubheading';
import { PronunciationTaskProgressModalContent } from './PronunciationTaskProgressModalContent';
import { SetStudyReminderProgressModalContent } from './SetStudyReminderProgressModalContent';
import type { TaskProgressModalParams } from './TaskProgressModalParams';

type PronunciationProgress = {
  dailyTaskEvents: DailyTaskEvents;
  item: PronunciationLessonItem;
  onContinue: () => void;
  /**
   * The item is left out because it stands beside this object and is added when the content is
   * made.
   */
  progress: Omit<ComponentProps<typeof PronunciationTaskProgressModalContent>, 'item'>;
  rewatchVideo?: () => void;
};

/** What an activity has achieved. */
export type AchievedProgress =
  | ({ by: 'flashcards' } & Parameters<typeof getFlashcardsCreationTaskProgressSummary>[0])
  | ({ by: 'pronunciation' } & PronunciationProgress)
  | ({ by: 'reminders' } & { dailyTaskEvents: DailyTaskEvents })
  | ({ by: 'review' } & Parameters<typeof getParametersForReviewProgressModal>[0]);

/**
 * The rest holds the task events and the callbacks. The options get the bare percentage, and the
 * content gets the whole progress. The video is passed on for video items alone.
 */
const describePronunciation = ({
  item,
  progress,
  ...rest
}: PronunciationProgress): TaskProgressModalParams => ({
  ...getPronunciationTaskProgressModalOptions({
    ...rest,
    progress: progress.percentage,
    video: isVideo(item) ? item : undefined,
  }),
  content: <PronunciationTaskProgressModalContent item={item} {...progress} />,
});

const describeReminders = (dailyTaskEvents: DailyTaskEvents): TaskProgressModalParams => ({
  content: <SetStudyReminderProgressModalContent />,
  heading: t('NICE_JOB'),
  // Wrapped in a function, so that the navigation happens on the press and not while the modal is
  // being described.
  onPrimaryActionButtonPress: () => navigationApi.navigate('Home'),
  primaryActionButtonText: t('TASK_PROGRESS_GO_HOME'),
  subheading: getTaskCompletedSubheading(dailyTaskEvents),
});

/**
 * Has no default on purpose of the types: with strict checks, a new value of by without a case is
 * reported, as the function could then end without a result.
 */
export const describeAchievedProgress = (achieved: AchievedProgress): TaskProgressModalParams => {
  switch (achieved.by) {
    case 'flashcards':
      return getFlashcardsCreationTaskProgressSummary(achieved);
    case 'pronunciation':
      return describePronunciation(achieved);
    case 'reminders':
      return describeReminders(achieved.dailyTaskEvents);
    case 'review':
      return getParametersForReviewProgressModal(achieved);
  }
};
