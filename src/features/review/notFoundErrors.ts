import { isServiceApiError } from '@tavrel/service-api';

export const isNotFoundError = (error: unknown): boolean =>
  isServiceApiError(error)
    ? error.status === 404
    : error instanceof Error && error.name === 'ServiceError' && error.message.startsWith('404');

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
