import type { ProgressReport } from '@tavrel/models';
import { DateTime } from 'luxon';

/** Sorts the given list itself, newest report first. */
export const sortProgressReportsByReportedDateDesc = (reports: ProgressReport[]) =>
  reports.sort(
    (a, b) => DateTime.fromISO(b.reportedAt).toMillis() - DateTime.fromISO(a.reportedAt).toMillis(),
  );
