/*
 * Renders the modal against a small machine that stands in for the review session and has the
 * states the modal reacts to. Events are sent to the actor from the test or by the modal's own
 * buttons, and the checks look at both sides: whether `closeModal` was called, and which state the
 * session ended in.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createActor, createMachine } from 'xstate';
import { pressBack } from '#/platform/backPress';
import { DeleteFlashcard } from './DeleteFlashcard';

const session = createMachine({
  initial: 'deleteFlashcardModal',
  states: {
    reviewing: {},
    deleteFlashcardModal: {
      on: { DELETE_FLASHCARD: 'deletingFlashcard', CLOSE_MODAL: 'reviewing' },
    },
    deletingFlashcard: { on: { DONE: 'reviewing', FAIL: 'deleteFlashcardError' } },
    deleteFlashcardError: { on: { CLOSE_MODAL: 'reviewing' } },
  },
});

/**
 * Sends the events before rendering, so the modal can be opened on a session that has already
 * moved on.
 */
const open = (...events: string[]) => {
  const actor = createActor(session).start();
  for (const type of events) actor.send({ type });
  const closeModal = jest.fn();
  const modal = { params: { reviewSessionRef: actor }, closeModal };
  render(<DeleteFlashcard modal={modal as never} />);
  return {
    closeModal,
    getState: () => actor.getSnapshot().value,
    tell: (type: string) => act(() => actor.send({ type })),
  };
};

test.each([
  ['Cancel', () => fireEvent.press(screen.getByText('Cancel'))],
  ['the back key', () => act(() => void pressBack())],
])('%s leaves the card alone', (_name, leave) => {
  const { closeModal, getState } = open();
  leave();
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(getState()).toBe('reviewing');
});

test('a running deletion cannot be left, and a failed one only by its button', () => {
  const { closeModal, getState, tell } = open();
  fireEvent.press(screen.getByText('Delete'));
  expect(getState()).toBe('deletingFlashcard');
  // `true` means that the press was taken, although nothing closes.
  act(() => expect(pressBack()).toBe(true));
  tell('FAIL');
  act(() => expect(pressBack()).toBe(true));
  expect(closeModal).not.toHaveBeenCalled();
  fireEvent.press(screen.getByText('Close'));
  // The button closes the modal, and the session's step to `reviewing` would close it again; one
  // call proves the guard.
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(getState()).toBe('reviewing');
});

test('it goes by itself when there is nothing to delete any more', () => {
  const { closeModal, tell } = open('DELETE_FLASHCARD');
  tell('DONE');
  expect(closeModal).toHaveBeenCalledTimes(1);
  // Here the session is back in `reviewing` before the first render, so the modal closes as soon
  // as it is mounted.
  expect(open('CLOSE_MODAL').closeModal).toHaveBeenCalledTimes(1);
});
