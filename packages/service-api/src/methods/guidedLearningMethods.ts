/*
 * Fetches the next guided learning tasks and reports progress on them. Tasks belong to a language
 * pair and are validated on arrival; the quote update has no pair and goes to a path under the
 * general prefix.
 */
import type { LanguagePairCode, Level, PronunciationLevel } from '@tavrel/models';
import { validateGuidedLearningTasksResponse } from '@tavrel/models/guidedLearning';
import { PATH } from '@tavrel/models/path';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

export const guidedLearningMethods = {
  // The levels are renamed to the snake_case names used on the wire and travel in the query. A
  // level that is undefined at run time would be dropped from it silently.
  getNextGuidedLearningTasks: ({
    langPairCode,
    userLevel,
    userLevelPronunciation,
  }: {
    langPairCode: LanguagePairCode;
    userLevel: Level;
    userLevelPronunciation: PronunciationLevel;
  }) =>
    makeRequestWithResponse(
      {
        endpoint: PATH.LANGUAGE_PREFIX + PATH.GET_GUIDED_LEARNING_TASKS,
        langPairCode,
        method: 'GET',
        payload: { user_level: userLevel, user_level_pronunciation: userLevelPronunciation },
      },
      validateGuidedLearningTasksResponse,
    ),

  updateCompletedGuidedLearningTask: ({
    id,
    langPairCode,
  }: {
    id: string;
    langPairCode: LanguagePairCode;
  }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.LANGUAGE_PREFIX + PATH.COMPLETE_GUIDED_LEARNING_TASK,
      langPairCode,
      method: 'POST',
      payload: { id },
    }),

  // Sends the argument whole, so a field added to this type reaches the server without further
  // changes.
  updateGuidedLearningQuote: (payload: {
    chapterId: number;
    claps: number;
    dismissed: boolean;
    weekId: number;
  }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.GUIDED_LEARNING_QUOTE,
      method: 'POST',
      payload,
    }),
};
