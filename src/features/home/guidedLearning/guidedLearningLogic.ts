/*
 * Listens to actions from across the app and turns them into progress in guided learning. An
 * action that fits the type of the current task dispatches that task's completion; the completion
 * is sent to the server, and its success starts a fetch of the next tasks. The fetch stores what
 * arrives, or ends the programme when nothing is left. After each wait for the tasks or for a
 * completion, the logic checks that the answer still applies before it acts on it.
 */
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { log } from '#/services/log';
import { invokeInServer } from '#/services/serviceClient';
import {
  flashcardsCreatedFromCustomTranslation,
  flashcardsCreatedFromSeeItLearnIt,
  minimalPairOnboardingCompleted,
} from '#/state/commonActions';
import type { ActionType } from '#/state/createDynamicReducer';
import { flashcardsCreated, pronunciationItemCompleted } from '#/state/dailyGoals';
import { beginErrand } from '#/state/errand';
import {
  fetchGuidedLearningData,
  fetchGuidedLearningDataErrored,
  fetchGuidedLearningDataSucceeded,
  selectGetGuidedLearningProgress,
  selectGetGuidedLearningTasks,
  updateCompletedGuidedLearningTask,
  updateCompletedGuidedLearningTaskVideo,
} from '#/state/guidedLearning';
import { fetchMethodVideos } from '#/state/learn';
import { selectGetUserLevel, selectGetUserPronunciationLevel } from '#/state/learnSelectors';
import { createLogic, type Logic } from '#/state/logic';
import {
  disableGuidedLearning,
  updateLocalPushNotifications,
  userCompletedGuidedLearning,
  userCompletedReviewOnboarding,
} from '#/state/preferences';
import {
  selectIsGuidedLearningEnabled,
  selectUserLanguagePairCode,
} from '#/state/preferencesSelectors';
import { reviewSessionCompleted } from '#/state/reviewSession';
import type { Dispatch } from '#/state/storeTypes';
import { fetchGuidedLearningTasks, markCompletedGuidedLearningTask } from './guidedLearningService';
import { guidedLearningTaskToGuidedLearningTasksWithPronunciationTitle } from './guidedLearningTaskToGuidedLearningTasksWithPronunciationTitle';
import {
  trackUserCompletedAGuidedLearningChapter,
  trackUserCompletedAGuidedLearningWeek,
  trackUserCompletedAllGuidedLearningChapters,
} from './guidedLearningTrackers';
import {
  type GuidedLearningTaskType,
  getCompleteableGuidedLeaningTaskTypesFromCreatedFlashcardTypes,
  getMatchingCurrentGuidedLearningTask,
} from './matchGuidedLearningTask';

const TAG = 'GUIDED_LEARNING';

const fetchLogic = createLogic({
  type: fetchGuidedLearningData.type,
  latest: true,
  process: async ({ getState }, dispatch, isSilenced) => {
    const langPairCode = selectUserLanguagePairCode(getState());
    if (!langPairCode || !selectIsGuidedLearningEnabled(getState())) return;
    // Begun before the request, so that the check afterwards can tell whether the language pair
    // has changed in the meantime.
    const isOfThisPair = beginErrand({ ofPair: true });
    try {
      const data = await fetchGuidedLearningTasks({
        langPairCode,
        userLevel: selectGetUserLevel(getState())(langPairCode),
        userLevelPronunciation: selectGetUserPronunciationLevel(getState())(langPairCode),
      });
      // A silenced run leaves the state alone, and it must stop before the pair check or it could
      // start another fetch.
      if (isSilenced()) return;
      if (!isOfThisPair()) {
        // These are the tasks of the language before.
        dispatch(fetchGuidedLearningData());
        // Leaving here keeps an empty list for the former language from ending the programme.
        return;
      }
      // An empty list means that no task is left: guided learning is marked completed, switched
      // off and tracked.
      if (data.tasks.length === 0) {
        dispatch(userCompletedGuidedLearning());
        dispatch(disableGuidedLearning());
        trackUserCompletedAllGuidedLearningChapters();
      }
      // Pronunciation titles are drawn once per fetch and stored, so they don't change from render
      // to render.
      const tasks = data.tasks.map(guidedLearningTaskToGuidedLearningTasksWithPronunciationTitle);
      // Dispatched for an empty list too, which replaces the old tasks and ends the loading state.
      dispatch(fetchGuidedLearningDataSucceeded({ data: { ...data, tasks } }));
    } catch (failure) {
      log('error', getErrorMessage(failure), TAG);
      dispatch(fetchGuidedLearningDataErrored());
    }
  },
});

