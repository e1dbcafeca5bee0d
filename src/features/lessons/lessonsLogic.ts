import {
  isLessonMetadataWithUserCompletedListSchema,
  isLessonsFeatureSupportedLanguage,
} from '@tavrel/models';
import { getErrorMessage } from '@tavrel/utils';
import { log } from '#/services/log';
import { getUserLessonsProgressWithMetadata } from '#/services/olderServiceClient';
import { beginErrand } from '#/state/errand';
import {
  fetchLessonsData,
  fetchLessonsDataErrored,
  fetchLessonsDataInitiated,
  fetchLessonsDataSucceeded,
} from '#/state/lessons';
import { createLogic, type Logic } from '#/state/logic';
import { addLanguageProfile } from '#/state/preferences';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';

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

export const lessonsLogic: readonly Logic[] = [fetchLessonsLogic];
