/*
 * Drives withRetryModal through the modal stack: the tests read the names of the open modals and
 * press the alert's buttons by calling the handlers in its params. The operations are functions
 * that fail a set number of times or stay pending. After a failure a test has to let the promises
 * settle before it looks for the alert.
 */
import { modalApi, modalStackState } from '#/navigation/modalApi';
import { endErrands } from '#/state/errand';
import { withRetryModal } from './withRetryModal';

type Alert = {
  onPrimaryActionPressed: () => Promise<void>;
  onSecondaryActionPressed: () => Promise<void>;
};

const openNames = () => modalStackState.get().map(({ name }) => name);
const alert = () => modalStackState.get().at(-1)!.params as Alert;
/**
 * Waits for a timer, which fires only after the pending promise callbacks have run; by then the
 * alert is open.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));
/**
 * Each failure queues one rejection ahead of the lasting result: failing('first', 'second')
 * rejects twice, then resolves with 'done'.
 */
const failing = (...failures: string[]) =>
  failures.reduce(
    (operation, failure) => operation.mockRejectedValueOnce(new Error(failure)),
    jest.fn().mockResolvedValue('done'),
  );

test('a call that succeeds shows the loading modal only, and closes whatever is open', async () => {
  modalApi.openModal('LoadingOverlay');
  const call = withRetryModal(async () => 'done');
  expect(openNames()).toEqual(['LoadingOverlay', 'LoadingIndicatorModal']);
  await expect(call).resolves.toBe('done');
  expect(openNames()).toEqual([]);
});

test('the caller gets the first success, and a failed retry goes back to the alert', async () => {
  const call = withRetryModal(failing('first', 'second'), { alertTitle: 'Oh' });
  await settle();
  expect(openNames()).toEqual(['LoadingIndicatorModal', 'AlertToCriticalModal']);
  expect(alert()).toMatchObject({ alertTitle: 'Oh' });
  // The press rejects with the new failure while the caller's promise stays pending. Both queued
  // failures are then used up, so the next press succeeds.
  await expect(alert().onPrimaryActionPressed()).rejects.toThrow('second');
  await alert().onPrimaryActionPressed();
  await expect(call).resolves.toBe('done');
  expect(openNames()).toEqual([]);
});

test('whoever gives up gets the first failure', async () => {
  const call = withRetryModal(failing('first', 'second'), { hideLoadingModal: true });
  // Attached before giving up, so that the rejection already has a handler when it comes.
  const outcome = expect(call).rejects.toThrow('first');
  await settle();
  expect(openNames()).toEqual(['AlertToCriticalModal']);
  await expect(alert().onPrimaryActionPressed()).rejects.toThrow('second');
  await alert().onSecondaryActionPressed();
  await outcome;
  expect(openNames()).toEqual([]);
});

test('an alert that is closed from outside counts as given up, unless a retry still succeeds', async () => {
  const given = withRetryModal(failing('first'));
  await settle();
  modalApi.closeAllModals();
  await expect(given).rejects.toThrow('first');

  let succeed = () => {};
  const operation = jest
    .fn()
    .mockRejectedValueOnce(new Error('first'))
    .mockReturnValueOnce(new Promise<string>((resolve) => (succeed = () => resolve('done'))));
  const retried = withRetryModal(operation);
  await settle();
  // Not awaited, because the attempt stays pending until succeed() is called. The modals close in
  // the meantime, and the running attempt keeps the call from being given up.
  void alert().onPrimaryActionPressed();
  modalApi.closeAllModals();
  succeed();
  await expect(retried).resolves.toBe('done');
});

test('a log-out ends the call amid a retry, and what the next learner has open stays', async () => {
  const operation = jest
    .fn()
    .mockRejectedValueOnce(new Error('first'))
    .mockReturnValueOnce(new Promise(() => {}));
  const call = withRetryModal(operation);
  await settle();
  void alert().onPrimaryActionPressed();
  // The errands must end before the modals close: the closing then finds the attempt unwanted and
  // rejects. The other way round, the call would go on waiting for a retry that never settles.
  endErrands();
  modalApi.closeAllModals();
  modalApi.openModal('LoadingOverlay');
  await expect(call).rejects.toThrow('first');
  expect(openNames()).toEqual(['LoadingOverlay']);
});
