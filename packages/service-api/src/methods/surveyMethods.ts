/*
 * Lists the available surveys and submits an answer to one of them. The listing passes its body
 * through a validator, while the submission expects no response body.
 */
import type { LanguagePairCode } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { validateSurveyDataList } from '@tavrel/models/surveys';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

export const surveyMethods = {
  getAvailableSurveys: () =>
    makeRequestWithResponse(
      { endpoint: PATH.API_PREFIX + PATH.GET_AVAILABLE_SURVEYS, method: 'GET' },
      validateSurveyDataList,
    ),

  // The body names the survey id, not surveyId, and carries langPairCode inside the payload.
  answerSurvey: ({
    answer,
    langPairCode,
    surveyId,
  }: {
    answer: number;
    langPairCode: LanguagePairCode;
    surveyId: string;
  }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.ANSWER_SURVEY,
      method: 'POST',
      payload: { answer, id: surveyId, langPairCode },
    }),
};
