/*
 * Tells a failure record from data by its `response` text; null and undefined give false.
 */
import type { ServerErrorRecord } from './getData';

export const isServerError = (answer: unknown): answer is ServerErrorRecord =>
  (answer as Partial<ServerErrorRecord> | undefined)?.response === 'SERVER_ERROR';