const completeTaskLogic = createLogic({
  type: updateCompletedGuidedLearningTask.type,
  latest: true,
  process: async ({ action, getState }, dispatch) => {
    const langPairCode = selectUserLanguagePairCode(getState());
    // Tasks and progress are read before the request, while the task being completed is still in
    // the list.
    const tasks = selectGetGuidedLearningTasks(getState());
    const progress = selectGetGuidedLearningProgress(getState());
    if (!langPairCode) {
      log(
        'error',
        "Couldn't find langPair when processing completion of guided learning tasks",
        TAG,
      );
      return;
    }
    // Must begin before the wait, as the check below compares against this moment.
    const isLearnerHere = beginErrand();
    try {
      await markCompletedGuidedLearningTask({ langPairCode, id: action.payload });
      // Neither events nor a new fetch follow if the learner has moved on during the request.
      if (!isLearnerHere()) return;
      // The list still counts the completed task, so a length of 1 means that it was the last.
      // With 2 tasks held, nothing is tracked.
      if (tasks?.length === 1) {
        // The length check doesn't narrow the array type, hence the cast to a tuple.
        const [{ chapter, week }] = tasks as [(typeof tasks)[0]];
        trackUserCompletedAGuidedLearningChapter(chapter);
        if (progress?.isLastChapterInCurrentWeek) trackUserCompletedAGuidedLearningWeek(week);
      }
      // This is how the next task becomes current: the new list replaces the one with the
      // completed task.
      dispatch(fetchGuidedLearningData());
    } catch (failure) {
      // No fetch follows a failure, so the task stays and can be completed again.
      log('error', getErrorMessage(failure), TAG);
    }
  },
});

/**
 * Does nothing unless the current task is of one of the types, so callers can report each activity
 * without checking first.
 */
const completeMatchingTask = (
  dispatch: Dispatch,
  types: GuidedLearningTaskType | readonly GuidedLearningTaskType[],
) => {
  const id = getMatchingCurrentGuidedLearningTask(types);
  if (id !== undefined) dispatch(updateCompletedGuidedLearningTask(id));
};

const completes = <Payload>(type: ActionType<Payload>, taskType: GuidedLearningTaskType) =>
  createLogic({
    type,
    latest: true,
    // The payload is ignored: changing the reminder settings completes SET_REMINDERS even with
    // enabled set to false.
    process: (_input, dispatch) => completeMatchingTask(dispatch, taskType),
  });

const videoWatchedLogic = createLogic({
  type: updateCompletedGuidedLearningTaskVideo.type,
  latest: true,
  process: async ({ action }, dispatch) => {
    // If this rejects, the steps below don't run, and the task stays open.
    await invokeInServer('markTheMethodVideoAsWatched', { params: { video_id: action.payload } });
    // Matched by type alone, so the id of the watched video isn't compared with that of the task.
    completeMatchingTask(dispatch, 'VIDEO');
    // Comes after the server has recorded the video, so that the list fetched can reflect it.
    dispatch(fetchMethodVideos());
  },
});

const flashcardsCreatedLogic = createLogic<{ types: readonly string[] } | undefined>({
  type: [
    flashcardsCreated.type,
    flashcardsCreatedFromSeeItLearnIt.type,
    flashcardsCreatedFromCustomTranslation.type,
  ] as ActionType<{ types: readonly string[] } | undefined>[],
  latest: true,
  // The payload is read for flashcardsCreated alone; the other two actions stand for the word
  // tasks. Cards of type WORD_ORDER yield CREATE_GRAMMAR and CREATE_TOPIC_FLASHCARDS, and one of
  // these completes if it is current.
  process: ({ action }, dispatch) =>
    completeMatchingTask(
      dispatch,
      action.type === flashcardsCreated.type
        ? getCompleteableGuidedLeaningTaskTypesFromCreatedFlashcardTypes(action.payload!.types)
        : ['CREATE_VOCAB', 'CREATE_WORD_ONLY'],
    ),
});

/** What learners do anywhere in the app counts for the task that they are at. */
export const guidedLearningLogic: readonly Logic[] = [
  fetchLogic,
  completeTaskLogic,
  completes(minimalPairOnboardingCompleted.type, 'EAR_TRAINER_FLOW'),
  completes(updateLocalPushNotifications.type, 'SET_REMINDERS'),
  completes(pronunciationItemCompleted.type, 'PRONUNCIATION'),
  completes(reviewSessionCompleted.type, 'REVIEW'),
  videoWatchedLogic,
  completes(userCompletedReviewOnboarding.type, 'REVIEW_FLOW'),
  flashcardsCreatedLogic,
];
