import type { PostLessonProgress } from '@tavrel/models';
import {
  isLessonMetadataWithUserCompletedListSchema,
  isLessonsFeatureSupportedLanguage,
} from '@tavrel/models/lessons';
import { getErrorMessage } from '@tavrel/utils/getErrorMessage';
import { log } from '#/services/log';
import {
  getUserLessonsProgressWithMetadata,
  postLessonProgress,
} from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import {
  fetchLessonsData,
  fetchLessonsDataErrored,
  fetchLessonsDataInitiated,
  fetchLessonsDataSucceeded,
  updateLessonProgress,
} from '#/state/lessons';
import { createLogic, type Logic } from '#/state/logic';
import { addLanguageProfile } from '#/state/preferences';
import { selectUserLanguagePairCode, selectUserLevel } from '#/state/preferencesSelectors';
import { checkAndUpdateIfAllLessonsAreCompleted } from './checkAndUpdateIfAllLessonsAreCompleted';
import { filterLessonsByUserLevel } from './filterLessonsByUserLevel';
import { selectLessonsData } from './lessonsSelectors';

const fetchLessonsLogic = createLogic<unknown>({
  type: [fetchLessonsData.type, addLanguageProfile.type],
  latest: true,
  process: async ({ getState }, dispatch) => {
    dispatch(fetchLessonsDataInitiated());
    const code = selectUserLanguagePairCode(getState());
    if (!code || !isLessonsFeatureSupportedLanguage(code)) {
      dispatch(fetchLessonsDataErrored());
      return;
    }
    const isWanted = beginErrand({ ofPair: true });
    try {
      const data = await getUserLessonsProgressWithMetadata();
      if (!isWanted()) return;
      if (!isLessonMetadataWithUserCompletedListSchema(data)) {
        throw new Error("couldn't get valid lesson metadata");
      }
      dispatch(fetchLessonsDataSucceeded({ data }));
    } catch (error) {
      log('error', getErrorMessage(error), 'LESSONS');
      dispatch(fetchLessonsDataErrored());
    }
  },
});

const lessonProgressLogic = createLogic<PostLessonProgress>({
  type: updateLessonProgress.type,
  latest: true,
  process: ({ action, getState }) => {
    postLessonProgress(action.payload).catch((error) =>
      console.error('unable to update lesson progress', error),
    );
    const state = getState();
    const lessons = selectLessonsData(state);
    const code = selectUserLanguagePairCode(state);
    if (!lessons || !code) return;
    checkAndUpdateIfAllLessonsAreCompleted(
      filterLessonsByUserLevel(selectUserLevel(state), lessons),
      code,
    );
  },
});

export const lessonsLogic: readonly Logic[] = [fetchLessonsLogic, lessonProgressLogic];
