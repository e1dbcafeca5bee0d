/*
 * Runs the survey modals and the offer to help as a learner would, by pressing texts and labels,
 * and checks what reaches their callbacks. The show helper renders a modal with a real handle
 * whose closing methods are spied on. Time is faked, so a test has to call wait before it looks at
 * anything that follows a promise or a timer.
 */
import '../../../../dev/jest/runAnimations';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { createModalHandle, type ModalProps } from '#/navigation/modalApi';
import type { ModalName } from '#/navigation/modalNames';
import { pressBack } from '#/platform/backPress';
import { invokeInServer } from '#/services/serviceClient';
import { updateUserLocalPreferences } from '#/state/preferences';
import { startAppStore } from '#/state/testStore';
import { showNativeInfoAlert } from '#/ui-kit/showNativeInfoAlert';
import { OfferToHelpModalNewUser } from '../OfferToHelpModalNewUser';
import { ProductMarketFitSurveyModal } from './ProductMarketFitSurveyModal';
import { PronunciationTargetModal } from './PronunciationTargetModal';
import { SurveyModal } from './SurveyModal';

jest.mock('#/ui-kit/showNativeInfoAlert');
jest.mock('#/services/log');
jest.mock('#/services/serviceClient', () => ({ invokeInServer: jest.fn() }));

const german = 'en-US_de-DE';
/**
 * Lets a second of fake time pass and pending promises settle inside act, well beyond the 100 ms
 * that the mocked service call takes.
 */
const wait = () => act(() => jest.advanceTimersByTimeAsync(1000));
const press = (text: string) => fireEvent.press(screen.getByText(text));
const show = (Modal: ComponentType<ModalProps<never>>, params: object) => {
  const modal = createModalHandle({ id: 1, name: 'Survey' as ModalName, params });
  // Spies have to be in place before the render, because a survey without answers closes from its
  // first effect. They still call the real methods.
  const closed = { one: jest.spyOn(modal, 'closeModal'), all: jest.spyOn(modal, 'closeAllModals') };
  render(<Modal modal={modal as never} />);
  return closed;
};

beforeEach(() => {
  jest.useFakeTimers();
  startAppStore().store.dispatch(
    updateUserLocalPreferences({
      currentUserLanguageCode: german,
      everUsedUserLanguageCodes: [german],
    }),
  );
});
afterEach(() => jest.useRealTimers());

it('asks for words with "Other", and hands them over once', async () => {
  const onClose = jest.fn();
  show(ProductMarketFitSurveyModal, { onClose });
  press('Other');
  press('Submit');
  expect(showNativeInfoAlert).toHaveBeenCalled();
  fireEvent.changeText(screen.getByLabelText('Other'), 'Songs');
  // Leaving "Other" removes the field, and coming back must show that the typed word outlived it.
  press('Both answers above');
  press('Other');
  press('Submit');
  // The second Submit and the Close press come while the modal is already closing, and must not
  // add a call.
  press('Submit');
  fireEvent.press(screen.getByLabelText('Close'));
  await wait();
  expect(onClose.mock.calls).toEqual([
    [{ howWouldYouLikeToImprovePronunciation: 'Other - Songs', langPairCode: german }],
  ]);
});

it('closes without an answer where none was chosen', () => {
  const onClose = jest.fn();
  show(ProductMarketFitSurveyModal, { onClose });
  fireEvent.press(screen.getByLabelText('Close'));
  // One call, with no arguments at all.
  expect(onClose.mock.calls).toEqual([[]]);
});

it('names the language whose pronunciation it asks about', () => {
  const onAccept = jest.fn();
  show(PronunciationTargetModal, { langPairCode: german, onAccept, onDismiss: jest.fn() });
  screen.getByText('How important is German pronunciation to you right now?');
  press('Send Answer');
  // Nothing is chosen yet, so the button is disabled and the press has no effect.
  expect(onAccept).not.toHaveBeenCalled();
  press('I want people to understand me');
  press('Send Answer');
  expect(onAccept).toHaveBeenCalledWith('understand');
});

it('sends an answer again after a failure, and closes when it has arrived', async () => {
  // Rejects the first call; later calls return undefined, which the modal awaits as a success.
  const selectAnswer = jest.fn().mockRejectedValueOnce(new Error('offline'));
  const closed = show(SurveyModal, { question: 'Why?', answers: ['a', 'b'], selectAnswer });
  press('b');
  press('Submit');
  // The dots have taken the button's place while the answer is on its way.
  expect(screen.queryByText('Submit')).toBeNull();
  await wait();
  // True means that the modal took the back press for itself.
  expect(pressBack()).toBe(true);
  expect(closed.one).not.toHaveBeenCalled();
  press('Submit');
  await wait();
  // Position 1 is "b". It goes out twice without being chosen again, so the choice survives the
  // failure.
  expect(selectAnswer.mock.calls).toEqual([[1], [1]]);
  expect(closed.one).toHaveBeenCalledTimes(1);
});

it('closes a survey without answers at once', () => {
  // Leaves out selectAnswer, as there is nothing to press that would call it.
  expect(show(SurveyModal, { question: 'Why?', answers: [] }).one).toHaveBeenCalledTimes(1);
});

// The second column steers the service: undefined lets the call succeed, an Error makes it fail,
// and "closed" lets it succeed after the learner has pressed Close. The third lists the callbacks
// expected.
it.each([
  ['delivers', undefined, [['accept', ' ada@home ']]],
  ['fails', new Error('offline'), [['dismiss']]],
  ['ends after the learner has closed it', 'closed', [['dismiss']]],
])('reports one answer when the offer to help %s', async (_name, outcome, expected) => {
  const calls: string[][] = [];
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  jest.mocked(invokeInServer).mockImplementation((async () => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    if (outcome instanceof Error) throw outcome;
  }) as never);
  const closed = show(OfferToHelpModalNewUser, {
    onAccept: (email: string) => calls.push(['accept', email]),
    onDismiss: () => calls.push(['dismiss']),
  });
  const field = screen.getByLabelText(/^We will send/);
  fireEvent.changeText(field, ' ada@home ');
  press('Yes, I want to help');
  // Typed while the call is running, so the reported address must still be the earlier one, with
  // its spaces untouched.
  fireEvent.changeText(field, 'too late');
  if (outcome === 'closed') fireEvent.press(screen.getByLabelText('Close'));
  await wait();
  expect(calls).toEqual(expected);
  // Also holds where the service answers after the learner has closed the modal: the late answer
  // must not close anything again.
  expect(closed.all).toHaveBeenCalledTimes(1);
});
