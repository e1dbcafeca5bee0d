/*
 * Runs the survey function with the server call and the remote flag mocked, then looks at the top
 * of the modal stack to see whether anything was opened. The show helper builds a fresh store with
 * a language pair for each call and returns that top modal, or undefined when the stack is empty.
 * The modal stack and the mocks are shared by the tests, so they are reset before each one.
 */
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { showFlashcardImageSelectorSurveyIfNeeded } from './showFlashcardImageSelectorSurveyIfNeeded';

const mockInvoke = jest.fn();
const mockFlag = jest.fn(() => true);
jest.mock('#/services/serviceClient', () => ({
  // Jest lifts this mock above the constants, so the arrow function puts off reading mockInvoke
  // until a call is made.
  invokeInServer: (...args: unknown[]) => mockInvoke(...args),
}));
jest.mock('#/services/remoteConfigFlags', () => ({ getShouldShowSurveys: () => mockFlag() }));

const ID = 'd27cfe16-2669-452a-83f6-4058fd61ee94';
const survey = { id: ID, question: 'Why?', answers: ['a', 'b'], createdAt: '' };

const show = async (word: object, isWanted = true) => {
  const { store } = startAppStore();
  store.dispatch(updateUserLocalPreferences({ currentUserLanguageCode: 'en-US_es-MX' }));
  await showFlashcardImageSelectorSurveyIfNeeded({
    isWanted: () => isWanted,
    langPairCode: 'en-US_es-MX',
    word,
  });
  return modalStackState.get().at(-1);
};

beforeEach(() => {
  modalApi.closeAllModals();
  // The wanted survey comes second, so it has to be found by its id and not by its place in the
  // list.
  mockInvoke.mockReset().mockResolvedValue([{ ...survey, id: 'other' }, survey]);
});

test('a survey about abstract words sends the position of the answer', async () => {
  const modal = await show({ abstract: true });
  expect(modal).toMatchObject({
    name: 'Survey',
    params: { question: 'Why?', answers: ['a', 'b'] },
  });
  (modal!.params as { selectAnswer: (answer: number) => void }).selectAnswer(1);
  expect(mockInvoke).toHaveBeenLastCalledWith('answerSurvey', {
    params: { answer: 1, langPairCode: 'en-US_es-MX', surveyId: ID },
    retriable: true,
  });
});

test('nobody is asked about other words, without the flag, or after leaving', async () => {
  expect(await show({ abstract: false })).toBeUndefined();
  // Holds for one call, so in the last case the flag is on again and isWanted alone stops the
  // survey.
  mockFlag.mockReturnValueOnce(false);
  expect(await show({ abstract: true })).toBeUndefined();
  // Has to stand before the last case, which does fetch the surveys: isWanted is asked after they
  // arrive.
  expect(mockInvoke).not.toHaveBeenCalled();
  expect(await show({ abstract: true }, false)).toBeUndefined();
});
