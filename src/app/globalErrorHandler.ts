/*
 * Turns what was thrown into an `Error`, then logs and reports it. A non-fatal one ends there as a
 * warning; a fatal one is reported as an error and followed by an alert whose button restarts the
 * app.
 */
import { showAlert } from '#/platform/alerts';
import { restartApp } from '#/platform/updates';
import { notify } from '#/services/crashReport';
import { log } from '#/services/log';
import { t } from '#/texts/i18n';

const TAG = 'GLOBAL_ERROR';

/** The last stop of every error that nobody caught. */
export const globalErrorHandler = (thrown: Error | string, isFatal: boolean): void => {
  // The report needs an `Error`: a thrown 'a text' becomes `new Error('a text')`.
  const error = thrown instanceof Error ? thrown : new Error(String(thrown));
  const report = (severity: 'error' | 'warning') =>
    notify(error, (event) => {
      event.severity = severity;
    });
  if (!isFatal) {
    report('warning');
    log('error', `Non-fatal JS error occurred:\n${error}`, TAG);
    return;
  }
  log('error', `Fatal JS error occurred:\n${error}`, TAG);
  report('error');
  showAlert(t('GLOBAL_ERROR.title'), t('GLOBAL_ERROR.message'), [
    { text: t('GLOBAL_ERROR.button'), onPress: restartApp },
  ]);
};
