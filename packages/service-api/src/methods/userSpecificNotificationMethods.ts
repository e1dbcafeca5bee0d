/*
 * Lists the notifications addressed to the user and expires them one at a time. The list goes
 * through a parser made from the entry schema, while expiring expects no response body.
 */
import type { UserSpecificNotificationType } from '@tavrel/models';
import { PATH } from '@tavrel/models/path';
import { readableItems } from '@tavrel/models/readableItems';
import { UserSpecificNotificationEntrySchema } from '@tavrel/models/userSpecificNotifications';
import { makeRequestWithoutResponse, makeRequestWithResponse } from '../makeRequest';
import { parseWith } from '../parseWith';

export const userSpecificNotificationMethods = {
  getUserSpecificNotifications: () =>
    makeRequestWithResponse(
      { endpoint: PATH.API_PREFIX + PATH.USER_NOTIFICATIONS, method: 'GET' },
      // The service may know kinds that are younger than this app.
      parseWith(readableItems(UserSpecificNotificationEntrySchema)),
    ),

  // The payload names a notification type, not the id of a single entry.
  expireUserSpecificNotification: (payload: { notification: UserSpecificNotificationType }) =>
    makeRequestWithoutResponse({
      endpoint: PATH.API_PREFIX + PATH.USER_NOTIFICATION_EXPIRE,
      method: 'POST',
      payload,
    }),
};
