/*
 * Turns an error into a report and puts it on an event queue of its own. The queue and the current
 * user live in module variables: start has to come before the first notify, while the user may be
 * set or cleared at any time. A report carries whoever is set at the moment of notify.
 */
import { buildSettings } from './buildSettings';
import { createEventQueue } from './eventQueue';

export type CrashReport = {
  errorClass: string;
  errorMessage: string;
  stacktrace: string;
  severity: 'error' | 'warning' | 'info';
  user: { id?: string; email?: string; name?: string };
  metadata: Record<string, unknown>;
};

let queue: ReturnType<typeof createEventQueue> | undefined;
let user: CrashReport['user'] = {};

const start = (): void => {
  // A second start keeps the first queue with whatever waits in it. With flushAt 1, a report that
  // finds none waiting goes up at once; the 30 seconds count when others still wait, as after a
  // failed upload.
  queue ??= createEventQueue({ flushAt: 1, flushInterval: 30, maxBatch: 5 });
};

const setUser = (id?: string, email?: string, name?: string): void => {
  user = { id, email, name };
};

const clearUser = (): void => {
  user = {};
};

/** `onReport` may change the report before it goes out; `done` runs once it is on its way. */
const notify = (
  error: Error,
  onReport?: (report: CrashReport) => void,
  done?: () => void,
): void => {
  if (!queue) throw new Error('The crash reporter has not been started');
  const report: CrashReport = {
    errorClass: error.name,
    errorMessage: error.message,
    stacktrace: error.stack ?? '',
    severity: 'warning',
    user,
    metadata: {},
  };
  // Has to run before the queue is fed, so that a changed errorClass or user also reaches the
  // event's name and userId.
  onReport?.(report);
  queue.add({
    kind: 'crash',
    name: report.errorClass,
    properties: { ...report, apiKey: buildSettings.CRASH_REPORT_API_KEY },
    userId: report.user.id,
  });
  done?.();
};

export const crashReporter = { start, setUser, clearUser, notify };
