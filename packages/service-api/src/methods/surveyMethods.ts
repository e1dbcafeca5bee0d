import { type LanguagePairCode, PATH, validateSurveyDataList } from '@tavrel/models';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';

export const surveyMethods = {
  getAvailableSurveys: () =>
    makeRequestWithResponse(
      { endpoint: PATH.API_PREFIX + PATH.GET_AVAILABLE_SURVEYS, method: 'GET' },
      validateSurveyDataList,
    ),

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
