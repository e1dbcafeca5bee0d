/*
 * Drives the handler with one non-fatal text and one fatal `Error`, with its alert, restart,
 * report and log mocked.
 */
import { showAlert } from '#/platform/alerts';
import { restartApp } from '#/platform/updates';
import { notify } from '#/services/crashReport';
import { globalErrorHandler } from './globalErrorHandler';

jest.mock('#/platform/alerts', () => ({ showAlert: jest.fn() }));
jest.mock('#/platform/updates', () => ({ restartApp: jest.fn() }));
jest.mock('#/services/crashReport', () => ({ notify: jest.fn() }));
jest.mock('#/services/log', () => ({ log: jest.fn() }));

it('reports every error, and offers a restart after a fatal one only', () => {
  globalErrorHandler('a text', false);
  // Jest compares errors by message, so this also shows that a bare text was wrapped.
  expect(notify).toHaveBeenCalledWith(new Error('a text'), expect.any(Function));
  expect(showAlert).not.toHaveBeenCalled();

  globalErrorHandler(new Error('the end'), true);
  const [title, , buttons] = jest.mocked(showAlert).mock.calls[0]!;
  expect(title).toBe('Unexpected Error');
  // No alert is drawn here: the button's handler is called by hand.
  buttons?.[0]?.onPress?.();
  expect(restartApp).toHaveBeenCalledTimes(1);
});
