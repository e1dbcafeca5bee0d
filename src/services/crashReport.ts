/*
 * Forwards errors and the learner's identity to the crash reporter, which starts on import if the
 * build has an API key. Without a key, the functions do nothing.
 */
import { buildSettings } from '#/platform/buildSettings';
import { type CrashReport, crashReporter } from '#/platform/crashReporter';

const isSwitchedOn = Boolean(buildSettings.CRASH_REPORT_API_KEY);

if (isSwitchedOn) crashReporter.start();

export const setUser = (id: string, name: string, email: string): void => {
  if (isSwitchedOn) crashReporter.setUser(id, email, name);
};

export const clearUser = (): void => {
  if (isSwitchedOn) crashReporter.clearUser();
};

/**
 * The callbacks are not called either when reporting is off.
 */
export const notify = (
  error: Error,
  onReport?: (report: CrashReport) => void,
  onDone?: () => void,
): void => {
  if (isSwitchedOn) crashReporter.notify(error, onReport, onDone);
};
