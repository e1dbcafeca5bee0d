/*
 * Loads the learner's progress reports for the current language whenever guided learning is shown
 * in the home screen or its data is fetched, and puts them into the store under that language.
 */
import { isServiceApiError } from '@tavrel/models/serviceApiErrors';
import { invokeInServer } from '#/services/serviceClient';
import { fetchGuidedLearningData, shownGuidedLearningInHome } from '#/state/guidedLearning';
import { createLogic, type Logic } from '#/state/logic';
import { selectUserLanguagePairCode } from '#/state/preferencesSelectors';
import { fetchProgressReportsSuccess } from '#/state/progressReports';

export const progressReportsLogic: readonly Logic[] = [
  createLogic<unknown>({
    type: [shownGuidedLearningInHome.type, fetchGuidedLearningData.type],
    process: async ({ getState }, dispatch) => {
      // Read once, before the request: a reply that arrives after a language change is still filed
      // under the language it was asked for.
      const langPairCode = selectUserLanguagePairCode(getState());
      if (!langPairCode) return;
      try {
        const reports = await invokeInServer('getUserProgressReportsForLanguage', {
          params: { langPairCode },
          retriable: false,
        });
        dispatch(fetchProgressReportsSuccess({ langPairCode, reports }));
      } catch (error) {
        // Only service errors are logged here, but all errors are passed on.
        if (isServiceApiError(error)) console.error(error);
        throw error;
      }
    },
  }),
];
