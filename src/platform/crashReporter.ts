import { createEventQueue } from './eventQueue';

export interface CrashReport {
  errorClass: string;
  errorMessage: string;
  stacktrace: string;
  severity: 'error' | 'warning' | 'info';
  user: { id?: string; email?: string; name?: string };
  metadata: Record<string, unknown>;
}

export interface CrashReporterSettings {
  apiKey: string;
  codeBundleId?: string;
}

let settings: CrashReporterSettings | undefined;
let queue: ReturnType<typeof createEventQueue> | undefined;
let user: CrashReport['user'] = {};

export const start = (given: CrashReporterSettings): void => {
  settings = given;
  queue ??= createEventQueue({ flushAt: 1, flushInterval: 30, maxBatch: 5 });
};

export const setUser = (id?: string, email?: string, name?: string): void => {
  user = { id, email, name };
};

export const clearUser = (): void => {
  user = {};
};

/** `onReport` may change the report before it goes out; `done` runs once it is on its way. */
export const notify = (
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
  onReport?.(report);
  queue.add({
    kind: 'crash',
    name: report.errorClass,
    properties: { ...report, ...settings },
    userId: report.user.id,
  });
  done?.();
};
