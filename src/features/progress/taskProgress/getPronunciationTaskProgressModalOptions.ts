import type { PronunciationVideoItem } from '@tavrel/models';
import { navigationApi } from '#/navigation/navigationApi';
import { t } from '#/texts/i18n';
import type { DailyTaskEvents } from '../goals/dailyTaskEvents';
import { getTaskCompletedSubheading } from './getTaskCompletedSubheading';
import type { TaskProgressModalParams } from './TaskProgressModalParams';

type Input = {
  dailyTaskEvents?: DailyTaskEvents;
  onContinue: () => void;
  rewatchVideo?: () => void;
  /** The video that was watched; absent for a task. */
  video?: PronunciationVideoItem;
  /** How much of the video's group is watched, in percent. */
  progress?: number;
};

/** Heading and buttons of what opens after a video or a task of the trainer. */
export const getPronunciationTaskProgressModalOptions = ({
  dailyTaskEvents = {},
  onContinue,
  progress,
  rewatchVideo,
  video,
}: Input): Omit<TaskProgressModalParams, 'content'> => {
  const subheading = getTaskCompletedSubheading(dailyTaskEvents);
  const continueButton = { text: t('CONTINUE'), onPress: onContinue };
  const continueFirst = {
    subheading,
    primaryActionButtonText: continueButton.text,
    onPrimaryActionButtonPress: onContinue,
  };
  if (!video) return { ...continueFirst, heading: t('LESSON_COMPLETE') };

  const watchAgain = rewatchVideo ? [{ text: t('WATCH_AGAIN'), onPress: rewatchVideo }] : [];
  if (progress !== 100) {
    return { ...continueFirst, heading: t('ALMOST_THERE'), secondaryButtons: watchAgain };
  }
  return {
    heading: t('NICE_JOB'),
    subheading,
    primaryActionButtonText: t('TASK_PROGRESS_GO_HOME'),
    onPrimaryActionButtonPress: () => navigationApi.navigate('Home'),
    secondaryButtons: [...watchAgain, continueButton],
  };
};
