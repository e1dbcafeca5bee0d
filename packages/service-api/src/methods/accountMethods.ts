/*
 * Sends account requests that need no language pair and whose answers are ignored. A status
 * outside 200 to 299 still rejects the promise.
 */
import { PATH } from '@tavrel/models/path';
import { makeRequestWithoutResponse } from '../makeRequest';

export const accountMethods = {
  deleteAccount: () =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.USER.DELETE,
      method: 'POST',
    }),

  submitNewUserEmailForInterview: (payload: { email: string }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.INTERVIEW_EMAIL,
      method: 'POST',
      payload,
    }),
};
