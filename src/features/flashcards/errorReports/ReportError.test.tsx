/*
 * Drives the report modal through what a learner can do: choosing an option, typing, pressing
 * Submit, using the keyboard's key and going back. The three mocks stand for the ways out of the
 * modal, and their call counts show that a report is sent and the modal closed just as often as it
 * should be.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { pressBack } from '#/platform/backPress';
import { ReportError } from './ReportError';
import { reportErrorOptions } from './reportErrorOptions';

const closeModal = jest.fn();
const onCloseModal = jest.fn();
const onSendFeedback = jest.fn();

const choose = (text: string) => fireEvent.press(screen.getByText(text));
const comment = (text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(/comments|specify/), text);
/**
 * Sends through the keyboard, a path that stays open while the Submit button is disabled.
 */
const go = () =>
  act(async () => void fireEvent(screen.getByPlaceholderText(/comments|specify/), 'submitEditing'));
const submit = () => act(async () => void fireEvent.press(screen.getByText('Submit')));

beforeEach(() => {
  // Resetting also drops the mocks' results, so the promise has to be set up again for each test.
  jest.resetAllMocks();
  onSendFeedback.mockResolvedValue(undefined);
  const params = { errorOptions: reportErrorOptions, onCloseModal, onSendFeedback };
  render(<ReportError modal={{ params, closeModal } as never} />);
});

test('a report needs a kind of error, and "Other" a comment', async () => {
  await submit();
  await go();
  expect(screen.getByText('Please select an option.')).toBeTruthy();
  choose('Other');
  // Two spaces are trimmed to nothing, so they do not count as a comment.
  comment('  ');
  await submit();
  await go();
  expect(screen.getByText('Please provide your feedback.')).toBeTruthy();
  expect(onSendFeedback).not.toHaveBeenCalled();

  comment(' The tone is wrong. ');
  await go();
  expect(onSendFeedback.mock.calls).toEqual([['OTHER', 'The tone is wrong.']]);
  expect(onCloseModal).toHaveBeenCalledTimes(1);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('after a failure the same report can be sent again', async () => {
  // Fails a single time; the next call falls back to the resolved promise from `beforeEach`.
  onSendFeedback.mockRejectedValueOnce(new Error('offline'));
  choose('Error in the audio');
  await submit();
  expect(screen.getByText(/there was an issue submitting your report/)).toBeTruthy();
  expect(closeModal).not.toHaveBeenCalled();
  await submit();
  expect(onSendFeedback.mock.calls).toEqual([
    ['AUDIO', undefined],
    ['AUDIO', undefined],
  ]);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

test('a report that arrives after the learner has left closes nothing else', async () => {
  let arrive = () => {};
  onSendFeedback.mockReturnValue(
    new Promise<void>((resolve) => {
      // Keeps the resolver, so that the report can end after the modal was left.
      arrive = resolve;
    }),
  );
  choose('Error in the audio');
  await submit();
  act(() => void pressBack());
  await act(async () => arrive());
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(onCloseModal).toHaveBeenCalledTimes(1);
});
