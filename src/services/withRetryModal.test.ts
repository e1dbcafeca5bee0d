import { modalApi, modalStackState } from '#/navigation/modalApi';
import { withRetryModal } from './withRetryModal';

type Alert = {
  onPrimaryActionPressed: () => Promise<void>;
  onSecondaryActionPressed: () => Promise<void>;
};

const openNames = () => modalStackState.get().map(({ name }) => name);
const alert = () => modalStackState.get().at(-1)!.params as Alert;
const settle = () => new Promise((resolve) => setTimeout(resolve));
const failing = (...failures: string[]) =>
  failures.reduce(
    (operation, failure) => operation.mockRejectedValueOnce(new Error(failure)),
    jest.fn().mockResolvedValue('done'),
  );

test('a call that succeeds shows the loading modal only, and closes whatever is open', async () => {
  modalApi.openModal('Survey');
  const call = withRetryModal(async () => 'done');
  expect(openNames()).toEqual(['Survey', 'LoadingIndicatorModal']);
  await expect(call).resolves.toBe('done');
  expect(openNames()).toEqual([]);
});

test('the caller gets the first success, and a failed retry goes back to the alert', async () => {
  const call = withRetryModal(failing('first', 'second'), { alertTitle: 'Oh' });
  await settle();
  expect(openNames()).toEqual(['LoadingIndicatorModal', 'AlertToCriticalModal']);
  expect(alert()).toMatchObject({ alertTitle: 'Oh' });
  await expect(alert().onPrimaryActionPressed()).rejects.toThrow('second');
  await alert().onPrimaryActionPressed();
  await expect(call).resolves.toBe('done');
  expect(openNames()).toEqual([]);
});

test('whoever gives up gets the first failure', async () => {
  const call = withRetryModal(failing('first', 'second'), { hideLoadingModal: true });
  const outcome = expect(call).rejects.toThrow('first');
  await settle();
  expect(openNames()).toEqual(['AlertToCriticalModal']);
  await expect(alert().onPrimaryActionPressed()).rejects.toThrow('second');
  await alert().onSecondaryActionPressed();
  await outcome;
  expect(openNames()).toEqual([]);
});
