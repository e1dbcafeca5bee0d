import { isServiceApiError } from '@tavrel/models/serviceApiErrors';

/** The older client's word for an answer that reports a failure; a lost connection is none. */
const isServiceError = (error: unknown): error is Error =>
  error instanceof Error && error.name === 'ServiceError';

const getStatus = (error: unknown): number | undefined => {
  if (isServiceApiError(error)) return error.status;
  return isServiceError(error) ? Number.parseInt(error.message, 10) : undefined;
};

export const isNotFoundError = (error: unknown): boolean => getStatus(error) === 404;

// These ask for a new log-in, a newer app or a calmer moment: the request itself may still be right.
const PASSING_REFUSALS = [401, 403, 408, 429];

/** True when the service will never take this request, however often it is sent. */
export const isRefusedForGood = (error: unknown): boolean => {
  const status = getStatus(error) ?? 0;
  return status >= 400 && status < 500 && !PASSING_REFUSALS.includes(status);
};

/** What is gone already needs no deleting, and no session is an answer too. */
export const acceptNotFoundError = async <Result>(
  request: Promise<Result>,
): Promise<Result | undefined> => {
  try {
    return await request;
  } catch (error) {
    if (isNotFoundError(error)) return undefined;
    throw error;
  }
};
