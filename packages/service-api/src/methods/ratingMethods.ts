/*
 * Posts an app review through makeRequestWithoutResponse, so no parser is given.
 */
import { PATH } from '@tavrel/models/path';
import { makeRequestWithoutResponse } from '../makeRequest';

export const ratingMethods = {
  // The payload is passed on unchanged, with no range check on rating.
  createAppReview: (payload: {
    appVersion: string;
    deviceModel: string;
    feedback: string;
    languageCode: string;
    os: string;
    rating: number;
  }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.RATINGS,
      method: 'POST',
      payload,
    }),
};
