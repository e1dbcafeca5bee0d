/*
 * Decides per task type which screen a task opens and which title it shows. Two tables keyed by
 * type hold these choices, and the exported functions look them up with optional calls, so an
 * unknown type opens nothing and gets an empty title. Topic tasks load their sentences before
 * navigating, and video tasks report back through the store when the video ends.
 */
import type { GuidedLearningTask } from '@tavrel/models';
import { isGuidedLearningVideoDefinition } from '@tavrel/models/guidedLearning';
import type { ReactNode } from 'react';
import { trackTopicSentenceFlashcardsCreated } from '#/features/grammar/grammarTrackers';
import { navigationApi } from '#/navigation/navigationApi';
import { log } from '#/services/log';
import { getTopicSentences, isSupportedTopicId } from '#/services/topics/topics';
import { updateCompletedGuidedLearningTaskVideo } from '#/state/guidedLearning';
import { selectActiveLanguage, selectExistingUserLanguageCode } from '#/state/preferencesSelectors';
import { store } from '#/state/store';
import { t } from '#/texts/i18n';
import { TaskIconSVG } from '#/ui-kit/drawings/TaskIconSVG';

type TaskType = GuidedLearningTask['type'];

/**
 * Throws on a missing or unsupported topic and rejects if the sentences fail to load; the caller
 * in openTask logs all of these.
 */
const processNavigationToTopic = async ({ topicId }: GuidedLearningTask) => {
  if (!topicId) {
    throw new Error('Topic Id was not found for a Guided learning CREATE_TOPIC_FLASHCARDS task');
  }
  if (!isSupportedTopicId(topicId)) {
    throw new Error(
      `Topic Id: ${topicId} is not supported as a Guided learning CREATE_TOPIC_FLASHCARDS task`,
    );
  }
  const langPairCode = selectExistingUserLanguageCode(store.getState());
  // Awaited before navigating, so the screen opens with its sentences at hand and doesn't open at
  // all if loading fails.
  const sentences = await getTopicSentences({ langPairCode, topicId });
  navigationApi.navigate('TopicSentenceList', {
    langPairCode,
    sentences,
    headerText: t(`SUPPORTED_TOPICS.${topicId}.title`),
    afterAddCallback: trackTopicSentenceFlashcardsCreated,
  });
};

const openVideo = (task: GuidedLearningTask) => {
  // Besides rejecting incomplete data, the guard narrows the type so that the video fields can be
  // read below.
  if (!isGuidedLearningVideoDefinition(task, true)) throw new Error('invalid video data');
  const { duration, title, transcript, videoId, videoUrl } = task;
  navigationApi.navigate('Video', {
    video: { duration, title, transcript, url: videoUrl },
    shouldGoBackOnFinish: true,
    // Finishing the video, not opening it, starts the completion: the logic marks the video as
    // watched and then matches the current task.
    onFinish: () => store.dispatch(updateCompletedGuidedLearningTaskVideo(videoId)),
  });
};

/**
 * The Record type makes the compiler demand an entry for each known task type.
 */
const openTask: Record<TaskType, (task: GuidedLearningTask) => void> = {
  REVIEW: () => navigationApi.navigate('Review'),
  CREATE_GRAMMAR: () => navigationApi.navigate('Grammar'),
  CREATE_VOCAB: () => navigationApi.navigate('Vocab'),
  CREATE_WORD_ONLY: () => navigationApi.navigate('SeeItLearnIt'),
  PRONUNCIATION: () => navigationApi.navigate('Pronunciation'),
  VIDEO: openVideo,
  EAR_TRAINER_FLOW: () => navigationApi.navigate('MinimalPairOnboarding'),
  REVIEW_FLOW: () => navigationApi.navigate('ReviewOnboarding'),
  SET_REMINDERS: () =>
    navigationApi.navigate('Settings', { openLocalPushNotificationTimeModal: true }),
  CREATE_TOPIC_FLASHCARDS: (task) => {
    // The promise isn't returned, so its failure has to be caught here or it would go unhandled.
    processNavigationToTopic(task).catch((failure) =>
      log('warn', `The topic of a task did not open: ${failure}`, 'GUIDED_LEARNING'),
    );
  },
};

/** The server may plan tasks of kinds that this version doesn't know. */
export const navigateToScreenFromGuidedLearningTask = (task: GuidedLearningTask): void =>
  openTask[task.type]?.(task);

/**
 * Each entry gets the learned language and the task's own title, and uses what its text needs.
 */
const taskTitles: Record<TaskType, (language: string, title: string | undefined) => string> = {
  // Videos are named by the task itself, with an empty title if it has none.
  VIDEO: (_language, title = '') => title,
  EAR_TRAINER_FLOW: () => t('GUIDED_LEARNING.TASK_TITLE.EAR_TRAINER_FLOW'),
  REVIEW_FLOW: () => t('GUIDED_LEARNING.TASK_TITLE.REVIEW_FLOW'),
  REVIEW: () => t('GUIDED_LEARNING.TASK_TITLE.REVIEW'),
  CREATE_WORD_ONLY: () => t('GUIDED_LEARNING.TASK_TITLE.CREATE_WORD_ONLY'),
  CREATE_VOCAB: (language) => t('GUIDED_LEARNING.TASK_TITLE.CREATE_VOCAB', { language }),
  CREATE_GRAMMAR: (language) => t('GUIDED_LEARNING.TASK_TITLE.CREATE_GRAMMAR', { language }),
  // A title drawn at fetch time wins; a missing or empty one falls back to the first wording of
  // the group.
  PRONUNCIATION: (language, title) => title || t('COMPLETE_PRONUNCIATION_LESSON.0', { language }),
  SET_REMINDERS: () => t('SET_STUDY_REMINDER_TIME'),
  CREATE_TOPIC_FLASHCARDS: () => t('GUIDED_LEARNING.TASK_TITLE.CREATE_TOPIC_FLASHCARDS'),
};

/**
 * Without an active language, the texts are filled with an empty name.
 */
export const getGuidedLearningTaskTitle = ({ type, title }: GuidedLearningTask): string =>
  taskTitles[type]?.(selectActiveLanguage(store.getState())?.learn_lang ?? '', title) ?? '';

export type GuidedLearningTaskDisplayOptions = {
  icon: ReactNode;
  isFirstTask: boolean;
  title: string;
};

/**
 * The caller decides isFirst, since a task alone doesn't tell its place in the chapter.
 */
export const getGuidedLearningTaskDisplayOptions = (
  task: GuidedLearningTask,
  isFirst: boolean,
): GuidedLearningTaskDisplayOptions => ({
  icon: <TaskIconSVG width={24} height={24} />,
  isFirstTask: isFirst,
  title: getGuidedLearningTaskTitle(task),
});
