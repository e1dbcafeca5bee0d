import type { LanguagePairCode } from '@tavrel/models';
import { modalApi } from '#/navigation/modalApi';
import { logFailure } from '#/services/logFailure';
import { getShouldShowSurveys } from '#/services/remoteConfigFlags';
import { invokeInServer } from '#/services/serviceClient';
import { beginErrand } from '#/state/errand';

const SURVEY_ID = 'd27cfe16-2669-452a-83f6-4058fd61ee94';

/** An answer that could not be sent is not asked for again until the next start. */
let hasLearnerGivenUp = () => false;

/** Asks how learners picture an abstract word. A question that can't be fetched isn't asked. */
export const showFlashcardImageSelectorSurveyIfNeeded = async ({
  isWanted,
  langPairCode,
  word,
}: {
  /** Whether the pictures are still being chosen. */
  isWanted: () => boolean;
  langPairCode: LanguagePairCode;
  word: object;
}): Promise<void> => {
  if (!('abstract' in word && word.abstract) || !getShouldShowSurveys()) return;
  if (hasLearnerGivenUp()) return;
  const isLearnerHere = beginErrand();
  const isSameLearner = beginErrand({ ofPair: true });
  try {
    const surveys = await invokeInServer('getAvailableSurveys');
    const survey = surveys.find(({ id }) => id === SURVEY_ID);
    if (!survey || !isSameLearner() || !isWanted()) return;
    modalApi.openModal('Survey', {
      question: survey.question,
      answers: survey.answers,
      selectAnswer: (answer: number) =>
        invokeInServer('answerSurvey', {
          params: { answer, langPairCode, surveyId: survey.id },
          retriable: true,
        }).catch((error) => {
          hasLearnerGivenUp = isLearnerHere;
          throw error;
        }),
    });
  } catch (error) {
    logFailure('The survey failed', error);
  }
};
