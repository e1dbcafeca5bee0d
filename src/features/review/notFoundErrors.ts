import { isServiceApiError } from '@tavrel/service-api';

/** The older client's word for an answer that reports a failure; a lost connection is none. */
export const isServiceError = (error: unknown): error is Error =>
  error instanceof Error && error.name === 'ServiceError';

export const isNotFoundError = (error: unknown): boolean =>
  isServiceApiError(error)
    ? error.status === 404
    : isServiceError(error) && error.message.startsWith('404');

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
